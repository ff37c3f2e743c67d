/*
 * Walks through the bank's electronic services: SIMAH and Absher, payment aliases, QR codes,
 * payments by mobile number and tokens. The tests in the loop run once per language; those after
 * it follow failures and longer paths in one language. They drive the page and, where it matters
 * what was sent, read the requests back through lastPost or bank.log. Faults are set before the
 * tap or page load that should meet them, so moving a step can make a fault hit another request.
 */
import type { Page } from '@playwright/test';

import { expect, test } from './bank';
import { acceptTerms, choose, enter, languages, lastPost, next, peek, sheetDone, tap } from './controls';
import {
  audit,
  confirmWithCode,
  download,
  enterCode,
  followLink,
  logIn,
  loseConfirmation,
  openFlow,
  pressBack,
  screenshot,
  settle,
} from './steps';
import { startTransfer } from './transfers.steps';

const basim = { username: 'basim02', code: null };
const row = (page: Page, key: string) => page.getByTestId(`eservice-${key}`);
/**
 * Staying inside app-modal picks the dialog's button when the page behind it has one with the same
 * label. Deleting a QR code needs this: the label is tapped first on the page and then here to
 * confirm.
 */
const answer = (page: Page, name: string | RegExp) => page.locator('app-modal').getByRole('button', { name }).click();
/**
 * Unlike a click, check() leaves a switch alone that is already on.
 */
const toggleId = (page: Page) => page.getByTestId('ips-id').getByRole('switch').check();
const ALIASES = '/ips/proxy/manage';

