/*
 * Tests the account page in a browser: its transactions with tabs, search and filter, the sheets
 * opened from a row, and the ways in from notices and links. `openAccount` comes through the
 * dashboard, `comeFromOutside` through a simulated phone whose notice is tapped before the login.
 * Locators are looked up afresh at each use, so the short helpers stay valid while the list
 * changes. Outcomes are read from the page and from `bank.log`; faults have to be set before the
 * request they are meant for, and last for one request unless `times` says more.
 */
import type { Page } from '@playwright/test';

import { expect, test } from './bank';
import { api, choose, languages, tap } from './controls';
import { audit, enterCode, enterPassword, followLink, logIn, pressBack, screenshot, settle, stillness } from './steps';

/**
 * Names account 1 alone, so faults and counts that use this path leave the other accounts out.
 */
const search = `${api}/accounts/1/transactions/search_by_date`;
const saved = `${api}/loans/transactions/saved`;
/** Logs in without a code; his second account has a thousand transactions. */
const basim = { username: 'basim02', code: null };

const rows = (page: Page) => page.locator('app-transaction-row > button');
const tab = (page: Page, name: string) => page.getByTestId(`details-tab-${name}`);
const dialog = (page: Page) => page.getByRole('dialog');

/**
 * The type of `login` is taken from `logIn` itself, so the two can't drift apart. Waiting for the
 * view keeps later locators from meeting the dashboard.
 */
async function openAccount(page: Page, login: Parameters<typeof logIn>[1] = {}): Promise<void> {
  await logIn(page, login);
  await page.getByTestId('account-1').click();
  await expect(page.locator('app-current-account-details-view')).toBeVisible();
}

/** Scrolls down by hand until nothing more comes, and answers the ids of all rows in the order in which they showed. */
async function scrollToEnd(page: Page): Promise<number[]> {
  const ids: number[] = [];
  // The wheel turns whatever lies under the mouse, so the pointer has to rest on the list first.
  await rows(page).first().hover();
  const isLoading = () => page.locator('app-rows-skeleton').count();
  // One look without new rows is not the end, as an answer may be under way. It takes twelve in a
  // row, and no placeholder rows on the page.
  for (let unchanged = 0; unchanged < 12 || (await isLoading());) {
    // A row carries its id in the test id: `tx-7040` without its first three characters gives
    // 7040.
    const found = await rows(page).evaluateAll((all) => all.map((row) => Number(row.dataset['test']!.slice(3))));
    const news = found.filter((id) => !ids.includes(id));
    unchanged = news.length ? 0 : unchanged + 1;
    ids.push(...news);
    // The filter above drops ids known from earlier looks, but a row doubled within one look would
    // pass it. Comparing the sizes catches that.
    expect(new Set(found).size).toBe(found.length);
    await page.mouse.wheel(0, 2000);
    await stillness(page);
  }
  return ids;
}

/**
 * For example, `ascending(7009, 3)` gives 7009, 7010, 7011.
 */
const ascending = (first: number, count: number) => Array.from({ length: count }, (_, index) => first + index);

for (const language of languages) {
  test(`everybody can read the account and its transactions (${language})`, async ({ page }) => {
    await openAccount(page, { language });
    // Waits for the first page of rows, so that the audit sees the list and not its placeholders.
    await expect(rows(page)).toHaveCount(25);
    await audit(page);
    await rows(page).first().click();
    await audit(page);
    await page.keyboard.press('Escape');
    await page.getByTestId('details-filter').click();
    await audit(page);
  });
}

test('shows the balance as it is now, not as it was in the list', async ({ page, bank }) => {
  const balance = { value: 20_000.05, display: '20,000.05', currency: 'SAR' };
  // The made-up answer has an id and a balance but no name. The heading checked below must
  // therefore survive from the list, while the balance is replaced.
  await bank.faults({ path: `${api}/accounts/1`, status: 200, body: { id: 1, balance } });
  await openAccount(page);
  await expect(page.locator('app-current-account-details-view')).toContainText('20,000.05');
  await expect(page.getByRole('heading', { name: 'Everyday account' })).toBeVisible();
});

