/*
 * Opens the buy, sell or collect flow when the dashboard sends an event with that flow's name.
 * Back ends the gold account flow, and other names have no effect.
 */
import { FlowBase } from '#core/flows/flow-base';
import { type FlowEvent, FlowEvents } from '#core/flows/flow-events';
import { FlowOf } from '#core/flows/flow-of';

import { privateBuyGold, privateCollectGold, privateGoldAccount, sellGold } from '../gold.flow-names';

@FlowOf(privateGoldAccount)
export class PrivateGoldAccountFlow extends FlowBase {
  dashboardProcess({ name }: FlowEvent): void {
    const next = [privateBuyGold, sellGold, privateCollectGold].find(({ flowName }) => flowName === name);
    if (next) this.openFlow(next);
    if (name === FlowEvents.Back) this.endFlow();
  }
}
