import type { TranslateService } from '@ngx-translate/core';

import { QuiValidators } from '#kit/forms/models/qui-validators';
import { QuiTextFieldModel } from '#kit/forms/models/text-field.model';
import { toValidatorEntries } from '#kit/forms/models/validation';

import { NewUserFormModel } from '../../../new-user-form.model';

/** User name, password, e-mail address and the phone that gets the codes. */
export class OnboardingCreateUserForm extends NewUserFormModel {
  readonly phone: QuiTextFieldModel;

  constructor(translate: TranslateService) {
    super(translate, 'public.onboarding.createUser.');
    this.phone = new QuiTextFieldModel({
      ...{ id: 'phone', label: translate.stream('public.onboarding.createUser.phone'), defaultValue: '' },
      validators: [
        ...toValidatorEntries([QuiValidators.required, QuiValidators.onlyNumbers, QuiValidators.maxLength(9)]),
        {
          type: 'error',
          customResourceKey: 'public.onboarding.createUser.phoneError',
          function: QuiValidators.pattern(/^5\d{8}$/),
        },
      ],
    });
    this.addControl({ phone: this.phone });
  }
}
