/*
 * Sends the old and the new password from the form and sorts the outcome into three cases. Success
 * moves the flow on, and a refusal by the server moves it to the error step with the server's
 * message. For other failures the error handler is told and the customer stays on the form, with
 * the fields as they were.
 */
import { ChangeDetectionStrategy, Component, ErrorHandler, inject } from '@angular/core';

import { errorBody, isRefusal } from '#core/http/response';
import { QuiPasswordFieldModule } from '#kit/forms/password-field/password-field.component';
import { NewPasswordFieldsComponent } from '#shared/forms/new-password-fields.component';
import { PageComponent } from '#shared/page/page.component';
import { pageAction } from '#shared/page/page-action';

import { privateChangePassword } from '../../settings.flow-names';
import { SecurityAndPrivacyFacade } from '../security-and-privacy.facade';
import { ChangePasswordForm } from './change-password.form';

const { steps } = privateChangePassword;

/** The old password, and the new one twice. */
@Component({
  selector: 'app-change-password',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [NewPasswordFieldsComponent, PageComponent, QuiPasswordFieldModule],
  template: `
    <app-page
      heading="private.security_and_privacy.changePassword.title"
      nextText="private.security_and_privacy.common.buttons.confirm"
      [form]="form"
      (next)="change.run()"
    >
      <qui-password-field [model]="form.currentPasswordField" />
      <app-new-password-fields [password]="form.newPasswordField" [confirmation]="form.confirmPasswordField" />
    </app-page>
  `,
})
export class ChangePasswordViewComponent {
  /**
   * Gets the failures that are no answer to the password itself, so they are reported in the app's
   * general way.
   */
  private readonly errorHandler = inject(ErrorHandler);
  private readonly facade = inject(SecurityAndPrivacyFacade);

  /**
   * Created with the component, so the typed passwords do not outlive this page through the form.
   */
  protected readonly form = new ChangePasswordForm();
  /**
   * The field values are read on each run, so a second attempt sends what is in the form at that
   * moment. In the failure handler, an object names the next step, while the error handler returns
   * nothing and so causes no move.
   */
  protected readonly change = pageAction(
    () => this.facade.changePasswordFlow(this.form.currentPasswordField.value, this.form.newPasswordField.value),
    {
      flow: privateChangePassword,
      next: 'success',
      // A broken connection is no rejection: the form stays.
      failed: (failure) =>
        isRefusal(failure)
          ? { name: steps.error, data: { message: errorBody(failure).message } }
          : this.errorHandler.handleError(failure),
    },
  );
}
