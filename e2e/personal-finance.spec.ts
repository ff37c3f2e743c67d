/*
 * Takes applications for a new personal finance through the browser, from the calculator to
 * signing, the verification call and the payout, with the refusals, lost answers and interruptions
 * on the way. `beginAsBasim` brings a customer to the salary choice, and `loseDirectSubmit` goes
 * on from there to an application that was filed without the page learning of it. From either
 * point the tests continue with the shared steps, which expect the page that the previous step
 * left. The bank's status for the user decides what opens next, so tests change it between
 * actions. Tests that move time forward install the clock before the first page opens.
 */
import type { Page } from '@playwright/test';

import { allowErrors, type Bank, expect, test } from './bank';
import {
  acceptTerms,
  arriveAt,
  buttonOf,
  choose,
  enter,
  goTo,
  languages,
  openFinanceTab,
  peek,
  tap,
  tapTwice,
  tick,
} from './controls';
import {
  agreeToSign,
  calculate,
  calculateTerms,
  goToReview,
  goWithoutCertificate,
  LMP,
  passSharedSteps,
  signWithCode,
  waitForFirstCall,
} from './personal-finance.steps';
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

const basim = { username: 'basim02' };
/**
 * The content is the letter `a` repeated `size` times whatever the name, so a test can rebuild the
 * same bytes later and compare them with what was sent.
 */
const file = (name: string, size = 20) => ({ name, mimeType: 'application/pdf', buffer: Buffer.alloc(size, 'a') });
const uploadFile = (page: Page, testId: string, name: string, size?: number) =>
  page.getByTestId(testId).locator('input').setInputFiles(file(name, size));

/**
 * Ends on the salary choice, where `goWithoutCertificate` can take over or a test can tick the
 * certificate itself.
 */
async function beginAsBasim(page: Page, amount = '50000', language: 'en' | 'ar' = 'en') {
  await openFinanceTab(page, { ...basim, language });
  await tap(page, 'dash-plus');
  await calculate(page, amount);
  await arriveAt(page, 'selectSalary');
}

async function loseDirectSubmit(page: Page, bank: Bank) {
  await beginAsBasim(page);
  await goWithoutCertificate(page);
  await goToReview(page);
  // With `after`, the bank carries out the submit and only then answers 504. The failing
  // `getPendingApplication` keeps the page from finding out, so it has to say that the application
  // may have gone through.
  await bank.faults(
    { path: `${LMP}/new_pf/submit`, status: 504, after: true },
    { path: `${LMP}/getPendingApplication`, status: 500 },
  );
  await tap(page, 'pf-confirm');
  await expect(page.getByText('may already have gone through')).toBeVisible();
}

for (const language of languages) {
  test(`a new finance is priced, signed once and paid out (${language})`, async ({ page, bank }) => {
    await page.clock.install();
    await beginAsBasim(page, '50000', language);
    await goWithoutCertificate(page);
    await goToReview(page);
    await expect(page.getByTestId('row-amount')).toContainText('50,000.00');
    await audit(page);
    // A double click must not file twice; the log of submits is checked for a single entry further
    // down.
    await page.getByTestId('pf-confirm').dblclick();
    await arriveAt(page, 'previewDocuments');
    await audit(page);
    // The browser has repeated a signature and the call by itself, and the bank refuses the repeats.
    await bank.faults(
      { method: 'GET', path: `${LMP}/documents/signature/*`, status: 400, after: true },
      { method: 'POST', path: '/private/v1/commons/callback_new_pf', status: 400, after: true },
    );
    await signWithCode(page);
    await waitForFirstCall(page);
    await screenshot(page, `${language}-first-call`);
    await tap(page, 'call-me-now');
    await arriveAt(page, 'finish');

    const submits = await bank.log('POST', `${LMP}/new_pf/submit`);
    // The single entry rules out a second filing. The 3500 is the default food expense of
    // `passSharedSteps`, here the whole of the monthly expenses.
    expect(submits).toMatchObject([
      { body: { amount: { value: 50_000 }, tenor: 60, totalMonthlyExpenses: { value: 3500 }, vendor: '100001' } },
    ]);
    // All six documents, `doc-share-0` to `doc-share-5`, are put up for signature in one request.
    expect((await bank.log('POST', `${LMP}/documents/signature`))[0].body?.['documents']).toHaveLength(6);
    await bank.settings({ financeStatus: { basim02: 'APPROVED' } });
    await tap(page, 'result-done');
    await expect(page.getByTestId('pf-0')).toContainText('55,500.00');
    await page.getByTestId('dash-tab-ACCOUNTS').click();
    await followLink(page, 'personalFinanceNew');
    // The link names no step; the page opens at the approval because the bank now reports
    // `APPROVED`.
    await arriveAt(page, 'approved');
    await tap(page, 'outcome-action');
    await arriveAt(page, 'documents');
    expect((await download(page, () => tap(page, 'download-all'))).name).toBe('SIGNED_DOCUMENTS.zip');
    await tap(page, 'back');
    await expect(page.getByText('54,487.55')).toBeVisible();
  });
}

