/*
 * Decides which step follows which when gold is collected: apply, confirm, success. Each step has
 * a method that gets its events and does nothing for names it doesn't know.
 */
import { inject } from '@angular/core';

import { FLOW_NOOP, type FlowAnswer, FlowBase } from '#core/flows/flow-base';
import { type FlowEvent, FlowEvents } from '#core/flows/flow-events';
import { FlowOf } from '#core/flows/flow-of';

import { privateCollectGold } from '../gold.flow-names';
import { CollectGoldFacade } from './collect-gold.facade';

const { events, steps } = privateCollectGold;

@FlowOf(privateCollectGold)
export class PrivateCollectGoldFlow extends FlowBase {
  private readonly facade = inject(CollectGoldFacade);

  override start(): Promise<FlowAnswer> {
    // The facade is provided in root and outlives the flow, so choices and fee of an earlier run
    // are cleared before the first page reads them.
    this.facade.reset();
    return Promise.resolve(FLOW_NOOP);
  }

  applyProcess({ name }: FlowEvent): void {
    if (name === steps.confirm) this.goForward(name);
    if (name === FlowEvents.Back) this.endFlow();
  }

  confirmProcess({ name }: FlowEvent): void {
    if (name === steps.success) this.goForward(name);
    if (name === FlowEvents.Back) this.goBack(steps.apply);
  }

  /**
   * Back ends the flow just as done does, so a confirmed collection doesn't lead back to the
   * confirm step.
   */
  successProcess({ name }: FlowEvent): void {
    if (name === events.done || name === FlowEvents.Back) this.endFlow();
  }
}
