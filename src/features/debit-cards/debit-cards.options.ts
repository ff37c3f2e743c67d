/*
 * Declares which card actions the menu can offer, the codes they depend on, and what has to happen
 * first when a card is not ready. The tables tie a text and an id to a code under the common
 * account code, and flows and facades look an option up by that id. Many ids are flow names, so
 * the menu and the flows share one name. `obstacleOf` works apart from the tables, from the card's
 * status alone.
 */
import { privateMuraRewards } from '#features/rewards/rewards.flow-names';
import type { AnyCard } from '#shared/cards/card';
import { type CardStatus, statusOfCard } from '#shared/cards/card-status';
import { menuOption } from '#shared/menu/menu-option';
import { MenuOptionIds } from '#shared/menu/menu-option-ids';
import { optionTable } from '#shared/menu/option-table';

import {
  activateCardsManagement,
  cardDeliveryManagement,
  type CardServiceName,
  prepaidCardTopUpManagement,
  privateFreezeCard,
  privateNewDebitCard,
  stopReissueCardManagement,
} from './debit-cards.flow-names';

const { CardLimit, NewCard, Pin, ViewCard, ViewDetails } = MenuOptionIds.Accounts.Cards;

/**
 * The parent code that the options in all the tables here hang under.
 */
const ACCOUNTS = 'FUNC_LM_RACCT';

/**
 * Blocking or reissuing is written out with `menuOption` because either of two roles is enough,
 * while a table row carries a single code. Rows without a text serve as permission checks:
 * `CardsFacade` asks for `ViewCard.ViewPrepaid` before it opens a linked card.
 */
export const debitCardMenuOptions = [
  ...optionTable(
    [ACCOUNTS],
    [['private.debitCard.common.buttons.newCard', privateNewDebitCard.flowName, 'FUNC_LM_NEW_ACCOUNT_CARD']],
  ),
  menuOption({
    text: 'private.debitCard.newCardItem.buttons.blockOrReissue',
    id: stopReissueCardManagement.flowName,
    hasAnyRoles: ['FUNC_LM_SATM', 'FUNC_LM_REPLACEATM'],
    parentHasRoles: [ACCOUNTS],
  }),
  ...optionTable(
    [ACCOUNTS],
    [
      [
        'private.debitCard.newCardItem.buttons.activate_card',
        activateCardsManagement.flowName,
        'FUNC_LM_ACTIVATE_PREPAID',
      ],
      ['private.debitCard.cardHubDetails.labels.viewPIN', Pin.ViewDebitPin, 'FUNC_LM_VIEW_DEBIT_PIN'],
      ['private.debitCard.cardHubDetails.labels.viewPIN', Pin.ViewPrepaidPin, 'FUNC_LM_VIEW_PREPAID_PIN'],
      ['private.debitCard.cardHubDetails.labels.changePIN', Pin.ChangeDebitPin, 'FUNC_LM_CHANGE_DEBIT_PIN'],
      ['private.debitCard.cardHubDetails.labels.changePIN', Pin.ChangePrepaidPin, 'FUNC_LM_CHANGE_PREPAID_PIN'],
      ['', ViewCard.ViewDebit, 'FUNC_LM_VIEW_DEBIT_CARDS'],
      ['', ViewCard.ViewPrepaid, 'FUNC_LM_VIEW_PREPAID_CARDS'],
      ['private.debitCard.newCardItem.buttons.topUp', prepaidCardTopUpManagement.flowName, 'FUNC_LM_PREPAID_TOP_UP'],
      ['', ViewDetails.ViewPrepaidDetails, 'FUNC_LM_VIEW_PREPAID_DETAILS'],
      ['', ViewDetails.ViewDebitDetails, 'FUNC_LM_VIEW_DEBIT_DETAILS'],
    ],
  ),
];

/**
 * Both kinds carry the same code, so that code cannot offer one without the other.
 */
export const newCardMenuOptions = optionTable(
  [ACCOUNTS],
  [
    ['private.debitCard.newCardHub.labels.prepaidCard', NewCard.NewCardType.NewPrepaid, 'FUNC_LM_NEW_ACCOUNT_CARD'],
    ['private.debitCard.newCardHub.labels.debitCard', NewCard.NewCardType.NewDebit, 'FUNC_LM_NEW_ACCOUNT_CARD'],
  ],
);

/**
 * The ids are flow names, and the one for rewards comes from another feature.
 */
export const cardManageMenuOptions = optionTable(
  [ACCOUNTS],
  [
    ['private.debitCard.cardDetailActions.title.rewards', privateMuraRewards.flowName, 'FUNC_LM_REWARDS'],
    ['private.debitCard.cardDetailActions.title.cardDelivery', cardDeliveryManagement.flowName, 'FUNC_LM_CVCR'],
  ],
);

/** The bank has no codes of their own for these. */
export const cardLimitMenuOptions = optionTable(
  [ACCOUNTS],
  [
    ['', CardLimit.DebitCardLimitPos, ''],
    ['', CardLimit.DebitCardEcomerce, ''],
    ['', CardLimit.DebitCardLimitEcomerce, ''],
  ],
);

/** What stands in the way of a service: the row says so, and a tap leads to the service that removes it. */
export interface CardObstacle {
  /**
   * A translation key, not the text itself.
   */
  readonly description: string;
  /**
   * Limited to flows that work on one card, because the tap has to lead to a service for this very
   * card.
   */
  readonly service: CardServiceName;
}

/**
 * A status without an entry means no obstacle. A frozen card gives `private.cards.unfreezeFirst`
 * and `cardFreeze`; a card without a status counts as active, finds no entry and gives undefined.
 */
const obstacles: Partial<Record<CardStatus, CardObstacle>> = {
  frozen: { description: 'private.cards.unfreezeFirst', service: privateFreezeCard.flowName },
  inactive: { description: 'private.cards.activateFirst', service: activateCardsManagement.flowName },
};

/** For services that the bank only carries out for a card in use. */
export const obstacleOf = (card: AnyCard): CardObstacle | undefined => obstacles[statusOfCard(card) ?? 'active'];
