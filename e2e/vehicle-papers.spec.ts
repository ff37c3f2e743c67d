/*
 * Walks through the car registration and the transfer of ownership in a browser, and checks the
 * pages as well as the bodies posted to the bank. Registration tests enter through
 * openRegistration or, in one case, from an early settlement; transfer tests enter through the
 * menu of a lease card. The lease and the customer decide which steps and documents appear, so the
 * numbers and usernames can't be swapped freely. Tests of a lost confirmation set the loss before
 * the sending tap, lift it, then tap again and expect one request in the log.
 */
import type { Page } from '@playwright/test';

import { expect, test } from './bank';
import { acceptTerms, bodies, chooseAccount, goTo, mainButton, openFinanceTab, tap, upload } from './controls';
import { openCard } from './finance.steps';
import { audit, confirmWithCode, download, loseConfirmation, pressBack, screenshot } from './steps';

const registrations = '/private/v2/istemara';
const transfers = '/private/v1/ownershipTransfer';

/**
 * Starts at the finance tab and ends on the first registration page of the given lease. Lease 0
 * has a renewal to make, while lease 1 offers no such choice.
 */
async function openRegistration(page: Page, lease: number): Promise<void> {
  await openFinanceTab(page);
  await openCard(page, `lease-${lease}`);
  await goTo(page, 'main', 'menu-carRegistration');
}

test('a registration is renewed and delivered to a changed address', async ({ page, bank }) => {
  await openRegistration(page, 0);
  // Kept for the end of the test, where the same row must show another date once the fee is paid.
  const expiry = await page.getByTestId('row-expiry').innerText();
  await audit(page);
  await screenshot(page, 'registration-main');
  await tap(page, 'next', 'type-LOST');
  await screenshot(page, 'registration-kind');
  // A lost card is chosen, but on this lease the way leads to the expiration page first, and its
  // action continues with the renewal. On lease 1 the same choice goes straight to selectIssue.
  await goTo(page, 'expiration', 'type-next');
  await screenshot(page, 'registration-expiration');
  await goTo(page, 'mainCarRegistration', 'result-action');
  await chooseAccount(page, 'pay-account', 'account-1');
  await screenshot(page, 'registration-renew');
  await goTo(page, 'selectIssue', 'next');
  // Two taps: delivery is chosen first, then the address under it is opened for editing.
  await goTo(page, 'deliveryAddress', 'issue-DELIVER_TO_ME', 'edit-address');
  await page.locator('#city').fill('Abha');
  await tap(page, 'next');
  await screenshot(page, 'registration-address');
  // Changing the city takes two steps, the form and then its confirmation. Only after the second
  // does the address return to the issue page.
  await goTo(page, 'selectIssue', 'confirm-address');
  await expect(page.getByTestId('address')).toContainText('Abha');
  await audit(page);
  await screenshot(page, 'registration-issue');
  await goTo(page, 'review', 'next');
  await expect(page.getByTestId('row-registration')).toContainText('410100001');
  await acceptTerms(page);
  await screenshot(page, 'registration-review');
  await tap(page, 'next');
  await confirmWithCode(page);
  await expect(page.getByText('Registration fee paid')).toBeVisible();
  await goTo(page, 'management', 'result-done');
  await goTo(page, 'main', 'menu-carRegistration');
  // The expiry was read with innerText, so the comparison has to use it too. With textContent the
  // two could differ in whitespace alone, and the check would pass without a new date.
  await expect(page.getByTestId('row-expiry')).not.toHaveText(expiry, { useInnerText: true });
  // The edited address goes out with the new city and with null for the parts that weren't
  // entered. Delivery shows in the amount: 1173 here against 1150 for a renewal without a card, a
  // difference of 23.
  expect(await bodies(bank, 'POST', registrations)).toMatchObject([
    {
      accountIndex: 1,
      amount: { value: 1173 },
      complaintUpdateRequest: null,
      deliveryAddress: { city: 'Abha', buildingNumber: null, neighborhood: null, postalCode: null },
      deliveryMethod: 'Wassel',
    },
  ]);
});

