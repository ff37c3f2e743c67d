/*
 * Works out which services the manage page offers for a card. Blocks take rows away, whereas
 * arrears or an obstacle leave a row visible but disabled.
 */
import { Card } from '#api/records/credit-cards/card';
import type { EventOf } from '#core/flows/journey';
import { type CardObstacle, obstacleOf } from '#features/debit-cards/debit-cards.options';
import { isBankTriggeredBlockedCard } from '#shared/cards/card-status';
import type { MenuRow } from '#shared/menu/menu-list.component';

import { isBlockedCard, isBlockedForDelinquentCustomer } from '../card-rules';
import { privateCreditCards } from '../credit-cards.flow-names';

const { events } = privateCreditCards;

const lostWhenBlocked: readonly string[] = [
  events.cardLimit,
  events.cardLimitSupplementary,
  events.cashAdvance,
  events.insurance,
  events.cardDelivery,
  events.phoneNumber,
  events.phoneNumberSc,
];
/**
 * Unlike the list above, this one names what stays: an option added to the menu disappears under a
 * block by the bank unless it is listed here. Statements, for example, are missing from both
 * lists, so they outlast an ordinary block but not one by the bank.
 */
const keptWhenBlockedByBank: readonly string[] = [
  events.travelNotice,
  events.installmentPlans,
  events.scheduledPayment,
];
/**
 * Just one of the lists is read, so `high` has to repeat what `low` closes. With `low` arrears,
 * installment plans stay open.
 */
const disabledInArrears: Record<'low' | 'high', readonly string[]> = {
  low: [events.cardLimit, events.cashAdvance],
  high: [events.cardLimit, events.cashAdvance, events.installmentPlans],
};

export interface ManageRow extends MenuRow<EventOf<typeof privateCreditCards>> {
  /** Why the card can't have it yet, beside the arrears. */
  readonly obstacle?: CardObstacle;
}

/** What blocks and arrears leave of the options that the customer's roles allow. */
export function manageOptionsOf(card: Card, allowed: readonly ManageRow[]): ManageRow[] {
  const arrears = isBlockedForDelinquentCustomer(card);
  return allowed
    .filter(({ id }) => !isBlockedCard(card) || !lostWhenBlocked.includes(id))
    .filter(({ id }) => !isBankTriggeredBlockedCard(card) || keptWhenBlockedByBank.includes(id))
    .map((option) => {
      // Only a cash advance is checked for an obstacle, which disables the row whatever the
      // arrears.
      const obstacle = option.id === events.cashAdvance ? obstacleOf(card) : undefined;
      return {
        ...option,
        obstacle,
        isDisabled: !!obstacle || (!!arrears && disabledInArrears[arrears].includes(option.id)),
      };
    });
}
