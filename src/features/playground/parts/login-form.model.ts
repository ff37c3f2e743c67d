/*
 * Builds a form model with two fields whose placeholders are set when an instance is made.
 */
import { QuiFormModel } from '#kit/forms/models/form.model';
import { QuiPasswordFieldModel, QuiTextFieldModel } from '#kit/forms/models/text-field.model';

import { sampleText } from './sample-text';

/** User name and password, as on the login pages. */
export class LoginFormModel extends QuiFormModel {
  readonly textField = new QuiTextFieldModel({ placeholder: sampleText('playground.page.username') });
  readonly passwordField = new QuiPasswordFieldModel({ placeholder: sampleText('playground.page.password') });

  constructor() {
    super();
    // Must come after super(): the two fields above are assigned only once the base constructor
    // has returned, so an earlier call would not find them.
    this.init();
  }
}