test("after a change of language inside an application the bank's lists speak the new one", async ({ page }) => {
  await beginAsBasim(page);
  await tick(page, 'salary-1');
  await tap(page, 'next');
  await arriveAt(page, 'salaryCertificate');
  // Leaves in the middle of the application without closing it, so that going back has to restore
  // the same step with lists in the new language.
  await followLink(page, 'settingsDashboard');
  await tap(page, 'settings-language', page.getByRole('button', { name: 'Switch to Arabic' }));
  await pressBack(page);
  await arriveAt(page, 'salaryCertificate');
  await tap(page, page.getByTestId('residency').getByRole('combobox'));
  // The range covers Arabic letters from hamza to yeh, plus spaces. An option still in English
  // fails the match.
  await expect(page.getByRole('option').last()).toHaveText(/^[ء-ي ]+$/);
});

test('with a certificate: checks the files, and files one application although the answer is lost', async ({
  page,
  bank,
}) => {
  await beginAsBasim(page);
  await tick(page, 'salary-0');
  await tap(page, 'next');
  await arriveAt(page, 'salaryCertificate');
  await enter(page, 'salary', '15000');
  await choose(page, 'residency', 1);
  await uploadFile(page, 'upload-certificate', 'large.pdf', 3_000_000);
  await expect(page.getByText('This file is too large')).toBeVisible();
  await uploadFile(page, 'upload-certificate', 'salary.pdf');
  // `file` always declares a PDF type, so it is the name ending in `.zip` that gets this one
  // refused.
  await uploadFile(page, 'upload-letter', 'letter.zip');
  await expect(page.getByText('Choose a PDF, JPG or PNG file.')).toBeVisible();
  // A refused letter blocks the way even though the certificate is fine. Once it is removed the
  // customer can go on, and `commitmentLetter` is sent as `null`.
  await expect(buttonOf(page, 'next')).toBeDisabled();
  await screenshot(page, 'en-uploads');
  await tap(page, 'remove-letter');
  await tap(page, 'next');
  await arriveAt(page, 'simahCheck-main');
  await peek(page, page.getByRole('button', { name: 'Learn more' }), { text: 'the Saudi credit bureau' });
  await acceptTerms(page);
  await tap(page, 'next');
  await arriveAt(page, 'monthlyExpenses-main');
  await peek(page, page.getByRole('button', { name: 'What should I include?' }), { text: 'Divide yearly costs' });
  await pressBack(page);
  await arriveAt(page, 'simahCheck-main');
  // Cancelling the SIMAH check returns to the form and must keep the chosen certificate, so that
  // it need not be uploaded again.
  await tap(page, 'cancel');
  await expect(page.getByText('salary.pdf')).toBeVisible();
  await tap(page, 'next');
  await goToReview(page);

  await loseConfirmation(bank, `${LMP}/new_pf`);
  await tap(page, 'pf-confirm');
  await confirmWithCode(page);
  await expect(page.getByText('may already have gone through')).toBeVisible();
  // Called without arguments to end the faults, so that the second confirmation gets an answer and
  // can discover the application already filed.
  await bank.faults();
  await tap(page, 'pf-confirm');
  await arriveAt(page, 'finish');
  // One entry although the customer confirmed twice. The name given to `file` does not affect its
  // bytes, so `file('')` yields the same 20 bytes as `salary.pdf`.
  expect(await bank.log('POST', `${LMP}/new_pf`)).toMatchObject([
    {
      body: {
        salaryCertificate: file('').buffer.toString('base64'),
        commitmentLetter: null,
        salary: { value: 15_000 },
      },
    },
  ]);
});

