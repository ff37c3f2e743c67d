/*
 * Supplies the choices for a customer's details, such as work, income, home, country and currency,
 * as rows of a code with its text in two languages. Most lists are constants; the names of
 * countries and currencies are looked up once, while the module loads. The `...Of` functions
 * narrow a list by an earlier answer: the employment status decides the occupations and income
 * sources, the occupation decides the income ranges, and a country leads to its currency. They
 * find rows by code or by position, so codes and order are part of the logic.
 */
import { GOLD } from './accounts.ts';

/** A code with its text in English and in Arabic. */
export type CodeRow = readonly [key: string, english: string, arabic: string];

/**
 * The keys are looked up again in `occupationsOf` and `incomeSourcesOf`, so a renumbered status
 * has to change there too. A status added only here gets their fallbacks, as '8' does: "No
 * occupation" and support from the family.
 */
export const employmentStatuses: readonly CodeRow[] = [
  ['1', 'Government employee', 'موظف حكومي'],
  ['2', 'Private sector employee', 'موظف قطاع خاص'],
  ['3', 'Self-employed', 'أعمال حرة'],
  ['4', 'Student', 'طالب'],
  ['5', 'Homemaker', 'ربة منزل'],
  ['6', 'Retired', 'متقاعد'],
  ['7', 'Military', 'عسكري'],
  ['8', 'Not employed', 'غير موظف'],
  ['11', 'Dependant without work permit', 'مرافق غير مصرح له بالعمل'],
  ['12', 'Son without work permit', 'ابن غير مصرح له بالعمل'],
];

/**
 * Serves twice: as the fallback of `occupationsOf`, and as the test in `incomeRangesOf`.
 * Occupation '64' therefore leaves the ranges '01' and '02', up to 7,000 SAR, while '00311' leaves
 * all five.
 */
const withoutWork: readonly CodeRow[] = [['64', 'No occupation', 'بدون مهنة']];
/**
 * Government and private sector employees share this one list, so a row added here shows up for
 * status '1' and status '2'.
 */
const employed: readonly CodeRow[] = [
  ['00301', 'Accountant', 'محاسب'],
  ['00302', 'Administrator', 'إداري'],
  ['00307', 'Chief executive', 'رئيس تنفيذي'],
  ['00311', 'Engineer', 'مهندس'],
  ['00314', 'Nurse', 'ممرض'],
  ['00315', 'Physician', 'طبيب'],
  ['00318', 'Salesperson', 'بائع'],
  ['00321', 'Teacher', 'معلم'],
  ['00324', 'Technician', 'فني'],
];
const ownBusiness: readonly CodeRow[] = [
  ['00401', 'Consultant', 'مستشار'],
  ['00402', 'Contractor', 'مقاول'],
  ['00403', 'Trader', 'تاجر'],
];
const military: readonly CodeRow[] = [
  ['00501', 'Officer', 'ضابط'],
  ['00502', 'Soldier', 'جندي'],
];

/**
 * All groups in one list, for finding a code when the status is not at hand. No code occurs in two
 * groups, so a code alone is enough to name its row; a new one has to keep to that.
 */
export const allOccupations = [...employed, ...ownBusiness, ...military, ...withoutWork];

/** What people of one employment status can be; the others have no work. */
export const occupationsOf = (status: string): readonly CodeRow[] =>
  ({ 1: employed, 2: employed, 3: ownBusiness, 7: military })[status] ?? withoutWork;

/**
 * The sources are single constants so that the full list and the choice by status hold the same
 * rows, and a changed text reaches both.
 */
const salary: CodeRow = ['1', 'Salary', 'راتب'];
const business: CodeRow = ['2', 'Own business', 'عمل خاص'];
const pension: CodeRow = ['3', 'Pension', 'معاش تقاعدي'];
const family: CodeRow = ['4', 'Support from the family', 'دعم من العائلة'];
const allowance: CodeRow = ['5', 'Student allowance', 'مكافأة دراسية'];

export const incomeSources = [salary, business, pension, family, allowance];

/**
 * The numeric keys of the object are strings at run time, which is why a status such as '4' finds
 * its entry, here the student allowance and the family. Status '6' gets the pension alone. Those
 * without an entry, '5', '8', '11', '12' or an unknown one, get support from the family.
 */
export const incomeSourcesOf = (status: string): readonly CodeRow[] =>
  ({ 1: [salary], 2: [salary], 3: [business], 4: [allowance, family], 6: [pension], 7: [salary] })[status] ?? [family];

/**
 * Ordered from low to high without gaps: '01' ends at 3,000 and '02' begins at 3,001.
 * `incomeRangesOf` cuts off the first two by position, so a row put in before '03' changes what
 * people without work can choose.
 */
