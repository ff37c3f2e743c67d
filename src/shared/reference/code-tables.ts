/** A code, its text in English and in Arabic. */
export type CodeRow = readonly [key: string, english: string, arabic: string];

/** The bank knows "Inheritance" by a shorter code than the others. */
export const sourcesOfWealth: readonly CodeRow[] = [
  ['0001', 'Allowance', 'بدلات'],
  ['0002', 'College', 'مكافأة جامعية'],
  ['0003', 'End Service', 'مكافأة نهاية الخدمة'],
  ['004', 'Inheritance', 'إرث'],
  ['0005', 'Payroll', 'راتب'],
  ['0006', 'Sale Asset', 'بيع أصل'],
  ['0007', 'Saving', 'مدخرات'],
  ['0008', 'Trade', 'تجارة'],
  ['0009', 'Other', 'أخرى'],
];

/**
 * `ReferenceLists.getRelationShip` compares the chosen type with this code to pick the table of
 * relatives, so the row below uses the constant and the two can't drift apart.
 */
export const FAMILY = '01';

/**
 * The first of two linked choices: '01' leads to `familyRelationships`, '02' to
 * `workRelationships`.
 */
export const relationshipTypes: readonly CodeRow[] = [
  [FAMILY, 'Family', 'عائلية'],
  ['02', 'Work', 'مهنية'],
];

/**
 * Codes count only within their table: '01' is the father here, but the whole family in
 * `relationshipTypes`.
 */
export const familyRelationships: readonly CodeRow[] = [
  ['01', 'Father', 'الأب'],
  ['02', 'Mother', 'الأم'],
  ['03', 'Son', 'الابن'],
  ['04', 'Daughter', 'الابنة'],
  ['05', 'Wife', 'الزوجة'],
  ['06', 'Aunt', 'العمة أو الخالة'],
  ['07', 'Uncle', 'العم أو الخال'],
  ['08', 'Husband', 'الزوج'],
  ['09', 'Grandfather', 'الجد'],
  ['10', 'Grandmother', 'الجدة'],
];

/**
 * The numbers go on where `familyRelationships` ends at '10', so a relationship code stays unique
 * across both tables. A new relative can't simply take '11', which is the lawyer.
 */
export const workRelationships: readonly CodeRow[] = [
  ['11', 'Lawyer', 'محامٍ'],
  ['12', 'Accountant', 'محاسب'],
  ['13', 'Secretary', 'سكرتير'],
  ['14', 'Partners', 'شركاء'],
];

/**
 * One digit, without a leading zero. Codes are strings and `describeCode` compares them with
 * `===`, so '1' and '01' would be different documents.
 */
export const identityDocuments: readonly CodeRow[] = [
  ['1', 'National ID', 'الهوية الوطنية'],
  ['2', 'Residence permit (Iqama)', 'رخصة الإقامة'],
];

/** Titles of politically exposed persons, spelled as the bank spells them. */
export const titles: readonly CodeRow[] = [
  ['01', 'Mr.', 'السيد'],
  ['02', 'Mrs.', 'السيدة'],
  ['03', 'Miss', 'الآنسة'],
  ['04', 'Messrs.', 'السادة'],
  ['05', 'H.R.H. Prince', 'صاحب السمو الملكي الأمير'],
  ['06', 'Dr.', 'الدكتور'],
  ['07', 'Prof.', 'البروفيسور'],
  ['08', 'H.H. Prince', 'صاحب السمو الأمير'],
  ['09', 'Engineer', 'المهندس'],
  ['10', 'Sheikh', 'الشيخ'],
  ['11', 'H.R.H.Princess', 'صاحبة السمو الملكي الأميرة'],
  ['12', 'H.H. Princess', 'صاحبة السمو الأميرة'],
  ['13', 'Minister', 'معالي الوزير'],
  ['14', 'Ambasador', 'سعادة السفير'],
  ['15', 'Drs.', 'الدكاترة'],
  ['16', 'Prince', 'الأمير'],
  ['17', 'Princess', 'الأميرة'],
  ['18', 'Judge', 'القاضي'],
  ['19', 'Lawyer', 'المحامي'],
  ['20', 'Underage', 'قاصر'],
];

/** The table as the bank's own lists come. */
export const inLanguage = (rows: readonly CodeRow[], language: string): { key: string; description: string }[] =>
  rows.map(([key, english, arabic]) => ({ key, description: language === 'ar' ? arabic : english }));
