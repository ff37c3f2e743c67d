import {
  ChangeDetectionStrategy,
  Component,
  ElementRef,
  Injector,
  ViewEncapsulation,
  afterNextRender,
  computed,
  inject,
  signal,
  viewChild,
} from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiButtonComponent } from '#kit/display/button/button.component';
import { QuiPickerHeaderComponent } from '#kit/overlays/picker/picker-header.component';
import { QuiIconComponent } from '#kit/shell/icon/icon.component';

import { CalendarMonth } from '../calendar/calendar-month';
import { QuiCalendarPicker } from '../calendar/calendar-picker';
import { QuiCalendarTypeComponent } from '../calendar/calendar-type.component';
import { QuiMonthGridComponent } from '../calendar/month-grid.component';
import { QuiDate, toCalendar } from '../values/date';

/** How near its end the list is when another year is added, in pixels. */
const edge = 200;
/** A year is added at most once in this time, in milliseconds. */
const pause = 1000;

/** The calendar of phones: a sheet with months to scroll through, built year by year. */
@Component({
  selector: 'qui-datepicker-modal',
  changeDetection: ChangeDetectionStrategy.OnPush,
  encapsulation: ViewEncapsulation.None,
  imports: [
    QuiButtonComponent,
    QuiCalendarTypeComponent,
    QuiIconComponent,
    QuiMonthGridComponent,
    QuiPickerHeaderComponent,
    TranslatePipe,
  ],
  host: { class: 'qui-component qui-datepicker-modal' },
  templateUrl: './mobile-calendar.component.html',
  styleUrl: './mobile-calendar.component.scss',
})
export class QuiMobileCalendarComponent extends QuiCalendarPicker {
  private readonly viewInjector = inject(Injector);
  private readonly calendarMonthsWrapper = viewChild.required<ElementRef<HTMLElement>>('calendarMonthsWrapper');

  private readonly calendar = new Map<string, CalendarMonth[]>();
  /** The first and the last year that are shown. */
  private readonly years = signal(this.getFirstYears());
  protected readonly months = computed((): CalendarMonth[] => {
    const { first, last } = this.years();
    return Array.from({ length: last - first + 1 }, (_, place) => this.getMonthsYear(first + place)).flat();
  });
  protected readonly canBeCleared = computed(() => this.model.allowClearValue && !this.model.getIsEmpty());
  private isScrolling = false;

  constructor() {
    super();
    afterNextRender(() => this.scrollToSelected());
  }

  protected handlerDayClick(day: QuiDate): void {
    this.focusedDay.set(day.dayNumber);
    if (this.picking.pick(day) && !this.picking.isRange) this.ref.close();
  }

  /** Shows the same days in the other calendar. */
  protected showCalendarType(): void {
    this.years.set(this.getFirstYears());
    afterNextRender(() => this.scrollToSelected(), { injector: this.viewInjector });
  }

  protected type(): void {
    this.ref.close();
    this.owner.type?.();
  }

  protected getDateFormated(date?: QuiDate): string {
    return this.quiDateService.toString(date);
  }

  protected reveal({ year }: QuiDate): void {
    const { first, last } = this.years();
    if (year < first || year > last) this.years.set({ first: Math.min(first, year), last: Math.max(last, year) });
  }

  /** Adds a year when the list is scrolled near one of its ends. */
  protected loadMore(): void {
    if (this.isScrolling) return;
    const { scrollTop, scrollHeight, clientHeight } = this.calendarMonthsWrapper().nativeElement;
    const { first, last } = this.years();
    if (scrollTop < edge && this.getMonthsYear(first - 1).length) {
      this.addYear({ first: first - 1, last });
    } else if (scrollHeight - clientHeight - scrollTop < edge && this.getMonthsYear(last + 1).length) {
      this.addYear({ first, last: last + 1 });
    }
  }

  private addYear(years: { first: number; last: number }): void {
    const list = this.calendarMonthsWrapper().nativeElement;
    const below = list.scrollHeight - list.scrollTop;
    const isAbove = years.first < this.years().first;
    this.isScrolling = true;
    this.years.set(years);
    // What the customer looks at stays where it is while a year is added above it.
    if (isAbove) {
      afterNextRender(() => (list.scrollTop = list.scrollHeight - below), { injector: this.viewInjector });
    }
    setTimeout(() => {
      this.isScrolling = false;
      if (this.ref.isOpen()) this.loadMore();
    }, pause);
  }

  /** The year of the day to show, and its neighbour when that day lies near it. */
  private getFirstYears(): { first: number; last: number } {
    const { year, month } = this.getDateToGo();
    return { first: month < 4 ? year - 1 : year, last: month > 7 ? year + 1 : year };
  }

  /** The months of a year that lie within the bounds of the field; each year is built once. */
  private getMonthsYear(year: number): CalendarMonth[] {
    const { calendarType, minDate, maxDate } = this.model;
    const key = `${calendarType} ${year}`;
    const built = this.calendar.get(key);
    if (built) return built;
    const [first, last] = [minDate, maxDate]
      .map((date) => toCalendar(date, calendarType))
      .map((date) => date.year * 12 + date.month);
    const months = Array.from({ length: 12 }, (_, month) => month)
      .filter((month) => year * 12 + month >= first && year * 12 + month <= last)
      .map((month) => this.createMonth(year, month));
    this.calendar.set(key, months);
    return months;
  }

  private scrollToSelected(): void {
    const list = this.calendarMonthsWrapper().nativeElement;
    const day = list.querySelector(`[data-day="${this.focusedDay()}"]`);
    const month = day?.closest<HTMLElement>('.qui-datepicker-modal__month');
    if (month) list.scrollTop = month.offsetTop;
  }
}
