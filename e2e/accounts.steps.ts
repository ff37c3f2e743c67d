// The roads to an account's services that several tests take.
import type { Page } from '@playwright/test';

import { buttonOf, choose, tap } from './controls';

/** Opens a service of an account the way customers do. */
export const openService = (page: Page, name: string, account = 1) =>
  tap(page, `account-${account}`, 'details-more', `details-service-${name}`);

export const confirmChequeBooks = (page: Page) => buttonOf(page, 'cheque-confirm').click();

/** From the number of books to the tap on Confirm. */
export async function orderChequeBooks(page: Page): Promise<void> {
  await tap(page, page.getByRole('button', { name: 'Next' }));
  await choose(page, 'cheque-branch', 'Jeddah As Safa');
  await confirmChequeBooks(page);
}
