/*
 * Draws a month as rows of seven-column weeks and reports which day was tapped. The month supplies
 * the dates, and the picking supplies the chosen ends and says which days may be taken; both are
 * merged into cells that the template reads. One click handler on the host serves all buttons and
 * finds its cell again by the number in the markup. Nothing is chosen here: the parent receives
 * the date and passes changed ends back through the inputs.
 */
import { ChangeDetectionStrategy, Component, computed, inject, input, output, ViewEncapsulation } from '@angular/core';

import { QuiDate } from '../values/date';
import { CalendarMonth } from './calendar-month';
import { QuiCalendarNames } from './calendar-names';
import { DayPicking } from './day-picking';

/**
 * `number` is the `dayNumber` of the date, by which days are compared with each other; the figure
 * on the button is `date.day`.
 */
interface DayCell {
  date: QuiDate;
  number: number;
  label: string;
  isAvailable: boolean;
}

/** The days of one month. Its buttons carry the number of their day in "data-day". */
@Component({
  selector: 'qui-month-grid',
  changeDetection: ChangeDetectionStrategy.OnPush,
  encapsulation: ViewEncapsulation.None,
  host: { class: 'qui-month-grid', role: 'grid', '[attr.aria-label]': 'title()', '(click)': 'press($event)' },
  template: `
    @for (week of weeks(); track $index) {
      <div class="qui-month-grid__week" role="row">
        @for (day of week; track $index) {
          @if (day) {
            <div
              class="qui-month-grid__cell"
              role="gridcell"
              [class]="getDayClasses(day)"
              [attr.aria-selected]="isChosen(day.number)"
            >
              <button
                type="button"
                class="qui-month-grid__day"
                [attr.data-day]="day.number"
                [attr.tabindex]="day.number === focusedDay() ? 0 : -1"
                [attr.aria-label]="day.label"
                [attr.aria-disabled]="!day.isAvailable || null"
                [attr.aria-current]="day.number === today() ? 'date' : null"
              >
                {{ day.date.day }}
              </button>
            </div>
          } @else {
            <div class="qui-month-grid__cell isEmpty" role="gridcell" [class]="dayClass()"></div>
          }
        }
      </div>
    }
  `,
  styleUrl: './month-grid.component.scss',
})
export class QuiMonthGridComponent {
  private readonly names = inject(QuiCalendarNames);

  readonly month = input.required<CalendarMonth>();
  /** The month's name and year. */
  readonly title = input.required<string>();
  readonly picking = input.required<DayPicking>();
  /** The number of today, of the day that is offered first and of the one that the keyboard reaches. */
  readonly today = input<number>();
  readonly initialDay = input<number>();
  /**
   * The button of this day gets tabindex 0 and the others -1, so the Tab key stops at one day at
   * most. Without a matching day it stops at none.
   */
  readonly focusedDay = input<number>();
  /** A class for each day of this calendar. */
  readonly dayClass = input('');
  /** A tap on any day, also on one that cannot be taken. */
  readonly pick = output<QuiDate>();

  /**
   * An end that is not chosen yet is undefined and so equals no day.
   */
  private readonly ends = computed(() => [this.picking().from()?.dayNumber, this.picking().to()?.dayNumber]);
  protected readonly weeks = computed((): (DayCell | null)[][] => {
    // Names are looked up by column, so they must come in the same order as the days of a week in
    // `month`. Places without a date stay null and become empty cells.
    const weekdays = this.names.getWeekdays();
    return this.month().weeks.map((week) =>
      week.map(
        (date, column) =>
          date && {
            date,
            number: date.dayNumber,
            label: `${weekdays[column].long}, ${date.day} ${this.title()}`,
            isAvailable: this.picking().isAvailableDay(date),
          },
      ),
    );
  });

  /**
   * With a range from the 10th to the 14th, the 10th is selected, in range and first, the 12th
   * only in range, the 14th selected, in range and last. While the end is open, the start is
   * merely selected.
   */
  protected getDayClasses({ number, isAvailable }: DayCell): string {
    const [from, to] = this.ends();
    const marks = {
      isNotAvailable: !isAvailable,
      isInitial: number === this.initialDay(),
      isToday: number === this.today(),
      isSelected: number === from || number === to,
      isInRange: this.isChosen(number) && !!to,
      firstOfRange: number === from && !!to,
      lastOfRange: number === to,
    };
    return [this.dayClass(), ...Object.entries(marks).map(([name, holds]) => (holds ? name : ''))].join(' ');
  }

  protected isChosen(number: number): boolean {
    const [from, to] = this.ends();
    // Days between the ends count only when both ends are there.
    return number === from || number === to || (!!from && !!to && number > from && number < to);
  }

  protected press(event: Event): void {
    // The target may be an element inside the button, so the search goes upwards. A tap beside the
    // buttons finds nothing, and `Number(undefined)` is NaN, which matches no cell.
    const number = (event.target as Element).closest<HTMLElement>('[data-day]')?.dataset['day'];
    const day = this.weeks()
      .flat()
      .find((cell) => cell?.number === Number(number));
    // Unavailable days are emitted too, so the receiver has to check them.
    if (day) this.pick.emit(day.date);
  }
}
