// The steps that the tests of the vehicle services share.
import { expect, type Page } from '@playwright/test';

import { hijriFromToday } from '#stand-in/areas/leases/days';
import { dayFromToday } from '#stand-in/bank/dates';

import type { Bank } from './bank';
import { openFinanceTab, tap } from './finance-steps';
import { type Login, stillness } from './steps';

export { dayFromToday, hijriFromToday };

/** "1449-02-15" as a field shows it. */
export const typed = (day: string): string => day.split('-').reverse().join('/');

/**
 * While a page is replaced, more than one next button can be in the document. Taking the last
 * avoids Playwright's error for several matches.
 */
export const mainButton = (page: Page) => page.getByTestId('next').last().getByRole('button');

/**
 * The wait for the first driver lets callers act on a loaded list, so the chosen lease must have
 * at least one.
 */
export async function openDrivers(page: Page, lease: number, login?: Login): Promise<void> {
  await openFinanceTab(page, login);
  await tap(page, `lease-drivers-${lease}`);
  await expect(page.getByTestId('driver-1')).toBeVisible();
}

/**
 * A pattern or part of a name may match several options, and the first one is taken.
 */
export async function choose(page: Page, field: string, option: string | RegExp): Promise<void> {
  await tap(page, field);
  await page.getByRole('option', { name: option }).first().click();
}

export async function enterPeriod(page: Page, from: string, to: string): Promise<void> {
  const inputs = page.getByTestId('period').locator('input');
  await inputs.first().fill(typed(from));
  await inputs.last().fill(typed(to));
  // Filling the end moves the focus out of the start, but nothing follows that would leave the
  // end, so it's blurred by hand.
  await inputs.last().blur();
}

/**
 * Opens the account sheet, picks the account and closes the sheet by its button in English or
 * Arabic.
 */
export async function payFrom(page: Page, id: number): Promise<void> {
  await tap(page, 'pay-account', `account-${id}`);
  await page
    .getByRole('dialog')
    .getByRole('button', { name: /^(Done|تم)$/ })
    .click();
}

export async function upload(page: Page, ...names: string[]): Promise<void> {
  for (const name of names) {
    await stillness(page);
    const file = { name: `${name}.pdf`, mimeType: 'application/pdf', buffer: Buffer.from(`%PDF-1.4 ${name}`) };
    await page.getByTestId(`file-${name}`).locator('input[type=file]').setInputFiles(file);
    // Waiting for the name keeps the next upload from starting before this file is listed.
    await expect(page.getByText(file.name)).toBeVisible();
  }
}

/** Goes on, and waits for the page of that step. */
export async function goTo(page: Page, step: string, ...testIds: string[]): Promise<void> {
  await tap(page, ...testIds);
  // The hyphen and the end anchor keep similar steps apart: main matches an address ending in
  // -main, but not -mainCarRegistration.
  await expect(page).toHaveURL(new RegExp(`-${step}$`));
  await stillness(page);
}

export const bodiesOf = async (bank: Bank, method: string, path: string | RegExp) =>
  (await bank.log(method, path)).map(({ body }) => body);
