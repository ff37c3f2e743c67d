/*
 * Adds a phone field to the shared form for a new user. The phone is required and must also pass
 * the rules for a local mobile number.
 */
import type { TranslateService } from '@ngx-translate/core';

import { QuiValidators } from '#kit/forms/models/qui-validators';
import { QuiTextFieldModel } from '#kit/forms/models/text-field.model';
import { localMobileRules } from '#shared/forms/mobile-number';

import { NewUserFormModel } from '../../../new-user-form.model';

/** User name, password, e-mail address and the phone that gets the codes. */
export class OnboardingCreateUserForm extends NewUserFormModel {
  readonly phone: QuiTextFieldModel;

  constructor(translate: TranslateService) {
    super(translate, 'public.onboarding.createUser.');
    this.phone = new QuiTextFieldModel({
      ...{ id: 'phone', label: translate.stream('public.onboarding.createUser.phone'), defaultValue: '' },
      validators: [QuiValidators.required, ...localMobileRules],
    });
    // Makes the field a control of the form under the key phone, the same key that the page uses
    // in setValues().
    this.addControl({ phone: this.phone });
  }
}
