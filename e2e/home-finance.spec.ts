/*
 * Plays the home finance part of the finance tab in a browser against the bank fixture: settling a
 * loan early, reading its documents and transactions, and requesting letters or papers. A
 * settlement runs from a loan's page through account, terms and review to a code, and requests end
 * in a download or at a branch. The log of the settlement path shows which account and loan were
 * sent, and that a lost answer leads to no second payment.
 */
import type { Page } from '@playwright/test';

import { allowErrors, expect, test } from './bank';
import { acceptTerms, chooseAccount, openFinanceTab, tap } from './controls';
import { chooseShortAccount, openCard } from './finance.steps';
import { audit, confirmWithCode, download, followLink, loseConfirmation, pressBack, screenshot, settle } from './steps';

const settlements = '/private/v1/aftersales/applyEarlySettlement';

/**
 * Starts on the finance tab and ends on the choice of account, with the terms accepted, so that
 * Next can be tapped.
 */
async function openSettlement(page: Page, id: number): Promise<void> {
  await openCard(page, `rf-${id}`);
  await tap(page, 'more', 'menu-rfEarlySettlementSelectAccount');
  await acceptTerms(page);
}

async function chooseRequest(page: Page, type: string): Promise<void> {
  await tap(page, `request-${type}`);
  await acceptTerms(page);
  await screenshot(page, 'home-requests');
  await tap(page, 'next');
}

