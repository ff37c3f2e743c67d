import { Card } from '#api/records/credit-cards/card';
import type { CardDetail } from '#api/records/credit-cards/card-details';
import { DebitCard } from '#api/records/debit-cards/card';

import { accountNumber, cardNumber } from '../wording/account-number';

/** A debit card, or one of the credit family: a credit or a prepaid card. Its class is its kind. */
export type AnyCard = DebitCard | Card;

export const CardPictures = {
  debit: 'assets/images/cards/bkg-claw-brown.png',
  prepaid: 'assets/images/cards/bkg-worldolddes.png',
  credit: 'assets/images/cards/bkg-newworld.png',
  newDebit: 'assets/images/cards/bkg-claw-black60.png',
  green: 'assets/images/cards/bkg-claw-greenmate.png',
} as const;

export const isDebit = (card: AnyCard | CardDetail | undefined): card is DebitCard => card instanceof DebitCard;
export const isPrepaid = (card: AnyCard | undefined): card is Card => !isDebit(card) && !!card?.isPrepaid;

/**
 * An `id` is a place in the list of a card's family, which another card has once one before it was closed. So the last
 * four digits must agree, too: the bank masks the others. Details may come without either, and only what is there counts.
 */
export const isSameCard = (one: AnyCard, other: AnyCard | CardDetail | undefined): boolean =>
  !!other &&
  isDebit(one) === isDebit(other) &&
  agree(one.id, other.id) &&
  agree(numberOf(one).slice(-4), numberOf(other).slice(-4));

const agree = (one?: number | string, other?: number | string) =>
  one === other || [one, other].some((value) => value === undefined || value === '');

/** The bank masks the numbers of the credit family. A debit card keeps its own in `accountNumber`. */
export const numberOf = (card: AnyCard | CardDetail): string =>
  (isDebit(card) ? card.accountNumber : card.number) ?? '';
export const nameOn = (card: AnyCard): string => (isDebit(card) ? card.nameOnCard : card.holderName) ?? '';
export const familyOf = (card: AnyCard) => (isDebit(card) ? 'debit' : card.isPrepaid ? 'prepaid' : 'credit');
export const pictureOf = (card: AnyCard): string => CardPictures[familyOf(card)];

const kindTexts = {
  debit: 'components.cards.debit',
  prepaid: 'components.cards.prepaid',
  credit: 'components.cards.credit',
};
/** The key of "Debit card" and its like. */
export const kindTextOf = (card: AnyCard): string => kindTexts[familyOf(card)];
/** What the customer calls the card, or else its product. One without either goes by `kindTextOf`. */
export const productOf = (card: AnyCard): string | undefined =>
  isDebit(card) ? undefined : card.nickName || card.cardType || undefined;

/** "4500 •••• •••• 0015", whether or not the bank has masked the number already. */
export function maskedCardNumber(number: string | undefined): string {
  const plain = (number ?? '').replace(/\s/g, '');
  return plain.length > 8 ? accountNumber(`${plain.slice(0, 4)}••••••••${plain.slice(-4)}`) : cardNumber(plain);
}

/** "08/29" for an ISO date. Any other text is shown as it came. */
export function expiryText(date: string | undefined): string {
  const [, year, month] = /^\d\d(\d\d)-(\d\d)(?!\d)/.exec(date ?? '') ?? [];
  return year ? `${month}/${year}` : (date ?? '');
}

/** The card with what its details add. A field that they lack keeps its value. */
export function withDetails(card: Card, details: CardDetail): Card {
  const json = { ...details.json(), availableCredit: details.availableCredit?.value?.toString() ?? null };
  return new Card({
    ...card.json(),
    ...Object.fromEntries(Object.entries(json).filter(([, value]) => value !== null)),
  });
}