for (const language of languages) {
  test(`SIMAH and Absher are registered, and the list says so, in ${language}`, async ({ page, bank }) => {
    // Matches either language, so the test needs no branch. A row that merely offers "Register"
    // doesn't match, because the pattern needs the longer word.
    const registered = /Registered|مسجّل/;
    await openFlow(page, 'e-service', { language });
    await expect(row(page, 'IPS')).toContainText(registered);
    await expect(row(page, 'SiMAH')).not.toContainText(registered);
    await audit(page);
    await screenshot(page, `${language}-list`);

    await row(page, 'SiMAH').click();
    // The button has to stay disabled until the terms are accepted; this check is worthless if it
    // moves below acceptTerms.
    await expect(page.locator('#buttonRegister')).toBeDisabled();
    await acceptTerms(page);
    await screenshot(page, `${language}-simah`);
    await page.locator('#buttonRegister').click();
    await confirmWithCode(page);
    await tap(page, 'result-done');
    await expect(row(page, 'SiMAH')).toContainText(registered);

    await row(page, 'Absher').click();
    // Anchored at both ends, so the element must hold the phone number and nothing else, grouped
    // as in +966 50 000 0123. The \s also accepts a no-break space.
    await expect(page.getByText(/^\+966\s5\d\s\d{3}\s\d{4}$/)).toBeVisible();
    await acceptTerms(page);
    await screenshot(page, `${language}-absher`);
    // First a plain refusal: the bank's own message is shown and the success page must not appear.
    await bank.faults({
      method: 'POST',
      path: '/private/v1/absher/activate',
      status: 500,
      body: { message: 'Not now' },
    });
    await tap(page, 'confirm');
    await expect(page.getByText('Not now')).toBeVisible();
    await expect(page.locator('app-absher-success')).toBeHidden();
    // Then an error that comes with after set. The test expects success all the same, and the row
    // to read as registered: a failed answer doesn't count when the activation itself took effect.
    await bank.faults({ method: 'POST', path: '/private/v1/absher/activate', status: 502, after: true });
    await tap(page, 'confirm', 'result-done');
    await expect(row(page, 'Absher')).toContainText(registered);
    expect(await lastPost(bank, '/absher/activate')).toMatchObject({ idNumber: '1000000016', idType: '1' });

    // Once registered, the same rows lead to the stored details instead of the form, which is why
    // the register button must be hidden for SIMAH below.
    await row(page, 'Absher').click();
    await expect(page.locator('app-absher-view')).toContainText('1000000016');
    await screenshot(page, `${language}-absher-view`);
    await pressBack(page);
    await row(page, 'SiMAH').click();
    await expect(page.locator('app-e-service-simah-register')).toContainText('1000000016');
    await expect(page.locator('#buttonRegister')).toBeHidden();
    await screenshot(page, `${language}-simah-view`);
  });

  test(`aliases are edited and deactivated for their own IBAN, in ${language}`, async ({ page, bank }) => {
    await openFlow(page, 'manage', { language });
    await tap(page, 'ips-add');
    await expect(page.getByTestId('ips-account')).toBeVisible();
    await screenshot(page, `${language}-ips-register`);
    await peek(page, page.locator('app-e-service-learn-more qui-text'), { shot: `${language}-ips-about` });
    await tap(page, 'back');
    await expect(page.getByTestId('ips-entry')).toHaveCount(3);
    await screenshot(page, `${language}-ips-list`);
    await tap(page, 'ips-edit-0');
    await audit(page);
    await screenshot(page, `${language}-ips-edit`);
    await tap(page, 'ips-email-edit');
    await page.locator('#email').fill('nonsense');
    // The sheet must refuse to close on an invalid address. Escape then leaves it without saving.
    await sheetDone(page);
    await expect(page.locator('#email')).toHaveAttribute('aria-invalid', 'true');
    await page.keyboard.press('Escape');

    // The second alias has to open with its own address, not with the text that was typed for the
    // first.
    await tap(page, 'ips-edit-1', 'ips-email-edit');
    await expect(page.locator('#email')).toHaveValue('amal.home@example.com');
    await page.locator('#email').fill('new@example.com');
    // Nothing clears this fault before the second sheetDone, yet that one gets through to the
    // code: the test counts on a fault hitting a single request.
    await bank.faults({ method: 'POST', path: `/private/v1${ALIASES}`, status: 400, body: { message: 'Not now' } });
    await sheetDone(page);
    await expect(page.getByText('Not now')).toBeVisible();
    // The refused sheet keeps what was typed, so the next sheetDone sends the same address without
    // filling the field again.
    await expect(page.locator('#email')).toHaveValue('new@example.com');
    await sheetDone(page);
    await confirmWithCode(page);
    await expect(page.getByTestId('ips-entry').nth(1)).toContainText('new@example.com');

    // The number at the end isn't the place among the entries: three are listed, yet this one ends
    // in 4.
    await tap(page, 'ips-edit-4', 'ips-deactivate');
    await answer(page, /Deactivate|إيقاف/);
    await confirmWithCode(page);
    await tap(page, 'result-done');
    await expect(page.getByTestId('ips-entry')).toHaveCount(2);
    // toMatchObject wants arrays of equal length, so this also proves that one alias was
    // deactivated and no other went along with it. The objects inside may carry further fields.
    expect(await lastPost(bank, ALIASES)).toMatchObject({
      actionOtpOut: 'OTP_OUT',
      reasonOtpOut: '2',
      customerData: null,
      proxyAlias: [{ action: 'DES', aliasValue: '966500000124' }],
    });
  });

  test(`QR codes are shown, shared, chosen, deleted and added, in ${language}`, async ({ page, bank }) => {
    await openFlow(page, 'e-service', { language });
    await row(page, 'PELIX').click();
    await expect(page.getByTestId(/^qr-options/)).toHaveCount(2);
    await audit(page);
    await screenshot(page, `${language}-qr-list`);
    await page
      .getByTestId(/^qr-options/)
      .first()
      .click();
    await tap(page, 'option-view');
    await expect(page.locator('qui-qr svg')).toBeVisible();
    await screenshot(page, `${language}-qr-image`);
    // The tap is handed over as a function, so that download can start listening before the tap
    // sets the file off.
    const share = () => page.getByRole('button', { name: /Share QR|مشاركة الرمز/ }).click();
    expect((await download(page, share)).name).toBe('qrCode.png');
    await page.getByRole('button', { name: /Delete QR|حذف الرمز/ }).click();
    await answer(page, /Delete QR|حذف الرمز/);
    await expect(page.getByText(/has been deleted|تم حذف الرمز/)).toBeVisible();
    await screenshot(page, `${language}-qr-deleted`);
    // The deleted code's result page leads back to the list of services, so the QR row has to be
    // opened again before a new code can be added.
    await tap(page, 'result-done', 'eservice-PELIX', 'qr-add');
    await screenshot(page, `${language}-qr-register`);
    await peek(page, page.locator('app-e-service-learn-more qui-text'), { shot: `${language}-qr-about` });
    await tap(page, 'confirm');
    await confirmWithCode(page);
    await tap(page, 'result-done', 'qr-edit');
    // The new code was confirmed without choosing accounts, and the request still carries four
    // account numbers.
    expect((await lastPost(bank, '/users/pelix'))?.['accountNumbers']).toHaveLength(4);
    await page
      .getByTestId(/^qr-primary/)
      .last()
      .click();
    await expect(page.locator('app-eservice-pelix-succes-primary')).toBeVisible();
  });

  test(`payments by mobile number go off and on again, in ${language}`, async ({ page, bank }) => {
    await openFlow(page, 'e-service', { language });
    await row(page, 'P2P').click();
    await screenshot(page, `${language}-p2p-manage`);
    await tap(page, 'p2p-deactivate');
    // Cancelling must change nothing: the button to deactivate is still there for the second tap,
    // which goes through with it. The pattern is anchored so that it fits no longer label.
    await answer(page, /^(Cancel|إلغاء)$/);
    await expect(page.locator('app-modal')).toBeHidden();
    await tap(page, 'p2p-deactivate');
    await answer(page, /Deactivate|إيقاف/);
    await confirmWithCode(page);
    // After the deactivation the same row opens the registration. The choice of account-1 is what
    // the request must repeat below, as accountIndex 1 and account id 1.
    await tap(page, 'result-done', 'eservice-P2P', 'p2p-account', 'account-1');
    await screenshot(page, `${language}-p2p-register`);
    await tap(page, 'next', 'confirm');
    await confirmWithCode(page);
    await expect(page.locator('app-register-p2p-success')).toBeVisible();
    expect(await lastPost(bank, '/transfers/p2p')).toMatchObject({
      operation: 'SUBSCRIBE',
      details: { accountIndex: 1, account: { id: 1 }, phone: '966500000123' },
    });
  });

  test(`a token is ordered, activated by a call and removed, in ${language}`, async ({ page, bank }) => {
    // token-finish is tapped soon after the call is asked for and has to succeed, so the tests
    // that activate a token set this delay to 0.
    await bank.settings({ tokenCallMs: 0 });
    await openFlow(page, 'e-service', { ...basim, language });
    await row(page, 'VeltraToken').click();
    await expect(page.getByTestId('next')).toContainText('23.00');
    await screenshot(page, `${language}-token-order`);
    await tap(page, 'next');
    // An empty code has to be marked on confirm and must not be sent; the count of activations
    // further down would show it.
    await page.locator('#registrationCode').fill('');
    await tap(page, 'confirm');
    await expect(page.locator('#registrationCode')).toHaveAttribute('aria-invalid', 'true');
    await page.locator('#registrationCode').fill('24681357');
    await screenshot(page, `${language}-token-activation`);

    // The code is accepted but the call that should follow fails. The page must stay usable from
    // there: finishing is refused while the token isn't active, and the call can be asked for
    // again.
    await bank.faults({
      method: 'POST',
      path: '/private/v1/commons/activation_callback',
      status: 500,
      body: { message: 'No line' },
    });
    await tap(page, 'confirm');
    await expect(page.getByText('No line')).toBeVisible();
    await tap(page, 'token-finish');
    await expect(page.getByText(/isn't active yet|لم يُفعَّل/)).toBeVisible();
    await tap(page, 'token-call');
    await expect(page.getByText(/^0:\d\d$/)).toBeVisible();
    await screenshot(page, `${language}-token-call`);
    expect(await lastPost(bank, '/commons/activation_callback')).toMatchObject({ serialNumber: '123457101' });
    // Confirm was tapped twice and the call was asked for once more, but the registration code may
    // reach the bank one time. A retry repeats the call, not the activation.
    expect(await bank.log('POST', '/private/v1/users/activate_token')).toHaveLength(1);

    await tap(page, 'token-finish', 'result-done', 'eservice-VeltraToken');
    await expect(page.getByTestId('token-Delete')).toBeVisible();
    await screenshot(page, `${language}-token-status`);
    await tap(page, 'token-Delete');
    await answer(page, /Remove|حذف/);
    await expect(page.locator('app-eservice-veltra-deactivate-success-view')).toBeVisible();
  });
}

test('an alias needs its data and a value, and a lost answer registers it once', async ({ page, bank }) => {
  // The form can't be filled without the customer's data, so a failed load shows a retry in its
  // place. The second request isn't hit by the fault.
  await bank.faults({ path: '/private/v1/ips/proxy/inquiry/customer/data', status: 500 });
  await openFlow(page, 'registration', basim);
  await expect(page.getByTestId('load-failed')).toBeVisible();
  await tap(page, 'retry');
  await acceptTerms(page);
  // Accepted terms alone don't enable the button, because there is no alias value yet.
  await expect(page.locator('#confirm')).toBeDisabled();
  // This is 0500000222 in Arabic-Indic digits, which the field has to accept like Latin ones.
  await page.locator('#phoneNumber').fill('٠٥٠٠٠٠٠٢٢٢');
  await toggleId(page);

  await loseConfirmation(bank, `/private/v1${ALIASES}`);
  await tap(page, 'confirm');
  await expect(page.getByText('may already have gone through')).toBeVisible({ timeout: 20_000 });
  // Clears the faults, so the second confirm can learn how the first one ended.
  await bank.faults();
  await tap(page, 'confirm');
  await expect(page.locator('app-e-service-ips-success-view')).toBeVisible();
  // The outer array has one element, so a second post would fail the test: the repeated confirm
  // has to find the registration instead of sending it again. That one request carries both
  // aliases, the mobile number and the ID.
  expect((await bank.log('POST', `/private/v1${ALIASES}`)).map(({ body }) => body?.['proxyAlias'])).toMatchObject([
    [{ aliasType: 'MOBILE' }, { aliasType: 'NATID', aliasValue: '2000000022' }],
  ]);
});

test('from the settings: an unknown state is asked for again, and a replaced token goes on to its activation', async ({
  page,
  bank,
}) => {
  await bank.settings({ tokenCallMs: 0 });
  // With the state unknown, the first tap on the row asks the bank again and stays on the list.
  // Only the tap after that opens the order.
  await bank.faults({ path: '/private/v1/users/tokens', status: 500 });
  await logIn(page);
  await page.getByRole('button', { name: 'Settings' }).click();
  await page.getByRole('button', { name: 'E-services' }).click();
  await expect(row(page, 'VeltraToken')).toContainText("couldn't check");
  await row(page, 'VeltraToken').click();
  await expect(row(page, 'VeltraToken')).toContainText('Register');
  await tap(page, 'eservice-VeltraToken', 'next', 'confirm');
  await confirmWithCode(page);
  await expect(page.getByText(/^0:\d\d$/)).toBeVisible();
  await tap(page, 'token-finish', 'result-done', 'eservice-VeltraToken', 'token-Change');
  await confirmWithCode(page);
  // Replacing the token must lead straight to its activation. The serial number is shown in groups
  // of two, four and three digits: 123457101 reads 12-3457-101.
  await expect(page.locator('app-eservice-veltra-register-view')).toContainText('12-3457-101');
});

test('a refused removal of the mobile alias keeps its sheet with what was typed', async ({ page, bank }) => {
  await openFlow(page, 'manage');
  await tap(page, 'ips-edit-0', 'ips-email-edit');
  await page.locator('#email').fill('new@example.com');
  await bank.faults({ method: 'POST', path: `/private/v1${ALIASES}`, status: 400, body: { message: 'Not now' } });
  await tap(page, 'ips-mobile-delete');
  await screenshot(page, 'en-ips-remove');
  // The removal is refused while an unsaved address stands in the sheet, and that address must
  // survive. The second attempt then runs without any typing.
  await answer(page, 'Remove number');
  await expect(page.getByText('Not now')).toBeVisible();
  await expect(page.locator('#email')).toHaveValue('new@example.com');

  await tap(page, 'ips-mobile-delete');
  await answer(page, 'Remove number');
  await expect(page.locator('app-code-entry')).toBeVisible();
  await screenshot(page, 'en-ips-remove-code');
  await confirmWithCode(page);
  await expect(page.getByText('Your mobile number is no longer linked')).toBeVisible();
  await pressBack(page);
  await expect(page.getByTestId('ips-entry').first()).not.toContainText('+966 50 000 0123');
  // The request holds the removal of the mobile alias and nothing more; the address that was typed
  // but not saved must not go along.
  expect(await lastPost(bank, ALIASES)).toMatchObject({ proxyAlias: [{ action: 'DES', aliasType: 'MOBILE' }] });
});

test('a QR code counts as deleted when it is gone, whatever the answer said', async ({ page, bank }) => {
  // Both faults below hit the same request and differ in status and in after, so the shared part
  // is kept here and spread into them.
  const deletion = { method: 'DELETE', path: '/private/v1/users/pelix/manage/*' };
  await openFlow(page, 'e-service-pelix-manage');
  await page
    .getByTestId(/^qr-options/)
    .first()
    .click();
  await tap(page, 'option-delete');
  await bank.faults({ ...deletion, status: 500, body: { message: 'Not now' } });
  await answer(page, 'Delete QR code');
  await expect(page.getByText('Not now')).toBeVisible();

  // The answer is an error again, but this time the code is gone, so the page must report the
  // deletion. A check of the status alone would show a failure here, as it rightly does for the
  // 500 above.
  await bank.faults({ ...deletion, status: 502, after: true });
  await answer(page, 'Delete QR code');
  await expect(page.getByText('has been deleted')).toBeVisible();
});

test('a token confirms with its codes as soon as it is active', async ({ page, bank }) => {
  await bank.settings({ tokenCallMs: 0 });
  await openFlow(page, 'e-service-veltra-activation');
  await tap(page, 'next', 'confirm');
  await confirmWithCode(page);
  await expect(page.getByText(/^0:\d\d$/)).toBeVisible();
  await tap(page, 'token-finish', 'result-done');
  await expect(page.locator('app-dashboard-view')).toBeVisible();
  await settle(page);

  // Goes on in the session in which the token has just become active, since the choice of the
  // token app in the next step depends on it.
  await followLink(page, 'e-service-pelix-register');
  await tap(page, 'confirm');
  await page.getByText('Use the token app instead').click();
  await enterCode(page, '123456');
  await expect(page.locator('app-service-pelix-success')).toBeVisible();
});

test('a transfer to a new alias finds its owner', async ({ page }) => {
  await openFlow(page, 'registration', basim);
  await tap(page, 'ips-account');
  await screenshot(page, 'en-ips-accounts');
  await sheetDone(page);
  await page.locator('#phoneNumber').fill('966500000777');
  await acceptTerms(page);
  await tap(page, 'confirm', 'result-done');
  // Drops what the registration left in the browser's storage, so the transfer can't lean on it to
  // find the owner of the alias.
  await page.evaluate(() => localStorage.clear());

  await startTransfer(page, '40');
  await tap(page, 'add-payee');
  await choose(page, 'credential-type', 'Mobile number');
  // Has to be the number registered above, or the bank has no owner to return.
  await enter(page, 'credential', '966500000777');
  await next(page);
  await tap(page, 'bank-91');
  await expect(page.getByTestId('row-toBeneficiaryName')).toContainText('BASIM');
});