test('shows a thousand transactions, each once and in its place', async ({ page }) => {
  // Triples the time limit of this test, for scrolling through a thousand rows takes long.
  test.slow();
  await openAccount(page, basim);
  const ids = await scrollToEnd(page);
  // The expected ids start from the first one found, so a gap, a double or a swap shows wherever
  // the numbering begins.
  expect(ids).toEqual(ascending(ids[0], 1000));
});

test('loses and doubles no row while answers are slow', async ({ page, bank }) => {
  await openAccount(page);
  // The first page has to be in before the fault is set, so that the delay falls on the pages that
  // scrolling asks for.
  await expect(rows(page)).toHaveCount(25);
  await bank.faults({ path: search, times: 9, delayMs: 700 });
  const ids = await scrollToEnd(page);
  expect(ids).toEqual(ascending(ids[0], 60));
  // Sixty rows at 25 a page make 25, 25 and 10: three pages, each asked for once although
  // scrolling went on during the delay.
  expect((await bank.log('GET', search)).map(({ query }) => query['page'])).toEqual(['0', '1', '2']);
});

test('shows only what belongs to the tab, whichever answer comes last', async ({ page, bank }) => {
  await openAccount(page);
  await expect(rows(page)).toHaveCount(25);
  await tab(page, 'OUT').click();
  await expect(rows(page).filter({ hasText: '+' })).toHaveCount(0);

  // Only the answer for ALL is held up. That for IN overtakes it, and the late one must then be
  // thrown away.
  await bank.faults({ path: search, delayMs: 1500 });
  await tab(page, 'ALL').click();
  await tab(page, 'IN').click();
  await expect(rows(page).first()).toContainText('+');
  await settle(page);
  // This is the real minus sign that the page prints. With a hyphen the filter would match nothing
  // and the check would prove nothing.
  await expect(rows(page).filter({ hasText: '−' })).toHaveCount(0);

  // The same race between two different sources: standing orders that arrive late must not mix
  // with the 60 transactions of ALL.
  await bank.faults({ path: '/private/v3/accounts/1/standingorders', delayMs: 1000 });
  await tab(page, 'SCHEDULED').click();
  await tab(page, 'ALL').click();
  await settle(page);
  expect(await scrollToEnd(page)).toHaveLength(60);
});

test('a search looks among the rows that are there and gives them all back', async ({ page, bank }) => {
  await openAccount(page);
  await expect(rows(page)).toHaveCount(25);
  // The count before the search; it has to be the same at the end, since searching works on loaded
  // rows and asks the bank nothing.
  const asked = (await bank.log('GET', search)).length;
  // Small letters and a trailing space must still find "Salary".
  await page.getByTestId('details-search').fill('salary ');
  await expect(rows(page)).toHaveCount(1);
  await expect(rows(page).locator('.highlight').first()).toHaveText('Salary');
  await settle(page);
  // Part of an amount is enough: 212.4 finds −212.40.
  await page.getByTestId('details-search').fill('212.4');
  await expect(rows(page)).toContainText('−212.40');
  await page.getByTestId('details-search').fill('');
  await expect(rows(page)).toHaveCount(25);
  expect(await bank.log('GET', search)).toHaveLength(asked);
});

test('rows show without the bookmarks that do not come, and a failed page comes at the next try', async ({
  page,
  bank,
}) => {
  // Enough failures for every bookmark request that this test is likely to cause, while the rows
  // come as usual.
  await bank.faults({ path: saved, times: 9, status: 500 });
  await openAccount(page);
  await expect(rows(page)).toHaveCount(25);
  // Set after the first 25 rows, so it hits the next page. Scrolling then ends without it, and the
  // button has to fetch it.
  await bank.faults({ path: search, status: 500 });
  await scrollToEnd(page);
  await page.getByRole('button', { name: 'Try again' }).click();
  await expect.poll(async () => (await scrollToEnd(page)).length).toBeGreaterThan(0);
  await expect(rows(page).last()).toHaveAttribute('data-test', /tx-/);
  // The failed request is in the log too and is left out here. Three successes are pages 0, 1 and
  // 2, so no page was fetched again.
  expect((await bank.log('GET', search)).filter(({ status }) => status === 200)).toHaveLength(3);
});