test('a renewal without a card pays no delivery, and pays once after a lost confirmation', async ({ page, bank }) => {
  await openRegistration(page, 0);
  await goTo(page, 'mainCarRegistration', 'next', 'type-RENEW', 'type-next');
  await goTo(page, 'selectIssue', 'next');
  // Set before the tap that opens the review, so that the fee fails to load there and the retry
  // below has something to repeat.
  await bank.faults({ method: 'GET', path: '/private/v1/autoLeasings/fees/0', status: 500 });
  await goTo(page, 'review', 'issue-DONT_NEED_COPY', 'next');
  await tap(page, 'retry');
  await acceptTerms(page);
  await loseConfirmation(bank, registrations);
  await tap(page, 'next');
  await confirmWithCode(page);
  await expect(page.getByText(/may already have gone through/)).toBeVisible();
  await bank.faults();
  // The second try goes straight to the result, with no further code to enter.
  await goTo(page, 'information', 'next');
  await expect(page.getByText('Registration fee paid')).toBeVisible();
  // The array has one entry, so the lost try and the repeated one add up to a single payment. No
  // card means no address and the amount without delivery.
  expect(await bodies(bank, 'POST', registrations)).toMatchObject([{ amount: { value: 1150 }, deliveryAddress: null }]);
});

test('a renewal that the bank refuses ends on its failure page', async ({ page, bank }) => {
  await openRegistration(page, 0);
  await goTo(page, 'mainCarRegistration', 'next', 'type-RENEW', 'type-next');
  await goTo(page, 'selectIssue', 'next');
  await goTo(page, 'review', 'issue-DONT_NEED_COPY', 'next');
  await acceptTerms(page);
  // The message is the bank's own reason. The page must show it after its own sentence that no
  // money left the account.
  const body = { code: 'PLATE', message: 'This plate is blocked.' };
  await bank.faults({ method: 'POST', path: registrations, status: 400, body });
  // The refusal comes in answer to the first request, so no code is asked for, unlike in the
  // renewals that succeed.
  await goTo(page, 'information', 'next');
  await expect(page.getByText("We couldn't complete your request")).toBeVisible();
  await expect(page.getByText('No money left your account. This plate is blocked.')).toBeVisible();
  await pressBack(page);
  // Back from a failure leads to the lease's management page and not into the review that was just
  // refused.
  await expect(page).toHaveURL(/-management$/);
});

test('a registration renewed for an early settlement is not asked for again', async ({ page }) => {
  await openFinanceTab(page, { username: 'faris05' });
  await openCard(page, 'lease-0');
  await tap(page, 'menu-early-settlement');
  await acceptTerms(page);
  await tap(page, 'next');
  // The settlement stops at an offer to renew, and this button leaves it for the registration
  // pages.
  await page.getByRole('button', { name: 'Renew registration' }).click();
  await expect(page).toHaveURL(/carRegistration-main$/);
  await goTo(page, 'mainCarRegistration', 'next', 'type-RENEW', 'type-next');
  await goTo(page, 'selectIssue', 'next');
  await goTo(page, 'review', 'issue-DONT_NEED_COPY', 'next');
  await acceptTerms(page);
  await tap(page, 'next');
  await confirmWithCode(page);
  // Done returns to the settlement that was left, whereas a renewal begun from the menu ends on
  // the management page.
  await goTo(page, 'earlySettlementMain', 'result-done');
  // The terms have to be accepted again after the return. Going on then reaches the details, which
  // proves that the offer to renew no longer appears.
  await acceptTerms(page);
  await goTo(page, 'details', 'next');
});

test('a lost card is replaced by self-service, or with the report of its loss', async ({ page, bank }) => {
  await openRegistration(page, 1);
  await tap(page, 'next', 'type-LOST');
  await expect(page.getByTestId('type-RENEW')).toBeHidden();
  await goTo(page, 'selectIssue', 'type-next');
  // Self-service leads to a form for download and nothing is sent. Going back allows delivery to
  // be chosen instead.
  await goTo(page, 'registrationForm', 'issue-SELF_SERVICE', 'next');
  await screenshot(page, 'registration-self');
  expect((await download(page, () => tap(page, 'download-form'))).name).toBe('registration_form.pdf');
  await goTo(page, 'selectIssue', 'back');
  // Delivery of a replacement needs proof of the loss, so the report's number and its file come
  // before the payment page.
  await goTo(page, 'statusReport', 'issue-DELIVER_TO_ME', 'next');
  await page.locator('#complaintNumber').fill('4711');
  await upload(page, 'statusReport');
  await screenshot(page, 'registration-report');
  await goTo(page, 'payment', 'next');
  await expect(page.getByTestId('row-penalty')).toContainText('100.00');
  await screenshot(page, 'registration-payment');
  await tap(page, 'next');
  await confirmWithCode(page);
  await expect(page.getByText('Registration fee paid')).toBeVisible();
  // The self-service detour leaves no request behind, as the log has one entry. The report's
  // number travels in it as text.
  expect(await bodies(bank, 'POST', registrations)).toMatchObject([
    { amount: { value: 468 }, complaintUpdateRequest: { complaintNumber: '4711' }, plateNumber: 'KLN 7390' },
  ]);
});

