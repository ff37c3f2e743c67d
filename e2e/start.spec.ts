/*
 * Checks how the app starts: what it asks the bank for, how it copes with a bank, a phone or a
 * network that fails, and which page it lands on. Each test prepares its trouble first and then
 * opens an address, because init scripts, faults and settings have to be there when the app
 * starts. The tests for phones add a fake native bridge and send the device events themselves.
 * Some look into the built scripts for texts that must not be there.
 */
import type { Page } from '@playwright/test';

import { environment } from '#shared/environment/environment.development';

import { allowErrors, type Bank, expect, test } from './bank';
import { scriptWith } from './scripts';
import { allowShowcase } from './showcase';
import { enterPassword, pressBack, settle, untilNothingIsFetched } from './steps';

const loginPage = (page: Page) => page.locator('app-login');
const notices = (page: Page) => page.locator('.qui-notification');
const speak = (page: Page, language: string) =>
  page.addInitScript((code) => localStorage.setItem('qui-language', code), language);

for (const language of ['en', 'ar']) {
  test(`a cold start asks the bank for what it needs, once (${language})`, async ({ page, bank }) => {
    await speak(page, language);
    await page.goto('/');
    await expect(loginPage(page)).toBeVisible();
    // The labels may be asked for after the login page shows, so the test waits for that request
    // before it lets the page settle.
    await expect.poll(() => bank.log('GET', '/public/v1/labels')).not.toEqual([]);
    await settle(page);
    const asked = (await bank.log()).map(({ path }) => path);
    // The exact list also catches a request made twice, since the repeated path would appear in it
    // again.
    expect(asked.sort()).toEqual(['/public/v1/applications', '/public/v1/labels']);
    await expect(notices(page)).toHaveCount(0);
    await expect(page.locator('html')).toHaveAttribute('lang', language);

    // The second start knows the labels and only asks whether they have changed.
    await page.reload();
    await expect(loginPage(page)).toBeVisible();
    // Status 304 means that the bank found the labels unchanged and sent no texts again.
    await expect.poll(async () => (await bank.log('GET', '/public/v1/labels')).at(-1)?.status).toBe(304);
  });
}

const everything = { path: '/*', times: 50 };
/**
 * Each row holds the end of the test's name, the fault and the number of notices that the customer
 * should see.
 */
const troubles: [string, Parameters<Bank['faults']>[0], number][] = [
  ['is down', { ...everything, drop: true }, 0],
  ['is slow', { ...everything, delayMs: 8000 }, 0],
  ['is broken', { path: '/public/v1/applications', status: 500 }, 1],
  ['keeps its texts to itself', { path: '/public/v1/labels', status: 500 }, 0],
];
for (const [trouble, fault, notice] of troubles) {
  test(`the login page comes although the bank ${trouble}`, async ({ page, bank }) => {
    await bank.faults(fault);
    await page.goto('/');
    // The limit is half the delay of 8000 ms, so with a slow bank the page has to come before any
    // answer does.
    await expect(loginPage(page)).toBeVisible({ timeout: 4000 });
    // Where none is expected, settling first gives a late notice the chance to appear and fail the
    // test.
    if (!notice) await settle(page); // a notice goes by itself
    await expect(notices(page)).toHaveCount(notice);
  });
}

test('the login page comes although the phone cannot read what it stored', async ({ page }) => {
  await page.addInitScript(() => {
    const { getItem } = Storage.prototype;
    // Only keys that begin with orla/ fail. Others, such as the language, still reach the real
    // method, which needs the same `this`.
    Storage.prototype.getItem = function (key) {
      if (key.startsWith('orla/')) throw new Error('storage is broken');
      return getItem.call(this, key);
    };
  });
  await page.goto('/');
  await expect(loginPage(page)).toBeVisible();
});

// Each row gives an address, something that shows its first page and the address that the app
// moves on to, where it must still be after five presses.
for (const [address, firstPage, ownAddress] of [
  ['/', 'app-login', /auth-login$/],
  ['/playground', '.c-playground-title', /playground-components$/],
] as const) {
  test(`the back button of the browser never leaves the first page (${address})`, async ({ page }) => {
    const shown = page.locator(firstPage).first();
    await allowShowcase(page);
    await page.goto(address);
    await expect(shown).toBeVisible();
    for (let times = 0; times < 5; times++) {
      await pressBack(page);
    }
    await expect(shown).toBeVisible();
    await expect(page).toHaveURL(ownAddress);
  });
}

test('an address of the private area opens the login page and asks for nothing private', async ({ page, bank }) => {
  await page.goto('/private/accounts/accounts-details');
  await expect(loginPage(page)).toBeVisible();
  // No method is given, so a private request of any kind would be found.
  expect(await bank.log(undefined, /^\/private/)).toEqual([]);
});

test('the build for customers has no showcase, and no login of a sample customer', async ({ page }) => {
  await page.goto('/playground');
  await expect(loginPage(page)).toBeVisible();
  // The search through the scripts throws when none of them holds the text, so here the error is
  // the wanted result.
  for (const text of ['app-components-view', 'amal_01']) expect(() => scriptWith(text), text).toThrow('No script');
});

test('the build for customers tells nobody where the test systems of the bank are', () => {
  const tested = environment.apiConfigurations.map(({ api }) => api).filter((api) => api.startsWith('https:'));
  // If the filter left an empty list, the loop below would check nothing. This expectation rules
  // that out.
  expect(tested).toContain('https://uat.api.orla.example');
  for (const api of tested) expect(() => scriptWith(api), api).toThrow('No script');
});

