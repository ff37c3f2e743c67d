/*
 * Holds what calendars share: the chosen days, the day that the keyboard stands on, and the keys
 * that move it. Calendar type, bounds and value come from the model of the field that opened the
 * picker. A key press is turned into a target day, kept within the bounds and stored in
 * focusedDay; then the subclass draws its month in reveal, and the day gets the focus after the
 * next render. Days are passed around by their number, which is the same in both calendars.
 */
import { afterNextRender, computed, Directive, ElementRef, inject, Injector, signal } from '@angular/core';

import { QuiPickerRef } from '#kit/overlays/picker/picker-ref';
import { QuiLanguageService } from '#kit/services/language.service';

import type { QuiDatepickerOwner } from '../picker/datepicker.service';
import { QuiDate, QuiDateStruct, toCalendar } from '../values/date';
import { QuiDateService } from '../values/date.service';
import { limitDay } from './available-day';
import { CalendarMonth, createMonth, getWeekday } from './calendar-month';
import { QuiCalendarNames } from './calendar-names';
import { DayPicking } from './day-picking';

/** What the calendars of phones and of desktops have in common: days that are tapped or reached with the keyboard. */
@Directive()
export abstract class QuiCalendarPicker {
  private readonly injector = inject(Injector);
  private readonly languages = inject(QuiLanguageService);
  private readonly element: HTMLElement = inject(ElementRef).nativeElement;
  protected readonly names = inject(QuiCalendarNames);
  protected readonly quiDateService = inject(QuiDateService);
  protected readonly ref = inject<QuiPickerRef<QuiDatepickerOwner>>(QuiPickerRef);
  /**
   * The fields from here on build on each other from top to bottom: the model comes from the
   * owner, picking wraps the model, and focusedDay calls getDateToGo, which needs picking, model
   * and initialDate.
   */
  protected readonly owner = this.ref.owner;
  protected readonly model = this.owner.model;
  protected readonly picking = new DayPicking(this.model);

  protected readonly weekdays = this.names.getWeekdays();
  protected readonly monthNames = computed(() => this.names.getMonths(this.model.calendarType, 'long'));
  protected readonly today = this.quiDateService.createGregorianDate();
  protected readonly initialDate = this.owner.initialDate ?? this.today;
  /** The number of the day that the keyboard reaches first. */
  protected readonly focusedDay = signal(this.getDateToGo().dayNumber);

  /** Called with a day that the keyboard goes to: its month has to be drawn. */
  protected abstract reveal(day: QuiDate): void;

  /** The chosen day, or else the first one on offer, in the calendar shown. */
  protected getDateToGo(): QuiDate {
    // A range with only an end opens at that end. Without any value, a today that lies after
    // maxDate becomes maxDate.
    const date = this.picking.from() ?? this.picking.to() ?? this.initialDate;
    return this.limit(date);
  }

  protected createMonth(year: number, month: number): CalendarMonth {
    return createMonth(this.quiDateService, this.model.calendarType, year, month);
  }

  protected getMonthYearString({ year, month }: { year: number; month: number }): string {
    return `${this.monthNames()[month]} ${year}`;
  }

  /**
   * Expects the pressed element to carry its day number in data-day. The number is tested as text,
   * so day 0 counts too. Keys that lead nowhere return before preventDefault and keep their usual
   * effect.
   */
  protected moveFocus(event: KeyboardEvent): void {
    const number = (event.target as HTMLElement).dataset['day'];
    const target = number && this.getTarget(event, this.createDay(Number(number)));
    if (!target) return;
    event.preventDefault();
    const day = this.limit(target);
    this.focusedDay.set(day.dayNumber);
    this.reveal(day);
    // The day may lie in a month that is not drawn yet, so its element can be missing until the
    // render. The injector is passed because a key handler runs outside an injection context.
    afterNextRender(() => this.focusDay(), { injector: this.injector });
  }

  protected focusDay(): void {
    this.element.querySelector<HTMLElement>(`[data-day="${this.focusedDay()}"]`)?.focus();
  }

  /**
   * Shifts a new date by the difference in days: from day 20,000 to day 20,010 it adds 10. That
   * works in either calendar.
   */
  private createDay(dayNumber: number): QuiDate {
    const day = this.quiDateService.createDate(this.model.calendarType);
    day.addDays(dayNumber - day.dayNumber);
    return day;
  }

  /**
   * Moves the given day itself when stepping by days, so the caller has to hand over a date that
   * nobody else uses.
   */
  private getTarget(event: KeyboardEvent, day: QuiDate): QuiDate | undefined {
    const forward = this.languages.currentLanguage.isRtl ? -1 : 1;
    // In a right-to-left language the left arrow goes forward. Home and End stay within the week:
    // from a Wednesday, weekday 3, they are 3 days back and 3 days on.
    const steps: Partial<Record<string, number>> = {
      ArrowLeft: -forward,
      ArrowRight: forward,
      ArrowUp: -7,
      ArrowDown: 7,
      Home: -getWeekday(day),
      End: 6 - getWeekday(day),
    };
    const months: Partial<Record<string, number>> = { PageUp: -1, PageDown: 1 };
    const [days, pages] = [steps[event.key], months[event.key]];
    if (pages) return this.addMonths(day, event.shiftKey ? 12 * pages : pages);
    // Compared with undefined because Home on a Sunday is a step of 0, which is still a handled
    // key.
    if (days === undefined) return undefined;
    day.addDays(days);
    return day;
  }

  /** The same day of another month, or its last one. */
  private addMonths({ year, month, day }: QuiDate, count: number): QuiDate {
    // Months count from 0, so one month after December 2024 is 2024 * 12 + 11 + 1 = 24300, which
    // gives year 2025 and month 0.
    const index = year * 12 + month + count;
    const create = (dayOfMonth: number) =>
      this.quiDateService.createDate(
        this.model.calendarType,
        new QuiDateStruct(Math.floor(index / 12), index % 12, dayOfMonth),
      );
    // One month after 31 January 2025 is 28 February, as the day is cut to the length of the new
    // month.
    return create(Math.min(day, create(1).getDaysInMonth()));
  }

  /** The date itself, or the bound of the field that it lies beyond. */
  protected limit(date: QuiDate): QuiDate {
    const { minDate, maxDate, calendarType } = this.model;
    // The bound may be in the other calendar, so the conversion comes after the comparison.
    return toCalendar(limitDay(date, minDate, maxDate), calendarType);
  }
}
