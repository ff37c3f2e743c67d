// How a test works the app's controls, in both languages.
//
// A page stays on the screen until the next one is fetched, and the two often have the same controls. So each step
// waits as a customer would: until the busy cover has gone and the page stands. It does not wait for the bank's other
// answers, so a test can still overtake a slow one.
import type { Locator, Page } from '@playwright/test';

import { type Bank, expect } from './bank';
import { requestsUnderWay } from './guard';
import { confirmWithCode, enterCode, type Login, logIn, openApp, pressBack, screenshot, stillness } from './steps';

/** A `data-test` value, or a locator for a control that has none. */
type Control = string | Locator;

export const api = '/private/v1';
export const languages = ['en', 'ar'] as const;

export const buttonOf = (page: Page, testId: string) => page.getByTestId(testId).last().getByRole('button');
export const inputOf = (page: Page, testId: string) => page.getByTestId(testId).last().locator('input');
export const mainButton = (page: Page) => page.locator('[data-test=next] button, button#next').last();
export const heading = (page: Page, name: string | RegExp) => page.getByRole('heading', { name });
export const shows = (page: Page, text: string | RegExp) => expect(page.getByText(text).first()).toBeVisible();

/** Waits until no page is being fetched and nothing moves. */
async function pageStands(page: Page): Promise<void> {
  const requests = requestsUnderWay(page);
  const stands = async () => {
    const { started, open } = requests;
    if ([...open].some((request) => request.resourceType() === 'script')) return false;
    await stillness(page);
    return requests.started === started;
  };
  await expect.poll(stands, { message: 'The page stands', intervals: [20], timeout: 30_000 }).toBe(true);
}

/** A sheet that the work has opened, such as the one for a code, lies above the busy cover and can be used. */
async function pageIsReady(page: Page): Promise<void> {
  const uppermost = page.locator('.cdk-overlay-backdrop:not(.qui-leaving *)').last();
  const busyCover = uppermost.and(page.locator('.qui-loader__backDrop'));
  do {
    await busyCover.waitFor({ state: 'detached' });
    await pageStands(page);
  } while (await busyCover.count());
}

/** Of two with one name, the last is the sheet's. Only the button inside a `qui-button` tells when it is enabled. */
function find(page: Page, control: Control): Locator {
  if (typeof control !== 'string') return control;
  const named = `[data-test="${control}"]`;
  return page.locator(`${named}:not(qui-button), qui-button${named} > button`).last();
}

/** Taps these in turn. */
export async function tap(page: Page, ...controls: Control[]): Promise<void> {
  for (const control of controls) {
    await pageIsReady(page);
    await find(page, control).click();
  }
  await pageStands(page);
}

/** Taps the main button. With `view`, it must be that of the page with this selector. */
export const next = (page: Page, view?: string) =>
  tap(page, view ? page.locator(view).locator(mainButton(page)) : mainButton(page));

/** Two taps in one moment: the second must not count, neither here nor on the page that follows. */
export async function tapTwice(page: Page, testId: string): Promise<void> {
  await pageIsReady(page);
  await buttonOf(page, testId).evaluate((button: HTMLElement) => [button.click(), button.click()]);
}

/** Taps, and gives the right code to the sheet that opens. */
export async function tapAndConfirm(page: Page, control: Control = 'next'): Promise<void> {
  await tap(page, control);
  await confirmWithCode(page);
  await stillness(page);
}

/** Waits for the page of a step. `step` is a pattern for the last words of its address. */
export async function arriveAt(page: Page, step: string): Promise<void> {
  await expect(page).toHaveURL(new RegExp(`\\b${step}$`));
  await expect(page.locator('app-page, app-generic-result-page, app-dashboard-view')).toHaveCount(1);
  await stillness(page);
  await screenshot(page, `${await page.locator('html').getAttribute('lang')}-${page.url().split('/').pop()}`);
}

/** Taps these in turn, and waits for the page of that step. */
export async function goTo(page: Page, step: string, ...controls: Control[]): Promise<void> {
  await tap(page, ...controls);
  await arriveAt(page, step);
}

export async function openFinanceTab(page: Page, login: Login = {}): Promise<void> {
  await logIn(page, login);
  await tap(page, 'dash-tab-PRODUCTS');
  await expect(page.locator('app-finance-tab-view')).toBeVisible();
}

