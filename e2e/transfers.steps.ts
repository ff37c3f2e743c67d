// The steps that the tests of transfers share. They work in both languages.
import type { Page } from '@playwright/test';

import { type Bank, expect } from './bank';
import { bodies, buttonOf, choose, enter, inputOf, next, tap } from './controls';
import { type Login, openFlow } from './steps';

export async function enterAmount(page: Page, amount: string): Promise<void> {
  await enter(page, 'amount', amount);
  await next(page);
  await expect(page.getByTestId('payee-1')).toBeVisible();
}

/** Up to the selection. */
export async function startTransfer(page: Page, amount: string, login: Login = {}): Promise<void> {
  await openFlow(page, 'transfers', login);
  await enterAmount(page, amount);
}

/** From the selection to the details. */
export async function choosePayee(page: Page, tab: string, id: number): Promise<void> {
  await tap(page, `tab-${tab}`);
  await tap(page, `payee-${id}`);
  await expect(page.getByTestId('from-account')).toBeVisible();
}

/** In the sheet of a standing order: the last day that was proposed for a daily one has to be chosen anew. */
export async function repeatMonthly(page: Page): Promise<void> {
  await choose(page, 'repeat', 2);
  await expect(buttonOf(page, 'schedule-confirm')).toBeDisabled();
  await inputOf(page, 'last-date').click();
  await page.locator('qui-month-grid').nth(2).getByRole('button', { disabled: false }).first().click();
}

/** From the details to the confirmation. */
export async function review(page: Page, purpose?: number): Promise<void> {
  if (purpose !== undefined) await choose(page, 'purpose', purpose);
  await next(page);
  await expect(page.getByTestId('confirm')).toBeVisible();
}

/** The states that the app has asked for, in their order. */
export const patches = async (bank: Bank, resource: string) =>
  (await bodies(bank, 'PATCH', new RegExp(`/${resource}/`))).map((body) => body?.['state']);

export async function giveCodeUp(page: Page): Promise<void> {
  await page.getByRole('dialog').getByText('Cancel').last().click();
  await page.getByRole('button', { name: 'Stop' }).click();
}
