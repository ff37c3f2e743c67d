/*
 * Holds the checkbox that accepts the terms, unticked at first and checked by `TermsValidator`.
 */
import { QuiCheckboxFieldModel } from '#kit/forms/models/checkbox-field.model';
import { QuiFormModel } from '#kit/forms/models/form.model';

import { TermsValidator } from '../forms/app-validators';

export class TermsAcceptanceFormModel extends QuiFormModel {
  readonly termsAndConditions = new QuiCheckboxFieldModel({ defaultValue: false, validators: [TermsValidator] });

  constructor() {
    super();
    // Must run here: the field above is only assigned once `super()` has returned.
    this.init();
  }
}