export const incomeRanges: readonly CodeRow[] = [
  ['01', 'Up to 3,000 SAR', 'حتى 3,000 ر.س'],
  ['02', '3,001 to 7,000 SAR', 'من 3,001 إلى 7,000 ر.س'],
  ['03', '7,001 to 15,000 SAR', 'من 7,001 إلى 15,000 ر.س'],
  ['04', '15,001 to 30,000 SAR', 'من 15,001 إلى 30,000 ر.س'],
  ['05', 'More than 30,000 SAR', 'أكثر من 30,000 ر.س'],
];

/** Who has no work has no large income from it. */
export const incomeRangesOf = (occupation: string) =>
  withoutWork.some(([key]) => key === occupation) ? incomeRanges.slice(0, 2) : incomeRanges;

/** The keys are the names of the answers in the customer's record. */
export const additionalIncomes: readonly CodeRow[] = [
  ['none', 'None', 'لا يوجد'],
  ['additionalWork', 'A second job', 'عمل إضافي'],
  ['allowances', 'Allowances', 'بدلات'],
  ['bonus', 'Bonus', 'مكافآت'],
  ['commission', 'Commission', 'عمولات'],
  ['investmentIncome', 'Investments', 'دخل استثماري'],
  ['overTime', 'Overtime', 'عمل خارج الدوام'],
  ['rentIncome', 'Rent', 'إيجارات'],
  ['trade', 'Trade', 'تجارة'],
  ['others', 'Other', 'أخرى'],
];

export const incomeProofs: readonly CodeRow[] = [
  ['1', 'Salary certificate', 'تعريف الراتب'],
  ['2', 'Bank statement', 'كشف حساب'],
  ['3', 'Commercial register', 'سجل تجاري'],
  ['4', 'Rental contract', 'عقد إيجار'],
];

export const paymentMethods: readonly CodeRow[] = [
  ['1', 'Transfer', 'تحويل'],
  ['2', 'Cheque', 'شيك'],
  ['3', 'Cash', 'نقداً'],
];

export const wealthLevels: readonly CodeRow[] = [
  ['1', 'Up to 500,000 SAR', 'حتى 500,000 ر.س'],
  ['2', '500,001 to 2,000,000 SAR', 'من 500,001 إلى 2,000,000 ر.س'],
  ['3', '2,000,001 to 10,000,000 SAR', 'من 2,000,001 إلى 10,000,000 ر.س'],
  ['4', 'More than 10,000,000 SAR', 'أكثر من 10,000,000 ر.س'],
];

export const openingPurposes: readonly CodeRow[] = [
  ['1', 'Salary', 'الراتب'],
  ['2', 'Savings', 'الادخار'],
  ['3', 'Household expenses', 'مصاريف المنزل'],
  ['4', 'Investment', 'الاستثمار'],
  ['5', 'Rent', 'الإيجار'],
];

/**
 * Numbered apart from `openingPurposes`: '1' is investment here and salary there, so a stored key
 * can only be read together with the list it came from.
 */
export const goldPurposes: readonly CodeRow[] = [
  ['10', 'Savings for the family', 'ادخار للعائلة'],
  ['1', 'Investment', 'الاستثمار'],
  ['2', 'Gifts', 'الهدايا'],
];

export const educationLevels: readonly CodeRow[] = [
  ['1', 'Primary school', 'ابتدائي'],
  ['2', 'Intermediate school', 'متوسط'],
  ['3', 'Secondary school', 'ثانوي'],
  ['4', 'Diploma', 'دبلوم'],
  ['5', 'Bachelor', 'بكالوريوس'],
  ['6', 'Master', 'ماجستير'],
  ['7', 'Doctorate', 'دكتوراه'],
];

export const maritalStatuses: readonly CodeRow[] = [
  ['S', 'Single', 'أعزب'],
  ['M', 'Married', 'متزوج'],
  ['D', 'Divorced', 'مطلق'],
  ['W', 'Widowed', 'أرمل'],
];

export const residences: readonly CodeRow[] = [
  ['1', 'Owned', 'ملك'],
  ['2', 'Rented', 'إيجار'],
  ['3', 'With the family', 'مع العائلة'],
  ['4', 'Provided by the employer', 'سكن من جهة العمل'],
];

export const employers: readonly CodeRow[] = [
  ['E001', 'Example Health Cluster', 'التجمع الصحي النموذجي'],
  ['E002', 'Example Schools', 'المدارس النموذجية'],
  ['E003', 'Example Water Works', 'أعمال المياه النموذجية'],
];