test('asks the bank for what the filter says, until a tab that has none', async ({ page, bank }) => {
  await openAccount(page);
  await page.getByTestId('details-filter').click();
  await dialog(page).getByLabel('Minimum amount').fill('300');
  await choose(page, dialog(page).getByLabel('Transaction type'), 'Bill payment');
  await dialog(page).getByRole('button', { name: 'Show transactions' }).click();
  await expect(page.getByTestId('details-filter-mark')).toBeVisible();
  await expect(rows(page).filter({ hasNotText: 'Bill payment' })).toHaveCount(0);
  // Reads the newest search at the moment of the call, which allows polling until the request of
  // the last tap is out.
  const query = async () => (await bank.log('GET', search)).at(-1)?.query;
  // The upper limit was not touched and still goes along, as 1000000. A new filter starts from
  // page 0.
  expect(await query()).toMatchObject({ amountFrom: '300', amountTo: '1000000', typeTrans: 'BILL', page: '0' });

  await tab(page, 'OUT').click();
  // Moving from ALL to OUT keeps the filter and adds the direction.
  await expect.poll(query).toMatchObject({ inOut: 'OUT', amountFrom: '300' });
  await tab(page, 'SAVED').click();
  await expect(page.getByText('No saved transactions yet')).toBeVisible();
  // The saved list can't be filtered, so visiting it drops the filter; back on ALL, neither the
  // type nor the mark may return.
  await tab(page, 'ALL').click();
  await expect(rows(page)).toHaveCount(25);
  expect(await query()).not.toHaveProperty('typeTrans');
  await expect(page.getByTestId('details-filter-mark')).toHaveCount(0);
});

test('filters by what the sheet shows', async ({ page, bank }) => {
  const query = async () => (await bank.log('GET', search)).at(-1)?.query;
  const amount = dialog(page).getByRole('textbox', { name: /^Minimum amount/ });
  const press = (name: string) => dialog(page).getByRole('button', { name, exact: true }).click();
  // Waits until the last sheet is gone, as one still closing could catch the click or be mistaken
  // for the new one.
  const open = async () => {
    await expect(dialog(page)).toHaveCount(0);
    await page.getByTestId('details-filter').click();
  };
  await openAccount(page);
  await open();
  await expect(dialog(page).getByText('All types')).toHaveCount(2);
  await amount.fill('300');
  await press('Show transactions');
  await expect.poll(query).toMatchObject({ amountFrom: '300' });

  await open();
  // The 5 is typed but never applied. Escape throws it away, and the sheet opens again with the
  // 300 that is in force.
  await amount.fill('5');
  await page.keyboard.press('Escape');
  await open();
  await expect(amount).toHaveValue(/^300/);

  await press('Clear all');
  await press('Show transactions');
  // Without a filter the lower limit is still sent, as 0.
  await expect.poll(query).toMatchObject({ amountFrom: '0' });
  await expect(page.getByTestId('details-filter-mark')).toHaveCount(0);
});

test('the filter asks for a beneficiary only where there are some, and again only after a failure', async ({
  page,
  bank,
}) => {
  const local = `${api}/beneficiaries/LOCAL`;
  const field = dialog(page).getByRole('combobox', { name: 'Beneficiary', exact: true });
  const retry = dialog(page).getByRole('button', { name: 'Try again' });
  await openAccount(page);
  await bank.faults({ path: local, status: 500, times: 9 });
  await page.getByTestId('details-filter').click();
  await expect(dialog(page)).toContainText("We couldn't load your beneficiaries");
  await screenshot(page, 'filter-failed');
  // Takes over from the fault above, which still had uses left. An empty list is an answer, not a
  // failure, so neither the retry nor the field may stay.
  await bank.faults({ path: local, status: 200, body: [] });
  await retry.click();
  await expect(retry).toHaveCount(0);
  await expect(field).toHaveCount(0);
  await screenshot(page, 'filter-without-beneficiaries');
  // Another type has its own beneficiaries, so the field that was left out for the empty list
  // comes back.
  await choose(page, dialog(page).getByRole('combobox', { name: 'Beneficiary type' }), 'Abroad');
  await expect(field).toBeVisible();
});

