/*
 * Moves the customer between the pages for paying saved bills. Each handler compares the name of
 * an incoming event with the steps it knows and goes forward, goes back or ends the flow. The
 * ticks live in the facade, not here, so the handlers also decide when that choice is dropped.
 */
import { inject } from '@angular/core';

import { FLOW_NOOP, type FlowAnswer, FlowBase } from '#core/flows/flow-base';
import { type FlowEvent, FlowEvents } from '#core/flows/flow-events';
import { FlowOf } from '#core/flows/flow-of';

import { privateActivateBillPayment, privateAddSadadBiller } from '../sadad.flow-names';
import { BillPaymentFacade } from './bill-payment.facade';

const { steps } = privateActivateBillPayment;

@FlowOf(privateActivateBillPayment)
export class PrivateActivateBillPaymentFlow extends FlowBase {
  private readonly facade = inject(BillPaymentFacade);

  override async start(): Promise<FlowAnswer> {
    this.facade.reset();
    return FLOW_NOOP;
  }

  dashboardProcess({ name }: FlowEvent): void {
    if (name === steps.billPayment) this.goForward(name);
    // Adding a biller is a flow of its own, so it is opened on top rather than reached as a step.
    if (name === privateAddSadadBiller.flowName) this.openFlow(privateAddSadadBiller);
    if (name === FlowEvents.Cancel || name === FlowEvents.Back || name === FlowEvents.Success) this.endFlow();
  }

  billPaymentProcess({ name }: FlowEvent): void {
    if (name === steps.billPaymentSummary) this.goForward(name);
    if (name === FlowEvents.Cancel) this.giveUp();
    if (name === FlowEvents.Back) this.goBack(steps.billPaymentDashboard);
  }

  billPaymentSummaryProcess({ name }: FlowEvent): void {
    if (name === steps.billPaymentSuccess) this.goForward(name);
    if (name === FlowEvents.Back) this.goBack(steps.billPayment);
    if (name === FlowEvents.Cancel) this.giveUp();
  }

  billPaymentSuccessProcess({ name }: FlowEvent): void {
    // Runs for whatever event arrives, before its name is checked. On another try the result page
    // has called selectBills before it sends the event, so this clearing comes after that
    // selection.
    this.facade.choice.clear();
    if (name === steps.billPaymentDashboard || name === steps.billPayment) this.goForward(name);
    // Back ends the flow here instead of reopening the summary of a payment already confirmed.
    if (name === FlowEvents.Back) this.endFlow();
  }

  /** Back finds the ticks again; whoever cancels starts afresh. */
  private giveUp(): void {
    this.facade.choice.clear();
    this.goBack(steps.billPaymentDashboard);
  }
}
