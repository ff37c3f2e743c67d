/*
 * Holds the fields of a letter's form: the account, its IBAN and the accepted terms. The labels
 * depend on the letter, because their keys are built from the name of the injected facade.
 */
import { inject } from '@angular/core';
import { TranslateService } from '@ngx-translate/core';

import type { Account } from '#api/records/accounts/account';
import { QuiCheckboxFieldModel } from '#kit/forms/models/checkbox-field.model';
import { QuiFormModel } from '#kit/forms/models/form.model';
import { QuiValidators } from '#kit/forms/models/qui-validators';
import { QuiDropdownFieldModel } from '#kit/forms/models/select-field.models';
import { QuiTextFieldModel } from '#kit/forms/models/text-field.model';
import { TermsValidator } from '#shared/forms/app-validators';

import { LetterFacade } from './letter.facade';

/** Which account a letter is about. */
export class LetterFormModel extends QuiFormModel {
  private readonly translate = inject(TranslateService);
  /**
   * This and translate must stay above the fields, whose initialisers already call text.
   */
  private readonly texts = `private.${inject(LetterFacade).name}.mainView`;

  readonly accountSelect = new QuiDropdownFieldModel<Account, number>({
    label: this.text('accountSelect'),
    emptyText: this.text('accountSelectEmpty'),
    textGetter: ({ nickName }) => nickName ?? '',
    // The value is only the id of the account, while the list shows its nickname.
    valueGetter: ({ id }) => id as number,
    validators: [QuiValidators.required],
  });
  /**
   * Disabled, so the customer cannot type into it.
   */
  readonly ibanNumber = new QuiTextFieldModel({
    label: this.text('ibanNumber'),
    disabled: true,
    validators: [QuiValidators.iban],
  });
  readonly termsAndConditions = new QuiCheckboxFieldModel({ validators: [TermsValidator] });

  constructor() {
    super();
    // Comes after the field initialisers, so that init finds the fields.
    this.init();
  }

  private text(name: string) {
    // A stream gives the text again when the language changes, so labels follow it.
    return this.translate.stream(`${this.texts}.${name}`);
  }
}
