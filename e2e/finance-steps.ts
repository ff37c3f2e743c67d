// The steps that the tests of leases and home finance share.
import { expect, type Page } from '@playwright/test';

import { type Login, logIn, screenshot, stillness } from './steps';

/** Taps a control once the page stands. */
export async function tap(page: Page, ...testIds: string[]): Promise<void> {
  for (const testId of testIds) {
    await stillness(page);
    await page.getByTestId(testId).last().click();
  }
}

export async function openFinanceTab(page: Page, login: Login = {}): Promise<void> {
  await logIn(page, login);
  await tap(page, 'dash-tab-PRODUCTS');
  await expect(page.locator('app-finance-tab-view')).toBeVisible();
}

/** Opens a lease or a loan of the finance tab. */
export async function openCard(page: Page, testId: string): Promise<void> {
  await stillness(page);
  await page.getByTestId(testId).getByRole('button').first().click();
  await expect(page.locator('app-finance-tab-view')).toBeHidden();
}

export async function tickTerms(page: Page): Promise<void> {
  await stillness(page);
  await page.getByTestId('terms-box').getByRole('checkbox').check();
}

export async function chooseAccount(page: Page, id: number): Promise<void> {
  await tap(page, 'from-account', `account-${id}`);
  await page.getByRole('button', { name: /^(Done|تم)$/ }).click();
}

/** Taps an account that can't pay, and sees it refused. */
export async function chooseShortAccount(page: Page, id: number): Promise<void> {
  await tap(page, 'from-account', `account-${id}`);
  await screenshot(page, 'account-refused');
  await page.getByRole('button', { name: 'OK', exact: true }).click();
  await expect(page.getByTestId(`account-${id}`).getByRole('radio')).not.toBeChecked();
  await page.getByRole('button', { name: 'Done' }).click();
}
