import type { Page } from '@playwright/test';

import { expect } from './bank';
import { pressBack, screenshot } from './steps';

/** Sees the uppermost sheet say this, and closes it with the phone's back button. */
export async function closeSheet(page: Page, text: string | RegExp, shot: string): Promise<void> {
  const sheet = page.getByRole('dialog').filter({ hasText: text });
  await expect(sheet).toBeVisible();
  await screenshot(page, shot);
  await pressBack(page);
  await expect(sheet).toBeHidden();
}
