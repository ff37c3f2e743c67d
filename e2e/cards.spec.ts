/*
 * Drives the debit and prepaid card screens in a browser and checks what the customer sees as well
 * as which requests reached the bank. A test logs in or opens the card flow by link, acts through
 * test ids, and where needed plants slow or failing answers with `bank.faults` before the step
 * that sends the request. Afterwards `bodies` or `bank.log` shows which card the request named and
 * how often it was sent. Card names such as "debit-1" carry the id that the request bodies use, so
 * a mix-up between cards shows in the body even when the screen looks right.
 */
import type { Route } from '@playwright/test';

import { allowErrors, expect, test } from './bank';
import { cards, openCard, openCards, tapOnTile, tile } from './cards.steps';
import { acceptTerms, bodies, mainButton, peek, sheetDone, tap, tapAndConfirm } from './controls';
import {
  audit,
  confirmWithCode,
  download,
  followLink,
  logIn,
  loseConfirmation,
  openFlow,
  pressBack,
  settle,
} from './steps';

test('lists the cards by status, from the dashboard', async ({ page }) => {
  await logIn(page);
  await page.locator('app-tab-bar').getByRole('button', { name: 'Cards' }).click();
  await tap(page, 'dash-open-debitCard');
  await expect(page.locator('app-card-tile')).toHaveCount(12);
  // An array given to `toHaveText` must match in number and order, so an extra button on a tile
  // fails here just as a missing one does. The frozen card, for instance, has to offer exactly
  // "Unfreeze" and "Stop or replace".
  for (const [card, buttons] of Object.entries({
    'debit-0': ['Freeze', 'Stop or replace'],
    'debit-2': ['Unfreeze', 'Stop or replace'],
    'debit-3': ['Unblock'],
    'debit-4': ['Activate', 'Not now', 'Stop or replace'],
    'debit-5': ['Order a replacement'],
    'prepaid-3': ['Top up', 'Freeze'],
  })) {
    await expect(tile(page, card).locator('qui-button')).toHaveText(buttons);
  }
  await audit(page);

  await tile(page, 'prepaid-3').getByTestId('card-manage').click();
  await tap(page, 'option-balance');
  await expect(tile(page, 'prepaid-3')).not.toContainText('750.00');

  // This activation is confirmed with a code and checked on the same tile. `tapOnTile` therefore
  // doesn't wait for the list to disappear after "activate", as it does for other actions.
  await tapOnTile(page, 'debit-4', 'activate');
  await confirmWithCode(page);
  await expect(tile(page, 'debit-4').locator('app-card-status')).toHaveText('Active');
});

test('a list that failed does not look empty, and loads again', async ({ page, bank }) => {
  // Only the debit list fails, so the app can't take the remaining answer for a customer without
  // cards. Nothing clears the fault before the retry, so the test counts on it being used up by
  // the first request.
  await bank.faults({ path: `${cards}/debit`, status: 500 });
  await openCards(page, { username: 'jana_06' });
  await expect(page.getByText("We couldn't load your cards")).toBeVisible();
  await tap(page, 'retry');
  await expect(page.getByRole('dialog')).toContainText('Prepaid card');
  // The empty message is right only now that both lists have loaded. It is checked for being in
  // the page, not for being visible, while the dialog is open.
  await expect(page.getByText("You don't have any cards yet")).toBeAttached();
});

test('the details wait for a freeze that was left running, and then offer to unfreeze', async ({ page, bank }) => {
  await openCards(page);
  await openCard(page, 'debit-0');
  await audit(page);
  // The answer takes 2.5 seconds, so "cancel" leaves the freeze while it is still running. The
  // next tap needs "card-unfreeze", which the details can offer only once they know how the freeze
  // ended.
  await bank.faults({ path: `${cards}/debit/freezeCard`, delayMs: 2500 });
  await tap(page, 'card-freeze', 'back', 'card-freeze', 'next', 'cancel', 'card-unfreeze', 'next');
  await expect(page.getByText('Your card is active again')).toBeVisible();
  // "card-freeze" is tapped twice, but the first visit ends with "back" and must send nothing.
  // That leaves one freeze followed by one unfreeze, and the array match checks both the count and
  // the order.
  expect(await bodies(bank, 'POST', `${cards}/debit/freezeCard`)).toMatchObject([
    { reason: 'FREEZE' },
    { reason: 'UNFREEZE' },
  ]);
});