test('keeps transactions that are bookmarked, once the bank has done it', async ({ page, bank }) => {
  await openAccount(page);
  await rows(page).nth(2).click();
  const bookmark = page.getByTestId('tx-bookmark');
  // The bank answers here with 201 but without having stored anything. The app must not take this
  // for done, so the bookmark keeps its old name.
  await bank.faults({ path: saved, method: 'POST', status: 201 });
  await bookmark.click();
  // Waits for the answer itself; before it, the unchanged name would say nothing.
  await expect.poll(async () => (await bank.log('POST', saved)).at(-1)?.status).toBe(201);
  await expect(bookmark).toHaveAccessibleName('Save this transaction');
  await bookmark.click();
  await expect(bookmark).toHaveAccessibleName('Remove from saved');
  await page.keyboard.press('Escape');
  await expect(rows(page).nth(2).getByRole('img', { name: 'Saved' })).toBeVisible();

  await tab(page, 'SAVED').click();
  await expect(rows(page)).toHaveCount(1);
  await rows(page).click();
  await bookmark.click();
  // The removal happens in the open sheet. Only after it closes is the list behind checked for
  // being empty.
  await expect(bookmark).toHaveAccessibleName('Save this transaction');
  await page.keyboard.press('Escape');
  await expect(page.getByText('No saved transactions yet')).toBeVisible();
});

test('keeps a note as it was typed until the bank has stored it', async ({ page, bank }) => {
  await openAccount(page);
  await rows(page).first().click();
  await page.getByTestId('tx-note').click();
  const note = page.getByRole('textbox', { name: 'Note' });
  await expect(note).toBeFocused();
  // Eighty characters, five above the limit of 75.
  await note.fill('x'.repeat(80));
  await expect(dialog(page).getByText('no more than 75 characters')).toBeVisible();
  await note.fill('Dinner with Sara');
  // Fails the first save only. The sheet must stay open with its text, so that the second click
  // can send it unchanged.
  await bank.faults({ path: `${api}/accounts/1/transactions/update_details`, status: 500 });
  const done = dialog(page).getByRole('button', { name: 'Save', exact: true });
  await done.click();
  await expect(page.locator('.qui-notification')).toBeVisible();
  await expect(note).toHaveValue('Dinner with Sara');
  await done.click();
  await expect(page.getByTestId('tx-note')).toContainText('Dinner with Sara');
  // Focus returns to the button that opened the field, for those who work by keyboard or screen
  // reader. Below, the same is asked of the back button of the phone.
  await expect(page.getByTestId('tx-note')).toBeFocused();
  await page.getByTestId('tx-note').click();
  await expect(note).toBeFocused();
  await pressBack(page);
  await expect(page.getByRole('button', { name: 'Dinner with Sara' })).toBeFocused();
});

test('shares the receipt of what is shown', async ({ page, bank }) => {
  // Sharing leaves no trace on the page, so the line that the simulated plugin writes to the
  // console stands for it.
  const shared = () => page.waitForEvent('console', (line) => line.text().includes('[SHARE MOCK] sharing resource'));
  await openAccount(page);
  await rows(page).first().click();
  // The wait comes first in the list and so listens before the click; the other way round, a quick
  // line could be missed.
  const [first] = await Promise.all([shared(), page.getByTestId('tx-share').click()]);
  expect(first).toBeTruthy();
  await page.keyboard.press('Escape');
  await tab(page, 'SCHEDULED').click();
  await rows(page).filter({ hasText: 'Rent' }).click();
  await Promise.all([shared(), page.getByTestId('tx-share').click()]);
  // A booked transaction gets its receipt by GET under its number, a standing order by POST with
  // its reference. One GET shows that the second share did not take the first way.
  expect(await bank.log('GET', new RegExp('/accounts/transactions/\\d+/pdf'))).toHaveLength(1);
  const [receipt] = await bank.log('POST', `${api}/accounts/standingorders/schedule/pdf`);
  expect(receipt.body).toMatchObject({ referenceNumber: 'SO1000' });
});

