/*
 * Takes share offerings through subscribing and selling, with slow, lost and refused answers and
 * with a closed market. Subscriptions go through reviewSubscription up to an accepted review, and
 * the tests differ in what they do around the confirm. Selling depends on the bank's ipoMarket
 * setting, which a test can switch while the page is open. The bank's log then shows what was sent
 * and how often.
 */
import type { Page } from '@playwright/test';

import { allowErrors, expect, test } from './bank';
import { acceptTerms, bodies, buttonOf, chooseAccount, closeSheet, inputOf, tap } from './controls';
import { audit, confirmWithCode, download, enterCode, loseConfirmation, openFlow, pressBack } from './steps';
import { openWealthTab } from './wealth.steps';

const ipos = '/private/v1/ipos';
const subscriptions = `${ipos}/subscriptionsRegister`;

/**
 * Needs an offering on ipo-3 that is still open to the customer, and leaves the confirm to the
 * caller. The account isn't chosen but checked: the current account has to be preselected.
 */
async function reviewSubscription(page: Page): Promise<void> {
  await tap(page, 'ipo-3', 'next');
  await inputOf(page, 'shares').fill('20');
  await tap(page, 'next');
  await expect(page.getByTestId('pay-account')).toContainText('Current account');
  await tap(page, 'next');
  await acceptTerms(page);
}

test('a subscription is for the chosen company, once, whatever comes late', async ({ page, bank }) => {
  // The answer for company 0 takes 3 seconds, so it can come when company 3 is already on the
  // screen, and mustn't replace it. The 2 seconds on the PATCH leave time to press back before its
  // answer.
  await bank.faults(
    { path: `${ipos}/subscriptions/0`, delayMs: 3000 },
    { method: 'PATCH', path: `${subscriptions}/*`, delayMs: 2000 },
  );
  await openWealthTab(page);
  await tap(page, 'wealth-GoToIpos');
  await expect(buttonOf(page, 'ipo-action-1')).toBeDisabled();
  await audit(page);
  await tap(page, 'ipo-0', 'back');
  await reviewSubscription(page);
  await expect(page.getByTestId('row-total')).toContainText('2,400.00');
  await tap(page, 'confirm');
  await enterCode(page, '1234');
  // Once the inputs are gone, the code has been taken. Back is then pressed while the answer to
  // the PATCH is still out, and the subscription has to finish all the same.
  await expect.poll(async () => page.locator('app-code-entry input').count()).toBe(0);
  await pressBack(page);
  await expect(page.getByText("You've subscribed")).toBeVisible();
  expect(await bodies(bank, 'POST', subscriptions)).toMatchObject([
    { companyIndex: '3', accountIndex: '0', numberOfShares: 20, numberOfSubscriber: 3 },
  ]);
  expect((await download(page, () => tap(page, 'view-receipt'))).text).toContain('Afiya Health');
  await tap(page, 'result-done', 'ipo-3');
  await expect(page.getByText('You subscribed to this IPO on')).toBeVisible();
  await expect(buttonOf(page, 'next')).toBeDisabled();
  await tap(page, 'back', 'ipo-0', 'next');
  // The 20 shares typed for company 3 mustn't turn up in the form for company 0.
  await expect(inputOf(page, 'shares')).toHaveValue('');
  await page.getByRole('button', { name: 'Add a dependant' }).click();
  await closeSheet(page, 'family card', 'ipo-dependants');
});

test('a lost answer subscribes once', async ({ page, bank }) => {
  allowErrors(/may already have gone through/);
  await openFlow(page, 'ipo-dashboard');
  await reviewSubscription(page);
  await loseConfirmation(bank, subscriptions);
  await tap(page, 'confirm');
  await confirmWithCode(page);
  await expect(page.getByText('may already have gone through')).toBeVisible();
  await bank.faults();
  // No second code is entered: the repeat completes the subscription of the first try, hence the
  // single POST below.
  await tap(page, 'confirm');
  await expect(page.getByText("You've subscribed")).toBeVisible();
  expect(await bank.log('POST', subscriptions)).toHaveLength(1);
});

test('the only holding is sold from the wealth tab, and a refusal is told', async ({ page, bank }) => {
  allowErrors(/400/);
  await openWealthTab(page, { username: 'basim02' });
  await tap(page, 'ipo-action-0', 'next');
  await expect(buttonOf(page, 'next')).toBeDisabled();
  await chooseAccount(page, 'pay-account', 'account-1');
  await tap(page, 'next');
  await acceptTerms(page);
  // The market closes after the sale is filled in, so the refusal comes at the confirm. Once it's
  // open again the same page goes on, without choosing the account or accepting the terms anew.
  await bank.settings({ ipoMarket: false });
  await tap(page, 'confirm');
  await expect(page.getByText('The market is closed right now.')).toBeVisible();
  await bank.settings({ ipoMarket: true });
  expect((await download(page, () => tap(page, 'confirm', 'view-receipt'))).name).toBe('document.pdf');
  await tap(page, 'result-done', 'wealth-GoToTadawul');
  await expect(page.getByText('650.00')).toBeVisible();
  // Looks at the last POST, because the refused try may stand before it.
  expect((await bank.log('POST', `${ipos}/selling`)).at(-1)?.body).toMatchObject({
    companyIndex: '0',
    type: 'IPOSELL',
  });
});

test('a closed market offers a reminder, also after its hours failed to load', async ({ page, bank }) => {
  await bank.settings({ ipoMarket: false });
  // The error is spent on the first request for the hours, so they have to be fetched again before
  // the text with 10:00 to 15:00 can appear.
  await bank.faults({ path: `${ipos}/open_market_reminder/time`, status: 500 });
  await openFlow(page, 'ipo-dashboard', { data: { step: 'sellIpoDashboard' } });
  await expect(page.getByTestId('ipo-0')).toContainText('37.50');
  await tap(page, 'ipo-0');
  await expect(page.getByText('from 10:00 to 15:00')).toBeVisible();
  await page.getByRole('button', { name: 'Remind me' }).click();
  await tap(page, 'result-done');
  await expect(buttonOf(page, 'ipo-action-1')).toBeDisabled();
  expect(await bank.log('PUT', `${ipos}/open_market_reminder`)).toHaveLength(1);
  // Declining the reminder has to leave the holding on view, but not for sale.
  await tap(page, 'ipo-0');
  await page.getByRole('button', { name: 'Cancel' }).click();
  await expect(page.getByText('You can sell these shares when the market opens.')).toBeVisible();
  await expect(buttonOf(page, 'next')).toBeDisabled();
});
