/*
 * Supplies the starting data for home finance: loans and contract documents by customer, and the
 * kinds of authorisation letter. The loans are cloned before use, while documents and letters are
 * read as they are and addressed by their position.
 */
import type { ByCustomer } from '#stand-in/bank/area';
import type { Wording } from '#stand-in/bank/language';

export interface Loan {
  /**
   * Unique within one customer only, and 0 is a valid id, so don't test it for truthiness.
   */
  id: number;
  number: string;
  loanType: 'PERSONAL_FINANCE' | 'RESIDENTIAL_FINANCE';
  nickName: Wording;
  paid: number;
  /**
   * Zero means paid off; a settlement is then refused.
   */
  left: number;
  installment: number;
  /** The profit that an early settlement adds to what is left. */
  markup: number;
  /** What was paid in this run, newest first. */
  payments: number[];
}

/**
 * Makes a residential loan with no payments yet. Without a markup, settling costs just what is
 * left.
 */
const home = (
  id: number,
  number: string,
  nickName: Wording,
  paid: number,
  left: number,
  installment: number,
  markup = 0,
): Loan => ({ id, number, loanType: 'RESIDENTIAL_FINANCE', nickName, paid, left, installment, markup, payments: [] });

/**
 * The first loan overrides `loanType` after the spread; placed before it, the override would be
 * lost. The flat has nothing left and so shows the paid-off case.
 */
export const sampleLoans: ByCustomer<readonly Loan[]> = {
  amal_01: [
    {
      ...home(0, '660000100001', ['Personal finance', 'التمويل الشخصي'], 45_000, 55_000, 1_666.67),
      loanType: 'PERSONAL_FINANCE',
    },
    home(1, '880000100002', ['Villa in Al Yasmin', 'فيلا الياسمين'], 782_000, 68_000, 4_250, 2_150.5),
    home(2, '880000100003', ['Flat in Jeddah', 'شقة جدة'], 420_000, 0, 3_500),
    home(3, '880000100004', ['Land in Diriyah', 'أرض الدرعية'], 278_529.65, 21_470.35, 2_500, 50),
  ],
  faris05: [home(0, '880000500001', ['Family home', 'منزل العائلة'], 180_000, 720_000, 3_750, 9_400)],
};

/**
 * The order matters: the app downloads a document by its index here.
 */
export const sampleDocuments: ByCustomer<readonly Wording[]> = {
  amal_01: [
    ['Finance contract', 'عقد التمويل'],
    ['Deed 12/2024', 'الصك 12/2024'],
    ['Repayment schedule', 'جدول السداد'],
    ['Property valuation', 'تقييم العقار'],
    ['Insurance policy', 'وثيقة التأمين'],
  ],
};

/**
 * Also addressed by position, so add new letters at the end; a stored `letterIndex` would
 * otherwise point to another text.
 */
export const letterTypes: readonly Wording[] = [
  ['Connecting electricity and water', 'إيصال الكهرباء والمياه'],
  ['Applying for a building permit', 'استخراج رخصة بناء'],
  ['Letting the property', 'تأجير العقار'],
];
