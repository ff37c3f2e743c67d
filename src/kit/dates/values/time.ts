/** A time by its fields. */
export class QuiTimeStruct {
  constructor(
    readonly hour: number,
    readonly minutes: number,
  ) {}
}

/** A time by its distance from now. */
export class QuiRelativeTime {
  constructor(
    readonly addHours = 0,
    readonly addMinutes = 0,
  ) {}
}

/** What a time can be made from. */
export type QuiTimeSource = Date | QuiTimeStruct | QuiRelativeTime | { hour?: number; minutes?: number };

/** A time of day, by hour and minutes. */
export class QuiTime {
  hour: number;
  minutes: number;

  /**
   * Without a source it is now. A plain record of hour 0 and minutes 0 means now, too:
   * midnight is `new QuiTimeStruct(0, 0)`.
   */
  constructor(source?: QuiTimeSource | null) {
    if (isExact(source)) {
      this.hour = source.hour ?? 0;
      this.minutes = source.minutes ?? 0;
      return;
    }
    const moment = source instanceof Date ? source : new Date();
    this.hour = moment.getHours();
    this.minutes = moment.getMinutes();
    if (source instanceof QuiRelativeTime) {
      if (source.addHours) this.addHours(source.addHours);
      if (source.addMinutes) this.addMinutes(source.addMinutes);
    }
  }

  /** The minutes in two digits. */
  get minutesStr(): string {
    return String(this.minutes).padStart(2, '0');
  }

  /** Goes round the clock in both directions. */
  addHours(count: number): void {
    this.hour = this.wrap('hour', this.hour, count, 24);
  }

  /** Takes the hour along when the minutes pass the full hour. */
  addMinutes(count: number): void {
    const hours = Math.floor((this.minutes + count) / 60);
    this.minutes = this.wrap('minutes', this.minutes, count, 60);
    if (hours) this.addHours(hours);
  }

  getValid(): boolean {
    return this.hour >= 0 && this.hour <= 24 && this.minutes >= 0 && this.minutes <= 60;
  }

  /** "9:05", or "9:05 PM" with a meridiem. */
  toString(meridiem?: string): string {
    return this.toStringConverter(meridiem);
  }

  toStringConverter(meridiem?: string): string {
    const suffix = meridiem ? ` ${meridiem}` : '';
    return this.getValid() ? `${this.hour}:${this.minutesStr}${suffix}` : '';
  }

  /** "9:5": hour and minutes without a leading zero. */
  toJSON(): string {
    return this.toJSONConverter();
  }

  toJSONConverter(): string {
    return this.getValid() ? `${this.hour}:${this.minutes}` : '';
  }

  private wrap(name: 'hour' | 'minutes', value: number, count: number, size: number): number {
    if (value < 0) {
      console.error(`base ${name} can not be negative`);
      return undefined as unknown as number; // left empty, so that the time is no longer valid
    }
    return (((value + count) % size) + size) % size;
  }
}

function isExact(source?: QuiTimeSource | null): source is { hour?: number; minutes?: number } {
  if (source instanceof QuiTimeStruct || source instanceof QuiTime) return true;
  return !!source && (('hour' in source && !!source.hour) || ('minutes' in source && !!source.minutes));
}
