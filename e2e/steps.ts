// The steps that browser tests share. None of them waits for a fixed time.
import { readFile } from 'node:fs/promises';
import { join } from 'node:path';

import AxeBuilder from '@axe-core/playwright';
import { expect, type Page } from '@playwright/test';

import type { Bank } from './bank';
import { requestsUnderWay } from './guard';

export interface Login {
  username?: string;
  password?: string;
  /** The login code, or null for a customer who needs none. Left out, the bank asks for no code at this login. */
  code?: string | null;
  language?: 'en' | 'ar';
  /** What the phone has kept from earlier runs. */
  storage?: Record<string, unknown>;
}

/** Opens the app as on a phone that has `storage` and speaks `language`. */
export async function openApp(page: Page, { language = 'en', storage = {} }: Login = {}): Promise<void> {
  await page.addInitScript(
    ([code, kept]) => {
      if (sessionStorage.getItem('prepared')) return; // a reload finds what the app has kept itself
      sessionStorage.setItem('prepared', 'yes');
      localStorage.setItem('qui-language', code);
      for (const [key, value] of Object.entries(kept)) localStorage.setItem(`orla/${key}`, JSON.stringify(value));
    },
    [language, storage] as const,
  );
  await page.goto('/');
}

/** Types user name and password on the login page. */
export async function enterPassword(page: Page, username: string, password = 'abc123'): Promise<void> {
  await page.locator('#username').fill(username);
  await page.locator('#password').fill(password);
  await page.locator('app-login qui-form .qui-button--primary').click();
}

/** Types a code into the open sheet. */
export async function enterCode(page: Page, code: string): Promise<void> {
  const boxes = page.locator('app-code-entry input');
  await expect(boxes.first()).toBeFocused();
  await page.keyboard.type(code);
}

