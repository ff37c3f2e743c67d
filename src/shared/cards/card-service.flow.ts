import { FLOW_NOOP, FLOW_REFUSED, type FlowAnswer, FlowBase } from '#core/flows/flow-base';
import type { FlowData } from '#core/flows/flow-events';
import type { CardServiceFacade, CardServiceState } from '#shared/cards/card-service.facade';

/** The base of a flow that needs a card. However it ends, the card and its secrets are forgotten. */
export abstract class CardServiceFlow extends FlowBase {
  protected abstract readonly facade: CardServiceFacade<CardServiceState>;

  override async start(_data: FlowData): Promise<FlowAnswer> {
    return this.facade.hasCard ? FLOW_NOOP : FLOW_REFUSED;
  }

  override async finish(): Promise<FlowAnswer> {
    this.cancel();
    return FLOW_NOOP;
  }

  override cancel(): void {
    this.facade.reset();
  }
}
