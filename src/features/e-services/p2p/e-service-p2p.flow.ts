import { inject } from '@angular/core';

import { type FlowAnswer, FlowBase } from '#core/flows/flow-base';
import { type FlowData, type FlowEvent, FlowEvents } from '#core/flows/flow-events';
import { FlowOf } from '#core/flows/flow-of';
import { MenuOptionIds } from '#shared/menu/menu-option-ids';
import { OfferedFlow } from '#shared/menu/offered-flow';

import { eServicesMenuOptions } from '../e-services.options';
import { EServiceP2PFacade } from './e-service-p2p.facade';
import { manage, register } from './e-service-p2p.flow-names';

const { P2p } = MenuOptionIds.Settings.Panel2.E_services.Services;
const { events, steps } = register;

@FlowOf(register)
export class EServiceP2pRegisterFlow extends OfferedFlow {
  protected readonly option = [eServicesMenuOptions, P2p] as const;

  private readonly facade = inject(EServiceP2PFacade);

  override start(data: FlowData): Promise<FlowAnswer> {
    this.facade.reset();
    return super.start(data);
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
