/*
 * Decides which actions a card offers by filtering one table of offers on status, kind of card and
 * enabled menu options. Table order is the order of the result. An action names either a service
 * to open or a step of the hub, and hubActions carries it out.
 */
import { type AnyCard, isDebit } from '#shared/cards/card';
import { canFreeze, canUnfreeze, type CardStatus, statusOfCard } from '#shared/cards/card-status';
import type { MenuRow } from '#shared/menu/menu-list.component';
import { MenuOptionIds } from '#shared/menu/menu-option-ids';

import { type CardServiceName, privateActivateDebitCard } from '../debit-cards.flow-names';

const { Pin, ViewDetails } = MenuOptionIds.Accounts.Cards;
const { steps } = privateActivateDebitCard;

/** Something that can be done with a card: a service that it is handed to, or a step of the hub. */
export interface CardAction extends MenuRow {
  readonly service?: CardServiceName;
  /**
   * Takes precedence over service when hubActions runs the action.
   */
  readonly step?: string;
  /** Its tile in the list has a button for it, too. */
  readonly isOnTile?: boolean;
}

interface Offer extends CardAction {
  readonly statuses: readonly CardStatus[];
  /**
   * Without this test, the offer suits debit and prepaid cards alike.
   */
  readonly isFor?: (card: AnyCard) => boolean;
  /** The menu option that must be on, for a debit and for a prepaid card. */
  readonly needs?: readonly [debit: string, prepaid: string];
}

/**
 * For services where one option governs both kinds of card; the tuple fits needs.
 */
const both = (option: string) => [option, option] as const;
/**
 * Decides between the two ways of changing a PIN: a step in the hub for these cards, the assignPin
 * service for the rest.
 */
const isPlasticDebit = (card: AnyCard) => isDebit(card) && !!card.isPlastic;

/**
 * Spread into two offers whose isFor tests are opposites, so a card never gets two rows with this
 * id.
 */
const changePin = {
  id: 'change-pin',
  text: 'private.debitCard.cardHubDetails.labels.changePIN',
  icon: 'password',
  statuses: ['active'],
  needs: [Pin.ChangeDebitPin, Pin.ChangePrepaidPin],
} as const;
/**
 * Has no statuses of its own because they differ by kind: a debit card can also be stopped while
 * inactive, a prepaid card cannot. The debit offer alone is on the tile.
 */
const stop = {
  id: 'stop',
  text: 'private.debitCard.newCardItem.buttons.blockOrReissue',
  icon: 'block',
  isDestructive: true,
  service: 'stopCard',
  needs: both('stopCard'),
} as const;

// prettier-ignore
const offers: readonly Offer[] = [
  { id: 'activate', text: 'private.debitCard.newCardItem.buttons.activate_card', icon: 'check-circle',
    service: 'activateCards', isOnTile: true, statuses: ['inactive'], needs: both('activateCards') },
  { id: 'unblock', text: 'private.debitCard.newCardItem.buttons.unblock_card', icon: 'lock-open',
    service: 'bankTriggeredBlock', isOnTile: true, statuses: ['bankBlocked'] },
  { id: 'reissue', text: 'private.debitCard.newCardItem.buttons.reissue_card', icon: 'refresh',
    service: 'reissueCard', isOnTile: true, statuses: ['closed'] },
  { id: 'top-up', text: 'private.debitCard.newCardItem.buttons.topUp', icon: 'plus', isFor: (card) => !isDebit(card),
    service: 'prepaidCardTopUp', isOnTile: true, statuses: ['active'], needs: both('prepaidCardTopUp') },
  { id: 'freeze', text: 'private.debitCard.newCardItem.buttons.freeze', icon: 'snowflake', isFor: canFreeze,
    service: 'cardFreeze', isOnTile: true, statuses: ['active', 'frozen'] },
  { id: 'unfreeze', text: 'private.debitCard.newCardItem.buttons.un_freeze', icon: 'sun', isFor: canUnfreeze,
    service: 'cardFreeze', isOnTile: true, statuses: ['active', 'frozen'] },
  { id: 'data', text: 'private.debitCard.cardHubDetails.labels.viewCardDetails', icon: 'card',
    service: 'viewCardDetails', statuses: ['active', 'frozen'],
    needs: [ViewDetails.ViewDebitDetails, ViewDetails.ViewPrepaidDetails] },
  { id: 'view-pin', text: 'private.debitCard.cardHubDetails.labels.viewPIN', icon: 'eye',
    service: 'viewPin', statuses: ['active'], needs: [Pin.ViewDebitPin, Pin.ViewPrepaidPin] },
  { ...changePin, step: steps.changePinRestriction, isFor: isPlasticDebit },
  { ...changePin, service: 'assignPin', isFor: (card) => !isPlasticDebit(card) },
  { id: 'limits', text: 'private.debitCard.cardLimit.header.title', icon: 'chart-bar',
    step: steps.limit, statuses: ['active'], isFor: isDebit },
  { id: 'link', text: 'private.debitCard.card_link.card_link_unlink', icon: 'link',
    step: steps.link, statuses: ['active'], isFor: isDebit },
  { id: 'travel', text: 'private.debitCard.cardDetailActions.title.travelNotice', icon: 'airplane',
    service: 'travelNotice', statuses: ['active'] },
  { id: 'delivery', text: 'private.debitCard.cardDetailActions.title.cardDelivery', icon: 'truck',
    service: 'cardDelivery', statuses: ['active'], isFor: (card) => !card.isPlastic, needs: both('cardDelivery') },
  { ...stop, isOnTile: true, statuses: ['active', 'frozen', 'inactive'], isFor: isDebit },
  { ...stop, statuses: ['active', 'frozen'], isFor: (card) => !isDebit(card) },
];

/** What a card offers, by its kind, its status and the menu options that are on. */
export function actionsOf(card: AnyCard, isOn: (option: string) => boolean): CardAction[] {
  const status = statusOfCard(card);
  // All four tests must pass, and a card without a status gets an empty list. With every option
  // on, an inactive debit card gets activate and stop, while an inactive prepaid card gets
  // activate alone. The index into needs is 0 for debit and 1 for prepaid. The results are the
  // shared table objects themselves, so callers must not change them.
  return offers.filter(
    ({ statuses, isFor, needs }) =>
      !!status &&
      statuses.includes(status) &&
      (isFor?.(card) ?? true) &&
      (!needs || isOn(needs[isDebit(card) ? 0 : 1])),
  );
}
