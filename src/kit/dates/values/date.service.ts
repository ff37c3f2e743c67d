import { inject, Injectable, InjectionToken } from '@angular/core';

import { QuiCalendarType, QuiDate, QuiDateConverter, QuiDateSource, QuiGregorianDate, QuiUmmalquraDate } from './date';

/** How the app writes dates. */
export interface QuiDateConfig {
  /** The text that customers read and type. */
  toStringConverter: QuiDateConverter;
  /** The text that is sent out. */
  toJSONConverter: QuiDateConverter;
  /** The one character between day, month and year. */
  separator: string;
}

/** What the app sets of `QuiDateConfig`; the rest keeps the kit's defaults. */
export const QUI_DATE_CONFIG = new InjectionToken<Partial<QuiDateConfig>>('qui-date-config');

/** Makes dates of both calendars and writes them: "31/12/2025" on screen, "2025-12-31" when sent. */
@Injectable({ providedIn: 'root' })
export class QuiDateService {
  readonly dateConfig: QuiDateConfig = {
    toStringConverter: (date) => dateParts(date).reverse().join(this.dateConfig.separator),
    toJSONConverter: (date) => dateParts(date).join('-'),
    separator: '/',
    ...inject(QUI_DATE_CONFIG, { optional: true }),
  };

  /** Today without a source. */
  createGregorianDate(source?: QuiDateSource | null): QuiGregorianDate {
    return new QuiGregorianDate(this, source);
  }

  /** Today without a source. */
  createUmmalquraDate(source?: QuiDateSource | null): QuiUmmalquraDate {
    return new QuiUmmalquraDate(this, source);
  }

  /** A date of the calendar that is named; today without a source. */
  createDate(type: QuiCalendarType, source?: QuiDateSource | null): QuiDate {
    return type === 'ummalqura' ? this.createUmmalquraDate(source) : this.createGregorianDate(source);
  }

  formatDate(date: QuiDate, converter: QuiDateConverter): string {
    return converter(date);
  }

  /** The empty text for a date that is missing or does not exist. */
  toString(date?: QuiDate | null): string {
    return date?.getValid() ? this.formatDate(date, date.toStringConverter ?? this.dateConfig.toStringConverter) : '';
  }

  /** Null for a date that is missing or does not exist. */
  toJSON(date?: QuiDate | null): string | null {
    return date?.getValid() ? this.formatDate(date, date.toJSONConverter ?? this.dateConfig.toJSONConverter) : null;
  }
}

function dateParts({ year, month, dayStr }: QuiDate): string[] {
  return [String(year).padStart(4, '0'), String(month + 1).padStart(2, '0'), dayStr];
}
