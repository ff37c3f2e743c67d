/*
 * Drives the credit card pages in a browser and checks what the customer sees as well as which
 * requests reached the bank. The `bank` fixture makes chosen answers slow or failing through
 * `faults` and reports the requests through `log`, while `page.route` changes the content of an
 * answer. Either has to be in place before the tap that sends the request. Longer roads come from
 * the shared steps, which wait for the page they lead to, so the next line can rely on being
 * there. Card ids such as 0, 1 and 13 pick cards in different states.
 */
import { allowErrors, expect, test } from './bank';
import { cards } from './cards.steps';
import { acceptTerms, arriveAt, bodies, buttonOf, goTo, languages, tap, tapAndConfirm } from './controls';
import { confirm, leaveOut, openCreditCard } from './credit-cards.steps';
import { audit, download, logIn, openFlow, screenshot, settle } from './steps';

for (const language of languages) {
  test(`leads from the dashboard to a card, its transactions and its statements (${language})`, async ({
    page,
    bank,
  }) => {
    await logIn(page, { language });
    await tap(page, 'dash-tab-CCARDS');
    await expect(page.locator('app-credit-card-list button')).toHaveCount(6);
    // A count of zero passes at once on a page that is still empty, so it comes after the six
    // cards have been seen.
    await expect(page.getByTestId('dash-plus')).toHaveCount(0);
    await screenshot(page, `${language}-tab`);
    await goTo(page, 'details', 'card-0');
    await expect(page.getByTestId('cc-balance')).toContainText('4,850.75');
    await audit(page);

    await tap(page, 'cc-tx-9');
    await expect(page.getByRole('dialog')).toContainText(language === 'ar' ? 'دفع بالبطاقة' : 'Card payment');
    await tap(page, 'cc-bookmark', 'cc-note');
    const note = page.getByTestId('cc-note-field').locator('textarea');
    // 80 characters disable Done and 75 leave it usable, so the longest note allowed lies
    // somewhere from 75 to 79. The test does not pin the exact limit.
    await note.fill('x'.repeat(80));
    await expect(buttonOf(page, 'cc-note-done')).toBeDisabled();
    await note.fill('x'.repeat(75));
    await screenshot(page, `${language}-transaction`);
    await tap(page, 'cc-note-done');
    await expect(page.getByText('x'.repeat(75), { exact: true })).toBeVisible();
    // The click is handed over as a function because a download has to be listened for before it
    // is started.
    expect((await download(page, () => page.getByTestId('cc-share').click())).name).toBe('completedTransaction.pdf');
    await page.keyboard.press('Escape');
    await tap(page, 'cc-mode-SAVED');
    await expect(page.locator('app-transaction-row')).toHaveCount(3);
    await tap(page, 'cc-mode-INSTALLMENT', 'cc-tx-900');
    expect((await download(page, () => page.getByTestId('cc-share').click())).name).toBe('installmentTransaction.pdf');
    await page.keyboard.press('Escape');

    await goTo(page, 'manage', 'cc-manage');
    await audit(page);
    await goTo(page, 'estatements', 'cc-option-estatements');
    await page.getByTestId('statement-0').getByRole('button').click();
    expect((await download(page, () => page.getByTestId('statement-as-pdf').click())).name).toBe('e-statement.pdf');
    // The list grows as it is scrolled, so `last()` has to be looked up anew in each round. The
    // short timeout of 500 ms lets a round fail quickly and scroll again instead of waiting for a
    // row that needs another scroll.
    await expect(async () => {
      await page.locator('.statement').last().scrollIntoViewIfNeeded();
      await expect(page.getByTestId('statement-13')).toHaveCount(1, { timeout: 500 });
    }).toPass();
    // Equality also rules out a page that is asked for twice or a needless third one. The page
    // numbers are strings because they are read from the query.
    expect((await bank.log('GET', `${cards}/0/estatements`)).map(({ query }) => query['page'])).toEqual(['0', '1']);
    await goTo(page, 'details', 'back');
    await tap(page, 'back');
    await expect(page.locator('app-dashboard-view')).toBeVisible();
  });
}

test('a list that failed does not look empty, and loads again', async ({ page, bank }) => {
  // The test counts on the fault hitting the first load alone: the retry has to get a good answer,
  // which for this customer is an empty list.
  await bank.faults({ path: `${cards}/credit`, status: 500 });
  await openFlow(page, 'creditCards', { username: 'faris05' });
  await expect(page.getByText("We couldn't load your credit cards")).toBeVisible();
  await tap(page, 'retry');
  await expect(page.getByText('No credit cards yet')).toBeVisible();
});

