/*
 * Decides where events lead within the takaful pages. Each handler is named after its step with
 * Process added, so renaming a step means renaming its handler too.
 */
import { FlowBase } from '#core/flows/flow-base';
import { type FlowEvent, FlowEvents } from '#core/flows/flow-events';
import { FlowOf } from '#core/flows/flow-of';

import { privateVeltraTakaful } from './takaful.flow-names';

const { steps } = privateVeltraTakaful;

@FlowOf(privateVeltraTakaful)
export class PrivateVeltraTakafulFlow extends FlowBase {
  /**
   * Back ends the flow here because this is its first page. Events with other names are ignored.
   */
  contractDetailsProcess({ name }: FlowEvent): void {
    if (name === steps.transactions || name === steps.statements) this.goForward(name);
    if (name === FlowEvents.Back) this.endFlow();
  }

  transactionsProcess({ name }: FlowEvent): void {
    if (name === FlowEvents.Back) this.goBack(steps.contractDetails);
  }

  /**
   * Back leads to the contract's details from here too, so the handler is shared.
   */
  statementsProcess(event: FlowEvent): void {
    this.transactionsProcess(event);
  }
}
