import { toLatinDigits } from '#kit/forms/models/characters';

export interface CardExpiry {
  readonly expMonth: number;
  /** Two digits, as on the card. */
  readonly expYear: number;
}

/** "0829", "08/29" and "08 / 29" are August 2029. What is no month, or one that is over, is none. */
export function readExpiry(text: string, today = new Date()): CardExpiry | undefined {
  const [, month, year] = /^(0[1-9]|1[0-2])\/?(\d\d)$/.exec(toLatinDigits(text).replace(/\s/g, '')) ?? [];
  const [expMonth, expYear] = [Number(month), Number(year)];
  return new Date(2000 + expYear, expMonth) > today ? { expMonth, expYear } : undefined;
}
