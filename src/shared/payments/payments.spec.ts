import { Card } from '#api/records/credit-cards/card';

import { amountOf } from '../money/money';
import { Choice } from './choice';
import { paidFromRow, primaryAccountPays } from './payment-methods';

describe('a choice', () => {
  it('knows an entry again in a newer list, and keeps what that list lacks', () => {
    const choice = new Choice(({ id }: { id: number; due: number }) => id);
    choice.toggle({ id: 1, due: 100 });
    choice.toggle({ id: 2, due: 50 });
    choice.renew([
      { id: 1, due: 60 },
      { id: 3, due: 5 },
    ]);
    expect(choice.items().map(({ due }) => due)).toEqual([60, 50]);

    choice.toggle({ id: 1, due: 60 });
    expect(choice.items()).toEqual([{ id: 2, due: 50 }]);
  });
});

describe('a credit card', () => {
  const card = new Card({ id: 0, number: '5200000000000015', availableCredit: '12.5', balance: amountOf(4987.5) });

  it('pays with its available credit, not with what is owed on it', () => {
    const payer = primaryAccountPays();
    payer.offerCards([card]);
    payer.choose(card);
    expect([payer.covers(amountOf(12.5)), payer.covers(amountOf(12.51))]).toEqual([true, false]);
  });

  it('shows only its last digits on a receipt', () => {
    expect(JSON.stringify(paidFromRow('From', { card }))).not.toContain('5200');
  });
});
