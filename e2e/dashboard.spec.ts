/*
 * Checks the dashboard in a browser: the amounts and options of the accounts, refreshing with a
 * pull, the tabs, the messages about a move from the merged bank, and what a logout leaves behind.
 * Balances come from two requests, `accounts` and `accountsAll`, and many tests slow or fail one
 * or both through `bank.faults` to see what the page makes of it. Faults and response listeners
 * are set up before the action that sends the request. Where something must stay absent, tests
 * usually call `settle` or wait for another sign first, since an absence can be true merely
 * because it is early.
 */
import type { Page } from '@playwright/test';

import { expect, test } from './bank';
import { acceptTerms, api, choose, languages, tap, tapAndConfirm } from './controls';
import { audit, enterCode, enterPassword, logIn, openApp, openFlow, pressBack, screenshot, settle } from './steps';

/** Logs in without a code. */
const basim = { username: 'basim02', code: null };
/**
 * Gives a locator, not a snapshot, so every assertion on it looks at the page afresh.
 */
const amounts = (page: Page) => page.locator('app-account-panel app-amount');

/** Pulls the page down with one finger. */
async function pullDown(page: Page, distance: number): Promise<void> {
  // Raw touch events are sent over the DevTools protocol, which ties this helper to Chromium.
  const touch = await page.context().newCDPSession(page);
  // Without `y` the list of touch points is empty, which is what the protocol asks for when the
  // finger is lifted.
  const send = (type: 'touchStart' | 'touchMove' | 'touchEnd', y?: number) =>
    touch.send('Input.dispatchTouchEvent', { type, touchPoints: y === undefined ? [] : [{ x: 150, y }] });
  await send('touchStart', 250);
  // The finger moves in steps of 10 pixels, each awaited to keep their order. A distance of 200
  // gives 21 moves, from 250 down to 450; 280 gives 29 and ends at 530.
  for (let moved = 0; moved <= distance; moved += 10) await send('touchMove', 250 + moved);
  await send('touchEnd');
}

for (const language of languages) {
  test(`shows every account to the last halala, and to everybody (${language})`, async ({ page }) => {
    await logIn(page, { language });
    const riyal = language === 'en' ? 'SAR' : 'ر.س';
    // The list fixes the number and the order of the amounts as well as their texts. The currency
    // of the dollar account reads the same in both languages, unlike riyals and grams.
    await expect(amounts(page)).toHaveText([
      `84,250.75 ${riyal}`,
      `21,480.35 ${riyal}`,
      '3,150.40 USD',
      language === 'en' ? '32.50 g' : '32.50 غرام',
    ]);
    await audit(page);
  });
}

test('shows the accounts as soon as one of the two lists is there', async ({ page, bank }) => {
  // One list is held back for 20 seconds, so the amount has to come from the other.
  await bank.faults({ path: `${api}/accountsAll`, delayMs: 20_000 });
  await logIn(page, basim);
  await expect(amounts(page).first()).toHaveText('5,120.05 SAR');
});

test('acts on the account whose options are open, whatever list arrives meanwhile', async ({ page, bank }) => {
  // The delay lets the options of account 1 be opened before this list arrives. `settle` then
  // gives it time to land under the open sheet.
  await bank.faults({ path: `${api}/accountsAll`, delayMs: 1500 });
  await logIn(page);
  await page.getByTestId('account-options-1').click();
  await settle(page);
  await page.getByTestId('account-option-HideBalance').click();
  await expect(page.getByTestId('account-1').getByRole('img', { name: 'Hidden amount' })).toBeVisible();
  // Account 0 must stay readable: hiding it instead would mean that the late list had changed
  // which account the sheet acts on.
  await expect(page.getByTestId('account-0')).toContainText('84,250.75');
  expect(await bank.log('PATCH', `${api}/accounts/1/update_visibility_balance`)).toHaveLength(1);

  await expect(page.getByRole('dialog')).toHaveCount(0); // the sheet has gone down
  await page.getByTestId('account-options-1').click();
  // The same option works as a switch, so a second tap brings the balance back.
  await page.getByTestId('account-option-HideBalance').click();
  await expect(page.getByTestId('account-1')).toContainText('21,480.35');
});