test('calls a transfer back once, with the second factor', async ({ page, bank }) => {
  const cancellations = `${api}/sarie/cancellations`;
  await openAccount(page);
  await rows(page).filter({ hasText: 'Omar Saleh' }).first().click();
  await page.getByTestId('tx-cancel').click();
  const confirm = page.getByTestId('cancel-confirm').getByRole('button');
  await expect(confirm).toBeDisabled();
  await page.getByRole('textbox', { name: 'Reason' }).fill('Wrong amount');
  // Two quick clicks, of which only one may become a request, as the count below demands.
  await confirm.dblclick();
  await enterCode(page, '1234');
  await expect(page.getByText('Request received')).toBeVisible();
  await expect(page.locator('app-detail-rows')).toContainText('Omar Saleh');
  expect(await bank.log('POST', cancellations)).toHaveLength(1);
  await page.getByRole('button', { name: 'Done' }).click();
  await rows(page).filter({ hasText: 'Omar Saleh' }).first().click();
  // The note shows that the sheet is filled. Only then does the missing cancel button mean that
  // the transfer can't be called back again.
  await expect(page.getByTestId('tx-note')).toBeVisible();
  await expect(page.getByTestId('tx-cancel')).toHaveCount(0);
});

test('deletes a standing order after a question and a code', async ({ page, bank }) => {
  await openAccount(page);
  await tab(page, 'SCHEDULED').click();
  await rows(page).filter({ hasText: 'School fees' }).click();
  await page.getByTestId('order-delete').click();
  await page.getByRole('button', { name: 'Delete', exact: true }).click();
  await enterCode(page, '1234');
  await expect(page.getByText('Standing order deleted')).toBeVisible();
  await expect(page.locator('app-detail-rows')).toContainText('1,200.00 SAR');
  const [request] = await bank.log('POST', '/private/v2/standingorders/cancel');
  expect(request.body).toMatchObject({ accountIndex: 1, standingOrdersIndex: 1 });
  await page.getByRole('button', { name: 'Done' }).click();
  await tab(page, 'SCHEDULED').click();
  // Looks for the order that stays before the one that is gone, because a list still loading would
  // lack both.
  await expect(rows(page).filter({ hasText: 'Rent' })).toBeVisible();
  await expect(rows(page).filter({ hasText: 'School fees' })).toHaveCount(0);
});

test("an order of the merged bank waits for its beneficiary's activation", async ({ page, bank }) => {
  await openAccount(page);
  await tab(page, 'SCHEDULED').click();
  const waiting = [{ id: 243, type: 'LOCAL', templateId: '703' }];
  // Replaces the bank's list of beneficiaries before the row is tapped, so that the sheet finds
  // this one waiting for activation.
  await bank.faults({ path: `${api}/beneficiaries/sariswift`, status: 200, body: waiting });
  await rows(page).filter({ hasText: 'Charity' }).click();
  await expect(page.getByText('Activate the beneficiary first')).toBeVisible();
  await audit(page);
  await page.getByRole('button', { name: 'Activate beneficiaries' }).click();
  await expect(page).toHaveURL(/beneficiar/i);
});

