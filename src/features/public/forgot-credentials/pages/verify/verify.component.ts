import { ChangeDetectionStrategy, Component, ErrorHandler, inject, viewChild } from '@angular/core';

import { FlowEvents } from '#core/flows/flow-events';
import { ApplicationFacade } from '#shared/application/application.facade';
import { OtpSheetComponent } from '#shared/login-code/otp-sheet.component';
import { eventSender } from '#shared/page/event-sender';
import { PageComponent } from '#shared/page/page.component';
import { pageAction } from '#shared/page/page-action';

import { bankProblem, BankProblemComponent } from '../../../bank-problem.component';
import { CardFieldsComponent } from '../../card-fields.component';
import { ForgotCredentialsFacade } from '../../forgot-credentials.facade';
import { ForgotCredentialsVerifyForm } from '../../forgot-credentials-verify.form';

/** Asks for a card with its PIN and then for a code: that proves who the customer is. */
@Component({
  selector: 'app-forgot-credentials-verify-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [CardFieldsComponent, OtpSheetComponent, PageComponent, BankProblemComponent],
  template: `
    <app-page
      heading="public.forgotCredentials.verify.title"
      lead="public.forgotCredentials.verify.description"
      [form]="form"
      nextText="public.forgotCredentials.buttons.next"
      canCancel
      [cancelEvent]="events.Confirm"
      (next)="verifyCard.run()"
    >
      <app-card-fields [form]="form" />
      <app-bank-problem aboveAction [failure]="verifyCard.failure()" />
    </app-page>

    <app-otp-sheet mode="recovery" [journey]="facade" (doMfa)="send(events.Next)" />
  `,
})
export class ForgotCredentialsVerifyViewComponent {
  private readonly errorHandler = inject(ErrorHandler);
  protected readonly facade = inject(ForgotCredentialsFacade);
  protected readonly send = eventSender();
  private readonly sheet = viewChild.required(OtpSheetComponent);

  protected readonly events = FlowEvents;
  protected readonly form = new ForgotCredentialsVerifyForm(inject(ApplicationFacade));
  protected readonly verifyCard = pageAction(() => this.facade.verifyCard(this.form.getCard()), {
    next: () => this.sheet().openOtp(),
    failed: (failure) => {
      if (!bankProblem(failure)) this.form.password.clear();
      this.errorHandler.handleError(failure);
    },
  });
}
