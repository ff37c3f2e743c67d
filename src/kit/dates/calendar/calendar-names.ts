import { inject, Injectable } from '@angular/core';
import { TranslateService } from '@ngx-translate/core';

import { gregorianCalendar, ummalquraCalendar, utcMidnight } from '../values/calendars';
import { QuiCalendarType } from '../values/date';

/** What the labels of the months and weekdays are called in the bank's label set. */
const monthKeys: Record<QuiCalendarType, string> = {
  gregorian: 'january february march april may june july august september october november december',
  ummalqura:
    'muharram safar rabi_al-awwal rabi_al-akhir yumada_al-wula yumaada_al-akhir rayab shaaban ramadan shawwal ' +
    'tho_al-qadah tho_al-hijjah',
};
const weekdayKeys = 'sunday monday tuesday wednesday thursday friday saturday';
const sunday = gregorianCalendar.toDayNumber({ year: 2024, month: 8, day: 1 });

/** The names of months and weekdays: the bank's own label where there is one, else what the language calls them. */
@Injectable({ providedIn: 'root' })
export class QuiCalendarNames {
  private readonly translate = inject(TranslateService);
  private readonly formatters = new Map<string, Intl.DateTimeFormat>();

  /** The twelve months of a calendar in the current language. */
  getMonths(calendar: QuiCalendarType, width: 'long' | 'short', labels = 'datepicker'): string[] {
    const days = calendar === 'ummalqura' ? ummalquraCalendar : gregorianCalendar;
    const year = calendar === 'ummalqura' ? 1446 : 2025;
    const suffix = width === 'short' ? '-short' : '';
    return monthKeys[calendar].split(' ').map((key, month) =>
      this.getName(`qui-component.${labels}.label-${key}${suffix}`, days.toDayNumber({ year, month, day: 15 }), {
        calendar: calendar === 'ummalqura' ? 'islamic-umalqura' : 'gregory',
        month: width,
      }),
    );
  }

  /** The weekdays from Sunday: what stands above a column, and the whole name. */
  getWeekdays(): { short: string; long: string }[] {
    return weekdayKeys.split(' ').map((key, day) => ({
      short: this.getName(`qui-component.datepicker.label-${key}-short`, sunday + day, { weekday: 'narrow' }),
      long: this.getName(`qui-component.datepicker.label-${key}`, sunday + day, { weekday: 'long' }),
    }));
  }

  private getName(key: string, dayNumber: number, options: Intl.DateTimeFormatOptions): string {
    const label: string = this.translate.instant(key);
    if (label !== key) return label;
    return this.getFormatter(options).format(utcMidnight(dayNumber));
  }

  /** Making a formatter takes longer than writing a whole calendar with it. */
  private getFormatter(options: Intl.DateTimeFormatOptions): Intl.DateTimeFormat {
    const language = this.translate.getCurrentLang() ?? 'en';
    const key = JSON.stringify([language, options]);
    const formatter = this.formatters.get(key) ?? new Intl.DateTimeFormat(language, { ...options, timeZone: 'UTC' });
    this.formatters.set(key, formatter);
    return formatter;
  }
}
