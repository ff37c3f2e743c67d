/*
 * Steers the two token journeys: activation goes from register through activation to success, and
 * modification from the status page to success or over into activation. Pages send events, and the
 * method named after the current step decides what follows. Both flows share a base that clears
 * the facade at the start and ends the flow from the success step.
 */
import { inject } from '@angular/core';

import type { FlowAnswer } from '#core/flows/flow-base';
import { type FlowData, type FlowEvent, FlowEvents } from '#core/flows/flow-events';
import { FlowOf } from '#core/flows/flow-of';
import { MenuOptionIds } from '#shared/menu/menu-option-ids';
import { OfferedFlow } from '#shared/menu/offered-flow';

import { E_SERVICE_VELTRA_FLOWS } from '../e-services.flow-names';
import { eServicesMenuOptions } from '../e-services.options';
import { VeltraTokenFacade } from './veltra-token.facade';

const { VeltraToken } = MenuOptionIds.Settings.Panel2.E_services.Services;
const { activation, modification } = E_SERVICE_VELTRA_FLOWS;

abstract class TokenFlow extends OfferedFlow {
  protected readonly option = [eServicesMenuOptions, VeltraToken] as const;

  private readonly facade = inject(VeltraTokenFacade);

  /**
   * The reset comes before the first step, so no page sees the tokens or the registration code of
   * an earlier run. This also holds when activation is opened from the status page: the register
   * page loads the tokens afresh.
   */
  override start(data: FlowData): Promise<FlowAnswer> {
    this.facade.reset();
    return super.start(data);
  }

  /**
   * Back ends the flow like Success, because the work is done and there is no earlier step worth
   * returning to.
   */
  successProcess({ name }: FlowEvent): void {
    if (name === FlowEvents.Success || name === FlowEvents.Back) this.endFlow();
  }
}

@FlowOf(activation)
export class EServiceVeltraActivationFlow extends TokenFlow {
  registerProcess({ name }: FlowEvent): void {
    if (name === FlowEvents.Next) this.goForward(activation.steps.activation);
    if (name === FlowEvents.Back) this.endFlow();
  }

  activationProcess({ name }: FlowEvent): void {
    // Either event counts as a finished activation.
    if (name === FlowEvents.Next || name === FlowEvents.Confirm) this.goForward(activation.steps.success);
    if (name === FlowEvents.Back) this.goBack(activation.steps.register);
  }
}

@FlowOf(modification)
export class EServiceVeltraModificationFlow extends TokenFlow {
  statusProcess({ name }: FlowEvent): void {
    if (name === FlowEvents.Next) this.goBack(modification.steps.success);
    // Sent when Activate is chosen and after a successful change. The name is that of the flow,
    // not one of FlowEvents.
    if (name === activation.flowName) this.openFlow(activation, {}, { finish: true });
    if (name === FlowEvents.Back) this.endFlow();
  }
}