/** A region of the country with its cities. */
export const regions: readonly { region: CodeRow; cities: readonly CodeRow[] }[] = [
  {
    region: ['01', 'Riyadh', 'الرياض'],
    cities: [
      ['0101', 'Riyadh', 'الرياض'],
      ['0102', 'Al Kharj', 'الخرج'],
      ['0103', 'Al Majmaah', 'المجمعة'],
    ],
  },
  {
    region: ['02', 'Makkah', 'مكة المكرمة'],
    cities: [
      ['0201', 'Makkah', 'مكة المكرمة'],
      ['0202', 'Jeddah', 'جدة'],
      ['0203', 'Taif', 'الطائف'],
    ],
  },
  {
    region: ['03', 'Madinah', 'المدينة المنورة'],
    cities: [
      ['0301', 'Madinah', 'المدينة المنورة'],
      ['0302', 'Yanbu', 'ينبع'],
    ],
  },
  {
    region: ['05', 'Eastern Province', 'المنطقة الشرقية'],
    cities: [
      ['0501', 'Dammam', 'الدمام'],
      ['0502', 'Al Khobar', 'الخبر'],
      ['0503', 'Al Ahsa', 'الأحساء'],
    ],
  },
  {
    region: ['06', 'Asir', 'عسير'],
    cities: [
      ['0601', 'Abha', 'أبها'],
      ['0602', 'Khamis Mushait', 'خميس مشيط'],
    ],
  },
  { region: ['07', 'Tabuk', 'تبوك'], cities: [['0701', 'Tabuk', 'تبوك']] },
];

/** Every country and currency has its name from the platform. */
const named = (type: 'region' | 'currency', codes: string): CodeRow[] => {
  // One `Intl.DisplayNames` for each language is made up front and used for all the codes. 'SA'
  // becomes the row of 'SA', 'Saudi Arabia' and the Arabic name. A well-formed code without a name
  // stands for itself, but a malformed one throws a RangeError, and as this runs during the
  // import, the module would then fail to load.
  const [english, arabic] = ['en', 'ar'].map((language) => new Intl.DisplayNames(language, { type }));
  return codes
    .trim()
    .split(/\s+/)
    .map((code) => [code, english.of(code) ?? code, arabic.of(code) ?? code]);
};

/**
 * SA leads and the others follow in the order of their codes, not of their names, which differ by
 * language. The line breaks in the text do no harm, because `named` splits at any run of white
 * space.
 */
export const countries = named(
  'region',
  `SA AE AF AL AM AO AR AT AU AZ BA BD BE BF BG BH BI BJ BN BO BR BT BW BY BZ CA CD CF CG CH CI CL CM CN CO CR CU CV CY
  CZ DE DJ DK DO DZ EC EE EG ER ES ET FI FJ FR GA GB GE GH GM GN GR GT GY HN HR HT HU ID IE IN IQ IR IS IT JM JO JP KE
  KG KH KM KR KW KZ LA LB LK LR LS LT LU LV LY MA MD ME MG MK ML MM MN MR MT MU MV MW MX MY MZ NA NE NG NI NL NO NP NZ
  OM PA PE PG PH PK PL PS PT PY QA RO RS RU RW SC SD SE SG SI SK SL SN SO SR SS SV SY SZ TD TG TH TJ TM TN TR TT TW TZ
  UA UG US UY UZ VE VN YE ZA ZM ZW`,
);

/**
 * The order counts: the first five can be chosen for a new account, and USD has to stay second,
 * because `currencyOf` falls back to `currencies[1]`.
 */
export const currencies = named(
  'currency',
  'SAR USD EUR GBP AED AUD BDT BHD CAD CHF EGP INR JOD JPY KWD LBP MAD OMR PHP PKR QAR TRY',
);

/**
 * Has its text written out instead of taken from `named`, and the key is the constant that
 * accounts are compared with.
 */
const gold: CodeRow = [GOLD, 'Gold, in grams', 'ذهب بالغرام'];
/**
 * SAR, USD, EUR, GBP and AED, then gold.
 */
export const currenciesForOpening = [...currencies.slice(0, 5), gold];

/**
 * These need a list because EUR does not begin with their codes. `currencyOf` turns 'DE' into
 * 'EUR' before it searches, while 'JO' finds JOD by its first letters. 'BR' matches nothing in
 * `currencies` and gets USD.
 */
const euroCountries = 'AT BE CY DE EE ES FI FR GR HR IE IT LT LU LV MT NL PT SI SK'.split(' ');

/** What people pay with in a country: mostly the currency that begins with its code. */
export const currencyOf = (country: string): CodeRow =>
  currencies.find(([key]) => key.startsWith(euroCountries.includes(country) ? 'EUR' : country)) ?? currencies[1];