test('a loan is settled once, from the account on the page', async ({ page, bank }) => {
  await openFinanceTab(page);
  await openSettlement(page, 1);
  await audit(page);
  await screenshot(page, 'home-account');
  await tap(page, 'next');
  await expect(page.getByTestId('confirm')).toContainText('Pay 70,150.50 SAR');
  await screenshot(page, 'home-review');
  await loseConfirmation(bank, settlements);
  await tap(page, 'confirm');
  await confirmWithCode(page);
  await expect(page.getByText(/may already have gone through/)).toBeVisible();
  await bank.faults();
  await tap(page, 'confirm');
  await expect(page.getByText('Your home finance is paid off')).toBeVisible();
  await screenshot(page, 'home-settled');
  await tap(page, 'view-receipt');
  await page.context().grantPermissions(['clipboard-read']);
  await page.getByTestId('receipt').getByRole('button', { name: /^Copy/ }).click();
  expect(await page.evaluate(() => navigator.clipboard.readText())).toMatch(/^RF\d{8}$/);
  const receipt = await download(page, () => tap(page, 'share'));
  expect(receipt).toMatchObject({ name: 'EarlySettlement_Receipt.pdf', text: expect.stringContaining('70,150.50') });
  // One entry means one POST, although Confirm was tapped twice. It carries account 0, which the
  // page had chosen by itself, and loan 1.
  expect(await bank.log('POST', settlements)).toMatchObject([
    { body: { currentAccount: { id: 0 }, loanAccount: { id: 1 } } },
  ]);

  await page.keyboard.press('Escape');
  await tap(page, 'result-done');
  await expect(page.getByTestId('rf-1')).toContainText('Fully paid');
  await followLink(page, 'residentialFinance');
  await settle(page);
  await expect(page).toHaveURL(/\/private\/dashboard\//);
});

test("a loan's page shows what a payment has done, also one without an answer", async ({ page, bank }) => {
  await openFinanceTab(page);
  await openSettlement(page, 1);
  await tap(page, 'next');
  await loseConfirmation(bank, settlements);
  await tap(page, 'confirm');
  await confirmWithCode(page);
  await expect(page.getByText(/may already have gone through/)).toBeVisible();
  // The customer leaves the review while the payment is in doubt, and the loans then fail to load
  // once. After the retry the page has to show what the bank knows, not the 68,000.00 from before
  // the payment.
  await bank.faults({ path: '/private/v1/loans', status: 500 });
  await tap(page, 'cancel', 'retry');
  await expect(page.getByText('Fully paid')).toBeVisible();
  await expect(page.getByText('68,000.00')).toHaveCount(0);
  await screenshot(page, 'home-paid');
  await tap(page, 'more');
  // The list must match in full, so the entry for settling early is gone from the menu.
  await expect(page.getByTestId(/^menu-/)).toHaveText(['Transactions']);
});

test('nothing of one loan is shown or sent for the next, and a refusal keeps the review', async ({ page, bank }) => {
  allowErrors(/applyEarlySettlement: 400/);
  await openFinanceTab(page);
  await openSettlement(page, 1);
  // Account 1 can't cover the 70,150.50 of this loan and is refused in the sheet. The review is
  // still reached, with the account that was chosen before.
  await chooseShortAccount(page, 1);
  await tap(page, 'next');
  await expect(page.getByTestId('confirm')).toContainText('Pay 70,150.50 SAR');
  await tap(page, 'cancel');
  await expect(page.getByTestId('more')).toBeVisible();
  await tap(page, 'back');

  await openSettlement(page, 3);
  // Closing the sheet with Escape drops the tap on account 1; only finishing the sheet, as
  // chooseAccount does next, makes the choice count.
  await tap(page, 'from-account', 'account-1');
  await page.keyboard.press('Escape');
  await expect(page.getByTestId('from-account')).toContainText('Current account');
  await chooseAccount(page, 'from-account', 'account-1');
  await tap(page, 'next', 'confirm');
  await expect(page.getByText("There isn't enough money in this account.")).toBeVisible();
  // Here the bank itself refuses, after the sheet has let account 1 through for the smaller sum.
  // The review stays open with the sum of loan 3, not that of loan 1.
  await expect(page.getByTestId('confirm')).toContainText('21,520.35');
  expect(await bank.log('POST', settlements)).toMatchObject([
    { body: { currentAccount: { id: 1 }, loanAccount: { id: 3 } } },
  ]);
});

test('each document is shared with its own content, whichever comes first', async ({ page }) => {
  // The function given here is only a start value: a promise runs its executor at once, so release
  // is the real one before the route can use it.
  let release = () => undefined as void;
  const released = new Promise<void>((resolve) => (release = resolve));
  await page.route('**/download_document_pdf/0', (route) => released.then(() => route.continue()));
  await openFinanceTab(page);
  await openCard(page, 'rf-1');
  await expect(page.getByText('4,250.00')).toBeVisible();
  await audit(page);
  await screenshot(page, 'home-details');
  await tap(page, 'documents');
  await screenshot(page, 'home-documents');
  // Document 0 is asked for first but held back by the route, so document 1 overtakes it. Mixing
  // up the two would give a file the name or content of the other.
  await tap(page, 'doc-0');
  const fast = await download(page, () => tap(page, 'doc-1'));
  // Letting the held request go is the action that brings this download; nothing is tapped again.
  const slow = await download(page, async () => release());
  expect([fast, slow]).toMatchObject([
    { name: 'Deed_122024.pdf', text: expect.stringContaining('Deed 12/2024') },
    { name: 'Finance_contract.pdf', text: expect.stringContaining('Finance contract') },
  ]);
});

test('a paid loan has transactions to narrow, and nothing to settle', async ({ page, bank }) => {
  await openFinanceTab(page);
  await openCard(page, 'rf-2');
  await tap(page, 'more');
  await expect(page.getByTestId(/^menu-/)).toHaveText(['Transactions']);
  await tap(page, 'menu-transactions');
  await expect(page.getByText('Instalment payment').first()).toBeVisible();
  await screenshot(page, 'home-transactions');
  await tap(page, 'filter');
  await page.getByRole('textbox', { name: 'Maximum amount' }).fill('350');
  await tap(page, 'apply-filter');
  // A maximum of 350 takes out the instalments and leaves the profit rows. The single GET counted
  // below shows that the filter works on the rows already loaded, without asking the bank again.
  await expect(page.getByText('Instalment payment')).toHaveCount(0);
  await expect(page.getByText('Profit for the period').first()).toBeVisible();
  expect(await bank.log('GET', '/private/v1/loans/2/transactions')).toHaveLength(1);
});

test('a confirmed letter can be shared', async ({ page }) => {
  await openFinanceTab(page);
  await tap(page, 'rf-requests-1');
  await chooseRequest(page, 'authorizationLetter');
  await tap(page, 'letter-1');
  await screenshot(page, 'home-letter');
  await tap(page, 'confirm');
  await confirmWithCode(page);
  await expect(page.getByTestId('doc-4')).toBeVisible();
  await screenshot(page, 'home-download');
  const letter = await download(page, () => tap(page, 'letter-1'));
  // The s flag lets the dot cross line breaks, as the number and the purpose may stand on
  // different lines.
  expect(letter.text).toMatch(/880000100002.*building permit/s);
});

test('without documents on file the request ends at a branch', async ({ page }) => {
  await openFinanceTab(page, { username: 'faris05' });
  await tap(page, 'rf-requests-0');
  await chooseRequest(page, 'generalDocuments');
  await expect(page.getByRole('checkbox', { name: 'Deed' })).toBeVisible();
  await tap(page, 'back');
  await chooseRequest(page, 'generalDocuments');
  await page.getByRole('checkbox', { name: 'Deed' }).check();
  // The test ticks Deed alone, and Contract has to be ticked as well.
  await expect(page.getByRole('checkbox', { name: 'Contract' })).toBeChecked();
  await tap(page, 'confirm');
  await expect(page.getByText('Finish your request at a branch')).toBeVisible();
  await screenshot(page, 'home-branch');
  await tap(page, 'find-branch');
  await expect(page.getByText('Riyadh Main Branch').first()).toBeVisible();
  // Back closes the list of branches first. The second Back must lead to the finance tab and not
  // into the request, which is finished.
  await pressBack(page);
  await expect(page.getByText('Riyadh Main Branch')).toHaveCount(0);
  await pressBack(page);
  await expect(page.getByTestId('rf-0')).toBeVisible();
});

test('a customer without finance finds out more and finds a branch', async ({ page }) => {
  await openFinanceTab(page, { username: 'basim02' });
  await tap(page, 'rf-find-out-more');
  await screenshot(page, 'home-information');
  await page.getByRole('button', { name: 'Close' }).click();
  await tap(page, 'lease-apply');
  await screenshot(page, 'home-apply');
  await tap(page, 'cancel', 'lease-apply');
  await tap(page, 'apply-home', 'find-branch');
  await expect(page.getByText('Riyadh Main Branch').first()).toBeVisible();
});

test('a letter whose code is given up leads to a branch', async ({ page, bank }) => {
  await openFinanceTab(page);
  await tap(page, 'rf-requests-1');
  await chooseRequest(page, 'authorizationLetter');
  await tap(page, 'letter-0', 'confirm');
  await page.locator('app-code-entry').getByText('Cancel').click();
  await page.getByRole('button', { name: 'Stop' }).click();
  await expect(page.getByText('Finish your request at a branch')).toBeVisible();
  // Giving up may still send a PATCH, so the log need not be empty. What must not be there is the
  // state SUCCESS, which would confirm the letter.
  const patches = await bank.log('PATCH', /request_authorization_letter/);
  expect(patches.map(({ body }) => body?.['state'])).not.toContain('SUCCESS');
});
