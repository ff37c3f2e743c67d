/*
 * Holds two password fields with the same rules for a new PIN, and a check over the whole form
 * that both have the same value. The second field also shows its errors early, as soon as it is
 * filled.
 */
import type { TranslateService } from '@ngx-translate/core';

import { QuiFormModel } from '#kit/forms/models/form.model';
import { QuiValidators } from '#kit/forms/models/qui-validators';
import { QuiPasswordFieldModel } from '#kit/forms/models/text-field.model';
import { newPinRules, PIN_LENGTH } from '#shared/forms/credential-rules';

/** A new PIN, typed twice. */
export class PhoneBankingPinForm extends QuiFormModel {
  readonly newPinCodeText: QuiPasswordFieldModel;
  readonly reenterPinCodeText: QuiPasswordFieldModel;

  constructor(translate: TranslateService) {
    super();
    const text = (name: string) => translate.stream(`public.onboarding.phoneBankingPin.form.${name}`);
    // Both fields are built from this object, so their rules and placeholder stay alike, and only
    // id and label differ.
    const pin = { defaultValue: '', placeholder: text('fourDigits'), validators: newPinRules };
    this.newPinCodeText = new QuiPasswordFieldModel({ ...pin, id: 'newPinCodeText', label: text('newPin') });
    this.reenterPinCodeText = new QuiPasswordFieldModel({
      ...{ ...pin, id: 'reenterPinCodeText', label: text('reEnterPin') },
    });
    // groupEquals() gets the two names as plain strings, so whoever renames a field has to change
    // them here too.
    this.init([
      {
        type: 'error',
        customResourceKey: 'qui-component.form.error-pin_doesnt_match',
        function: QuiValidators.groupEquals('newPinCodeText', 'reenterPinCodeText'),
      },
    ]);
    // The last digit says all: nobody should have to leave the field to read that the PINs differ.
    this.reenterPinCodeText.valueChange$.subscribe((typed) => {
      // Shorter input shows nothing from here, as a PIN that is half typed would differ from the
      // first one anyway.
      if (typed.length === PIN_LENGTH) this.reenterPinCodeText.showErrorsInView();
    });
  }
}
