/*
 * Lets a month be chosen from two kinds of page, months or years, both drawn from one list of
 * tiles. The year on show is the shared state: the pager moves it, a year tile sets it, and title
 * and tiles are computed from it. A tap on a year returns to the months of that year; a tap on a
 * month emits both and changes nothing here. Months count from 0, in the calendar type of the
 * model.
 */
import {
  ChangeDetectionStrategy,
  Component,
  computed,
  inject,
  input,
  linkedSignal,
  output,
  signal,
  ViewEncapsulation,
} from '@angular/core';

import { QuiDateFieldModel, QuiDateRangeFieldModel } from '#kit/forms/models/date-field.models';

import { toCalendar } from '../values/date';
import { range } from '../wheel/wheel-items';
import { QuiCalendarNames } from './calendar-names';
import { QuiCalendarPagerComponent } from './calendar-pager.component';

/** A page with the months of a year; its title leads to a page with twelve years. */
@Component({
  selector: 'qui-month-chooser',
  changeDetection: ChangeDetectionStrategy.OnPush,
  encapsulation: ViewEncapsulation.None,
  imports: [QuiCalendarPagerComponent],
  host: { class: 'qui-month-chooser' },
  template: `
    <qui-calendar-pager (turned)="turnPage($event)">
      <button type="button" class="qui-calendar-pager__title" (click)="isYearPage.set(true)">
        <bdi dir="ltr">{{ isYearPage() ? getYearRangeStr() : currentYear() }}</bdi>
      </button>
    </qui-calendar-pager>
    <div class="qui-month-chooser__tiles">
      @for (tile of tiles(); track tile.value) {
        <button
          type="button"
          class="qui-month-chooser__tile"
          [class.isNotAvailable]="!tile.isAvailable"
          [attr.aria-disabled]="!tile.isAvailable || null"
          (click)="tile.isAvailable && pick(tile.value)"
        >
          {{ tile.text }}
        </button>
      }
    </div>
  `,
  styleUrl: './month-chooser.component.scss',
})
export class QuiMonthChooserComponent {
  private readonly names = inject(QuiCalendarNames);

  readonly model = input.required<QuiDateFieldModel | QuiDateRangeFieldModel>();
  /** The year to begin with. */
  readonly year = input.required<number>();
  readonly picked = output<{ year: number; month: number }>();

  /**
   * Starts from the input but may be paged away from it; a new value of `year` replaces the year
   * that was reached.
   */
  protected readonly currentYear = linkedSignal(() => this.year());
  protected readonly isYearPage = signal(false);
  /** Twelve years from the start of the decade. */
  private readonly yearRange = computed(() => {
    // 2025 gives 2020, so the page reads 2020 to 2031. Pages turn by 10 years, so 2030 and 2031
    // stand on the next page too.
    const start = Math.floor(this.currentYear() / 10) * 10;
    return range(start, start + 11);
  });
  protected readonly getYearRangeStr = computed(() => `${this.yearRange()[0]} - ${this.yearRange()[11]}`);

  /** The first and the last month that the field takes, counted from the year 0. */
  private readonly bounds = computed(() =>
    [this.model().minDate, this.model().maxDate]
      .map((date) => toCalendar(date, this.model().calendarType))
      .map(({ year, month }) => year * 12 + month),
  );
  /**
   * The value of a tile is a year or the index of a month, and `pick` tells them apart by the page
   * that is open.
   */
  protected readonly tiles = computed(() =>
    this.isYearPage()
      ? this.yearRange().map((value) => ({ value, text: String(value), isAvailable: this.isAvailableYear(value) }))
      : this.names
          .getMonths(this.model().calendarType, 'short')
          .map((text, value) => ({ value, text, isAvailable: this.isAvailableMonth(value) })),
  );

  protected turnPage(direction: 1 | -1): void {
    // Turning is not held to the bounds; beyond them the tiles are merely unavailable.
    this.currentYear.update((year) => year + direction * (this.isYearPage() ? 10 : 1));
  }

  protected pick(value: number): void {
    if (!this.isYearPage()) return this.picked.emit({ year: this.currentYear(), month: value });
    this.currentYear.set(value);
    this.isYearPage.set(false);
  }

  private isAvailableMonth(month: number): boolean {
    const [first, last] = this.bounds();
    // With 12 March 2025 as the first day, `first` is 2025 * 12 + 2 = 24302: February (24301) is
    // out, March is in, although its first days are not.
    const index = this.currentYear() * 12 + month;
    return index >= first && index <= last;
  }

  private isAvailableYear(year: number): boolean {
    // Dividing by 12 takes the month off again: 24302 becomes 2025, so a year counts as soon as
    // one of its months does.
    const [first, last] = this.bounds().map((month) => Math.floor(month / 12));
    return year >= first && year <= last;
  }
}
