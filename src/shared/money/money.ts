import { Amount } from '#api/records/common/amount';
import { IncompleteAnswer } from '#core/http/response';

export const RIYAL = 'SAR';

/** A sum as a bare number or as the bank's record. */
export type Sum = number | Pick<Amount, 'value' | 'currency'> | null | undefined;

/** Enough for prices and exchange rates; what lies beyond is the noise of binary fractions. */
const EXACT_DECIMALS = 6;

/** Rounds as a bank does, a half away from zero: 1.005 is 1.01. Use it after every multiplication or division. */
export function roundMoney(value: number, decimals = 2): number {
  const scale = 10 ** decimals;
  const rounded = Math.round(Number((Math.abs(value) * scale).toPrecision(15))) / scale;
  return value < 0 && rounded > 0 ? -rounded : rounded;
}

/** An amount like those that the bank sends: rounded, with "1,250.00" as its `display`. */
export function amountOf(value: number, currency = RIYAL, decimals = 2): Amount {
  const rounded = roundMoney(value, decimals);
  const display = rounded.toLocaleString('en-US', { minimumFractionDigits: decimals, maximumFractionDigits: decimals });
  return new Amount({ value: rounded, currency, decimals, display });
}

/** The amount of a text such as "1,250.00", which the bank sends for fees. Absent when the text names none. */
export function amountIn(text: string | null | undefined, currency = RIYAL): Amount | undefined {
  const value = readAmount(text);
  return value === undefined ? undefined : amountOf(value, currency);
}

/** The exact total: 0.1 and 0.2 make 0.3. A missing sum counts as 0; amounts in different currencies throw. */
export function sumOf(sums: readonly Sum[]): number {
  const currencies = new Set(sums.map(currencyOf).filter(Boolean));
  if (currencies.size > 1) throw new Error(`Cannot add ${[...currencies].join(' and ')}.`);
  return sums.reduce<number>((total, sum) => roundMoney(total + (valueOf(sum) ?? 0), EXACT_DECIMALS), 0);
}

/** A fee or a price to pay, as the bank sends it. 0 is free; without a value the load that asked for it fails. */
export function knownPrice(price: Sum | string): number {
  const value = priceIn(price);
  if (value === undefined) throw new IncompleteAnswer('The bank has named no price.');
  return value;
}

/**
 * A fee, its VAT and their total. The bank may leave some of them out: the fee and the total follow from each other, and
 * a VAT that it doesn't name is none. Without both fee and total the load that asked for them fails.
 */
export function completeFee(named: Partial<Record<'fee' | 'vat' | 'total', Sum | string>>) {
  const vat = priceIn(named.vat) ?? 0;
  const fee = priceIn(named.fee) ?? sumOf([knownPrice(named.total), -vat]);
  const total = priceIn(named.total) ?? sumOf([fee, vat]);
  const currency = [named.fee, named.total].map(currencyOf).find(Boolean);
  const amount = (value: number, own: Sum | string) =>
    own instanceof Amount && own.value === value && own.display ? own : amountOf(value, currency);
  return { fee: amount(fee, named.fee), vat: amount(vat, named.vat), total: amount(total, named.total) };
}

/** Whether a balance or a limit is enough for a sum. Never across currencies, and never while one is unknown. */
export function covers(balance: Sum, sum: Sum): boolean {
  const [available, needed] = [valueOf(balance), valueOf(sum)];
  if (available === undefined || needed === undefined) return false;
  const [own, other] = [currencyOf(balance), currencyOf(sum)];
  if (own && other && own !== other) return false;
  return roundMoney(available, EXACT_DECIMALS) >= roundMoney(needed, EXACT_DECIMALS);
}

/** The number in "1,250.00", "-5" or "1,250.00 SAR", also in Arabic digits. Anything else, like "1,25", is none. */
export function readAmount(text: string | number | null | undefined): number | undefined {
  if (typeof text === 'number') return Number.isFinite(text) ? text : undefined;
  const plain = (text ?? '')
    .replace(/[٠-٩۰-۹]/g, (digit) => String(digit.charCodeAt(0) % 16))
    .replace('٫', '.')
    .replaceAll('٬', ',')
    .replace('−', '-')
    .replace(/[A-Z]{3}\s*$/, '')
    .trim();
  const isAmount = /\d/.test(plain) && /^[+-]?(\d*|\d{1,3}(,\d{3})+)(\.\d*)?$/.test(plain);
  return isAmount ? Number(plain.replaceAll(',', '')) : undefined;
}

/** The number and the unit of a text that is nothing but a sum in riyals, such as a fixed fee. */
export function sumInText(text: string): Pick<Amount, 'display' | 'currency'> | undefined {
  const [, display] = /^([\d,]+\.\d\d)\s(?:SAR|ر\.س)$/.exec(text) ?? [];
  return display ? { display, currency: RIYAL } : undefined;
}

function valueOf(sum: Sum): number | undefined {
  return (typeof sum === 'number' ? sum : sum?.value) ?? undefined;
}

function currencyOf(sum: Sum | string): string | undefined {
  return typeof sum === 'object' ? sum?.currency : undefined;
}

function priceIn(price: Sum | string): number | undefined {
  const value = typeof price === 'string' ? readAmount(price) : valueOf(price);
  return Number.isFinite(value) ? value : undefined;
}
