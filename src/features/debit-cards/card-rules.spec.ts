/*
 * Checks rules of the card services by calling their functions directly, without rendering a page
 * or sending a request. Tables of inputs and results cover the actions on offer, expiry dates,
 * balances, fees and remaining time; a single case covers the delivery date.
 */
import { describe, expect, it } from 'vitest';

import { Account } from '#api/records/accounts/account';
import { Card } from '#api/records/credit-cards/card';
import { DebitCard } from '#api/records/debit-cards/card';
import { CardFee, DeliveryFee } from '#api/records/debit-cards/issuance';
import { IncompleteAnswer } from '#core/http/response';

import { readExpiry } from './activation/card-expiry';
import { getCardDeliveryDate } from './configure/card-delivery-date';
import { timeLeft } from './emergency-cash/time-left';
import { actionsOf } from './hub/card-actions';
import { debitFeeRows, holdsAtLeast, LEAST_BALANCE_FOR_PREPAID } from './new-card/order-fees';
import { newCardTexts } from './new-card/order-texts';

describe('the rules of the card services', () => {
  const everything = () => true;

  // The ids are compared in order, so moving an action fails a row as well. Where the two statuses
  // differ, `ACTIVE` with `FREEZE`, the card is offered `freeze` and not `unfreeze`, but none of
  // the PIN services.
  it.each([
    [
      'a plastic debit card',
      new DebitCard({ status: 'ACTIVE', statusCode: 'ACTIVE', isPlastic: true }),
      everything,
      'freeze data view-pin change-pin limits link travel stop',
    ],
    [
      'a virtual prepaid card',
      new Card({ cardStatusCode: 'NORMAL', isPlastic: false }),
      everything,
      'top-up freeze data view-pin change-pin travel delivery stop',
    ],
    ['a frozen card', new Card({ cardStatusCode: 'FREEZE_TEMPORARY' }), everything, 'unfreeze data stop'],
    [
      'a card whose two statuses differ',
      new DebitCard({ status: 'ACTIVE', statusCode: 'FREEZE' }),
      everything,
      'freeze data stop',
    ],
    ['a customer without roles', new Card({ cardStatusCode: 'NORMAL' }), () => false, 'freeze travel'],
  ])('offers the right things for %s', (_name, card, isOn, ids) => {
    expect(actionsOf(card, isOn).map(({ id }) => id)).toEqual(ids.split(' '));
  });

  // The clock stands at 31 December 2026, as months count from 0. `12/26` therefore still holds on
  // its last day and `11/26` has run out. `1329` fails for its month 13, `829` for having three
  // digits.
  it.each([
    ['0829', { expMonth: 8, expYear: 29 }],
    ['08 / 29', { expMonth: 8, expYear: 29 }],
    ['٠٨/٢٩', { expMonth: 8, expYear: 29 }],
    ['12/26', { expMonth: 12, expYear: 26 }],
    ['11/26', undefined],
    ['1329', undefined],
    ['829', undefined],
  ])('reads the expiry date %s', (text, expiry) =>
    expect(readExpiry(text, new Date(2026, 11, 31, 12))).toEqual(expiry),
  );

  // The limit itself is enough: 300 passes and 299.99 doesn't.
  it.each([
    [300, true],
    [299.99, false],
  ])('asks for the least balance: %d', (value, passes) => {
    expect(holdsAtLeast(new Account({ balance: { value, currency: 'USD' } }), LEAST_BALANCE_FOR_PREPAID)).toBe(passes);
  });

  // The last row is the total. Amounts must be added as numbers, since 15 + '2.25' would join into
  // '152.25' instead of 17.25. A VAT that is missing or empty adds nothing.
  it.each([
    ['numbers and texts', { cardFee: 15, vat: '2.25' }, '17.25'],
    ['a fee of 0 without its VAT', { cardFee: '0.00' }, '0.00'],
    ['a fee with an empty VAT', { cardFee: 30, vat: '' }, '30.00'],
  ])('adds %s', (_name, fee, display) => {
    expect(debitFeeRows(newCardTexts.fees, new CardFee(fee)).at(-1)?.value).toMatchObject({ display });
  });

  // A missing fee must throw and not count as 0. The first card has a VAT but no fee; the second
  // is complete with 30 and 4.5, but its delivery has only a VAT of 3.
  it.each([
    ['its fee', { vat: 0 }, undefined],
    ['the fee of its delivery', { cardFee: 30, vat: 4.5 }, { vat: 3 }],
  ])('counts on no free card where the bank leaves out %s', (_name, card, delivery) => {
    // Wrapped in a function, because `toThrow` has to make the call itself to catch the error.
    const rows = () => debitFeeRows(newCardTexts.fees, new CardFee(card), delivery && new DeliveryFee(delivery));
    expect(rows).toThrow(IncompleteAnswer);
  });

  // Parts of a second are dropped, so 90.5 gives 1 minute and 30 seconds. Hours don't start again
  // after 24: 360,000 / 3,600 = 100.
  it.each([
    [90.5, '00:01:30'],
    [0, '00:00:00'],
    [360_000, '100:00:00'],
  ])('writes %d seconds', (seconds, text) => expect(timeLeft(seconds)).toBe(text));

  it('counts the days of a set-up across the end of a year', () => {
    // Month 11 is December, and five calendar days after the 28th is 2 January of the next year.
    expect(getCardDeliveryDate(new Date(2026, 11, 28), 'en')).toBe('Saturday, January 2nd 2027');
  });
});
