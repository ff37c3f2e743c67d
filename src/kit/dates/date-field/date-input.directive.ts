import { Directive, effect, inject, input, output, untracked } from '@angular/core';

import { QuiTypedTextDirective } from '#kit/forms/typing/typed-text.directive';

import { DayLimits, isAvailableDay } from '../calendar/available-day';
import { QuiCalendarType, QuiDate } from '../values/date';
import { QuiDateService } from '../values/date.service';
import { parseDigits, toDigits } from './typed-date';

/** An input that shows a date and takes a typed one. Stands beside `quiTypedText` with the format of a date. */
@Directive({ selector: 'input[quiDateInput]', host: { autocomplete: 'off', '(blur)': 'showDate()' } })
export class QuiDateInputDirective {
  private readonly dates = inject(QuiDateService);
  private readonly text = inject(QuiTypedTextDirective, { self: true });

  readonly date = input.required<QuiDate | null | undefined>({ alias: 'quiDateInput' });
  readonly calendarType = input.required<QuiCalendarType>();
  readonly limits = input.required<DayLimits>();
  /** A day that may be taken; nothing when the customer empties the input or types one that may not. */
  readonly typed = output<QuiDate | undefined>();

  /** The digits that the field is known to hold. A text that is typed meanwhile is left alone. */
  private digits = '';

  constructor() {
    this.text.registerOnChange((digits) => this.type(digits));
    effect(() => {
      const digits = toDigits(this.date());
      if (digits !== this.digits) untracked(() => this.showDate());
    });
  }

  /** A date that was left half typed gives way to the one that the field holds. */
  protected showDate(): void {
    this.digits = toDigits(this.date());
    this.text.writeValue(this.digits);
  }

  private type(digits: string): void {
    if ((digits && digits.length < 8) || digits === this.digits) return;
    const day = digits ? parseDigits(digits, this.calendarType(), this.dates) : undefined;
    const isTaken = isAvailableDay(day, this.limits());
    this.digits = isTaken ? digits : '';
    if (!isTaken) this.text.writeValue('');
    this.typed.emit(isTaken ? day : undefined);
  }
}
