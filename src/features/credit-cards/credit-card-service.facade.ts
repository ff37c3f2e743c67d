/*
 * Narrows the type of the inherited `card` to a credit card.
 */
import { Card } from '#api/records/credit-cards/card';
import { CardServiceState } from '#shared/cards/card-service.facade';

export class CreditCardServiceState extends CardServiceState {
  /**
   * `declare` creates no field, so the inherited value is not overwritten.
   */
  declare card?: Card;
}