test('orders the services of the account on the page, and comes back to it', async ({ page, bank }) => {
  // Two entries for one path are used up one after the other, so the first two requests for the
  // list are both late.
  await bank.faults({ path: `${api}/accountsAll`, delayMs: 2500 }, { path: `${api}/accountsAll`, delayMs: 2500 });
  await openAccount(page);
  await settle(page); // the list has selected the primary account meanwhile
  await page.getByTestId('details-more').click();
  await page.getByTestId('details-service-eStatements').click();
  // Leaving too early would prove little: the service must first have asked for account 1, though
  // the list has meanwhile selected another.
  await expect.poll(() => bank.log('GET', `${api}/accounts/1/estatements`)).not.toHaveLength(0);
  await page.locator('app-e-statements-view').getByRole('button', { name: 'Back' }).click();
  await expect(page.locator('app-current-account-details-view')).toContainText('21,480.35');
});

/**
 * Works only after `comeFromOutside`, which puts the app's handler on `window`. The notice is
 * passed as an argument because the function runs in the browser and can't see the variables of
 * the test.
 */
const tapNotice = (page: Page, notice: object) =>
  page.evaluate((data) => Reflect.get(window, 'tap')({ id: 1, title: '', text: '', data }), notice);

/** Opens the app as on a phone on which the customer taps a notice or follows a link before logging in. */
async function comeFromOutside(page: Page, notice: object, username = 'amal_01'): Promise<void> {
  // Runs before the page's own scripts, so the bridge and plugins are there when the app starts.
  // It has to be registered before `goto`.
  await page.addInitScript(() => {
    // Stands in for the phone's storage. It is made anew with each page load, so nothing outlives
    // a reload.
    const kept = new Map<string, string>();
    const plugins = {
      device: { platform: 'Android', uuid: 'phone-1' },
      secureStorage: {
        get: (key: string, done: (value: string | null) => void) => done(kept.get(key) ?? null),
        set: (key: string, value: string, done: () => void) => (kept.set(key, value), done()),
        remove: (key: string, done: () => void) => (kept.delete(key), done()),
      },
      rootDetection: { isRooted: (done: (answer: boolean) => void) => done(false) },
      localNotifications: { on: (_event: string, tap: unknown) => Object.assign(window, { tap }) },
    };
    Object.assign(window, { nativeBridge: { platformId: 'android' }, nativePlugins: plugins });
  });
  await page.goto('/');
  // Repeats the event until the app has registered its handler, since one fired before the app
  // listens would be lost. `dispatchEvent` gives true unless the event is cancelled, so the second
  // half decides.
  await page.waitForFunction(() => document.dispatchEvent(new Event('deviceready')) && 'tap' in window);
  // The tap comes before the login, so the app has to remember the notice until the customer is
  // in.
  await tapNotice(page, notice);
  await enterPassword(page, username);
  await enterCode(page, '1234');
}

test('a tapped notice opens its transaction, with the others of the account around it', async ({ page }) => {
  await comeFromOutside(page, { appLink: 'accounts', data: { accountId: 1, transactionId: 7040 } });
  await expect(dialog(page)).toContainText('Balance after');
  await page.keyboard.press('Escape');
  await expect(page.getByRole('heading', { name: 'Everyday account' })).toBeVisible();
  const ids = await scrollToEnd(page);
  // Checks which rows came, not their order. Sorting without a comparison goes by text, which
  // suits ids of four digits; they run from 7009 to 7068, with 7040 among them.
  expect(ids.toSorted()).toEqual(ascending(7009, 60));
});

test('a notice tapped on the page of an account opens its transaction there too', async ({ page }) => {
  await comeFromOutside(page, { appLink: 'accounts', data: { accountId: 1, transactionId: 7040 } });
  await expect(dialog(page)).toContainText('Balance after');
  await page.keyboard.press('Escape');
  // The page of account 1 is already open, so the same view has to change both its account and its
  // transaction.
  await tapNotice(page, { appLink: 'accounts', data: { accountId: 0, transactionId: 7003 } });
  await expect(dialog(page)).toContainText('Balance after');
  await page.keyboard.press('Escape');
  await expect(page.getByRole('heading', { name: 'Current account' })).toBeVisible();
});

