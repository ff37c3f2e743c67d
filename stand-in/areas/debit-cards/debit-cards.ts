/*
 * Keeps each customer's debit cards and serves their details, limits, online use and linked
 * accounts. The list is built once from samples and then remembered, so handlers change the card
 * objects in place and later requests see it. Simple limit changes happen in one request, while
 * online use and account links go through twoPhase with a check and a commit. Orders and
 * replacements elsewhere add their cards through addDebitCard.
 */
import { Router } from 'express';

import { cardJson } from '#stand-in/areas/credit-cards/cards';
import { notFound, refuse } from '#stand-in/bank/errors';
import { inLanguageOf } from '#stand-in/bank/language';
import { activeAccount, money } from '#stand-in/bank/money';
import { valueOf } from '#stand-in/bank/money';
import { customer } from '#stand-in/bank/session';
import { rememberedFor } from '#stand-in/bank/state';
import { twoPhase } from '#stand-in/bank/two-phase';
import { accountsOf, GOLD } from '#stand-in/data/accounts';
import { cardsOf } from '#stand-in/data/cards';
import type { Person } from '#stand-in/data/people';

import { debitCards } from './samples.ts';

export interface BankDebitCard {
  /** Its place in the customer's list: new cards go to the end, closed ones stay. */
  id: number;
  number: string;
  /** The API's `statusCode`. */
  status: string;
  isPlastic: boolean;
  expiry: string;
  /** The printed name, unless it is the customer's full one. */
  name?: string;
  limit: number;
  onlineLimit: number;
  isOnline: boolean;
  /** The first one is the card's primary account. */
  accountIds: number[];
}

/**
 * Only the number is required; debitCardFrom fills in the rest.
 */
export type DebitCardSample = Pick<BankDebitCard, 'number'> & Partial<BankDebitCard>;

/**
 * The sample is spread last, so whatever it holds wins over the defaults, even over the `id`
 * argument. The deep copy keeps `accountIds` from being shared with the sample or with the card it
 * was taken from.
 */
const debitCardFrom = (sample: DebitCardSample, id: number): BankDebitCard => ({
  id,
  status: 'ACTIVE',
  isPlastic: true,
  expiry: '08/29',
  limit: 5_000,
  onlineLimit: 1_000,
  isOnline: true,
  accountIds: [0],
  ...structuredClone(sample),
});

/**
 * map passes the index as second argument, and that becomes the card's id.
 */
export const debitCardsOf = rememberedFor((owner: Person) => (debitCards[owner.sample] ?? []).map(debitCardFrom));

export function addDebitCard(owner: Person, sample: Partial<BankDebitCard>): BankDebitCard {
  const cards = debitCardsOf(owner);
  // The number is set after the spread, so a copied card can't keep its old one. A customer with 2
  // cards gets 4500000000007002 and id 2. An `id` in the sample would override the one passed
  // here, so a caller that copies a card must supply a new one.
  const card = debitCardFrom({ ...sample, number: `450000000000${7000 + cards.length}` }, cards.length);
  cards.push(card);
  return card;
}

/** The customer's debit card that a request names, as a record or by its id. */
export function debitCardOf(owner: Person, named: unknown): BankDebitCard {
  // A record with id 2, the number 2 and the text '2' all find the same card. Object() also lets
  // null or undefined through to the comparison, where they match nothing and end in notFound.
  return debitCardsOf(owner).find(({ id }) => String(id) === String(Object(named).id ?? named)) ?? notFound();
}

/** 2029-08-01 for 08/29. */
export const isoExpiry = ({ expiry }: { expiry: string }): string => `20${expiry.slice(3)}-${expiry.slice(0, 2)}-01`;

export const debitCardJson = (owner: Person, card: BankDebitCard) => ({
  id: card.id,
  accountNumber: card.number,
  type: card.isPlastic ? 'DEBIT' : 'VIRTUAL_DEBIT',
  nameOnCard: card.name ?? owner.fullName,
  expiryDate: isoExpiry(card),
  isPlastic: card.isPlastic,
  plastic: card.isPlastic,
  status: card.status,
  statusCode: card.status,
  posTransactionLimit: money(card.limit),
  ecommerceLimit: money(card.onlineLimit),
  ecommerceStatus: card.isOnline,
});

/** One customer confirms without a code. */
export const needsNoCode = (owner: Person): boolean => owner.sample === 'basim02';

