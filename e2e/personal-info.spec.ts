/*
 * Walks a customer through the personal information pages and checks two sides of each change:
 * what the page says and what the `bank` fixture logged. A test opens the list of entries, picks
 * one, edits it and, where the change needs it, confirms with a code. Counts and bodies from the
 * log show that a change was sent once and with the right fields. Faults have to be set before the
 * click that meets them, and the list has to be on screen again before the next entry is tapped.
 */
import { type Page } from '@playwright/test';

import { expect, test } from './bank';
import { choose, mainButton, next, shows, tap } from './controls';
import {
  audit,
  confirmWithCode,
  followLink,
  logIn,
  loseConfirmation,
  openFlow,
  pressBack,
  screenshot,
  settle,
} from './steps';

/**
 * The tests that check the sent record find it in the bank's log by this path.
 */
const KYC = '/private/v1/customer/kyc/updateCustomerKYCinfo';
/**
 * Locators are looked up afresh at each use, so the same call serves before a change, after it,
 * and while the entry is absent.
 */
const entry = (page: Page, id: string) => page.locator(`[data-test="info-${id}"]`);

/**
 * The id is the part after "info-": 'user' opens the list and taps `info-user`. The page must be
 * logged out or fresh enough for `openFlow` to start from.
 */
async function open(page: Page, id: string) {
  await openFlow(page, 'personalInfoManage');
  await tap(page, `info-${id}`);
}

test('a new username is checked, confirmed once after a lost answer, and used at the next login', async ({
  page,
  bank,
}) => {
  await open(page, 'user');
  // The stored name is JSON, so its double quotes belong to the value. It is put there before the
  // change so that the end of the test can tell a replaced name from one that was never
  // remembered.
  await page.evaluate(() => localStorage.setItem('orla/username', '"amal_01"'));
  // The answer for basim0 is held back for a second, so it arrives after the one for basim02,
  // which is typed straight away. A late answer about the old text must not free the button for
  // the new one.
  await bank.faults({ path: '/auth/v1/users/basim0/is_free', delayMs: 1000 });
  await page.locator('#userID').fill('basim0');
  await page.locator('#userID').fill('basim02');
  await shows(page, 'This username is taken');
  await settle(page);
  await expect(mainButton(page)).toBeDisabled();

  await page.locator('#userID').fill('amal2027');
  // The loss has to be arranged before the code is given. The second `next` then repeats a change
  // whose outcome the page doesn't know, and the count of one at the end covers both presses.
  await loseConfirmation(bank, '/private/v1/users/change_user_ids');
  await next(page);
  await confirmWithCode(page);
  await shows(page, 'may already have gone through');
  await bank.faults();
  await next(page);
  await shows(page, 'Your username has changed');
  await tap(page, 'result-done');
  await expect(page).toHaveURL(/public/);
  expect(await page.evaluate(() => localStorage.getItem('orla/username'))).toBe('"amal2027"');
  expect(await bank.log('POST', '/private/v1/users/change_user_ids')).toHaveLength(1);
});

test('the link verifies an address while the page that sent it is open', async ({ page }) => {
  await open(page, 'emailVerify');
  // Accepts 1:20 to 1:39, which leaves room for the seconds that pass before the text is read.
  await shows(page, /Send again in 1:[23]\d/);
  await followLink(page, 'personalInfoManage', { step: 'success' });
  await shows(page, 'Your email address is verified');
  await tap(page, 'result-done');
  await expect(entry(page, 'email')).toContainText('amal@example.com');
  await expect(entry(page, 'emailVerify')).toBeHidden();
  await audit(page);
});

test('a link without a mail leads to the error page', async ({ page }) => {
  // The same step succeeds in the test above, where the verification page was opened first. Here
  // nothing was sent, so the step alone must not count as proof.
  await openFlow(page, 'personalInfoManage', { data: { step: 'success' } });
  await shows(page, 'This link is no longer valid');
});

test('the record goes back with a new email address, without a cancelled change, and with both incomes', async ({
  page,
  bank,
}) => {
  await open(page, 'personalInfoEkyc');
  await tap(page, 'kyc-edit-personalInfo');
  // This choice is left unsaved while the email is edited. It must still be there on return, and
  // the later cancel must drop it without dropping the email, which was already accepted with
  // `next`.
  await choose(page, 'marital-status', 'Single');
  await tap(page, 'kyc-edit-email');
  await page.locator('#email').fill('amal.new@example.com');
  await next(page);
  await tap(page, 'back');
  await expect(page.getByTestId('marital-status'), 'a choice outlives the way to the email').toContainText('Single');
  await tap(page, 'cancel');
  // The financial details are opened and accepted unchanged, so both income flags have to survive
  // the way through the form.
  await tap(page, 'kyc-edit-financialDetails');
  await next(page);
  await shows(page, 'Review your changes');
  await next(page);
  await confirmWithCode(page);
  await shows(page, 'Your details are up to date');
  // `toMatchObject` compares just the named fields. The status is still 'M' because Single was
  // cancelled, while the new email is in the same record.
  expect((await bank.log('POST', KYC))[0].body).toMatchObject({
    personalInformation: { email: 'amal.new@example.com', maritalStatus: 'M' },
    financialDetails: { additionalIncomeSource: { bonus: 'Y', trade: 'Y' } },
  });

  await followLink(page, 'personalInfoManage', { step: 'success' });
  await shows(page, 'Your email address is verified');
});