test('no script runs but those of the app', async ({ page }) => {
  // The browser reports the script that it blocks below as an error, so this message has to be
  // allowed beforehand.
  allowErrors(/violates the following Content Security Policy/);
  await page.goto('/');
  await expect(loginPage(page)).toBeVisible();
  const refused = await page.evaluate(
    () =>
      new Promise((resolve) => {
        // The listener must be there before the image is inserted. If the handler were not
        // blocked, the promise would stay open and the test would time out.
        document.addEventListener('securitypolicyviolation', ({ blockedURI }) => resolve(blockedURI));
        // An empty data address is no picture, so the image fails to load and would run its inline
        // handler, which sets the title to 1.
        document.body.insertAdjacentHTML('beforeend', '<img src="data:," onerror="document.title = 1">');
      }),
  );
  expect(refused).toBe('inline');
  await expect(page).toHaveTitle('Orla bank');
});

test('a lost connection says so, and the app goes on by itself', async ({ page, context }) => {
  await page.goto('/');
  await expect(loginPage(page)).toBeVisible();
  // The page for a lost connection can't be fetched without one, so the app first gets time to
  // load it ahead.
  await untilNothingIsFetched(page);
  await context.setOffline(true);
  await enterPassword(page, 'amal_01');
  // A natural width of 0 would mean that the picture of this page hadn't loaded.
  await expect(page.locator('app-no-network-view img')).not.toHaveJSProperty('naturalWidth', 0);
  await page.getByRole('button', { name: 'Try again' }).click();
  await expect(notices(page).locator('svg')).toHaveCount(2);
  await context.setOffline(false);
  await expect(loginPage(page)).toBeVisible();
  await expect(notices(page)).toHaveCount(0);
});

test('an app that is too old leads to the store and nowhere else', async ({ page, bank }) => {
  const minimum = {
    platformId: 'ANDROID',
    minimunVersionLM: '99.0.0',
    titleEn: 'Time for an update',
    messageEn: 'New',
  };
  await bank.settings({ application: { enforceUpgrade: [minimum] } });
  await page.goto('/');
  const dialog = page.getByRole('dialog');
  await expect(dialog).toContainText('Time for an update');
  // Neither Escape nor a second button may offer a way around the update.
  await page.keyboard.press('Escape');
  await expect(dialog.getByRole('button')).toHaveCount(1);
  await dialog.getByRole('button', { name: 'Update the app' }).click();
  await expect(dialog).toHaveCount(0);
});

/** Opens the app as on a phone whose plugins are not there yet. */
async function openOnPhone(page: Page, isRooted = false): Promise<void> {
  // Has to be added before the page loads. `exitApp` only notes the call in `exits`, so a test can
  // read how often the app tried to close.
  await page.addInitScript((rooted) => {
    const exits: string[] = [];
    Object.assign(window, {
      exits,
      nativeBridge: { platformId: 'android', exitApp: () => exits.push('exit') },
      nativePlugins: {
        device: { platform: 'Android', uuid: 'phone-1' },
        rootDetection: { isRooted: (done: (answer: boolean) => void) => done(rooted) },
        localNotifications: { on: () => undefined },
      },
    });
  }, isRooted);
  await page.goto('/');
}
/**
 * Sends the events that the native side would send, so a test decides when the device is ready or
 * the back button is pressed.
 */
const tell = (page: Page, event: string) => page.evaluate((name) => document.dispatchEvent(new Event(name)), event);

test('on a phone the app waits for the device, and its back button leaves from the login page', async ({ page }) => {
  await openOnPhone(page);
  // Without settling, the login page would be missing simply because nothing had been drawn yet.
  await settle(page);
  await expect(loginPage(page)).toHaveCount(0);
  await tell(page, 'deviceready');
  await expect(loginPage(page)).toBeVisible();
  await tell(page, 'backbutton');
  expect(await page.evaluate(() => Reflect.get(window, 'exits'))).toEqual(['exit']);
});

test('the back button also leaves from the login page of a customer whom the phone remembers', async ({ page }) => {
  // Stored values are JSON, so the name needs its own quotes inside the string.
  await page.addInitScript(() => localStorage.setItem('orla/username', '"amal_01"'));
  await openOnPhone(page);
  await tell(page, 'deviceready');
  // This phone has no secure storage: the password logs in all the same.
  await expect(page.locator('app-auth-return-login-view').getByRole('button', { name: 'Log in' })).toBeVisible();
  await tell(page, 'backbutton');
  expect(await page.evaluate(() => Reflect.get(window, 'exits'))).toEqual(['exit']);
});

test('a phone without its protection gets the page that says so, and nothing else', async ({ page }) => {
  const failures: string[] = [];
  // Collects errors that no code caught, from before the page opens, so that a blocked start which
  // also crashes would fail the test.
  page.on('pageerror', ({ message }) => failures.push(message));
  await openOnPhone(page, true);
  await tell(page, 'deviceready');
  const message = page.getByRole('heading', { name: "This phone isn't safe for banking" });
  await expect(message).toBeVisible();
  // The back button must not lead past this page, so the message is checked again once the page
  // has come to rest.
  await tell(page, 'backbutton');
  await settle(page);
  await expect(message).toBeVisible();
  await expect(page.getByRole('button')).toHaveCount(0);
  expect(failures).toEqual([]);
});
