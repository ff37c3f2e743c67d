import { expect, type Page } from '@playwright/test';

interface Login {
  username?: string;
  password?: string;
  /** Nothing for a customer who logs in without a code. */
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
  const { username = 'amal_01', password, code = '1234' } = login;
  await openApp(page, login);
  await enterPassword(page, username, password);
  if (code) await enterCode(page, code);
  await expect(page).toHaveURL(/\/private\/dashboard\//);
}

/** The next requests to this path get no answer, as in a tunnel. */
export async function loseAnswers(page: Page, path: string, times = 1): Promise<void> {
  await page.route(`**/api${path}`, (route) => route.abort(), { times });
}
