/*
 * Leads through the IPS pages, with one handler for each step, named after the step's value.
 * Registration is a form and a result; managing starts from a list, to which its result returns
 * and from which a registration can be opened.
 */
import { type FlowEvent, FlowEvents } from '#core/flows/flow-events';
import { FlowOf } from '#core/flows/flow-of';
import { MenuOptionIds } from '#shared/menu/menu-option-ids';
import { OfferedFlow } from '#shared/menu/offered-flow';

import { E_SERVICE_IPS_FLOWS } from '../e-services.flow-names';
import { eServicesMenuOptions } from '../e-services.options';

const { Ips } = MenuOptionIds.Settings.Panel2.E_services.Services;
const { registration, manage } = E_SERVICE_IPS_FLOWS;

@FlowOf(registration)
export class EServiceIpsRegistrationFlow extends OfferedFlow {
  protected readonly option = [eServicesMenuOptions, Ips] as const;

  registerProcess({ name }: FlowEvent): void {
    if (name === FlowEvents.Next) this.goBack(registration.steps.ipsSuccess);
    if (name === FlowEvents.Back) this.endFlow();
  }

  /**
   * Back ends the flow as Success does, so the form does not come up again after a registration.
   */
  successProcess({ name }: FlowEvent): void {
    if (name === FlowEvents.Success || name === FlowEvents.Back) this.endFlow();
  }
}

@FlowOf(manage)
export class EServiceIpsManageFlow extends OfferedFlow {
  protected readonly option = [eServicesMenuOptions, Ips] as const;

  listProcess({ name }: FlowEvent): void {
    if (name === FlowEvents.Next) this.goBack(manage.steps.ipsSuccess);
    if (name === FlowEvents.Success) this.goBack(manage.steps.ipsList);
    // The event name is the flow's own name, 'registration', as in the hub.
    if (name === registration.flowName) this.openFlow(registration);
    if (name === FlowEvents.Back) this.endFlow();
  }

  successProcess({ name }: FlowEvent): void {
    if (name === FlowEvents.Success || name === FlowEvents.Back) this.goBack(manage.steps.ipsList);
  }
}
