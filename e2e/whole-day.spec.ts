// The areas were built side by side; a customer meets one app.
import type { Page } from '@playwright/test';

import { expect, test } from './bank';
import { tapOnTile, tile } from './cards.steps';
import { acceptTerms, choose, tap, tapAndConfirm } from './controls';
import { preparePayment } from './credit-cards.steps';
import { confirmWithCode, enterPassword, followLink, logIn, pressBack, settle } from './steps';
import { choosePayee, enterAmount, review } from './transfers.steps';

/**
 * Two decimals and grouped thousands, as the pages print amounts: 1000 becomes 1,000.00.
 */
const riyals = (value: number) => value.toLocaleString('en', { minimumFractionDigits: 2, maximumFractionDigits: 2 });

/**
 * Opens a flow by link and waits until the dashboard has been left, so that later steps don't act
 * on the old page.
 */
async function open(page: Page, flowName: string, data = {}): Promise<void> {
  await followLink(page, flowName, data);
  await expect(page).not.toHaveURL(/\/dashboard\//);
  await settle(page);
}

/** By the phone's back button alone. */
async function goHome(page: Page): Promise<void> {
  // The number of pages to go back differs from flow to flow. Each round presses back unless the
  // dashboard is already there, then gives the address a second to change, for up to 30 seconds in
  // all.
  await expect(async () => {
    if (!page.url().includes('/dashboard/')) await pressBack(page);
    await expect(page).toHaveURL(/\/dashboard\//, { timeout: 1000 });
  }).toPass({ timeout: 30_000 });
  // The dashboard may return on another tab, and the balances checked next are on this one.
  await tap(page, 'dash-tab-ACCOUNTS');
}

test("one customer's day adds up everywhere, and the next customer sees nothing of it", async ({ page, bank }) => {
  // Triples the time limit, as all the steps run in one test.
  test.slow();
  let balance = 84_250.75;
  const expectPaid = async (amount: number) => {
    await expect(page.getByTestId('result-done')).toBeVisible();
    await goHome(page);
    // The subtraction runs first and its result is what gets formatted, so the balance carries
    // over from step to step. It goes from 84,250.75 to 83,250.75 after the transfer and to
    // 71,152.00 after the gold. Skipping or reordering a payment therefore breaks the checks after
    // it.
    await expect(page.getByTestId('account-0')).toContainText(riyals((balance -= amount)));
  };
  await logIn(page);

  await test.step('a transfer', async () => {
    await open(page, 'transfers');
    await enterAmount(page, '1000');
    await choosePayee(page, 'BANK', 11);
    await review(page);
    await tapAndConfirm(page, 'confirm');
    await expectPaid(1000);
  });
  await test.step('a bill', async () => {
    await open(page, 'billPayment');
    await tap(page, 'bill-2', 'bill-pay', 'next');
    await acceptTerms(page);
    await tapAndConfirm(page, 'confirm');
    await expectPaid(100);
  });
  await test.step('a government fee', async () => {
    await open(page, 'governmentPayment');
    await tap(page, 'serviceField', 'gov-service-3');
    await choose(page, 'iqamaIdDropDown', /A registered/);
    await choose(page, 'iqamaIdRegistered', 'Driver • 2000000014');
    await choose(page, 'iqamaDuration', '2 years');
    await page.locator('#next').click();
    await acceptTerms(page);
    await tapAndConfirm(page, 'confirm');
    await expectPaid(200);
  });
  await test.step('a frozen card', async () => {
    await open(page, 'debitCard');
    await tapOnTile(page, 'debit-0', 'freeze');
    await tap(page, 'next');
    await settle(page);
    // Leaving and opening the cards again shows that the freeze is kept and not just drawn on the
    // tile.
    await goHome(page);
    await open(page, 'debitCard');
    await expect(tile(page, 'debit-0')).toContainText('Frozen');
    await goHome(page);
  });
  await test.step('a credit card', async () => {
    await open(page, 'creditCardPayment', { cardId: '12' });
    await preparePayment(page, 'MINIMUM');
    await tapAndConfirm(page, 'next');
    await expectPaid(305);
  });
  await test.step('a lease', async () => {
    // expectPaid left the accounts tab open, so the products have to be chosen first.
    await tap(page, 'dash-tab-PRODUCTS');
    await page.getByTestId('lease-0').getByRole('button').first().click();
    await tap(page, 'back', 'pay');
    await tap(page, 'next', 'confirm');
    await confirmWithCode(page);
    await expectPaid(1850);
  });
  await test.step('gold', async () => {
    await page.getByRole('button', { name: 'Buy', exact: true }).click();
    await page.getByTestId('trade-weight').locator('input').fill('30');
    await tap(page, 'next');
    await expect(page.getByTestId('row-total')).toContainText('9,643.75');
    await tap(page, 'confirm');
    await expectPaid(9643.75);
    await expect(page.getByTestId('account-3')).toContainText('62.50');
  });
  await test.step('an address', async () => {
    await open(page, 'personalInfoManage');
    await tap(page, 'info-nationalAddress', 'next');
    // Nothing is paid here: an amount of 0 checks that the balance stays as it was.
    await expectPaid(0);
  });
  await test.step("the account's transactions", async () => {
    await open(page, 'accounts');
    const rows = page.locator('app-transaction-row');
    // The newest payment comes first, so the amounts stand in reverse order of the steps. The
    // frozen card and the address leave no row between them.
    for (const [index, amount] of [9643.75, 1850, 305, 200, 100, 1000].entries()) {
      await expect(rows.nth(index)).toContainText(riyals(amount));
    }
    await goHome(page);
  });

  await test.step('the next customer', async () => {
    await page.getByRole('button', { name: 'Log out' }).click();
    await expect(page.locator('#username')).toBeVisible();
    // Counted once the login page shows, so that the check at the end covers just what is
    // requested from here on.
    const before = (await bank.log()).length;
    await enterPassword(page, 'salma20');
    await confirmWithCode(page);
    await expect(page.getByText(/Good \w+, Salma/)).toBeVisible();
    // Names and numbers that belong to the first customer's day, such as the id chosen for the
    // government fee. The optional spaces catch account numbers whether they are printed in groups
    // or not.
    const amals = /Amal|Ali Saleh|40022871|2000000014|0000 ?0160 ?000\d|7700 ?0010 ?0001|•••• 0015/i;
    // Reads the page a single time without retrying, so it must be called after the page has
    // settled. Both loops below see to that.
    const expectNothingOfHers = async () => expect(await page.locator('body').innerText()).not.toMatch(amals);
    for (const flowName of [
      'accounts',
      'transfers',
      'billPayment',
      'governmentPayment',
      'creditCards',
      'personalInfoManage',
    ]) {
      await open(page, flowName);
      await expectNothingOfHers();
      await goHome(page);
    }
    for (const tab of ['CCARDS', 'PRODUCTS', 'WEALTH']) {
      await tap(page, `dash-tab-${tab}`);
      await settle(page);
      await expectNothingOfHers();
    }
    // Looks past the screen: data of the first customer must not slip into the paths, queries or
    // bodies sent for the second one either.
    const requests = (await bank.log()).slice(before).map(({ path, query, body }) => ({ path, query, body }));
    expect(JSON.stringify(requests)).not.toMatch(amals);
  });
});
