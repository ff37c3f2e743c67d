import { computed, Directive, ElementRef, inject, input, Signal, signal } from '@angular/core';

import { QuiBaseFieldModel } from '../models/base-field.model';
import { QuiValidatorEntry } from '../models/validation';

/** What every field reads from its model. Signals, so that a field is redrawn when its model changes and only then. */
@Directive({ host: { '(focusin)': 'isFocused.set(true)', '(focusout)': 'leave($event)' } })
export abstract class QuiBaseField<M extends QuiBaseFieldModel> {
  protected readonly host: HTMLElement = inject(ElementRef).nativeElement;

  readonly model = input.required<M>();

  readonly isFocused = signal(false);
  readonly isRequired = computed(() => this.model().getModelValidators().some(isRequiredEntry));
  readonly hasError = computed(() => this.model().hasErrorsToView());
  readonly hasSuccess = computed(() => this.getValidationList('success').length > 0);
  readonly isDisabled = computed(() => this.model().disabled);
  readonly isEmpty = computed(() => this.model().getIsEmpty());

  /** The element that tells about errors and rules; the input names it as its description. */
  readonly detailsId = computed(() => `${this.model().id}-details`);

  /** The field's own entries, then those that check several fields of its form together. */
  getValidationList(type: QuiValidatorEntry['type']): QuiValidatorEntry[] {
    const model = this.model();
    return [...model.getModelValidators(), ...(model.parent?.groupValidator ?? [])].filter(
      (entry) => entry.type === type,
    );
  }

  focus(): void {
    throw new Error('Method not implemented.');
  }

  protected leave({ relatedTarget }: FocusEvent): void {
    this.isFocused.set(this.host.contains(relatedTarget as Node | null));
  }
}

/** A field that wears its state as classes. */
@Directive({
  host: {
    '[class.isRequired]': 'isRequired()',
    '[class.hasError]': 'hasError()',
    '[class.hasSuccessUnvalidated]': 'hasSuccess()',
    '[class.isDisabled]': 'isDisabled()',
    '[class.isFocused]': 'isFocused()',
    '[class.isEmpty]': 'isEmpty()',
  },
})
export abstract class QuiFormFieldBase<M extends QuiBaseFieldModel> extends QuiBaseField<M> {}

/** Any field, whatever its model is. */
export type QuiAnyField = Omit<QuiBaseField<QuiBaseFieldModel>, 'model'> & {
  readonly model: Signal<QuiBaseFieldModel>;
};

const isRequiredEntry = (entry: QuiValidatorEntry) => entry.function.name === 'required';
