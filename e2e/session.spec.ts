/*
 * Plays a customer's session from login to its end in a real browser: refusal by the bank, logging
 * out, idling, reloading and the back button. Each test acts through the page, then reads the page
 * itself, the bank's request log, the console or the browser's storage. Faults are placed in the
 * bank just before the step that should meet them, so that the earlier steps still succeed. Where
 * new requests matter, the log's length is taken first and compared or cut off afterwards.
 */
import type { Page } from '@playwright/test';

import { expect, test } from './bank';
import { enterCode, enterPassword, logIn, pressBack, screenshot, settle } from './steps';

const loginPage = (page: Page) => page.locator('app-login');
const dashboard = (page: Page) => page.locator('app-dashboard-view');
const logOut = (page: Page) => page.getByRole('button', { name: 'Log out' }).click();

/** The login page, and nothing of the customer who was here. */
async function expectLoggedOut(page: Page): Promise<void> {
  await expect(loginPage(page)).toBeVisible();
  // A count of zero asks that the dashboard has left the DOM. One that is merely hidden would
  // still hold the customer's data, and fails here.
  await expect(dashboard(page)).toHaveCount(0);
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await expect(page.locator('body')).not.toContainText('Amal');
}

const refused = { method: 'POST', path: '/public/v1/oauth/token', status: 401 };
// In the first case two requests are refused side by side, which must still end in a single
// message. In the second the refusal comes after 500 ms, while another answer is held back for 9
// seconds and is still open when the session ends.
for (const [moment, refusals] of [
  ['on the dashboard', ['/accountsAll', '/accounts'].map((path) => ({ path: `/private/v1${path}`, status: 401 }))],
  [
    'on the way there, while another answer is late',
    [
      { path: '/private/v1/users', delayMs: 500, status: 401 },
      { path: '/private/v1/online_account_opening/check_tundra_step', delayMs: 9000 },
    ],
  ],
] as const)
  test(`a session that the bank refuses ${moment} ends at the login page, and logging in again works at once`, async ({
    page,
    bank,
  }) => {
    await page.goto('/');
    await enterPassword(page, 'amal_01');
    await expect(page.locator('app-otp-component')).toBeVisible();
    // The faults wait until the password is accepted, so that they meet the requests that follow
    // the code.
    await bank.faults(...refusals, refused);
    await enterCode(page, '1234');
    await expect.poll(async () => (await bank.log('POST', '/public/v1/oauth/token')).at(-1)?.status).toBe(401);
    await expectLoggedOut(page);
    // A list of one text demands exactly one notification, so a second refusal that added its own
    // message would fail.
    await expect(page.locator('.qui-notification')).toHaveText(['Your session has ended. Log in again to carry on.']);

    await enterPassword(page, 'basim02');
    await expect(dashboard(page)).toContainText('Basim');
    await expect(page.locator('.qui-notification')).toHaveCount(0);
  });

test('logging out works without the bank, and the next customer starts afresh', async ({ page, bank }) => {
  await logIn(page);
  // The delay keeps the request open for a second, long enough to see the loading picture before
  // the answer is dropped.
  await bank.faults({ path: '/public/logout', delayMs: 1000, drop: true });
  await logOut(page);
  await expect(page.getByRole('img', { name: 'Loading' })).toBeVisible();
  await expectLoggedOut(page);

  const before = (await bank.log()).length;
  await enterPassword(page, 'basim02');
  await expect(dashboard(page)).toContainText('Basim');
  // Cuts off what was logged before, so `first` is the earliest request of the new login. Later
  // ones may rightly carry the new customer's own tokens.
  const [first] = (await bank.log()).slice(before);
  expect(first.headers).not.toHaveProperty('authorization');
  expect(first.headers).not.toHaveProperty('x-mfa-token');
});

test('a customer who does nothing is warned, may stay, and is logged out in the end', async ({ page }) => {
  // The clock is replaced before the app starts, so that the timers it sets obey `fastForward`.
  await page.clock.install();
  await logIn(page);
  await page.clock.fastForward('09:31');
  const warning = page.getByRole('dialog');
  await expect(warning).toContainText('Are you still there?');
  await warning.getByRole('button', { name: 'Continue' }).click();
  await expect(warning).toHaveCount(0);

  // Continue has to start the count again. Without that, 19:02 minutes would have passed here and
  // the customer would be logged out instead of warned.
  await page.clock.fastForward('09:31');
  await expect(warning).toBeVisible();
  // 9:31 and 0:30 make 10:01 minutes without a touch since Continue.
  await page.clock.fastForward('00:30');
  await expectLoggedOut(page);
  await page.clock.fastForward('08:00:00');
  await expect(page.locator('.qui-notification')).toContainText('You were away for a while');
  await screenshot(page, 'logged-out');
});

test('after a night at the login page the first try works', async ({ page, bank }) => {
  await page.clock.install();
  await page.goto('/');
  await expect(loginPage(page)).toBeVisible();
  // Both opening requests must have reached the bank before the reset, or they would count as
  // asked afterwards.
  await expect.poll(async () => (await bank.log('GET', '/public/v1/applications')).length).toBe(1);
  await expect.poll(async () => (await bank.log('GET', '/public/v1/labels')).length).toBe(1);
  await bank.reset(); // it has forgotten who asked in the evening
  await page.clock.fastForward('09:00:00');
  await enterPassword(page, 'basim02');
  await expect(dashboard(page)).toContainText('Basim');
});

test('a reload of a private page asks for the login', async ({ page, bank }) => {
  await logIn(page);
  await settle(page); // the dashboard still asks for its lists
  const before = (await bank.log(undefined, /^\/private/)).length;
  await page.reload();
  await expectLoggedOut(page);
  // Gives the reloaded page time to send private requests. Counting at once could pass before they
  // went out.
  await settle(page);
  expect((await bank.log(undefined, /^\/private/)).length).toBe(before);
});

test('the back button stays at home', async ({ page }) => {
  await logIn(page);
  for (let times = 0; times < 3; times++) {
    await pressBack(page);
  }
  await expect(dashboard(page)).toBeVisible();
  await expect(page).toHaveURL(/\/private\/dashboard\//);
});

test('neither password nor code stands in the console', async ({ page }) => {
  const lines: string[] = [];
  page.on('console', async (message) => {
    // The text of a console message may shorten an object, so its arguments are also written out
    // in full. A value that can no longer be read counts as empty instead of failing the listener.
    const values = await Promise.all(message.args().map((part) => part.jsonValue().catch(() => '')));
    lines.push(message.text() + JSON.stringify(values));
  });
  await page.goto('/');
  await enterPassword(page, 'amal_01', 'wrong77');
  await expect(page.locator('app-login')).toContainText('2 more');
  await enterPassword(page, 'amal_01');
  await enterCode(page, '9753');
  await settle(page);
  expect(lines.join('\n')).not.toMatch(/wrong77|abc123|9753|Bearer/);
});

test('a password that was typed in place of the user name cannot be read on the phone', async ({ page }) => {
  await page.goto('/');
  await enterPassword(page, 'sunny77', 'amal01');
  await expect(page.locator('app-login')).toContainText('2 more');
  await enterPassword(page, 'sunny77', 'amal01');
  await expect(page.locator('app-login')).toContainText('1 more');
  // Spreading puts stored keys and values into one object, so the search covers both.
  expect(await page.evaluate(() => JSON.stringify({ ...localStorage, ...sessionStorage }))).not.toContain('sunny77');
});
