/*
 * Runs the page of saved mobile numbers: it starts with nothing ticked, and opens the flow for
 * adding a number or for topping up when the page sends that flow's name as an event.
 */
import { inject } from '@angular/core';

import { FLOW_NOOP, type FlowAnswer, FlowBase } from '#core/flows/flow-base';
import { type FlowEvent, FlowEvents } from '#core/flows/flow-events';
import { FlowOf } from '#core/flows/flow-of';

import { privateAddMobile, privateSADADMobilePage, privateSadadRecharge } from '../mobile-recharge.flow-names';
import { MobileFacade } from './mobile.facade';

@FlowOf(privateSADADMobilePage)
export class PrivateSadadMobileFlow extends FlowBase {
  private readonly facade = inject(MobileFacade);

  override async start(): Promise<FlowAnswer> {
    // The facade outlives this flow, so ticks from an earlier visit would still be there without
    // this.
    this.facade.choice.clear();
    return FLOW_NOOP;
  }

  mobilePageProcess({ name }: FlowEvent): void {
    if (name === privateSadadRecharge.flowName) this.openFlow(privateSadadRecharge);
    if (name === privateAddMobile.flowName) this.openFlow(privateAddMobile);
    if (name === FlowEvents.Back || name === FlowEvents.Success) this.endFlow();
  }
}
