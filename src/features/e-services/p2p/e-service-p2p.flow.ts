import { inject } from '@angular/core';

import { FLOW_NOOP, type FlowAnswer, FlowBase } from '#core/flows/flow-base';
import { type FlowEvent, FlowEvents } from '#core/flows/flow-events';
import { FlowOf } from '#core/flows/flow-of';

import { EServiceP2PFacade } from './e-service-p2p.facade';
import { manage, register } from './e-service-p2p.flow-names';

const { events, steps } = register;

@FlowOf(register)
export class EServiceP2pRegisterFlow extends FlowBase {
  private readonly facade = inject(EServiceP2PFacade);

  override async start(): Promise<FlowAnswer> {
    this.facade.reset();
    return FLOW_NOOP;
  }

  registerP2pMainProcess({ name }: FlowEvent): void {
    if (name === steps.registerP2pMain) void this.startStep(name);
    if (name === steps.reviewP2p) this.goForward(name);
    if (name === FlowEvents.Back) this.endFlow();
  }

  reviewP2pProcess({ name }: FlowEvent): void {
    if (name === steps.registerP2pMain || name === FlowEvents.Back) this.goBack(steps.registerP2pMain);
    if (name === steps.success) this.goForward(name);
    if (name === FlowEvents.Cancel) this.endFlow();
  }

  successProcess({ name }: FlowEvent): void {
    if (name === events.done || name === FlowEvents.Back) this.endFlow();
  }
}

@FlowOf(manage)
export class EServiceP2pManageFlow extends FlowBase {
  manageDetailsProcess({ name }: FlowEvent): void {
    if (name === manage.events.details) this.goForward(manage.steps.details);
    if (name === FlowEvents.Next) this.goForward(manage.steps.success);
    if (name === FlowEvents.Back) this.endFlow();
  }

  manageSuccessProcess({ name }: FlowEvent): void {
    if (name === FlowEvents.Back) this.endFlow();
  }
}
