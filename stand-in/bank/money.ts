import { accountsOf, type BankAccount, type Booking } from '../data/accounts.ts';
import { book } from '../data/bookings.ts';
import type { Person } from '../data/people.ts';
import { refuse } from './errors.ts';

export interface Money {
  value: number;
  display: string;
  currency: string;
  decimals: number;
  customDisplay: string;
}

/** An amount as the bank writes it. Gold is counted in grams under the code GGM. */
export function money(value: number, currency = 'SAR'): Money {
  const rounded = Math.round(value * 100) / 100;
  const display = rounded.toLocaleString('en-US', { minimumFractionDigits: 2, maximumFractionDigits: 2 });
  return { value: rounded, display, currency, decimals: 2, customDisplay: `${display} ${currency}` };
}

/** Money that leaves an account, and how its booking reads. */
export interface Debit
  extends Pick<Booking, 'text' | 'type'>, Partial<Pick<Booking, 'promoCode' | 'beneficiary' | 'note'>> {
  /** As the request names it: an account record, or its id. */
  account: unknown;
  /** Above 0, fees included. */
  value: number;
  /** The currency of `value`, which must be the account's. SAR unless given. */
  currency?: string;
}

/** The number of an amount as a request sends it: a record with `value`, a number or a text. NaN without one. */
export function valueOf(amount: unknown): number {
  const value: unknown = Object(amount).value ?? amount;
  return typeof value === 'number' || (typeof value === 'string' && value.trim()) ? Number(value) : NaN;
}

/** The customer's own active account that a request names, as a record or by its id. Refuses any other. */
export function activeAccount(owner: Person, named: unknown): BankAccount {
  const id = String(Object(named).id ?? named);
  const account = accountsOf(owner).find((own) => String(own.id) === id);
  if (!account) return refuse('UNKNOWN_ACCOUNT', ['Choose one of your accounts.', 'اختر أحد حساباتك.']);
  if (account.status !== 'ACTIVE')
    refuse('ACCOUNT_INACTIVE', [
      "This account isn't active. Choose another one.",
      'هذا الحساب غير نشط. اختر حساباً آخر.',
    ]);
  return account;
}

/** The account that can pay this. Refuses a wrong account, amount or currency, and too little money. */
export function payingAccount(owner: Person, debit: Pick<Debit, 'account' | 'value' | 'currency'>): BankAccount {
  const { currency = 'SAR' } = debit;
  const { value } = money(debit.value);
  const account = activeAccount(owner, debit.account);
  if (!(value > 0)) refuse('AMOUNT', ['Enter an amount above zero.', 'أدخل مبلغاً أكبر من صفر.']);
  if (account.currency !== currency) {
    refuse('CURRENCY', [`Choose an account in ${currency}.`, `اختر حساباً بعملة ${currency}.`]);
  }
  if (value > account.balance) {
    refuse('INSUFFICIENT_FUNDS', [
      "There isn't enough money in this account. Add some, then try again.",
      'رصيد هذا الحساب غير كافٍ. أودع فيه مبلغاً ثم حاول مرة أخرى.',
    ]);
  }
  return account;
}

/** Checks a debit and books it. A resource of two phases names its `debit` instead. */
export function pay(owner: Person, debit: Debit): Booking {
  const { text, type, promoCode = null, beneficiary = null, note = null } = debit;
  const value = -money(debit.value).value;
  return book(payingAccount(owner, debit), { value, text, type, promoCode, beneficiary, note });
}
