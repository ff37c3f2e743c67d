import { computed, Directive } from '@angular/core';

import { QuiTextFieldModel } from '../models/text-field.model';
import { groupByFour, QuiTextFormat } from '../typing/text-format';
import { QuiFormFieldInputBase } from './form-field-input-base';

/** A field that removes the characters which its model forbids while the customer types. */
@Directive({ host: { '[class.qui-form-field--digits]': 'model().isDigits' } })
export abstract class QuiSanitizedInputBase<
  M extends QuiTextFieldModel = QuiTextFieldModel,
> extends QuiFormFieldInputBase<M> {
  readonly format = computed((): QuiTextFormat => {
    const model = this.model();
    const clean = (text: string) => model.clean(text).slice(0, model.maxLength ?? undefined);
    return model.includeValidator('iban') ? { clean, show: groupByFour, separators: / /g } : { clean };
  });

  /** None for a text in groups: the browser would count the gaps as well. */
  protected readonly inputMaxLength = computed(() => (this.format().separators ? null : this.model().maxLength));
}
