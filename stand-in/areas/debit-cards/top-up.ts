/*
 * Tops up a prepaid card from one of the customer's accounts. The check proves that the card can
 * be topped up and that the currency has a rate; debit describes what leaves the account, and
 * commit books the amount on the card in riyals and raises its balance. Both check and commit go
 * through the same two helpers, so they apply the same rules.
 */
import { Router } from 'express';

import { refuse } from '#stand-in/bank/errors';
import { money } from '#stand-in/bank/money';
import { valueOf } from '#stand-in/bank/money';
import { twoPhase } from '#stand-in/bank/two-phase';
import { words } from '#stand-in/bank/words';
import type { BankCard } from '#stand-in/data/cards';
import type { Person } from '#stand-in/data/people';

import { bookOnCard } from './card-transactions.ts';
import { needsNoCode } from './debit-cards.ts';
import { creditFamily, newReference, ownCard } from './families.ts';

/** Riyals for one unit. */
const rates: Record<string, number> = { SAR: 1, USD: 3.75, EUR: 4.05, GBP: 4.75 };

/**
 * An amount of 100 USD becomes 100 * 3.75 = 375 riyals. Object turns a missing amount into an
 * empty object, so it ends in the currency refusal instead of a TypeError.
 */
function inRiyals(amount: unknown): number {
  const rate =
    rates[Object(amount).currency] ??
    refuse('CURRENCY', [
      "You can't top up from this account. Choose another one.",
      'لا يمكن الشحن من هذا الحساب. اختر حساباً آخر.',
    ]);
  return money(valueOf(amount) * rate).value;
}

/**
 * Ownership and active status are tested before the prepaid flag, so another customer's card never
 * gets the prepaid message.
 */
function prepaidCard(owner: Person, named: unknown): BankCard {
  const card = ownCard(creditFamily, owner, named, 'active') as BankCard;
  return card.isPrepaid
    ? card
    : refuse('NOT_PREPAID', ['Only prepaid cards can be topped up.', 'الشحن متاح للبطاقات مسبقة الدفع فقط.']);
}

export const topUpRoutes = Router();

twoPhase(topUpRoutes, '/private/v1/cards/prepaid/paymentTopup', {
  ready: needsNoCode,
  // Both results are dropped; the calls are made for their refusals.
  check(owner, { card, amount }) {
    prepaidCard(owner, card);
    inRiyals(amount);
  },
  // The account is charged in the currency of the request, not in riyals: for 100 USD it gives 100
  // USD here, while the card gains 375.
  debit: (_owner, { accountFrom, amount }) => ({
    account: accountFrom,
    value: valueOf(amount),
    currency: Object(amount).currency,
    text: ['Prepaid card top-up', 'شحن بطاقة مسبقة الدفع'],
    type: 'TRANSFER',
  }),
  commit(owner, record) {
    const card = prepaidCard(owner, record['card']);
    const value = inRiyals(record['amount']);
    bookOnCard(card, { value, merchant: ['Top-up', 'شحن البطاقة'], type: 'TRANSFER' });
    // A card with 750 available that receives 375 ends at 1,125. The answer below reads the
    // balance after this line, so it shows the new one.
    card.available = money(card.available + value).value;
    return {
      availableBalance: money(card.available),
      journalId: newReference(),
      paymentDate: new Date().toISOString(),
    };
  },
  // journalId is the name under which commit returns the new reference.
  receipt: ({ amount, accountFrom, card, journalId }) => ({
    title: ['Prepaid card top-up', 'شحن بطاقة مسبقة الدفع'],
    lines: [
      [words.amount, money(valueOf(amount), Object(amount).currency)],
      [words.account, Object(accountFrom).number],
      [words.card, Object(card).number],
      [words.reference, journalId],
    ],
  }),
});