test('a slow list never lands under another mode, and a filter needs its ranges', async ({ page, bank }) => {
  await openCreditCard(page, 0);
  // The pending list comes a second late, so its answer arrives when the completed mode has
  // already been chosen.
  await bank.faults({ path: `${cards}/0/transactions/pending`, delayMs: 1000 });
  await tap(page, 'cc-mode-PENDING', 'cc-mode-COMPLETED');
  // Waiting here gives the late answer its chance to do harm. Without it the zero count below
  // could pass before that answer had come.
  await settle(page);
  await expect(page.getByTestId('cc-tx-8')).toBeVisible();
  await expect(page.getByTestId('cc-tx-1')).toHaveCount(0);

  await tap(page, 'cc-filter', 'filter-CARD', 'filter-CASH', 'filter-APPROVED', 'filter-apply');
  await screenshot(page, 'en-filter');
  // Types and a status were chosen but no amounts or dates, so applying must not have sent a
  // search.
  expect(await bank.log('GET', /search_by_period/)).toEqual([]);
  const fields = page.getByRole('dialog').locator('qui-number-field input');
  await fields.nth(0).fill('1');
  await fields.nth(1).fill('5000');
  const days = page.getByRole('dialog').locator('qui-datepicker-range-field input');
  // Index 0 is the start of the range, 150 days ago, and index 1 is its end, today. 86,400,000 is
  // the number of milliseconds in a day, and `en-GB` writes the day before the month, as in 31/12.
  for (const [index, ago] of [150, 0].entries()) {
    await days.nth(index).fill(new Date(Date.now() - ago * 86_400_000).toLocaleDateString('en-GB'));
  }
  await tap(page, 'filter-apply');
  await expect(async () => {
    await page.locator('app-transaction-row').last().scrollIntoViewIfNeeded();
    // The arrays must have the same length, so exactly pages 0, 1 and 2 are expected, in that
    // order. Other query fields may be present. The two chosen types travel as one string, joined
    // by a semicolon and a space.
    expect((await bank.log('GET', /search_by_period/)).map(({ query }) => query)).toMatchObject(
      ['0', '1', '2'].map((number) => ({ page: number, typeTrans: 'CARD; CASH', txStatus: 'APPROVED' })),
    );
  }).toPass();
});

test('a card that was frozen offers to unfreeze it', async ({ page, bank }) => {
  await openCreditCard(page, 0);
  // Holding the answer back for 2.5 seconds leaves time to tap cancel while the freeze is still on
  // its way. The page must nevertheless end up offering to unfreeze.
  await bank.faults({ path: `${cards}/credit/0/freeze`, delayMs: 2500 });
  await tap(page, 'cc-freeze', 'next', 'cancel');
  await expect(page.getByTestId('cc-unfreeze')).toBeVisible();
});

test('shows the PIN of the supplementary card that was turned to', async ({ page, bank }) => {
  await openCreditCard(page, 0);
  await tap(page, 'card-9');
  // Waiting for the six rows makes sure that the page has turned to card 9 before its menu is
  // opened.
  await expect(page.locator('app-transaction-row')).toHaveCount(6);
  await screenshot(page, 'en-supplementary');
  await tap(page, 'cc-more');
  await tapAndConfirm(page, 'cc-hub-VIEW_PIN');
  await expect(page).toHaveURL(/viewPin/);
  // The page was opened with card 0, so an id of 9 in the request proves that the PIN belongs to
  // the card turned to.
  expect(await bank.log('POST', `${cards}/showPins`)).toMatchObject([{ body: { card: { id: 9 } } }]);
});

test('returns to the list when another card has taken the place of the open one', async ({ page }) => {
  await openCreditCard(page, 2);
  await expect(page.getByTestId('cc-balance')).toBeVisible();
  // Set only after the card is open, so the page already holds the old list when the next one
  // differs.
  await page.route(`**/api${cards}/credit`, async (route) => {
    const all: { id: number }[] = await (await route.fetch()).json();
    // Dropping id 1 and numbering the rest by position moves the later cards up: ids 0, 1, 2, 3
    // would become 0, 1, 2, where 2 now names the former 3. `id` stands after the spread so that
    // it replaces the old one.
    await route.fulfill({ json: all.filter(({ id }) => id !== 1).map((card, id) => ({ ...card, id })) });
  });
  await page.getByTestId('cc-manage').click();
  await arriveAt(page, 'creditCards-cards');
});

test('a card that the bank has blocked keeps three services, and its PIN is closed', async ({ page }) => {
  await openCreditCard(page, 13);
  await expect(page.getByTestId('cc-unblock')).toBeVisible();
  await tap(page, 'cc-more');
  for (const id of ['VIEW_PIN', 'CHANGE_PIN']) await expect(page.getByTestId(`cc-hub-${id}`)).toHaveClass(/isDisabled/);
  await page.keyboard.press('Escape');
  await goTo(page, 'manage', 'cc-manage');
  // A list of patterns demands exactly these three buttons in this order, so a fourth service
  // would fail the test.
  await expect(page.locator('app-page app-menu-list button')).toHaveText([
    /Instalment plans/,
    /Travel notice/,
    /Scheduled payment/,
  ]);
  await goTo(page, 'travelNotice-list', 'cc-option-travelNotice');
});