test('a tax declaration counts only once its code was given', async ({ page }) => {
  // Runs twice from the tax page: the first declaration is stopped at the code, the second is
  // confirmed. The difference in the list between them comes from the code alone.
  const declare = async () => {
    await tap(page, 'tax-answer');
    await page.getByRole('radio', { name: 'Yes' }).check();
    await tap(page, 'tax-done');
    await page.getByRole('checkbox').check();
    await next(page);
  };
  await open(page, 'taxResidency');
  await declare();
  // Waiting for the focus makes sure that the code entry is ready before it is cancelled.
  await expect(page.locator('app-code-entry input').first()).toBeFocused();
  await page.getByRole('dialog').getByRole('button', { name: 'Cancel' }).click();
  await page.getByRole('button', { name: 'Stop' }).click();
  await tap(page, 'back');
  await expect(entry(page, 'taxResidency')).toContainText('No tax residency abroad');
  await tap(page, 'info-taxResidency');
  await declare();
  await confirmWithCode(page);
  await tap(page, 'result-done');
  await expect(entry(page, 'taxResidency')).toContainText('Tax resident abroad');
});

test('the ID and the addresses are updated, the national one three times at most', async ({ page, bank }) => {
  await open(page, 'nationalId');
  await shows(page, '30 Safar 1455 AH');
  // `toBeHidden` also passes for an element that doesn't exist, so the date has to be seen first.
  // Otherwise this would pass on a page that is still loading.
  await expect(page.getByText('Expired on')).toBeHidden();
  await next(page);
  await confirmWithCode(page);
  await tap(page, 'result-done');
  await expect(entry(page, 'nationalId')).toContainText('2043');
  // Three full rounds use up the attempts. The fourth, below, gets as far as `next` and is
  // refused, and the log still holds three requests.
  for (let attempt = 0; attempt < 3; attempt++) {
    for (const id of ['info-nationalAddress', 'next', 'result-done']) await tap(page, id);
  }
  await tap(page, 'info-nationalAddress');
  await next(page);
  await shows(page, "You've used all your attempts (3)");
  expect(await bank.log('PATCH', /national_address/)).toHaveLength(3);
});

test('a street with blanks is a valid international address', async ({ page, bank }) => {
  await openFlow(page, 'personalInfoManage', { data: { step: 'internationalTransfer' } });
  // The address is sent as it was filled in by the page, blanks in the street name included.
  await next(page);
  await shows(page, 'Your address is up to date');
  expect((await bank.log('PUT', /international_address/))[0].body).toMatchObject({
    streetName: 'King Fahd Road',
    city: 'Riyadh',
  });
});

test('a customer of high risk with an expired ID is sent to a branch', async ({ page }) => {
  // This customer takes the way through the settings instead of `openFlow`. Closing a refusal with
  // OK has to lead back to the list, since the next entry is tapped there.
  await logIn(page, { username: 'basim02' });
  await tap(page, 'dash-settings');
  await page.getByRole('button', { name: /Personal information/ }).click();
  await tap(page, 'info-personalInfoEkyc');
  await shows(page, 'Please visit a branch');
  await shows(page, 'Expired on 11 Mar 2024');
  await screenshot(page, 'personal-high-risk');
  await page.getByRole('button', { name: 'OK' }).click();
  await tap(page, 'info-nationalAddress');
  await shows(page, 'No national address yet');
  await page.getByRole('button', { name: 'OK' }).click();
  await tap(page, 'info-mobile');
  await page.getByRole('button', { name: 'Find a kiosk' }).click();
  await expect(page.getByRole('dialog')).toContainText(/kiosk|branch/i);
});

test('a first email address is added and verified, and every entry leads back', async ({ page, bank }) => {
  await openFlow(page, 'personalInfoManage', { username: 'basim02' });
  await tap(page, 'info-email');
  await page.locator('#email').fill('basim@example.com');
  await next(page);
  await shows(page, "We've added your email address");
  await page.getByRole('button', { name: 'Verify it now' }).click();
  await shows(page, "We've sent an email to basim");
  // Settling first gives an unwanted second mail the time to show up in the log.
  await settle(page);
  expect(await bank.log('PUT', /sendVerificationMail/)).toHaveLength(1);
  await pressBack(page);
  await expect(entry(page, 'email')).toContainText('basim@example.com');
  for (const id of ['user', 'email', 'nationalId', 'deliveryAddress', 'taxResidency']) {
    await tap(page, `info-${id}`);
    // Seeing the entry disappear proves that the tap left the list. Without it, the check after
    // going back could pass on a list that was never left.
    await expect(entry(page, id)).toBeHidden();
    await pressBack(page);
    await expect(entry(page, id)).toBeVisible();
  }
});

test('a new address in the home country keeps the fields that the page does not show', async ({ page, bank }) => {
  await openFlow(page, 'personalInfoManage', { username: 'tariq24' });
  for (const id of ['info-personalInfoEkyc', 'kyc-edit-homeAdress']) await tap(page, id);
  await page.getByLabel('Street').fill('Lake Road');
  await next(page);
  await shows(page, 'Lake Road');
  await next(page);
  await confirmWithCode(page);
  await page.getByRole('button', { name: 'Find a kiosk' }).click();
  await expect(page.getByRole('dialog')).toContainText(/kiosk|branch/i);
  // The form changes the street alone. `expect.any(String)` fails for null and for a missing
  // field, so the post box must have been carried over from the old record.
  expect((await bank.log('POST', KYC))[0].body).toMatchObject({
    homeCountryAddress: { street: 'Lake Road', poBox: expect.any(String) },
  });
});
