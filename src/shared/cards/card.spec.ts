/*
 * Checks the functions that sort, compare, merge and word cards, their transactions and the names
 * printed on them. Each case builds its records by hand and compares one result, so no Angular
 * injector or request is needed.
 */
import { describe, expect, it } from 'vitest';

import { Card } from '#api/records/credit-cards/card';
import { CardDetail } from '#api/records/credit-cards/card-details';
import { CompletedTransaction } from '#api/records/credit-cards/transactions';
import { DebitCard } from '#api/records/debit-cards/card';

import { expiryText, isSameCard, withDetails } from './card';
import { statusOfCard } from './card-status';
import { nameOptionsOf } from './order/card-order';
import { factsOfTransaction, typeInWords } from './transactions/card-transaction';

// Codes match whole, so `CUSTOMER_CLOSED_42` and `CUSTOMER_CLOSED` land in different groups.
// `PENDING_ISSUANCE` counts only in the description.
describe('cards', () => {
  it.each([
    [new DebitCard({ statusCode: 'PRINTED_NOT_ACTIVE' }), 'inactive'],
    [new DebitCard({ statusCode: 'EXPIRED' }), 'closed'],
    [new DebitCard({ statusCode: 'UNFREEZE' }), undefined],
    [new Card({ cardStatusCode: 'CUSTOMER_CLOSED_42' }), 'bankBlocked'],
    [new Card({ cardStatusCode: 'CUSTOMER_CLOSED' }), 'closed'],
    [new Card({ cardStatusCode: 'PENDING_ISSUANCE' }), undefined],
    [new Card({ cardStatusCodeDescription: 'PENDING_ISSUANCE' }), 'active'],
  ])('finds the status of card %#', (card, status) => expect(statusOfCard(card)).toBe(status));

  it('tells a debit card from a prepaid card with the same id', () => {
    // The ids agree and neither card has a number, so only the class can tell the two apart.
    expect(isSameCard(new DebitCard({ id: 0 }), new Card({ id: 0 }))).toBe(false);
  });

  it('keeps what the details of a card lack', () => {
    // These details have no number, and `withDetails` drops null entries before they can overwrite
    // the card's. The amount 1500.5 becomes the text that a `Card` holds.
    const details = new CardDetail({ holderName: 'AMAL', availableCredit: { value: 1500.5 } });
    expect(withDetails(new Card({ number: '510000******0016' }), details).json()).toMatchObject({
      number: '510000******0016',
      holderName: 'AMAL',
      availableCredit: '1500.5',
    });
  });

  // Only text that starts like an ISO date is rewritten; a missing date gives an empty string.
  it.each([
    ['2029-08-01', '08/29'],
    ['08/29', '08/29'],
    ['soon', 'soon'],
    [undefined, ''],
  ])('writes the expiry date %s', (date, text) => expect(expiryText(date)).toBe(text));

  // `CARD` gives way to the description. If that is missing or `CARD` too, the result is null,
  // while a dash stands for neither being given.
  it.each([
    [['CARD', 'Card payment'], 'Card payment'],
    [['Purchase', 'Card payment'], 'Purchase'],
    [['CARD', undefined], null],
    [['CARD', 'CARD'], null],
    [[undefined, 'PURCHASE'], 'PURCHASE'],
    [[undefined, undefined], '-'],
  ] as const)('of a type and its description %j shows %s', ([type, description], shown) =>
    expect(typeInWords(type, description)).toBe(shown),
  );

  // An empty merchant counts as a missing one.
  it.each([
    [{ merchant: 'Corner Market', transactionDescription: 'Card payment' }, 'Corner Market'],
    [{ merchant: '', transactionDescription: 'Annual fee' }, 'Annual fee'],
    [{ description: 'ANNUAL FEE' }, 'ANNUAL FEE'],
  ])('names a transaction with %j', (transaction, name) => {
    expect(factsOfTransaction(new CompletedTransaction(transaction)).merchant).toBe(name);
  });

  // The name with an initial is proposed but left out, since without a middle name only `EMBOSSED`
  // stays.
  it('offers one name to a customer without a middle name', () => {
    expect(nameOptionsOf({ embossedName: 'AMAL SALEM', embossedNameWithInitial: 'A SALEM' })).toEqual([
      { value: 'AMAL SALEM', type: 'EMBOSSED' },
    ]);
  });
});
