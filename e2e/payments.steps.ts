// The steps that the tests of bills, top-ups and invoices share.
import type { Page } from '@playwright/test';

import { acceptTerms, chooseAccount, tapAndConfirm } from './controls';

export const CARD = '520000******0015';

/** Accepts the terms of a review and confirms it with the code. */
export async function confirm(page: Page): Promise<void> {
  await acceptTerms(page);
  await tapAndConfirm(page, 'confirm');
}

export async function chooseMethod(page: Page, number: string): Promise<void> {
  await chooseAccount(page, 'method-panel', `method-${number}`);
}
