import type { TranslateService } from '@ngx-translate/core';

import { QuiFormModel } from '#kit/forms/models/form.model';
import { QuiValidators } from '#kit/forms/models/qui-validators';
import { QuiPasswordFieldModel, QuiTextFieldModel } from '#kit/forms/models/text-field.model';
import { emailRules } from '#shared/forms/app-validators';
import { newPasswordRules, newUsernameRules, samePasswordRule } from '#shared/forms/credential-rules';

/** The first user name and password of a customer; `app-new-user-fields` shows it. */
export class NewUserFormModel extends QuiFormModel {
  readonly username: QuiTextFieldModel;
  readonly password: QuiPasswordFieldModel;
  readonly confirmPassword: QuiPasswordFieldModel;
  readonly email: QuiTextFieldModel;

  /** `labels` is what the keys of the fields' labels begin with, up to the last dot. */
  constructor(translate: TranslateService, labels: string, draft = { username: '', email: '' }) {
    super();
    const text = (name: string) => translate.stream(labels + name);
    this.username = new QuiTextFieldModel({
      ...{ id: 'username', label: text('username'), validators: newUsernameRules },
      defaultValue: draft.username,
    });
    this.password = new QuiPasswordFieldModel({
      ...{ id: 'password', label: text('password'), validators: newPasswordRules },
      defaultValue: '',
    });
    this.confirmPassword = new QuiPasswordFieldModel({
      ...{ id: 'confirmPassword', label: text('confirmPassword'), validators: [QuiValidators.required] },
      defaultValue: '',
    });
    this.email = new QuiTextFieldModel({
      ...{ id: 'email', label: text('email'), placeholder: text('emailExample'), validators: emailRules },
      defaultValue: draft.email,
    });
    this.init([samePasswordRule()]);
  }
}
