/*
 * Settles leases early, from the conditions to the receipt, in two ways. A customer with enough
 * money picks an account, hands over the papers, checks the address and confirms. A customer
 * without an account confirms a quote first, pays through Sadad, and hands over the papers once
 * the payment has arrived. The helpers startSettlement, passFees and reachReview have to run in
 * this order, with the choice of account between the last two.
 */
import type { Page } from '@playwright/test';

import { allowErrors, expect, test } from './bank';
import { acceptTerms, bodies, chooseAccount, closeSheet, openFinanceTab, tap, upload } from './controls';
import { chooseShortAccount, openCard } from './finance.steps';
import { audit, confirmWithCode, download, type Login, loseAnswers, pressBack, screenshot, settle } from './steps';

const settlements = '/private/v1/earlySettlement';

/**
 * Stops once the conditions are accepted. What comes next depends on the lease: the fees for lease
 * 0, a rejection for lease 1.
 */
async function startSettlement(page: Page, id: number, login?: Login): Promise<void> {
  await openFinanceTab(page, login);
  await openCard(page, `lease-${id}`);
  await tap(page, 'menu-early-settlement');
  await acceptTerms(page);
  await screenshot(page, 'settle-conditions');
  await tap(page, 'next');
}

/**
 * Needs the documents page and stops at the delivery address, with next still to be tapped. The
 * names have to be the papers the page asks for: after paying through Sadad, checkValidation comes
 * on top of the other two.
 */
async function handOverPapers(page: Page, names: string[]): Promise<void> {
  await upload(page, ...names);
  await acceptTerms(page);
  await screenshot(page, 'settle-documents');
  await tap(page, 'next', 'delivery-address');
  await screenshot(page, 'settle-delivery');
}

async function reachReview(page: Page): Promise<void> {
  await handOverPapers(page, ['nationalId', 'insuranceCertificate']);
  await tap(page, 'back');
  await expect(page.getByText('nationalId.pdf')).toBeVisible();
  // The wait for the download starts together with the tap; started after it, a quick download
  // could be missed. The constant hides the imported upload in this whole function, so that helper
  // can't be called here.
  const [upload] = await Promise.all([page.waitForEvent('download'), tap(page, 'view-nationalId')]);
  expect(upload.suggestedFilename()).toBe('nationalId.pdf');
  await page.getByText('Learn more').click();
  await closeSheet(page, 'Your e-signature', 'settle-signature');
  await tap(page, 'next');
  await expect(page.getByTestId('delivery-address')).toBeVisible();
  await tap(page, 'next');
  await expect(page.getByText('Review your settlement')).toBeVisible();
  await acceptTerms(page);
}

async function passFees(page: Page): Promise<void> {
  await expect(page.getByText('Ownership transfer fee')).toBeVisible();
  await screenshot(page, 'settle-fees');
  await tap(page, 'next');
  await expect(page.getByText("How you'll pay")).toBeVisible();
}

test('a lease is settled from an account that covers it, also after a cut line', async ({ page, bank }) => {
  await startSettlement(page, 0);
  await passFees(page);
  // The test id is on an element around the button, so the check has to go to the button inside.
  await expect(page.getByTestId('next').getByRole('button')).toBeDisabled();
  await screenshot(page, 'settle-no-account');
  // Account 1 doesn't hold enough, so it can't be the one that pays; account 0 covers the amount.
  await chooseShortAccount(page, 1);
  await chooseAccount(page, 'from-account', 'account-0');
  await screenshot(page, 'settle-payment');
  await tap(page, 'next');
  await reachReview(page);
  await audit(page);
  await screenshot(page, 'settle-review');

  await loseAnswers(page, settlements);
  // The wait is set up before the tap and awaited after it. Without it, the second confirm could
  // come while the first request is still open.
  const cut = page.waitForEvent('requestfailed');
  await tap(page, 'confirm');
  await cut;
  await tap(page, 'confirm');
  await confirmWithCode(page);
  await expect(page.getByText('Your lease is settled')).toBeVisible();
  await screenshot(page, 'settle-done');
  // The cut request isn't in the log, so two taps leave one POST. The files have to stand in the
  // order in which they were uploaded.
  expect(await bodies(bank, 'POST', settlements)).toMatchObject([
    {
      accountIndex: 0,
      accountFrom: { id: 0 },
      amount: { value: 48_775 },
      complaintUpdateRequest: { filesBase64: [{ key: 'nationalId.pdf' }, { key: 'insuranceCertificate.pdf' }] },
    },
  ]);
  await tap(page, 'result-done');
  await expect(page.getByTestId('menu-ownership_transfer')).toContainText('In progress');
});

test('a refusal of the bank ends the settlement', async ({ page, bank }) => {
  await startSettlement(page, 0);
  await passFees(page);
  await chooseAccount(page, 'from-account', 'account-0');
  await tap(page, 'next');
  await reachReview(page);
  // Leaves the review for the address and returns with the browser's back, which has to lead into
  // the same settlement. The terms are accepted once more before the confirm.
  await tap(page, 'back', 'edit-address');
  await expect(page).toHaveURL(/deliveryAddress$/);
  await pressBack(page);
  await expect(page.getByTestId('delivery-address')).toBeVisible();
  await tap(page, 'next');
  await expect(page.getByText('Review your settlement')).toBeVisible();
  await acceptTerms(page);
  // The refusal answers the POST itself, so no code is entered before the result.
  await bank.faults({ method: 'POST', path: settlements, status: 400 });
  await tap(page, 'confirm');
  await expect(page.getByText("We couldn't settle your lease")).toBeVisible();
});

