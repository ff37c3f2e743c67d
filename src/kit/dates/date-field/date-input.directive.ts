import { Directive, effect, inject, input, output, untracked } from '@angular/core';

import { QuiTypedTextDirective } from '#kit/forms/typing/typed-text.directive';

import { DayLimits, isAvailableDay } from '../calendar/available-day';
import { QuiDate } from '../values/date';
import { QuiDateService } from '../values/date.service';
import { QuiDatepickerOpenerDirective } from './datepicker-opener.directive';
import { parseDigits, toDigits } from './typed-date';

/** An input of a date field: it shows a date and takes a typed one. Stands beside `quiTypedText` with the format of a date. */
@Directive({
  selector: 'input[quiDateInput]',
  host: {
    class: 'qui-form-field__data',
    autocomplete: 'off',
    // Without a kind of keyboard a phone shows none.
    '[attr.inputmode]': "opener.isTyping() ? 'numeric' : 'none'",
    '[disabled]': 'opener.model().disabled',
    '(blur)': 'leave()',
  },
})
export class QuiDateInputDirective {
  private readonly dates = inject(QuiDateService);
  private readonly text = inject(QuiTypedTextDirective, { self: true });
  protected readonly opener = inject(QuiDatepickerOpenerDirective);

  readonly date = input.required<QuiDate | null | undefined>({ alias: 'quiDateInput' });
  readonly limits = input.required<DayLimits>();
  /** A day that may be taken; nothing when the customer empties the input or types one that may not. */
  readonly typed = output<QuiDate | undefined>();

  /** The key of a message that says why a typed date was not taken; nothing when typing goes on. */
  readonly dateRefused = output<string | undefined>();

  private isHalfTyped = false;
  /** The digits that the field is known to hold. A text that is typed meanwhile is left alone. */
  private digits = '';

  constructor() {
    this.text.registerOnChange((digits) => this.type(digits));
    this.text.refused.subscribe((message) => message && this.dateRefused.emit(message));
    effect(() => {
      const digits = toDigits(this.date());
      if (digits !== this.digits) untracked(() => this.showDate());
    });
  }

  /** A date that was left half typed gives way to the one that the field holds. */
  protected leave(): void {
    if (this.isHalfTyped) this.dateRefused.emit('qui-component.datepicker.refused-incomplete');
    this.showDate();
  }

  private showDate(): void {
    this.isHalfTyped = false;
    this.digits = toDigits(this.date());
    this.text.writeValue(this.digits);
  }

  private type(digits: string): void {
    this.isHalfTyped = !!digits && digits.length < 8;
    this.dateRefused.emit(undefined);
    if (this.isHalfTyped || digits === this.digits) return;
    const day = digits ? parseDigits(digits, this.opener.model().calendarType, this.dates) : undefined;
    const isTaken = isAvailableDay(day, this.limits());
    this.digits = isTaken ? digits : '';
    if (!isTaken) this.text.writeValue('');
    this.typed.emit(isTaken ? day : undefined);
    if (digits && !isTaken) this.dateRefused.emit('qui-component.datepicker.refused-day');
  }
}
