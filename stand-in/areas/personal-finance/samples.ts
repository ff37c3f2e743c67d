/*
 * Holds the fixed data behind personal finance: what the sample customers earn and owe, what they
 * are offered, the lists an application chooses from and the documents of a contract. Customers
 * are looked up through borrowerOf, which has an answer for those without an entry too. Texts are
 * pairs, English first and Arabic second.
 */
import type { ByCustomer } from '#stand-in/bank/area';
import type { Wording } from '#stand-in/bank/language';
import type { Person } from '#stand-in/data/people';

/**
 * What is still owed is amount minus paid: 100,000 with 45,000 paid leaves 55,000, and 40,000 with
 * 40,000 paid leaves nothing.
 */
export interface FinanceSample {
  amount: number;
  paid: number;
  topupType?: 'NO_SETTLEMENT' | 'SETTLEMENT' | 'BUNDLE';
  /**
   * Left out for a finance that isn't late, so a reader has to supply the zero.
   */
  daysPastDue?: number;
  tenor?: number;
}

/**
 * The three lists are optional. A borrower without finances, such as basim02, has no entry for
 * them rather than an empty list, and readers must allow for that.
 */
interface Borrower {
  salary: number;
  /** May apply without a salary certificate. */
  isTrusted: boolean;
  finances?: readonly FinanceSample[];
  archived?: readonly number[];
  offers?: readonly { title: Wording; description: Wording; amount: number; tenor: number }[];
}

const borrowers: ByCustomer<Borrower> = {
  amal_01: {
    salary: 12_000,
    isTrusted: true,
    finances: [
      { amount: 100_000, paid: 45_000, topupType: 'BUNDLE' },
      { amount: 60_000, paid: 6_000 },
      { amount: 80_000, paid: 40_000, topupType: 'NO_SETTLEMENT' },
      { amount: 30_000, paid: 9_000, daysPastDue: 12 },
      { amount: 40_000, paid: 40_000 },
      { amount: 50_000, paid: 20_000, topupType: 'SETTLEMENT' },
    ],
    archived: [25_000, 15_000, 70_000],
  },
  basim02: {
    salary: 12_000,
    isTrusted: true,
    offers: [
      {
        title: ['Home makeover', 'تجديد المنزل'],
        description: ['Repay over 48 months', 'السداد على 48 شهراً'],
        amount: 80_000,
        tenor: 48,
      },
      {
        title: ['Family holiday', 'إجازة العائلة'],
        description: ['Repay over 24 months', 'السداد على 24 شهراً'],
        amount: 30_000,
        tenor: 24,
      },
    ],
  },
};

/**
 * A sample that isn't in the table earns 10,000, isn't trusted and has no finances, archive or
 * offers. For listed customers each call returns the same object, so a change to it would show
 * everywhere.
 */
export const borrowerOf = (owner: Person): Borrower => borrowers[owner.sample] ?? { salary: 10_000, isTrusted: false };

/**
 * The Arabic text is passed whole because the noun changes with the number: two months are one
 * word without a digit, and 3 and 12 take different forms. English just puts the number in front,
 * which is why one month is written out in the list.
 */
const months = (en: string, ar: string): Wording => [`${en} months`, ar];

/** What can be chosen in an application, by the list's path. Pairs, because the order counts. */
export const choiceLists: Readonly<Record<string, readonly (readonly [key: string, text: Wording])[]>> = {
  commodityTypes: [
    ['1', ['Rice', 'أرز']],
    ['2', ['Metals', 'معادن']],
  ],
  purposes: [
    ['01', ['Home improvement', 'تحسين المنزل']],
    ['02', ['Education', 'التعليم']],
    ['03', ['Marriage', 'الزواج']],
    ['04', ['Medical care', 'العلاج']],
    ['05', ['Other', 'غرض آخر']],
  ],
  grace_periods: [
    ['0', ['None', 'بدون']],
    ['1', ['1 month', 'شهر واحد']],
    ['2', months('2', 'شهران')],
    ['3', months('3', '3 أشهر')],
  ],
  tenors: ['12', '24', '36', '48', '60'].map((key) => [key, months(key, `${key} شهراً`)]),
  vendors: [
    ['100001', ['Najd Grain Company', 'شركة نجد للحبوب']],
    ['100002', ['Gulf Metals Trading', 'الخليج لتجارة المعادن']],
  ],
  residencyOptions: [
    ['01', ['Rented', 'إيجار']],
    ['02', ['Owned', 'ملك']],
  ],
};

/**
 * The order gives each document its position, counted from 0: CONTRACT is 0 and SCHEDULE is 1.
 * Putting a new one in the middle shifts the positions of those after it.
 */
export const contractDocuments: readonly (readonly [code: string, name: Wording])[] = [
  ['CONTRACT', ['Finance contract', 'عقد التمويل']],
  ['SCHEDULE', ['Repayment schedule', 'جدول السداد']],
  ['NOTE', ['Promissory note', 'سند لأمر']],
  ['PURCHASE', ['Commodity purchase order', 'أمر شراء السلعة']],
  ['AGENCY', ['Authorisation to sell', 'توكيل بالبيع']],
  ['DISCLOSURE', ['Disclosure form', 'نموذج الإفصاح']],
];
