import { inject, Injectable, InjectionToken } from '@angular/core';

import { QuiDate } from './date';
import { QuiDateService } from './date.service';
import { QuiDateTime, QuiDateTimeConverter } from './date-time';
import { QuiTime } from './time';

/** How the app writes dates with a time. */
export interface QuiDateTimeConfig {
  toStringConverter: QuiDateTimeConverter;
  toJSONConverter: QuiDateTimeConverter;
}

/** What the app sets of `QuiDateTimeConfig`; the rest keeps the kit's defaults. */
export const QUI_DATE_TIME_CONFIG = new InjectionToken<Partial<QuiDateTimeConfig>>('qui-date-time-config');

/** Makes dates with a time and writes them: "31/12/2025 9:05" on screen, the moment in UTC when sent. */
@Injectable({ providedIn: 'root' })
export class QuiDateTimeService {
  private readonly quiDateService = inject(QuiDateService);

  readonly dateTimeConfig: QuiDateTimeConfig = {
    toStringConverter: ({ date, time }) => `${this.quiDateService.toString(date)} ${time}`,
    toJSONConverter: (dateTime) => dateTime.toISOString(),
    ...inject(QUI_DATE_TIME_CONFIG, { optional: true }),
  };

  /** Today's Gregorian date and the current time, unless given. */
  createQuiDateTime(date?: QuiDate | null, time?: QuiTime | null): QuiDateTime {
    return new QuiDateTime(this, {
      date: date ?? this.quiDateService.createGregorianDate(),
      time: time ?? new QuiTime(),
    });
  }

  formatDate(dateTime: QuiDateTime, converter: QuiDateTimeConverter): string {
    return converter(dateTime);
  }

  /** The empty text for a value that is missing or does not exist. */
  toString(dateTime?: QuiDateTime | null): string {
    return dateTime?.getValid()
      ? this.formatDate(dateTime, dateTime.toStringConverter ?? this.dateTimeConfig.toStringConverter)
      : '';
  }

  /** Null for a value that is missing or does not exist. */
  toJSON(dateTime?: QuiDateTime | null): string | null {
    return dateTime?.getValid()
      ? this.formatDate(dateTime, dateTime.toJSONConverter ?? this.dateTimeConfig.toJSONConverter)
      : null;
  }
}
