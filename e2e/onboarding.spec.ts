/*
 * Takes customers through onboarding, from the national id by way of the identity service, the
 * details, the new user and the PIN to the first login. The helpers are the stages of that road
 * and have to be called in this order, since one begins on the page where the one before ends. The
 * id chooses the kind of customer, and `asked` shows which road the bank saw. Other tests break
 * off, fail or repeat a stage and check that nothing is lost, leaked or done twice.
 */
import { type Bank, expect, test } from './bank';
import { languages, next } from './controls';
import { audit, enterCode, enterPassword, loseAnswers, openApp, settle } from './steps';

type Page = import('@playwright/test').Page;

const SESSION = '/public/v2/online_account_opening/retrieve_session';

/** Somebody without a user name gives an id, and stands before the identity service. */
async function giveId(page: Page, id: string): Promise<void> {
  await page.locator('app-login qui-footer button').click();
  await page.locator('#nationalID').fill(id);
  await next(page);
  await expect(page.locator('#verifyIdentity')).toBeVisible();
}

/** The identity service confirms at once; then come the details and the form for the new user. */
async function proveIdentity(page: Page): Promise<void> {
  await page.locator('#verifyIdentity').click();
  await confirmDetails(page);
}

/**
 * The success view gives way to the details without a tap, so it has to be looked for first.
 */
async function seeDetails(page: Page): Promise<void> {
  await expect(page.locator('app-onboarding-success-view')).toBeVisible();
  await expect(page.locator('app-onboarding-join-view')).toBeVisible();
}

async function confirmDetails(page: Page): Promise<void> {
  await seeDetails(page);
  await next(page);
  await expect(page.locator('#confirmPassword')).toBeVisible();
}

/**
 * The keys are the ids of the inputs, and they are filled in the order in which the object lists
 * them.
 */
async function fillIn(page: Page, values: Record<string, string>): Promise<void> {
  for (const [id, value] of Object.entries(values)) await page.locator(`#${id}`).fill(value);
}

/**
 * `finishAndLogIn` logs in with this same password, and the leak checks search for it. A change
 * here has to be made there too.
 */
async function chooseUser(page: Page, username: string, email = 'new@example.com'): Promise<void> {
  await fillIn(page, { username, email, password: 'sunny77', confirmPassword: 'sunny77' });
  await next(page);
}

/**
 * Ends on the code that follows the PIN. What comes after differs between the tests, so it is left
 * to them.
 */
async function choosePin(page: Page): Promise<void> {
  await fillIn(page, { newPinCodeText: '4711', reenterPinCodeText: '4711' });
  await next(page);
  await enterCode(page, '1234');
}

