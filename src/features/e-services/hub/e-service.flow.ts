import { FlowBase } from '#core/flows/flow-base';
import { type FlowEvent, FlowEvents, Transition } from '#core/flows/flow-events';
import { FlowOf } from '#core/flows/flow-of';

import { privateEservice } from '../e-services.flow-names';
import { eServices } from './e-services';

const flowNames = Object.values(eServices).flatMap(({ registration, management }) => [
  registration.flowName,
  management.flowName,
]);

@FlowOf(privateEservice)
export class PrivateEserviceFlow extends FlowBase {
  managerProcess({ name }: FlowEvent): void {
    if (name === FlowEvents.Back) this.endFlow();
    else if (flowNames.includes(name)) this.openFlow({ flowName: name });
    else void this.leaveForComingSoon();
  }

  private async leaveForComingSoon(): Promise<void> {
    const hasLeft = await this.flowManager.finishFlow(this, {}, { transition: Transition.Back });
    if (hasLeft) this.flowManager.sendEvent({ name: 'comingSoonFeature' });
  }
}
