/*
 * Drives the login pages in a browser and checks what the customer sees as well as which requests
 * the bank logged. Most tests begin with openApp, which can be given the storage of a remembered
 * customer, and go on through enterPassword and, where a code is asked for, enterCode. A finished
 * login is recognised by a URL under /private/dashboard/. Trouble comes from bank.faults,
 * loseAnswers or a page route, and has to be arranged before the step that is meant to run into
 * it.
 */
import type { Page } from '@playwright/test';

import { allowErrors, expect, test } from './bank';
import { choose, languages } from './controls';
import { scriptWith } from './scripts';
import { audit, enterCode, enterPassword, logIn, loseAnswers, openApp } from './steps';

/**
 * Storage for openApp that makes the phone remember somebody. Only the username varies: the full
 * name and the finger token stay the same whichever name is passed, so a greeting in these tests
 * doesn't tell one username from another. The name is in capitals on purpose, since a later test
 * expects the heading to show it in title case.
 */
const remembered = (username: string) => ({
  username,
  fullName: 'FARIS ZIAD AMIN',
  currentDeviceBiometric: true,
  fingerToken: 'finger-of-amal',
});

// The language is part of the title because Playwright refuses two tests with the same title in
// one file.
for (const language of languages) {
  test(`a customer logs in with password and code (${language})`, async ({ page, bank }) => {
    await logIn(page, { language, code: '1234' });
    const asked = (await bank.log()).map(({ method, path }) => `${method} ${path}`);
    // The order matters here as much as the requests. After the calls ending in /applications are
    // dropped, slice(1, 7) skips the first remaining request and keeps the next six, so the token
    // comes first, then the code is asked for and checked, and only then is private data read.
    // Requests after the sixth are not compared.
    expect(asked.filter((request) => !request.endsWith('/applications')).slice(1, 7)).toEqual([
      'POST /public/v1/oauth/token',
      'POST /auth/v1/login/mfa',
      'PUT /auth/v2/login/mfa',
      'GET /private/v1/users',
      'GET /auth/v1/is_dormant',
      'GET /private/v1/online_account_opening/check_tundra_step',
    ]);
  });
}

test('a customer who needs no code is in at once', async ({ page, bank }) => {
  // The blanks around the name belong to the test: the login has to succeed in spite of them.
  await logIn(page, { username: ' basim02 ', code: null });
  // This POST is the request that has a code sent, so an empty log shows that the step was skipped
  // and not merely hidden.
  expect(await bank.log('POST', '/auth/v1/login/mfa')).toHaveLength(0);
});

// Two wrong passwords go in on the page for a remembered customer and the third on the page with a
// username field. The lock appears only if both pages add to one count: 2 left, 1 left, locked.
test('both login pages count the same tries, and the third wrong one leads to a new password', async ({ page }) => {
  await openApp(page, { storage: remembered('amal_01') });
  const logInWith = async (password: string) => {
    await page.locator('#password').fill(password);
    // Without exact, Playwright matches part of a name, and "Log in with fingerprint or face"
    // would fit too. Two matches make the click fail.
    await page.getByRole('button', { name: 'Log in', exact: true }).click();
  };
  const problem = page.locator('app-bank-problem');
  await logInWith('wrong99');
  await expect(problem).toHaveText('The username or password is incorrect. You have 2 more tries.');
  await logInWith('wrong99');
  await expect(problem).toContainText('You have 1 more try.');
  // The count belongs in the problem line of the form; a notification as well would say the same
  // thing twice.
  await expect(page.locator('qui-notification')).toHaveCount(0);
  await page.getByText('Not you?').click();
  await enterPassword(page, 'amal_01', 'wrong99');
  await expect(page.getByText("we've locked this username")).toBeVisible();
  await page.getByRole('button', { name: 'Back' }).click();

  // No password is passed this time, so enterPassword uses its default, the one that logs
  // customers in elsewhere. Even that doesn't get past the lock.
  await enterPassword(page, 'amal_01');
  await expect(page.getByText('Too many wrong tries. Choose a new password to continue.')).toBeVisible();
});

