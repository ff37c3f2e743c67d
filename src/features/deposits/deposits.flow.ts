/*
 * Ends either deposit flow when its single page sends Back; other events are ignored. Each handler
 * bears the name of its step with `Process` added.
 */
import { FlowBase } from '#core/flows/flow-base';
import { type FlowEvent, FlowEvents } from '#core/flows/flow-events';
import { FlowOf } from '#core/flows/flow-of';

import { beneva, timeDeposit } from './deposits.flow-names';

@FlowOf(timeDeposit)
export class TimeDepositFlow extends FlowBase {
  timeDepositAccountsProcess({ name }: FlowEvent): void {
    if (name === FlowEvents.Back) this.endFlow();
  }
}

@FlowOf(beneva)
export class BenevaFlow extends FlowBase {
  benevaAccountsProcess({ name }: FlowEvent): void {
    if (name === FlowEvents.Back) this.endFlow();
  }
}
