import type { DetailRow } from '../rows/detail-rows.component';
import { cardNumber } from '../wording/account-number';
import { type AnyCard, kindTextOf, numberOf } from './card';

/** The row that says which card is meant. */
export const cardRow = (card: AnyCard): DetailRow => ({
  id: 'card',
  label: kindTextOf(card),
  value: cardNumber(numberOf(card)),
});
