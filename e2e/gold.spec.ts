/*
 * Plays buying, selling and collecting gold, and the gold account's own page, in a browser against
 * the bank fixture. A trade has two stages: Next, or a refresh of the review, asks for a price
 * with a POST, and a PATCH then confirms or cancels it, so the tests count both in the bank's log.
 * The price is 320.00 before the first quote, 320.50 in it and 321.00 in the second, which tells a
 * new price from a kept one. Tests that move time forward install the page's clock before the flow
 * opens.
 */
import type { Page } from '@playwright/test';

import { allowErrors, expect, test } from './bank';
import { acceptTerms, api, bodies, buttonOf, choose, closeSheet, inputOf, sheetDone, tap } from './controls';
import {
  audit,
  confirmWithCode,
  download,
  logIn,
  loseAnswers,
  loseConfirmation,
  openFlow,
  pressBack,
  screenshot,
  seeTermsSheet,
  settle,
} from './steps';

const trades = `${api}/owntransfers`;
const salma = { username: 'salma20' };

/**
 * Goes from the weight page to the review, and returns only once Confirm is enabled. A test that
 * expects a price too old on arrival can't use it and has to tap Next itself.
 */
async function quote(page: Page, grams: string): Promise<void> {
  await inputOf(page, 'trade-weight').fill(grams);
  await tap(page, 'next');
  await expect(buttonOf(page, 'confirm')).toBeEnabled();
}

test('gold is bought from the linked account, at the price on the review', async ({ page, bank }) => {
  await logIn(page, salma);
  await tap(page, 'account-3');
  await expect(page.getByTestId('gold-value')).toContainText('800,000.00 SAR');
  await audit(page);
  await tap(page, 'gold-buy');
  await expect(page.getByTestId('row-rate')).toContainText('320.00');
  await tap(page, 'trade-info');
  await closeSheet(page, 'How buying gold works', 'gold-info');
  await quote(page, '30');
  await expect(page.getByTestId('row-rate')).toContainText('320.50');
  // 30 × 320.50 is 9,615.00, and the total is 28.75 above that. At the 320.00 of the weight page
  // it would come out lower.
  await expect(page.getByTestId('row-total')).toContainText('9,643.75');
  // The second click must not confirm again: the log below may hold one PATCH only.
  await buttonOf(page, 'confirm').dblclick();
  await expect(page.getByText('Gold bought')).toBeVisible();
  const posts = await bank.log('POST', trades);
  expect(posts.map(({ body }) => body)).toMatchObject([
    { accountFrom: { id: 2 }, accountTo: { id: 3 }, amount: { value: 30, currency: 'GGM' } },
  ]);
  expect(await bodies(bank, 'PATCH', /owntransfers/)).toMatchObject([{ state: 'SUCCESS', amount: null }]);
  expect((await download(page, () => tap(page, 'view-receipt', 'share'))).name).toBe('buy-gold-transfer.pdf');
  await closeSheet(page, '9,643.75', 'gold-receipt');
  await tap(page, 'result-done');
  await expect(page.getByRole('heading', { name: '2,530.00 g' })).toBeVisible();
  await expect(page.getByTestId(/^tx-/).first()).toContainText('+30.00');
  await tap(page, 'back');
  await expect(page.getByTestId('account-2')).toContainText('190,356.25');
});

// Sells twice with different weights, so that a receipt kept from the first sale would show the
// wrong proceeds in the second. The sums follow the rising price: 30 × 320.50 − 28.75 = 9,586.25,
// then 10 × 321.00 − 28.75 = 3,181.25.
test('each sale has a receipt of its own', async ({ page }) => {
  await openFlow(page, 'goldAccount', salma);
  for (const [grams, proceeds] of [
    ['30', '9,586.25'],
    ['10', '3,181.25'],
  ] as const) {
    await tap(page, 'gold-sell');
    await quote(page, grams);
    await expect(buttonOf(page, 'confirm')).toHaveText(`Sell for ${proceeds} SAR`);
    await tap(page, 'confirm', 'view-receipt');
    expect(await download(page, () => tap(page, 'share'))).toEqual({
      name: 'sell-gold-receipt.pdf',
      text: expect.stringContaining(proceeds),
    });
    await page.keyboard.press('Escape');
    await tap(page, 'result-done');
  }
});

