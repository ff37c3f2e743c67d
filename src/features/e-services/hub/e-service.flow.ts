import { type FlowEvent, FlowEvents, isOwnEvent, Transition } from '#core/flows/flow-events';
import { FlowOf } from '#core/flows/flow-of';
import { privateSettingsDashboard } from '#features/settings/settings.flow-names';
import { FullLoginFlow } from '#shared/session/full-login-flow';

import { privateEservice } from '../e-services.flow-names';
import { eServices } from './e-services';

const flowNames = Object.values(eServices).flatMap(({ registration, management }) => [
  registration.flowName,
  management.flowName,
]);

@FlowOf(privateEservice)
export class PrivateEserviceFlow extends FullLoginFlow {
  managerProcess({ name }: FlowEvent): void {
    if (name === FlowEvents.Back) this.endFlow();
    else if (flowNames.includes(name)) this.openFlow({ flowName: name });
    else if (isOwnEvent(name)) this.handOver(privateSettingsDashboard.steps.comingSoonFeature, Transition.Back);
  }
}
