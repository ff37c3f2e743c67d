import { Card, CardEnums } from '#api/records/credit-cards/card';
import { CardDetail } from '#api/records/credit-cards/card-details';
import { isSameCard } from '#shared/cards/card';
import { statusOfCard } from '#shared/cards/card-status';

/** A customer who uses more primary credit cards than this gets no further one. */
const MOST_CARDS = 3;

export const NO_INSURANCE = 'NO_SHELTRA';

export const isPrimary = ({ cardTypePrimary }: Card): boolean => cardTypePrimary === 'P';

/** The list of the credit family also holds supplementary and prepaid cards. */
export const isListed = (card: Card): boolean => isPrimary(card) && !card.isPrepaid && !!card.balance;

const isInUse = (card: Card): boolean => card.status !== CardEnums.Status.CLOSED && statusOfCard(card) !== 'closed';

export const hasTooManyCards = (cards: readonly Card[]): boolean =>
  cards.filter((card) => isListed(card) && isInUse(card)).length > MOST_CARDS;

export const findAgain = (card: Card | undefined, cards: readonly Card[]): Card | undefined =>
  cards.find((other) => isSameCard(other, card));

/** A link without a card brings an empty text, which is not card 0. */
export const cardIdIn = (named: unknown): number | undefined => (/^\d+$/.test(`${named}`) ? Number(named) : undefined);

export function isBlockedCard(card: Card): boolean {
  const status = statusOfCard(card);
  return status === 'bankBlocked' || status === 'closed';
}

/** How far behind the payments are, if at all. */
export function isBlockedForDelinquentCustomer({ delinquentCode }: Card): 'low' | 'high' | undefined {
  if (!delinquentCode || delinquentCode === '0') return undefined;
  return delinquentCode === '1' ? 'low' : 'high';
}

/** The key of the card's insurance; none without one. */
export function insuranceOf(details: CardDetail | undefined): string | undefined {
  const status = details?.sheltraSubscriptionStatus;
  return status && status !== NO_INSURANCE ? status : undefined;
}