test('the rewards open on the points of the card, never before they have come', async ({ page, bank }) => {
  // The points are held back for two seconds, so the tap on Rewards comes before them and the page
  // has to wait.
  await bank.faults({ path: `${cards}/rewards/*`, delayMs: 2000 });
  await openCreditCard(page, 0, 'manage');
  await page.getByRole('button', { name: /Rewards/ }).click();
  await expect(page).toHaveURL(/rewards-summary/i);
});

test('the points of a card that says nothing of cashback are asked for by a tap', async ({ page, bank }) => {
  // The field must be gone before the card is loaded, so this precedes `openCreditCard`.
  await leaveOut(page, /\/credit_with_sheltre\//, 'isCashback');
  await openCreditCard(page, 0, 'manage');
  await settle(page);
  // Checked after `settle`, so that a request sent on opening the page would already be in the
  // log.
  expect(await bank.log('GET', /\/rewards\//)).toEqual([]);
  await tap(page, 'cc-option-rewards');
  await expect(page.getByTestId('reward-points')).toHaveText('12,450');
});

test('a virtual credit card shows its data, gets a new PIN and becomes plastic', async ({ page, bank }) => {
  await openCreditCard(page, 1);
  await tap(page, 'cc-more');
  await confirm(page, 'viewCardDetails-details', 'cc-hub-VIEW_CARD_DETAILS');
  await goTo(page, 'creditCards-details', 'next');
  await tap(page, 'cc-more');
  await goTo(page, 'assignPin-main', 'cc-hub-CHANGE_PIN');
  // The leading zeros matter: the request checked at the end must carry the string '0077', whereas
  // a number would have become 77.
  for (const field of ['#pin', '#reenterPin']) await page.locator(field).fill('0077');
  await confirm(page);
  await goTo(page, 'creditCards-details', 'result-done');
  await goTo(page, 'manage', 'cc-manage');
  await goTo(page, 'cardDelivery-init', 'cc-option-cardDelivery');
  await page.getByTestId('delivery-F').getByRole('radio').check();
  await goTo(page, 'review', 'next');
  await acceptTerms(page);
  await confirm(page);
  expect((await download(page, () => tap(page, 'result-action'))).name).toBe('receipt.pdf');
  await goTo(page, 'manage', 'result-done');
  await expect(page.getByTestId('cc-option-travelNotice')).toBeVisible();
  // The travel notice seen just before shows that the menu is there, so the missing delivery
  // option is not merely late.
  await expect(page.getByTestId('cc-option-cardDelivery')).toHaveCount(0);
  expect(await bodies(bank, 'POST', `${cards}/changePins`)).toMatchObject([{ card: { id: 1 }, newCardPin: '0077' }]);
});

test('a credit card is unblocked, stopped and replaced, and the new one can be activated', async ({ page }) => {
  await openCreditCard(page, 13);
  await goTo(page, 'blockedCardOptions', 'cc-unblock');
  await confirm(page, 'unblockSuccess', 'block-unblock');
  await goTo(page, 'creditCards-details', 'result-done');
  await expect(page.getByTestId('cc-freeze')).toBeVisible();
  await tap(page, 'cc-more', 'cc-hub-BLOCK_REISSUE', 'reason-L', 'next');
  await confirm(page, 'stopCardSuccess');
  await goTo(page, 'reissueCardReview', 'result-done');
  await acceptTerms(page);
  await confirm(page, 'reissueCardSuccess');
  await goTo(page, 'creditCards-cards', 'result-done');
  // The replacement is a new entry with the id 14, not the old card 13 under its former id.
  await goTo(page, 'details', 'card-14');
  await goTo(page, 'expiryDate', 'cc-activate');
  await expect(page.getByText('Enter the expiry date printed on the card.')).toBeVisible();
});

test('a card that is in use says so before it is activated again, and the bank refuses', async ({ page }) => {
  // The bank's refusal is part of this test, so the 400 is announced before the request that
  // causes it.
  allowErrors(/POST .*\/cards\/activations: 400/);
  await openCreditCard(page, 0);
  await tap(page, 'cc-more');
  await goTo(page, 'expiryDate', 'cc-hub-ACTIVATE_CARD');
  await expect(page.getByText(/already activated. Continue only if/)).toBeVisible();
  await page.getByLabel('Expiry date').fill('1299');
  await page.keyboard.press('Enter');
  await expect(page.getByText('This card is already activated.', { exact: true })).toBeVisible();
  // The address is checked after the refusal is visible; earlier it would hold simply because
  // nothing had happened yet.
  await expect(page).toHaveURL(/expiryDate/);
});
