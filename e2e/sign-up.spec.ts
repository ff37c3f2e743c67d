/*
 * Walks a customer from the login page through the sign-up form in a browser, and checks both what
 * the page shows and which requests the bank has logged. Opening the form comes first in each
 * test, because filling it in needs its fields. The tap on the next button then leads to the code
 * sheet or to an error. Faults are set up before the tap that meets them, and the tests of a
 * failure go on from the same form afterwards.
 */
import { expect, test } from './bank';
import { languages, next } from './controls';
import { enterCode, enterPassword, loseAnswers, openApp } from './steps';

type Page = import('@playwright/test').Page;

/** A customer with a card and no user name gets to the form. */
async function openSignUp(page: Page, language: 'en' | 'ar' = 'en'): Promise<void> {
  await openApp(page, { language });
  await page.locator('app-login qui-footer button').click();
  await page.locator('#nationalID').fill('1000000065');
  await next(page);
  await page.locator('app-redirect-to-signup .qui-button--primary').click();
  // The login page has a #username and a #password as well, so waiting for the repeated password
  // proves that the form itself has come before `fillIn` types into it.
  await expect(page.locator('#confirmPassword')).toBeVisible();
}

/**
 * The password goes into both fields, so a test that wants them to differ overwrites one
 * afterwards. The default values together leave the next button enabled.
 */
async function fillIn(page: Page, username = 'ghada_7', password = 'sunny77'): Promise<void> {
  await page.locator('#username').fill(username);
  await page.locator('#password').fill(password);
  await page.locator('#confirmPassword').fill(password);
  await page.locator('#email').fill('ghada@example.com');
}

