/*
 * Drives top-ups of existing finances through the browser, from the finance tab through the
 * calculator, settlement choice, eligibility and signing to the outcome, and checks both what the
 * page shows and what reaches the bank. The `bank` fixture is the other end of the page:
 * `settings` changes the status of a user's finance, `faults` makes chosen calls fail, and `log`
 * returns recorded requests. Statuses and faults have to be set before the action whose request
 * should meet them. The shared steps each start on a certain page and leave the browser on a later
 * one, so their order within a test matters.
 */
import { expect, test } from './bank';
import { arriveAt, choose, languages, openFinanceTab, peek, tap, tick } from './controls';
import {
  calculate,
  calculateTerms,
  goToReview,
  goWithoutCertificate,
  LMP,
  passSharedSteps,
  signWithCode,
  waitForFirstCall,
} from './personal-finance.steps';
import { audit, confirmWithCode, download, followLink, openFlow, pressBack, screenshot, settle } from './steps';

for (const language of languages) {
  test(`a top-up settles two finances (${language})`, async ({ page, bank }) => {
    // Installed before the page opens, so that the app's timers run on this clock and
    // `waitForFirstCall` can skip 25 seconds instead of waiting for them.
    await page.clock.install();
    await openFinanceTab(page, { language });
    await tap(page, 'pf-topup-0');
    await arriveAt(page, 'calculator');
    await calculate(page, '20000');
    await arriveAt(page, 'topUp');
    // Settles the finance being topped up; `settle-2` on the next sheet adds a second one.
    // Together they become settlements 0 and 2 in the submitted body.
    await tick(page, 'topup-settle');
    await tap(page, 'next');
    await screenshot(page, `${language}-with-settlement`);
    await tap(page, 'topup-apply');
    await tick(page, 'settle-2');
    await arriveAt(page, 'applyBundle');
    await audit(page);
    await tap(page, 'next');
    await arriveAt(page, 'aboutYouPanel');
    await goWithoutCertificate(page);
    await goToReview(page);
    // With an array, `toContainText` wants the texts in this order but tolerates extra rows.
    // 55,000.00 belongs to finance 0 and 40,000.00 to finance 2.
    await expect(page.getByTestId('settlement')).toContainText(['55,000.00', '40,000.00']);
    await tap(page, 'pf-confirm');
    await arriveAt(page, 'documents');
    await signWithCode(page);
    await expect(page.getByRole('timer')).toBeVisible();
    // Has to change before the clock moves on, so that the page finds the new status when the wait
    // for the call ends.
    await bank.settings({ financeStatus: { amal_01: 'APPROVAL' } });
    await waitForFirstCall(page);
    await arriveAt(page, 'message');
    await tap(page, 'outcome-action');
    await arriveAt(page, 'documentsDownload');
    await pressBack(page);
    await arriveAt(page, 'message');

    // An array in `toMatchObject` must match in length, so this also proves that the application
    // was submitted once, while other fields of the body are free to differ.
    expect(await bank.log('POST', `${LMP}/topup/submit`)).toMatchObject([
      { body: { loanAccountIndex: 0, settlements: [{ id: 0 }, { id: 2 }], salary: { value: 12_000 } } },
    ]);
    await bank.settings({ financeStatus: { amal_01: 'APPROVED' } });
    await tap(page, 'result-done');
    // The cards end at `pf-5` before the top-up, so the new finance takes index 6, and finance 2
    // can no longer be topped up because it was settled.
    await expect(page.getByTestId('pf-6')).toContainText('117,200.00');
    await expect(page.getByTestId('pf-topup-2')).toHaveCount(0);
  });
}