test('a user name that was locked elsewhere has no tries left here', async ({ page, request }) => {
  await openApp(page);
  const data = { grant_type: 'password', type: 'FULL', username: 'amal_01', password: 'wrong99' };
  // These three tries go straight to the bank, so the page hasn't counted any of them. Its own
  // first attempt must therefore learn of the lock from the bank's answer.
  for (let tries = 0; tries < 3; tries++) await request.post('/api/public/v1/oauth/token', { data });
  await enterPassword(page, 'amal_01');
  await expect(page.getByText('Too many wrong tries. Choose a new password to continue.')).toBeVisible();
});

test('a finger that the bank no longer knows is no wrong password', async ({ page }) => {
  // The later property wins in a spread, so this replaces the token from remembered and keeps the
  // rest.
  await openApp(page, { storage: { ...remembered('amal_01'), fingerToken: 'of an older phone' } });
  await page.getByRole('button', { name: 'Log in with fingerprint or face' }).click();
  // A string in toHaveText has to match the whole text, so a count of tries after this sentence
  // would fail the test.
  await expect(page.locator('app-bank-problem')).toHaveText('Please log in with your password.');
});

test('a wrong password says how many tries are left, and appears nowhere', async ({ page, bank }) => {
  const lines: string[] = [];
  // Listening starts before the app opens, so messages written while it loads are searched for the
  // password too.
  page.on('console', (message) => lines.push(message.text()));
  await openApp(page);
  for (const line of ['You have 2 more tries', 'You have 1 more try']) {
    await enterPassword(page, 'amal_01', 'wrong99');
    await expect(page.getByText(line)).toBeVisible();
  }
  // The count is kept per username: after amal_01 is down to 1, basim02 starts again with 2 left.
  await enterPassword(page, 'basim02', 'wrong99');
  await expect(page.getByText('You have 2 more tries')).toBeVisible();
  expect(lines.join()).not.toContain('wrong99');
  // One request for each wrong password, so the app repeated none of them on its own.
  expect(await bank.log('POST', '/public/v1/oauth/token')).toHaveLength(3);
});

