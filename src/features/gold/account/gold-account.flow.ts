import { FlowOf } from '#core/flows/flow-of';
import { privateGoldAccount, privateBuyGold, sellGold, privateCollectGold } from '../gold.flow-names';
import { FlowBase } from '#core/flows/flow-base';
import { type FlowEvent, FlowEvents } from '#core/flows/flow-events';

@FlowOf(privateGoldAccount)
export class PrivateGoldAccountFlow extends FlowBase {
  dashboardProcess({ name }: FlowEvent): void {
    const next = [privateBuyGold, sellGold, privateCollectGold].find(({ flowName }) => flowName === name);
    if (next) this.openFlow(next);
    if (name === FlowEvents.Back) this.endFlow();
  }
}
