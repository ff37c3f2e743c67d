/*
 * Opens further current and gold accounts from the dashboard and checks both what the customer
 * sees and what the bank was sent. The usual path is the choice of a kind, the form with purpose
 * and consent, then the code. A POST starts the opening and a PATCH on that opening confirms it,
 * so the tests break the path before, between and after the two and count the requests. The new
 * number is then looked for in the receipt and on the dashboard.
 */
import type { Page } from '@playwright/test';

import { expect, test } from './bank';
import { choose, mainButton, next, tap } from './controls';
import { audit, download, enterCode, logIn, pressBack } from './steps';

const openings = '/private/v1/newAccounts';
/**
 * Anchored at both ends, so it takes one id after the collection and no path below it.
 */
const opening = /^\/private\/v1\/newAccounts\/[\w-]+$/;

const current = 'new-account-OPEN_NEW_ACCOUNT';
const gold = 'new-account-OPEN_NEW_GOLDEN_ACCOUNT';
/**
 * Puts a space after every four characters except at the end: '000001600007' becomes '0000 0160
 * 0007'. The lookahead asks for one more character, so the last group gets no space.
 */
const inGroups = (number: string) => number.replace(/.{4}(?=.)/g, '$& ');
/**
 * The panels show the number in groups, so searching for the bare digits would find nothing.
 */
const account = (page: Page, number: string) => page.locator('app-account-panel', { hasText: inGroups(number) });
/**
 * Several sheets may be in the document at once; the last one is taken.
 */
const sheet = (page: Page) => page.locator('.qui-hub').last();

/** From the dashboard to the form of one kind of account. */
async function startOpening(page: Page, kind: string): Promise<void> {
  await page.getByTestId('dash-plus').click();
  await page.getByTestId(kind).click();
}

async function fillIn(page: Page, purpose: string): Promise<void> {
  await choose(page, page.locator('qui-dropdown-field', { hasText: 'Purpose of the account' }), purpose);
  // `force` skips Playwright's checks that the box can be clicked where it is. The locator has no
  // name, so the form must have exactly one checkbox.
  await page.getByRole('checkbox').check({ force: true });
}

/** Shares the receipt and answers what the file says. */
async function shareReceipt(page: Page): Promise<string> {
  // The click is handed over as a function, so that download can make it at the moment it is ready
  // for the file.
  return (await download(page, () => page.getByRole('button', { name: 'Share receipt' }).click())).text;
}

test('a customer opens an account in dollars and finds it among the others', async ({ page, bank }) => {
  await logIn(page);
  await page.getByTestId('dash-plus').click();
  await page.getByText('Learn more').first().click();
  await audit(page);
  await sheet(page).getByText('Close').click();
  await audit(page);
  await page.getByText('Learn more').last().click();
  await expect(sheet(page)).toContainText('Competitive prices');
  await sheet(page).getByText('Close').click();
  await page.getByTestId(current).click();
  await expect(mainButton(page)).toBeDisabled();
  await audit(page);
  await fillIn(page, 'Savings');
  await page.locator('qui-autocomplete-select-field').click();
  // Gold is no currency for a current account: GGM belongs to the other kind and must not be
  // offered here.
  await expect(sheet(page).getByText('GGM')).toHaveCount(0);
  await sheet(page).getByRole('button', { name: 'Search' }).click();
  await sheet(page).getByRole('textbox').fill('us');
  await audit(page);
  // Clicking without a name also checks the search: if 'us' left more than one option, Playwright
  // would refuse to click.
  await page.getByRole('option').click();
  await next(page);
  await enterCode(page, '1234');

  await expect(page.getByText('Your new account is ready')).toBeVisible();
  await audit(page);
  // Takes the body of the first opening sent. The currency and the reason go out both as a code
  // and as words, the reason being '2' for 'Savings'.
  const [{ body }] = await bank.log('POST', openings);
  expect(body).toMatchObject({
    currency: 'USD',
    currencyDescription: 'US Dollar',
    reason: '2',
    reasonDescription: 'Savings',
    linkedAccountId: 0,
    linkedAccountNumber: '000001600001',
    primaryAccountId: '000001600001',
    type: 'ADDITIONAL_ACCOUNT_OPENING',
  });
  expect(await shareReceipt(page)).toContain('000001600007');
  await page.getByRole('button', { name: 'Done' }).click();
  await expect(account(page, '000001600007')).toContainText('0.00 USD');
});

