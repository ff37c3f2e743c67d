import { inject, Injectable } from '@angular/core';
import { TranslateParser, TranslateService } from '@ngx-translate/core';

import { type Amount, GOLD } from '#api/records/common/amount';
import { type DateNumbers, INVALID_DATE, readDate, readDateIn, writeDate } from '#core/ui/date-text';
import { QuiCalendarNames } from '#kit/dates/calendar/calendar-names';

export type BankDate = string | Date | null | undefined;

/** Units that customers know by another name than the bank's code. */
const units: Readonly<Record<string, string>> = {
  SAR: 'common.units.riyal',
  [GOLD]: 'common.units.gram',
};
/** The bank writes both calendars alike; only the year tells them apart. */
const FIRST_GREGORIAN_YEAR = 1700;
const PLURAL_FORM = /^\s*(zero|one|two|few|many|other):\s*(.*?)\s*$/s;

/** Writes dates, sums and counted words in the customer's language. A `computed` that calls it follows the language. */
@Injectable({ providedIn: 'root' })
export class Wording {
  private readonly calendarNames = inject(QuiCalendarNames);
  private readonly parser = inject(TranslateParser);
  private readonly translate = inject(TranslateService);

  /** "26 Dec 2026", or "15 Ramadan 1440 AH" for a Hijri date. What is no date comes back as it is. */
  date(value: BankDate): string {
    const date = readBankDate(value);
    if (!date) return typeof value === 'string' ? value : '';
    const { day, month, year } = date;
    if (year >= FIRST_GREGORIAN_YEAR) {
      return `${day} ${this.calendarNames.getMonths('gregorian', 'short')[month - 1]} ${year}`;
    }
    const hijri = `${day} ${this.calendarNames.getMonths('ummalqura', 'long')[month - 1]} ${year}`;
    return this.translate.instant('common.dates.hijri', { date: hijri });
  }

  /** "26 Dec 2026, 14:30". A date that came without a time gets none. */
  dateTime(value: BankDate): string {
    const date = readBankDate(value);
    if (!date || (typeof value === 'string' && !/\d[T ]\d\d:?\d\d/i.test(value))) return this.date(value);
    return this.translate.instant('common.dates.withTime', { date: this.date(value), time: writeDate(date, 'HH:mm') });
  }

  /** "340.00 SAR" for a sentence or a button. A sum that stands alone is an `app-amount`. */
  money(amount: Pick<Amount, 'display' | 'currency'> | null | undefined): string {
    if (!amount?.display) return '';
    const unit = this.unit(amount.currency);
    // Without the marks, Latin letters would turn round what stands beside them in an Arabic line.
    const mark = this.translate.getCurrentLang() === 'ar' && /[A-Z]/.test(unit) ? '\u200f' : '';
    return `${mark}${amount.display}\u00a0${unit}${mark}`.trim();
  }

  /** What customers call a currency: "g" for the bank's GGM. */
  unit(currency: string | undefined): string {
    const key = units[currency ?? ''];
    return key ? this.translate.instant(key) : (currency ?? '');
  }

  /** "2.1 MB", for a sentence. */
  fileSize(bytes: number): string {
    return this.translate.instant('common.units.megabytes', { size: Math.round(bytes / 100_000) / 10 });
  }

  /** The form that fits the count, of a text such as "one: 1 book | other: {{count}} books". Empty without a count. */
  counted(key: string, count: number | undefined, params: Record<string, unknown> = {}): string {
    if (count === undefined || Number.isNaN(count)) return '';
    const text: string = this.translate.instant(key);
    const forms = new Map(text.split('|').map((form) => [PLURAL_FORM.exec(form)?.[1], PLURAL_FORM.exec(form)?.[2]]));
    const category = new Intl.PluralRules(this.translate.getCurrentLang() ?? 'en').select(count);
    // English has no form for 0, but "No books" often reads better.
    const form = (count === 0 ? forms.get('zero') : undefined) ?? forms.get(category) ?? forms.get('other') ?? text;
    return this.parser.interpolate(form, { ...params, count: count.toLocaleString('en-US') }) ?? form;
  }
}

/** The bank's services write ISO, "1440/09/15" or "26/12/2026". */
export function readBankDate(value: BankDate): DateNumbers | undefined {
  if (!value) return undefined;
  const date =
    value instanceof Date
      ? readDate(value)
      : (readDate(value.replaceAll('/', '-')) ??
        readDateIn(value, 'DD/MM/YYYY HH:mm') ??
        readDateIn(value, 'DD/MM/YYYY'));
  return writeDate(date, 'D') === INVALID_DATE ? undefined : date;
}