test('a frozen card is not called active when the bank refuses the repeated request', async ({ page, bank }) => {
  await openCards(page);
  await openCard(page, 'debit-0');
  // With `after`, the bank carries out the request and only then answers with the error. The card
  // really is frozen despite the 400, so the app has to go by the state of the card and not by the
  // status of the answer.
  await bank.faults({ method: 'POST', path: `${cards}/debit/freezeCard`, status: 400, after: true });
  await tap(page, 'card-freeze', 'next');
  await expect(page.getByText('Your card is frozen')).toBeVisible();
});

test('a PIN keeps its zero, and no link shows it again', async ({ page }) => {
  await openCards(page);
  await openCard(page, 'debit-1');
  await tapAndConfirm(page, 'card-view-pin');
  // A PIN handled as a number would lose its leading zero, and the first box would show the second
  // digit.
  await expect(page.locator('.qui-form-field__pin').first()).toHaveText('0', { timeout: 10_000 });
  await tap(page, 'next');
  await followLink(page, 'viewPin');
  // A URL check passes at the first match, so the page has to come to rest first. Otherwise a late
  // move to the PIN view would go unnoticed.
  await settle(page);
  await expect(page).toHaveURL(/debitCard-details/);
});

test('a linked prepaid card shows its full number, and its CVV after a second code', async ({ page, bank }) => {
  await openFlow(page, 'debitCard', { data: { cardId: '3' } });
  await tap(page, 'card-more');
  await tapAndConfirm(page, 'card-data');
  // Playwright doesn't normalise white space for a regular expression, so `\s` lets the groups be
  // separated by a normal or a no-break space.
  await expect(page.locator('app-card-details')).toContainText(/5100\s0000\s0000\s0016/);
  // The first tap on the face shows the CVV masked and asks for no code. The second tap needs a
  // confirmation of its own, which is why the bank sees two requests, with `requiredCVV` false and
  // then true.
  await tap(page, 'card-face');
  await expect(page.getByTestId('card-cvv')).toHaveText('***');
  await tapAndConfirm(page, 'card-face');
  await expect(page.getByTestId('card-cvv')).toHaveText(/^\d{3}$/);
  expect(await bodies(bank, 'POST', `${cards}/virtualDetails`)).toMatchObject([
    { requiredCVV: false },
    { requiredCVV: true },
  ]);
});

