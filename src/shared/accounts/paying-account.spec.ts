/*
 * Checks how `PayingAccount` settles on its source from the accounts and cards on offer, the
 * choice made and the rules given. Plain instances are enough, without a TestBed or a component:
 * the state is signals, so a read right after a call sees the new value. Each test builds its own
 * instance, while the list of accounts is shared and only read.
 */
import { signal } from '@angular/core';

import { Account } from '#api/records/accounts/account';
import { Card } from '#api/records/credit-cards/card';

import { amountOf } from '../money/money';
import { isActive, PayingAccount } from './paying-account';

const account = (id: number, balance = 100, currency = 'SAR', more = {}) =>
  new Account({ id, balance: amountOf(balance, currency), status: 'ACTIVE', ...more });
/**
 * The default rule turns down 0 and 3 for their currency and 4 for its status, which leaves 1 and
 * 2. The primary one is second, so a preset that just took the first would show.
 */
const accounts = [
  account(0, 5000, 'GGM'),
  account(1),
  account(2, 300.6, 'SAR', { primary: true }),
  account(3, 100, 'USD'),
  account(4, 100, 'SAR', { status: 'TUNDRA_INACTIVE' }),
];

describe('PayingAccount', () => {
  it('offers active accounts in riyals and presets the primary one', () => {
    const payer = new PayingAccount();
    // Before a list has come, `accounts` is undefined rather than empty, and without a source not
    // even 0 is covered.
    expect([payer.accounts(), payer.covers(0)]).toEqual([undefined, false]);
    payer.offer(accounts);
    expect([payer.accounts()?.map(({ id }) => id), payer.account()?.id]).toEqual([[1, 2], 2]);
    // 300.6 is the whole balance and still enough, 300.61 is not, and one dollar fails by its
    // currency alone.
    expect([300.6, 300.61, amountOf(1, 'USD')].map((sum) => payer.covers(sum))).toEqual([true, false, false]);
  });

  it('keeps the choice across a reload with its new balance, while the list holds it', () => {
    const payer = new PayingAccount();
    payer.choose(account(1));
    payer.offer([account(2), account(1, 40)]);
    expect([payer.account()?.id, payer.covers(41)]).toEqual([1, false]);
    payer.offer([account(2)]);
    expect(payer.account()?.id).toBe(2);
  });

  it('keeps the same account when the bank has closed one before it', () => {
    const payer = new PayingAccount();
    payer.choose(account(2, 100, 'SAR', { number: '0033' }));
    // The number decides here, not the id: the chosen 0033 now has id 1, and id 2 belongs to 0044.
    payer.offer([account(1, 100, 'SAR', { number: '0033' }), account(2, 100, 'SAR', { number: '0044' })]);
    expect(payer.account()?.number).toBe('0033');
    payer.offerCards([new Card({ id: 3, number: '52******0072' })]);
    payer.choose(new Card({ id: 3, number: '52******0064' }));
    expect(payer.card()).toBeUndefined();
  });

  it('names a card or an account, never both, also where their ids are alike', () => {
    const payer = new PayingAccount();
    const card = new Card({ id: 1, balance: amountOf(900) });
    payer.offer(accounts);
    payer.offerCards([card]);
    payer.choose(card);
    expect([payer.account(), payer.card(), payer.covers(900)]).toEqual([undefined, card, true]);
    payer.choose(accounts[1]);
    expect([payer.account(), payer.card()]).toEqual([accounts[1], undefined]);
  });

  it('follows a rule that changes, and may start without an account', () => {
    const excluded = signal(0);
    const payer = new PayingAccount({
      offers: (one) => isActive(one) && one.id !== excluded(),
      preset: () => undefined,
    });
    payer.offer(accounts);
    expect(payer.source()).toBeUndefined();
    payer.choose(accounts[3]);
    expect(payer.account()?.id).toBe(3);
    // The rule reads this signal inside a computed, so the change takes account 3 off the offer
    // without a new list, and this preset has nothing to put in its place.
    excluded.set(3);
    expect(payer.source()).toBeUndefined();
  });
});
