/*
 * Builds the sign-up form from four fields whose labels follow the language. User name and email
 * start from the draft, while both password fields start empty. Each field carries its own
 * validators, and the rule that concerns the passwords together is given to the form as a whole.
 */
import type { TranslateService } from '@ngx-translate/core';

import { QuiFormModel } from '#kit/forms/models/form.model';
import { QuiValidators } from '#kit/forms/models/qui-validators';
import { QuiPasswordFieldModel, QuiTextFieldModel } from '#kit/forms/models/text-field.model';

import { emailRules, newPasswordRules, newUsernameRules, samePasswordRule } from '../credential-rules';

/** The first user name and password of a customer. */
export class SignupFormModel extends QuiFormModel {
  readonly username: QuiTextFieldModel;
  readonly password: QuiPasswordFieldModel;
  readonly confirmPassword: QuiPasswordFieldModel;
  readonly email: QuiTextFieldModel;

  constructor(translate: TranslateService, draft: { username: string; email: string }) {
    super();
    // Adds the common prefix: text('email') streams 'public.signup.signUp.email'.
    const text = (name: string) => translate.stream(`public.signup.signUp.${name}`);
    this.username = new QuiTextFieldModel({
      ...{ id: 'username', label: text('username'), validators: newUsernameRules },
      defaultValue: draft.username,
    });
    this.password = new QuiPasswordFieldModel({
      ...{ id: 'password', label: text('password'), validators: newPasswordRules },
      defaultValue: '',
    });
    // On its own this field only has to be filled in; comparing it with the password needs both
    // fields, so that is left to the form's rule.
    this.confirmPassword = new QuiPasswordFieldModel({
      ...{ id: 'confirmPassword', label: text('confirmPassword'), validators: [QuiValidators.required] },
      defaultValue: '',
    });
    this.email = new QuiTextFieldModel({
      ...{ id: 'email', label: text('email'), placeholder: text('emailExample'), validators: emailRules },
      defaultValue: draft.email,
    });
    // Comes last, when all four fields are assigned and the rule has them to work on.
    this.init([samePasswordRule()]);
  }
}