test('renames an account and copies its number', async ({ page, bank, context }) => {
  // Needed for `readText` at the end of the test, which the browser would otherwise refuse or ask
  // about.
  await context.grantPermissions(['clipboard-read']);
  await bank.faults({ path: `${api}/accountsAll`, delayMs: 2000 });
  // Listening starts before the login so that the answer cannot be missed; it is awaited only once
  // the name form is open.
  const list = page.waitForResponse('**/accountsAll');
  await logIn(page);
  await page.getByTestId('account-options-1').click();
  await page.getByTestId('account-option-EditName').click();
  await list; // and with it the primary account is selected
  await page.getByLabel('Account name').fill('Holidays');
  await page.getByText('Save').click();
  await expect(page.getByTestId('account-1')).toContainText('Holidays');

  await page.getByTestId('account-options-1').click();
  await page.getByTestId('account-option-CopyDetails').click();
  await expect(page.getByText('Account details copied')).toBeVisible();
  // The copied text carries the new name, so the rename has reached the copy action too and not
  // just the row.
  expect(await page.evaluate(() => navigator.clipboard.readText())).toBe('Holidays: 0000 0160 0002');
});

test('says so when the accounts cannot be loaded, and tries again', async ({ page, bank }) => {
  const error = { status: 500, body: { code: 'mwexception', message: 'The bank is resting.' } };
  // Both lists have to fail, because one of them is enough to show accounts. The retry below
  // counts on these faults being used up by the first load.
  await bank.faults({ path: `${api}/accountsAll`, ...error }, { path: `${api}/accounts`, ...error });
  await logIn(page, basim);
  await expect(page.getByText("We couldn't load your accounts")).toBeVisible();
  await settle(page);
  await expect(page.locator('.qui-notification')).toHaveCount(0); // the page says it
  await page.getByRole('button', { name: 'Try again' }).click();
  await expect(amounts(page).first()).toHaveText('5,120.05 SAR');
});

test('refreshes with a pull, and marks amounts that could not be refreshed', async ({ page, bank }) => {
  await logIn(page, basim);
  await expect(amounts(page)).toHaveCount(2);
  // A function rather than a number, because `expect.poll` has to ask the log again until the
  // count is right.
  const asked = async () => (await bank.log('GET', `${api}/accountsAll`)).length;
  // A pull of 200 pixels is too short: the count stays at the one request made by the login. The
  // pull of 280 further down does refresh and makes it two, so the threshold lies between them.
  await pullDown(page, 200);
  await settle(page);
  expect(await asked()).toBe(1);
  await pullDown(page, 280);
  await expect.poll(asked).toBe(2);

  await bank.faults({ path: `${api}/accountsAll`, status: 500 }, { path: `${api}/accounts`, status: 500 });
  // A pull counts again once the last one has ended.
  await expect(async () => {
    await pullDown(page, 280);
    await expect(page.getByText('These amounts may be out of date.')).toBeVisible({ timeout: 2000 });
  }).toPass();
  // A failed refresh keeps the last known amount on the page beside the warning, rather than
  // clearing it.
  await expect(amounts(page).first()).toHaveText('5,120.05 SAR');
});

test('after a payment no old balance is shown while the new one is on its way', async ({ page, bank }) => {
  const balance = page.getByTestId('account-0').locator('app-amount');
  const lists = [`${api}/accounts`, `${api}/accountsAll`];
  await openFlow(page, 'billPayment');
  await tap(page, 'bill-2', 'bill-pay', 'next');
  await acceptTerms(page);
  // Set just before the payment is confirmed, so that the delay falls on the lists loaded
  // afterwards. Six seconds leave time to return to the dashboard and find the balance missing.
  await bank.faults(...lists.map((path) => ({ path, delayMs: 6000 })));
  await tapAndConfirm(page, 'confirm');
  await tap(page, 'result-done', 'back');
  await expect(balance).toBeHidden();
  await expect(balance).toBeVisible();
  // The account starts at 84,250.75 SAR, as the first test shows, so this is the balance after
  // 100.00 has been paid.
  await expect(balance).toHaveText('84,150.75 SAR');
});

test("shows nothing of one customer's to the next one", async ({ page, bank }) => {
  await logIn(page);
  await expect(page.getByText('Everyday account')).toBeVisible();
  await page.getByRole('button', { name: 'Log out' }).click();
  // With both lists failing for the next customer, nothing new covers what the page may have kept
  // from the previous one.
  await bank.faults({ path: `${api}/accountsAll`, status: 500 }, { path: `${api}/accounts`, status: 500 });
  await enterPassword(page, basim.username);
  await expect(page.getByText("We couldn't load your accounts")).toBeVisible();
  // Checked after the failure message, when the second customer's dashboard has finished trying to
  // load.
  await expect(page.getByText(/Amal|Everyday account|84,250/)).toHaveCount(0);
});

