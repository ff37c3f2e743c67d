/*
 * Models the three fields of a password change and the rules between them. Each field carries its
 * own validators, while two form-level rules compare fields: the new password with its repetition,
 * and the new one with the current one.
 */
import { QuiFormModel } from '#kit/forms/models/form.model';
import { QuiValidators } from '#kit/forms/models/qui-validators';
import { QuiPasswordFieldModel } from '#kit/forms/models/text-field.model';
import { translated } from '#kit/forms/models/translated';
import type { QuiValidatorEntry } from '#kit/forms/models/validation';
import { newPasswordRules, passwordRules, samePasswordRule } from '#shared/forms/credential-rules';

const anotherPasswordRule: QuiValidatorEntry = {
  type: 'error',
  customResourceKey: 'private.security_and_privacy.changePassword.same_password',
  function: {
    name: 'anotherPassword',
    params: ['currentPasswordField', 'newPasswordField'],
    // An empty new password gives null here and is left to the field's own rules. With current
    // "abc" and new "abc" the result is { anotherPassword: true }; with "abc" and "Abc" it is
    // null, since the comparison is exact.
    validatorFn: (form) => {
      const { currentPasswordField: current, newPasswordField: wanted } = form.getRawValue();
      return wanted && wanted === current ? { anotherPassword: true } : null;
    },
  },
};

export class ChangePasswordForm extends QuiFormModel {
  readonly currentPasswordField = new QuiPasswordFieldModel({
    id: 'currentPassword',
    label: translated('private.security_and_privacy.changePassword.current_password'),
    validators: passwordRules,
  });
  readonly newPasswordField = new QuiPasswordFieldModel({
    id: 'newPassword',
    label: translated('private.security_and_privacy.changePassword.new_password'),
    validators: newPasswordRules,
  });
  readonly confirmPasswordField = new QuiPasswordFieldModel({
    id: 'confirmPassword',
    label: translated('private.security_and_privacy.changePassword.confirm_password'),
    validators: [QuiValidators.required],
  });

  constructor() {
    super();
    // The fields are assigned only once super() has returned, so init has to come after it. The
    // rules address the fields by property name, not by id.
    this.init([samePasswordRule('newPasswordField', 'confirmPasswordField'), anotherPasswordRule]);
  }
}
