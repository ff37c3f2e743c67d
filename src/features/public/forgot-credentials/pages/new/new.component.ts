import { ChangeDetectionStrategy, Component, inject } from '@angular/core';

import { NewPasswordFieldsComponent } from '#shared/forms/new-password-fields.component';
import { PageComponent } from '#shared/page/page.component';
import { pageAction } from '#shared/page/page-action';

import { BankProblemComponent } from '../../../bank-problem.component';
import { ForgotCredentialsFacade } from '../../forgot-credentials.facade';
import { publicForgotCredentials } from '../../forgot-credentials.flow-names';
import { ForgotCredentialsNewForm } from '../../forgot-credentials-new.form';

/** Asks for the new password. */
@Component({
  selector: 'app-forgot-credentials-new-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [NewPasswordFieldsComponent, PageComponent, BankProblemComponent],
  template: `
    <app-page
      heading="public.forgotCredentials.new.title"
      lead="public.forgotCredentials.new.description"
      [canGoBack]="false"
      [form]="form"
      nextText="public.forgotCredentials.buttons.next"
      canCancel
      (next)="resetPassword.run()"
    >
      <app-new-password-fields [password]="form.newPassword" [confirmation]="form.confirmPassword" />
      <app-bank-problem aboveAction [failure]="resetPassword.failure()" />
    </app-page>
  `,
})
export class ForgotCredentialsNewViewComponent {
  private readonly facade = inject(ForgotCredentialsFacade);

  protected readonly form = new ForgotCredentialsNewForm();
  protected readonly resetPassword = pageAction(() => this.facade.resetPassword(this.form.newPassword.value), {
    flow: publicForgotCredentials,
    next: 'reset',
  });
}
