// The steps that the tests of leases and home finance share.
import { expect, type Page } from '@playwright/test';

import { sheetDone, tap } from './controls';
import { screenshot } from './steps';

/** Opens a lease or a loan of the finance tab. */
export async function openCard(page: Page, testId: string): Promise<void> {
  await tap(page, page.getByTestId(testId).getByRole('button').first());
  await expect(page.locator('app-finance-tab-view')).toBeHidden();
}

/** Taps an account that can't pay, and sees it refused. */
export async function chooseShortAccount(page: Page, id: number): Promise<void> {
  await tap(page, 'from-account', `account-${id}`);
  await screenshot(page, 'account-refused');
  await page.getByRole('button', { name: 'OK', exact: true }).click();
  await expect(page.getByTestId(`account-${id}`).getByRole('radio')).not.toBeChecked();
  await sheetDone(page);
}
