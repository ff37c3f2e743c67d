import { randomInt } from 'node:crypto';

import { notFound, refuse } from '#stand-in/bank/errors';
import { remembered } from '#stand-in/bank/state';
import { type BankCard, cardFrom, cardsOf } from '#stand-in/data/cards';
import type { Person } from '#stand-in/data/people';

import { type BankDebitCard, debitCardsOf } from './debit-cards.ts';

export type OwnCard = BankDebitCard | BankCard;

/** What differs between debit cards and the credit family in the services that both have. */
export interface Family {
  type: 'DEBIT' | 'CREDIT';
  /** Where its services lie. */
  path: string;
  statuses: Record<'active' | 'frozen' | 'inactive' | 'blocked', string>;
  cardsOf(owner: Person): OwnCard[];
}

export const debitFamily: Family = {
  type: 'DEBIT',
  path: '/private/v1/cards/debit',
  statuses: { active: 'ACTIVE', frozen: 'FREEZE', inactive: 'ISSUED_NOT_ACTIVE', blocked: 'TEMP_BLOCK_BY_CFS' },
  cardsOf: debitCardsOf,
};
export const creditFamily: Family = {
  type: 'CREDIT',
  path: '/private/v1/cards',
  statuses: { active: 'NORMAL', frozen: 'FREEZE_TEMPORARY', inactive: 'ISSUED_NOT_ACTIVATED', blocked: 'RISK_STOPPED' },
  cardsOf,
};
export const families = [debitFamily, creditFamily];

/** What the bank has not blocked: a card may be frozen, or not activated yet. */
export const notBlocked = ['active', 'frozen', 'inactive'] as const;

export const isDebitCard = (card: OwnCard): card is BankDebitCard => 'accountIds' in card;

/** The card that a request names, as a record or by its id. With `allowed`, it must be in one of these states. */
export function ownCard(
  family: Family,
  owner: Person,
  named: unknown,
  ...allowed: (keyof Family['statuses'])[]
): OwnCard {
  const card = family.cardsOf(owner).find(({ id }) => String(id) === String(Object(named).id ?? named)) ?? notFound();
  if (allowed.length > 0 && !allowed.some((name) => family.statuses[name] === card.status)) {
    refuse('CARD_STATUS', [
      "This isn't possible for this card at the moment.",
      'هذه الخدمة غير متاحة لهذه البطاقة حالياً.',
    ]);
  }
  return card;
}

export function addCreditFamilyCard(owner: Person, sample: Partial<BankCard>): BankCard {
  const cards = cardsOf(owner);
  const id = Math.max(-1, ...cards.map((card) => card.id)) + 1;
  const card = cardFrom({
    limit: 10_000,
    available: 0,
    ...sample,
    id,
    number: `5${sample.isPrepaid ? 1 : 2}0000000000${7000 + id}`,
  });
  cards.push(card);
  return card;
}

export const cvvOf = ({ number }: OwnCard): string => String(100 + ((Number(number.slice(-4)) * 37) % 900));

/** PINs by card number; a card that has none here has its owner's. */
export const cardPins = remembered(() => new Map([['4500000000000023', '0412']]));

export function checkedPin(pin: unknown): string {
  if (typeof pin === 'string' && /^\d{4}$/.test(pin)) return pin;
  return refuse('PIN_FORMAT', ['A PIN has four digits.', 'يتكوّن الرقم السري من أربعة أرقام.']);
}

export const newReference = (): string => String(randomInt(10_000_000, 100_000_000));
