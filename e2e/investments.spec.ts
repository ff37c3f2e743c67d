/*
 * Drives deposits into funds, and the fund and portfolio pages, through the browser against a test
 * bank whose answers can be changed. Most deposits share reviewDeposit, which stops at a review
 * with accepted terms, so a test can arrange a fault before it taps confirm. The outcome is judged
 * by the texts on the page and, in some tests, by the requests in the bank's log. Faults and
 * routes have to be in place before the tap that sends the request.
 */
import type { Page } from '@playwright/test';

import { allowErrors, expect, test } from './bank';
import { acceptTerms, bodies, buttonOf, closeSheet, inputOf, tap } from './controls';
import { audit, confirmWithCode, download, loseConfirmation, openFlow, pressBack, screenshot } from './steps';

const deposits = '/private/v1/capitaltransfers';

/**
 * Leaves the deposit of 1,000 unconfirmed: the caller still has to tap confirm and enter a code.
 * No account to pay from is chosen here, so the one the page preselects is used.
 */
async function reviewDeposit(page: Page, fund: number): Promise<void> {
  await tap(page, `fund-add-${fund}`, 'next');
  await inputOf(page, 'amount').fill('1000');
  await tap(page, 'next');
  await acceptTerms(page);
}

test('money is added in another currency, and uses up the limit', async ({ page, bank }) => {
  await openFlow(page, 'orlacInvestment');
  await reviewDeposit(page, 21);
  await expect(page.getByTestId('row-rate')).toContainText('1 SAR = 0.266667 USD');
  await audit(page);
  await tap(page, 'confirm');
  await confirmWithCode(page);
  // 1,000 × 0.266667 = 266.667, shown rounded to 266.67. The receipt further down has to carry the
  // same figure.
  await expect(page.getByText('266.67 USD is in your fund account now.')).toBeVisible();
  // toMatchObject compares arrays by length and order, so exactly two POSTs may be there: one
  // without an amount, then one with the money in riyals, not in the fund's dollars.
  expect(await bodies(bank, 'POST', deposits)).toMatchObject([
    { amount: null },
    { account: { id: 0 }, investmentAccount: { number: '800016000211' }, amount: { value: 1000, currency: 'SAR' } },
  ]);
  await tap(page, 'view-receipt');
  expect((await download(page, () => tap(page, 'share'))).text).toContain('266.67');
});

test('above the limit less is offered, and the chosen cash account stays', async ({ page, bank }) => {
  const limit = { availableLimit: { value: 100, display: '100.00', currency: 'SAR' } };
  // A fault with status 200 replaces a good answer: 100 riyals are left, so the 150 typed below is
  // too much.
  await bank.faults({ path: '/private/v1/limits/own', status: 200, body: limit });
  await openFlow(page, 'orlacInvestment');
  await tap(page, 'fund-add-21');
  await tap(page, 'cash-panel', 'account-800016000212');
  await tap(page, 'next');
  await inputOf(page, 'amount').fill('150');
  await tap(page, 'next');
  await expect(page.getByText('up to 100.00 SAR')).toBeVisible();
  // Back has to close the offer and stay on the amount page, where the amount can be typed again.
  await pressBack(page);
  await expect(page.getByRole('dialog')).toBeHidden();
  await inputOf(page, 'amount').fill('150');
  await tap(page, 'next');
  // Neither an empty amount nor one riyal above the 100 that are left may go on; 80 may.
  for (const amount of ['', '101']) {
    await inputOf(page, 'available-today').fill(amount);
    await expect(buttonOf(page, 'continue')).toBeDisabled();
  }
  await inputOf(page, 'available-today').fill('80');
  await tap(page, 'continue');
  await expect(page.locator('app-add-money-review')).toContainText('80.00 SAR');
  // The account picked before the offer has to survive both the offer and two steps back.
  await tap(page, 'back', 'back');
  await expect(page.getByTestId('cash-panel')).toContainText('Cash in riyals');
});

test('a fund account shows its funds, and nothing pays while the accounts are missing', async ({ page, bank }) => {
  await openFlow(page, 'orlacInvestment');
  await tap(page, 'trade-info');
  await closeSheet(page, 'Orla Capital funds', 'funds-info');
  await tap(page, 'fund-add-23');
  await expect(buttonOf(page, 'next')).toBeDisabled();
  await tap(page, 'back', 'fund-21', 'fund-filter-USD');
  // An array in toHaveText fixes the number and order of the matches, so the USD filter has to
  // leave just these two holdings.
  await expect(page.getByTestId(/^holding-/)).toHaveText([/Global Equity Fund/, /SKF/]);
  await tap(page, page.getByTestId(/^holding-/).last());
  await closeSheet(page, /SKF.*Unit price/, 'fund-holding');
  await bank.faults({ path: '/private/v1/accounts', status: 500 });
  await tap(page, 'fund-add');
  await expect(page.getByTestId('load-failed')).toBeVisible();
  // A count of 0 means that the button is absent from the page, not merely hidden or disabled.
  await expect(page.getByTestId('next')).toHaveCount(0);
  await tap(page, 'back');
  await expect(page.locator('app-fund-account-dashboard')).toBeVisible();
});

