/*
 * Ends the flow when the customer cancels or goes back, as its one page has no step before it.
 */
import { FlowBase } from '#core/flows/flow-base';
import { type FlowEvent, FlowEvents } from '#core/flows/flow-events';
import { FlowOf } from '#core/flows/flow-of';

import { privateWealthDashboard } from '../investments.flow-names';

@FlowOf(privateWealthDashboard)
export class PrivateWealthDashboardFlow extends FlowBase {
  addNewWealthAccountProcess({ name }: FlowEvent): void {
    if (name === FlowEvents.Cancel || name === FlowEvents.Back) this.endFlow();
  }
}
