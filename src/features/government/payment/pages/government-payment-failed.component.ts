import { ChangeDetectionStrategy, Component, inject } from '@angular/core';

import { ActiveFlow } from '#core/flows/active-flow';
import { FlowEvents } from '#core/flows/flow-events';

import { GovernmentResultComponent } from '../../steps/result.component';

/** The bank has not carried the payment out. One whose outcome is unknown never comes here. */
@Component({
  selector: 'app-government-payment-failed',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GovernmentResultComponent],
  template: `
    <app-government-result
      hasFailed
      heading="private.governmentPayment.paymentFailed.title"
      lead="private.governmentPayment.paymentFailed.subtitle"
      [reason]="message"
      (action)="tryAgain()"
    />
  `,
})
export class GovernmentPaymentFailedComponent {
  private readonly activeFlow = inject(ActiveFlow);

  protected readonly message = this.activeFlow.getData<string>('message');

  protected tryAgain(): void {
    this.activeFlow.sendEvent({ name: FlowEvents.Back });
  }
}
