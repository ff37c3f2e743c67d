import { QuiDate, QuiGregorianDate } from './date';
import type { QuiDateTimeService } from './date-time.service';
import { QuiTime } from './time';

/** Writes a date with its time as text. */
export type QuiDateTimeConverter = (dateTime: QuiDateTime) => string;

/** The parts of a `QuiDateTime`. */
export interface QuiDateTimeStruct {
  date: QuiDate;
  time: QuiTime;
}

/** A day in either calendar with a time on the device's clock. */
export class QuiDateTime implements QuiDateTimeStruct {
  date: QuiDate;
  time: QuiTime;
  /** Writes this one value in its own way. */
  toStringConverter?: QuiDateTimeConverter;
  /** Sends this one value in its own form. */
  toJSONConverter?: QuiDateTimeConverter;

  constructor(
    readonly dateTimeService: QuiDateTimeService | null | undefined,
    { date, time }: QuiDateTimeStruct,
  ) {
    this.date = date;
    this.time = time;
  }

  getValid(): boolean {
    return this.date.getValid() && this.time.getValid();
  }

  /** The moment on the device's clock. */
  getDate(): Date {
    const moment = new QuiGregorianDate(null, this.date).getDate();
    moment.setHours(this.time.hour, this.time.minutes);
    return moment;
  }

  /** The moment in UTC, such as "2024-05-01T06:30:00.000Z". */
  toISOString(): string {
    return this.getDate().toISOString();
  }

  toString(): string {
    return this.dateTimeService?.toString(this) ?? '';
  }

  toJSON(): string | null {
    return this.dateTimeService?.toJSON(this) ?? null;
  }
}
