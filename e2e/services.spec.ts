/*
 * Covers the services around the accounts: search and FAQ, takaful contracts, calls with the
 * relationship manager, and card rewards. A test logs in or opens a flow directly, acts as the
 * customer would, and then compares the page with the bank's log. Much of it concerns requests
 * that must not be sent twice, so answers are delayed, failed or lost before the button is pressed
 * and the log is counted afterwards. Flows that end or fail also have to lead back to where the
 * customer came from.
 */
import type { Page } from '@playwright/test';

import { expect, test } from './bank';
import { choose } from './controls';
import {
  audit,
  confirmWithCode,
  download,
  followLink,
  logIn,
  loseConfirmation,
  openFlow,
  pressBack,
  screenshot,
  settle,
} from './steps';

/**
 * Requests for calls are posted here. The same path with `_details` added gives the list of calls
 * that were already asked for.
 */
const videoCalls = '/private/v1/users/relationship_manager/videocall';

test('the search leads to an answer and to an account, and remembers what led somewhere', async ({ page, bank }) => {
  await logIn(page);
  await page.getByTestId('dash-search').click();
  // Case and order differ from the text on purpose. The highlights come in the order of the found
  // question, so "lose" stands before "card".
  await page.getByRole('searchbox').fill('CARD lose');
  await expect(page.getByTestId('found-question').locator('.highlight')).toHaveText(['lose', 'card']);
  await audit(page);
  await page.getByTestId('found-question').click();
  await page.getByRole('button', { name: /recognise a transaction/ }).click();
  await expect(page.getByText('make a complaint')).toBeVisible();
  await expect(page.locator('app-faq-detail')).not.toContainText(/Additional_Value|travel card/);
  await page.getByTestId('no').click();
  await page.getByTestId('help-call').click();
  await page.getByTestId('result-done').click();
  // Answering "no" and asking for a call has to create one ticket that names the FAQ as its
  // origin.
  expect(await bank.log('POST', '/private/v1/users/contact_ticket')).toMatchObject([{ body: { moduleName: 'FAQ' } }]);

  await page.getByTestId('dash-search').click();
  // The search led to an answer, so it is offered again exactly as it was typed.
  await expect(page.getByRole('button', { name: 'CARD lose' })).toBeVisible();
  await page.getByRole('searchbox').fill('0015');
  await expect(page.getByTestId('found-card')).toBeVisible();
  await page.getByRole('searchbox').fill('everyday');
  await page.getByTestId('found-account').click();
  await expect(page).toHaveURL(/\/private\/accounts\//);
});

test('the FAQ follows the language', async ({ page }) => {
  await openFlow(page, 'settingsDashboard');
  await page.getByTestId('settings-faq').click();
  await expect(page.getByText('Urgent help')).toBeVisible();
  await settle(page);
  await page.getByTestId('back').click();
  await page.getByTestId('settings-language').click();
  await page.getByRole('button', { name: 'Switch to Arabic' }).click();
  await page.getByTestId('settings-faq').click();
  await page.getByText('مساعدة عاجلة').click();
  await page.getByTestId('faq-question-0').click();
  await page.getByTestId('yes').click();
  // Once the question has been answered, the other choice must go too.
  await expect(page.getByTestId('no')).toBeHidden();
  // The addresses that going back must pass through, nearest first. Settling before a press keeps
  // it from falling into a page change that is still under way.
  for (const url of [/faqQuestions/, /faqCategories/, /settingsDashboard/]) {
    await settle(page);
    await pressBack(page);
    await expect(page).toHaveURL(url);
  }
});

test('takaful contracts that fail to load are not gone; one is renamed and opened', async ({ page, bank }) => {
  await bank.faults({ path: '/private/v1/takaful/contracts', status: 500 });
  await logIn(page);
  await page.getByTestId('dash-tab-PRODUCTS').click();
  await followLink(page, 'veltra-takaful');
  await page.getByTestId('dash-tab-TAKAFUL').click();
  await expect(page.getByText("We couldn't load your contracts")).toBeVisible();
  // Nothing lifts the fault in between, so the test relies on its being used up by the first
  // answer.
  await page.getByTestId('retry').click();
  await page.getByTestId('dash-plus').click();
  await expect(page.getByText('How to start')).toBeVisible();
  await audit(page);
  await page.getByRole('button', { name: 'Close' }).click();
  await page.getByTestId('takaful-menu-1').click();
  await page.getByTestId('option-rename').click();
  await page.locator('#accountName').fill('Children');
  // "Children" has 8 characters of the 30 allowed.
  await expect(page.getByText('8/30')).toBeVisible();
  // The rename fails first. The dialog must stay open with the typed name so that the button below
  // can send it again without retyping.
  await bank.faults({ method: 'PATCH', path: '/private/v1/takaful/contracts/update_account_nickname', status: 500 });
  await page.locator('#accountName').press('Enter');
  await expect(page.getByRole('alert')).toBeVisible();
  await expect(page.locator('#accountName')).toHaveValue('Children');
  await page.getByTestId('takaful-rename').click();
  await expect(page.getByTestId('takaful-1')).toContainText('Children');
  await audit(page);
  await page.getByTestId('takaful-1').click();
  await expect(page.getByText('TK-20401')).toBeVisible();
  await screenshot(page, 'takaful-contract');
  await page.getByTestId('option-transactions').click();
  await expect(page.getByText('TK1005')).toBeVisible();

  // Dates that fit neither years nor months leave the term without its unit.
  const contract = { programTerm: 7, startOfProgram: '2026-01-15', endOfProgram: '2027-12-15' };
  // A fault with status 200 serves to replace the body of a good answer. From January 2026 to
  // December 2027 is 23 months, so a term of 7 matches neither months nor years.
  await bank.faults({ path: '/private/v1/takaful/contracts/1', status: 200, body: contract });
  await pressBack(page);
  // The pattern is anchored at both ends, so a unit after the 7 would fail.
  await expect(page.locator('dl > div', { hasText: 'Term' })).toHaveText(/^\s*Term\s*7\s*$/);
});

test('the manager is asked for one call back, however often the button is tapped', async ({ page, bank }) => {
  // The first request stays open for half a second, which is long enough for the second click of
  // the double click to land while it is running.
  await bank.faults({ method: 'POST', path: videoCalls, delayMs: 500 });
  await openFlow(page, 'relationshipManager');
  await expect(page.getByTestId('call-A-2')).toContainText(/\d+ \w{3} \d{4}, \d\d:\d\d/);
  await expect(page.getByTestId('call-A-1')).toBeHidden();
  await screenshot(page, 'manager');
  await page.getByTestId('call-A-2').click();
  await expect(page.getByRole('dialog')).toContainText('Khalid Al Harbi');
  await screenshot(page, 'manager-call');
  await page.getByRole('button', { name: 'Close' }).click();
  await page.getByTestId('next').click();
  await page.getByTestId('rm-CALLBACK').click();
  await page.getByTestId('call-next').dblclick();
  await expect(page.getByText('Khalid Al Harbi will call you')).toBeVisible();
  // The array must match in length, so one request was sent. A call back has no preferred time,
  // hence the null date.
  expect(await bank.log('POST', videoCalls)).toMatchObject([
    { body: { type: 'CALLBACK', attachments: null, preferredDate: null } },
  ]);
});

test('a link to the manager leads nowhere for a customer without one', async ({ page, bank }) => {
  await logIn(page, { username: 'basim02', code: null });
  // The link is followed after the dashboard has appeared, so a return to it can be told from a
  // login that hasn't finished.
  await expect(page.locator('app-dashboard-view')).toBeVisible();
  await followLink(page, 'relationshipManager');
  await settle(page);
  await expect(page).toHaveURL(/dashboard-dashboard$/);
  // The customer is turned away without the bank being asked for a manager at all.
  expect(await bank.log('GET', /rm_details/)).toEqual([]);
});

/**
 * Goes from the manager's page to the last step and stops short of sending, so that the caller can
 * first arrange a fault or add a document. Pressing `call-next` once more sends the request.
 */
async function prepareVideoCall(page: Page): Promise<void> {
  await page.getByTestId('next').click();
  await page.getByTestId('rm-VIDEO_CALL').click();
  await page.getByTestId('call-next').click();
  await page.locator('qui-date-time-picker-field').click();
  // Accepts the time that the picker suggests, so the clock that a test sets decides which time is
  // asked for.
  await page.getByRole('button', { name: 'Done' }).click();
  await settle(page);
  await page.getByTestId('call-next').click();
  await choose(page, page.locator('qui-dropdown-field'), 'Teams');
}

test('a second video call at the same time is refused', async ({ page, bank }) => {
  // Months count from 0, so this is 5 March 2099, 08:10. The clock is installed before the app
  // loads so that the app has this date from its start.
  await page.clock.install({ time: new Date(2099, 2, 5, 8, 10) });
  await openFlow(page, 'relationshipManager');
  await prepareVideoCall(page);
  await page.getByTestId('call-next').click();
  await expect(page.getByText('Request sent')).toBeVisible();
  await page.getByTestId('result-done').click();
  await followLink(page, 'relationshipManager');
  await prepareVideoCall(page);
  // The refusal is set after the first call has gone through. Its message comes from the bank's
  // answer and has to appear on the page word for word.
  await bank.faults({ path: videoCalls, status: 400, body: { message: 'You already have a call at this time.' } });
  await page.getByTestId('call-next').click();
  await expect(page.getByText('You already have a call at this time.')).toBeVisible();
  await expect(page.getByText('Request sent')).toHaveCount(0);
});

test('a video call is asked for once, also while the list of calls is missing', async ({ page, bank }) => {
  await page.clock.install({ time: new Date(2099, 2, 5, 8, 10) });
  await openFlow(page, 'relationshipManager');
  await prepareVideoCall(page);
  // The answer to the request fails, and so does the list in which the app could look the call up.
  // With neither to go by, the page can say no more than that the call may have gone through.
  await bank.faults(
    { path: `${videoCalls}_details`, status: 500 },
    { method: 'POST', path: videoCalls, status: 502, after: true },
  );
  // The second press must repeat the doubt and not the request, which is why the log still holds
  // one entry after both.
  for (let tries = 0; tries < 2; tries++) {
    await page.getByTestId('call-next').click();
    await expect(page.getByText(/may already have gone through/)).toBeVisible();
  }
  await settle(page);
  expect(await bank.log('POST', videoCalls)).toHaveLength(1);
});

test('a video call is sent with its time, and without a document that was taken out again', async ({ page, bank }) => {
  await page.clock.setFixedTime(new Date(2099, 2, 5, 8, 50));
  await openFlow(page, 'relationshipManager');
  await prepareVideoCall(page);
  for (const [index, text] of ['WebEx', 'A recording shows'].entries()) {
    // The position in the list picks the matching "Learn more" link, and the text shows that the
    // right sheet opened.
    await page.getByText('Learn more').nth(index).click();
    await expect(page.getByRole('dialog').getByText(text)).toBeVisible();
    await screenshot(page, `video-call-sheet-${index}`);
    await page.getByRole('button', { name: 'Close' }).click();
  }
  const file = page.locator('input[type=file]');
  await file.setInputFiles({ name: 'plan.pdf', mimeType: 'application/pdf', buffer: Buffer.from('plan') });
  await screenshot(page, 'video-call');
  // With a document already chosen, a click on the field offers to remove it.
  await file.click();
  await page.getByTestId('option-remove').click();
  // The request fails here just as in the test before, but the list of calls can be read. That is
  // enough for the page to report success without sending again.
  await bank.faults({ method: 'POST', path: videoCalls, status: 502, after: true });
  await page.getByTestId('call-next').click();
  await expect(page.getByText('Request sent')).toBeVisible();
  // Taking the first two entries apart shows in one step what was sent and that there was no
  // second request.
  const [{ body }, second] = await bank.log('POST', videoCalls);
  expect(second).toBeUndefined();
  // Day and month have no leading zero, and the minutes of a full hour are a single 0. The hour is
  // left open. The null for attachments proves that the removed file wasn't sent.
  expect(body).toMatchObject({
    type: 'VIDEO_CALL',
    platform: 'Teams',
    attachments: null,
    preferredDate: expect.stringMatching(/^5\/3\/2099 \d+:0:00$/),
  });
});

test('points become cashback once, also when the answer is lost', async ({ page, bank }) => {
  const cashback = '/private/v1/cards/rewards/cashback';
  await openFlow(page, 'debitCard', { data: { cardId: '3' } });
  await page.getByTestId('card-header').click();
  await expect(page.getByTestId('card-rewards')).toContainText('12,450');
  await page.getByTestId('card-rewards').click();
  await expect(page.getByTestId('reward-points')).toHaveText('12,450');
  await screenshot(page, 'rewards-points');
  await page.getByTestId('next').click();
  await expect(page.getByTestId(/^reward-card-/)).toHaveCount(2);
  await screenshot(page, 'rewards-cards');
  await expect(page.getByTestId('reward-card-0015')).toContainText('Orla Platinum');
  await page.getByTestId('reward-card-0015').click();
  // The offer stands at 50.00 SAR before the slider is moved. At the rate seen below, 1200 points
  // for 12 SAR, that is 5,000 points.
  await expect(page.getByTestId('cashback')).toHaveText('50.00 SAR');
  // 900 points are too few to redeem and block the button, while 1200 release it.
  await page.getByRole('slider').fill('900');
  await expect(page.getByTestId('next').locator('button')).toBeDisabled();
  await page.getByRole('slider').fill('1200');
  await screenshot(page, 'rewards-amount');

  await loseConfirmation(bank, cashback);
  await page.getByTestId('next').click();
  await confirmWithCode(page);
  await expect(page.getByText('may already have gone through')).toBeVisible();
  await bank.faults();
  await page.getByTestId('next').click();
  await expect(page.getByText('Points redeemed')).toBeVisible();
  await screenshot(page, 'rewards-redeemed');
  await page.getByTestId('view-details').click();
  // The download has to be awaited around the click that starts it. The receipt must show the
  // 12.00 SAR for 1200 points, not the amount first offered.
  expect((await download(page, () => page.getByTestId('receipt-share').click())).text).toContain('12.00');
  await page.getByRole('dialog').getByRole('button', { name: 'Close' }).click();
  // One entry for both presses: the repeat after the lost answer redeemed nothing more.
  expect(await bank.log('POST', cashback)).toMatchObject([{ body: { amountPoints: 1200, amountSar: { value: 12 } } }]);
  await page.getByTestId('result-done').click();
  await expect(page).not.toHaveURL(/mura-rewards/);
});

test("a credit card's rewards wait for slow points, and lead back to the card", async ({ page, bank }) => {
  // The points take two and a half seconds, and the page must wait for them without showing an
  // error or a wrong number. The star stands for the card in the address.
  await bank.faults({ path: '/private/v1/cards/rewards/membership_details/*', delayMs: 2500 });
  await openFlow(page, 'creditCards', { data: { cardId: '0', step: 'manage' } });
  await page.getByRole('button', { name: /rewards/i }).click();
  await expect(page.getByTestId('reward-points')).toHaveText('12,450');
  await page.getByTestId('next').click();
  await page.getByTestId('reward-card-0015').click();
  await expect(page.getByTestId('cashback')).toBeVisible();
  await settle(page);
  await page.getByTestId('next').click();
  await confirmWithCode(page);
  await page.getByTestId('result-done').click();
  // The slider was left where it stood, at 5,000 points, so 12,450 becomes 7,450. The card must
  // show the new balance and not the one it was opened with.
  await expect(page.getByRole('button', { name: /rewards/i })).toContainText('7,450');
});

// Two reasons for having no points, which must not be confused: a good answer with this flag means
// that the customer hasn't joined, while a 500 means that loading failed.
for (const [answer, text] of [
  [{ status: 200, body: { nativeError2008: true } }, "You haven't joined yet"],
  [{ status: 500 }, "We couldn't load your rewards"],
] as const) {
  test(`rewards without points say "${text}", and lead back to the card`, async ({ page, bank }) => {
    await bank.faults({ path: '/private/v1/cards/rewards/membership_details/*', ...answer });
    await openFlow(page, 'creditCards', { data: { cardId: '0', step: 'manage' } });
    await page.getByRole('button', { name: /rewards/i }).click();
    await expect(page.getByText(text)).toBeVisible();
    await settle(page);
    // The status keeps the pictures of the two cases apart: rewards-200 and rewards-500.
    await screenshot(page, `rewards-${answer.status}`);
    await pressBack(page);
    await expect(page).toHaveURL(/creditCards/);
  });
}

test('a customer without takaful learns what it is, and where to get it', async ({ page }) => {
  await logIn(page, { username: 'basim02' });
  await page.getByTestId('dash-tab-PRODUCTS').click();
  await page.getByTestId('dash-tab-TAKAFUL').click();
  await page.locator('app-takaful-contracts app-missing-content').getByRole('button').click();
  await screenshot(page, 'takaful-more');
  await page.getByRole('button', { name: 'Find a branch' }).click();
  // The branch may be named more than once in the dialog, and without `first` a second match would
  // make the check fail.
  await expect(page.getByRole('dialog').getByText('Riyadh Olaya').first()).toBeVisible();
});