function checkedLimit(amount: unknown): number {
  const value = valueOf(amount);
  // Written as a negated range so that NaN is refused too: it fails both comparisons. 0 and
  // 200,000 are allowed.
  if (!(value >= 0 && value <= 200_000))
    refuse('LIMIT', ['Enter a limit of up to 200,000 SAR.', 'أدخل حداً لا يتجاوز 200,000 ر.س.']);
  return value;
}

const debit = '/private/v1/cards/debit';

export const debitCardRoutes = Router()
  .get(debit, (request, response) => {
    const owner = customer(request);
    response.json(debitCardsOf(owner).map((card) => debitCardJson(owner, card)));
  })
  .get(`${debit}/:accountNumber`, (request, response) => {
    const owner = customer(request);
    const account = accountsOf(owner).find(({ number }) => number === request.params.accountNumber) ?? notFound();
    // The path names an account by its number, but cards refer to accounts by id, so the account
    // has to be found first.
    const linked = debitCardsOf(owner).filter(({ accountIds }) => accountIds.includes(account.id));
    response.json(linked.map((card) => debitCardJson(owner, card)));
  })
  .get('/private/v1/cards/credit/accountNumber/:accountNumber', (request, response) => {
    const owner = customer(request);
    const account = accountsOf(owner).find(({ number }) => number === request.params.accountNumber) ?? notFound();
    // Credit cards are listed under the primary account only; other accounts of the customer get
    // an empty list.
    response.json(account.primary ? cardsOf(owner).map((card) => cardJson(request, card)) : []);
  })
  .post(`${debit}/changeLimit`, (request, response) => {
    const card = debitCardOf(customer(request), request.body);
    // The limit is checked before the assignment, so a refused amount leaves the card as it was.
    card.limit = checkedLimit(request.body.posTransactionLimit);
    response.json(debitCardJson(customer(request), card));
  })
  .patch(`${debit}/ecommerce/change/dailyLimit`, (request, response) => {
    const card = debitCardOf(customer(request), request.body);
    card.onlineLimit = checkedLimit(request.body.ecommerceLimit);
    response.json(debitCardJson(customer(request), card));
  })
  .get(`${debit}/:id/linkedAccounts`, (request, response) => {
    const { accountIds } = debitCardOf(customer(request), request.params.id);
    const accounts = accountsOf(customer(request)).filter(({ status, hidden }) => status === 'ACTIVE' && !hidden);
    response.json(
      accounts.map(({ id, number, nickName, currency }) => ({
        id: String(id),
        accountNumber: number,
        shortName: currency === GOLD ? 'Gold Account' : inLanguageOf(request, nickName),
        linked: accountIds.includes(id),
        primary: accountIds[0] === id,
      })),
    );
  });

twoPhase(debitCardRoutes, `${debit}/ecommerce/change/status`, {
  ready: needsNoCode,
  check: (owner, { card }) => void debitCardOf(owner, card),
  commit(owner, { card }) {
    // Only the value true switches online use on; anything else, including the text 'true' or a
    // missing field, switches it off.
    debitCardOf(owner, card).isOnline = Object(card).ecommerceStatus === true;
  },
});

function accountsToLink(owner: Person, { cardIndex, accountIdsToLink }: Record<string, unknown>): number[] {
  const [primary] = debitCardOf(owner, cardIndex).accountIds;
  // Wrapping and flattening accepts a list, a single id or nothing at all. activeAccount then
  // turns each into the id of one of the customer's accounts.
  const ids = [accountIdsToLink ?? []].flat().map((id) => activeAccount(owner, id).id);
  if (primary === undefined || !ids.includes(primary)) {
    return refuse('PRIMARY_ACCOUNT', [
      "The card's primary account can't be unlinked.",
      'لا يمكن إلغاء ربط الحساب الرئيسي للبطاقة.',
    ]);
  }
  // Puts the primary account first, because position 0 is what marks it, and drops duplicates.
  // With primary 0 and a request for 2 and 0, the result is [0, 2].
  return [...new Set([primary, ...ids])];
}

twoPhase(debitCardRoutes, `${debit}/linkAccounts`, {
  ready: needsNoCode,
  check: (owner, record) => void accountsToLink(owner, record),
  commit(owner, record) {
    // Works the list out again from the record, so the same rules hold at commit as at the check.
    debitCardOf(owner, record['cardIndex']).accountIds = accountsToLink(owner, record);
  },
});