test('limits, links and PIN belong to the card that is open', async ({ page, bank }) => {
  await openCards(page);
  await openCard(page, 'debit-0');
  await tap(page, 'card-change-pin');
  await peek(page, 'Find a branch or ATM');
  await pressBack(page);
  await tap(page, 'card-link', 'link-add', 'link-account-2');
  await tapAndConfirm(page, 'link-confirm');
  await tap(page, 'result-done', 'unlink-1');
  await page.getByRole('button', { name: 'Unlink account' }).click();
  await confirmWithCode(page);
  await tap(page, 'result-done', 'back', 'card-list');
  // The gold account is never shown, and stays linked.
  expect(await bodies(bank, 'POST', `${cards}/debit/linkAccounts`)).toMatchObject([
    { cardIndex: 0, accountIdsToLink: ['0', '1', '2', '3'] },
    { cardIndex: 0, accountIdsToLink: ['0', '2', '3'] },
  ]);

  // Moves to a second card in the same session, so that anything kept from card 0 would turn up in
  // the requests below, which must name id 1.
  await openCard(page, 'debit-1');
  await tap(page, 'card-limits');
  await audit(page);
  // 200001 is more than the form accepts, and the button must stay disabled. 900 passes, and is
  // still there when the limits are opened again.
  await page.locator('#spendingLimit').fill('200001');
  await expect(page.getByTestId('limit-confirm').getByRole('button')).toBeDisabled();
  await page.locator('#spendingLimit').fill('900');
  await tap(page, 'limit-confirm');
  await expect(page.locator('app-detail-rows')).toContainText('900.00');
  await pressBack(page);
  await tap(page, 'card-limits');
  await expect(page.locator('#spendingLimit')).toHaveValue(/^900/);
  expect(await bodies(bank, 'POST', `${cards}/debit/changeLimit`)).toMatchObject([
    { id: 1, posTransactionLimit: { value: 900, display: '900', currency: 'SAR' } },
  ]);
  // An amount drops its leading zero, so "0750" becomes 750. The PIN further down must keep both
  // of its zeros.
  await page.locator('#posECommerceLimit').fill('0750');
  await tap(page, 'online-limit-confirm');
  await page.getByRole('button', { name: 'Close' }).click();
  await expect(page.locator('#posECommerceLimit')).toHaveValue(/^750/);
  await page.locator('#eCommerce').click();
  await confirmWithCode(page);
  await expect(page.locator('#posECommerceLimit')).toBeDisabled();
  await expect(page.locator('#eCommerce')).not.toBeChecked();

  await tap(page, 'back', 'card-change-pin');
  // Letters don't count as digits of a PIN. "1abc" in both fields matches, yet must not be enough
  // to go on.
  for (const field of ['#pin', '#reenterPin']) await page.locator(field).fill('1abc');
  await expect(page.getByTestId('next').getByRole('button')).toBeDisabled();
  for (const field of ['#pin', '#reenterPin']) await page.locator(field).fill('0077');
  // The wait has to begin before the tap, or the request could be over before anyone listens. It
  // is awaited further down, once the change has succeeded.
  const request = page.waitForRequest('**/debit/changePins');
  await tapAndConfirm(page);
  await expect(page.getByText('Your PIN has changed')).toBeVisible();
  // The PIN must not travel as it was typed. The raw request has to differ from "0077", while the
  // bank's own log must arrive at "0077" with its zeros intact.
  expect((await request).postDataJSON().newCardPin).not.toBe('0077');
  expect(await bodies(bank, 'POST', `${cards}/debit/changePins`)).toMatchObject([
    { card: { id: 1 }, newCardPin: '0077' },
  ]);
});

test('after a reissue of one card, stopping a blocked one stops that one and offers no unblock', async ({
  page,
  bank,
}) => {
  await openCards(page);
  await openCard(page, 'debit-1');
  await tap(page, 'card-stop', 'reason-LOST', 'next');
  await tapAndConfirm(page);
  await tap(page, 'result-done');
  await expect(page.getByTestId('row-total')).toContainText('34.50');
  await acceptTerms(page);
  await tapAndConfirm(page);
  await expect(page.getByTestId('row-account')).toContainText(/0160\s0002/);
  expect((await download(page, () => tap(page, 'result-action'))).name).toBe('DownloadReceipt.pdf');
  await tap(page, 'result-done');
  await expect(tile(page, 'debit-7')).toContainText('Not activated');

  // Card 1 has just been through the same stop and reissue screens. Stopping prepaid card 5 now
  // shows whether a card or reason left over from that run gets into the new request.
  await tapOnTile(page, 'prepaid-5', 'unblock');
  await tap(page, 'block-stop', 'back', 'block-stop', 'reason-S', 'next');
  await tapAndConfirm(page);
  await tap(page, 'reissue-later');
  await expect(tile(page, 'prepaid-5')).toContainText('Closed');
  // The array must have exactly one entry, so the earlier stop of the debit card may not appear
  // under this path. The entry has to name card 5 with its masked number.
  expect(await bodies(bank, 'POST', `${cards}/stops`)).toMatchObject([
    { card: { id: 5, number: '510000******0032' }, reason: 'S' },
  ]);
});

