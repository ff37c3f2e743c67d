import { Directive, ElementRef, inject, input, signal } from '@angular/core';

import { QuiDateFieldModel, QuiDateRangeFieldModel } from '#kit/forms/models/date-field.models';
import { QuiPickerRef } from '#kit/overlays/picker/picker-ref';
import { QuiPlatformService } from '#kit/services/platform.service';

import { QuiDatepickerService } from '../picker/datepicker.service';
import { QuiDate } from '../values/date';

/**
 * Opens the picker of a date field: with a tap on the field or its icon, or with the down arrow. On a phone the keyboard
 * stays away until the customer asks for it in the calendar.
 */
@Directive({
  selector: '[quiDatepickerOpener]',
  host: { '(click)': 'press($event)', '(keydown.arrowDown)': 'pressKey($event)', '(focusout)': 'leave($event)' },
})
export class QuiDatepickerOpenerDirective {
  private readonly host: HTMLElement = inject(ElementRef).nativeElement;
  private readonly quiDatepickerService = inject(QuiDatepickerService);
  private readonly platform = inject(QuiPlatformService);

  readonly model = input.required<QuiDateFieldModel | QuiDateRangeFieldModel>();
  /** "iOS" asks for the wheels. */
  readonly inputType = input<string>();
  /** The day on which a picker opens when nothing is chosen. */
  readonly initialDate = input<QuiDate>();
  readonly popupFromLabel = input<string>();
  readonly popupToLabel = input<string>();

  /** Whether a tap into the input brings up the keyboard. */
  readonly isTyping = signal(this.platform.isDesktop());
  private picker?: QuiPickerRef;
  /** The input that was used last. */
  private input?: HTMLInputElement;

  showCalendar(givesFocus = false): void {
    if (this.picker?.isOpen() || this.model().disabled) return;
    const owner = {
      model: this.model(),
      initialDate: this.initialDate(),
      popupFromLabel: this.popupFromLabel(),
      popupToLabel: this.popupToLabel(),
      givesFocus,
      type: () => this.type(),
    };
    const box = this.host.querySelector('.qui-form-field__content') ?? this.host;
    this.picker = this.quiDatepickerService.open(owner, box, this.inputType());
    if (givesFocus) this.picker.closed$.subscribe(() => this.input?.focus());
  }

  protected press({ target }: Event): void {
    this.remember(target);
    const isTypingHere = target instanceof HTMLInputElement && this.isTyping() && !this.platform.isDesktop();
    if (!isTypingHere && (target as Element).closest('.qui-form-field__content')) this.showCalendar();
  }

  protected pressKey(event: Event): void {
    event.preventDefault();
    this.remember(event.target);
    this.showCalendar(true);
  }

  protected leave({ relatedTarget }: FocusEvent): void {
    if (this.picker?.isOpen() || this.host.contains(relatedTarget as Node | null)) return;
    this.isTyping.set(this.platform.isDesktop());
    this.model().showErrorsInView();
  }

  /** Brings up the keyboard: the phone looks at the kind of an input when it takes the focus. */
  private type(): void {
    const input = this.input ?? this.host.querySelector('input');
    input?.blur();
    this.isTyping.set(true);
    if (input) input.inputMode = 'numeric';
    input?.focus();
  }

  private remember(target: EventTarget | null): void {
    if (target instanceof HTMLInputElement) this.input = target;
  }
}
