import { inject } from '@angular/core';

import { ActiveFlow } from '#core/flows/active-flow';
import { type AnyCard, kindTextOf, numberOf } from '#shared/cards/card';
import type { DetailRow } from '#shared/rows/detail-rows.component';
import { cardNumber } from '#shared/wording/account-number';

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
