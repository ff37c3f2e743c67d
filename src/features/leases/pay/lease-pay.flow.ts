/*
 * Leads a lease payment from choosing the method through the review to the success page. The draft
 * lives in the facade, so going back from the review keeps it, while going back from the success
 * page begins a new one.
 */
import { inject } from '@angular/core';

import { FLOW_NOOP, FLOW_REFUSED, type FlowAnswer, FlowBase } from '#core/flows/flow-base';
import { type FlowEvent, FlowEvents } from '#core/flows/flow-events';
import { FlowOf } from '#core/flows/flow-of';

import { privateAutoLeasePay } from '../leases.flow-names';
import { LeasePayFacade } from './lease-pay.facade';

const { steps } = privateAutoLeasePay;

@FlowOf(privateAutoLeasePay)
export class PrivateAutoLeasePayFlow extends FlowBase {
  private readonly facade = inject(LeasePayFacade);

  override async start(): Promise<FlowAnswer> {
    this.facade.startPayment();
    // Without a selected lease there is nothing to pay, and the flow refuses to start.
    return this.facade.draft.lease ? FLOW_NOOP : FLOW_REFUSED;
  }

  paymentMethodProcess({ name }: FlowEvent): void {
    if (name === FlowEvents.Next) this.goForward(steps.reviewDetails);
    if (name === FlowEvents.Back || name === FlowEvents.Cancel) this.endFlow();
  }

  reviewDetailsProcess({ name }: FlowEvent): void {
    if (name === FlowEvents.Next) this.goForward(steps.paymentSuccesful);
    if (name === FlowEvents.Back) this.goBack(steps.paymentMethod);
    if (name === FlowEvents.Cancel) this.endFlow();
  }

  paymentSuccesfulProcess({ name }: FlowEvent): void {
    if (name === FlowEvents.Cancel) this.endFlow();
    if (name !== FlowEvents.Back) return;
    // Renewed before the step changes, so the first page does not open on the payment already
    // made.
    this.facade.startPayment();
    this.goBack(steps.paymentMethod);
  }
}
