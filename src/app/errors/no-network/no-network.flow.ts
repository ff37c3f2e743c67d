import { Flow, FlowBase } from '#core/flows/flow-base';
import { type FlowEvent, FlowEvents } from '#core/flows/flow-events';

import { noNetworkError } from './no-network.flow-names';

const { flowName, steps } = noNetworkError;

/** Lies above whatever the customer was doing until there is a connection again. */
@Flow({ driver: 'router', name: flowName, steps: [{ name: steps.nonetwork }] })
export class NoNetworkErrorFlow extends FlowBase {
  nonetworkProcess({ name }: FlowEvent): void {
    if (name === FlowEvents.Back) void this.flowManager.finishFlow(this);
  }
}
