import { dayOf } from '#stand-in/bank/dates';
import type { Wording } from '#stand-in/bank/language';
import type { BankAccount, Booking } from '#stand-in/data/accounts';

/** What an account did in a month. */
export interface Statement {
  /** Its place in the list, by which the file is asked for. */
  cacheIndex: number;
  statementId: string;
  month: Wording;
  from: string;
  to: string;
  issued: string;
}

const MONTHS = 15;
/** This month had a mistake: it was issued twice, and the newer one holds. */
const CORRECTED = 2;

/** The statements of the last months, newest first. */
export function lastStatements(today = new Date()): Statement[] {
  const [year, month] = [today.getFullYear(), today.getMonth()];
  const monthsAgo = Array.from({ length: MONTHS }, (_, index) => index + 1);
  monthsAgo.splice(CORRECTED, 0, CORRECTED);
  return monthsAgo.map((ago, cacheIndex) => {
    const [first, last] = [new Date(year, month - ago, 1), new Date(year, month - ago + 1, 0)];
    const isCorrection = ago === CORRECTED && monthsAgo[cacheIndex + 1] === CORRECTED;
    return {
      cacheIndex,
      statementId: `ST${first.getFullYear()}${String(first.getMonth() + 1).padStart(2, '0')}${isCorrection ? 'C' : ''}`,
      month: [monthName(first, 'en-GB'), monthName(first, 'ar-u-nu-latn')],
      from: dayOf(first),
      to: dayOf(last),
      issued: dayOf(new Date(year, month - ago + 1, isCorrection ? 9 : 2)),
    };
  });
}

const monthName = (date: Date, locale: string) =>
  new Intl.DateTimeFormat(locale, { month: 'long', year: 'numeric' }).format(date);

type Entry = Pick<Booking, 'time' | 'text' | 'value' | 'balance'>;

/** What the bank's archive has for every month: the day, the text and the amount. */
const monthlyCosts: readonly (readonly [number, Wording, number])[] = [
  [3, ['Corner Market', 'سوق الحي'], 186.2],
  [6, ['Electricity bill', 'فاتورة الكهرباء'], 312],
  [11, ['Fuel station', 'محطة الوقود'], 110],
  [15, ['ATM', 'صراف آلي'], 500],
  [19, ['Green Pharmacy', 'الصيدلية الخضراء'], 47.35],
  [24, ['Water bill', 'فاتورة المياه'], 82.6],
];

/** A month's entries from before the account's oldest booking. As much comes in as goes out, so the balances fit. */
function archived(from: string, until: Date, opening: number): Entry[] {
  const [year, month] = from.split('-').map(Number);
  const costs = monthlyCosts
    .map(([day, text, cost]) => ({ time: new Date(year, month - 1, day), text, value: -(cost + month * 1.5) }))
    .filter(({ time }) => time < until);
  if (costs.length === 0) return [];
  const value = -costs.reduce((sum, cost) => sum + cost.value, 0);
  const income = { time: new Date(year, month - 1, 1), text: ['Incoming transfer', 'تحويل وارد'] as const, value };
  let balance = opening;
  return [income, ...costs].map((entry) => ({ ...entry, balance: (balance += entry.value) }));
}

/** What happened on an account in the month between two days, oldest first. */
export function periodOf(account: BankAccount, from: string, to: string) {
  const all = account.bookings.toReversed();
  const oldest = all.at(0);
  if (!oldest) return { opening: account.balance, bookings: [], closing: account.balance };
  const opening = all.findLast(({ time }) => dayOf(time) < from)?.balance ?? oldest.balance - oldest.value;
  const booked = all.filter(({ time }) => dayOf(time) >= from && dayOf(time) <= to);
  const bookings = [...archived(from, oldest.time, opening), ...booked];
  return { opening, bookings, closing: bookings.at(-1)?.balance ?? opening };
}
