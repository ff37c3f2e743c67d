import { inject } from '@angular/core';

import { ActiveFlow } from '#core/flows/active-flow';

import type { DetailRow } from '../rows/detail-rows.component';
import { cardNumber } from '../wording/account-number';
import { type AnyCard, kindTextOf, numberOf } from './card';

/** For a field of a screen: reports an event by its name. */
export function eventSender(): (name: string) => void {
  const activeFlow = inject(ActiveFlow);
  return (name) => activeFlow.sendEvent({ name });
}

/** The row that says which card is meant. */
export const cardRow = (card: AnyCard): DetailRow => ({
  id: 'card',
  label: kindTextOf(card),
  value: cardNumber(numberOf(card)),
});
