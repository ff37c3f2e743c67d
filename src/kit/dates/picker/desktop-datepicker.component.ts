import {
  ChangeDetectionStrategy,
  Component,
  ViewEncapsulation,
  afterNextRender,
  computed,
  effect,
  signal,
  untracked,
} from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiIconComponent } from '#kit/shell/icon/icon.component';

import { QuiCalendarPicker } from '../calendar/calendar-picker';
import { QuiCalendarTypeComponent } from '../calendar/calendar-type.component';
import { QuiMonthGridComponent } from '../calendar/month-grid.component';
import { QuiDate, toCalendar } from '../values/date';

type DatepickerPage = 'default' | 'monthpicker' | 'yearpicker';

/** A tile of the month page or of the year page. */
interface DatepickerTile {
  value: number;
  text: string;
  isAvailable: boolean;
}

/** The datepicker of desktops: a popup at the field with a page of days, of months and of years. */
@Component({
  selector: 'qui-desktop-datepicker-modal',
  changeDetection: ChangeDetectionStrategy.OnPush,
  encapsulation: ViewEncapsulation.None,
  imports: [QuiCalendarTypeComponent, QuiIconComponent, QuiMonthGridComponent, TranslatePipe],
  host: { class: 'qui-component qui-desktop-datepicker-modal' },
  templateUrl: './desktop-datepicker.component.html',
  styleUrl: './desktop-datepicker.component.scss',
})
export class QuiDesktopDatepickerModalComponent extends QuiCalendarPicker {
  protected readonly mode = signal<DatepickerPage>('default');
  /** The month shown, counted from the year 0. */
  private readonly shownMonth = signal(this.getMonthToOpen());
  protected readonly currentYear = computed(() => Math.floor(this.shownMonth() / 12));
  /** Clearing the field while the popup is open takes the mark of today away. */
  protected readonly todayMark = signal<number | undefined>(this.today.dayNumber);

  /** The month shown and, for a range, the one after it. */
  protected readonly shownMonths = computed(() =>
    (this.picking.isRange ? [0, 1] : [0]).map((distance) => {
      const index = this.shownMonth() + distance;
      return this.createMonth(Math.floor(index / 12), index % 12);
    }),
  );
  protected readonly monthTiles = computed((): DatepickerTile[] =>
    this.names
      .getMonths(this.model.calendarType, 'short')
      .map((text, value) => ({ value, text, isAvailable: this.isAvailableMonth(value) })),
  );
  protected readonly yearTiles = computed((): DatepickerTile[] =>
    this.getYearRange().map((value) => ({ value, text: String(value), isAvailable: this.isAvailableYear(value) })),
  );
  protected readonly tiles = computed(() => (this.mode() === 'monthpicker' ? this.monthTiles() : this.yearTiles()));
  protected readonly pageTitle = computed(() => {
    const years = this.getYearRange();
    return this.mode() === 'monthpicker' ? String(this.currentYear()) : `${years[0]} - ${years[11]}`;
  });

  private readonly bounds = computed(() =>
    [this.model.minDate, this.model.maxDate]
      .map((date) => toCalendar(date, this.model.calendarType))
      .map(({ year, month }) => year * 12 + month),
  );

  constructor() {
    super();
    if (this.owner.givesFocus) afterNextRender(() => this.focusDay());
    let isOpening = true;
    effect(() => {
      const day = this.picking.from() ?? this.picking.to();
      if (day) untracked(() => this.showMonthOf(day));
      else if (!isOpening) this.todayMark.set(undefined);
      isOpening = false;
    });
  }

  protected handlerDayClick(day: QuiDate): void {
    this.focusedDay.set(day.dayNumber);
    if (this.picking.pick(day)) this.ref.close();
  }

  /** From the days to the months, from the months to the years. */
  protected handleHeaderClick(): void {
    this.mode.update((mode) => (mode === 'default' ? 'monthpicker' : 'yearpicker'));
  }

  /** Turns the page: a month, a year or ten years. */
  protected turnPage(direction: 1 | -1): void {
    const months = { default: 1, monthpicker: 12, yearpicker: 120 }[this.mode()];
    this.shownMonth.update((month) => month + direction * months);
  }

  protected pickTile({ value, isAvailable }: DatepickerTile): void {
    if (!isAvailable) return;
    if (this.mode() === 'yearpicker') {
      this.shownMonth.update((month) => value * 12 + (month % 12));
      this.mode.set('monthpicker');
    } else {
      this.shownMonth.set(this.currentYear() * 12 + value);
      this.mode.set('default');
    }
  }

  protected showCalendarType(): void {
    this.shownMonth.set(this.getMonthToOpen());
  }

  protected reveal(day: QuiDate): void {
    const { year, month } = day;
    const isShown = this.shownMonths().some((shown) => shown.year === year && shown.month === month);
    if (!isShown) this.showMonthOf(day);
  }

  private showMonthOf({ year, month }: QuiDate): void {
    this.shownMonth.set(year * 12 + month);
    this.mode.set('default');
  }

  private getMonthToOpen(): number {
    const { year, month } = this.getDateToGo();
    return year * 12 + month;
  }

  /** Twelve years from the start of the decade. */
  private getYearRange(): number[] {
    const start = Math.floor(this.currentYear() / 10) * 10;
    return Array.from({ length: 12 }, (_, place) => start + place);
  }

  private isAvailableMonth(month: number): boolean {
    const [first, last] = this.bounds();
    const index = this.currentYear() * 12 + month;
    return index >= first && index <= last;
  }

  private isAvailableYear(year: number): boolean {
    const [first, last] = this.bounds().map((month) => Math.floor(month / 12));
    return year >= first && year <= last;
  }
}
