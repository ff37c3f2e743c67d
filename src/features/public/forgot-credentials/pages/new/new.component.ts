import { ChangeDetectionStrategy, Component, DestroyRef, inject } from '@angular/core';
import { TranslatePipe, TranslateService } from '@ngx-translate/core';

import { ActiveFlow } from '#core/flows/active-flow';
import { FlowEvents } from '#core/flows/flow-events';
import { BusyIndicatorService } from '#core/ui/busy-indicator.service';
import { QuiButtonModule } from '#kit/display/button/button.component';
import { QuiFormModule } from '#kit/forms/form/form.component';
import { QuiFormLayoutModule } from '#kit/layout/form-layout.component';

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
  imports: [
    NewPasswordFieldsComponent,
    QuestionPageComponent,
    QuiButtonModule,
    QuiFormLayoutModule,
    QuiFormModule,
    TranslatePipe,
  ],
  providers: [BankQuestion, BusyIndicatorService],
  template: `
    <app-question-page
      pageId="forgotCredentialsNew"
      [title]="'public.forgotCredentials.new.title' | translate"
      [description]="'public.forgotCredentials.new.description' | translate"
      [canGoBack]="false"
      (cancel)="send(cancel)"
    >
      <qui-form (submit)="resetPassword()" (focusout)="form.showErrorsOfEntries()">
        <qui-form-layout layoutStyle="noPadding">
          <app-new-password-fields [password]="form.newPassword" [confirmation]="form.confirmPassword" />
        </qui-form-layout>
      </qui-form>
      <qui-button
        pageAction
        type="full"
        typeStyle="primary"
        [text]="'public.forgotCredentials.buttons.next' | translate"
        [disabled]="!form.getValid() || question.isBusy()"
        [withLoader]="question.isBusy()"
        (execute)="resetPassword()"
      />
    </app-question-page>
  `,
})
export class ForgotCredentialsNewViewComponent {
  private readonly activeFlow = inject(ActiveFlow);
  private readonly facade = inject(ForgotCredentialsFacade);
  protected readonly question = inject(BankQuestion);

  protected readonly cancel = FlowEvents.Cancel;
  protected readonly form = new ForgotCredentialsNewForm(inject(TranslateService));

  constructor() {
    inject(DestroyRef).onDestroy(() => this.form.dispose());
  }

  protected send(name: string): void {
    this.activeFlow.sendEvent({ name });
  }

  protected resetPassword(): void {
    this.form.showErrorsInView();
    if (!this.form.getValid()) return;
    this.question.ask(this.facade.resetPassword(this.form.newPassword.value), () =>
      this.send(publicForgotCredentials.steps.reset),
    );
  }
}
