import { readAmount } from '#shared/money/money';

/** "1,000" for a number of shares or units, which the bank sends as a number or as a text. Other texts stay as they are. */
export const quantityText = (quantity: string | number | undefined): string | number | undefined =>
  readAmount(quantity)?.toLocaleString('en-US', { maximumFractionDigits: 6 }) ?? quantity;
