// The steps that the tests of debit and prepaid cards share.
import type { Page } from '@playwright/test';

import { expect } from './bank';
import { tap } from './controls';
import { type Login, openFlow, stillness } from './steps';

export const cards = '/private/v1/cards';

export const openCards = (page: Page, login?: Login) => openFlow(page, 'debitCard', login);
export const tile = (page: Page, card: string) => page.getByTestId(`card-${card}`);

/** From the list; `card` is "debit-0" or "prepaid-3". */
export async function openCard(page: Page, card: string): Promise<void> {
  // Taps the summary because the tile also holds buttons with actions of their own. Waiting for
  // stillness keeps the next tap from landing on a moving view.
  await tile(page, card).locator('app-card-summary').click();
  await expect(page.getByTestId('card-face')).toBeVisible();
  await stillness(page);
}

export async function tapOnTile(page: Page, card: string, action: string): Promise<void> {
  await tile(page, card).getByTestId(`tile-${action}`).click();
  // The other actions lead to another view, and waiting until no tile is left keeps later steps
  // from finding the old list.
  if (action !== 'activate') await expect(page.locator('app-card-tile')).toHaveCount(0);
}

export async function typePinTwice(page: Page, pin: string): Promise<void> {
  for (const view of ['app-new-debit-card-pin-setup-view', 'app-new-debit-card-re-enter-pin-view']) {
    await page.locator(`${view} input`).first().click();
    await page.keyboard.type(pin);
    // Runs while the digits are still in the boxes. An input of any type but password would show
    // them.
    await expect(page.locator(`${view} input:not([type="password"])`), 'No digit is readable').toHaveCount(0);
    await tap(page, 'next');
  }
}
