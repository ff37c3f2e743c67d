/*
 * Leads from details through summary to success. Pages send events, and the method named after the
 * current step decides where to go; names it doesn't handle have no effect.
 */
import { inject } from '@angular/core';

import { FLOW_NOOP, type FlowAnswer, FlowBase } from '#core/flows/flow-base';
import { type FlowEvent, FlowEvents } from '#core/flows/flow-events';
import { FlowOf } from '#core/flows/flow-of';

import { ChequeBookFacade } from './cheque-book.facade';
import { privateChequeBook } from './cheque-book.flow-names';

const { events, steps } = privateChequeBook;

@FlowOf(privateChequeBook)
export class PrivateChequeBookFlow extends FlowBase {
  private readonly facade = inject(ChequeBookFacade);

  override async start(): Promise<FlowAnswer> {
    // Only starting resets the facade, so going back from the summary keeps what was chosen.
    this.facade.reset();
    return FLOW_NOOP;
  }

  detailsProcess({ name }: FlowEvent): void {
    if (name === steps.summary) this.goForward(name);
    if (name === FlowEvents.Cancel || name === FlowEvents.Back) this.endFlow();
  }

  summaryProcess({ name }: FlowEvent): void {
    if (name === steps.success) this.goForward(name);
    if (name === FlowEvents.Back) this.goBack(steps.details);
    if (name === FlowEvents.Cancel) this.endFlow();
  }

  successProcess({ name }: FlowEvent): void {
    // Back ends the flow here too, rather than returning to an order already placed.
    if (name === events.done || name === FlowEvents.Back) this.endFlow();
  }
}
