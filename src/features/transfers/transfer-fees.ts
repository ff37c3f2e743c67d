import { Amount } from '#api/records/common/amount';
import { DatedFee } from '#api/records/transfers/fees';
import { amountOf, sumOf } from '#shared/money/money';

/** What a transfer or a standing order costs. */
export interface Fees {
  readonly feeWithoutVAT?: Amount;
  readonly vat?: Amount;
  /** Below zero. */
  readonly platinumDiscount?: Amount;
  /** The total. */
  readonly fee?: Amount;
}

/** The bank's answers about the price, for the beneficiary, account and schedule that are chosen now. */
export interface Quote {
  /** Whether the bank of a local beneficiary takes this as an instant payment. */
  isInstant?: boolean;
  feeLine?: DatedFee;
  standingOrder?: { feeAmount?: Amount; feeWithoutVAT?: Amount; vatAmount?: Amount };
}

/** From this minute of the day on, a local transfer arrives on the next working day. */
const CUT_OFF_MINUTE = 15 * 60 + 30;

export const isDayEnded = (now: Date): boolean => now.getHours() * 60 + now.getMinutes() >= CUT_OFF_MINUTE;

/** Platinum customers get their standing orders free; transfers cost them the same as everybody. */
export function feesOf({ feeLine, standingOrder }: Quote, isUserPlatinum: boolean): Fees | undefined {
  if (!standingOrder) return feeLine;
  const { feeAmount, feeWithoutVAT, vatAmount: vat } = standingOrder;
  const total = feeAmount?.value ?? sumOf([feeWithoutVAT, vat]);
  const { currency, decimals } = feeAmount ?? feeWithoutVAT ?? {};
  const sum = (value: number) => amountOf(value, currency, decimals);
  return isUserPlatinum
    ? { feeWithoutVAT, vat, platinumDiscount: sum(-total), fee: sum(0) }
    : { feeWithoutVAT, vat, fee: sum(total) };
}

/** Amount and fee together. There is no total over two currencies. */
export function totalOf(amount?: Amount, fee?: Amount): Amount | undefined {
  if (!amount || !fee || amount.currency !== fee.currency) return undefined;
  return amountOf(sumOf([amount, fee]), amount.currency);
}
