/*
 * Follows an order of cheque books whose confirmation fails, gets lost or is interrupted, and
 * checks that the customer is told the truth and doesn't order twice by accident. A POST creates
 * the order, and a PATCH carries the code that confirms it. Tests disturb the PATCH, so the
 * trouble must be arranged before enterCode, and they count the POSTs to see how many orders
 * exist. What is still open is kept in localStorage, which lets the app ask about it after a
 * restart.
 */
import type { Page } from '@playwright/test';

import { confirmChequeBooks, openService, orderChequeBooks } from './accounts.steps';
import { type Bank, expect, test } from './bank';
import { enterCode, enterPassword, followLink, logIn, settle } from './steps';

const orders = '/private/v1/chequebooks';
/**
 * Only the method and path: each test spreads this into a fault and adds what should go wrong. The
 * star stands for the id of the order.
 */
const patch = { method: 'PATCH', path: `${orders}/*` };
const read = { method: 'GET', path: `${orders}/*` };

const doubt = (page: Page) => page.getByText(/may already have gone through/);
const result = (page: Page) => page.getByText('Cheque books ordered');
/**
 * Counts orders of all customers in the test, not just of the one logged in.
 */
const created = async (bank: Bank) => (await bank.log('POST', orders)).length;

/** From the dashboard to the tap on Confirm. */
async function order(page: Page): Promise<void> {
  await openService(page, 'chequeBook');
  await orderChequeBooks(page);
}

async function restartAs(page: Page, username: string): Promise<void> {
  // A full page load ends the running app but keeps localStorage, so only what was stored can
  // reach the next login.
  await page.goto('/');
  await enterPassword(page, username);
  await enterCode(page, '1234');
}

test('an order that the bank calls failed is no success', async ({ page, bank }) => {
  await logIn(page);
  await order(page);
  // The request succeeds with status 200 and only the state says that the order failed, so the
  // status alone must not count as success.
  await bank.faults({ ...patch, status: 200, body: { state: 'FAILED' } });
  await enterCode(page, '1234');
  await expect(page.getByText("The bank didn't carry this out")).toBeVisible();
  await expect(result(page)).toHaveCount(0);
});

test('a confirmation that the browser repeats is no failure when the bank refuses the repeat', async ({
  page,
  bank,
}) => {
  await bank.settings({ refusesRepeats: true });
  await logIn(page);
  await order(page);
  await bank.faults({ ...patch, drop: true, after: true });
  await enterCode(page, '1234');
  await expect(result(page)).toBeVisible();
  // The first PATCH was carried out but its connection dropped, hence null for its status. The
  // repeat is refused with 400, and this refusal must not hide that the order went through.
  expect((await bank.log('PATCH', /chequebooks/)).map(({ status }) => status)).toEqual([null, 400]);
});

test('a confirmation that arrives after the gateway gave up is found at the next try', async ({ page, bank }) => {
  await logIn(page);
  await order(page);
  await bank.faults({ ...patch, status: 504, lateMs: 3000 });
  await enterCode(page, '1234');
  await expect(doubt(page)).toBeVisible();
  const [{ path, headers }] = await bank.log('PATCH', /chequebooks/);
  // Asks the bank outside the page, with the customer's own authorization, so the app learns
  // nothing from it. Polling waits for the late confirmation to take effect before the customer
  // tries again.
  const atTheBank = () => page.request.get(`/api${path}`, { headers: { authorization: headers['authorization'] } });
  await expect.poll(async () => (await (await atTheBank()).json()).state).toBe('SUCCESS');
  await confirmChequeBooks(page);
  // No code is entered this time: the order is found to be done, and the single POST shows that no
  // second one was made.
  await expect(result(page)).toBeVisible();
  await expect(doubt(page)).toHaveCount(0);
  expect(await created(bank)).toBe(1);
});

test('without a connection the customer is told, and later confirms the same order', async ({ page, bank }) => {
  await logIn(page);
  await order(page);
  await page.route(`**/api${orders}/*`, async (route) => {
    // The connection goes first and the request second, so the app is already offline when it
    // handles the failure.
    await page.context().setOffline(true);
    await route.abort();
  });
  await enterCode(page, '1234');
  await expect(doubt(page)).toBeVisible();
  // With the route still in place, the next confirmation would cut the connection again.
  await page.unrouteAll();
  await page.context().setOffline(false);
  await confirmChequeBooks(page);
  await enterCode(page, '1234');
  await expect(result(page)).toBeVisible();
  expect(await created(bank)).toBe(1);
});