for (const language of languages) {
  test(`a customer without a user name chooses one and logs in with it (${language})`, async ({ page, bank }) => {
    await openSignUp(page, language);
    await fillIn(page);
    await next(page);
    await enterCode(page, '1234');
    await expect(page.locator('app-user-created-view').getByText('ghada_7')).toBeVisible();
    await page.locator('app-user-created-view .qui-page--layout-action button').click();
    await expect(page.locator('#username')).toHaveValue('ghada_7');
    await enterPassword(page, 'ghada_7', 'sunny77');
    await enterCode(page, '1234');
    await expect(page).toHaveURL(/\/private\/dashboard\//);

    // Without a method the log is searched by path alone, and the slice below looks at the last
    // five matches, so register requests made on the way to the form don't count.
    const asked = (await bank.log(undefined, /\/register\//)).map(({ method, path }) => `${method} ${path}`);
    expect(asked.slice(-5)).toEqual([
      'GET /public/v1/register/reference',
      'POST /public/v1/register/id',
      'POST /auth/v3/register/validate',
      'PUT /auth/v2/register/mfa',
      'POST /auth/v2/register/commit',
    ]);
    // Sending a sign-up code again uses this same path, so a count of one also shows that the
    // sign-up made no such request itself.
    expect(await bank.log('POST', '/auth/v1/login/mfa')).toHaveLength(1); // the login's own
    expect(JSON.stringify(await bank.log())).not.toContain('ghada@example.com');
  });
}

test('nobody can choose what the login refuses, or what somebody else has', async ({ page, bank }) => {
  await openSignUp(page);
  await fillIn(page);
  await expect(page.locator('#next')).toBeEnabled();
  // Each row holds a field, a value that must disable the button and a value that must enable it
  // again. In the fifth row sunny78 is a fine password by its form, but differs from the sunny77
  // above it.
  for (const [field, wrong, right] of [
    ['#username', 'amal_01', 'ghada_7'],
    ['#username', 'gha-da', 'ghada_7'],
    ['#password', 'sunshine', 'sunny77'],
    ['#password', 'sun_77', 'sunny77'],
    ['#confirmPassword', 'sunny78', 'sunny77'],
    ['#email', 'ghada..a@example.com', 'ghada@example.com'],
  ]) {
    await page.locator(field).fill(wrong);
    await expect(page.locator('#next'), `${field} ${wrong}`).toBeDisabled();
    // Putting the right value back keeps the form valid between rows, so the next refusal can only
    // come from the next row's field.
    await page.locator(field).fill(right);
    await expect(page.locator('#next'), `${field} ${right}`).toBeEnabled();
  }
  // Placed in an address as it is, this name would change the path and start a query. The
  // lookahead below lets through questions about the two well-formed names, so this one and gha-da
  // must never have been asked about.
  await page.locator('#username').fill('a/../b?x');
  expect(await bank.log(undefined, /users\/(?!amal_01|ghada_7)/)).toEqual([]);
});

test('a code that is given up, then a new attempt with a code of its own', async ({ page, bank }) => {
  await openSignUp(page);
  await fillIn(page);
  await next(page);
  await page.locator('app-otp-component').getByText('Cancel').click();
  await page.locator('qui-modal').getByRole('button', { name: 'Stop' }).click();
  await next(page);
  await enterCode(page, '1234');
  await expect(page.getByText('Your username is ready')).toBeVisible();
  const references = await bank.log('POST', '/public/v1/register/id');
  // The set drops repeated references, so a new attempt that used an old one again would bring the
  // number below three.
  expect(new Set(references.map(({ body }) => body?.['enrollmentReference'])).size).toBe(3);
});

test('a refused attempt shows its number and its own text, and the way back loses nothing', async ({ page, bank }) => {
  const refuse = (message: string) =>
    bank.faults({ path: '/auth/v3/register/validate', status: 400, body: { code: 'mwexception', message } });
  await openSignUp(page);
  for (const message of ['Please visit a branch.', 'Please call us.']) {
    // The form comes back with an empty password, as the end of the loop checks, so every round
    // has to fill it in again. The second round uses another text to show that the page doesn't
    // keep the first one.
    await fillIn(page);
    await refuse(message);
    await next(page);
    await expect(page.getByText(message)).toBeVisible();
    await expect(page.getByText(/REF-/)).toBeVisible();
    await page.getByRole('button', { name: 'Go back' }).click();
    await expect(page.locator('#username')).toHaveValue('ghada_7');
    await expect(page.locator('#email')).toHaveValue('ghada@example.com');
    await expect(page.locator('#password')).toHaveValue('');
  }
});

test('a lost answer is no end: the same tap works again', async ({ page }) => {
  await openSignUp(page);
  await fillIn(page);
  // One request is aborted and the next goes through, so the second tap succeeds without any field
  // being filled in again.
  await loseAnswers(page, '/auth/v3/register/validate');
  await next(page);
  await expect(page.getByText("We couldn't reach the bank")).toBeVisible();
  await next(page);
  await enterCode(page, '1234');
  await expect(page.getByText('Your username is ready')).toBeVisible();
});

test('a username whose making got no answer is not made twice', async ({ page, bank }) => {
  await openSignUp(page);
  await fillIn(page);
  // With `after` the bank makes the user name first and then answers 500. The second tap therefore
  // meets a name that exists, and the log must still hold a single commit.
  await bank.faults({ path: '/auth/v2/register/commit', status: 500, after: true });
  await next(page);
  await enterCode(page, '1234');
  await expect(page.getByText("The bank can't respond right now. Please try again later.")).toBeVisible();
  await next(page);
  await expect(page.getByText('You already have a username. Please log in with it.')).toBeVisible();
  expect(await bank.log('POST', '/auth/v2/register/commit')).toHaveLength(1);
});

test('a code that never came can be sent again', async ({ page, bank }) => {
  await bank.settings({ application: { otpCooldown: 2000 } });
  await openSignUp(page);
  await fillIn(page);
  await next(page);
  await page.getByText('Send a new code').click();
  // The click returns before its request has reached the bank, so the log is polled until the
  // request is there, and only then is the code typed.
  await expect.poll(() => bank.log('POST', '/auth/v1/login/mfa')).toHaveLength(1);
  await enterCode(page, '1234');
  await expect(page.getByText('Your username is ready')).toBeVisible();
});