test('a paid-off car is applied for with all its documents, once', async ({ page, bank }) => {
  await openFinanceTab(page);
  await openCard(page, 'lease-2');
  await tap(page, 'menu-ownership_transfer');
  await acceptTerms(page);
  await goTo(page, 'review', 'apply-transfer');
  await expect(page.getByTestId('row-plate')).toContainText('HJR 1156');
  await expect(page.getByText('Nothing is taken from your account')).toBeVisible();
  await audit(page);
  await screenshot(page, 'ownership-review');
  await goTo(page, 'documents', 'next');
  await upload(page, 'frontsideLabel', 'insuranceCertificate');
  // Two of the three documents are in, which isn't enough: the button opens up after the third.
  await expect(mainButton(page)).toBeDisabled();
  await upload(page, 'periodicCheck');
  await goTo(page, 'delivery', 'next');
  // Back and on again without another upload shows that the documents page keeps its files.
  await goTo(page, 'documents', 'back');
  await screenshot(page, 'ownership-documents');
  await goTo(page, 'delivery', 'next');
  await tap(page, 'delivery-address');
  await screenshot(page, 'ownership-delivery');
  await loseConfirmation(bank, transfers);
  await tap(page, 'next');
  await confirmWithCode(page);
  await expect(page.getByText(/may already have gone through/)).toBeVisible();
  await bank.faults();
  await goTo(page, 'confirmation', 'next');
  await expect(page.getByTestId('row-reference')).toContainText(/\d{7}/);
  await screenshot(page, 'ownership-done');
  const receipt = await download(page, () => tap(page, 'view-receipt', 'receipt-share'));
  // The file name must match exactly, while the text needs to contain the amount somewhere.
  expect(receipt).toEqual({ name: 'sharingReceipt.pdf', text: expect.stringContaining('575.00') });
  await page.keyboard.press('Escape');
  await goTo(page, 'main', 'result-done');
  // Each file is sent under its own name with the ending pdf. The array is compared in order and
  // length, so a missing, extra or swapped document fails the test.
  const filesBase64 = ['frontsideLabel', 'insuranceCertificate', 'periodicCheck'].map((name) => ({
    key: `${name}.pdf`,
  }));
  expect(await bodies(bank, 'POST', transfers)).toMatchObject([
    { accountIndex: 2, complaintUpdateRequest: { filesBase64 } },
  ]);
});

test('a customer without an account proves that the fees of a transfer are paid', async ({ page, bank }) => {
  await openFinanceTab(page, { username: 'rana_18' });
  await openCard(page, 'lease-1');
  await tap(page, 'menu-ownership_transfer');
  await acceptTerms(page);
  await goTo(page, 'review', 'apply-transfer');
  await goTo(page, 'documents', 'next');
  // Without an account the fee is paid elsewhere, so the page has to give the amount and a
  // subscriber number of twelve digits.
  await expect(page.getByTestId('pay-first')).toContainText(/Pay 575\.00.*Sadad.*subscriber number .?\d{12}/);
  await screenshot(page, 'ownership-pay-first');
  await upload(page, 'frontsideLabel', 'insuranceCertificate');
  await expect(mainButton(page)).toBeDisabled();
  // The receipt takes the third place, where the customer with an account had to give the
  // periodicCheck.
  await upload(page, 'paymentReceipt');
  await goTo(page, 'delivery', 'next');
  await tap(page, 'delivery-address', 'next');
  await confirmWithCode(page);
  await expect(page.getByTestId('row-reference')).toContainText(/\d{7}/);
  // An empty object matches any entry, so this fixes the number of files and the name of the
  // third.
  expect(await bodies(bank, 'POST', transfers)).toMatchObject([
    { complaintUpdateRequest: { filesBase64: [{}, {}, { key: 'paymentReceipt.pdf' }] } },
  ]);
});

test('a car whose registration is due is applied for from the notice about it', async ({ page }) => {
  await openFinanceTab(page, { username: 'jana_06' });
  await openCard(page, 'lease-0');
  await tap(page, 'menu-ownership_transfer');
  await acceptTerms(page);
  // The notice's button leads directly to the documents, without the review that the other
  // transfers pass through.
  await goTo(page, 'documents', 'apply-transfer', 'renew-registration');
  await upload(page, 'frontsideLabel', 'insuranceCertificate');
  await goTo(page, 'delivery', 'next');
  await goTo(page, 'deliveryAddress', 'edit-address');
  // Leaves the address form without a change. The delivery page must still let the address be
  // chosen afterwards.
  await pressBack(page);
  await tap(page, 'delivery-address', 'next');
  await confirmWithCode(page);
  await goTo(page, 'main', 'result-done');
  await tap(page, 'manage');
  await expect(page.getByTestId('menu-ownership_transfer')).toContainText('In progress');
});