test('without a connection nothing counts as a wrong password, and the next try works', async ({ page }) => {
  await openApp(page);
  // One answer is lost here, since the same call goes through at the next attempt. A test further
  // down passes 3 to lose more.
  await loseAnswers(page, '/public/v1/oauth/token');
  await enterPassword(page, 'basim02');
  await expect(page.getByText("We couldn't reach the bank")).toBeVisible();
  await enterPassword(page, 'basim02');
  await expect(page).toHaveURL(/\/private\/dashboard\//);
});

test('wrong codes can be corrected, the third one ends the login', async ({ page, bank }) => {
  await openApp(page);
  await enterPassword(page, 'amal_01');
  await enterCode(page, '9999');
  await expect(page.getByText('You have 2 more tries.')).toBeVisible();
  await enterCode(page, '9998');
  await expect(page.getByText('You have 1 more try.')).toBeVisible();
  await enterCode(page, '9997');
  await expect(page.getByText('please start again.')).toBeVisible();
  // The third wrong code closes the code entry itself, so the customer is back at the password and
  // can't try a fourth code against the same login.
  await expect(page.locator('app-otp-component')).toHaveCount(0);
  await enterPassword(page, 'amal_01');
  await enterCode(page, '1234');
  await expect(page).toHaveURL(/\/private\/dashboard\//);
  // Two logins, two codes sent. The three wrong entries in between must not have requested a new
  // one.
  expect(await bank.log('POST', '/auth/v1/login/mfa')).toHaveLength(2);
});

test('a code that could not be checked is no wrong code', async ({ page }) => {
  await openApp(page);
  await enterPassword(page, 'amal_01');
  // This path checks a code, while /auth/v1/login/mfa sends one. Losing its answer says nothing
  // about whether the code was right, so the same code must remain usable and no wrong try may be
  // reported.
  await loseAnswers(page, '/auth/v2/login/mfa');
  await enterCode(page, '1234');
  await expect(page.getByText('Please enter the code again.')).toBeVisible();
  await expect(page.getByText("That code isn't right")).toBeHidden();
  await enterCode(page, '1234');
  await expect(page).toHaveURL(/\/private\/dashboard\//);
});

test('a code that was used up without an answer can be replaced at once', async ({ page, bank }) => {
  await openApp(page);
  await enterPassword(page, 'amal_01');
  // With after set, the bank deals with the request before the error goes out. The code is then
  // spent although the app saw a failure, which is why entering it again below doesn't finish the
  // login and a new one is needed.
  await bank.faults({ path: '/auth/v2/login/mfa', status: 500, after: true });
  await enterCode(page, '1234');
  await expect(page.getByText('Please enter the code again.')).toBeVisible();
  await enterCode(page, '1234');
  await page.getByText('Send a new code').click();
  await enterCode(page, '1234');
  await expect(page).toHaveURL(/\/private\/dashboard\//);
});

test('a code that was not sent can be asked for again', async ({ page, bank }) => {
  await openApp(page);
  // The fault must be in place before the password is entered, because the request for a code
  // follows without another tap.
  await bank.faults({ path: '/auth/v1/login/mfa', status: 500 });
  await enterPassword(page, 'amal_01');
  await expect(page.getByText("We couldn't send you a code")).toBeVisible();
  // The sheet must not claim that a code is on its way when sending it failed.
  await expect(page.getByText('We sent a 4-digit code')).toBeHidden();
  await page.getByText('Send a new code').click();
  await enterCode(page, '1234');
  await expect(page).toHaveURL(/\/private\/dashboard\//);
});

test('whoever gives up before the code leaves nothing to the next customer', async ({ page, bank }) => {
  await openApp(page);
  await enterPassword(page, 'amal_01');
  await page.locator('app-otp-component').getByText('Cancel').click();
  await page.locator('qui-modal').getByRole('button', { name: 'Stop' }).click();
  // Giving up has to clear the password too, or the next person at this screen could log in with
  // it.
  await expect(page.locator('#password')).toHaveValue('');
  await enterPassword(page, 'faris05');
  await expect(page.getByText('555')).toBeVisible();
  await enterCode(page, '1234');
  await expect(page).toHaveURL(/\/private\/dashboard\//);
  expect(await bank.log('POST', '/auth/v1/login/mfa')).toHaveLength(2);
  // The first entry is the login that was given up, so it is skipped. The second must carry no
  // authorization header, otherwise the token of the first customer would travel with the login of
  // the next.
  const [, second] = await bank.log('POST', '/public/v1/oauth/token');
  expect(second?.headers).not.toHaveProperty('authorization');
  expect(second?.body).toMatchObject({ uuid: expect.any(String) });
});

test('"back" asks before it gives up a code', async ({ page }) => {
  await openApp(page);
  await enterPassword(page, 'amal_01');
  // Focus in the first field shows that the code entry is open. Going back any earlier could leave
  // the login page instead of raising the question.
  await expect(page.locator('app-otp-component input').first()).toBeFocused();
  await page.goBack();
  await page.getByRole('button', { name: 'Enter the code' }).click();
  await enterCode(page, '1234');
  await expect(page).toHaveURL(/\/private\/dashboard\//);
});

// Both requests come after the bank has issued a token but before the dashboard opens. A failure
// there leaves a login half done, and the app has to drop it so that the next attempt starts from
// the beginning.
for (const step of ['/private/v1/users', '/private/v1/online_account_opening/check_tundra_step'])
  test(`without an answer from ${step} the login begins again, and then leads to one dashboard`, async ({
    page,
    bank,
  }) => {
    const failures: string[] = [];
    // Collects exceptions that nothing in the page caught. Registered before the app opens, it
    // covers the failed attempt and the good one.
    page.on('pageerror', ({ message }) => failures.push(message));
    await openApp(page);
    await bank.faults({ path: step, status: 500 });
    await enterPassword(page, 'basim02');
    // The one thing to read: no session had begun that could have ended.
    await expect(page.locator('.qui-notification')).toHaveText([
      "The bank can't respond right now. Please try again later.",
    ]);
    // The button must be usable again after the failure; left disabled, it would leave the
    // customer with no way to retry except a reload.
    await expect(page.locator('app-login .qui-button--primary')).not.toHaveAttribute('aria-disabled');
    await enterPassword(page, 'basim02');
    await expect(page).toHaveURL(/\/private\/dashboard\//);
    expect(failures).toEqual([]);
  });

test('a customer whose roles open nothing in this app is told so, and is not logged in', async ({ page, bank }) => {
  await openApp(page);
  // Here the fault stands in for a normal answer: status 200, but with a role that opens nothing.
  // It is used up by one request, so the second login gets the real user and reaches the
  // dashboard.
  await bank.faults({ path: '/private/v1/users', status: 200, body: { userName: 'basim02', roles: 'FUNC_BRANCH' } });
  await enterPassword(page, 'basim02');
  await expect(page.getByText("This username can't use the app.")).toBeVisible();
  await enterPassword(page, 'basim02');
  await expect(page).toHaveURL(/\/private\/dashboard\//);
  const [, second] = await bank.log('POST', '/public/v1/oauth/token');
  expect(second?.headers).not.toHaveProperty('authorization');
});

test('a customer of the other app is sent there, without a login that stays open', async ({ page, bank }) => {
  await openApp(page);
  await enterPassword(page, 'eyad_04');
  await enterCode(page, '1234');
  await expect(page.getByRole('button', { name: 'Go to login' })).toBeVisible();
  // The page with the button explains enough, and an error on top of it would suggest that
  // something had failed.
  await expect(page.locator('.qui-notification')).toHaveCount(0);
  await page.getByRole('button', { name: 'Go to login' }).click();
  await enterPassword(page, 'basim02');
  await expect(page).toHaveURL(/\/private\/dashboard\//);
  // The second token request belongs to basim02. An authorization header on it would mean that the
  // login of eyad_04 had stayed open.
  const [, second] = await bank.log('POST', '/public/v1/oauth/token');
  expect(second?.headers).not.toHaveProperty('authorization');
});

test('a dormant customer gets to the page that wakes the accounts, and no further', async ({ page, bank }) => {
  await openApp(page);
  await enterPassword(page, 'dana_03');
  await enterCode(page, '1234');
  await expect(page).toHaveURL(/\/public\/inactiveAccount\//);
  await expect(page.locator('.qui-notification')).toHaveCount(0);
  // Passing undefined as the method matches requests of any kind. The array must have exactly one
  // entry, so a dormant customer may read the user and nothing else under /private.
  expect(await bank.log(undefined, /^\/private/)).toEqual([expect.objectContaining({ path: '/private/v1/users' })]);
});

test('a remembered customer accepts new terms with a code of the token app', async ({ page }) => {
  await openApp(page, { storage: remembered('faris05') });
  await expect(page.getByRole('heading', { name: 'Welcome back, Faris Ziad Amin' })).toBeVisible();
  // A remembered customer has no username field to fill in, so the password goes in directly
  // instead of through enterPassword.
  await page.locator('#password').fill('abc123');
  await page.getByRole('button', { name: 'Log in', exact: true }).click();
  await page.getByText('Use the token app instead').click();
  // The token app gives six digits where the code that the bank sends has four, so the entry has
  // to adapt after the switch.
  await enterCode(page, '123456');
  await expect(page.getByRole('heading', { name: 'Our terms have changed' })).toBeVisible();
  await page.getByText('I accept the terms').click();
  await page.getByRole('button', { name: 'Continue' }).click();
  await expect(page).toHaveURL(/\/private\/dashboard\//);
});

test('a remembered customer who was away for long gets to the page that wakes the accounts', async ({ page, bank }) => {
  await openApp(page, { storage: remembered('dana_03') });
  await page.locator('#password').fill('abc123');
  await page.getByRole('button', { name: 'Log in', exact: true }).click();
  await enterCode(page, '1234');
  await expect(page.getByRole('heading', { name: 'Your account is inactive' })).toBeVisible();
  // The same limit as for a dormant customer on the full login page: the user is read and no other
  // private request follows.
  expect((await bank.log(undefined, /^\/private/)).map(({ path }) => path)).toEqual(['/private/v1/users']);
});

test('the password of a remembered customer waits for no slow secure storage', async ({ page }) => {
  // A handler that neither answers nor aborts keeps the request pending. It has to be set before
  // openApp, or the script could have loaded already.
  await page.route(scriptWith('orla-vault').address, () => undefined); // it never responds
  await openApp(page, { storage: remembered('amal_01') });
  await page.locator('#password').fill('abc123');
  await page.getByRole('button', { name: 'Log in', exact: true }).click();
  // Getting as far as the code is the result itself: the password was sent while the storage
  // script was still outstanding.
  await enterCode(page, '1234');
});

test('a finger logs in where the phone is registered', async ({ page, bank }) => {
  await openApp(page, { storage: remembered('amal_01') });
  await page.getByRole('button', { name: 'Log in with fingerprint or face' }).click();
  await enterCode(page, '1234');
  await expect(page).toHaveURL(/\/private\/dashboard\//);
  const [{ body }] = await bank.log('POST', '/public/v1/oauth/token');
  // The password is sent empty and the type tells the bank to check the token instead.
  // toMatchObject ignores further fields in the body.
  expect(body).toMatchObject({ username: 'amal_01', password: '', fingerToken: 'finger-of-amal', type: 'FINGERPRINT' });
  // An older app kept the token readable; now only the phone's secure storage may hold it.
  expect(await page.evaluate(() => JSON.stringify({ ...localStorage, ...sessionStorage }))).not.toContain('of-amal');
});

test('a phone that remembers a finger but no name shows the whole login', async ({ page }) => {
  // The biometric setting without a username is not enough for the short login page, which would
  // have nobody to greet and no name to send.
  await openApp(page, { storage: { currentDeviceBiometric: true } });
  await page.locator('#username').fill('basim02');
  await page.locator('#password').fill('abc123');
  await page.keyboard.press('Enter');
  await expect(page).toHaveURL(/\/private\/dashboard\//);
});

test('"Not you?" forgets the customer', async ({ page }) => {
  await openApp(page, { storage: remembered('amal_01') });
  await page.getByText('Not you?').click();
  await expect(page.locator('#username')).toBeVisible();
  // The reload shows that the customer is gone from storage as well, and not just from the page on
  // display.
  await page.reload();
  await expect(page.locator('#username')).toBeVisible();
});

test('the next customer whom the phone remembers gets no token of the one before', async ({ page }) => {
  await openApp(page, { storage: remembered('amal_01') });
  // Seeing the button for the first customer gives its absence at the end a meaning.
  await expect(page.getByRole('button', { name: /fingerprint or face/ })).toBeVisible();
  await page.getByText('Not you?').click();
  // Leaving for another page and coming back makes the login read the storage again without a
  // reload. Whatever the app holds in memory survives, and that is where the token of the first
  // customer could linger.
  await page.getByText('Forgot your login details?').click();
  await page.evaluate(() => {
    // Stored values are JSON, hence the double quotes inside the single ones.
    localStorage.setItem('orla/username', '"basim02"');
    localStorage.setItem('orla/fullName', '"BASIM"');
  });
  await page.getByRole('button', { name: 'Back' }).click();
  await expect(page.getByRole('heading', { name: 'Welcome back, Basim' })).toBeVisible();
  await expect(page.getByRole('button', { name: /fingerprint or face/ })).toHaveCount(0);
});

test.describe('a customer who gets no further than the new terms', () => {
  const loginPage = (page: Page) => page.locator('app-auth-return-login-view');

  // Stops with the terms accepted but Continue not yet tapped. The customer already holds a login
  // at that point, and each test can arrange its own trouble before going on.
  async function reachTerms(page: Page): Promise<void> {
    await openApp(page, { storage: remembered('faris05') });
    await expect(loginPage(page)).toContainText('Faris');
    await page.locator('#password').fill('abc123');
    await page.getByRole('button', { name: 'Log in', exact: true }).click();
    await enterCode(page, '1234');
    await page.getByText('I accept the terms').click();
  }

  test('is logged out when the connection was lost there', async ({ page, bank, context }) => {
    await reachTerms(page);
    // Requests still under way would fail as well once the connection is cut, and the test is
    // about the one that Continue starts.
    await page.waitForLoadState('networkidle');
    await context.setOffline(true);
    await page.getByRole('button', { name: 'Continue' }).click();
    await expect(page.locator('app-no-network-view')).toBeVisible();
    await context.setOffline(false);
    await expect(loginPage(page)).toBeVisible();
    // Exactly one logout reaches the bank, and it can only do so after the connection is back.
    expect(await bank.log('GET', '/public/logout')).toHaveLength(1);
  });

  test('is logged out when the dashboard cannot be fetched', async ({ page, bank }) => {
    allowErrors(/dynamically imported module|chunk-|try again/i);
    // Finds the script that holds the dashboard by a piece of its content and aborts it. The route
    // is set before reachTerms opens the app, so an early fetch of the script would fail too.
    await page.route(scriptWith('[["app-dashboard-view"]]').address, (route) => route.abort());
    await reachTerms(page);
    await page.getByRole('button', { name: 'Continue' }).click();
    await expect(loginPage(page)).toBeVisible();
    expect(await bank.log('GET', '/public/logout')).toHaveLength(1);
  });

  test('finds the login when the time has run out', async ({ page }) => {
    // The clock must be replaced before the app opens, or timers that the page has already started
    // would keep running on real time.
    await page.clock.install();
    await reachTerms(page);
    // Jumps ten minutes and one second ahead, without waiting for them.
    await page.clock.fastForward('10:01');
    await expect(loginPage(page)).toBeVisible();
  });
});

test.describe('with a card', () => {
  // The way to the card login starts from a remembered customer. Since this runs before each test
  // of the group, they begin on the card form with the number filled in and only the PIN left.
  test.beforeEach(async ({ page }) => {
    await openApp(page, { storage: remembered('amal_01') });
    await page.getByText('Forgot your password?').click();
    await page.getByText('Log in with your card').click();
    await choose(page, page.locator('qui-dropdown-field'), 'Debit card');
    await page.locator('#debitCardNumber').fill('4500000000000015');
  });

  const enterPin = async (page: Page, pin: string) => {
    await page.locator('#password').fill(pin);
    await page.locator('#toLogin').click();
  };

  test('the PIN and a code log in', async ({ page, bank }) => {
    await enterPin(page, '1234');
    await enterCode(page, '1234');
    await expect(page).toHaveURL(/\/private\/dashboard\//);
    const [{ body }] = await bank.log('POST', '/public/v1/oauth/token');
    // A debit card was chosen, so its number goes out as atmCardNumber and the field for credit
    // cards is null.
    expect(body).toMatchObject({ type: 'ATM', atmCardNumber: '4500000000000015', creditCardNumber: null });
  });

  test('three wrong PINs end at the login, not in the private area', async ({ page, bank }) => {
    // Two wrong PINs leave 2 and then 1; the third, after the loop, ends the attempt.
    for (const left of [2, 1]) {
      await enterPin(page, '9999');
      await expect(page.getByText(`Tries left: ${left}.`)).toBeVisible();
    }
    await enterPin(page, '9999');
    await page.getByRole('button', { name: 'Go to login' }).click();
    await expect(page.getByRole('heading', { name: 'Welcome back' })).toBeVisible();
    expect(await bank.log(undefined, /^\/private/)).toHaveLength(0);
  });

  test('whatever the bank refuses is a try, and the PIN has to be entered again', async ({ page, bank }) => {
    const path = '/public/v1/oauth/token';
    const refusals = [
      { path, status: 401, body: { code: 'invalid_grant', message: 'Check your card.' } },
      { path, status: 403, body: { code: 'CARD_NOT_ACTIVE', message: 'This card is not active.' } },
    ];
    // The refusals are used in the order given, one per attempt. The PIN itself is right, so what
    // the customer sees comes from these answers alone.
    await bank.faults(...refusals);
    for (const [index, { body }] of refusals.entries()) {
      await enterPin(page, '1234');
      // The message and the count are separate elements whose texts join without a blank: "Check
      // your card.Tries left: 2." for index 0, "This card is not active.Tries left: 1." for index
      // 1.
      await expect(page.locator('.qui-notification')).toContainText([`${body.message}Tries left: ${2 - index}.`]);
      await expect(page.locator('#password')).toHaveValue('');
      await expect(page.locator('app-bank-problem')).toBeEmpty();
    }
    // A third refusal uses up the last try, although its code differs from that of a wrong PIN.
    await bank.faults(refusals[1]!);
    await enterPin(page, '1234');
    await expect(page.getByText('Too many wrong tries')).toBeVisible();
  });

  test('a lost connection and a bank that is down are no wrong PINs', async ({ page, bank }) => {
    // Three lost answers are as many as would end the login if they were counted as wrong PINs.
    await loseAnswers(page, '/public/v1/oauth/token', 3);
    for (let attempt = 0; attempt < 3; attempt++) {
      await enterPin(page, '1234');
      await expect(page.getByText("We couldn't reach the bank")).toBeVisible();
    }
    await expect(page.locator('qui-notification')).toHaveCount(0);
    await bank.faults({ path: '/public/v1/oauth/token', times: 1, status: 503 });
    await enterPin(page, '1234');
    await expect(page.getByText("The bank can't respond right now. Please try again later.")).toBeVisible();
    await expect(page.getByText('Tries left')).toHaveCount(0);
    // The login still works after four failed attempts, so none of them was counted.
    await enterPin(page, '1234');
    await enterCode(page, '1234');
    await expect(page).toHaveURL(/\/private\/dashboard\//);
  });
});

for (const [id, heading] of [
  ['1000000016', 'You already have a username'],
  ['1000000065', 'All you need is a username'],
]) {
  test(`the id ${id} leads to "${heading}"`, async ({ page }) => {
    await openApp(page);
    await page.getByRole('button', { name: "I'm new here" }).click();
    await page.locator('#nationalID').fill(id);
    await page.getByRole('button', { name: 'Next' }).click();
    await expect(page.getByText(heading)).toBeVisible();
  });
}

test('somebody new is not called a customer while the app opens no accounts', async ({ page, bank }) => {
  // Set before the app opens, so that it starts with the opening of accounts already switched off.
  await bank.settings({ application: { showOpeningAccountReg: false } });
  await openApp(page);
  await page.getByRole('button', { name: "I'm new here" }).click();
  await page.locator('#nationalID').fill('1000000073');
  await page.getByRole('button', { name: 'Next' }).click();
  // The locator names no particular heading, so this also fails if the page shows a second one.
  await expect(page.getByRole('heading')).toHaveText("You can't open an account here right now");
  await expect(page.locator('body')).not.toContainText(/already bank|Your accounts/);
});

test('the login pages can be used by everyone', async ({ page }) => {
  await openApp(page);
  await expect(page.locator('#username')).toBeVisible();
  await audit(page);
  await enterPassword(page, 'amal_01');
  // The second audit has to cover the code entry, so it waits until that has opened and taken the
  // focus.
  await expect(page.locator('app-otp-component input').first()).toBeFocused();
  await audit(page);
});
