import type { TranslateService } from '@ngx-translate/core';

import { QuiFormModel } from '#kit/forms/models/form.model';
import { QuiTextFieldModel } from '#kit/forms/models/text-field.model';
import { nationalIdRules } from '#shared/forms/credential-rules';

/** By their id the bank knows people who are not logged in. */
export class NationalIdFormModel extends QuiFormModel {
  readonly nationalID: QuiTextFieldModel;

  constructor(translate: TranslateService) {
    super();
    const label = translate.stream('public.auth.components.forgotPassword.nationalId.label');
    this.nationalID = new QuiTextFieldModel({ id: 'nationalID', label, validators: nationalIdRules });
    this.init();
  }
}