test('two accounts opened one after the other have a receipt each', async ({ page, bank }) => {
  await logIn(page);
  // The bank gives out numbers in sequence, so the second round has to show 000001600008. A
  // receipt kept from the first round would still say 07.
  for (const number of ['000001600007', '000001600008']) {
    await startOpening(page, current);
    await fillIn(page, 'Rent');
    await next(page);
    await enterCode(page, '1234');
    expect(await shareReceipt(page)).toContain(number);
    await page.getByRole('button', { name: 'Done' }).click();
  }
  // Each receipt was fetched for itself, once.
  expect(await bank.log('GET', /newAccounts.*pdf$/)).toHaveLength(2);
});

test('whoever gives up at the code has no new account and finds the form as it was', async ({ page, bank }) => {
  await logIn(page);
  await startOpening(page, current);
  await fillIn(page, 'Rent');
  await next(page);
  await expect(page.locator('app-code-entry')).toBeVisible();
  // Goes back from within the page, as the browser's own button would, and the app has to ask
  // before it drops the request.
  await page.evaluate(() => history.back());
  await page.getByRole('dialog', { name: 'Stop this request?' }).getByRole('button', { name: 'Stop' }).click();
  await expect(page.locator('app-code-entry')).toHaveCount(0);
  await expect(page.locator('qui-dropdown-field')).toContainText('Rent');
  // An enabled button shows that the tick is still there too, not only the purpose.
  await expect(mainButton(page)).toBeEnabled();
  // No confirmation was sent, so giving up at the code left no account behind.
  expect(await bank.log('PATCH', opening)).toHaveLength(0);

  // The form is sent again as it stands, without being filled in a second time.
  await next(page);
  await enterCode(page, '1234');
  await expect(page.getByText('Your new account is ready')).toBeVisible();
});

test('a customer whom the bank refuses stays at the choice and can try again', async ({ page, bank }) => {
  await logIn(page);
  const body = { code: 'mwexception', message: 'You have too many accounts.' };
  // The bank is asked as soon as a kind is tapped, so the refusal comes before any form. It holds
  // for one request, and the second tap on the same kind gets through.
  await bank.faults({ path: `${openings}/check`, status: 400, body });
  await startOpening(page, current);
  // The count makes sure the reason is told once, not in two places.
  await expect(page.getByText('You have too many accounts.')).toHaveCount(1);
  await expect(page.getByText('Which kind of account')).toBeVisible();
  await page.getByTestId(current).click();
  await expect(page.getByText('New current account')).toBeVisible();
});

test('a lost answer to the confirmation opens one account, not two', async ({ page, bank }) => {
  await logIn(page);
  await startOpening(page, current);
  await fillIn(page, 'Rent');
  await next(page);
  // The bank opens the account, and nothing of that comes back.
  const path = `${openings}/*`;
  // The first fault hides that the confirmation worked, and the second keeps the app from looking
  // it up. Both are needed: if the opening could be read, the app would have no reason to be in
  // doubt.
  await bank.faults({ method: 'PATCH', path, status: 500, after: true }, { method: 'GET', path, status: 500 });
  await enterCode(page, '1234');
  await expect(page.getByText('may already have gone through')).toBeVisible();
  await next(page);
  await expect(page.getByText('Your new account is ready')).toBeVisible();
  // Pressing on after the doubtful answer must settle the same opening, not start another. The
  // single panel on the dashboard shows the same from the customer's side.
  expect(await bank.log('POST', openings)).toHaveLength(1);
  await page.getByRole('button', { name: 'Done' }).click();
  await expect(page.locator('app-account-panel', { hasText: 'New account' })).toHaveCount(1);
});

