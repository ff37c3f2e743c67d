/*
 * Guards how much the app fetches at its start and what it has to wait for. Some tests count
 * files, bytes or scripts and compare them with `TODAY` plus a tenth. Others hold requests back
 * through routes, and check that the page gets on without them or catches up once they arrive.
 * Listeners and routes have to be in place before the requests that they are meant to see.
 */
import { gzipSync } from 'node:zlib';

import type { Page } from '@playwright/test';

import { expect, test } from './bank';
import { languages } from './controls';
import { enterCode, enterPassword, logIn, openApp, settle, untilNothingIsFetched } from './steps';

/** What the start takes today, before the login page shows and after it. A tenth more fails: see "A quick start" in src/app/README.md. */
const TODAY = { requests: 7, kilobytes: 217, scriptsToBalance: 20 };

/** The files that were asked for before the login page was there, with their compressed size. */
async function filesOfStart(page: Page): Promise<{ path: string; bytes: number }[]> {
  // An init script runs before the page's own scripts, so the observer is there before the field
  // can appear. It disconnects at the first sight of the field, which leaves a single mark.
  await page.addInitScript(() =>
    new MutationObserver((_changes, observer) => {
      if (!document.querySelector('#username')) return;
      performance.mark('shown');
      observer.disconnect();
    }).observe(document, { childList: true, subtree: true }),
  );
  await openApp(page);
  await expect(page.locator('#username')).toBeVisible();
  await page.waitForLoadState('networkidle');
  const addresses = await page.evaluate(() => {
    const [shown] = performance.getEntriesByName('shown');
    const files = performance.getEntriesByType('resource');
    // The start of a request decides, not its end: with the mark at 640 ms, a file asked for at
    // 600 counts even if it arrives at 700. The HTML page is a navigation entry and so isn't among
    // these.
    return files.filter(({ startTime }) => startTime < shown.startTime).map(({ name }) => name);
  });
  // Each file is fetched again and compressed here, so the sizes don't depend on how the server
  // compresses.
  return Promise.all(
    addresses
      .filter((address) => !address.endsWith('favicon.ico')) // the browser's own, at a time of its choice
      .map(async (address) => ({
        path: new URL(address).pathname,
        bytes: gzipSync(await (await page.request.get(address)).body()).length,
      })),
  );
}

test('the login page shows after few requests and bytes', async ({ page }) => {
  const files = await filesOfStart(page);
  const list = files.map(({ path, bytes }) => `${bytes} ${path}`).join('\n');
  // With 7 requests the limit is 7.7, rounded up to 8; with 217 kilobytes it is 238.7. The soft
  // check lets the size be reported even when the number of files is too high.
  expect.soft(files.length, list).toBeLessThanOrEqual(Math.ceil(TODAY.requests * 1.1));
  expect(files.reduce((sum, { bytes }) => sum + bytes, 0) / 1024, list).toBeLessThanOrEqual(TODAY.kilobytes * 1.1);
});

for (const language of languages) {
  test(`the login page needs no further script, no label of the bank and no Arabic font in English (${language})`, async ({
    page,
  }) => {
    const fonts: string[] = [];
    page.on('request', (request) => request.url().includes('rubik-arabic') && fonts.push(request.url()));
    // A handler that does nothing leaves the request open. This holds back the labels and each
    // script whose name doesn't begin with main.
    await page.route(/\/labels$|\/(?!main)[^/]*\.js$/, () => undefined); // never answered
    await openApp(page, { language });
    await page.locator('#username').press('Enter');
    await expect(page.locator('app-login qui-error')).not.toHaveCount(0);
    // A letter, a dot and a letter in a row, as in login.title, would be the key of a label shown
    // in place of its text.
    await expect(page.locator('app-login')).not.toContainText(/[a-z]\.[a-z]/i);
    await expect.poll(() => fonts.length).toBe(language === 'ar' ? 1 : 0);
  });
}

test('up to the balance the app comes in few scripts, each of which costs a slow phone time', async ({ page }) => {
  // A set counts a script once even if it is requested again. The limit is 20 * 1.1 = 22.
  const scripts = new Set<string>();
  page.on('request', (request) => request.resourceType() === 'script' && scripts.add(request.url()));
  await logIn(page);
  await expect(page.locator('app-amount').first()).toBeVisible();
  await settle(page);
  expect(scripts.size, [...scripts].join('\n')).toBeLessThanOrEqual(TODAY.scriptsToBalance * 1.1);
});

test('from the last digit of the code to the balance nothing waits for a script', async ({ page }) => {
  await openApp(page);
  await enterPassword(page, 'amal_01');
  // Three digits leave the code incomplete, which gives the app time to fetch ahead while the
  // sheet is open.
  await enterCode(page, '123');
  await untilNothingIsFetched(page);
  // From here on a script request would hang, so the balance can only appear if its code is
  // already there.
  await page.route('**/*.js', () => undefined);
  await page.keyboard.type('4');
  await expect(page.locator('app-amount').first()).toBeVisible();
});

test('a customer who is faster than the code sheet gets it all the same', async ({ page }) => {
  let release!: () => void;
  // The executor runs at once, so `release` is set before anything can call it.
  const released = new Promise<void>((resolve) => (release = resolve));
  await page.route('**/*.js', async (route) => {
    const response = await route.fetch();
    // Only the script that contains the code sheet waits; the others pass through unchanged.
    if ((await response.text()).includes('app-login-overlays')) await released;
    await route.fulfill({ response });
  });
  // Starts listening before the page opens, so the answer to the password can't be missed. It is
  // awaited further down.
  const answered = page.waitForResponse((response) => response.request().method() === 'POST');
  await openApp(page);
  await enterPassword(page, 'amal_01');
  await answered;
  // Proves that the bank has answered while the sheet is still missing, which is the situation
  // this test is about.
  await expect(page.locator('app-login-overlays')).toHaveCount(0);
  release();
  await enterCode(page, '1234');
  await expect(page).toHaveURL(/\/private\/dashboard\//);
  // Scripts may still be passing through the handler when the test ends, and their errors
  // shouldn't fail it.
  await page.unrouteAll({ behavior: 'ignoreErrors' });
});
