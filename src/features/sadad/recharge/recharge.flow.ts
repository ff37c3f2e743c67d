/*
 * Leads a top-up of mobile numbers from the amounts page through the review to success or failure.
 * `start` passes the biller and the ticked numbers from the mobile facade to the recharge facade;
 * after that, the `...Process` method of the current step turns an event into a move or the end of
 * the flow. The ticked numbers live in the mobile facade, outside this class, so leaving the flow
 * does not by itself clear them.
 */
import { inject } from '@angular/core';

import { FLOW_NOOP, FLOW_REFUSED, type FlowAnswer, FlowBase } from '#core/flows/flow-base';
import { type FlowEvent, FlowEvents } from '#core/flows/flow-events';
import { FlowOf } from '#core/flows/flow-of';

import { privateSadadRecharge } from '../mobile-recharge.flow-names';
import { MobileFacade } from '../mobiles/mobile.facade';
import { SadadRechargeFacade } from './recharge.facade';

const { events, steps } = privateSadadRecharge;

@FlowOf(privateSadadRecharge)
export class PrivateSadadRechargeFlow extends FlowBase {
  private readonly facade = inject(SadadRechargeFacade);
  private readonly mobileFacade = inject(MobileFacade);

  override async start(): Promise<FlowAnswer> {
    const mobiles = this.mobileFacade.takeChoice();
    // Refuses before the recharge facade is touched, so an empty choice never begins a recharge.
    if (!mobiles.length) return FLOW_REFUSED;
    this.facade.startRecharge(this.mobileFacade.selectedBiller(), mobiles);
    return FLOW_NOOP;
  }

  selectedAccountsProcess({ name }: FlowEvent): void {
    if (name === steps.reviewPayment) this.goForward(name);
    if (name === FlowEvents.Cancel) this.giveUp();
    if (name === FlowEvents.Back) this.endFlow();
  }

  reviewPaymentProcess({ name }: FlowEvent): void {
    // Either result uses up the choice, so the ticks are gone after a failed payment as well.
    if (name === steps.paymentSuccess || name === steps.paymentFail) {
      this.mobileFacade.choice.clear();
      this.goForward(name);
    }
    if (name === FlowEvents.Back) this.goBack(steps.selectedAccounts);
    if (name === FlowEvents.Cancel) this.giveUp();
  }

  paymentSuccessProcess({ name }: FlowEvent): void {
    if (name === events.done || name === FlowEvents.Back) this.endFlow();
  }

  paymentFailProcess({ name }: FlowEvent): void {
    if (name === steps.reviewPayment) this.goForward(name);
    if (name === events.done || name === FlowEvents.Back) this.endFlow();
  }

  /** Back finds the ticked numbers again; whoever cancels starts afresh. */
  private giveUp(): void {
    this.mobileFacade.choice.clear();
    this.endFlow();
  }
}