async function finishAndLogIn(page: Page, username: string): Promise<void> {
  await expect(page.locator('app-user-created-view').getByText(username)).toBeVisible();
  await page.locator('app-user-created-view .qui-page--layout-action button').click();
  // The login page must already hold the new name, before `enterPassword` gets to it.
  await expect(page.locator('#username')).toHaveValue(username);
  await enterPassword(page, username, 'sunny77');
  await enterCode(page, '1234');
  await expect(page).toHaveURL(/\/private\/dashboard\//);
}

/** What was asked of the bank on the way to the user, without the questions about free names. */
const asked = async (bank: Bank) =>
  (await bank.log(undefined, /^\/auth\/v\d\/(online|create|customer)/)).map(({ method, path }) => `${method} ${path}`);

for (const language of languages) {
  test(`a new customer opens an account and logs in (${language})`, async ({ page, bank }) => {
    // Listening starts before the app opens, so no request escapes. A request without a body adds
    // null, which `join` turns into nothing.
    const sent: (string | null)[] = [];
    page.on('request', (request) => sent.push(request.postData()));
    await openApp(page, { language });
    await giveId(page, '1000000073');
    await proveIdentity(page);
    // The number comes from the bank's data on this person, and the customer can't change it.
    await expect(page.locator('#phone')).toHaveValue('51 234 5678');
    await expect(page.locator('#phone')).toBeDisabled();
    await chooseUser(page, 'huda_73');
    await choosePin(page);
    await finishAndLogIn(page, 'huda_73');

    expect(await asked(bank)).toEqual([
      'POST /auth/v2/online_account_opening',
      'POST /auth/v2/createUser',
      'POST /auth/v1/createIvr',
    ]);
    // Password and PIN may not leave the browser in readable form.
    expect(sent.join()).not.toMatch(/sunny77|4711/);
    expect(await page.evaluate(() => JSON.stringify(localStorage))).not.toMatch(/sunny77|4711|new@|512345678/);
    const addresses = (await bank.log()).map(({ path, query }) => path + JSON.stringify(query));
    // 1234 is the code, but the pattern would also find the phone number 512345678, which contains
    // it.
    expect(addresses.join()).not.toMatch(/1234|4711/);
  });
}

test('a customer of the merged bank is shown the way, and the bank keeps what it knows', async ({ page, bank }) => {
  await openApp(page);
  await giveId(page, '1000000081');
  await page.locator('#verifyIdentity').click();
  await expect(page.getByText('Your Tundra account has moved to us')).toBeVisible();
  await page.getByRole('button', { name: "Let's get started" }).click();
  await confirmDetails(page);
  await chooseUser(page, 'imad_81');
  await choosePin(page);
  await finishAndLogIn(page, 'imad_81');

  // Unlike a new customer, this one is read and updated, and the opening request must not appear
  // at all.
  expect(await asked(bank)).toEqual([
    'GET /auth/v1/customer/data',
    'POST /auth/v2/customer/update',
    'POST /auth/v3/createUser',
    'POST /auth/v2/createIvr',
  ]);
  const [{ body }] = await bank.log('POST', '/auth/v2/customer/update');
  // Employer, address and marital status were never typed here, so they must come from what the
  // bank had sent. Only the email is new. An update without the rest could wipe it out.
  expect(body).toMatchObject({
    educationAndWork: { employerName: 'Palm School' },
    nationalAddress: { street: 'Palm St', regionCode: '01' },
    personalInformation: { email: 'new@example.com', mobile: '512345881', maritalStatus: 'M' },
  });
});

test('a customer who was away wakes the account and keeps the username', async ({ page, bank }) => {
  await openApp(page);
  await enterPassword(page, 'dana_03');
  await enterCode(page, '1234');
  await proveIdentity(page);
  await expect(page.locator('#username')).toHaveValue('dana_03');
  await expect(page.locator('#email')).toHaveValue('dana@example.com');
  await chooseUser(page, 'dana_03');
  await choosePin(page);
  await finishAndLogIn(page, 'dana_03');
  // The name already belongs to this customer. Asking whether it is free would get a no and block
  // the form.
  expect(await bank.log(undefined, /is_free/)).toEqual([]);
});

test('somebody else who proves who they are does not wake the account', async ({ page, bank }) => {
  // The bank's real answer is passed on with one field changed: the person who proved the identity
  // now has another id than the owner of dana_03.
  await page.route('**/retrieve_party_info', async (route) => {
    const response = await route.fetch();
    await route.fulfill({ response, json: { ...(await response.json()), onlineAccountOpeningId: '1000000073' } });
  });
  await openApp(page);
  await enterPassword(page, 'dana_03');
  await enterCode(page, '1234');
  await proveIdentity(page);
  // In the test before, the same steps fill in dana_03. Here the empty field shows that the two
  // persons were not taken for one.
  await expect(page.locator('#username')).toHaveValue('');
  expect(await asked(bank)).toEqual([]);
});

test('a customer who was away and locked out ends at the login, with three new tries', async ({ page }) => {
  await openApp(page);
  // The loop uses up all three tries, and the third locks the name.
  for (const told of ['You have 2 more tries', 'You have 1 more try', 'locked this username']) {
    await enterPassword(page, 'dana_03', 'wrong99');
    await expect(page.getByText(told)).toBeVisible();
  }
  // From the locked login this button leads to the id, as for somebody without a username.
  await next(page);
  await fillIn(page, { nationalID: '1000000032' });
  await next(page);
  await proveIdentity(page);
  await chooseUser(page, 'dana_04');
  await choosePin(page);
  await page.getByRole('button', { name: 'Go to login' }).click();
  await expect(page.locator('app-login')).toBeVisible();
  // One wrong password of three leaves two. Had the count not been reset, the name would still be
  // locked.
  await enterPassword(page, 'dana_03', 'wrong99');
  await expect(page.getByText('You have 2 more tries')).toBeVisible();
});

test.describe('what somebody typed and left', () => {
  test.beforeEach(async ({ page }) => {
    await openApp(page);
    await giveId(page, '1000000073');
    await proveIdentity(page);
    // The form is filled but not sent, so what comes back later can only be a kept draft.
    await fillIn(page, { username: 'huda_73', email: 'huda@example.com' });
  });

  test('is there when the same person comes back, and nobody else can read it', async ({ page }) => {
    await settle(page);
    // Whoever asks the secure storage now gets an answer after everything that was to be written.
    await page.evaluate(async () => {
      const opening = indexedDB.open('orla-vault');
      await new Promise((resolve) => (opening.onsuccess = resolve));
      // IndexedDB runs transactions that overlap on a store in the order of their creation, so
      // this count is answered after the writes queued before it.
      const asked = opening.result.transaction('entries', 'readwrite').objectStore('entries').count();
      await new Promise((resolve) => (asked.onsuccess = resolve));
      opening.result.close();
    });
    expect(await page.evaluate(() => JSON.stringify(localStorage))).not.toMatch(/huda|1000000073/);
    // A reload empties the memory of the page, so the values below must come from storage.
    await page.reload();
    await giveId(page, '1000000073');
    await proveIdentity(page);
    await expect(page.locator('#username')).toHaveValue('huda_73');
    await expect(page.locator('#email')).toHaveValue('huda@example.com');
  });

  test('is gone for the next person on the phone', async ({ page, bank }) => {
    // Without a reload the app keeps running, so the draft has to be dropped from memory as well
    // as from storage.
    await page.getByText('Cancel').click();
    await giveId(page, '1000000115');
    await proveIdentity(page);
    await expect(page.locator('#phone')).toHaveValue('51 234 5007');
    await expect(page.locator('#username')).toHaveValue('');
    await expect(page.locator('#email')).toHaveValue('');
    await chooseUser(page, 'noura_1');
    await choosePin(page);
    await expect(page.locator('app-user-created-view').getByText('noura_1')).toBeVisible();
    const [{ body }] = await bank.log('POST', '/auth/v2/online_account_opening');
    // The bank gets the number with 966 in front: 51 234 5007 on the page becomes 966512345007.
    expect(body).toMatchObject({ onlineAccountOpeningId: '1000000115', mobileNumber: '966512345007' });
  });
});

// The first id leads onto the road of a dormant account and is then given up. Anything remembered
// from it would send the second person the same way, and the first request would not be the
// opening of an account.
test('a new customer after a dormant one is a new customer', async ({ page, bank }) => {
  await openApp(page);
  await giveId(page, '1000000032');
  await expect(page.getByText('Your account is inactive')).toBeVisible();
  await page.getByText('Cancel').click();
  await giveId(page, '1000000073');
  await proveIdentity(page);
  await chooseUser(page, 'huda_73');
  await choosePin(page);
  await expect(page.locator('app-user-created-view')).toBeVisible();
  expect((await asked(bank))[0]).toBe('POST /auth/v2/online_account_opening');
});

test('a failed identity check is never reported as passed', async ({ page, bank }) => {
  const refuse = (status: number, message: string) =>
    bank.faults({ path: SESSION, status, body: { code: 'mwexception', message } });
  let isConfirmed = false;
  // Lets the page set a variable of the test. It has to be in place before `openApp`, as does the
  // script that calls it.
  await page.exposeFunction('tellConfirmed', () => (isConfirmed = true));
  await page.addInitScript(() => {
    // The success view goes by itself, so an assertion could miss a brief appearance. The observer
    // notices every one, from the start of the document.
    new MutationObserver(() => {
      if (document.querySelector('app-onboarding-success-view')) {
        (window as unknown as { tellConfirmed: () => void }).tellConfirmed();
      }
    }).observe(document, { childList: true, subtree: true });
  });
  await openApp(page);
  await giveId(page, '1000000073');

  // The first message is shown as the bank wrote it, while the second is a code that the app puts
  // into words.
  for (const [status, message, told] of [
    [500, 'Nafath does not answer.', 'Nafath does not answer.'],
    [400, 'ERROR_CIF_FOUND', 'You already bank with us.'],
  ] as const) {
    await refuse(status, message);
    await page.locator('#verifyIdentity').click();
    await expect(page.getByText(told)).toBeVisible();
  }
  await loseAnswers(page, SESSION);
  await page.locator('#verifyIdentity').click();
  await expect(page.locator('app-verify-identity').getByText("We couldn't reach the bank")).toBeVisible();
  await settle(page);
  expect(isConfirmed).toBe(false);
  // After a failed check the app must not even ask for the person's details.
  expect(await bank.log(undefined, /party_info|elm_info/)).toEqual([]);

  // The same observer must report a real success, otherwise the false above would prove nothing.
  await proveIdentity(page);
  expect(isConfirmed).toBe(true);
});

test('when the PIN could not be set, only the PIN is asked again', async ({ page, bank }) => {
  await openApp(page);
  await giveId(page, '1000000073');
  await proveIdentity(page);
  await chooseUser(page, 'huda_73');
  // Set after the user was sent, so that the failure falls between the two requests: the user
  // exists and the PIN does not.
  await bank.faults({
    path: '/auth/v1/createIvr',
    status: 500,
    body: { code: 'mwexception', message: 'No PIN today.' },
  });
  await choosePin(page);
  await expect(page.getByText('No PIN today.')).toBeVisible();
  await expect(page.getByText(/REF-/)).toBeVisible();
  await page.getByRole('button', { name: 'Go back' }).click();
  await seeDetails(page);
  // From the details this now goes straight to the PIN, without the form for the user.
  await next(page);
  await choosePin(page);
  await expect(page.locator('app-user-created-view').getByText('huda_73')).toBeVisible();
  // A second createUser would ask for a name that the first one has already taken.
  expect(await bank.log('POST', '/auth/v2/createUser')).toHaveLength(1);
});

test('mistakes are told where they are made, and the way back loses nothing', async ({ page, bank }) => {
  await openApp(page);
  await giveId(page, '1000000073');
  await proveIdentity(page);
  await fillIn(page, { email: 'huda@example.com', password: 'sunny77', confirmPassword: 'sunny77' });
  // The first name is well formed but refused, the second would change the address it is put into,
  // and the third is long but right.
  for (const [username, isRight] of [
    ['amal_01', false],
    ['a/../b?x', false],
    ['a'.repeat(20), true],
  ] as const) {
    await page.locator('#username').fill(username);
    await expect(page.locator('#next'), username).toBeEnabled({ enabled: isRight });
  }
  await settle(page); // until the last name has been checked
  // Only amal_01 and the twenty letters may have been asked about, so the malformed name was
  // turned down within the page.
  expect(await bank.log(undefined, /users\/(?!amal_01|a{20})/)).toEqual([]);
  await next(page);

  await fillIn(page, { newPinCodeText: '4711', reenterPinCodeText: '4712' });
  await expect(page.getByText("The PINs don't match.")).toBeVisible();
  await expect(page.locator('#next')).toBeDisabled();
  await page.getByRole('button', { name: 'Back' }).click();
  await expect(page.locator('#username')).toHaveValue('a'.repeat(20));
  await expect(page.locator('#next')).toBeEnabled();
});

test('somebody whom the bank may not have gets no further', async ({ page, bank }) => {
  await openApp(page);
  await giveId(page, '1000000107');
  await page.locator('#verifyIdentity').click();
  await seeDetails(page);
  // A lost answer must count neither as a yes nor as a no: the customer stays on the details and
  // can try again, and only the second answer refuses.
  await loseAnswers(page, '/public/v1/online_account_opening/blacklist');
  await next(page);
  await expect(page.getByText("We couldn't reach the bank")).toBeVisible();
  await next(page);
  await expect(page.getByText("We can't open an account for you in the app.")).toBeVisible();
  await expect(page.locator('app-onboarding-join-view')).toBeVisible();
  expect(await asked(bank)).toEqual([]);
});

test('the pages of onboarding can be used by everyone', async ({ page }) => {
  await openApp(page);
  await giveId(page, '1000000073');
  await audit(page);
  await page.locator('#verifyIdentity').click();
  await seeDetails(page);
  await audit(page);
  await next(page);
  await expect(page.locator('#confirmPassword')).toBeVisible();
  await audit(page);
  await page.getByText('What makes a password safe?').click();
  await audit(page);
  await page.getByText('Close').click();
  await chooseUser(page, 'huda_73');
  // Waits for the PIN page, or the audit could still examine the form before it.
  await expect(page.locator('#newPinCodeText')).toBeVisible();
  await audit(page);
});
