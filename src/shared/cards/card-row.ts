import type { DetailRow } from '../rows/detail-rows.component';
import { cardNumber } from '../wording/account-number';
import { type AnyCard, kindTextOf, numberOf, productOf } from './card';

/** The row of a review or a receipt that says which card is meant, by its product and its last digits. */
export function cardRow(card: AnyCard, label = 'components.cards.card'): DetailRow {
  const product = productOf(card);
  return {
    id: 'card',
    label,
    ...(product ? { value: product } : { valueKey: kindTextOf(card) }),
    note: cardNumber(numberOf(card)),
  };
}
