/*
 * Turns the events of the code pages into navigation, with one flow for registering and one for
 * managing. A step's handler carries the step's name followed by Process, and an event name that
 * it doesn't test for has no effect. The text for the result page travels as a key in the data
 * given to goForward, which lets both flows share that page.
 */
import { type FlowEvent, FlowEvents } from '#core/flows/flow-events';
import { FlowOf } from '#core/flows/flow-of';
import { MenuOptionIds } from '#shared/menu/menu-option-ids';
import { OfferedFlow } from '#shared/menu/offered-flow';

import { eservicePelixManage, eservicePelixRegister } from '../e-services.flow-names';
import { eServicesMenuOptions } from '../e-services.options';

const { Pelix } = MenuOptionIds.Settings.Panel2.E_services.Services;
const REGISTERED = 'private.e_service_pelix.success.registered';
const DELETED = 'private.e_service_pelix.success.deleted';

@FlowOf(eservicePelixRegister)
export class EservicePelixRegisterFlow extends OfferedFlow {
  protected readonly option = [eServicesMenuOptions, Pelix] as const;

  registerProcess({ name }: FlowEvent): void {
    if (name === FlowEvents.Success) this.goForward(name, { message: REGISTERED });
    if (name === FlowEvents.Back) this.endFlow();
  }

  successProcess({ name }: FlowEvent): void {
    if (name === FlowEvents.Back) this.endFlow();
  }
}

@FlowOf(eservicePelixManage)
export class EservicePelixManageFlow extends OfferedFlow {
  protected readonly option = [eServicesMenuOptions, Pelix] as const;

  activeQrProcess({ name }: FlowEvent): void {
    if (name === FlowEvents.Success) this.goForward(name, { message: DELETED });
    if (name === eservicePelixManage.steps.succesPrimary) this.goForward(name);
    // Adding codes is left to the registration flow, opened from here by its flow name.
    if (name === eservicePelixRegister.flowName) this.openFlow(eservicePelixRegister);
    if (name === FlowEvents.Back || name === FlowEvents.Cancel) this.endFlow();
  }

  successProcess({ name }: FlowEvent): void {
    if (name === FlowEvents.Back) this.endFlow();
  }

  /**
   * Handled like the success step, so a change to successProcess changes this step too.
   */
  succesPrimaryProcess(event: FlowEvent): void {
    this.successProcess(event);
  }
}
