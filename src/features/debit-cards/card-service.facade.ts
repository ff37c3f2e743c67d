import type { AnyCard } from '#shared/cards/card';
import { CustomerFacade } from '#shared/session/customer-facade';

export class CardServiceState {
  card?: AnyCard;
}

/** The base of a facade that works on the one card which was handed to it. */
export abstract class CardServiceFacade<State extends CardServiceState> extends CustomerFacade<State> {
  get hasCard(): boolean {
    return !!this.state.card;
  }

  /** Its flow does not start without one. A page reads it once: it is gone when the flow ends. */
  get selectedCard(): AnyCard {
    return this.state.card as AnyCard;
  }

  /** Nothing of the card before is left. */
  select(card: AnyCard): void {
    this.reset();
    this.state.card = card;
  }
}
