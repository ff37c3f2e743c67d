import { privateCollectGold } from '../gold.flow-names';
import { FlowOf } from '#core/flows/flow-of';
import { FlowBase, type FlowAnswer, FLOW_NOOP } from '#core/flows/flow-base';
import { inject } from '@angular/core';
import { CollectGoldFacade } from './collect-gold.facade';
import { type FlowEvent, FlowEvents } from '#core/flows/flow-events';

const { events, steps } = privateCollectGold;

@FlowOf(privateCollectGold)
export class PrivateCollectGoldFlow extends FlowBase {
  private readonly facade = inject(CollectGoldFacade);

  override start(): Promise<FlowAnswer> {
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

  successProcess({ name }: FlowEvent): void {
    if (name === events.done) this.endFlow();
  }
}
