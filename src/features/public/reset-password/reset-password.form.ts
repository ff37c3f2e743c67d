/*
 * Builds the form model behind the locked user name on the reset page.
 */
import type { TranslateService } from '@ngx-translate/core';

import { QuiFormModel } from '#kit/forms/models/form.model';
import { QuiTextFieldModel } from '#kit/forms/models/text-field.model';

/** Says whose password is meant; nothing can be typed. */
export class ResetPasswordForm extends QuiFormModel {
  readonly username: QuiTextFieldModel;

  /**
   * The label is a stream, so it follows a change of language. The field is assigned before init
   * runs, because init belongs to the base class and works on the finished instance.
   */
  constructor(translate: TranslateService, username: string) {
    super();
    const label = translate.stream('public.resetPassword.components.reset.username');
    this.username = new QuiTextFieldModel({ id: 'username', label, defaultValue: username, disabled: true });
    this.init();
  }
}
