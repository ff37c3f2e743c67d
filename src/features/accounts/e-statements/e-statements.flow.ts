/*
 * Steers the statements flow: an event with the name of the step goes forward to it, and Back ends
 * the flow.
 */
import { FlowBase } from '#core/flows/flow-base';
import { type FlowEvent, FlowEvents } from '#core/flows/flow-events';
import { FlowOf } from '#core/flows/flow-of';

import { privateEStatements } from './e-statements.flow-names';

@FlowOf(privateEStatements)
export class PrivateEStatementsFlow extends FlowBase {
  eStatementsProcess({ name }: FlowEvent): void {
    if (name === privateEStatements.steps.eStatements) this.goForward(name);
    if (name === FlowEvents.Back) this.endFlow();
  }
}
