import { Amount } from '#api/records/common/amount';
import { amountOf, readAmount } from '#shared/money/money';

/** A fee that the bank sends as a text, such as "1,250.00". */
export function feeAmount(text: string | undefined): Amount | undefined {
  const value = readAmount(text);
  return value === undefined ? undefined : amountOf(value);
}