test('a direct submit whose answer is lost is filed once, and can be signed later', async ({ page, bank }) => {
  await loseDirectSubmit(page, bank);
  // Confirming again must find the filed application and lead to its documents instead of
  // submitting a second one; the log at the end holds one submit.
  await tap(page, 'pf-confirm');
  await arriveAt(page, 'previewDocuments');
  await pressBack(page);
  await tap(page, 'pf-pending-view');
  await expect(page.getByRole('heading', { name: "You're pre-approved" })).toBeVisible();
  await peek(page, page.getByText('Learn more').first(), { text: 'your finance contract' });
  await peek(page, page.getByTestId('sign-sellCommodities').getByText('Learn more'), { text: 'We buy a commodity' });
  expect(await bank.log('POST', `${LMP}/new_pf/submit`)).toHaveLength(1);
});

test('the figures of an application that may be filed cannot be changed', async ({ page, bank }) => {
  await loseDirectSubmit(page, bank);
  // Going back must not reopen the form, where figures could be changed under an application the
  // bank already has. The tab shows it as ready to sign instead.
  await pressBack(page);
  await expect(page.getByTestId('pf-pending')).toContainText('ready to sign');
});

test('what got no answer says so and is asked again: it never means "no"', async ({ page, bank }) => {
  const risk = { path: `${LMP}/risk`, status: 500 };
  await bank.faults({ path: `${LMP}/offers`, status: 500 }, risk);
  await openFinanceTab(page, basim);
  await expect(page.getByText("We couldn't load your applications and offers")).toBeVisible();
  // Without an answer about offers and risk, the tab must not invite the customer to apply as if
  // there were none.
  await expect(page.getByTestId('pf-apply')).toHaveCount(0);
  await screenshot(page, 'en-offers-failed');
  // The risk check keeps failing after the retry, so going on from the calculator ends in an
  // error. Pressing `continue` again, once the check is answered, leads to the salary choice.
  await bank.faults(risk, risk);
  await tap(page, page.getByTestId('pf-failed').getByRole('button'), 'pf-offers');
  await tick(page, 'offer-0');
  await tap(page, 'offer-apply');
  await calculate(page, '50000');
  await expect(page.getByText("The bank can't respond right now. Please try again later.")).toBeVisible();
  await tap(page, 'continue');
  await arriveAt(page, 'selectSalary');
});

test('a risk check that the bank refuses asks for a certificate, and stops nobody', async ({ page, bank }) => {
  // A 400 counts as an answer, unlike the 500 in the previous test: the customer gets no error but
  // is sent to the certificate, past the salary choice.
  await bank.faults({ path: `${LMP}/risk`, status: 400, times: 2 });
  await openFinanceTab(page, basim);
  await tap(page, 'dash-plus');
  await calculate(page, '50000');
  await arriveAt(page, 'salaryCertificate');
});

test('never goes on with figures other than the priced ones', async ({ page }) => {
  await openFinanceTab(page, basim);
  await tap(page, 'pf-offers');
  await tick(page, 'offer-0');
  await screenshot(page, 'en-offers');
  await tap(page, 'offer-apply');
  await expect(page.getByTestId('calculator-amount').locator('input')).toHaveValue('80,000.00');
  await tap(page, 'calculate');
  await expect(buttonOf(page, 'continue')).toBeEnabled();
  // Changing the tenor after pricing makes the shown price stale, so `continue` stays locked until
  // `calculate` prices the new figures.
  await enter(page, 'calculator-tenor', '27');
  await expect(buttonOf(page, 'continue')).toBeDisabled();
  await calculate(page, '200000');
  await goWithoutCertificate(page);
  await passSharedSteps(page);
  await expect(page.getByTestId('tenor')).toContainText('36 months');
  await calculateTerms(page);
  // 200,000 was asked for, but pricing the terms brings the amount down to 170,000.00. The field
  // takes over the priced amount, so `next` is open until the tenor is changed.
  await expect(page.getByTestId('amount').locator('input')).toHaveValue('170,000.00');
  await expect(buttonOf(page, 'next')).toBeEnabled();
  await choose(page, 'tenor', 0);
  await expect(buttonOf(page, 'next')).toBeDisabled();
});

