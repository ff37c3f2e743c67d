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
      [lead]="lead"
      [reason]="reason"
      (action)="tryAgain()"
    />
  `,
})
export class GovernmentRefundFailedComponent {
  private readonly activeFlow = inject(ActiveFlow);
  private readonly facade = inject(GovernmentRefundFacade);

  protected readonly reason = this.facade.refundErrorMessage;
  /** A claim that was decided on has only its state for a reason, which says nothing by itself. */
  protected readonly lead = !this.reason
    ? 'private.governmentRefund.refundFailed.unexplained'
    : this.reason === this.facade.refundRequestData?.result?.refundStatusDescription
      ? 'private.governmentRefund.refundFailed.decided'
      : 'private.governmentRefund.refundFailed.reason';

  protected tryAgain(): void {
    this.activeFlow.sendEvent({ name: privateGovernmentRefund.steps.review });
  }
}
