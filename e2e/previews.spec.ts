/*
 * Plays the previews of the screens that come before the login, without going through the app to
 * reach them. The shared setup allows the showcase, loads the playground and starts the example,
 * so a test begins where a preview can be picked by its name. Some tests then change what the bank
 * answers, which has to happen before the click that asks for it.
 */
import { expect, test } from './bank';
import { allowShowcase } from './showcase';

test.beforeEach(async ({ page }) => {
  await allowShowcase(page);
  await page.goto('/playground');
  await page.getByText('Before the login').click();
  await page.locator('app-previews-example button').click();
});

// A row holds the ID, the fields laid over the bank's answer, and the text to expect. An empty
// object leaves the answer as it came, while `openCif: true` overrides that one field.
for (const [id, answer, shown] of [
  ['1000000065', {}, 'Choose your login details'],
  ['1000000032', {}, 'Your account is inactive'],
  ['1000000016', {}, 'You already have a username.'],
  ['1000000073', { openCif: true }, "You don't have an account with us yet."],
] as const) {
  test(`the sign-up sheet answers the ID ${id} with "${shown}"`, async ({ page }) => {
    await page.route('**/register/id', async (route) => {
      const response = await route.fetch();
      // The request really reaches the bank. Status and headers are kept from its response, and
      // the JSON alone is replaced.
      await route.fulfill({ response, json: { ...(await response.json()), ...answer } });
    });
    await page.getByText('Sign-up sheet').click();
    await page.locator('#nationalID').fill(id);
    await page.getByRole('button', { name: 'Next' }).click();
    await expect(page.getByText(shown)).toBeVisible();
  });
}

test('the phone remembers a customer only after a yes', async ({ page }) => {
  const dialog = page.getByRole('dialog');
  await page.getByTestId('option-rememberMe').click();
  await dialog.getByRole('button', { name: 'Not now' }).click();
  // The dialog must be gone before the storage is read, or a late write after "Not now" could be
  // missed.
  await expect(dialog).toHaveCount(0);
  expect(await page.evaluate(() => localStorage.getItem('orla/username'))).toBeNull();
  await page.getByTestId('option-rememberMe').click();
  await dialog.getByRole('button', { name: 'Remember me' }).click();
  await expect(dialog).toHaveCount(0);
  // A fresh load shows that the name comes from storage and not from the state of the preview.
  await page.goto('/');
  await expect(page.getByRole('heading', { name: 'Welcome back, Amal Nasser Salem' })).toBeVisible();
});

test('the welcome screen leads to the identity check, and the error page says why that failed', async ({
  page,
  bank,
}) => {
  await bank.faults({
    path: '/public/v2/online_account_opening/retrieve_session',
    status: 400,
    body: { code: 'ERROR_CIF_FOUND' },
  });
  await page.getByText('Welcome screen').click();
  await page.getByRole('button', { name: 'Open an account' }).click();
  await page.locator('#verifyIdentity').click();
  await expect(page.getByText('You already bank with us.')).toBeVisible();
  await page.getByText('Cancel').click();
  await page.getByRole('button', { name: 'Log in' }).click();
  // The error page is opened as a preview of its own, yet it must give the reason that the failed
  // check left behind.
  await page.getByText('Failed identity check').click();
  await expect(page.locator('app-user-error-view')).toContainText('You already bank with us.');
});

test('the welcome screen offers no account where the bank opens none', async ({ page, bank }) => {
  await bank.settings({ application: { showOpeningAccountReg: false } });
  await page.getByText('Welcome screen').click();
  await expect(page.getByRole('button', { name: 'Log in' })).toBeVisible();
  // The button could be missing just because the settings haven't been asked for yet. Waiting for
  // that request gives the absence below a meaning.
  await expect.poll(() => bank.log('GET', '/public/v1/applications')).not.toEqual([]);
  await expect(page.getByRole('button', { name: 'Open an account' })).toHaveCount(0);
});
