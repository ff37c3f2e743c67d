/*
 * Keeps a chosen time, or a day with a time, along with the settings that its picker works by.
 * Settings live in signals: the constructors fill them directly, and later assignments go through
 * the inherited `change`, or through `replace` where listeners need the previous value too. The
 * shared base holds the clock settings, and the two concrete models add which moments may be
 * chosen. An empty field holds undefined. The parts of a day with a time can also be written one
 * by one into the value that is there.
 */
import { signal, WritableSignal } from '@angular/core';

import { QuiCalendarType, QuiDate, QuiGregorianDate, QuiUmmalquraDate, toCalendar } from '#kit/dates/values/date';
import { QuiDateTime } from '#kit/dates/values/date-time';
import { QuiTime } from '#kit/dates/values/time';

import { QuiBaseFieldModel, QuiFieldModelParams } from './base-field.model';

export type QuiTimeFormat = '12-hour' | '24-hour';
export type QuiMeridiem = 'AM' | 'PM';

export interface QuiClockFieldModelParams<T> extends QuiFieldModelParams<T | undefined> {
  timeFormat?: QuiTimeFormat;
  meridiem?: QuiMeridiem;
  minutesInterval?: number;
}

/** What the time field and the date-time field have in common. */
abstract class QuiClockFieldModel<T> extends QuiBaseFieldModel<T | undefined> {
  private readonly format = signal<QuiTimeFormat>('24-hour');
  private readonly halfDay = signal<QuiMeridiem | undefined>(undefined);
  private readonly interval = signal(1);

  constructor(params: QuiClockFieldModelParams<T> = {}) {
    super(params);
    this.format.set(params.timeFormat ?? '24-hour');
    this.halfDay.set(params.meridiem);
    // An interval of 0 would offer no next time, so 0 counts as missing and becomes 1.
    this.interval.set(params.minutesInterval || 1);
  }

  /** Announced with the previous format, so that a chosen time can be carried over. */
  get timeFormat(): QuiTimeFormat {
    return this.format();
  }
  set timeFormat(format: QuiTimeFormat) {
    this.replace('timeFormat', this.format, format);
  }

  get meridiem(): QuiMeridiem | undefined {
    return this.halfDay();
  }
  set meridiem(meridiem: QuiMeridiem | undefined) {
    this.change(this.halfDay, meridiem);
  }

  /** The minutes between two times on offer. */
  get minutesInterval(): number {
    return this.interval();
  }
  /**
   * Null, undefined and 0 all bring back the interval of 1, so readers get a number in any case.
   */
  set minutesInterval(minutes: number | null | undefined) {
    this.change(this.interval, minutes || 1);
  }

  /**
   * Passes the value on to the base and then reports it through `modelIsChanged`, so those who
   * follow the model's changes learn of a value that was set without emitting.
   */
  override setValueNoEmit(value: T | undefined): void {
    super.setValueNoEmit(value);
    this.modelIsChanged({ value });
  }

  protected get emptyValue(): undefined {
    return undefined;
  }

  /**
   * Reads the old value before `change` overwrites the signal; the other way round both entries
   * would be the same. A switch of `timeFormat` from 24 to 12 hours reports { timeFormat: {
   * previousValue: '24-hour', currentValue: '12-hour' } }. The name is the key that listeners look
   * for, so it has to match the property.
   */
  protected replace<V>(name: string, state: WritableSignal<V>, currentValue: V): void {
    const previousValue = state();
    this.change(state, currentValue, { [name]: { previousValue, currentValue } });
  }
}

export interface QuiTimeFieldModelParams extends QuiClockFieldModelParams<QuiTime> {
  allowTime?: (time: QuiTime) => boolean;
}

/** A time of day. */
export class QuiTimeFieldModel extends QuiClockFieldModel<QuiTime> {
  /** Decides for each time whether it may be chosen. */
  allowTime: (time: QuiTime) => boolean;

  constructor(params: QuiTimeFieldModelParams = {}) {
    super(params);
    // Without a rule each time is allowed, so callers can call `allowTime` without a check for
    // undefined.
    this.allowTime = params.allowTime ?? (() => true);
  }

  /** The value by another name. */
  get time(): QuiTime | undefined {
    return this.value;
  }
  set time(time: QuiTime | undefined) {
    this.value = time;
  }
}

export interface QuiDateTimeFieldModelParams extends QuiClockFieldModelParams<QuiDateTime> {
  calendarType?: QuiCalendarType;
  minDateTime?: QuiDateTime;
  maxDateTime?: QuiDateTime;
  allowGregorianDateTime?: (date: QuiGregorianDate, time: QuiTime) => boolean;
  allowUmmalquraDateTime?: (date: QuiUmmalquraDate, time: QuiTime) => boolean;
}

/** A day with a time. */
export class QuiDateTimeFieldModel extends QuiClockFieldModel<QuiDateTime> {
  private readonly calendar = signal<QuiCalendarType>('gregorian');
  private readonly earliest = signal<QuiDateTime | undefined>(undefined);
  private readonly latest = signal<QuiDateTime | undefined>(undefined);

  /** Decide for each day and time whether they may be chosen. */
  allowGregorianDateTime: (date: QuiGregorianDate, time: QuiTime) => boolean;
  /**
   * One rule for each calendar, as each takes its own kind of date. Both default to allowing
   * everything, so a screen that restricts days in both calendars has to give both.
   */
  allowUmmalquraDateTime: (date: QuiUmmalquraDate, time: QuiTime) => boolean;

  constructor(params: QuiDateTimeFieldModelParams = {}) {
    super(params);
    this.calendar.set(params.calendarType ?? 'gregorian');
    this.earliest.set(params.minDateTime);
    this.latest.set(params.maxDateTime);
    this.allowGregorianDateTime = params.allowGregorianDateTime ?? (() => true);
    this.allowUmmalquraDateTime = params.allowUmmalquraDateTime ?? (() => true);
  }

  get calendarType(): QuiCalendarType {
    return this.calendar();
  }
  /**
   * Only the setting changes here: a date that is already in the value is not converted by this
   * setter. Listeners get the previous calendar beside the new one.
   */
  set calendarType(type: QuiCalendarType) {
    this.replace('calendarType', this.calendar, type);
  }

  get minDateTime(): QuiDateTime | undefined {
    return this.earliest();
  }
  set minDateTime(dateTime: QuiDateTime | undefined) {
    this.change(this.earliest, dateTime);
  }

  get maxDateTime(): QuiDateTime | undefined {
    return this.latest();
  }
  set maxDateTime(dateTime: QuiDateTime | undefined) {
    this.change(this.latest, dateTime);
  }

  /** These three change the current value in place and fire nothing: set `value` to itself afterwards. */
  set time(time: QuiTime) {
    // Without a value the time lands in a throwaway object and the model stays empty, so a value
    // has to be there first.
    Object.assign(this.value ?? {}, { time });
  }
  set gregorianDate(date: QuiDate) {
    this.setDate(date);
  }
  set ummalquraDate(date: QuiDate) {
    this.setDate(date);
  }

  /**
   * Both date setters end here, and the calendar comes from `calendarType` and not from the
   * setter's name. With 'ummalqura' set, a day given to `gregorianDate` is stored as an Umm
   * al-Qura date. Set `calendarType` before the date, since it is read at this moment. As with the
   * time, nothing is kept while there is no value.
   */
  private setDate(date: QuiDate): void {
    Object.assign(this.value ?? {}, { date: toCalendar(date, this.calendarType) });
  }
}
