import { CustomerFacade } from '../session/customer-facade';
import type { AnyCard } from './card';

export class CardServiceState {
  card?: AnyCard;
}

/** The base of a facade that works on the one card which was handed to it. */
export abstract class CardServiceFacade<State extends CardServiceState> extends CustomerFacade<State> {
  get hasCard(): boolean {
    return !!this.state.card;
  }

  /** Its flow does not start without one. A page reads it once: it is gone when the flow ends. */
  get selectedCard(): NonNullable<State['card']> {
    return this.state.card as NonNullable<State['card']>;
  }

  /** Nothing of the card before is left. */
  select(card: AnyCard): void {
    this.reset();
    this.state.card = card;
  }
}
