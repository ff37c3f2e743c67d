/*
 * Checks which text names the beneficiary on the receipt and which goes below it.
 */
import { TestBed } from '@angular/core/testing';

import { StandingOrders } from '#api/records/transfers/standing-orders';
import { provideTestTexts } from '#kit/testing/test-texts';
import { Wording } from '#shared/wording/wording';

import { TundraStandingOrdersFacade } from '../../tundra-standing-orders.facade';
import { orderRows, receiptLabels } from './order-rows';

// With a nickname the number is the note; without one the number moves up and no note is left.
it.each([
  [{ nickName: 'Huda Majed', number: '00000770000012' }, 'Huda Majed', '0000 0770 0000 12'],
  [{ number: '00000770000012' }, '0000 0770 0000 12', undefined],
])('the receipt of an order to %o names the beneficiary', (toAccount, value, note) => {
  TestBed.configureTestingModule({ providers: [provideTestTexts()] });
  // `choices` must be an object because its purpose is read; the absent fee means no fee rows.
  const draft = { choices: {} } as TundraStandingOrdersFacade['draft'];
  const rows = orderRows(new StandingOrders({ toAccount }), draft, receiptLabels, TestBed.inject(Wording));
  const { value: name, note: below } = rows.find(({ isPayee }) => isPayee) ?? {};
  // No-break spaces become plain ones to match the table.
  expect([name, below].map((text) => text && String(text).replaceAll('\u00a0', ' '))).toEqual([value, note]);
});
