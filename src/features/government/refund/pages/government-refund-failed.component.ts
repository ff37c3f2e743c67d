import { ChangeDetectionStrategy, Component, inject } from '@angular/core';

import { ActiveFlow } from '#core/flows/active-flow';

import { privateGovernmentRefund } from '../../government.flow-names';
import { GovernmentResultComponent } from '../../steps/result.component';
import { GovernmentRefundFacade } from '../government-refund.facade';

/** The claim was rejected or could not be sent. */
@Component({
  selector: 'app-government-refund-failed',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GovernmentResultComponent],
  template: `
    <app-government-result
      hasFailed
      heading="private.governmentRefund.refundFailed.title"
      lead="private.governmentRefund.refundFailed.reason"
      actionText="private.governmentRefund.common.buttons.tryAgain"
      [reason]="reason"
      (action)="tryAgain()"
    />
  `,
})
export class GovernmentRefundFailedComponent {
  private readonly activeFlow = inject(ActiveFlow);

  protected readonly reason = inject(GovernmentRefundFacade).refundErrorMessage;

  protected tryAgain(): void {
    this.activeFlow.sendEvent({ name: privateGovernmentRefund.steps.review });
  }
}
