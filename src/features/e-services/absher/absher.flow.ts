/*
 * Steers the two Absher flows. In the activation, Next or Confirm leads from the first page to the
 * success page, where each handled event ends the flow. The management flow has a single handler,
 * which ends it on Back or Cancel.
 */
import { FlowBase } from '#core/flows/flow-base';
import { type FlowEvent, FlowEvents } from '#core/flows/flow-events';
import { FlowOf } from '#core/flows/flow-of';
import { MenuOptionIds } from '#shared/menu/menu-option-ids';
import { OfferedFlow } from '#shared/menu/offered-flow';

import { eServiceAbsherAcivation, eServiceAbsherManagement } from '../e-services.flow-names';
import { eServicesMenuOptions } from '../e-services.options';

const { Absher } = MenuOptionIds.Settings.Panel2.E_services.Services;
const { Back, Cancel, Confirm, Next, Success } = FlowEvents;

@FlowOf(eServiceAbsherAcivation)
export class EServiceAbsherAcivationFlow extends OfferedFlow {
  protected readonly option = [eServicesMenuOptions, Absher] as const;

  /**
   * The activation page names Next as the outcome of its action, so the request comes before the
   * success page.
   */
  activationProcess({ name }: FlowEvent): void {
    if (name === Next || name === Confirm) this.goForward(eServiceAbsherAcivation.steps.absherSuccess);
    if (name === Back || name === Cancel) this.endFlow();
  }

  /**
   * The success page sends Success; the other three names end the flow in the same way.
   */
  successProcess({ name }: FlowEvent): void {
    if (name === Next || name === Back || name === Success || name === Cancel) this.endFlow();
  }
}

@FlowOf(eServiceAbsherManagement)
export class EServiceAbsherManagementFlow extends FlowBase {
  viewProcess({ name }: FlowEvent): void {
    if (name === Back || name === Cancel) this.endFlow();
  }
}
