/*
 * Confirms that the monthly repayment choice was saved. Done sends 'cancel' and not 'confirm',
 * because this flow's success step answers Cancel and Back but ignores Confirm.
 */
import { ChangeDetectionStrategy, Component } from '@angular/core';

import { eventSender } from '#shared/page/event-sender';
import { GenericResultPageComponent } from '#shared/results/generic-result-page.component';

@Component({
  selector: 'app-payment-success-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GenericResultPageComponent],
  template: `<app-generic-result-page
    title="private.scheduledPayments.successPayment.title"
    desc="private.scheduledPayments.successPayment.subtitle"
    (done)="send('cancel')"
  />`,
})
export class PaymentSuccessViewComponent {
  protected readonly send = eventSender();
}
