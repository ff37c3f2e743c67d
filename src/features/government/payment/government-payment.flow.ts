import { inject } from '@angular/core';

import { FLOW_NOOP, type FlowAnswer, FlowBase } from '#core/flows/flow-base';
import { type FlowEvent, FlowEvents } from '#core/flows/flow-events';
import { FlowOf } from '#core/flows/flow-of';

import { privateGovernmentPayment } from '../government.flow-names';
import { GovernmentPaymentFacade } from './government-payment.facade';

const { steps } = privateGovernmentPayment;

@FlowOf(privateGovernmentPayment)
export class PrivateGovernmentPaymentFlow extends FlowBase {
  private readonly facade = inject(GovernmentPaymentFacade);

  override async start(): Promise<FlowAnswer> {
    this.facade.reset();
    return FLOW_NOOP;
  }

  newGovernmentPaymentProcess({ name }: FlowEvent): void {
    if (name === steps.review) this.goForward(name);
    if (name === FlowEvents.Back) this.endFlow();
  }

  reviewProcess({ name, data }: FlowEvent): void {
    if (name === steps.success || name === steps.failed) this.goForward(name, data);
    if (name === FlowEvents.Next) this.goForward(steps.review);
    if (name === FlowEvents.Back) this.goBack(steps.newGovernmentPayment);
    if (name === FlowEvents.Cancel) this.endFlow();
  }

  successProcess({ name }: FlowEvent): void {
    if (name === FlowEvents.Confirm || name === FlowEvents.Back) this.endFlow();
  }

  failedProcess({ name }: FlowEvent): void {
    if (name === FlowEvents.Next || name === FlowEvents.Back) this.goForward(steps.review);
    if (name === steps.success) this.goForward(name);
    if (name === FlowEvents.Cancel) this.endFlow();
  }
}
