// The roads through the finance applications that several tests take.
import type { Page } from '@playwright/test';

import { expect } from './bank';
import { acceptTerms, arriveAt, choose, enter, tap, tapTwice, tick } from './controls';
import { confirmWithCode, screenshot } from './steps';

export const LMP = '/private/v1/lmp/loans';

/**
 * Waits for the installment before going on, because `continue` is locked until the figures are
 * priced. The page that follows depends on the customer, so the caller checks it.
 */
export async function calculate(page: Page, amount: string): Promise<void> {
  await enter(page, 'calculator-amount', amount);
  await tap(page, 'calculate');
  await expect(page.getByTestId('row-installment')).toBeVisible();
  await tap(page, 'continue');
}

/** From the salary choice to the SIMAH check. */
export async function goWithoutCertificate(page: Page): Promise<void> {
  await tick(page, 'salary-1');
  await tap(page, 'next');
  // A new finance shows `salaryCertificate` here and a top-up `aboutYou`; both ask for the
  // residency.
  await arriveAt(page, '(salaryCertificate|aboutYou)');
  await choose(page, 'residency', 1);
  await tap(page, 'next');
}

export async function passSharedSteps(page: Page, food = '3500'): Promise<void> {
  await arriveAt(page, 'simahCheck-main');
  await acceptTerms(page);
  await tap(page, 'next');
  await arriveAt(page, 'monthlyExpenses-main');
  await page.getByTestId('expense-food').click();
  await enter(page, 'expense-food', food);
  await tap(page, 'next');
  await tick(page, 'declare-1');
  // One declaration is not enough: the confirmation stays locked until the second is ticked.
  await expect(page.getByTestId('expenses-confirm').getByRole('button')).toBeDisabled();
  await tick(page, 'declare-2');
  await screenshot(page, `${await page.locator('html').getAttribute('lang')}-eligible-sheet`);
  await tap(page, 'expenses-confirm');
  await arriveAt(page, 'eligibility');
}

/**
 * Does not wait for a result, since a caller may expect a refusal instead of a price.
 */
export async function calculateTerms(page: Page): Promise<void> {
  await choose(page, 'purpose', 0);
  await choose(page, 'grace-period', 0);
  await tap(page, 'calculate');
}

export async function goToReview(page: Page): Promise<void> {
  await passSharedSteps(page);
  await calculateTerms(page);
  await expect(page.getByTestId('row-total')).toBeVisible();
  await screenshot(page, `${await page.locator('html').getAttribute('lang')}-priced`);
  await tapTwice(page, 'next');
  await arriveAt(page, 'review');
}

export async function agreeToSign(page: Page): Promise<void> {
  // `all()` below does not wait for elements, so the sixth document has to be visible first, or
  // some boxes could be left unticked.
  await expect(page.getByTestId('doc-share-5')).toBeVisible();
  for (const box of await page.locator('[data-test^=sign-] input').all()) await box.check();
  await tap(page, 'pf-sign');
}

export async function signWithCode(page: Page): Promise<void> {
  await agreeToSign(page);
  await confirmWithCode(page);
}

/**
 * Works only if the test installed the page's clock beforehand. The timer must be visible before
 * time is moved, otherwise there is no wait to shorten.
 */
export async function waitForFirstCall(page: Page): Promise<void> {
  await expect(page.getByRole('timer')).toBeVisible();
  await arriveAt(page, '\\w*Documents');
  await page.clock.fastForward(25_000);
}