/** Opens the app and logs in, up to the first private page. */
export async function logIn(page: Page, login: Login = {}): Promise<void> {
  const { username = 'amal_01', password, code } = login;
  if (code === undefined) await page.request.put('/__bank/settings', { data: { skipNextLoginCode: true } });
  await openApp(page, login);
  await enterPassword(page, username, password);
  if (code) await enterCode(page, code);
  await expect(page).toHaveURL(/\/private\/dashboard\//);
}

type LinkData = Partial<Record<'step' | 'type' | 'accountId' | 'cardId', string>>;

/** Follows a link of the phone to a flow, by its `flowName`. */
export async function followLink(page: Page, flowName: string, data: LinkData = {}): Promise<void> {
  await page.waitForFunction(() => 'openAppLink' in window);
  await page.evaluate((url) => Reflect.get(window, 'openAppLink')(url), `/${flowName}?${new URLSearchParams(data)}`);
}

/** The shortest road to a flow: a login and a link. One that is closed to links is reached from the flow before it. */
export async function openFlow(page: Page, flowName: string, login: Login & { data?: LinkData } = {}): Promise<void> {
  await logIn(page, login);
  await expect(page.locator('app-dashboard-view')).toBeVisible();
  await stillness(page);
  await followLink(page, flowName, login.data);
  await expect(page, `A link opens the flow "${flowName}"`).not.toHaveURL(/\/private\/dashboard\//);
}

/** Gives the right code to the sheet that a confirmation has opened, and waits until it is gone. */
export async function confirmWithCode(page: Page): Promise<void> {
  await enterCode(page, '1234');
  await expect(page.locator('app-code-entry input').first()).toBeHidden();
}

/** The next requests to this path never reach the bank, as in a tunnel. */
export async function loseAnswers(page: Page, path: string, times = 1): Promise<void> {
  await page.route(`**/api${path}`, (route) => route.abort(), { times });
}

/**
 * The bank carries out the next confirmation of a two-phase resource, but its answer is lost, and so is the app's
 * question about it. `bank.faults()` mends the line.
 */
export async function loseConfirmation(bank: Bank, resource: string): Promise<void> {
  await bank.faults(
    { method: 'PATCH', path: `${resource}/*`, status: 502, after: true },
    { method: 'GET', path: `${resource}/*`, status: 502, times: 99 },
  );
}

/** Waits until nothing has slid or faded for a few frames. Spinners may go on. */
export async function stillness(page: Page): Promise<void> {
  await page.evaluate(async () => {
    // The document itself only counts the moment until it takes taps.
    const isMoving = ({ playState, effect }: Animation) =>
      playState === 'running' &&
      Number(effect?.getComputedTiming().endTime) < 3000 &&
      (effect as KeyframeEffect).target !== document.documentElement;
    for (let stillFrames = 0; stillFrames < 4;) {
      await new Promise(requestAnimationFrame);
      stillFrames = document.getAnimations().some(isMoving) ? 0 : stillFrames + 1;
    }
  });
}

/** Waits until every request is answered and the page has drawn what follows. Use it before saying "nothing happened". */
export async function settle(page: Page): Promise<void> {
  const requests = requestsUnderWay(page);
  const isQuiet = async () => {
    const { started, open } = requests;
    if (open.size > 0) return false;
    await page.evaluate(() => new Promise((resolve) => requestIdleCallback(resolve, { timeout: 1000 })));
    await stillness(page);
    return requests.started === started;
  };
  await expect.poll(isQuiet, { message: 'The page comes to rest', intervals: [50], timeout: 30_000 }).toBe(true);
}

/** The back button of the browser, also where the app refuses to leave the page. */
export async function pressBack(page: Page): Promise<void> {
  await page.evaluate(() => history.back());
  await stillness(page);
}

/** What keeps somebody from using the page, once it has come in. */
export async function findObstacles(page: Page, { seriousOnly = false } = {}): Promise<string[]> {
  await stillness(page);
  // The legacy mode spares a second page for every audit; the app has no frames of other origins.
  const { violations } = await new AxeBuilder({ page }).setLegacyMode().analyze();
  return violations
    .filter(({ impact }) => !seriousOnly || impact === 'serious' || impact === 'critical')
    .flatMap(({ id, nodes }) => nodes.map(({ html }) => `${id}: ${html.slice(0, 200)}`));
}

/** Fails on any finding of the accessibility audit. */
export async function audit(page: Page): Promise<void> {
  expect(await findObstacles(page)).toEqual([]);
}

/** Downloads with this tap, and answers the file's name and what it says. Of a PDF, English texts read best. */
export async function download(page: Page, tap: () => Promise<unknown>): Promise<{ name: string; text: string }> {
  const [file] = await Promise.all([page.waitForEvent('download'), tap()]);
  const [name, bytes] = [file.suggestedFilename(), await readFile(await file.path())];
  if (!name.endsWith('.pdf')) return { name, text: bytes.toString(bytes[0] === 0xff ? 'utf16le' : 'utf8') };
  const { extractText } = await import('unpdf');
  return { name, text: (await extractText(new Uint8Array(bytes), { mergePages: true })).text };
}

/** Saves a picture of the settled page as `<name>.png`, in the folder that the setting SHOTS names. Without it, nothing. */
export async function screenshot(page: Page, name: string): Promise<void> {
  const folder = process.env['SHOTS'];
  if (!folder) return;
  await settle(page);
  await page.screenshot({ path: join(folder, `${name}.png`) });
}

/** Waits until the app has all that it fetches ahead. It does that in steps, each at an idle moment. */
export async function untilNothingIsFetched(page: Page): Promise<void> {
  let requests = 1;
  page.on('request', () => requests++);
  while (requests) {
    requests = 0;

    await page.waitForTimeout(3000); // longer than any step waits
  }
}

/** Follows the link beside the terms box to its sheet, and closes that again. */
export async function seeTermsSheet(page: Page, shot: string): Promise<void> {
  await page.locator('app-accept-terms qui-text[type="link"]').click();
  await expect(page.getByTestId('terms-open')).toBeVisible();
  await screenshot(page, shot);
  await page.keyboard.press('Escape');
  await expect(page.getByTestId('terms-open')).toBeHidden();
  await expect(page.locator('app-accept-terms input')).not.toBeChecked();
}