test('a finance shows its own details and contract, and is the one that is topped up', async ({ page, bank }) => {
  await openFinanceTab(page);
  await tap(page, 'pf-2');
  await arriveAt(page, 'personalFinanceDetails');
  await audit(page);
  await tap(page, 'pf-documents');
  await arriveAt(page, 'personalFinanceDocuments');
  const contract = await download(page, () => tap(page, 'doc-share-0'));
  // 80,000.00 is the amount borrowed with finance 2, so the contract of another finance would fail
  // here.
  expect(contract).toEqual({ name: 'Finance_contract.pdf', text: expect.stringContaining('80,000.00') });
  await tap(page, 'back');
  await tap(page, 'more');
  await tap(page, 'option-personalFinanceEarlySettlement');
  await arriveAt(page, 'personalFinanceEarlySettlement');
  await tap(page, 'result-done');
  await tap(page, 'pf-topup');
  await calculate(page, '10000');
  await arriveAt(page, 'topUp');
  // Goes on without ticking `topup-settle`, which is why the priced requests below must carry an
  // empty `settlements`.
  await tap(page, 'next');
  await goWithoutCertificate(page);
  await goToReview(page);
  await tap(page, 'back');
  await arriveAt(page, 'eligibility');
  await tap(page, 'back');
  // Going back from eligibility skips the expenses and the SIMAH check. Going on from here then
  // asks for the declarations on a page of their own.
  await arriveAt(page, 'aboutYou');
  await tap(page, 'next');
  await arriveAt(page, 'eligible');
  for (const { body } of await bank.log('POST', `${LMP}/calculate`))
    expect(body).toMatchObject({ loanAccountIndex: 2, settlements: [] });

  await page.getByTestId('declare-1').getByText('Learn more').click();
  await expect(page.getByText('We rely on your figures')).toBeVisible();
  await page.keyboard.press('Escape');
  await tick(page, 'declare-2');
  await tap(page, 'next');
  await arriveAt(page, 'eligibility');
  await tap(page, 'cancel');
  await tap(page, 'cancel-application');
  await arriveAt(page, 'personalFinanceDetails');
  // The application is given up only at the second tap, and one request may result. A new finance
  // cancels under `new_topup`, which this pattern does not match.
  expect(await bank.log('POST', /v1\/topup\/application\/cancelApplication/)).toHaveLength(1);
});

test('a top-up that was saved for later goes on with its own figures', async ({ page, bank }) => {
  const amount = page.getByTestId('calculator-amount').locator('input');
  await openFinanceTab(page);
  await tap(page, 'pf-topup-2');
  await calculate(page, '12000');
  await arriveAt(page, 'topUp');
  await tap(page, 'next');
  await arriveAt(page, 'aboutYouPanel');
  await tap(page, 'cancel');
  await tap(page, 'save-for-later');
  // Each finance has a draft of its own: finance 5 must open at 5,000.00, not at the 12,000.00
  // just saved for finance 2.
  await tap(page, 'pf-topup-5');
  await expect(amount).toHaveValue('5,000.00');
  await pressBack(page);
  await settle(page);
  // The draft must also survive a failed start. After the retry the saved 12,000.00 has to be
  // back, not a fresh calculator.
  await bank.faults({ path: `${LMP}/initialize`, status: 500 });
  await tap(page, 'pf-topup-2', 'retry');
  await expect(amount).toHaveValue('12,000.00');
});

test('a finance opens without a notice while nobody knows of a draft, and its top-up asks again', async ({
  page,
  bank,
}) => {
  const notice = page.locator('.qui-notification');
  await openFinanceTab(page);
  await expect(page.getByTestId('pf-2')).toBeVisible();
  // Two failures: the first meets the opening of the finance and stays silent, the second meets
  // the top-up, which offers a retry that succeeds.
  await bank.faults({ path: `${LMP}/initialize`, status: 500, times: 2 });
  await tap(page, 'pf-2');
  await arriveAt(page, 'personalFinanceDetails');
  await settle(page);
  await screenshot(page, 'en-finance-without-draft');
  // `count()` reads once, after `settle`. A waiting `toHaveCount(0)` would also pass when a notice
  // had been shown and then disappeared.
  expect(await notice.count()).toBe(0); // one would go by itself
  await tap(page, 'pf-topup', 'retry');
  await expect(page.getByTestId('calculator-amount')).toBeVisible();
  // A top-up may be pending by now, and this page would show it.
  await bank.faults({ path: `${LMP}/getPendingApplication`, status: 500 });
  await pressBack(page);
  await arriveAt(page, 'personalFinanceDetails');
  await expect(notice).toBeVisible();
});

