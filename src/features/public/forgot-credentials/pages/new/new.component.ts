import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { TranslatePipe, TranslateService } from '@ngx-translate/core';

import { ActiveFlow } from '#core/flows/active-flow';
import { FlowEvents } from '#core/flows/flow-events';
import { BusyIndicatorService } from '#core/ui/busy-indicator.service';

import { BankQuestion } from '../../../bank-question';
import { NewPasswordFieldsComponent } from '../../../new-password-fields.component';
import { QuestionPageComponent } from '../../../question-page.component';
import { ForgotCredentialsNewForm } from '../../forgot-credentials-new.form';
import { ForgotCredentialsFacade } from '../../forgot-credentials.facade';
import { publicForgotCredentials } from '../../forgot-credentials.flow-names';

/** Asks for the new password. */
@Component({
  selector: 'app-forgot-credentials-new-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [NewPasswordFieldsComponent, QuestionPageComponent, TranslatePipe],
  providers: [BankQuestion, BusyIndicatorService],
  template: `
    <app-question-page
      pageId="forgotCredentialsNew"
      [title]="'public.forgotCredentials.new.title' | translate"
      [description]="'public.forgotCredentials.new.description' | translate"
      [canGoBack]="false"
      [form]="form"
      [nextText]="'public.forgotCredentials.buttons.next' | translate"
      (cancel)="send(cancel)"
      (next)="resetPassword()"
    >
      <app-new-password-fields [password]="form.newPassword" [confirmation]="form.confirmPassword" />
    </app-question-page>
  `,
})
export class ForgotCredentialsNewViewComponent {
  private readonly activeFlow = inject(ActiveFlow);
  private readonly facade = inject(ForgotCredentialsFacade);
  private readonly question = inject(BankQuestion);

  protected readonly cancel = FlowEvents.Cancel;
  protected readonly form = new ForgotCredentialsNewForm(inject(TranslateService));

  protected send(name: string): void {
    this.activeFlow.sendEvent({ name });
  }

  protected resetPassword(): void {
    this.question.ask(this.facade.resetPassword(this.form.newPassword.value), () =>
      this.send(publicForgotCredentials.steps.reset),
    );
  }
}
