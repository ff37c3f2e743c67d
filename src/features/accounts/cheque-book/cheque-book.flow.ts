import { inject } from '@angular/core';

import { Flow, FLOW_NOOP, type FlowAnswer, FlowBase } from '#core/flows/flow-base';
import { type FlowEvent, FlowEvents, Transition } from '#core/flows/flow-events';

import { ChequeBookFacade } from './cheque-book.facade';
import { privateChequeBook } from './cheque-book.flow-names';

const { events, flowName, steps } = privateChequeBook;

@Flow({ driver: 'router', name: flowName, steps: Object.values(steps).map((name) => ({ name })) })
export class PrivateChequeBookFlow extends FlowBase {
  private readonly facade = inject(ChequeBookFacade);

  override async start(): Promise<FlowAnswer> {
    this.facade.startOrder();
    return FLOW_NOOP;
  }

  detailsProcess({ name }: FlowEvent): void {
    if (name === steps.summary) void this.startStep(name, { extras: { transition: Transition.Forward } });
    if (name === FlowEvents.Cancel || name === FlowEvents.Back) this.leave();
  }

  summaryProcess({ name }: FlowEvent): void {
    if (name === steps.success) return void this.startStep(name, { extras: { transition: Transition.Forward } });
    // Who leaves while the bank is at work would not hear of the order, and order again.
    if (this.facade.isOrdering$.value) return;
    if (name === FlowEvents.Back) void this.startStep(steps.details, { extras: { transition: Transition.Back } });
    if (name === FlowEvents.Cancel) this.leave();
  }

  successProcess({ name }: FlowEvent): void {
    if (name === events.done || name === FlowEvents.Back) this.leave();
  }

  private leave(): void {
    void this.flowManager.finishFlow(this, {}, { transition: Transition.Back });
  }
}
