import { QuiCheckboxFieldModel } from '#kit/forms/models/checkbox-field.model';
import { QuiFormModel } from '#kit/forms/models/form.model';

import { TermsValidator } from '../forms/app-validators';

/** The form of a review that asks for nothing but a tick under the terms. */
export class TermsFormModel extends QuiFormModel {
  readonly terms = new QuiCheckboxFieldModel({ validators: [TermsValidator] });

  constructor() {
    super();
    this.init();
  }
}
