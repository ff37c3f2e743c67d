/*
 * Works out from a field's model how typed text is read and shown. The checks of the model select
 * the format, and because it is computed, it follows the model input.
 */
import { computed, Directive } from '@angular/core';

import { QuiTextFieldModel } from '../models/text-field.model';
import { numberFormat } from '../typing/number-format';
import { cleanedBy, groupByFour, QuiTextFormat } from '../typing/text-format';
import { QuiFormFieldInputBase } from './form-field-input-base';

const wholeNumberFormat = numberFormat({ decimals: 0, hasThousandSeparator: false, isTyping: true });

/** A field that removes the characters which its model forbids while the customer types. */
@Directive({ host: { '[class.qui-form-field--digits]': 'model().isDigits' } })
export abstract class QuiSanitizedInputBase<
  M extends QuiTextFieldModel = QuiTextFieldModel,
> extends QuiFormFieldInputBase<M> {
  readonly format = computed((): QuiTextFormat => {
    const model = this.model();
    // This check wins: such a field uses neither the model's `clean` nor its `characters` here,
    // and an iban check beside it has no effect.
    if (model.includeValidator('wholeNumber')) return wholeNumberFormat;
    const read = cleanedBy((text) => model.clean(text), model.characters);
    return model.includeValidator('iban') ? { read, show: groupByFour, separators: / /g } : { read };
  });
}