test('a gold account is paid from the account that the customer chose', async ({ page, bank }) => {
  await logIn(page, { username: 'jana_06' });
  await startOpening(page, gold);
  // The current account is proposed at first; the test changes it below to see that the choice
  // really reaches the bank.
  await expect(page.locator('qui-dropdown-field', { hasText: 'Linked account' })).toContainText('Current account');
  await audit(page);
  await page.locator('qui-text', { hasText: 'What is GGM?' }).click();
  await expect(sheet(page)).toContainText('one gram of gold');
  await sheet(page).getByText('Close').click();
  await choose(page, page.locator('qui-dropdown-field', { hasText: 'Linked account' }), 'Savings');
  await fillIn(page, 'Investment');
  await next(page);
  await enterCode(page, '1234');
  await expect(page.getByText('Your gold account is ready')).toBeVisible();
  const [{ body }] = await bank.log('POST', openings);
  // The two accounts must not be mixed up: the linked one is the chosen savings account ending in
  // 03, marked as not primary, while primaryAccountId still names the one ending in 02.
  expect(body).toMatchObject({
    currency: 'GGM',
    reason: '1',
    reasonDescription: 'Investment',
    linkedAccountId: 2,
    linkedAccountNumber: '000009900003',
    linkedAccountPrimary: false,
    primaryAccountId: '000009900002',
  });
  expect(await shareReceipt(page)).toContain('000009900005');
  await tap(page, 'open-gold-account');
  await expect(page).toHaveURL(/goldAccount-dashboard$/);
  // Back from the gold dashboard the result has to be there still, or there would be no 'Done' to
  // press.
  await pressBack(page);
  await page.getByRole('button', { name: 'Done' }).click();
  // Gold is counted in grams, so the new panel shows a weight instead of a currency.
  await expect(account(page, '000009900005')).toContainText('0.00 g');

  // One gold account is the limit, and a second is refused at the choice.
  await startOpening(page, gold);
  await expect(page.getByText('You already have a gold account.')).toBeVisible();
});

test('a customer who is no citizen hears at once that there is no gold account', async ({ page, bank }) => {
  await logIn(page, { username: 'basim02', code: null });
  // Remembers how many requests there were. The same number afterwards proves that the app refuses
  // by itself, without asking the bank.
  const before = (await bank.log()).length;
  await startOpening(page, gold);
  // The second tap on the same kind must not add a second copy of the message, hence the count of
  // one below.
  await page.getByTestId(gold).click();
  await expect(page.getByText('Gold accounts are for Saudi citizens only.')).toHaveCount(1);
  expect(await bank.log()).toHaveLength(before);
});

test('what could not be loaded is asked for again', async ({ page, bank }) => {
  await logIn(page, { username: 'jana_06' });
  // Only the gold form's reasons fail, and only once, so 'Try again' is enough to fill the
  // drop-down.
  await bank.faults({ path: '/private/v1/gold/reasons', status: 500 });
  await startOpening(page, gold);
  await page.getByRole('button', { name: 'Try again' }).click();
  await choose(page, page.locator('qui-dropdown-field', { hasText: 'Purpose of the account' }), 'Gifts');
  // The first 'Back' leads from the form to the choice of a kind, the second from there to the
  // dashboard.
  await page.getByRole('button', { name: 'Back' }).click();
  await expect(page.getByText('Which kind of account')).toBeVisible();
  await page.getByRole('button', { name: 'Back' }).click();
  await expect(account(page, '000009900002')).toBeVisible();
});

test('nobody leaves the page while an account is being opened', async ({ page, bank }) => {
  await logIn(page);
  await startOpening(page, current);
  await fillIn(page, 'Rent');
  // The delay keeps the request on its way long enough for the press of back to fall into it.
  await bank.faults({ method: 'POST', path: openings, delayMs: 1500 });
  await next(page);
  await pressBack(page);
  // The press had no effect: the form is still there, and the code can be entered once the bank
  // has answered.
  await expect(page.getByText('New current account')).toBeVisible();
  await enterCode(page, '1234');
  await expect(page.getByText('Your new account is ready')).toBeVisible();
});
