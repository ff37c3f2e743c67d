// The steps that the tests of the vehicle services share.
import { expect, type Page } from '@playwright/test';

import { hijriFromToday } from '#stand-in/areas/leases/days';

import { openFinanceTab, tap } from './controls';
import type { Login } from './steps';

export { hijriFromToday };

/** "1449-02-15" as a field shows it. */
export const typed = (day: string): string => day.split('-').reverse().join('/');

/**
 * Without a login, openFinanceTab receives undefined. The first driver has to be visible before
 * the caller taps in the list.
 */
export async function openDrivers(page: Page, lease: number, login?: Login): Promise<void> {
  await openFinanceTab(page, login);
  await tap(page, `lease-drivers-${lease}`);
  await expect(page.getByTestId('driver-1')).toBeVisible();
}

/**
 * Takes both days with the year first and types them day first. The final blur is needed because
 * no later field takes the focus from the end.
 */
export async function enterPeriod(page: Page, from: string, to: string): Promise<void> {
  const inputs = page.getByTestId('period').locator('input');
  await inputs.first().fill(typed(from));
  await inputs.last().fill(typed(to));
  await inputs.last().blur();
}
