import { dayFromToday } from '#stand-in/bank/dates';
import { counter, rememberedFor } from '#stand-in/bank/state';
import type { Person } from '#stand-in/data/people';

/** A fee that was paid or claimed back, as the histories list it. */
export interface LedgerEntry {
  billerId: string;
  serviceCode: string;
  reference: number;
  value: number;
  time: string;
  /** Of a claim: whether the money has been paid out. */
  isRefunded?: boolean;
}

const samplesOf = ({ sample }: Person): LedgerEntry[] =>
  (sample === 'amal_01'
    ? [
        ['093', '41'],
        ['092', '37'],
      ]
    : []
  ).map(([billerId, serviceCode], index) => ({
    billerId,
    serviceCode,
    reference: 550_001 + index,
    value: 150 * (index + 1),
    time: `${dayFromToday(-10 - index * 30)}T09:30:00`,
    isRefunded: index === 0,
  }));

/** Both newest first. */
export const paidFeesOf = rememberedFor(samplesOf);
export const claimsOf = rememberedFor(samplesOf);

export const nextFeeReference = counter(560_000);
