/*
 * Pins how a choice of things to pay survives a newer list of them, and how a credit card behaves
 * as payer and on a receipt. Entries are recognised by the key function given to `Choice`, not by
 * object identity, which is why the tests build new objects for each step.
 */
import { Card } from '#api/records/credit-cards/card';
import { BillDetail } from '#api/records/sadad/bills';
import { billKey, withChosenPart } from '#features/sadad/bill-row';

import { amountOf } from '../money/money';
import { Choice } from './choice';
import { paidFromRow, primaryAccountPays } from './payment-methods';

describe('a choice', () => {
  it('knows an entry again in a newer list, and keeps what that list lacks', () => {
    const choice = new Choice(({ id }: { id: number; due: number }) => id);
    choice.toggle({ id: 1, due: 100 });
    choice.toggle({ id: 2, due: 50 });
    // Entry 1 takes its new sum of 60, entry 2 stays although the list lacks it, and entry 3 is
    // not added, because nobody ticked it.
    choice.renew([
      { id: 1, due: 60 },
      { id: 3, due: 5 },
    ]);
    expect(choice.items().map(({ due }) => due)).toEqual([60, 50]);

    // Another object with the same id unticks the entry, since only the key counts.
    choice.toggle({ id: 1, due: 60 });
    expect(choice.items()).toEqual([{ id: 2, due: 50 }]);
  });
});

it('keeps the part that was chosen of a bill while less is not due, and while it is ticked', () => {
  const bill = (due: number, part?: number) =>
    new BillDetail({
      biller: '1',
      subscription: '2',
      amountBill: amountOf(due),
      amount: part ? amountOf(part) : undefined,
    });
  const choice = new Choice(billKey, withChosenPart);
  const parts = () => choice.items().map(({ amount }) => amount?.value);
  choice.toggle(bill(100));
  choice.change(bill(100, 40));
  choice.renew([bill(90)]);
  expect(parts()).toEqual([40]);
  // The part of 40 fitted into 90, but it is more than the 30 now due, so it is dropped while the
  // bill itself stays chosen.
  choice.renew([bill(30)]);
  expect(parts()).toEqual([undefined]);
  choice.change(bill(30, 20));
  // The first toggle unticks the bill and the second ticks it afresh, so the part of 20 must not
  // come back.
  choice.toggle(bill(30));
  choice.toggle(bill(30));
  expect(parts()).toEqual([undefined]);
  // With nothing left to pay, the bill leaves the choice altogether.
  choice.renew([bill(0)]);
  expect(parts()).toEqual([]);
});

describe('a credit card', () => {
  // The two sums lie far apart on purpose of the check: measured against the 4987.5 owed, 12.51
  // would wrongly pass.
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
