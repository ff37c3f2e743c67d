import { computed, signal } from '@angular/core';

import {
  QuiCalendarType,
  QuiDate,
  QuiDateRange,
  QuiDateStruct,
  QuiGregorianDate,
  QuiUmmalquraDate,
  toCalendar,
} from '#kit/dates/values/date';

import { Followed } from './announcing-model';
import { QuiDoubleInputFieldModel, QuiDoubleInputFieldModelParams } from './described-field.model';

export type QuiDateFilter<D extends QuiDate> = (date: D) => boolean;

export interface QuiCalendarFieldModelParams<T> extends QuiDoubleInputFieldModelParams<T | undefined> {
  calendarType?: QuiCalendarType;
  minDate?: QuiDate;
  maxDate?: QuiDate;
  /** Whether the customer may switch to the other calendar. */
  allowControls?: boolean;
  /** Whether the picker offers to empty the field. */
  allowClearValue?: boolean;
  allowGregorianDate?: QuiDateFilter<QuiGregorianDate>;
  allowUmmalquraDate?: QuiDateFilter<QuiUmmalquraDate>;
}

/** The first and the last day that a field takes when it names none. */
export const earliest = new QuiGregorianDate(null, new QuiDateStruct(1900, 0, 1));
export const latest = new QuiGregorianDate(null, new QuiDateStruct(2100, 11, 31));
const allowAll = () => true;

/** What the date field and the range field have in common. The value is always in the field's own calendar. */
abstract class QuiCalendarFieldModel<T> extends QuiDoubleInputFieldModel<T | undefined> {
  private readonly calendar = signal<QuiCalendarType>('gregorian');
  private readonly firstDay = signal<QuiDate>(earliest);
  private readonly lastDay = signal<QuiDate>(latest);
  private readonly hasControls = signal(true);
  private readonly canBeCleared = signal(false);
  private readonly gregorian = computed(() => this.value && this.convert(this.value, 'gregorian'));
  private readonly ummalqura = computed(() => this.value && this.convert(this.value, 'ummalqura'));

  /** Decides for each day whether it may be picked. */
  allowGregorianDate: QuiDateFilter<QuiGregorianDate>;
  allowUmmalquraDate: QuiDateFilter<QuiUmmalquraDate>;

  constructor(params: QuiCalendarFieldModelParams<T> = {}) {
    super(params);
    this.calendar.set(params.calendarType ?? 'gregorian');
    this.firstDay.set(params.minDate ?? earliest);
    this.lastDay.set(params.maxDate ?? latest);
    this.hasControls.set(params.allowControls ?? true);
    this.canBeCleared.set(params.allowClearValue ?? false);
    this.allowGregorianDate = params.allowGregorianDate ?? allowAll;
    this.allowUmmalquraDate = params.allowUmmalquraDate ?? allowAll;
  }

  /** The value in one calendar; written, it becomes the value in the field's own. */
  get gregorianDate(): T | undefined {
    return this.gregorian();
  }
  set gregorianDate(date: T | undefined) {
    this.value = date;
  }
  get ummalquraDate(): T | undefined {
    return this.ummalqura();
  }
  set ummalquraDate(date: T | undefined) {
    this.value = date;
  }

  /** Changing it leaves the value as it is. */
  get calendarType(): QuiCalendarType {
    return this.calendar();
  }
  set calendarType(type: QuiCalendarType) {
    this.change(this.calendar, type);
  }

  /** The first day that may be chosen. */
  get minDate(): QuiDate {
    return this.firstDay();
  }
  set minDate(date: QuiDate | null | undefined) {
    this.change(this.firstDay, date ?? earliest);
  }

  /** The last day that may be chosen. */
  get maxDate(): QuiDate {
    return this.lastDay();
  }
  set maxDate(date: QuiDate | null | undefined) {
    this.change(this.lastDay, date ?? latest);
  }

  get allowControls(): boolean {
    return this.hasControls();
  }
  set allowControls(allow: boolean) {
    this.change(this.hasControls, allow);
  }

  get allowClearValue(): boolean {
    return this.canBeCleared();
  }
  set allowClearValue(allow: boolean) {
    this.change(this.canBeCleared, allow);
  }

  protected abstract convert(value: T, type: QuiCalendarType): T | undefined;

  protected get emptyValue(): undefined {
    return undefined;
  }
  protected override toControl(value: T | undefined): T | undefined {
    return value ? this.convert(value, this.calendarType) : undefined;
  }
}

export type QuiDateFieldModelParams = QuiCalendarFieldModelParams<QuiDate>;

/** One day. */
export class QuiDateFieldModel extends QuiCalendarFieldModel<QuiDate> {
  protected convert(date: QuiDate, type: QuiCalendarType): QuiDate {
    return toCalendar(date, type);
  }
}

export interface QuiDateRangeFieldModelParams extends QuiCalendarFieldModelParams<QuiDateRange> {
  placeholderTo?: Followed<string>;
}

/** A period; a range without start and end counts as empty. */
export class QuiDateRangeFieldModel extends QuiCalendarFieldModel<QuiDateRange> {
  private readonly placeholderToText = signal('');

  constructor(params: QuiDateRangeFieldModelParams = {}) {
    super(params);
    this.follow(params.placeholderTo, this.placeholderToText);
  }

  get placeholderTo(): string {
    return this.placeholderToText();
  }
  set placeholderTo(placeholder: string) {
    this.change(this.placeholderToText, placeholder);
  }

  /** Always a new range: pickers change the ends of theirs in place, which no view would notice. */
  protected convert({ from, to }: QuiDateRange, type: QuiCalendarType): QuiDateRange | undefined {
    return from || to ? new QuiDateRange(from && toCalendar(from, type), to && toCalendar(to, type)) : undefined;
  }
}
