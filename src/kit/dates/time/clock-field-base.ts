import { computed, Directive, input, Signal, signal, TemplateRef, viewChild } from '@angular/core';

import { QuiFormFieldInputBase } from '#kit/forms/field/form-field-input-base';
import { QuiBaseFieldModel } from '#kit/forms/models/base-field.model';
import { QuiPickerRef } from '#kit/overlays/picker/picker-ref';

/** A field that shows a time and opens the wheels for it with a tap. */
@Directive({ host: { '(click)': 'showClock()' } })
export abstract class QuiClockFieldBase<M extends QuiBaseFieldModel> extends QuiFormFieldInputBase<M> {
  /** "iOS" asks for the wheels, the only picker there is. */
  readonly inputType = input('default');

  abstract readonly textToShow: Signal<string>;
  private readonly icon = viewChild.required('icon', { read: TemplateRef });
  private readonly picker = signal<QuiPickerRef | undefined>(undefined);
  protected readonly isOpen = computed(() => !!this.picker()?.isOpen());

  showClock(): void {
    if (this.isOpen() || this.isDisabled()) return;
    if (this.inputType() === 'iOS') this.picker.set(this.openPicker());
    else console.warn('Default timepicker not yet developed');
  }

  protected abstract openPicker(): QuiPickerRef;

  /** A customer who leaves the field, and not only for its wheels, hears of its errors. */
  protected emitEventTouched(): void {
    if (!this.isOpen()) this.model().showErrorsInView();
  }

  protected override getDefaultAfterInside(): TemplateRef<unknown> | undefined {
    return this.isDisabled() ? undefined : this.icon();
  }
}
