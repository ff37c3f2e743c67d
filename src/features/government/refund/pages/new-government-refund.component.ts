/*
 * Opens the refund flow with the shared choice of service and form, handing it the refund facade
 * and the refund wording. The choice is kept in the facade, so the event sent to the flow needs to
 * carry only the name of the next step.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';

import { ActiveFlow } from '#core/flows/active-flow';

import { privateGovernmentRefund } from '../../government.flow-names';
import { ServiceChoiceComponent } from '../../steps/service-choice.component';
import type { ServiceChoiceTexts } from '../../steps/service-choice-form.model';
import { GovernmentRefundFacade } from '../government-refund.facade';

/** Which fee is claimed back, and whose. */
@Component({
  selector: 'app-new-government-refund',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [ServiceChoiceComponent],
  template: '<app-government-service-choice [facade]="facade" [texts]="texts" (next)="next()" />',
})
export class NewGovernmentRefundComponent {
  private readonly activeFlow = inject(ActiveFlow);
  protected readonly facade = inject(GovernmentRefundFacade);

  protected readonly texts: ServiceChoiceTexts = {
    title: 'private.governmentRefund.newGovernmentRefund.title',
    subtitle: 'private.governmentRefund.newGovernmentRefund.subtitle',
    service: 'private.governmentRefund.newGovernmentRefund.service',
    selectOne: 'private.governmentRefund.newGovernmentRefund.placeholder.selectOne',
    serviceName: 'private.governmentRefund.newGovernmentRefund.placeholder.serviceName',
  };

  /**
   * Makes no request of its own, unlike the payment page, which first asks for a fee. The flow
   * accepts this event only while it is on the first step or the failed one.
   */
  protected next(): void {
    this.activeFlow.sendEvent({ name: privateGovernmentRefund.steps.review });
  }
}
