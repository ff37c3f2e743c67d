/*
 * Takes customers who forgot a username or password from the login page through the recovery and,
 * in part, back to a login. The helpers are the steps of that path and have to run in its order:
 * `forget`, `giveId`, `showCard`, then the code and, for a password, `chooseNewPassword`. They
 * press `next` but don't wait for the outcome, so a test can check a refusal or a lost answer in
 * between. `allowErrors` is given patterns for errors that a test provokes on purpose, and
 * settings of the bank are changed before the app is opened.
 */
import { allowErrors, expect, test } from './bank';
import { choose, heading, next } from './controls';
import { audit, enterCode, enterPassword, loseAnswers, openApp } from './steps';

type Page = import('@playwright/test').Page;

/**
 * The two labels are a type of their own, so a misspelt choice fails when the code is compiled and
 * not as a timeout in the browser.
 */
async function forget(page: Page, what: 'My username' | 'My password'): Promise<void> {
  await page.getByText('Forgot your login details?').click();
  await page.getByText(what).click();
  await next(page);
}

/**
 * The default ID belongs to amal_01, the username that the tests expect at the end.
 */
async function giveId(page: Page, id = '1000000016'): Promise<void> {
  await page.locator('#nationalID').fill(id);
  await next(page);
}

async function showCard(page: Page, pin = '1234'): Promise<void> {
  // `isVisible` answers at once, without waiting. On the first visit the card fields are absent
  // and the type of card is chosen; after a refused attempt they are still open, and the helper
  // just fills them again.
  if (!(await page.locator('#debitCardNumber').isVisible())) {
    await choose(page, page.locator('qui-dropdown-field'), 'Debit card');
  }
  await page.locator('#debitCardNumber').fill('4500000000000015');
  // Limited to the card fields, because `#password` is too common an id to search the whole page
  // for.
  await page.locator('app-card-fields #password').fill(pin);
  await next(page);
}

async function chooseNewPassword(page: Page, password = 'sunny77'): Promise<void> {
  await page.locator('#newPassword').fill(password);
  await page.locator('#confirmPassword').fill(password);
  await next(page);
}