test("lifts the bank's block, and activates a prepaid card by its date", async ({ page, bank }) => {
  // The wrong expiry date further down is refused with a 400, an error this test expects.
  allowErrors(/activations: 400/);
  await openCards(page);
  await tapOnTile(page, 'debit-3', 'unblock');
  await tapAndConfirm(page, 'block-unblock');
  await tap(page, 'result-done');
  await expect(tile(page, 'debit-3').locator('app-card-status')).toHaveText('Active');
  // The block is lifted by an id of its own, "RB-1", and not by the card's id 3.
  expect(await bodies(bank, 'POST', '/private/v1/travelMode/riskBlockedCardUpdate')).toMatchObject([
    { cardId: 'RB-1' },
  ]);

  await tapOnTile(page, 'prepaid-6', 'activate');
  // "0999" is a complete date that doesn't belong to this card, so it gets as far as the bank and
  // is refused there. The form must then accept a corrected date without being reopened.
  await page.locator('#expiryDate').fill('0999');
  await page.keyboard.press('Enter');
  await expect(page.getByText("This isn't the date on your card.")).toBeVisible();
  await page.locator('#expiryDate').fill('08/29');
  await tapAndConfirm(page);
  await tapAndConfirm(page, 'result-action');
  await tap(page, 'next');
  await expect(page.getByText('Your card is active')).toBeVisible();
  await pressBack(page);
  await expect(tile(page, 'prepaid-6').locator('app-card-status')).toHaveText('Active');
});

test('a prepaid card has transactions to scroll, filter, save and share', async ({ page, bank }) => {
  await openFlow(page, 'debitCard', { data: { cardId: '3' } });
  await tap(page, 'tx-3004', 'tx-bookmark');
  await expect(page.getByText('Transaction saved')).toBeVisible();
  expect(await download(page, () => tap(page, 'tx-share'))).toMatchObject({
    name: 'completedTransaction.pdf',
    text: expect.stringContaining('T3004'),
  });
  await page.keyboard.press('Escape');
  await tap(page, 'prepaid-tab-SAVED');
  await expect(page.locator('app-transaction-row')).toHaveCount(3);

  await tap(page, 'prepaid-tab-PENDING', 'prepaid-filter');
  await page.getByLabel('Minimum amount').fill('100');
  await tap(page, 'filter-apply');
  await expect(page.locator('app-transaction-row')).toHaveText([/Desert Fuel/]);
  // Optional chaining turns a search that was never sent into a failed comparison instead of a
  // crash. `toEqual` also rejects additional query fields, so filters left blank must not be sent.
  const [search] = await bank.log('GET', /search_by_period/);
  expect([search?.path, search?.query]).toEqual([
    `${cards}/3/pending/transactions/search_by_period`,
    { amountFrom: '100' },
  ]);

  await tap(page, 'prepaid-tab-COMPLETED');
  // Scrolling to the last row loads further transactions, which makes another row the last one.
  // The block repeats until 3063 is in the page, and the 200 ms limit keeps a fruitless round
  // short.
  await expect(async () => {
    await page.locator('app-transaction-row').last().scrollIntoViewIfNeeded();
    await expect(page.getByTestId('tx-3063')).toBeAttached({ timeout: 200 });
  }).toPass();
});

test('the points show after an earlier failure', async ({ page, bank }) => {
  await bank.faults({ path: `${cards}/rewards/*`, status: 500 });
  await openFlow(page, 'debitCard', { data: { cardId: '3' } });
  await tap(page, 'card-header');
  await expect(page.getByText("The bank can't respond right now. Please try again later.")).toBeVisible();
  await pressBack(page);
  await expect(page.getByTestId('card-face')).toBeVisible();
  // Sends the click straight to the element, without Playwright's checks that it is visible,
  // stable and not covered. The points must now be fetched anew, as the earlier failure may not be
  // remembered.
  await page.getByTestId('card-header').dispatchEvent('click');
  await expect(page.getByTestId('card-rewards')).toContainText('12,450 points');
});