test('a notice on a slow line opens the page at once, and nothing later over what was begun instead', async ({
  page,
  bank,
}) => {
  const view = page.locator('app-current-account-details-view');
  const notice = { appLink: 'accounts', data: { accountId: 1, transactionId: 7040 } };
  // A notice without a transaction, used to get past the login on the simulated phone and onto the
  // dashboard.
  await comeFromOutside(page, { appLink: 'dashboard' });
  await expect(page.getByTestId('account-1')).toBeVisible();
  // The answer is still out when the customer has moved on to the top-up. It must not pull him
  // back to the account.
  await bank.faults({ path: `${api}/accounts/1`, delayMs: 20_000 });
  await tapNotice(page, notice);
  await expect(view).toBeVisible();
  await page.getByTestId('back').click();
  await page.getByTestId('dash-tab-PAYMENTS').click();
  await page.getByText('Mobile top-up').click();
  await settle(page);
  await expect(view).toHaveCount(0);

  await bank.faults({
    path: `${api}/accounts/1`,
    status: 400,
    body: { code: 'A1', message: 'This account is closed.' },
  });
  await page.getByTestId('back').click();
  await tapNotice(page, notice);
  // When the bank refuses the account, its reason is shown and the dashboard stays, instead of an
  // account page without data.
  await expect(page.getByText('This account is closed.')).toBeVisible();
  await expect(page.locator('app-dashboard-view')).toBeVisible();
});

test('a notice about the account with the id 0 opens its transaction too', async ({ page }) => {
  // The id 0 counts as false in a condition, so a check for a missing id that relied on this would
  // drop the notice.
  await comeFromOutside(page, { appLink: 'accounts', data: { accountId: 0, transactionId: 7003 } });
  await expect(dialog(page)).toContainText('Balance after');
});

test('the services of a gold account that a notice has opened are about gold, and lead back to it', async ({
  page,
  bank,
}) => {
  const gold = page.getByRole('heading', { name: 'Gold account' });
  // Starts from the menu of the account page, so each service has to lead back there before the
  // next can be opened.
  const openService = (name: string) => tap(page, 'details-more', `details-service-${name}`);
  await comeFromOutside(page, { appLink: 'accounts', data: { accountId: 3, transactionId: 7072 } });
  await expect(dialog(page)).toContainText('Balance after');
  await page.keyboard.press('Escape');

  await openService('eStatements');
  await expect(page.getByText('No statements yet')).toBeVisible();
  await tap(page, 'back');
  await expect(gold).toBeVisible();
  await openService('chequeBook');
  await tap(page, 'next');
  await expect(page.locator('app-detail-rows')).toContainText('Gold account');
  await tap(page, 'back', 'back');
  await expect(gold).toBeVisible();
  for (const letter of ['issueIbanLetter', 'issueBalanceCertificate']) {
    await openService(letter);
    await expect(page.getByTestId('letter-account')).toContainText('Gold account');
    await tap(page, 'back');
    await expect(gold).toBeVisible();
  }

  // A notice of statements names no account, and gold has none.
  await tapNotice(page, { appLink: 'eStatements' });
  await expect(page.getByTestId('statement-0')).toBeVisible();
  await tap(page, 'back');
  await expect(gold).toBeVisible();
  await tap(page, 'back');
  await expect(page.locator('app-dashboard-view')).toBeVisible();
  await tapNotice(page, { appLink: 'eStatements' });
  await expect(page.getByTestId('statement-0')).toBeVisible();
  const asked = (await bank.log('GET', /estatements$/)).map(({ path }) => path);
  // The first request came from the gold account's own menu. Both notices fell back to account 0,
  // once from the gold page and once from the dashboard.
  expect(asked).toEqual([3, 0, 0].map((id) => `${api}/accounts/${id}/estatements`));
});

test('a link to the account page means the primary account while that of gold is open', async ({ page }) => {
  await logIn(page);
  await page.getByTestId('account-3').click();
  await expect(page.getByRole('heading', { name: 'Gold account' })).toBeVisible();
  // Lets the page come to rest, so that the link meets a finished account page and not one still
  // loading.
  await settle(page);
  await followLink(page, 'accounts');
  await expect(page.getByRole('heading', { name: 'Current account' })).toBeVisible();
});