test('a top-up that leaves too little to live on ends with a refusal', async ({ page }) => {
  await openFinanceTab(page);
  await tap(page, 'pf-topup-2');
  await calculate(page, '10000');
  await arriveAt(page, 'topUp');
  await tap(page, 'next');
  await goWithoutCertificate(page);
  // This user's salary is 12,000, so 11,900 for food leaves 100. The refusal comes only when the
  // terms are calculated, not on the expenses page.
  await passSharedSteps(page, '11900');
  await calculateTerms(page);
  await arriveAt(page, 'message');
  await expect(page.getByText("We can't offer you this finance")).toBeVisible();
  await pressBack(page);
  await arriveAt(page, 'dashboard');
});

test('a finance that is paid off cannot be topped up', async ({ page }) => {
  await openFinanceTab(page);
  await tap(page, 'pf-4');
  await arriveAt(page, 'personalFinanceDetails');
  await peek(page, page.getByTestId('pf-topup'), { text: 'offer you a top-up' });
});

test('says why a finance cannot be topped up, and keeps the old ones in an archive', async ({ page }) => {
  await openFinanceTab(page);
  const borrowed = ['100,000.00', '60,000.00', '80,000.00', '30,000.00', '40,000.00', '50,000.00'];
  // The anchors keep `pf-topup-0`, `pf-pending` and the like out of the match, leaving the cards
  // themselves. Their borrowed amounts must appear in this order.
  await expect(page.getByTestId(/^pf-\d$/)).toContainText(borrowed);
  await tap(page, 'pf-topup-3');
  await expect(page.getByText("You can apply for a top-up once it's paid.")).toBeVisible();
  await page.getByRole('button', { name: 'Close' }).click();
  await tap(page, 'pf-topup-1');
  await expect(page.getByText("once you've paid 12,000.00 SAR")).toBeVisible();
  await screenshot(page, 'en-too-early');
  await page.keyboard.press('Escape');
  await tap(page, 'pf-archive');
  await expect(page.getByRole('dialog').getByText('Fully paid')).toHaveCount(3);
  await screenshot(page, 'en-archive');
});

test('a pending top-up shows its own settlements after a restart, and the next call on the tab', async ({
  page,
  bank,
}) => {
  await bank.settings({ financeStatus: { amal_01: 'APPROVAL' } });
  await openFlow(page, 'personalFinanceTopUp');
  await arriveAt(page, 'pendingRequest');
  // Nothing was filed in this browser session, so these settlements have to come from the bank's
  // answer about the pending application.
  await expect(page.getByTestId('settlement')).toContainText(['55,000.00', '40,000.00']);
  await tap(page, 'back');
  await tap(page, 'dash-tab-PRODUCTS');
  await expect(page.getByRole('img', { name: '1 of 3 calls made' })).toBeVisible();
  await screenshot(page, 'en-second-call');
  await page.keyboard.press('Escape');
  await expect(page.getByTestId('pf-topup-0').getByRole('button')).toBeDisabled();
  await page.getByTestId('pf-pending').scrollIntoViewIfNeeded();
  await screenshot(page, 'en-pending');
  await tap(page, 'pf-pending-view');
  await expect(page.getByRole('dialog').getByTestId('doc-share-5')).toBeVisible();
  await screenshot(page, 'en-pending-details');
});

test('a region that failed to load offers another try, never its product', async ({ page, bank }) => {
  await bank.faults({ path: '/private/v1/loans', status: 500 });
  await openFinanceTab(page);
  await expect(page.getByText("We couldn't load your home finance")).toBeVisible();
  // A failed load must not be read as having no home finance, which would put the product offer in
  // place of the error. The lease below shows that the rest of the tab still loads.
  await expect(page.getByTestId('rf-find-out-more')).toHaveCount(0);
  await expect(page.getByTestId('lease-0')).toContainText('50,000.00');
  await tap(page, 'region-retry');
  await expect(page.locator('app-home-finance-region app-finance-card')).toHaveCount(3);
});