test('expenses that leave too little are refused, and can be corrected', async ({ page }) => {
  await beginAsBasim(page);
  await goWithoutCertificate(page);
  await passSharedSteps(page, '11900');
  await calculateTerms(page);
  await arriveAt(page, 'dbrDeclined');
  // Unlike the refusal of a top-up, which ends at the dashboard, this one leads back into the
  // form, and a food expense of 2000 instead of 11,900 then passes.
  await tap(page, 'outcome-action');
  await arriveAt(page, 'salaryCertificate');
  await tap(page, 'next');
  await passSharedSteps(page, '2000');
});

test('what is saved is found again, and what is cancelled is gone only once the bank says so', async ({
  page,
  bank,
}) => {
  const amount = page.getByTestId('calculator-amount').locator('input');
  await beginAsBasim(page, '42000');
  await tap(page, 'cancel');
  await screenshot(page, 'en-leave');
  await tap(page, 'save-for-later');
  await tap(page, 'dash-plus');
  await expect(amount).toHaveValue('42,000.00');
  await calculate(page, '42000');
  await arriveAt(page, 'selectSalary');
  // The first attempt to cancel fails, so the customer must see an error and be able to press the
  // same button again.
  await bank.faults({ path: '/private/v1/new_topup/application/cancelApplication/*', status: 500 });
  await tap(page, 'cancel');
  await tap(page, 'cancel-application');
  await expect(page.getByText("The bank can't respond right now. Please try again later.")).toBeVisible();
  await tap(page, 'cancel-application');
  await tap(page, 'dash-plus');
  // 5,000.00 is the amount of a fresh calculator. Seeing 42,000.00 here would mean that the draft
  // had outlived its cancellation.
  await expect(amount).toHaveValue('5,000.00');
});

test('signs nothing without the documents, and goes on with the one that failed', async ({ page, bank }) => {
  allowErrors(/sign_document/);
  await bank.settings({ financeStatus: { basim02: 'PRE_APPROVED' } });
  await bank.faults({ path: `${LMP}/application/*`, status: 500 });
  // Refuses document 2 once, in the browser, before the request reaches the bank. A second try
  // passes through to it.
  await page.route(
    '**/sign_document/2',
    (route) => route.fulfill({ status: 400, json: { code: 'X', message: 'Not now.' } }),
    { times: 1 },
  );
  await openFlow(page, 'personalFinanceNew', { ...basim, data: { step: 'approved' } });
  await expect(page.getByTestId('retry')).toBeVisible();
  await expect(page.getByTestId('pf-sign')).toHaveCount(0);
  await tap(page, 'retry');
  await signWithCode(page);
  await expect(page.getByText('Not now.')).toBeVisible();
  await arriveAt(page, 'previewDocuments');
  // Agreeing is enough this time: signing resumes with the code confirmed before, and the timer
  // appears without another one.
  await agreeToSign(page);
  await expect(page.getByRole('timer')).toBeVisible();
  // Joins the last character of each signing path. The refused try never reached the bank, so
  // resuming at document 2 gives `012345`; starting over would give `01012345`.
  expect((await bank.log('GET', /sign_document/)).map(({ path }) => path.at(-1)).join('')).toBe('012345');
});

test('a link cannot say "approved"; after a decline the customer can apply again', async ({ page, bank }) => {
  await logIn(page, basim);
  await settle(page);
  await followLink(page, 'personalFinanceNew', { step: 'approved' });
  // The bank has no application yet, so the step named in the link is ignored and the offers open.
  // After the decline the same link leads to `declined`.
  await expect(page.getByTestId('pf-offers')).toBeVisible();
  await bank.settings({ financeStatus: { basim02: 'DECLINED' } });
  await followLink(page, 'personalFinanceNew', { step: 'approved' });
  await arriveAt(page, 'declined');
  await tap(page, 'outcome-action');
  await arriveAt(page, 'isEligible');
  await tick(page, 'declare-1');
  await tick(page, 'declare-2');
  await tapTwice(page, 'next');
  await goToReview(page);
  await expect(page.getByText('6 of 7')).toBeVisible();
  await tap(page, 'pf-confirm');
  await arriveAt(page, 'previewDocuments');
  await expect(page.getByRole('heading', { name: 'Read and sign' })).toBeVisible();
});

