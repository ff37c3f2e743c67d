// The steps that the tests of debit and prepaid cards share.
import type { Page } from '@playwright/test';

import { type Bank, expect } from './bank';
import { confirmWithCode, type Login, openFlow, stillness } from './steps';

export const cards = '/private/v1/cards';

/** Taps these in turn, each once the page has come to rest. */
export async function tap(page: Page, ...testIds: string[]): Promise<void> {
  for (const testId of testIds) {
    await expect(page.getByTestId(testId)).toHaveCount(1);
    const address = page.url();
    await page.getByTestId(testId).click();
    if (['next', 'back', 'result-done'].includes(testId)) {
      await expect.poll(async () => page.url() !== address || (await page.getByRole('dialog').count()) > 0).toBe(true);
    }
    await stillness(page);
  }
}

export async function tapAndConfirm(page: Page, testId = 'next'): Promise<void> {
  await page.getByTestId(testId).click();
  await confirmWithCode(page);
  await stillness(page);
}

/** Opens the sheet behind the first button of that name, and closes it again. */
export async function peek(page: Page, name: string): Promise<void> {
  await page.getByRole('button', { name }).first().click();
  await expect(page.getByRole('dialog')).toBeVisible();
  await stillness(page);
  await page.keyboard.press('Escape');
  await expect(page.getByRole('dialog')).toHaveCount(0);
}

export const openCards = (page: Page, login?: Login) => openFlow(page, 'debitCard', login);
export const tile = (page: Page, card: string) => page.getByTestId(`card-${card}`);

/** From the list; `card` is "debit-0" or "prepaid-3". */
export async function openCard(page: Page, card: string): Promise<void> {
  await tile(page, card).locator('app-card-summary').click();
  await expect(page.getByTestId('card-face')).toBeVisible();
  await stillness(page);
}

export async function tapOnTile(page: Page, card: string, action: string): Promise<void> {
  await tile(page, card).getByTestId(`tile-${action}`).click();
  if (action !== 'activate') await expect(page.locator('app-card-tile')).toHaveCount(0);
}

export async function typePinTwice(page: Page, pin: string): Promise<void> {
  for (const view of ['app-new-debit-card-pin-setup-view', 'app-new-debit-card-re-enter-pin-view']) {
    await page.locator(`${view} input`).first().click();
    await page.keyboard.type(pin);
    await tap(page, 'next');
  }
}

export async function acceptTerms(page: Page): Promise<void> {
  await page.locator('app-accept-terms input').check();
}

export async function sent(bank: Bank, path: string, method = 'POST') {
  return (await bank.log(method, path)).map(({ body }) => body);
}
