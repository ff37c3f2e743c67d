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
    switch (name) {
      case steps.summary:
        return void this.startStep(name, { extras: { transition: Transition.Forward } });
      case FlowEvents.Cancel:
        return this.leave();
    }
  }

  summaryProcess({ name }: FlowEvent): void {
    switch (name) {
      case steps.success:
        return void this.startStep(name, { extras: { transition: Transition.Forward } });
      case FlowEvents.Back:
        return void this.startStep(steps.details, { extras: { transition: Transition.Back } });
      case FlowEvents.Cancel:
        return this.leave();
    }
  }

  successProcess({ name }: FlowEvent): void {
    if (name === events.done) this.leave();
  }

  private leave(): void {
    void this.flowManager.finishFlow(this, {}, { transition: Transition.Back });
  }
}
