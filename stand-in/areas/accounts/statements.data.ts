import type { Wording } from '#stand-in/bank/language';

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
      from: isoDay(first),
      to: isoDay(last),
      issued: isoDay(new Date(year, month - ago + 1, isCorrection ? 9 : 2)),
    };
  });
}

const monthName = (date: Date, locale: string) =>
  new Intl.DateTimeFormat(locale, { month: 'long', year: 'numeric' }).format(date);

const isoDay = (date: Date) =>
  [date.getFullYear(), date.getMonth() + 1, date.getDate()].map((part) => String(part).padStart(2, '0')).join('-');