test('leads to a feature, and back to the same tab', async ({ page }) => {
  await logIn(page, basim);
  await page.getByTestId('dash-tab-PAYMENTS').click();
  await page.getByText('Mobile top-up').click();
  await expect(page.getByText('No numbers with this operator yet')).toBeVisible();
  await page.getByTestId('back').click();
  await expect(page.getByTestId('dash-tab-PAYMENTS')).toHaveAttribute('aria-current', 'page');
});

test('keeps three tabs under Products, and remembers the one that was open', async ({ page }) => {
  await logIn(page, basim);
  // The exact list shows that Wealth has no place of its own in the bar; its tab is reached
  // through Products.
  await expect(page.locator('app-tab-bar button')).toHaveText(['Home', 'Payments', 'Cards', 'Products', 'Log out']);
  await page.getByTestId('dash-tab-PRODUCTS').click();
  await expect(page.locator('app-finance-tab-view')).toBeVisible();
  await page.getByTestId('dash-tab-WEALTH').click();
  // Leaving for the accounts and coming back is what puts the memory to the test: Products must
  // reopen on Wealth, not on the finance view it showed first.
  await page.getByTestId('dash-tab-ACCOUNTS').click();
  await expect(amounts(page)).toHaveCount(2);
  await page.getByTestId('dash-tab-PRODUCTS').click();
  await expect(page.locator('app-wealth-tab-view')).toBeVisible();
  await expect(page.getByTestId('dash-tab-WEALTH')).toHaveAttribute('aria-selected', 'true');
});

test('lets the customer sell gold once a pull has brought the transactions that failed', async ({ page, bank }) => {
  await bank.faults({ path: `${api}/accounts/3/transactions/last_ten`, status: 500 });
  // Listening begins before the login, which sends this request. Awaiting the 500 proves that the
  // button is disabled after a failure and not just while loading.
  const failed = page.waitForResponse('**/last_ten');
  await logIn(page);
  expect((await failed).status()).toBe(500);
  await expect(page.getByRole('button', { name: 'Sell' })).toBeDisabled();
  await pullDown(page, 280);
  await expect(page.getByRole('button', { name: 'Sell' })).toBeEnabled();
});

test('leads a customer of the merged bank through the move', async ({ page, bank }) => {
  const record = { tundraCustomer: true, onboardingDone: false, accountsDone: true, cardsDone: false };
  // A fault with status 200 replaces the answer with this record. `times: 2` covers two requests
  // instead of the first alone.
  await bank.faults({ path: `${api}/online_account_opening/check_tundra_step`, status: 200, body: record, times: 2 });
  await logIn(page, basim);
  await expect(page.getByText('Activate your debit card')).toBeVisible();
  await expect(amounts(page)).toHaveCount(2);
});

test('calls the move complete only when no standing order waits', async ({ page, bank }) => {
  const record = { tundraCustomer: true, accountsDone: true, cardsDone: true, beneficiariesDone: true };
  const path = `${api}/online_account_opening/check_tundra_step`;
  const isOver = page.getByText('Your move to Orla is complete.');
  // With an entry set to true in `accountsStandingDone` the page is expected to show the standing
  // order task, although the three other parts are done.
  await bank.faults({
    path,
    status: 200,
    body: { ...record, accountsStandingDone: { '000002200001': true } },
    times: 2,
  });
  await logIn(page, basim);
  await expect(page.getByText('Activate your standing orders')).toHaveCount(1);
  await expect(isOver).toHaveCount(0);
  await page.getByText('Log out').click();
  // Resets the bank between the two logins, so that no unused answer with a standing order reaches
  // the second one. The new record is set afterwards for the same reason.
  await bank.reset();
  await bank.faults({ path, status: 200, body: record, times: 2 });
  await logIn(page, basim);
  await expect(isOver).toBeVisible();
});

test('congratulates a customer whose move ends, and leads to the bills', async ({ page, bank }) => {
  // `beneficiariesDone` is missing here, so one task is still open. The record set later adds it,
  // and that change during the session is what brings the congratulation.
  const record = { tundraCustomer: true, accountsDone: true, cardsDone: true };
  const path = `${api}/online_account_opening/check_tundra_step`;
  await bank.faults({ path, status: 200, body: record, times: 2 });
  await logIn(page);
  await expect(page.getByTestId('tile-beneficiaries')).toBeVisible();
  // Opening an account asks the bank again how far the move is.
  await bank.faults({ path, status: 200, body: { ...record, beneficiariesDone: true }, times: 2 });
  await page.getByTestId('dash-plus').click();
  await page.getByTestId('new-account-OPEN_NEW_ACCOUNT').click();
  await choose(page, page.locator('qui-dropdown-field'), 0);
  // `force` skips the checks on whether the box can be clicked, such as whether another element
  // covers it.
  await page.getByRole('checkbox').check({ force: true });
  await page.getByTestId('next').click();
  await enterCode(page, '1234');
  await page.getByTestId('result-done').click();
  await expect(page.getByText("You're all set")).toBeVisible();
  await screenshot(page, 'move-finished');
  await page.getByRole('button', { name: 'Continue' }).click();
  await expect(page.getByText('Your bills have moved too')).toBeVisible();
  await screenshot(page, 'move-bills');
  await page.getByRole('button', { name: 'Go to my bills' }).click();
  await expect(page).not.toHaveURL(/dashboard-dashboard/);
});

