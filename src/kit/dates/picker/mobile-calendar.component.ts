import {
  afterNextRender,
  ChangeDetectionStrategy,
  Component,
  computed,
  ElementRef,
  inject,
  Injector,
  signal,
  viewChild,
  ViewEncapsulation,
} from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiButtonComponent } from '#kit/display/button/button.component';
import { QuiNearViewDirective } from '#kit/display/size/near-view.directive';
import { QuiPickerHeaderComponent } from '#kit/overlays/picker/picker-header.component';
import { QuiIconsModule } from '#kit/shell/icon/icon.component';

import { CalendarMonth } from '../calendar/calendar-month';
import { QuiCalendarPicker } from '../calendar/calendar-picker';
import { QuiCalendarTypeComponent } from '../calendar/calendar-type.component';
import { QuiMonthChooserComponent } from '../calendar/month-chooser.component';
import { QuiMonthGridComponent } from '../calendar/month-grid.component';
import { QuiDate, QuiDateStruct, toCalendar } from '../values/date';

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
    QuiIconsModule,
    QuiMonthChooserComponent,
    QuiMonthGridComponent,
    QuiNearViewDirective,
    QuiPickerHeaderComponent,
    TranslatePipe,
  ],
  host: { class: 'qui-component qui-datepicker-modal' },
  templateUrl: './mobile-calendar.component.html',
  styleUrl: './mobile-calendar.component.scss',
})
export class QuiMobileCalendarComponent extends QuiCalendarPicker {
  private readonly viewInjector = inject(Injector);
  private readonly calendarMonthsWrapper = viewChild<ElementRef<HTMLElement>>('calendarMonthsWrapper');

  private readonly calendar = new Map<string, CalendarMonth[]>();
  /** The first and the last year that are shown. */
  private readonly years = signal(this.getYearsAround(this.getDateToGo()));
  protected readonly months = computed((): CalendarMonth[] => {
    const { first, last } = this.years();
    return Array.from({ length: last - first + 1 }, (_, place) => this.getMonthsYear(first + place)).flat();
  });
  protected readonly canBeCleared = computed(() => this.model.allowClearValue && !this.model.getIsEmpty());
  /** Set while the customer looks for a month that is far away. */
  protected readonly yearToChoose = signal<number | undefined>(undefined);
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
    this.yearToChoose.set(undefined);
    this.years.set(this.getYearsAround(this.getDateToGo()));
    afterNextRender(() => this.scrollToSelected(), { injector: this.viewInjector });
  }

  protected showMonth({ year, month }: { year: number; month: number }): void {
    this.yearToChoose.set(undefined);
    const day = this.limit(this.quiDateService.createDate(this.model.calendarType, new QuiDateStruct(year, month, 1)));
    this.focusedDay.set(day.dayNumber);
    this.years.set(this.getYearsAround(day));
    afterNextRender(() => this.scrollToSelected(), { injector: this.viewInjector });
  }

  protected type(): void {
    this.ref.close();
    this.owner.type?.();
  }

  /** The month of the day that the keyboard reaches, and the one below it: they are there when the sheet comes up. */
  protected isOpened({ weeks }: CalendarMonth): boolean {
    const first = weeks[0].find((day) => day)?.dayNumber ?? 0;
    return first <= this.focusedDay() + 31 && first > this.focusedDay() - 31;
  }

  protected getDateFormatted(date?: QuiDate): string {
    return this.quiDateService.toString(date);
  }

  protected reveal({ year }: QuiDate): void {
    const { first, last } = this.years();
    if (year < first || year > last) this.years.set({ first: Math.min(first, year), last: Math.max(last, year) });
  }

  /** Adds a year when the list is scrolled near one of its ends. */
  protected loadMore(): void {
    const list = this.calendarMonthsWrapper()?.nativeElement;
    if (!list || this.isScrolling) return;
    const { scrollTop, scrollHeight, clientHeight } = list;
    const { first, last } = this.years();
    if (scrollTop < edge && this.getMonthsYear(first - 1).length) {
      this.addYear(list, { first: first - 1, last });
    } else if (scrollHeight - clientHeight - scrollTop < edge && this.getMonthsYear(last + 1).length) {
      this.addYear(list, { first, last: last + 1 });
    }
  }

  private addYear(list: HTMLElement, years: { first: number; last: number }): void {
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
  private getYearsAround({ year, month }: QuiDate): { first: number; last: number } {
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
    const list = this.calendarMonthsWrapper()?.nativeElement;
    const day = list?.querySelector(`[data-day="${this.focusedDay()}"]`);
    const month = day?.closest<HTMLElement>('.qui-datepicker-modal__month');
    if (list && month) list.scrollTop = month.offsetTop;
  }
}
