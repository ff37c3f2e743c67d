/*
 * Walks through the settings and the pages behind them: picture, chat, feedback, password,
 * biometric login, devices and shortcuts. Most tests enter through `openFlow` or `openSecurity`,
 * act by test id, and then compare the page with what the bank logged. Several make the first
 * request fail, to show that the customer's input survives and a second try succeeds. The last two
 * follow links to flows that are closed to the customer and expect the page to stay where it was.
 */
import type { Page } from '@playwright/test';

import { allowErrors, expect, test } from './bank';
import { logInWithCard, tap } from './controls';
import {
  audit,
  confirmWithCode,
  enterCode,
  enterPassword,
  followLink,
  logIn,
  loseAnswers,
  openFlow,
  pressBack,
  screenshot,
  settle,
} from './steps';

/**
 * `exact` makes a text match the whole name, including upper and lower case. It has no effect on a
 * regular expression.
 */
const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true });
const heading = (page: Page, name: string) => page.getByRole('heading', { name, exact: true });

/**
 * Needs the result page of a flow that was entered from Security and privacy, because Done must
 * lead back there. Logging out is confirmed in a dialog, so the last button is looked up inside
 * it.
 */
async function backToSettingsAndOut(page: Page): Promise<void> {
  await page.getByTestId('result-done').click();
  await expect(heading(page, 'Security and privacy')).toBeVisible();
  await settle(page);
  await page.getByTestId('back').click();
  await page.getByTestId('settings-logout').click();
  await page.getByRole('dialog').getByRole('button', { name: 'Log out' }).click();
}

/**
 * Goes in by taps, as a customer would, so that finishing or going back returns to Security and
 * privacy. `option` is the end of the entry's test id: `devices` taps `option-devices`.
 */
async function openSecurity(page: Page, option: string, username = 'amal_01'): Promise<void> {
  await openFlow(page, 'settingsDashboard', { username });
  await page.getByTestId('settings-security-and-privacy-menu').click();
  await page.getByTestId(`option-${option}`).click();
}

test('dashboard, settings and notifications are one tap apart, in either language', async ({ page }) => {
  await logIn(page);
  await page.getByTestId('dash-settings').click();
  await expect(page.getByText('Customer since 14 March 2019')).toBeVisible();
  await expect(page.getByTestId('settings-relationshipManager')).toContainText('Khalid Al Harbi');
  await audit(page);
  await page.getByTestId('settings-branches').click();
  for (const place of ['Riyadh Olaya', 'Riyadh Airport']) {
    // A place may be named more than once in the dialog, and a locator with several matches would
    // make the check throw.
    await expect(page.getByRole('dialog').getByText(place).first()).toBeVisible();
  }
  // Closes the branches dialog, which would otherwise lie over the footer.
  await pressBack(page);
  await page.getByTestId('footer-notifications').click();
  await expect(page.getByTestId('notice-n1')).toBeVisible();
  await settle(page);
  await page.getByTestId('footer-settingsDashboard').click();
  await page.getByTestId('settings-language').click();
  await button(page, 'Switch to Arabic').click();
  await expect(page.getByText('عميل منذ 14 مارس 2019')).toBeVisible();
  await page.getByTestId('footer-dashboard').click();
  await expect(page.getByTestId('dash-notifications')).toBeVisible();
  // The comma before the name is the Arabic one, so a greeting that kept Latin punctuation fails.
  await expect(page.locator('app-dashboard-view')).toContainText('، أمل');
});

test("the phone's back button leaves the settings and the notifications", async ({ page }) => {
  await openFlow(page, 'settingsDashboard');
  await tap(page, 'footer-notifications');
  await expect(page.getByTestId('notice-n1')).toBeVisible();
  // Back leads to the dashboard and not to the settings that were open before: the next tap needs
  // a button that stands on the dashboard.
  await pressBack(page);
  await tap(page, 'dash-settings');
  await expect(page).toHaveURL(/settingsDashboard/);
  await pressBack(page);
  await expect(page.getByTestId('dash-settings')).toBeVisible();
});