test('finances show while nobody knows of an application, which is asked for again', async ({ page, bank }) => {
  await bank.settings({ financeStatus: { amal_01: 'APPROVAL' } });
  await bank.faults({ path: `${LMP}/getPendingApplication`, status: 500 });
  await openFinanceTab(page);
  await expect(page.getByTestId('pf-0')).toContainText('55,000.00');
  await page.getByTestId('pf-failed').scrollIntoViewIfNeeded();
  await screenshot(page, 'en-applications-failed');
  await tap(page, page.getByTestId('pf-failed').getByRole('button'));
  // The call status depends on the pending application, so it can appear only after the repeated
  // request is answered.
  await expect(page.getByRole('img', { name: '1 of 3 calls made' })).toBeVisible();
  await expect(page.getByTestId('pf-failed')).toHaveCount(0);
});

test('a top-up with a certificate needs both files and a code, and settles its own finance', async ({ page, bank }) => {
  await openFinanceTab(page);
  await tap(page, 'pf-topup-5');
  await calculate(page, '15000');
  await peek(page, page.getByTestId('topup-settle').getByText('Learn more'), { text: 'The new finance pays off' });
  await tick(page, 'topup-settle');
  await tap(page, 'next');
  await tap(page, 'topup-apply');
  await arriveAt(page, 'aboutYouPanel');
  await peek(page, page.getByTestId('salary-0').getByText('Learn more'), { text: 'Ask your employer' });
  await tick(page, 'salary-0');
  await tap(page, 'next');
  await arriveAt(page, 'aboutYou');
  await choose(page, 'residency', 0);
  for (const testId of ['upload-certificate', 'upload-letter']) {
    // Checked before each upload: first with no file, then with the certificate alone. Only both
    // files together let the customer go on.
    await expect(page.getByTestId('next').getByRole('button')).toBeDisabled();
    await page
      .getByTestId(testId)
      .locator('input')
      .setInputFiles({ name: `${testId}.png`, mimeType: 'image/png', buffer: Buffer.from('png') });
  }
  await tap(page, 'next');
  await goToReview(page);
  await tap(page, 'pf-confirm');
  await confirmWithCode(page);
  await arriveAt(page, 'message');
  // `cG5n` is the Base64 form of the three bytes `png` uploaded above. With a certificate the
  // application goes to `/topup` and needs a code, whereas the way without one posts to
  // `/topup/submit`.
  expect(await bank.log('POST', `${LMP}/topup`)).toMatchObject([
    { body: { settlements: [{ id: 5 }], commitmentLetter: 'cG5n', housingRent: null, repaymentAccount: { id: 5 } } },
  ]);
  await bank.settings({ financeStatus: { amal_01: 'DECLINED' } });
  await tap(page, 'result-done');
  await arriveAt(page, 'dashboard');
  await followLink(page, 'personalFinanceTopUp');
  await tap(page, 'outcome-action');
  // After a decline the new attempt starts at the SIMAH check, so neither the calculator nor the
  // salary choice is passed again.
  await passSharedSteps(page);
  await calculateTerms(page);
  await expect(page.getByTestId('row-total')).toContainText('46,650.00');
});

test("an amount below the bank's minimum is raised and priced once more", async ({ page }) => {
  // One entry is used per pricing response. The first raises the amount to 8,000.00 and causes a
  // second pricing; the `null` in that answer ends it.
  const minimums = [{ value: 8000, display: '8,000.00', currency: 'SAR', decimals: 2 }, null];
  await page.route('**/loans/calculate', async (route) => {
    // Fetches the real answer and replaces only `minimumAmount`, so the installment checked below
    // is still the one priced for the raised amount.
    const response = await route.fetch();
    await route.fulfill({ response, json: { ...(await response.json()), minimumAmount: minimums.shift() } });
  });
  await openFinanceTab(page);
  await tap(page, 'pf-topup-2');
  await tap(page, 'calculate');
  await expect(page.getByTestId('calculator-amount').locator('input')).toHaveValue('8,000.00');
  await expect(page.getByTestId('row-installment')).toContainText('148.00');
});