test('a weight must be whole tens within the limit, at a known rate', async ({ page, bank }) => {
  await bank.faults({ path: `${api}/rates`, status: 500 });
  await openFlow(page, 'buyGold', salma);
  await inputOf(page, 'trade-weight').fill('10');
  await expect(page.getByText("We couldn't get the gold price")).toBeVisible();
  await expect(buttonOf(page, 'next')).toBeDisabled();
  // The weight of 10 was allowed all along; only the price was missing. The staged 500 is used up
  // by the first request, so this one succeeds.
  await tap(page, 'retry');
  await expect(buttonOf(page, 'next')).toBeEnabled();
  await inputOf(page, 'trade-weight').clear();
  // Typed key by key, where fill would set the text in one go. Dropping just the minus sign would
  // turn -10 into a valid 10.
  await inputOf(page, 'trade-weight').pressSequentially('-10');
  await expect(inputOf(page, 'trade-weight')).toHaveValue('');
  await expect(page.getByTestId('trade-weight')).toContainText('in digits only');
  await expect(buttonOf(page, 'next')).toBeDisabled();
  for (const [grams, error] of [
    ['', ''],
    ['0', ''],
    ['25', 'multiple of 10'],
    ['2000', 'over your daily limit'],
  ] as const) {
    await inputOf(page, 'trade-weight').fill(grams);
    await expect(buttonOf(page, 'next')).toBeDisabled();
    await expect(page.getByTestId('trade-weight')).toContainText(error);
  }
});

test('the first price holds for a minute, and Next waits for a new one', async ({ page, bank }) => {
  await page.clock.install();
  await openFlow(page, 'sellGold', salma);
  await inputOf(page, 'trade-weight').fill('20');
  await expect(page.getByRole('timer')).toContainText(/[45]\d/);
  await screenshot(page, 'gold-weight');
  await page.clock.fastForward(60_000);
  await expect(buttonOf(page, 'next')).toBeDisabled();
  await screenshot(page, 'gold-weight-over');
  await bank.faults({ path: `${api}/rates`, delayMs: 2000 });
  await tap(page, 'trade-refresh');
  await expect(page.locator('app-loading [aria-busy=true]')).toBeVisible();
  await expect(page.getByRole('timer')).toBeVisible();
  await expect(inputOf(page, 'trade-weight')).toHaveValue('20');
  await tap(page, 'next');
  await expect(buttonOf(page, 'confirm')).toBeEnabled();
});

test('an old price cannot be confirmed, and a failed refresh keeps the weight', async ({ page, bank }) => {
  await page.clock.install();
  await openFlow(page, 'buyGold', salma);
  await quote(page, '20');
  await page.clock.fastForward('02:00');
  await expect(buttonOf(page, 'confirm')).toBeDisabled();
  // The first refresh meets the failure, the second succeeds. 6,420.00 is 20 × 321.00, so the
  // weight outlived the failed try and the price moved on by one step, not two.
  await bank.faults({ method: 'POST', path: trades, status: 500 });
  await tap(page, 'trade-refresh');
  await settle(page);
  await tap(page, 'trade-refresh');
  await expect(page.getByTestId('row-amount')).toContainText('6,420.00');
  await tap(page, 'confirm');
  await expect(page.getByText('Gold bought')).toBeVisible();
});

test('a price that is slow to arrive does not seem fresher than it is', async ({ page, bank }) => {
  // The price lives for 2 seconds and takes 2.2 to arrive. Its age has to count the time on the
  // way; measured from its arrival, it would seem good for 2 seconds more.
  await bank.settings({ quoteSeconds: 2 });
  await bank.faults({ method: 'POST', path: trades, delayMs: 2200 });
  await openFlow(page, 'buyGold', salma);
  await inputOf(page, 'trade-weight').fill('10');
  await tap(page, 'next');
  await expect(page.getByTestId('row-total')).toBeVisible();
  // Read once, without the retries of an awaited expect: those would also pass if Confirm were
  // enabled at first and went off a moment later.
  expect(await buttonOf(page, 'confirm').isDisabled()).toBe(true);
});

test("the phone's back button leaves the review of a sale", async ({ page }) => {
  await openFlow(page, 'sellGold', salma);
  await quote(page, '10');
  await pressBack(page);
  await expect(inputOf(page, 'trade-weight')).toHaveValue('');
});

