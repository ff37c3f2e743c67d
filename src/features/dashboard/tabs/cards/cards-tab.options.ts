import { privateActivateDebitCard } from '#features/debit-cards/debit-cards.flow-names';
import { menuOption } from '#shared/menu/menu-option';

/** The rows of the tab: each id is an event of the dashboard flow. */
export const cardsTabOptions = [
  menuOption({ id: privateActivateDebitCard.flowName, icon: 'card', text: 'private.dashboard.cards.debit' }),
];
