// The steps that the tests of bills, top-ups and invoices share.
import type { Page } from '@playwright/test';

import { type Bank, expect } from './bank';
import { confirmWithCode } from './steps';

export const languages = ['en', 'ar'] as const;
export const CARD = '520000******0015';

/** Taps what has this `data-test` value, once the page before has gone. */
export async function tap(page: Page, ...testIds: string[]): Promise<void> {
  for (const testId of testIds) {
    await expect(page.getByTestId(testId)).toHaveCount(1);
    await page.getByTestId(testId).click();
  }
}

/** Taps the main button of the page with this selector. */
export const next = (page: Page, selector: string) =>
  page.locator(selector).getByTestId('next').getByRole('button').click();

export const acceptTerms = (page: Page) => page.getByTestId('terms').getByRole('checkbox').check();

/** Accepts the terms of a review and confirms it with the code. */
export async function confirm(page: Page): Promise<void> {
  await acceptTerms(page);
  await page.locator('#confirm').click();
  await confirmWithCode(page);
}

/** The action at the end of a sheet's first row. */
export const sheetDone = (page: Page) =>
  page
    .getByRole('dialog')
    .getByRole('button', { name: /^(Done|تم)$/ })
    .click();

export async function chooseMethod(page: Page, number: string): Promise<void> {
  await tap(page, 'method-panel', `method-${number}`);
  await sheetDone(page);
}

export async function chooseOption(page: Page, field: string, name: string | RegExp): Promise<void> {
  await page.locator(field).click();
  await page.getByRole('option', { name }).click();
}

/** The body of the last POST to a resource below `/private/v1`. */
export const lastPost = async (bank: Bank, resource: string) =>
  (await bank.log('POST', `/private/v1${resource}`)).at(-1)?.body;
