import { DayCalendar, gregorianCalendar, localDayNumber, ummalquraCalendar, utcMidnight } from './calendars';
import type { QuiDateService } from './date.service';

/** The two calendars of the kit, as models and pickers name them. */
export type QuiCalendarType = 'gregorian' | 'ummalqura';

/** Writes a date as text. */
export type QuiDateConverter = (date: QuiDate) => string;

/** A date by its fields; the month counts from 0. */
export class QuiDateStruct {
  constructor(
    readonly year: number,
    readonly month: number,
    readonly day: number,
  ) {}
}

/** A date by its distance from today. */
export class QuiRelativeDate {
  constructor(
    readonly addYears = 0,
    readonly addMonths = 0,
    readonly addDays = 0,
  ) {}
}

/** What a date can be made from: a moment, its fields, its distance from today or a date of either calendar. */
export type QuiDateSource = Date | QuiDateStruct | QuiRelativeDate | QuiDate;

/**
 * A day in a calendar, by year, month (from 0) and day (from 1). The fields are kept as given, so a day
 * that does not exist stays recognisable: it is not valid and has no text.
 */
export abstract class QuiDate {
  year = 0;
  month = 0;
  day = 0;
  /** Writes this one date in its own way. */
  toStringConverter?: QuiDateConverter;
  /** Sends this one date in its own form. */
  toJSONConverter?: QuiDateConverter;

  /** Without a source it is today; without a service it serves as a bound and has no text. */
  constructor(
    readonly dateService?: QuiDateService | null,
    source?: QuiDateSource | null,
  ) {
    if (source instanceof QuiDate && source.calendar() !== this.calendar()) {
      this.moveTo(source.dayNumber);
    } else if (source && 'year' in source) {
      this.year = source.year;
      this.month = source.month;
      this.day = source.day;
    } else {
      this.moveTo(localDayNumber(source instanceof Date ? source : new Date()));
    }
    if (source instanceof QuiRelativeDate) {
      if (source.addYears) this.addYears(source.addYears);
      if (source.addMonths) this.addMonths(source.addMonths);
      if (source.addDays) this.addDays(source.addDays);
    }
  }

  protected abstract calendar(): DayCalendar;

  /** The same number for the same day in both calendars: compare dates by it. */
  get dayNumber(): number {
    return this.calendar().toDayNumber(this);
  }

  /** The day in two digits. */
  get dayStr(): string {
    return twoDigits(this.day);
  }

  /** The month's index in two digits: the first month is "00". */
  get monthStr(): string {
    return twoDigits(this.month);
  }

  /** Whether this day exists in its calendar. */
  getValid(): boolean {
    const { year, month, day } = this;
    return (
      [year, month, day].every(Number.isInteger) &&
      year !== 0 &&
      month >= 0 &&
      month < 12 &&
      day >= 1 &&
      day <= this.calendar().daysInMonth(year, month)
    );
  }

  /** How many days the month has. */
  getDaysInMonth(): number {
    return this.calendar().daysInMonth(this.year, this.month);
  }

  addDays(count: number): void {
    if (count) this.moveTo(this.dayNumber + count);
  }

  abstract addMonths(count: number): void;
  abstract addYears(count: number): void;

  /** The Gregorian day as a moment, for callers outside the kit. */
  abstract getDate(): Date;

  toString(): string {
    return this.dateService?.toString(this) ?? '';
  }

  toJSON(): string | null {
    return this.dateService?.toJSON(this) ?? null;
  }

  protected moveTo(dayNumber: number): void {
    Object.assign(this, this.calendar().fromDayNumber(dayNumber));
  }
}

/** A day of the Gregorian calendar. */
export class QuiGregorianDate extends QuiDate {
  protected override calendar(): DayCalendar {
    return gregorianCalendar;
  }

  /** Keeps the day; one that the month lacks rolls over into the next month. */
  addMonths(count: number): void {
    this.month += count;
    this.moveTo(this.dayNumber);
  }

  /** Keeps month and day; 29 February becomes 1 March in a year without it. */
  addYears(count: number): void {
    this.year += count;
    this.moveTo(this.dayNumber);
  }

  /** Midnight of the day on the device's clock. */
  getDate(): Date {
    const date = new Date(2000, 0, 1);
    date.setFullYear(this.year, this.month, this.day);
    return date;
  }

  getUmmalquraDate(): QuiUmmalquraDate {
    return new QuiUmmalquraDate(this.dateService, this);
  }
}

/** A day of the Umm al-Qura calendar, the official Hijri calendar of Saudi Arabia. */
export class QuiUmmalquraDate extends QuiDate {
  protected override calendar(): DayCalendar {
    return ummalquraCalendar;
  }

  addMonths(_count: number): void {
    throw new Error('Method not implemented.');
  }

  addYears(_count: number): void {
    throw new Error('Method not implemented.');
  }

  /** Midnight in UTC of the Gregorian day. */
  getDate(): Date {
    return utcMidnight(this.dayNumber);
  }

  getQuiGregorianDate(): QuiGregorianDate {
    return new QuiGregorianDate(this.dateService, this);
  }
}

/** The same day in that calendar; a date that is in it already is returned as it is. */
export function toCalendar(date: QuiDate, type: QuiCalendarType): QuiDate {
  const Kind = type === 'ummalqura' ? QuiUmmalquraDate : QuiGregorianDate;
  return date instanceof Kind ? date : new Kind(date.dateService, date);
}

/** A start and an end, either of which may be missing. */
export class QuiDateRange<T extends QuiDate = QuiDate> {
  constructor(
    public from?: T | null,
    public to?: T | null,
  ) {}

  get hasFromAndTo(): boolean {
    return !!this.from && !!this.to;
  }
}

function twoDigits(value: number): string {
  return String(value).padStart(2, '0');
}