test('after a restart that customer, and no other, is asked before a second order', async ({ page, bank }) => {
  await logIn(page);
  await order(page);
  // The bank carries out the order but answers with 502, and the attempt to read its state fails
  // too, so the app has to remain in doubt.
  await bank.faults({ ...patch, status: 502, after: true }, { ...read, status: 500 });
  await enterCode(page, '1234');
  await expect(doubt(page)).toBeVisible();
  const kept = await page.evaluate(() => localStorage.getItem('orla/unsettled-transactions') ?? '');
  // Adding told makes the list the same whether or not the record has that key yet. The comparison
  // is exact, so any further detail of the order in storage would fail here.
  expect(Object.keys({ ...JSON.parse(kept)[0], told: true }).sort()).toEqual([
    'customer',
    'id',
    'resource',
    'time',
    'told',
  ]);
  expect(kept).not.toContain('amal');

  await restartAs(page, 'jana_06');
  await order(page);
  await enterCode(page, '1234');
  await expect(result(page)).toBeVisible();

  await restartAs(page, 'amal_01');
  const [{ id }] = JSON.parse(kept);
  // Aimed at the id of the first order alone. The first question about it gets no answer, so the
  // app says "may still go through"; the next one succeeds and turns this into "went through".
  await bank.faults({ method: 'GET', path: `${orders}/${id}`, status: 500 });
  await order(page);
  await expect(page.getByText(/Your request .*at \d\d:\d\d may still go through/)).toBeVisible();
  await page.keyboard.press('Escape');
  await confirmChequeBooks(page);
  await expect(page.getByText(/Your request .*at \d\d:\d\d went through/)).toBeVisible();
  // One order of each customer so far. The third is created only after the customer chooses to
  // send it too.
  expect(await created(bank)).toBe(2);
  await page.getByRole('button', { name: 'Send this one too' }).click();
  await enterCode(page, '1234');
  await expect(result(page)).toBeVisible();
  expect(await created(bank)).toBe(3);
});

for (const [trouble, interrupt] of [
  ['the session runs out', (page: Page) => page.clock.fastForward('01:00:00')],
  ['the app is closed', (page: Page) => page.reload()],
] as const) {
  test(`when ${trouble} during a confirmation, that customer is told at the next login, once`, async ({ page }) => {
    const notice = page.getByText(/We didn't hear back about your request at \d\d:\d\d/);
    const isSilentFor = async (username: string) => {
      await restartAs(page, username);
      // count() doesn't wait, so a check made too early would find no notice and pass for the
      // wrong reason. The dashboard has to be there and at rest first.
      await expect(page.locator('app-amount').first()).toBeVisible();
      await settle(page);
      expect(await notice.count()).toBe(0);
    };
    await page.clock.install();
    await logIn(page);
    await order(page);
    // The handler just resolves the promise and leaves the request unanswered, which holds the
    // confirmation open while the app is interrupted. It is set up before the code is entered, so
    // the request can't slip past.
    const isSent = new Promise((resolve) => void page.route(`**/api${orders}/*`, resolve));
    await enterCode(page, '1234');
    await isSent;
    await interrupt(page);
    await expect(page.locator('#username')).toBeVisible();

    // Another customer logs in first and must see nothing, and this login must not use up the
    // notice meant for amal_01.
    await isSilentFor('jana_06');
    await restartAs(page, 'amal_01');
    await expect(notice).toBeVisible();
    await page.clock.runFor('01:00'); // it waits to be read
    await page.getByRole('button', { name: 'Close' }).click();
    await expect(notice).toBeHidden();
    await page.clock.runFor('00:10');
    // The record is marked as told in storage, which is what keeps the notice from coming back
    // after the next restart.
    await expect.poll(() => page.evaluate(() => localStorage['orla/unsettled-transactions'])).toContain('told');
    await isSilentFor('amal_01');
  });
}

test('a link that arrives over the code sheet waits for the result', async ({ page }) => {
  await logIn(page);
  await order(page);
  await expect(page.locator('app-code-entry input').first()).toBeFocused();
  // The link arrives while the code is still missing. It may not close the sheet, since the order
  // would then be left unconfirmed; its page opens once the code has been dealt with, and the
  // result stays visible there.
  await followLink(page, 'newAccount');
  await enterCode(page, '1234');
  await expect(result(page)).toBeVisible();
  await expect(page).toHaveURL(/newAccount/);
});
