/*
 * Moves between the register and success steps of the SIMAH registration and ends the flow on Back
 * from either.
 */
import { type FlowEvent, FlowEvents } from '#core/flows/flow-events';
import { FlowOf } from '#core/flows/flow-of';
import { MenuOptionIds } from '#shared/menu/menu-option-ids';
import { OfferedFlow } from '#shared/menu/offered-flow';

import { E_SERVICE_SIMAH_FLOWS } from '../e-services.flow-names';
import { eServicesMenuOptions } from '../e-services.options';

const { Simah } = MenuOptionIds.Settings.Panel2.E_services.Services;
const { flowName, steps } = E_SERVICE_SIMAH_FLOWS;

@FlowOf(E_SERVICE_SIMAH_FLOWS)
export class EServiceSimahFlow extends OfferedFlow {
  protected readonly option = [eServicesMenuOptions, Simah] as const;

  registerProcess({ name }: FlowEvent): void {
    // A finished registration is announced by the flow's own name here, not by Success.
    if (name === flowName) this.goForward(steps.success);
    if (name === FlowEvents.Back) this.endFlow();
  }

  successProcess({ name }: FlowEvent): void {
    // The same name means the opposite direction on this step: back to the register page.
    if (name === flowName) this.goBack(steps.register);
    if (name === FlowEvents.Back) this.endFlow();
  }
}
