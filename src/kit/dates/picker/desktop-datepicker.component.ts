import {
  afterNextRender,
  ChangeDetectionStrategy,
  Component,
  computed,
  effect,
  signal,
  untracked,
  ViewEncapsulation,
} from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiCalendarPagerComponent } from '../calendar/calendar-pager.component';
import { QuiCalendarPicker } from '../calendar/calendar-picker';
import { QuiCalendarTypeComponent } from '../calendar/calendar-type.component';
import { QuiMonthChooserComponent } from '../calendar/month-chooser.component';
import { QuiMonthGridComponent } from '../calendar/month-grid.component';
import { QuiDate } from '../values/date';

/** The datepicker of desktops: a popup at the field with a page of days, of months and of years. */
@Component({
  selector: 'qui-desktop-datepicker-modal',
  changeDetection: ChangeDetectionStrategy.OnPush,
  encapsulation: ViewEncapsulation.None,
  imports: [
    QuiCalendarPagerComponent,
    QuiCalendarTypeComponent,
    QuiMonthChooserComponent,
    QuiMonthGridComponent,
    TranslatePipe,
  ],
  host: { class: 'qui-component qui-desktop-datepicker-modal' },
  templateUrl: './desktop-datepicker.component.html',
  styleUrl: './desktop-datepicker.component.scss',
})
export class QuiDesktopDatepickerModalComponent extends QuiCalendarPicker {
  /** Whether a month is chosen instead of a day. */
  protected readonly isChoosingMonth = signal(false);
  /** The month shown, counted from the year 0. */
  private readonly shownMonth = signal(this.getMonthToOpen());
  /** Clearing the field while the popup is open takes the mark of today away. */
  protected readonly todayMark = signal<number | undefined>(this.today.dayNumber);

  /** The month shown and, for a range, the one after it. */
  protected readonly shownMonths = computed(() =>
    (this.picking.isRange ? [0, 1] : [0]).map((distance) => {
      const index = this.shownMonth() + distance;
      return this.createMonth(Math.floor(index / 12), index % 12);
    }),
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

  protected turnPage(direction: 1 | -1): void {
    this.shownMonth.update((month) => month + direction);
  }

  protected showCalendarType(): void {
    this.shownMonth.set(this.getMonthToOpen());
  }

  protected reveal(day: QuiDate): void {
    const { year, month } = day;
    const isShown = this.shownMonths().some((shown) => shown.year === year && shown.month === month);
    if (!isShown) this.showMonthOf(day);
  }

  protected showMonthOf({ year, month }: { year: number; month: number }): void {
    this.shownMonth.set(year * 12 + month);
    this.isChoosingMonth.set(false);
  }

  private getMonthToOpen(): number {
    const { year, month } = this.getDateToGo();
    return year * 12 + month;
  }
}
