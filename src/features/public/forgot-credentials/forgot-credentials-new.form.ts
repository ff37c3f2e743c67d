import { QuiFormModel } from '#kit/forms/models/form.model';
import { QuiValidators } from '#kit/forms/models/qui-validators';
import { QuiPasswordFieldModel } from '#kit/forms/models/text-field.model';
import { translated } from '#kit/forms/models/translated';
import { newPasswordRules, samePasswordRule } from '#shared/forms/credential-rules';

/** A new password, typed twice. */
export class ForgotCredentialsNewForm extends QuiFormModel {
  readonly newPassword: QuiPasswordFieldModel;
  readonly confirmPassword: QuiPasswordFieldModel;

  constructor() {
    super();
    this.newPassword = new QuiPasswordFieldModel({
      ...{ id: 'newPassword', label: translated('public.forgotCredentials.new.newPassword.label') },
      ...{ defaultValue: '', validators: newPasswordRules },
    });
    this.confirmPassword = new QuiPasswordFieldModel({
      ...{ id: 'confirmPassword', label: translated('public.forgotCredentials.new.confirm.label') },
      ...{ defaultValue: '', validators: [QuiValidators.required] },
    });
    this.init([samePasswordRule('newPassword', 'confirmPassword')]);
  }
}