test('an edited travel notice keeps its countries, and plus makes a new one', async ({ page, bank }) => {
  await openFlow(page, 'debitCard', { data: { cardId: '3' } });
  // Opens the options of notice 1 and closes them again, so that a notice is still selected if the
  // app forgets to clear it. The form behind plus must nevertheless start without countries.
  await tap(page, 'card-more', 'card-travel', 'notice-options-1');
  await page.keyboard.press('Escape');
  await tap(page, 'notice-add');
  await expect(page.getByTestId('notice-countries')).toContainText('Select Countries');
  await tap(page, 'back', 'notice-options-1', 'option-edit', 'notice-countries', 'country-JP');
  await sheetDone(page);
  await tapAndConfirm(page);
  // Adding Japan keeps France and Italy, and id 1 makes this a change of the existing notice. The
  // prepaid card goes out with the type CREDIT, whereas a debit card is sent as DEBIT.
  expect(await bodies(bank, 'POST', '/private/v1/travelMode/notice')).toMatchObject([
    {
      travelNoticeId: 1,
      cards: [{ idCard: '3', type: 'CREDIT' }],
      destinations: [{ code: 'FR' }, { code: 'IT' }, { code: 'JP' }],
    },
  ]);

  await tap(page, 'result-done', 'card-more', 'card-travel', 'notice-options-1', 'option-delete');
  // This delete fails without taking effect, so the error shows and the notice stays in the list.
  // The next one fails with `after`, when the notice is already gone, and must be reported as
  // done.
  await bank.faults({ path: '/private/v1/travelMode/delete/1', status: 500 });
  await page.getByRole('button', { name: 'Delete notice' }).click();
  await expect(page.getByText("The bank can't respond right now. Please try again later.")).toBeVisible();
  await tap(page, 'notice-options-1', 'option-delete');
  await bank.faults({ path: '/private/v1/travelMode/delete/1', status: 502, after: true });
  await page.getByRole('button', { name: 'Delete notice' }).click();
  await tap(page, 'result-done');
  await expect(page.getByText('No trips planned')).toBeVisible();
});

test('nothing of a slow card shows on the next one, and a refused switch goes back', async ({ page, bank }) => {
  // The linked accounts of card 0 arrive two seconds late, when card 1 is already open. The test
  // settles before it reads the account name, so that a late answer has had its chance to
  // overwrite it.
  await bank.faults(
    { path: `${cards}/debit/0/linkedAccounts`, delayMs: 2000 },
    { method: 'POST', path: `${cards}/debit/ecommerce/change/status`, status: 400 },
  );
  await openCards(page);
  await openCard(page, 'debit-0');
  await tap(page, 'card-list');
  await openCard(page, 'debit-1');
  await settle(page);
  await expect(page.getByTestId('card-link').locator('small')).toHaveText('Everyday account');
  expect(await bank.log('GET', /saved/)).toEqual([]);

  await tap(page, 'card-limits');
  await page.locator('#eCommerce').click();
  await expect(page.getByText("The bank can't respond right now. Please try again later.")).toBeVisible();
  // The switch moves as soon as it is clicked, so a refusal has to put it back to the state the
  // bank still holds.
  await expect(page.locator('#eCommerce')).toBeChecked();
});