test('a link to a service waits for the accounts, and acts on the primary one', async ({ page, bank }) => {
  await bank.faults({ path: `${api}/accountsAll`, times: 3, delayMs: 1500 });
  const statements = page.waitForRequest(/estatements/);
  await comeFromOutside(page, { appLink: 'eStatements' }, 'jana_06');
  // The primary account of this customer has the id 1, so an app that simply took 0 would be
  // caught.
  expect((await statements).url()).toContain('/accounts/1/estatements');
});

test('a link to the cheque books orders none while there is no account', async ({ page, bank }) => {
  const failure = { times: 9, status: 500, delayMs: 1000 };
  // Both sources of accounts fail, so the app can't fall back from one to the other.
  await bank.faults({ path: `${api}/accountsAll`, ...failure }, { path: `${api}/accounts`, ...failure });
  await comeFromOutside(page, { appLink: 'chequeBook' }, 'jana_06');
  // The offer to try again shows that loading has ended. The absence checked next is then a
  // decision and not just a delay.
  await expect(page.locator('app-accounts-tab-view').getByRole('button', { name: 'Try again' })).toBeVisible();
  await expect(page.locator('app-cheque-book-details')).toHaveCount(0);
});

test('a link to the account page waits for the accounts', async ({ page, bank }) => {
  await bank.faults(
    { path: `${api}/accountsAll`, times: 3, delayMs: 1500 },
    { path: `${api}/accounts`, times: 3, delayMs: 1500 },
  );
  await comeFromOutside(page, { appLink: 'accounts' });
  await expect(page.locator('app-current-account-details-view')).toContainText('84,250.75');
  // Eight rows belong to the primary account; the Everyday account would show 25 at first.
  await expect(rows(page)).toHaveCount(8);
  await page.getByRole('button', { name: 'Back' }).click();
  // The customer never passed the dashboard on the way in, yet Back has to lead there.
  await expect(page.locator('app-dashboard-view')).toBeVisible();
});

test('a link to the account page leads to the dashboard when there is no account', async ({ page, bank }) => {
  // Here the bank answers properly that there are no accounts, unlike the failures above, so an
  // empty page is expected and not an offer to try again.
  const none = { times: 9, status: 200, body: [] };
  await bank.faults({ path: `${api}/accountsAll`, ...none }, { path: `${api}/accounts`, ...none });
  await comeFromOutside(page, { appLink: 'accounts' });
  await expect(page.locator('app-empty-accounts')).toBeVisible();
  await expect(page.locator('app-current-account-details-view')).toHaveCount(0);
});

test('renames the account on the page, and says who cannot have emergency cash', async ({ page, bank }) => {
  await openAccount(page, basim);
  await page.getByRole('heading', { level: 1 }).getByRole('button').click();
  await dialog(page).getByRole('textbox').fill('Holidays');
  await dialog(page).getByRole('button', { name: 'Save' }).click();
  await expect(page.getByRole('heading', { name: 'Holidays' })).toBeVisible();
  const [request] = await bank.log('PATCH', `${api}/accounts/update_account_nickname`);
  // The new name goes out with the id of the account on the page, not that of the primary one.
  expect(request.body).toMatchObject({ id: 1, newNickname: 'Holidays' });

  await page.getByTestId('details-account').click();
  await expect(dialog(page)).toContainText('IBAN');
  await audit(page);
  await dialog(page).getByRole('button', { name: 'Close' }).click();

  await page.getByTestId('details-more').click();
  await page.getByTestId('details-service-emergencyCashManagement').click();
  await expect(page.getByText("You haven't signed up for emergency cash yet.")).toBeVisible();
  await page.getByRole('button', { name: 'Back' }).click();
  // The account's entry on the dashboard must carry the new name too, not only the heading where
  // it was changed.
  await expect(page.getByTestId('account-1')).toContainText('Holidays');
});
