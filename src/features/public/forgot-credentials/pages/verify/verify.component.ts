import { ChangeDetectionStrategy, Component, ErrorHandler, inject, viewChild } from '@angular/core';
import { TranslatePipe, TranslateService } from '@ngx-translate/core';

import { ApplicationFacade } from '#shared/application/application.facade';
import { ActiveFlow } from '#core/flows/active-flow';
import { FlowEvents } from '#core/flows/flow-events';
import { BusyIndicatorService } from '#core/ui/busy-indicator.service';

import { OtpSheetComponent } from '../../../auth/otp/otp-sheet.component';
import { BankQuestion } from '../../../bank-question';
import { QuestionPageComponent } from '../../../question-page.component';
import { CardFieldsComponent } from '../../card-fields.component';
import { ForgotCredentialsVerifyForm } from '../../forgot-credentials-verify.form';
import { ForgotCredentialsFacade } from '../../forgot-credentials.facade';

/** Asks for a card with its PIN and then for a code: that proves who the customer is. */
@Component({
  selector: 'app-forgot-credentials-verify-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [CardFieldsComponent, OtpSheetComponent, QuestionPageComponent, TranslatePipe],
  providers: [BankQuestion, BusyIndicatorService],
  template: `
    <app-question-page
      pageId="forgotCredentialsVerify"
      [title]="'public.forgotCredentials.verify.title' | translate"
      [description]="'public.forgotCredentials.verify.description' | translate"
      [form]="form"
      [nextText]="'public.forgotCredentials.buttons.next' | translate"
      (back)="send(events.Back)"
      (cancel)="send(events.Confirm)"
      (next)="verifyCard()"
    >
      <app-card-fields [form]="form" />
    </app-question-page>

    <app-otp-sheet mode="recovery" [journey]="facade" (doMfa)="send(events.Next)" />
  `,
})
export class ForgotCredentialsVerifyViewComponent {
  private readonly activeFlow = inject(ActiveFlow);
  private readonly errorHandler = inject(ErrorHandler);
  protected readonly facade = inject(ForgotCredentialsFacade);
  private readonly question = inject(BankQuestion);
  private readonly sheet = viewChild.required(OtpSheetComponent);

  protected readonly events = FlowEvents;
  protected readonly form = new ForgotCredentialsVerifyForm(inject(TranslateService), inject(ApplicationFacade));

  protected send(name: string): void {
    this.activeFlow.sendEvent({ name });
  }

  protected verifyCard(): void {
    this.question.ask(
      this.facade.verifyCard(this.form.getCard()),
      () => this.sheet().openOtp(),
      (failure) => {
        this.form.password.clear();
        this.errorHandler.handleError(failure);
      },
    );
  }
}
