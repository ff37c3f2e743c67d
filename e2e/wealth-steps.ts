/*
 * Shared steps for the wealth tab, from login to choices in a sheet. They rest on tap, which
 * handles one control at a time and waits for stillness before the next.
 */
import type { Page } from '@playwright/test';

import { expect } from './bank';
import { type Login, logIn, stillness } from './steps';

/** Taps controls by their test ids, each once the page or sheet before it has gone. */
export async function tap(page: Page, ...ids: string[]): Promise<void> {
  for (const id of ids) {
    const control = page.getByTestId(id);
    // During a change of page the same id can exist twice. This waits until one is left, which
    // matters because count below doesn't wait.
    await expect(control).toHaveCount(1);
    const button = control.locator('button');
    // Clicks the single button inside the control. With none or several inside, the control itself
    // is clicked.
    await ((await button.count()) === 1 ? button : control).click();
    await stillness(page);
  }
}

export const buttonOf = (page: Page, id: string) => page.getByTestId(id).getByRole('button');
export const inputOf = (page: Page, id: string) => page.getByTestId(id).locator('input');

export async function openWealthTab(page: Page, login: Login = {}): Promise<void> {
  await logIn(page, login);
  await tap(page, 'dash-tab-PRODUCTS', 'dash-tab-WEALTH');
}

export async function acceptTerms(page: Page): Promise<void> {
  await page.locator('app-accept-terms').getByRole('checkbox').check();
}

/** Chooses in the sheet of an account field. */
export async function chooseAccount(page: Page, field: string, option: string): Promise<void> {
  await tap(page, field, option);
  await page
    .getByRole('dialog')
    .getByText(/^\s*(Done|تم)\s*$/)
    .click();
  // The sheet must be gone before the caller continues.
  await stillness(page);
}
