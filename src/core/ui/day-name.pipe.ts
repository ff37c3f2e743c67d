import { inject, Pipe, PipeTransform } from '@angular/core';
import { TranslateService } from '@ngx-translate/core';

import { readDate } from './date-text';

const DAY_MS = 24 * 60 * 60 * 1000;

/** A day as the heading of a list: "Today", "Yesterday", "Wednesday 23 December"; the year only if it is another one. */
@Pipe({ name: 'dayName' })
export class DayNamePipe implements PipeTransform {
  private readonly translate = inject(TranslateService);

  /** What is no date comes back as it is. */
  transform(value: string | null | undefined, now = new Date()): string {
    const day = toLocalDay(value);
    if (!day) return value ?? '';
    const today = new Date(now.getFullYear(), now.getMonth(), now.getDate());
    const daysAgo = Math.round((today.getTime() - day.getTime()) / DAY_MS); // days with a change of the clock differ
    if (daysAgo === 0) return this.translate.instant('common.today') as string;
    if (daysAgo === 1) return this.translate.instant('common.yesterday') as string;
    const year = day.getFullYear() === today.getFullYear() ? undefined : 'numeric';
    return write(day, this.translate, { weekday: 'long', day: 'numeric', month: 'long', year });
  }
}

/** The month of a day: "December 2026". */
@Pipe({ name: 'monthName' })
export class MonthNamePipe implements PipeTransform {
  private readonly translate = inject(TranslateService);

  transform(value: string | null | undefined): string {
    const day = toLocalDay(value);
    return day ? write(day, this.translate, { month: 'long', year: 'numeric' }) : (value ?? '');
  }
}

function toLocalDay(value: string | null | undefined): Date | undefined {
  const date = value ? readDate(value) : undefined;
  return date && new Date(date.year, date.month - 1, date.day);
}

/** In the names of the customer's language, with the figures that the whole app uses. */
function write(day: Date, translate: TranslateService, options: Intl.DateTimeFormatOptions): string {
  const language = translate.getCurrentLang() === 'ar' ? 'ar' : 'en-GB';
  return new Intl.DateTimeFormat(`${language}-u-ca-gregory-nu-latn`, options).format(day);
}
