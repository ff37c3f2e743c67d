/*
 * Builds the sample deposits for both lists with one helper, which works out the amount at
 * maturity and the dates around the current year, so they are always running when the program
 * starts.
 */
import { money } from '#stand-in/bank/money';

/**
 * Read once at load: a start in 2030 turns 03-05 into 2029-03-05 to 2031-03-05.
 */
const year = new Date().getFullYear();

/** Placed last year on that day, for two years. */
const deposit = (capital: number, profit: number, currency: string, day: string) => ({
  amountPrincipal: money(capital, currency),
  amountInterest: money(profit, currency),
  amountAtMaturity: money(capital + profit, currency),
  fromDate: `${year - 1}-${day}`,
  toDate: `${year + 1}-${day}`,
});

/**
 * TD40011 matures at 1,000.75 + 90.07 = 1,090.82.
 */
export const timeDeposits: Record<string, object[]> = {
  amal_01: [
    { contractId: 'TD40011', ...deposit(1_000.75, 90.07, 'SAR', '03-05') },
    { contractId: 'TD40012', ...deposit(5_000, 420, 'USD', '06-18') },
    { contractId: 'TD40013', ...deposit(1_500.5, 135.05, 'SAR', '11-02') },
  ],
};

export const benevaAccounts: Record<string, object[]> = {
  amal_01: [
    { id: 41, accountNumber: '700016000041', ...deposit(10_000, 800, 'SAR', '04-10') },
    { id: 42, accountNumber: '700016000042', ...deposit(2_500, 200, 'SAR', '09-21') },
  ],
};