test('a reissue from the list whose answer is lost is ordered once', async ({ page, bank }) => {
  await openCards(page);
  await tapOnTile(page, 'prepaid-8', 'reissue');
  await acceptTerms(page);
  await page.getByTestId('next').click();
  await expect(page.locator('app-code-entry')).toBeVisible();
  // The fault is planted only once the code entry is showing, so it meets the confirmed order and
  // not the request that led to the code.
  await loseConfirmation(bank, `${cards}/reissues`);
  await confirmWithCode(page);
  await expect(page.getByText('may already have gone through')).toBeVisible();
  // Without arguments this removes the faults, so the app can find out what became of the order.
  await bank.faults();
  await expect(page.locator('app-detail-rows')).toContainText('30.00');
  await tap(page, 'next');
  expect((await download(page, () => tap(page, 'result-action'))).text).toContain('30.00');
  await tap(page, 'result-done');
  // Twelve cards plus a single replacement. A second order would show here and in the count of
  // requests below.
  await expect(page.locator('app-card-tile')).toHaveCount(13);
  expect(await bodies(bank, 'POST', `${cards}/reissues`)).toHaveLength(1);
});

test('a replacement whose fee the bank leaves out is not for free', async ({ page }) => {
  // Passes on the bank's real answer with only the fee set to null, so nothing else can cause the
  // error.
  const leaveOutFee = async (route: Route) => {
    const response = await route.fetch();
    await route.fulfill({ response, json: { ...(await response.json()), fee: null } });
  };
  await openCards(page);
  // Two answers are spoiled, after which the route no longer applies. The retry gets the real fee
  // only if both have been used up by then.
  await page.route(`**/api${cards}/reissues/*`, leaveOutFee, { times: 2 });
  await tapOnTile(page, 'prepaid-8', 'reissue');
  await expect(page.getByText("We couldn't load the fees")).toBeVisible();
  // The button has to be absent, not just disabled, as nobody may order while the fee is unknown.
  await expect(mainButton(page)).toHaveCount(0);
  await tap(page, 'retry');
  await expect(page.locator('app-detail-rows')).toContainText('30.00');
  await expect(mainButton(page)).toBeVisible();
});

test('a debit card gets a travel notice for the days that were picked', async ({ page, bank }) => {
  await openCards(page);
  await openCard(page, 'debit-0');
  await tap(page, 'card-travel', 'notice-add', 'notice-countries', 'country-EG');
  await sheetDone(page);
  const days = page.locator('qui-datepicker-range-field input');
  // The field reads the day first: 05/03/2090 is 5 March and is sent as 2090-03-05. The year is
  // far ahead so that the days don't slip into the past.
  await days.first().fill('05/03/2090');
  await days.last().fill('09/03/2090');
  await days.last().blur();
  await tapAndConfirm(page);
  await expect(page.getByText('Your travel notice is saved')).toBeVisible();
  expect(await bodies(bank, 'POST', '/private/v1/travelMode/notice')).toMatchObject([
    { travelNoticeId: null, cards: [{ idCard: '0', type: 'DEBIT' }], startDate: '2090-03-05', endDate: '2090-03-09' },
  ]);
});

test('a link does not show the debt of a credit card as the balance of a prepaid one', async ({ page }) => {
  // The id in a link is looked up among the prepaid cards. 3 opens one in the tests above, while 1
  // finds none, although a debit card with id 1 exists.
  await openFlow(page, 'debitCard', { data: { cardId: '1' } });
  await expect(page.getByText('This card is no longer available')).toBeVisible();
});

test('a link shows no prepaid card to a customer who may not see them', async ({ page }) => {
  // The route must be in place before the login inside `openFlow` loads the user. It removes the
  // first occurrence of this one permission and leaves the rest of the answer as it was, so the
  // same link that works elsewhere must fail here.
  await page.route('**/private/v1/users', async (route) => {
    const response = await route.fetch();
    await route.fulfill({ response, body: (await response.text()).replace('FUNC_LM_VIEW_PREPAID_CARDS', '') });
  });
  await openFlow(page, 'debitCard', { data: { cardId: '3' } });
  await expect(page.getByText('This card is no longer available')).toBeVisible();
});