test('nothing is quoted once trading has closed', async ({ page, bank }) => {
  await openFlow(page, 'sellGold', salma);
  await inputOf(page, 'trade-weight').fill('10');
  await expect(buttonOf(page, 'next')).toBeEnabled();
  // Trading closes when the page has already enabled Next, so what the page knows is out of date.
  // Next has to notice this before it asks for a price.
  await bank.settings({ goldTrading: false });
  await tap(page, 'next');
  await page.getByRole('button', { name: 'I understand' }).click();
  await expect(page.getByText('Outside trading hours')).toBeVisible();
  await expect(inputOf(page, 'trade-weight')).toBeDisabled();
  expect(await bank.log('POST', trades)).toEqual([]);
  await tap(page, 'back');
  await expect(page.getByText('Outside trading hours')).toBeHidden();
});

test('a lost answer buys once', async ({ page, bank }) => {
  allowErrors(/may already have gone through/);
  await openFlow(page, 'buyGold', salma);
  await quote(page, '10');
  await loseConfirmation(bank, trades);
  await tap(page, 'confirm');
  await expect(page.getByText('may already have gone through')).toBeVisible();
  await bank.faults();
  // This tap settles the doubt without buying again: the log ends with one POST and one PATCH, so
  // neither a new quote nor a second confirmation was sent.
  await tap(page, 'confirm');
  await expect(page.getByText('Gold bought')).toBeVisible();
  expect([(await bank.log('POST', trades)).length, (await bank.log('PATCH', /owntransfers/)).length]).toEqual([1, 1]);
});

test("the bank's refusal of a second try is told, and a new price can be had", async ({ page, bank }) => {
  // The 400 is the bank's own answer to the second PATCH. The guard excuses staged failures only,
  // so it has to be declared.
  allowErrors(/may already have gone through/, /PATCH .*owntransfers.*: 400/);
  await page.clock.install();
  await openFlow(page, 'sellGold', salma);
  await quote(page, '10');
  await loseAnswers(page, `${trades}/*`, 2); // the confirmation, and the question about it
  await tap(page, 'confirm');
  await expect(page.getByText('may already have gone through')).toBeVisible();
  // Two minutes outlast the quote, yet a trade in doubt must stay confirmable, or the next tap
  // could not settle it.
  await page.clock.fastForward('02:00');
  await bank.settings({ goldTrading: false });
  await tap(page, 'confirm');
  await expect(page.getByText('Gold trading is closed right now')).toBeVisible();
  await expect(page.getByText('may already have gone through')).toBeHidden();
  // The refusal ends the doubt, so the rule for old prices holds again: Confirm stays off until a
  // refresh brings the second of the two POSTs counted below.
  await expect(buttonOf(page, 'confirm')).toBeDisabled();
  await screenshot(page, 'gold-refused');
  await bank.settings({ goldTrading: true });
  await tap(page, 'trade-refresh', 'confirm');
  await expect(page.getByText('Gold sold')).toBeVisible();
  expect(await bank.log('POST', trades)).toHaveLength(2);
});

test('an unsettled price is as old as it is after Back, and is cancelled once it is over', async ({ page, bank }) => {
  allowErrors(/may already have gone through/);
  const secondsLeft = async () => Number(/\d+/.exec(await page.getByRole('timer').innerText())?.[0]);
  await page.clock.install();
  await openFlow(page, 'buyGold', salma);
  await quote(page, '20');
  await loseAnswers(page, `${trades}/*`, 2);
  await tap(page, 'confirm');
  await expect(page.getByText('may already have gone through')).toBeVisible();
  await page.clock.fastForward(30_000);
  await tap(page, 'back');
  await quote(page, '20');
  // Half a minute has passed, so a quote that lasts a minute has at most 30 seconds left. With the
  // rate still at 320.50, this shows that Next reopened the same quote and did not restart its
  // time.
  expect(await secondsLeft()).toBeLessThanOrEqual(30);
  await expect(page.getByTestId('row-rate')).toContainText('320.50');
  await tap(page, 'back');
  await page.clock.fastForward(60_000);
  // The price on the weight page has run out as well by now, and Next would stay disabled without
  // a refresh.
  await tap(page, 'trade-refresh');
  await quote(page, '20');
  await expect(page.getByTestId('row-rate')).toContainText('321.00');
  expect(await secondsLeft()).toBeGreaterThan(50);
  await tap(page, 'confirm');
  await expect(page.getByText('Gold bought')).toBeVisible();
  // The first confirmation was cut off and is not in the log. The bank sees the old quote
  // cancelled before the new one succeeds, so only one can be bought.
  expect(await bodies(bank, 'PATCH', /owntransfers/)).toMatchObject([{ state: 'CANCELLED' }, { state: 'SUCCESS' }]);
});

