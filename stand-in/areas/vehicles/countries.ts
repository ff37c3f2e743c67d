/**
 * Lists the countries on offer in English and Arabic, apart for the GCC and the rest, with each
 * code doubling as the id.
 */
const country = (code: string, name: string, nameArabic: string) => ({ id: code, code, name, nameArabic });

/**
 * codeGCC comes from the position, 101 for Bahrain to 105 for the Emirates, so reordering the list
 * changes the codes.
 */
export const gccCountries = [
  country('BH', 'Bahrain', 'البحرين'),
  country('KW', 'Kuwait', 'الكويت'),
  country('OM', 'Oman', 'عُمان'),
  country('QA', 'Qatar', 'قطر'),
  country('AE', 'United Arab Emirates', 'الإمارات'),
].map((one, index) => ({ ...one, codeGCC: String(101 + index) }));

export const otherCountries = [
  country('EG', 'Egypt', 'مصر'),
  country('IQ', 'Iraq', 'العراق'),
  country('JO', 'Jordan', 'الأردن'),
  country('TR', 'Türkiye', 'تركيا'),
];