test('tells once on each phone that the app is new', async ({ page }) => {
  await page.route('**/public/v1/applications*', async (route) => {
    const response = await route.fetch();
    // The flag stands after the spread, so it wins over the value in the real answer while all
    // other fields stay as they are.
    await route.fulfill({ response, json: { ...(await response.json()), showDisclaimerAfterLogin: true } });
  });
  await logIn(page, basim);
  await expect(page.getByText("You're among the first")).toBeVisible();
  await audit(page);
  await page.getByRole('button', { name: 'Close' }).click();
  // Opening an account and going back shows the dashboard a second time, when the message could
  // appear again. `settle` gives it time to do so before its absence is checked.
  await page.getByTestId('account-1').click();
  await expect(page.getByTestId('details-more')).toBeVisible();
  await settle(page);
  await pressBack(page);
  await expect(amounts(page)).toHaveCount(2);
  await settle(page);
  await expect(page.getByRole('dialog')).toBeHidden();
});

test('a lease leads to its management from its menu, and back to the tab', async ({ page }) => {
  await logIn(page);
  await page.getByTestId('dash-tab-PRODUCTS').click();
  // The pattern waits for an amount with two decimals without fixing its value.
  await expect(page.getByTestId('lease-0')).toContainText(/\d\.\d\d SAR/);
  await screenshot(page, 'finance-tab');
  await page.getByTestId('lease-more-0').click();
  await page.getByTestId('option-manage').click();
  // The flow must have left the dashboard before going back, or the step back would start from the
  // wrong page.
  await expect(page).not.toHaveURL(/dashboard-dashboard/);
  await settle(page);
  await pressBack(page);
  await expect(page.getByTestId('lease-0')).toBeVisible();
});

test('a login with a card waits for nothing but the accounts, and opens no new one', async ({ page, bank }) => {
  // This answer takes 20 seconds, so a login that waited for it would not show the accounts in
  // time.
  await bank.faults({ path: `${api}/online_account_opening/check_tundra_step`, delayMs: 20_000 });
  await openApp(page, { storage: { username: 'amal_01', fullName: 'AMAL NASSER SALEM' } });
  await page.getByText('Forgot your password?').click();
  await page.getByText('Log in with your card').click();
  await choose(page, page.locator('qui-dropdown-field'), 'Debit card');
  await page.locator('#debitCardNumber').fill('4500000000000015');
  await page.locator('#password').fill('1234');
  await page.locator('#toLogin').click();
  await enterCode(page, '1234');
  await expect(amounts(page).first()).toHaveText('84,250.75 SAR');

  await page.getByTestId('dash-plus').click();
  // After a login with a card, the plus button offers a fresh login in place of a new account, and
  // taking it leads to the password field.
  await page.getByRole('button', { name: 'Log out and log in again' }).click();
  await expect(page.locator('#password')).toBeVisible();
});

test('what has no name goes by its number, and a home finance by its total', async ({ page }) => {
  // The pattern covers the accounts and the leases in one go, since both lists carry names to be
  // removed.
  await page.route(/\/api\/private\/.*(accounts|autoLeasings)/, async (route) => {
    const response = await route.fetch();
    // Works on the raw text, so it reaches nested fields too: `"nickName":"Holidays"` becomes
    // `"nickName":null`. It matches only where no space follows the colon, and a value must not
    // contain an escaped quote, as the match ends at the first quote.
    const withoutNames = (await response.text()).replace(
      /"(nickName|carBrand|carModel|carModelYear)":"[^"]*"/g,
      '"$1":null',
    );
    await route.fulfill({ response, body: withoutNames });
  });
  await logIn(page);
  await expect(page.getByRole('button', { name: 'Options for 0000 0160 0002' })).toBeVisible();
  await tap(page, 'dash-tab-PRODUCTS');
  await expect(page.getByTestId('rf-2')).toContainText('420,000.00 SAR');
  // Without make, model and year the lease button is found by its number alone.
  await tap(page, page.getByRole('button', { name: '7700 0010 0001' }));
  await expect(page).toHaveURL(/autoLeaseManageAccount/);
});
