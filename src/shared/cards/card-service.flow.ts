import { FLOW_NOOP, FLOW_REFUSED, type FlowAnswer, FlowBase } from '#core/flows/flow-base';
import type { FlowData, FlowEvent } from '#core/flows/flow-events';

import { CARD_MOVED } from './card-load';
import type { CardServiceFacade, CardServiceState } from './card-service.facade';

/**
 * The base of a flow that needs a card. However it ends, the card and its secrets are forgotten. It hands back `toList`
 * where the list of cards is to show in place of the card's page.
 */
export abstract class CardServiceFlow extends FlowBase {
  protected abstract readonly facade: CardServiceFacade<CardServiceState>;

  override async start(_data: FlowData): Promise<FlowAnswer> {
    return this.facade.hasCard ? FLOW_NOOP : FLOW_REFUSED;
  }

  override processEvent(event: FlowEvent): Promise<unknown> {
    if (event.name !== CARD_MOVED) return super.processEvent(event);
    return Promise.resolve(this.endFlow({ toList: true }));
  }

  override async finish(): Promise<FlowAnswer> {
    this.cancel();
    return FLOW_NOOP;
  }

  override cancel(): void {
    this.facade.reset();
  }
}