test('the conditions are explained, and lead to where fines are paid', async ({ page }) => {
  await openFinanceTab(page);
  await openCard(page, 'lease-1');
  await tap(page, 'menu-early-settlement', 'condition-insurance');
  await closeSheet(page, 'insured in your name', 'settle-condition');
  // This condition leads out of the settlement into another flow, and back has to return to the
  // conditions.
  await tap(page, 'condition-oustandingTraffic');
  await expect(page).toHaveURL(/governmentPayment/);
  await settle(page);
  await pressBack(page);
  await expect(page.getByText('Settle your lease early')).toBeVisible();
});

test('fines and an expired registration stop the settlement', async ({ page }) => {
  await startSettlement(page, 1);
  await expect(page.getByText('Your car has fines and an expired registration')).toBeVisible();
  await screenshot(page, 'settle-rejected');
});

test('a customer without an account pays through Sadad and comes back later', async ({ page, bank }) => {
  allowErrors(/payment\/.*500/);
  const rana = { username: 'rana_18' };
  await startSettlement(page, 0, rana);
  await passFees(page);
  await tap(page, 'next');
  await acceptTerms(page);
  await tap(page, 'confirm');
  await confirmWithCode(page);
  await expect(page.getByText('Now pay through Sadad')).toBeVisible();
  await screenshot(page, 'settle-quote');
  await tap(page, 'made-payment');
  await expect(page.getByText("Your payment hasn't reached us yet")).toBeVisible();

  // Empties what the page has stored in the browser, so after the next login the waiting quote has
  // to come from the bank.
  await page.evaluate(() => [localStorage, sessionStorage].forEach((storage) => storage.clear()));
  await openFinanceTab(page, rana);
  await tap(page, 'lease-notice-0', 'sadad');
  await expect(page.getByTestId('sadad-rows')).toContainText(/Orla 207.*\d{10}.*32,387\.00/);
  await screenshot(page, 'settle-sadad');
  await pressBack(page); // closes the sheet, and no more
  // One fault serves one request: the first tap shows the message, the second gets the real answer
  // and goes on to the papers.
  await bank.faults({
    method: 'GET',
    path: `${settlements}/payment/0`,
    status: 500,
    body: { message: 'Sadad is busy.' },
  });
  await tap(page, 'made-payment');
  await expect(page.getByText('Sadad is busy.')).toHaveCount(1);
  await tap(page, 'made-payment');
  await expect(page.getByTestId('file-checkValidation')).toBeVisible();
  // Leaves and returns through the notice. The payment is known by now, so the papers have to be
  // asked for again.
  await tap(page, 'cancel', 'lease-notice-0', 'made-payment');
  await handOverPapers(page, ['nationalId', 'insuranceCertificate', 'checkValidation']);
  await expect(page.getByTestId('next')).toHaveText('Complete settlement');
  // No quote waits, but the lease isn't settled.
  await bank.faults(
    { method: 'POST', path: `${settlements}/*`, status: 400, body: { message: 'Your quote is no longer valid.' } },
    { method: 'GET', path: `${settlements}/status/*`, status: 200, body: false },
  );
  // After a refusal the lease's status decides. It is false here, so the refusal has to be shown
  // as a failure.
  await tap(page, 'next');
  await expect(page.getByText('Your quote is no longer valid.')).toBeVisible();
  // The browser has repeated the request by itself, and the bank refuses the repeat.
  await bank.faults({ method: 'POST', path: `${settlements}/*`, status: 400, after: true });
  await tap(page, 'next', 'view-receipt');
  await expect(page.getByTestId('receipt')).toContainText(/Honda Accord 2023.*32,387\.00/);
  await screenshot(page, 'settle-receipt');
  const receipt = await download(page, () => tap(page, 'share'));
  expect(receipt).toMatchObject({ name: 'EarlySettlementReceipt.pdf', text: expect.stringContaining('32,387.00') });
  // One settlement is created in the whole story, with no account to pay from. Handing over the
  // papers posts to a path below this one.
  expect(await bank.log('POST', settlements)).toMatchObject([{ body: { accountFrom: null } }]);
  await page.getByRole('button', { name: 'Close' }).last().click();
  await expect(page.getByTestId('lease-0')).toContainText('Fully paid');
});

test('the lease on the screen is settled, not that of an earlier notice', async ({ page, bank }) => {
  // The bank reports lease 1 as settled, so its notice leads to a result. That leaves an earlier
  // settlement behind, which mustn't get mixed up with lease 0.
  await bank.faults({ method: 'GET', path: `${settlements}/status/1`, status: 200, body: true });
  await openFinanceTab(page);
  await tap(page, 'lease-notice-1', 'result-done');
  await openCard(page, 'lease-0');
  // Counts the requests so far, so that the slice below holds just the later ones. Had the flow
  // kept lease 1, their paths would end in 1.
  const earlier = (await bank.log('GET', /earlySettlement\/(check|preload)/)).length;
  await tap(page, 'menu-early-settlement');
  await acceptTerms(page);
  await tap(page, 'next');
  await expect(page.getByText('48,775.00')).toBeVisible();
  const asked = (await bank.log('GET', /earlySettlement\/(check|preload)/)).slice(earlier);
  expect(asked.map(({ path }) => path)).toEqual([`${settlements}/check/0`, `${settlements}/preload/0`]);
});
