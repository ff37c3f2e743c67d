/*
 * Ends the telephone numbers flow on Back or Cancel; an event of another name changes nothing
 * here.
 */
import { FlowBase } from '#core/flows/flow-base';
import { type FlowEvent, FlowEvents } from '#core/flows/flow-events';
import { FlowOf } from '#core/flows/flow-of';

import { privateCallUs } from '../settings.flow-names';

@FlowOf(privateCallUs)
export class PrivateCallUsFlow extends FlowBase {
  callUsProcess({ name }: FlowEvent): void {
    if (name === FlowEvents.Back || name === FlowEvents.Cancel) this.endFlow();
  }
}