test('a picture that is chosen while the stored one loads stays, and is there at the next visit', async ({
  page,
  bank,
}) => {
  // Holds the stored picture back for 3 seconds, so that the new one is chosen before it arrives.
  await bank.faults({ path: '/private/v1/users/avatar/details', delayMs: 3000 });
  await openFlow(page, 'settingsDashboard');
  await page.getByTestId('avatar').click();
  await page.getByTestId('character-3').click();
  await page.getByTestId('color-4').click();
  await button(page, 'Done').click();
  // The check comes after settling, because a late answer could still put the stored picture in
  // place of the chosen one.
  await settle(page);
  const picture = page.getByTestId('avatar').locator('img');
  await expect(picture).toHaveAttribute('src', /profile-icon-03/);

  await page.getByTestId('settings-callUs').click();
  await expect(page.getByText('+966 11 800 1000')).toBeVisible();
  await settle(page);
  // Leaving for another page and coming back makes the settings show the picture anew, so a choice
  // that lived only in the old view would be lost.
  await page.getByTestId('back').click();
  await settle(page);
  await expect(picture).toHaveAttribute('src', /profile-icon-03/);
  const [{ body }] = await bank.log('POST', '/private/v1/users/avatar');
  // A drawn character is sent without a file, only with its colour and whatever else the body
  // holds. A photo is the reverse: it has a content type, and its colour and path are null.
  expect(body).toMatchObject({ base64File: null, contentType: null, color: 'rgba(0,106,82,0.3)' });
});

test('one tap on the chat opens one address', async ({ page, context, bank }) => {
  // The route is set on the context because the chat opens in a new page, which a route on `page`
  // would not cover.
  await context.route('https://chat.orla.example/*', (route) => route.fulfill({ body: 'Hello' }));
  await openFlow(page, 'settingsDashboard', { username: 'basim02' });
  await expect(page.getByTestId('avatar').locator('img')).toHaveAttribute('src', /^data:image\/png/);
  await expect(page.getByTestId('settings-relationshipManager')).toBeHidden();
  // Listening starts together with the tap. If it started afterwards, the new page could open
  // unnoticed.
  const [chat] = await Promise.all([context.waitForEvent('page'), page.getByTestId('settings-chat').click()]);
  await expect(chat).toHaveURL(/chat\.orla\.example/);
  // Arrays must agree in length even in `toMatchObject`, so a second request for an address would
  // fail here.
  expect(await bank.log('POST', '/private/eGain/generate')).toMatchObject([{ body: { subject: 'Dashboard' } }]);
});

test('feedback is thanked for only once the bank has it', async ({ page, bank }) => {
  await bank.faults({ path: '/private/v1/commons/sendFeedback', status: 500 });
  await openFlow(page, 'feedback');
  await page.getByRole('textbox').fill('Quick and calm');
  // Text alone is not enough to send: the button waits for a rating.
  await expect(page.getByTestId('next').locator('button')).toBeDisabled();
  await page.getByRole('slider').fill('9');
  await page.getByTestId('next').click();
  await settle(page);
  // The first try met the 500. The text must still be there, so that the next tap can send it
  // again unchanged.
  await expect(page.getByRole('textbox')).toHaveValue('Quick and calm');
  await page.getByTestId('next').click();
  await expect(heading(page, 'Thank you')).toBeVisible();
  // `toEqual` compares the whole body, so any further field with a value would fail.
  expect((await bank.log('POST', '/private/v1/commons/sendFeedback')).at(-1)?.body).toEqual({
    rating: 9,
    description: 'Quick and calm',
  });
});

