import type { ByCustomer } from '#stand-in/bank/area';
import type { Wording } from '#stand-in/bank/language';

export interface Loan {
  id: number;
  number: string;
  loanType: 'PERSONAL_FINANCE' | 'RESIDENTIAL_FINANCE';
  nickName: Wording;
  paid: number;
  left: number;
  installment: number;
}

const home = (
  id: number,
  number: string,
  nickName: Wording,
  paid: number,
  left: number,
  installment: number,
): Loan => ({ id, number, loanType: 'RESIDENTIAL_FINANCE', nickName, paid, left, installment });

export const sampleLoans: ByCustomer<readonly Loan[]> = {
  amal_01: [
    {
      ...home(0, '660000100001', ['Personal finance', 'التمويل الشخصي'], 45_000, 55_000, 1_666.67),
      loanType: 'PERSONAL_FINANCE',
    },
    home(1, '880000100002', ['Villa in Al Yasmin', 'فيلا الياسمين'], 782_000, 68_000, 4_250),
    home(2, '880000100003', ['Flat in Jeddah', 'شقة جدة'], 420_000, 0, 3_500),
    home(3, '880000100004', ['Land in Diriyah', 'أرض الدرعية'], 278_529.65, 21_470.35, 2_500),
  ],
  faris05: [home(0, '880000500001', ['Family home', 'منزل العائلة'], 180_000, 720_000, 3_750)],
};