test('a forgotten username: id, card, code, and it can be copied', async ({ page, bank }) => {
  await openApp(page);
  await forget(page, 'My username');
  await giveId(page);
  await showCard(page);
  await enterCode(page, '1234');
  await expect(heading(page, 'Your username is amal_01')).toBeVisible();
  await page.getByRole('button', { name: 'Copy the username' }).click();
  await expect(page.getByText('Username copied')).toBeVisible();
  await page.getByRole('button', { name: 'Go to login' }).click();

  // The login after it has its own code, checked in its own place.
  await enterPassword(page, 'amal_01');
  await enterCode(page, '1234');
  await expect(page).toHaveURL(/\/private\/dashboard\//);
  expect(await bank.log('PUT', '/auth/v1/forgotId/mfa')).toHaveLength(1);
  expect(await bank.log('PUT', '/auth/v2/login/mfa')).toHaveLength(1);
  // Both codes are requested at this address, one for the recovery and one for the login, but they
  // are checked at two different ones.
  expect(await bank.log('POST', '/auth/v1/login/mfa')).toHaveLength(2);
});

test('three wrong passwords lead to a new one, and past the locked page to the login', async ({ page }) => {
  await openApp(page);
  // The messages are listed in the order of the attempts. Waiting for each one keeps the next
  // password from being typed while the last is still being checked.
  for (const told of ['You have 2 more tries', 'You have 1 more try', 'locked this username']) {
    await enterPassword(page, 'amal_01', 'wrong99');
    await expect(page.getByText(told)).toBeVisible();
  }
  await expect(heading(page, 'Reset your password')).toBeVisible();
  // The name comes over from the failed login and can't be edited here.
  await expect(page.locator('#username')).toHaveValue('amal_01');
  await expect(page.locator('#username')).toBeDisabled();
  // Switching to Arabic and back happens in the middle of the flow, which must stay on the same
  // page and be able to go on afterwards.
  await page.getByText('العربية').click();
  await expect(page.getByText('أعد تعيين كلمة المرور')).toBeVisible();
  await page.getByText('English').click();

  await next(page);
  await expect(heading(page, 'Enter your ID number')).toBeVisible();
  await page.getByRole('button', { name: 'Back' }).click();
  await expect(heading(page, 'Reset your password')).toBeVisible();
  await next(page);
  await giveId(page);
  await showCard(page);
  await enterCode(page, '1234');
  await chooseNewPassword(page);
  await expect(heading(page, 'Your new password is set')).toBeVisible();
  await page.getByRole('button', { name: 'Go to login' }).click();
  // The way out of the recovery must skip the page about the locked username, although the
  // customer came through it.
  await expect(heading(page, 'Welcome back')).toBeVisible();

  // Logging in with the new password shows that the reset has lifted the lock as well.
  await enterPassword(page, 'amal_01', 'sunny77');
  await enterCode(page, '1234');
  await expect(page).toHaveURL(/\/private\/dashboard\//);
});

test('a card and its PIN never travel in clear text', async ({ page }) => {
  allowErrors(/validate: 400/);
  const bodies: string[] = [];
  // Attached before the app opens so that no early request is missed. `postData` is null for a
  // request without a body, hence the empty string.
  page.on('request', (request) => bodies.push(request.postData() ?? ''));
  await openApp(page);
  await forget(page, 'My password');
  await giveId(page);
  await showCard(page, '9999');
  await expect(page.getByText('The card number or PIN is incorrect.')).toBeVisible();
  await expect(page.locator('#debitCardNumber')).toHaveValue('4500 0000 0000 0015');
  // The same fields are filled again, this time with the right PIN. The card type isn't chosen
  // twice.
  await showCard(page);
  await enterCode(page, '1234');
  await chooseNewPassword(page);
  await expect(heading(page, 'Your new password is set')).toBeVisible();
  // The PIN is searched for with its quotes, since 9999 could turn up by chance inside a longer
  // value. Comparing with an empty list makes a failure print the bodies concerned.
  expect(bodies.filter((body) => /4500000000000015|"9999"|sunny77/.test(body))).toEqual([]);
  // Shows that a request with card fields was among the collected bodies, so the empty list above
  // isn't empty for want of requests. The credit card field is null because a debit card was used.
  expect(bodies.some((body) => body.includes('"creditCardNumber":null'))).toBe(true);
});

test('without a key of the bank a card and its PIN are not sent', async ({ page, bank }) => {
  allowErrors(/send this securely/);
  await bank.settings({ application: { publicKey: null } });
  await openApp(page);
  await forget(page, 'My password');
  await giveId(page);
  await showCard(page);
  // The log is read after the page has reported the problem. Read earlier, it would be empty
  // whether or not the card was about to be sent.
  await expect(page.locator('.qui-notification')).toBeVisible();
  expect(await bank.log('POST', '/auth/v1/resetPassword/validate')).toEqual([]);
});

test('a username that looks like markup is shown as it is', async ({ page }) => {
  const userId = '<a href="//x.example"><b>amal</b></a>';
  // The answer to the code is made up here and doesn't come from the bank. The code itself is
  // requested at another address, which this pattern leaves alone.
  await page.route('**/forgotId/mfa', (route) => route.fulfill({ json: { userId } }));
  await openApp(page);
  await forget(page, 'My username');
  await giveId(page);
  await showCard(page);
  await enterCode(page, '1234');
  // If the name were rendered as markup, the heading would read just "amal" and this search would
  // find nothing.
  await expect(heading(page, userId)).toBeVisible();
});

test('an unknown id is marked until it is corrected, a dormant one leads to its own page', async ({ page }) => {
  await openApp(page);
  await forget(page, 'My password');
  await giveId(page, '1000000073');
  const unknown = page.getByText("We couldn't find a username for this ID.");
  await expect(unknown).toBeVisible();
  // The shorter number isn't a complete ID, so the message has to go on editing and not on a
  // successful check.
  await page.locator('app-page input').first().fill('10000000');
  await expect(unknown).toHaveCount(0);
  await giveId(page, '1000000032');
  await expect(heading(page, 'Your account is inactive')).toBeVisible();
  await page.getByText('Cancel').click();
  await expect(heading(page, 'Welcome back')).toBeVisible();
});

test('somebody else after a recovery that was given up gets a code of their own', async ({ page, bank }) => {
  await openApp(page);
  await forget(page, 'My password');
  await giveId(page);
  await showCard(page);
  // The code entry takes the focus once it is ready, and the first code has been asked for by
  // then.
  await expect(page.locator('app-otp-component input').first()).toBeFocused();
  // Leaving takes three steps in this order: cancel the code, confirm with Stop, then cancel the
  // recovery itself. The locators name their containers because "Cancel" occurs in more than one
  // place.
  await page.locator('app-otp-component').getByText('Cancel').click();
  await page.locator('qui-modal').getByRole('button', { name: 'Stop' }).click();
  await page.locator('qui-mobile-header').getByText('Cancel').click();
  await expect(heading(page, 'Welcome back')).toBeVisible();
  await page.getByText('Forgot your login details?').click();
  await expect(page.locator('#next')).toBeDisabled(); // nothing is chosen any more
  await page.getByText('My username').click();
  await next(page);
  await expect(page.locator('#nationalID')).toHaveValue('');
  await giveId(page);
  await showCard(page);
  await enterCode(page, '1234');
  await expect(heading(page, 'Your username is amal_01')).toBeVisible();
  // One request for the recovery that was given up and one for the new one, so the second person
  // didn't get to use the first code.
  expect(await bank.log('POST', '/auth/v1/login/mfa')).toHaveLength(2);
});

test('lost answers keep everything that was typed', async ({ page }) => {
  await openApp(page);
  await forget(page, 'My password');
  await loseAnswers(page, '/public/v1/resetPassword/id');
  await giveId(page);
  await expect(page.getByText("We couldn't reach the bank")).toBeVisible();
  // Pressing `next` without filling in anything shows that the ID is still in the form. The card
  // and the new password are repeated below in the same way.
  await next(page);
  await loseAnswers(page, '/auth/v1/resetPassword/validate');
  await showCard(page);
  await expect(page.getByText("We couldn't reach the bank")).toBeVisible();
  await next(page);
  await enterCode(page, '1234');
  // Set up just before the password is sent, when the earlier steps have already succeeded.
  await loseAnswers(page, '/auth/v1/resetPassword/commit');
  await chooseNewPassword(page);
  await expect(page.getByText("We couldn't reach the bank")).toBeVisible();
  await next(page);
  await expect(heading(page, 'Your new password is set')).toBeVisible();
});

test('an attempt that the bank has forgotten says so, and the next one works', async ({ page, context }) => {
  allowErrors(/validate: 401/);
  await openApp(page);
  await forget(page, 'My username');
  await giveId(page);
  // The ID must have been accepted before the cookies go. Cleared sooner, they would break that
  // request and not the check of the card, which is the one meant to fail with 401.
  await expect(heading(page, "Let's make sure it's you")).toBeVisible();
  await context.clearCookies();
  await showCard(page);
  await expect(page.getByText('please start again.')).toBeVisible();
  await page.getByRole('button', { name: 'Back' }).click();
  await expect(page.locator('#nationalID')).toHaveValue('1000000016');
  // Sending the kept ID again begins a new attempt, after which the card and the code are
  // accepted.
  await next(page);
  await showCard(page);
  await enterCode(page, '1234');
  await expect(heading(page, 'Your username is amal_01')).toBeVisible();
});

test('a failed check of the id shows its number and whom to call', async ({ page, bank }) => {
  const calls: string[] = [];
  // Gives the page a function that runs in the test, so the addresses gathered in the browser end
  // up in this array.
  await page.exposeFunction('call', (address: string) => calls.push(address));
  await openApp(page);
  await page.evaluate(() => {
    // Keeps the browser from acting on the phone link and records its target instead. The change
    // lives in the loaded document, so it is made after the app opens and would be lost on a
    // reload.
    HTMLAnchorElement.prototype.click = function () {
      (window as any).call(this.href);
    };
  });
  await forget(page, 'My password');
  await bank.faults({ path: '/public/v1/resetPassword/id', status: 500 });
  await giveId(page);
  await expect(heading(page, "We couldn't complete this")).toBeVisible();
  await expect(page.getByText(/REF-/)).toBeVisible();
  await page.getByRole('button', { name: 'Contact customer care' }).click();
  await page.getByRole('button', { name: 'Call 800-124-1000' }).click();
  await expect(page.getByText("We're here to help")).toHaveCount(0);
  // The call from the page reaches the test with a delay, so the list is polled. The label
  // 800-124-1000 becomes an address without its dashes.
  await expect.poll(() => calls).toEqual(['tel:8001241000']);
  await page.getByRole('button', { name: 'Go back' }).click();
  await expect(page.locator('#nationalID')).toHaveValue('1000000016');
});

test('a remembered customer goes from the forgotten password straight to the id, and back', async ({ page }) => {
  await openApp(page, { storage: { username: 'amal_01', fullName: 'AMAL NASSER SALEM' } });
  await page.getByText('Forgot your password?').click();
  await page.locator('#nationalID').fill('1000000016');
  await page.locator('.qui-hub .qui-button--primary').click();
  await expect(heading(page, 'Enter your ID number')).toBeVisible();
  // The ID was typed into the sheet and has to be carried over to the page. The component's name
  // tells the page's field from the one in the sheet, which has the same id.
  await expect(page.locator('app-forgot-credentials-iqama-view #nationalID')).toHaveValue('1000000016');
  await page.getByRole('button', { name: 'Back' }).click();
  // The name is stored in capitals and greeted in ordinary spelling.
  await expect(heading(page, 'Welcome back, Amal Nasser Salem')).toBeVisible();
});

test('whoever is in a hurry logs in with a card instead', async ({ page }) => {
  await openApp(page);
  await page.getByText('Forgot your login details?').click();
  await page.getByRole('button', { name: 'Log in with your card' }).click();
  await expect(heading(page, 'Log in with your card')).toBeVisible();
});

test('without the login by card every card still proves who the customer is', async ({ page, bank }) => {
  await bank.settings({ application: { softLoginGlobalMobile: false } });
  await openApp(page);
  await forget(page, 'My password');
  await giveId(page);
  await page.locator('qui-dropdown-field').click();
  // A list of texts must match in number and order, so a third kind of card would fail here.
  await expect(page.getByRole('option')).toHaveText(['Debit card', 'Credit card']);
  // Closes the list of cards, which would otherwise lie over the Back button.
  await page.keyboard.press('Escape');
  await page.getByRole('button', { name: 'Back' }).click();
  await page.getByRole('button', { name: 'Back' }).click();
  await expect(heading(page, 'What did you forget?')).toBeVisible();
  // Checked once the heading is there, since an absent text is also what a page in the middle of
  // loading shows.
  await expect(page.getByText('Log in with your card')).toHaveCount(0);
});

test('the pages of a recovery can be used by everyone', async ({ page }) => {
  await openApp(page);
  await page.getByText('Forgot your login details?').click();
  await expect(heading(page, 'What did you forget?')).toBeVisible();
  await audit(page);
  await page.getByText('My password').click();
  await next(page);
  await giveId(page);
  await expect(heading(page, "Let's make sure it's you")).toBeVisible();
  // The heading is awaited before the audit so that the new page is examined and not the one being
  // left.
  await audit(page);
});
