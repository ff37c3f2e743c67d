/*
 * Holds the landing page's form: the kind of credential, the credential itself and a nickname. The
 * kind steers the rest, because each change of it swaps the validators of the text and switches
 * the nickname on or off. The amount of the transfer limits which kinds are valid, and the draft
 * passed in keeps the values.
 */
import { inject } from '@angular/core';
import { TranslateService } from '@ngx-translate/core';

import { QuiFormModel } from '#kit/forms/models/form.model';
import { QuiValidators } from '#kit/forms/models/qui-validators';
import { QuiDropdownFieldModel } from '#kit/forms/models/select-field.models';
import { QuiTextFieldModel } from '#kit/forms/models/text-field.model';
import { translated } from '#kit/forms/models/translated';
import { isFullMobile, toFullMobile } from '#shared/forms/mobile-number';

import { nicknameRules } from '../../../beneficiaries/nickname-rules';
import { type Credential } from '../../add-beneficiary.facade';
import {
  type AddTransfersBeneficiaryType,
  type CredentialKind,
  credentialKindOf,
  ipsLimitAmount,
} from '../../credentials';

/** The kind of credential decides the rules of the text, and whether a nickname is asked for here. */
export class AddBeneficiaryLandingFormModel extends QuiFormModel {
  readonly credentialType: QuiDropdownFieldModel<CredentialKind, AddTransfersBeneficiaryType>;
  readonly textField = new QuiTextFieldModel({
    label: translated('private.addTransfersBeneficiary.landing.enterCredentials'),
  });
  readonly accountNickname = new QuiTextFieldModel({
    label: translated('private.addTransfersBeneficiary.landing.nickname'),
    validators: nicknameRules,
  });

  constructor(
    kinds: readonly CredentialKind[],
    paymentAmount: number,
    draft: Credential,
    translate = inject(TranslateService),
  ) {
    super();
    // Up to and including 2500 every kind is allowed. Above that only kinds without a proxy
    // remain, which are iban, account and swift.
    const isAllowed = (id: string) => paymentAmount <= ipsLimitAmount || !credentialKindOf(id)?.proxy;
    this.credentialType = new QuiDropdownFieldModel({
      label: translated('private.addTransfersBeneficiary.landing.credentialType'),
      data: kinds,
      defaultValue: kinds[0]?.id,
      textGetter: ({ text }: CredentialKind) => translate.instant(text),
      valueGetter: ({ id }: CredentialKind) => id,
      validators: [
        QuiValidators.required,
        {
          type: 'error',
          customResourceKey: 'private.addTransfersBeneficiary.landing.amountError',
          function: {
            name: 'beneficiaryTypeAmount',
            // A kind over the limit stays in the list and is refused with a message, so the
            // customer learns why it cannot be used.
            validatorFn: ({ value }) => (isAllowed(value) ? null : { beneficiaryTypeAmount: true }),
          },
        },
      ],
    });
    // The amount is known before the customer touches anything, so an error on the preselected
    // kind should be seen straight away.
    this.credentialType.showErrorsInView();
    this.init();
    (this as AddBeneficiaryLandingFormModel).keepIn(draft);
    // Runs after keepIn, so the rules fit the kind the form really opens with. The subscription
    // below takes care of later changes.
    this.applyKind();
    this.credentialType.valueChange$.subscribe((kind) => {
      this.applyKind();
      // With 050-000-0001 typed under another kind, choosing mobile rewrites it to 966500000001. A
      // text that does not become a full mobile number is left as it was typed.
      const phone = toFullMobile(this.textField.value);
      if (kind === 'mobile' && isFullMobile(phone)) this.textField.value = phone; // typed before its kind was chosen
    });
  }

  /** The phone's address book has numbers in every form. */
  setMobileCredential(phone: string): void {
    // The kind is set first, so that the number is written under the mobile rules. It is written
    // even when it turns out invalid, and the errors are then shown.
    this.credentialType.value = 'mobile';
    this.textField.value = toFullMobile(phone);
    this.showErrorsInView();
  }

  private applyKind(): void {
    const kind = credentialKindOf(this.credentialType.value);
    // Replaces the whole set of validators, so required has to be given again each time. Without a
    // known kind it is the only rule left.
    this.textField.setValidators([QuiValidators.required, ...(kind?.rules ?? [])]);
    // A disabled field does not hold the form back: an IBAN is valid without a nickname, an
    // account is not.
    this.accountNickname.disabled = kind?.id !== 'account';
  }
}
