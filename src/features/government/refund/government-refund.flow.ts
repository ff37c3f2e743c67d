/*
 * Moves the user through the refund steps: choice of service, review, then success or failure.
 * Each `...Process` method takes the events of one step, and an event named after a step asks to
 * go to that step. Events that a method does not test for are ignored.
 */
import { inject } from '@angular/core';

import { FLOW_NOOP, type FlowAnswer, FlowBase } from '#core/flows/flow-base';
import { type FlowEvent, FlowEvents } from '#core/flows/flow-events';
import { FlowOf } from '#core/flows/flow-of';

import { privateGovernmentRefund } from '../government.flow-names';
import { GovernmentRefundFacade } from './government-refund.facade';

const { steps } = privateGovernmentRefund;

@FlowOf(privateGovernmentRefund)
export class PrivateGovernmentRefundFlow extends FlowBase {
  private readonly facade = inject(GovernmentRefundFacade);

  override async start(): Promise<FlowAnswer> {
    // The facade is provided in root and outlives a single run of the flow, so each start resets
    // it.
    this.facade.reset();
    return FLOW_NOOP;
  }

  newGovernmentRefundProcess({ name }: FlowEvent): void {
    if (name === FlowEvents.Back) this.endFlow();
    if (name === steps.review) this.goForward(name);
  }

  reviewProcess({ name }: FlowEvent): void {
    if (name === FlowEvents.Back) this.goBack(steps.newGovernmentRefund);
    if (name === FlowEvents.Cancel) this.endFlow();
    if (name === steps.success || name === steps.failed) this.goForward(name);
  }

  successProcess({ name }: FlowEvent): void {
    if (name === FlowEvents.Confirm || name === FlowEvents.Back) this.endFlow();
  }

  failedProcess({ name }: FlowEvent): void {
    // A retry and Back both return to the review, where the claim can be confirmed again; only
    // Cancel ends the flow here.
    if (name === steps.review || name === FlowEvents.Back) this.goBack(steps.review);
    if (name === FlowEvents.Cancel) this.endFlow();
  }
}
