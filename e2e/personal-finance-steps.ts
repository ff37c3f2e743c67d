// The roads through the finance applications that several tests take.
import type { Locator, Page } from '@playwright/test';

import { expect } from './bank';
import { confirmWithCode, type Login, logIn, screenshot, stillness } from './steps';

export const LMP = '/private/v1/lmp/loans';

/** The page that slides away may have the same control for a moment. */
export async function tap(page: Page, testId: string): Promise<void> {
  await expect(page.getByTestId(testId)).toHaveCount(1);
  await page.getByTestId(testId).click();
}

/**
 * `step` becomes the end of a pattern, so a caller may pass alternatives such as
 * (salaryCertificate|aboutYou).
 */
export async function arriveAt(page: Page, step: string): Promise<void> {
  await expect(page).toHaveURL(new RegExp(`${step}$`));
  // During a transition two pages are in the document, so a count of one means that the old page
  // has gone.
  await expect(page.locator('app-page, app-generic-result-page, app-dashboard-view')).toHaveCount(1);
  // For an English page whose address ends in /review the picture is called en-review.
  await screenshot(page, `${await page.locator('html').getAttribute('lang')}-${page.url().split('/').pop()}`);
}

export const tick = (page: Page, testId: string) => page.getByTestId(testId).locator('input').check();

/** A sum is rewritten when its field takes the focus, which would undo the selection of `fill`. */
export async function enter(page: Page, testId: string, text: string): Promise<void> {
  const input = page.getByTestId(testId).locator('input');
  await input.focus();
  // The rewriting after the focus has to be over before the text goes in.
  await stillness(page);
  await input.fill(text);
}

export async function choose(page: Page, testId: string, position: number): Promise<void> {
  await page.getByTestId(testId).click();
  await page.getByRole('option').nth(position).click();
  // An option is found by its position alone, so a list that is still closing could give its
  // options to the next call.
  await expect(page.getByRole('option')).toHaveCount(0);
}

/** Opens an explanation by its link, and closes it again. */
export async function readMore(page: Page, link: Locator, text: string): Promise<void> {
  await stillness(page);
  await link.click();
  await expect(page.getByRole('dialog').getByText(text)).toBeVisible();
  await screenshot(page, `en-about-${text.replaceAll(' ', '-')}`);
  await page.keyboard.press('Escape');
  await expect(page.getByText(text)).toBeHidden();
}

/** Two taps in one moment: the second must not count on the page that follows. */
export const tapTwice = (page: Page, testId: string) =>
  page
    .getByTestId(testId)
    .getByRole('button')
    .evaluate((button: HTMLElement) => [button.click(), button.click()]);

export async function openFinanceTab(page: Page, login: Login = {}): Promise<void> {
  await logIn(page, login);
  await page.getByTestId('dash-tab-PRODUCTS').click();
}

export async function calculate(page: Page, amount: string): Promise<void> {
  await enter(page, 'calculator-amount', amount);
  await tap(page, 'calculate');
  // The result must be there before going on, as it belongs to the amount just entered.
  await expect(page.getByTestId('row-installment')).toBeVisible();
  await tap(page, 'continue');
}

/** From the salary choice to the SIMAH check. */
export async function goWithoutCertificate(page: Page): Promise<void> {
  await tick(page, 'salary-1');
  await tap(page, 'next');
  // Which of the two pages follows depends on the product, and both ask for the residency.
  // Position 1 is the second option, as counting starts at 0.
  await arriveAt(page, '(salaryCertificate|aboutYou)');
  await choose(page, 'residency', 1);
  await tap(page, 'next');
}

/**
 * Starts at the SIMAH check and ends on the eligibility page, where `calculateTerms` can go on.
 */
export async function passSharedSteps(page: Page, food = '3500'): Promise<void> {
  await arriveAt(page, 'simahCheck-main');
  await tick(page, 'terms-box');
  await tap(page, 'next');
  await arriveAt(page, 'monthlyExpenses-main');
  await page.getByTestId('expense-food').click();
  await enter(page, 'expense-food', food);
  await tap(page, 'next');
  await tick(page, 'declare-1');
  // One declaration of two must not be enough, so the button is checked between the two ticks.
  await expect(page.getByTestId('expenses-confirm').getByRole('button')).toBeDisabled();
  await tick(page, 'declare-2');
  await screenshot(page, `${await page.locator('html').getAttribute('lang')}-eligible-sheet`);
  await tap(page, 'expenses-confirm');
  await arriveAt(page, 'eligibility');
}

export async function calculateTerms(page: Page): Promise<void> {
  await choose(page, 'purpose', 0);
  await choose(page, 'grace-period', 0);
  await tap(page, 'calculate');
}

export async function goToReview(page: Page): Promise<void> {
  await passSharedSteps(page);
  await calculateTerms(page);
  // The price has to be shown before the double tap, which would otherwise meet a page that is not
  // ready.
  await expect(page.getByTestId('row-total')).toBeVisible();
  await screenshot(page, `${await page.locator('html').getAttribute('lang')}-priced`);
  await tapTwice(page, 'next');
  // Still being on the review proves that the second tap did not press the button there.
  await arriveAt(page, 'review');
}

export async function agreeToSign(page: Page): Promise<void> {
  await expect(page.getByTestId('doc-share-5')).toBeVisible();
  // `all` does not wait and returns the boxes present at that moment. Without the wait for the
  // document above, the list could be empty and nothing would be ticked.
  for (const box of await page.locator('[data-test^=sign-] input').all()) await box.check();
  await tap(page, 'pf-sign');
}

export async function signWithCode(page: Page): Promise<void> {
  await agreeToSign(page);
  await confirmWithCode(page);
}

/**
 * The caller must have installed the page's clock before the app set its timers, or the jump would
 * not reach them.
 */
export async function waitForFirstCall(page: Page): Promise<void> {
  await expect(page.getByRole('timer')).toBeVisible();
  await arriveAt(page, 'Documents');
  // Jumps 25 seconds at once, after the page has been reached, so that its timers are already
  // running.
  await page.clock.fastForward(25_000);
}
