import type { Amount } from '#api/records/common/amount';
import { type AnyCard, isDebit, nameOn } from '#shared/cards/card';

/** An entry of the customer's pool of debit and prepaid cards. */
export interface CardModel {
  readonly type: 'Debit' | 'Prepaid';
  readonly isDebitCard: boolean;
  readonly isPrepaidCard: boolean;
  readonly isPlastic: boolean;
  readonly nameOnCard: string;
  /** Of a prepaid card. */
  readonly balance?: Amount;
  readonly model: AnyCard;
}

export const toCardModel = (card: AnyCard): CardModel => ({
  type: isDebit(card) ? 'Debit' : 'Prepaid',
  isDebitCard: isDebit(card),
  isPrepaidCard: !isDebit(card),
  isPlastic: !!card.isPlastic,
  nameOnCard: nameOn(card),
  balance: isDebit(card) ? undefined : card.balance,
  model: card,
});