test('a lost answer is no failure and adds the money once; a refusal is one', async ({ page, bank }) => {
  allowErrors(/may already have gone through/);
  await openFlow(page, 'orlacInvestment');
  await reviewDeposit(page, 22);
  await loseConfirmation(bank, deposits);
  await tap(page, 'confirm');
  await confirmWithCode(page);
  await expect(page.getByText('may already have gone through')).toBeVisible();
  // Without arguments no fault is left, so the next confirm gets through. No code is entered after
  // it: the repeat has to complete the first deposit, not make another.
  await bank.faults();
  await tap(page, 'confirm', 'result-done', 'dash-tab-PRODUCTS', 'dash-tab-WEALTH', 'wealth-GoToFunds');
  await expect(page.getByTestId('fund-22')).toContainText('31,330.00');

  await reviewDeposit(page, 22);
  // This time the bank does answer, with a refusal, so the page can say for certain that no money
  // left.
  await bank.faults({ method: 'PATCH', path: `${deposits}/*`, status: 400, body: { message: 'The fund is closed.' } });
  await tap(page, 'confirm');
  await confirmWithCode(page);
  await expect(page.getByText('No money left your account.')).toBeVisible();
  await expect(page.getByText('The fund is closed.')).toBeVisible();
  await tap(page, 'customer-care');
  await expect(page).toHaveURL(/settings/i);
});

for (const [language, wayOn] of [
  ['en', 'Start your deposit again'],
  ['ar', 'ابدأ الإيداع من جديد'],
] as const) {
  test(`a deposit that comes too late for its rate says how to go on (${language})`, async ({ page, bank }) => {
    await bank.settings({ quoteSeconds: 0.01 });
    // The bank lets the rate lapse after 0.01 seconds, while the page is told 60. With the real
    // figure the page could see by itself that the rate is out, and the late confirmation wouldn't
    // be put to the test. The pattern has no wildcard at its end, so requests for a single deposit
    // pass untouched.
    await page.route(`**/api${deposits}`, async (route) => {
      const response = await route.fetch();
      await route.fulfill({
        response,
        body: (await response.text()).replace('"currencyExpiryTime":0.01', '"currencyExpiryTime":60'),
      });
    });
    await openFlow(page, 'orlacInvestment', { language });
    await reviewDeposit(page, 21);
    await tap(page, 'confirm');
    await confirmWithCode(page);
    await expect(page.getByText(wayOn)).toBeVisible();
    await screenshot(page, `${language}-deposit-too-late`);
  });
}

test('an account without money stays chosen, with a warning', async ({ page }) => {
  // The pattern takes the list of accounts with or without a query, but no path below it.
  await page.route(/\/private\/v1\/accounts(\?.*)?$/, async (route) => {
    const response = await route.fetch();
    const accounts = (await response.json()) as { balance: object }[];
    // Changing the balance in place keeps its other fields. Without a second account the empty
    // object would take the change, and the answer would stay as it was.
    Object.assign(accounts[1]?.balance ?? {}, { value: 0, display: '0.00' });
    await route.fulfill({ response, json: accounts });
  });
  await openFlow(page, 'orlacInvestment');
  await tap(page, 'fund-add-22');
  await screenshot(page, 'fund-accounts');
  await tap(page, 'pay-panel');
  await screenshot(page, 'fund-payers');
  await page.getByRole('dialog').getByText('Everyday account').click();
  await expect(page.getByText("There's no money in this account.")).toBeVisible();
  // Without exact, the name would also match a longer one that contains "ok", in upper or lower
  // case.
  await page.getByRole('button', { name: 'OK', exact: true }).click();
  await expect(page.getByTestId('pay-panel')).toContainText('Everyday account');
});

test('a portfolio shows its own figures', async ({ page, bank }) => {
  await openFlow(page, 'tadawulPortfolio', { data: { step: 'tradingAccount' } });
  await tap(page, 'portfolio-32');
  await expect(page.getByTestId('row-invested')).toContainText('8,860.00');
  await expect(page.getByTestId('share-4002')).not.toContainText('%');
  await audit(page);
  await tap(page, 'share-4002');
  // The $ pins the end of the text, so 100 shares wouldn't pass for 10.
  await expect(page.getByTestId('row-quantity')).toHaveText(/Shares\s*10\s*$/);
  await page.keyboard.press('Escape');
  await tap(page, 'back', 'portfolio-33');
  await expect(page.getByText('There are no shares in this portfolio')).toBeVisible();
  // at(-1) takes the last character of the path, which works while the ids have one digit. The
  // requests end in 1 and 2, although the cards are numbered 32 and 33.
  expect((await bank.log('GET', /v2\/portifolios/)).map(({ path }) => path.at(-1))).toEqual(['1', '2']);
});