test('a new password travels encrypted, survives a lost request and works at the next login', async ({
  page,
  bank,
}) => {
  // Errors about this path are expected: the bank turns down the first change, and the answer to
  // the second is lost.
  allowErrors(/change_passwords/);
  // The new password and its repetition agree each time, so only the current password decides how
  // the bank answers.
  const fill = async (current: string) => {
    await page.locator('#currentPassword').fill(current);
    await page.locator('#newPassword').fill('new456');
    await page.locator('#confirmPassword').fill('new456');
  };
  await openSecurity(page, 'changePassword');
  await fill('wrong1');
  await page.getByTestId('next').click();
  await expect(page.getByText("Your current password isn't right.")).toBeVisible();
  await screenshot(page, 'password-rejected');
  await button(page, 'Call customer care').click();
  await expect(page.getByRole('dialog').getByRole('button', { name: /^Call \+?\d/ })).toBeVisible();
  await page.getByRole('dialog').getByRole('button', { name: 'Cancel' }).click();

  await fill('abc123');
  await loseAnswers(page, '/private/v1/users/change_passwords');
  await page.getByTestId('next').click();
  await settle(page);
  // After the lost answer the form keeps its values, and the tap below sends them again without
  // any typing.
  await expect(page.locator('#newPassword')).toHaveValue('new456');
  const [sent] = await Promise.all([page.waitForRequest('**/change_passwords'), page.getByTestId('next').click()]);
  // The quotes limit the search to complete JSON strings, so a password sent as a plain value is
  // caught while a chance match inside encrypted text is not.
  expect(sent.postData()).not.toMatch(/"(abc123|new456)"/);
  await confirmWithCode(page);
  await backToSettingsAndOut(page);

  // With the code skipped, the password alone must open the dashboard, which shows that the bank
  // has taken over the new one.
  await bank.settings({ skipNextLoginCode: true });
  await enterPassword(page, 'amal_01', 'new456');
  await expect(page).toHaveURL(/\/private\/dashboard\//);
});

test('biometric login works at the second try, logs in, and leaves nothing behind once it is off', async ({
  page,
  bank,
}) => {
  await bank.faults({ method: 'POST', path: '/private/v1/finger/register', status: 500 });
  await openSecurity(page, 'biometric_id', 'basim02');
  await page.getByRole('checkbox').check();
  // The first round ends in the 500 from the bank and the second succeeds. The customer confirms
  // with a code in both.
  for (const _attempt of [1, 2]) {
    await page.getByTestId('next').click();
    await confirmWithCode(page);
    await settle(page);
  }
  await expect(page.getByText('is now on')).toBeVisible();

  // A reload ends the session but not what the phone has stored, so the login page still knows
  // Basim and offers the biometric button.
  await page.reload();
  await expect(page.getByText(/Basim/)).toBeVisible();
  await page.getByRole('button', { name: /finger|face/i }).click();
  await page.getByTestId('dash-settings').click();
  // The type in the last token request shows that the login was biometric and not made with a
  // password.
  expect((await bank.log('POST', '/public/v1/oauth/token')).at(-1)?.body).toMatchObject({ type: 'FINGERPRINT' });

  await page.getByTestId('settings-security-and-privacy-menu').click();
  await page.getByTestId('option-biometric_id').click();
  await page.getByTestId('edit').click();
  await page.getByTestId('finger-1').click();
  await page.getByTestId('next').click();
  await screenshot(page, 'biometric-remove');
  await page.getByRole('dialog').getByRole('button', { name: 'Remove device' }).click();
  await backToSettingsAndOut(page);
  // The field for the user name is back, so the phone no longer remembers whose login it was.
  await expect(page.locator('#username')).toBeVisible();
  // Looks at the names of the stored keys, not at their values: no key for the user or the
  // biometric device may remain.
  expect(await page.evaluate(() => Object.keys(localStorage).join())).not.toMatch(/username|currentDeviceBiometric/);
});

test('this phone is registered from the list of phones', async ({ page }) => {
  await openSecurity(page, 'biometric_id');
  await page.getByTestId('activate').click();
  await enterCode(page, '1234');
  await expect(page.getByText('is now on')).toBeVisible();
  await page.getByTestId('result-done').click();
  await page.getByTestId('option-biometric_id').click();
  await expect(page.getByTestId('finger-3')).toBeVisible();
  // Once this phone is in the list, there is nothing left to activate.
  await expect(page.getByTestId('activate')).toBeHidden();
});

test('another device becomes the primary one', async ({ page }) => {
  await openSecurity(page, 'devices');
  await page.getByTestId('edit').click();
  await page.getByTestId('device-push-galaxy').click();
  await audit(page);
  await page.getByTestId('next').click();
  await expect(page.getByTestId('device-push-galaxy')).toContainText('Primary');
  // The mark has to move. Two primary devices at once would fail.
  await expect(page.getByTestId('device-push-iphone')).not.toContainText('Primary');
});

test('a voice shortcut is added', async ({ page }) => {
  await openSecurity(page, 'shortcuts');
  await page.getByTestId('shortcut-transfers').click();
  await expect(page.getByTestId('shortcut-transfers')).toContainText('Added');
  await screenshot(page, 'shortcuts');
  await pressBack(page);
  await expect(heading(page, 'Security and privacy')).toBeVisible();
});

test('a photo from the camera becomes the picture, as a JPEG', async ({ page, bank }) => {
  await openFlow(page, 'settingsDashboard');
  await page.getByTestId('avatar').click();
  await page.getByTestId('avatar-camera').click();
  // Colours belong to the drawn characters, so they disappear when a photo is taken.
  await expect(page.getByTestId('color-0')).toBeHidden();
  await button(page, 'Done').click();
  await expect(page.getByTestId('avatar').locator('img')).toHaveAttribute('src', /^data:image\/jpeg/);
  await settle(page);
  expect(await bank.log('POST', '/private/v1/users/avatar')).toMatchObject([
    { body: { contentType: 'image/jpeg', color: null, path: null } },
  ]);
});

test('after a login with a card, the app settings ask for the full login', async ({ page }) => {
  await logInWithCard(page);
  await page.getByTestId('dash-settings').click();
  await page.getByTestId('settings-security-and-privacy-menu').click();
  // After a card login the menu answers with a dialog. Cancelling it leaves the customer in the
  // settings, where the loop below expects to stay.
  await page.getByRole('dialog').getByRole('button', { name: 'Cancel' }).click();
  const refused = [
    ...['changePassword', 'notificationsSettings', 'e-service', 'e-service-p2p-register', 'personalInfoManage'],
    ...['deliveryAddressEdit', 'configureCard', 'applyCreditCard', 'newAccount'],
  ];
  for (const flowName of refused) {
    await followLink(page, flowName);
    // The address is already the expected one, so a check without this wait could pass before a
    // forbidden page had opened.
    await settle(page);
    // The flow's name becomes part of the failure message and tells which link got through.
    await expect(page, flowName).toHaveURL(/settingsDashboard/);
  }
});

test('no link opens what the bank has not granted to the customer', async ({ page }) => {
  await logIn(page, { username: 'faris05' });
  const refused = [
    ...['changePassword', 'security-and-privacy-biometric-id-activate', 'securityShortcut'],
    ...['e-service-simah', 'e-service-absher-activation', 'registration', 'e-service-pelix-register'],
    ...['security-and-privacy-menu', 'notificationsSettings', 'personalInfoManage', 'e-service-p2p-register'],
    'configureCard',
  ];
  for (const flowName of refused) {
    await followLink(page, flowName);
    await settle(page);
    await expect(page, flowName).toHaveURL(/\/private\/dashboard\//);
  }
  // An allowed link must still open. Otherwise the loop above would also pass if links did nothing
  // at all.
  await followLink(page, 'faq');
  await expect(page).toHaveURL(/\/private\/faq\//);
});