test('a declined application opens without an answer to the risk check', async ({ page, bank }) => {
  await bank.settings({ financeStatus: { basim02: 'DECLINED' } });
  // The outcome of an old application must not depend on the risk check, which matters only for a
  // new one.
  await bank.faults({ path: `${LMP}/risk`, status: 400 });
  await openFlow(page, 'personalFinanceNew', basim);
  await arriveAt(page, 'declined');
  await goTo(page, 'isEligible', 'outcome-action');
});

test('an application that is declined while the call is awaited leads back to the calculator', async ({
  page,
  bank,
}) => {
  await page.clock.install();
  await bank.settings({ financeStatus: { basim02: 'PRE_APPROVED' } });
  await openFlow(page, 'personalFinanceNew', basim);
  await signWithCode(page);
  await expect(page.getByRole('timer')).toBeVisible();
  // Changed while the timer is running, so the page learns of the decline only when the clock
  // moves on.
  await bank.settings({ financeStatus: { basim02: 'DECLINED' } });
  await waitForFirstCall(page);
  await expect(page.getByText('Your application was cancelled')).toBeVisible();
  await screenshot(page, 'en-call-cancelled');
  await page.getByRole('button', { name: 'Apply again' }).click();
  await expect(page.getByTestId('calculator-amount')).toBeVisible();
});

test('after the last call another application can be made while the bank still lists the old one', async ({ page }) => {
  const listed = { applicationNumber: '7000001', applicationStatus: 'APPROVAL', applicationType: 'NEW_PF' };
  const lastCall = { currentCallCount: 3, maxAttemptsCount: 3, remainingAttempts: 0 };
  // Both routes answer in place of the bank, so the old application stays listed as `APPROVAL`
  // throughout, with 3 of 3 calls used and none remaining.
  await page.route('**/getPendingApplication', (route) => route.fulfill({ json: listed }));
  await page.route('**/lmp/commons/callback_new_pf', (route) => route.fulfill({ json: lastCall }));
  await openFinanceTab(page, basim);
  await page.getByRole('button', { name: 'Apply again' }).click();
  // Typed and priced by hand because `calculate` would also tap `continue`, which must stay
  // disabled here: 4000 gets a price but is below the minimum of 5,000.
  await enter(page, 'calculator-amount', '4000');
  await tap(page, 'calculate');
  await expect(page.getByText('Enter at least 5,000')).toBeVisible();
  await expect(page.getByTestId('row-installment')).toBeVisible();
  await expect(buttonOf(page, 'continue')).toBeDisabled();
  await calculate(page, '5000');
  await arriveAt(page, 'selectSalary');
});

test('somebody who needs a certificate is not offered the way without', async ({ page }) => {
  await openFinanceTab(page, { username: 'jana_06' });
  await tap(page, 'pf-apply');
  await calculate(page, '20000');
  await arriveAt(page, 'salaryCertificate');
  await expect(page.getByText('1 of 5')).toBeVisible();
  await pressBack(page);
  await expect(page.getByTestId('pf-apply')).toBeVisible();
});

test('a cancelled code signs nothing, and the tab shows the finance once the last call is over', async ({
  page,
  bank,
}) => {
  await page.clock.install();
  await bank.settings({ financeStatus: { basim02: 'PRE_APPROVED' } });
  await openFlow(page, 'personalFinanceNew', basim);
  await agreeToSign(page);
  await page.locator('app-code-entry').getByText('Cancel').click();
  await page.getByRole('dialog').getByRole('button', { name: 'Stop' }).click();
  // Waits for the page to come to rest first, so that a signature sent late would still show up in
  // the log.
  await settle(page);
  await arriveAt(page, 'previewDocuments');
  expect(await bank.log('PATCH', /signature/)).toEqual([]);

  await bank.settings({ financeStatus: { basim02: 'APPROVAL' } });
  await tap(page, 'back');
  await tap(page, 'dash-tab-PRODUCTS');
  await expect(page.getByRole('timer')).toBeVisible();
  await bank.settings({ financeStatus: { basim02: 'APPROVED' } });
  // The status has to be `APPROVED` before time moves, so that the tab finds the finished finance
  // when it asks the bank again.
  await page.clock.fastForward(61_000);
  await expect(page.getByText('Verification complete')).toBeVisible();
  await expect(page.getByTestId('pf-0')).toContainText('54,400.00');
});
