/*
 * Builds the form fields for the IPS aliases, with the registration form extending the one for
 * editing. The fields of a class have to exist before init runs, so each class calls it in its own
 * constructor.
 */
import { QuiCheckboxFieldModel } from '#kit/forms/models/checkbox-field.model';
import { QuiFormModel } from '#kit/forms/models/form.model';
import { QuiValidators } from '#kit/forms/models/qui-validators';
import { QuiTextFieldModel } from '#kit/forms/models/text-field.model';
import { translated } from '#kit/forms/models/translated';
import { emailRules, TermsValidator } from '#shared/forms/app-validators';
import { fullMobileRules } from '#shared/forms/mobile-number';

/** The two aliases that can be both registered and edited. The address may stay empty. */
export class IpsAliasFormModel extends QuiFormModel {
  readonly registerIdNumber = new QuiCheckboxFieldModel();
  /**
   * Required is dropped from the shared rules by comparing the function, so the other rules still
   * check an address that is entered.
   */
  readonly email = new QuiTextFieldModel({
    id: 'email',
    label: translated('private.eServiceIPS.fields.email_address'),
    placeholder: translated('private.eServiceIPS.fields.email_place_holder'),
    validators: emailRules.filter((rule) => rule.function !== QuiValidators.required),
  });

  constructor() {
    super();
    this.init();
  }
}

export class IpsRegisterFormModel extends IpsAliasFormModel {
  readonly phoneNumber = new QuiTextFieldModel({
    id: 'phoneNumber',
    label: translated('private.eServiceIPS.fields.mobile'),
    validators: fullMobileRules,
  });
  readonly termsAndConditions = new QuiCheckboxFieldModel({ validators: [TermsValidator] });

  constructor() {
    super();
    // A second init is needed: the one in the base constructor ran before phoneNumber and
    // termsAndConditions were created.
    this.init();
  }
}
