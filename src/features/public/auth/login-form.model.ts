/*
 * Builds the login form from a user name and a password field and lets the page swap the rules of
 * each one separately. Both fields start out empty with the full rules. The delete methods put the
 * rules for typed text in their place, and the fill methods bring the full ones back.
 */
import { QuiFormModel } from '#kit/forms/models/form.model';
import { QuiPasswordFieldModel, QuiTextFieldModel } from '#kit/forms/models/text-field.model';
import { translated } from '#kit/forms/models/translated';
import { passwordRules, typedPasswordRules, typedUsernameRules, usernameRules } from '#shared/forms/credential-rules';

/** User name and password. That one is missing is only said once its field is left. */
export class LoginFormModel extends QuiFormModel {
  readonly username: QuiTextFieldModel;
  readonly password: QuiPasswordFieldModel;

  constructor() {
    super();
    const username$ = translated('public.auth.components.fullLogin.inputs.username.placeholder');
    const password$ = translated('public.auth.components.fullLogin.inputs.password.placeholder');
    this.username = new QuiTextFieldModel({
      ...{ id: 'username', label: username$, placeholder: username$ },
      ...{ defaultValue: '', validators: usernameRules },
    });
    this.password = new QuiPasswordFieldModel({
      ...{ id: 'password', label: password$, placeholder: password$ },
      ...{ defaultValue: '', validators: passwordRules },
    });
    // Comes after both assignments, since the form has no fields before them.
    this.init();
  }

  /**
   * Replaces the whole set of rules and adds nothing to it, so calling it twice changes nothing
   * more.
   */
  fillUsernameValidators(): void {
    this.username.validators = usernameRules;
  }
  deleteRequiredUsernameValidators(): void {
    this.username.validators = typedUsernameRules;
  }
  fillPasswordValidators(): void {
    this.password.validators = passwordRules;
  }
  deleteRequiredPasswordValidators(): void {
    this.password.validators = typedPasswordRules;
  }
}
