import { FlowBase } from '#core/flows/flow-base';
import { type FlowEvent, FlowEvents } from '#core/flows/flow-events';
import { FlowOf } from '#core/flows/flow-of';

import { noNetworkError } from './no-network.flow-names';

/** Lies above whatever the customer was doing until there is a connection again. */
@FlowOf(noNetworkError)
export class NoNetworkErrorFlow extends FlowBase {
  nonetworkProcess({ name }: FlowEvent): void {
    if (name === FlowEvents.Back) this.endFlow();
  }
}
