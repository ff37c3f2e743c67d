/*
 * Routes the events of the hub's one page: back ends the flow, the name of an e-service flow opens
 * that flow, and another own event leads to the coming-soon step of the settings. The list sends
 * the flow name itself as the event name, so no mapping is needed.
 */
import { type FlowEvent, FlowEvents, isOwnEvent, Transition } from '#core/flows/flow-events';
import { FlowOf } from '#core/flows/flow-of';
import { privateSettingsDashboard } from '#features/settings/settings.flow-names';
import { appSettingsOptions } from '#features/settings/settings.options';
import { OfferedFlow } from '#shared/menu/offered-flow';

import { privateEservice } from '../e-services.flow-names';
import { eServices } from './e-services';

/**
 * Simah's flow stands in twice, as it both registers and manages; includes does not mind.
 */
const flowNames = Object.values(eServices).flatMap(({ registration, management }) => [
  registration.flowName,
  management.flowName,
]);

@FlowOf(privateEservice)
export class PrivateEserviceFlow extends OfferedFlow {
  protected readonly option = [appSettingsOptions, privateEservice.flowName] as const;

  managerProcess({ name }: FlowEvent): void {
    if (name === FlowEvents.Back) this.endFlow();
    else if (flowNames.includes(name)) this.openFlow({ flowName: name });
    else if (isOwnEvent(name)) this.handOver(privateSettingsDashboard.steps.comingSoonFeature, Transition.Back);
  }
}