/** Replaces what a field holds. A sum is rewritten when its field takes the focus, which would undo a bare `fill`. */
export async function enter(page: Page, testId: string, text: string): Promise<void> {
  await pageIsReady(page);
  await inputOf(page, testId).focus();
  await stillness(page);
  await inputOf(page, testId).fill(text);
}

/** Ticks a box or a radio button. */
export async function tick(page: Page, testId: string): Promise<void> {
  await pageIsReady(page);
  await inputOf(page, testId).check();
}

export async function acceptTerms(page: Page): Promise<void> {
  await pageIsReady(page);
  await page.locator('app-accept-terms, [data-test=terms-box]').getByRole('checkbox').check();
}

/** Chooses in a dropdown, by the option's name or its position. */
export async function choose(page: Page, field: Control, option: string | RegExp | number): Promise<void> {
  const dropdown = find(page, field);
  await tap(page, dropdown.or(dropdown.getByRole('combobox')).last());
  const isPosition = typeof option === 'number';
  await page
    .getByRole('option', isPosition ? {} : { name: option })
    .nth(isPosition ? option : 0)
    .click();
  await expect(page.getByRole('option')).toHaveCount(0);
}

/** Chooses an account or a card in the sheet of a field. */
export async function chooseAccount(page: Page, field: Control, account: Control): Promise<void> {
  await tap(page, field, account);
  await sheetDone(page);
}

/** A small file to upload. */
export const pdf = (name: string) => ({ name, mimeType: 'application/pdf', buffer: Buffer.from(`%PDF-1.4 ${name}`) });

/** Gives `<name>.pdf` to each field `file-<name>`. */
export async function upload(page: Page, ...names: string[]): Promise<void> {
  for (const name of names) {
    await pageIsReady(page);
    await page
      .getByTestId(`file-${name}`)
      .locator('input[type=file]')
      .setInputFiles(pdf(`${name}.pdf`));
    await expect(page.getByText(`${name}.pdf`)).toBeVisible();
  }
}

/** Taps Done or Save in the uppermost sheet. */
export const sheetDone = (page: Page) =>
  tap(
    page,
    page
      .getByRole('dialog')
      .getByRole('button', { name: /^(Done|Save|تم|حفظ)$/ })
      .last(),
  );

/** Sees a sheet say this, and closes it with the phone's back button. */
export async function closeSheet(page: Page, text: string | RegExp, shot: string): Promise<void> {
  const sheet = page.getByRole('dialog').filter({ hasText: text });
  await expect(sheet).toBeVisible();
  await screenshot(page, shot);
  await pressBack(page);
  await expect(sheet).toBeHidden();
}

/** Opens an explanation by its link, or by the first button of that name, and closes it with Escape. */
export async function peek(page: Page, link: Locator | string, { text = '', shot = '' } = {}): Promise<void> {
  await tap(page, typeof link === 'string' ? page.getByRole('button', { name: link }).first() : link);
  const sheet = page.getByRole('dialog').filter({ hasText: text });
  await expect(text ? sheet.getByText(text) : sheet).toBeVisible();
  if (shot || text) await screenshot(page, shot || `about-${text.replaceAll(' ', '-')}`);
  await page.keyboard.press('Escape');
  await expect(sheet).toHaveCount(0);
}

/** What the app has sent with these requests, in their order. */
export const bodies = async (bank: Bank, method: string, path: string | RegExp) =>
  (await bank.log(method, path)).map(({ body }) => body);

/** Logs in with a card and its PIN, up to the dashboard. */
export async function logInWithCard(page: Page): Promise<void> {
  await openApp(page, { storage: { username: 'amal_01', fullName: 'AMAL NASSER SALEM' } });
  await page.getByText('Forgot your password?').click();
  await page.getByText('Log in with your card').click();
  await choose(page, page.locator('qui-dropdown-field'), 'Debit card');
  await page.locator('#debitCardNumber').fill('4500000000000015');
  await page.locator('#password').fill('1234');
  await page.locator('#toLogin').click();
  await enterCode(page, '1234');
  await expect(page).toHaveURL(/\/private\/dashboard\//);
}

/** The body of the last POST to a resource below `api`. */
export const lastPost = async (bank: Bank, resource: string) => (await bodies(bank, 'POST', api + resource)).at(-1);