test('gold waits at the very branch that was chosen', async ({ page, bank }) => {
  await openFlow(page, 'collectGold', salma);
  await tap(page, 'trade-info');
  await closeSheet(page, 'How collecting works', 'collect-info');
  await screenshot(page, 'collect-apply');
  await choose(page, 'branch', 'Riyadh Main Branch');
  // Collecting has a coarser step than trading: 1500 is refused and 2000 taken, although 2000 is
  // over the daily limit of a purchase.
  await inputOf(page, 'trade-weight').fill('1500');
  await expect(buttonOf(page, 'next')).toBeDisabled();
  await inputOf(page, 'trade-weight').fill('2000');
  await tap(page, 'next');
  await expect(page.getByTestId('row-payer')).toContainText(/0003/);
  await tap(page, 'back');
  await expect(page.getByTestId('branch')).toContainText('Riyadh Main Branch');
  await tap(page, 'next');
  await seeTermsSheet(page, 'gold-terms');
  await acceptTerms(page);
  await tap(page, 'confirm');
  await confirmWithCode(page);
  await expect(page.getByTestId('row-dates')).toBeVisible();
  await expect(page.getByTestId('row-branch')).toContainText('Riyadh Main Branch');
  expect((await download(page, () => tap(page, 'view-receipt', 'share'))).name).toBe('collect-gold-receipt.pdf');
  expect(await bodies(bank, 'POST', `${api}/gold`)).toMatchObject([
    { accountId: 3, branchId: 1, weight: { value: 2000, display: '2000.00' } },
  ]);
});

test('tab and search hold together, notes stay with their transaction, and the gold account is renamed', async ({
  page,
  bank,
}) => {
  await openFlow(page, 'goldAccount', salma);
  await tap(page, 'gold-tab-OUT');
  await inputOf(page, 'gold-search').fill('20.00');
  await expect(page.getByTestId(/^tx-/)).toHaveText([/Gold sold/]);
  await tap(page, 'tx-6002', 'gold-note');
  // 15 characters, 11 times, make 165, which is over the limit of 150; ten times would just fit.
  await page.locator('textarea').fill('For the wedding'.repeat(11));
  await sheetDone(page);
  await expect(page.getByText('Enter no more than 150 characters.')).toBeVisible();
  await screenshot(page, 'long-note');
  await page.locator('textarea').fill('For the wedding');
  await sheetDone(page);
  await expect(page.getByTestId('row-note')).toContainText('For the wedding');
  await settle(page);
  await page.keyboard.press('Escape');
  await tap(page, 'gold-tab-ALL');
  await expect(page.getByTestId('tx-6002')).toContainText('For the wedding');
  expect((await download(page, () => tap(page, 'gold-details', 'share'))).name).toBe('gold-account-details.pdf');
  await tap(page, 'gold-rename');
  const name = page.locator('app-edit-account-name-component input');
  await name.fill(' ');
  await sheetDone(page);
  await expect(page.getByRole('dialog').getByText('Fill in “Account name”.')).toBeVisible();
  await name.fill('Nest egg');
  await page.getByRole('dialog').getByText('Save').click();
  await expect(page.getByRole('dialog').getByText('Nest egg')).toBeVisible();
  // One PATCH each: neither the blank name nor the note of 165 characters was sent.
  expect(await bodies(bank, 'PATCH', /nickname/)).toMatchObject([{ id: 3 }]);
  expect(await bodies(bank, 'PATCH', /update_details/)).toHaveLength(1);
});

test('a customer without a gold account is sent back', async ({ page, bank }) => {
  // The account list comes late, so the flow opens before the app can know that there is no gold
  // account. The customer must be sent back once the list is there.
  await bank.faults({ path: `${api}/accounts`, delayMs: 1000, times: 9 });
  await openFlow(page, 'buyGold', { username: 'basim02' });
  await expect(page.getByText("You don't have a gold account yet.")).toBeVisible();
  await expect(page).toHaveURL(/private\/dashboard/);
});
