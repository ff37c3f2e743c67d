/*
 * Checks which obstacles come up, and in what order, for each kind of payee, with a limit of 100
 * throughout the table and no limit in the last test.
 */
import { Account } from '#api/records/accounts/account';
import { Beneficiary } from '#api/records/transfers/beneficiary';
import { DonationBeneficiary } from '#api/records/transfers/donations';
import { amountOf } from '#shared/money/money';

import { obstaclesTo } from './obstacles';

const euros = { currency: 'EUR' };
const account = new Account({ currency: { currency: 'SAR' } });
const waiting = new Beneficiary({ type: 'INTERNATIONAL', status: 'PENDING', currency: euros });
/**
 * Has no currency of its own, so it takes that of the amount and never raises the currency
 * question.
 */
const local = new Beneficiary({ type: 'LOCAL', status: 'ACTIVE' });
const abroad = new Beneficiary({ type: 'INTERNATIONAL', status: 'ACTIVE', currency: euros });
const charity = new DonationBeneficiary({ charityName: 'Water' });

// Columns: description, payee, currency and value of the amount, expected obstacles. The limit
// goes before the activation, as 100.01 to the waiting beneficiary shows; the same value in USD
// can't be compared with a limit in riyals.
it.each([
  ['an own account', account, 'SAR', 100, []],
  ['an own account', account, 'USD', 100, ['currency']],
  ['a beneficiary without a currency', local, 'USD', 100, []],
  ['somebody abroad', abroad, 'EUR', 100, ['address', 'relationship']],
  ['somebody abroad', abroad, 'SAR', 100, ['address', 'relationship', 'currency']],
  ['somebody who waits for activation', waiting, 'SAR', 100, ['activation']],
  ['a charity', charity, 'SAR', 100, []],
  ['a charity', charity, 'USD', 100, ['riyalsOnly']],
  ['more than the limit to anybody', waiting, 'SAR', 100.01, ['dailyLimit']],
  ['more than the limit in another currency', local, 'USD', 100.01, []],
])('%s (%#): %s', (_case, payee, currency, value, obstacles) => {
  expect(obstaclesTo(payee, amountOf(value, currency), amountOf(100))).toEqual(obstacles);
});

it('asks for no lower amount while the limit is unknown', () => {
  expect(obstaclesTo(local, amountOf(1_000_000))).toEqual([]);
});
