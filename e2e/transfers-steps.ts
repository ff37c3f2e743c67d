// The steps that the tests of transfers share. They work in both languages.
import type { Page } from '@playwright/test';

import { type Bank, expect } from './bank';
import { type Login, openFlow } from './steps';

export const api = '/private/v1';

export const tap = (page: Page, id: string) => page.getByTestId(id).last().click();
export const type = (page: Page, id: string, text: string) => page.getByTestId(id).last().locator('input').fill(text);
export const nextButton = (page: Page) => page.getByTestId('next').last().getByRole('button');
export const heading = (page: Page, name: string | RegExp) => page.getByRole('heading', { name });

/** Presses the main button of a page, once the page before it has gone. */
export async function next(page: Page, id = 'next'): Promise<void> {
  await expect(page.getByTestId(id)).toHaveCount(1);
  await page.getByTestId(id).getByRole('button').click();
}

export async function pick(page: Page, id: string, option: string | RegExp | number): Promise<void> {
  await page.getByTestId(id).getByRole('combobox').click();
  const options = page.getByRole('option', typeof option === 'number' ? {} : { name: option });
  await options.nth(typeof option === 'number' ? option : 0).click();
}

export async function enterAmount(page: Page, amount: string): Promise<void> {
  await type(page, 'amount', amount);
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

/** From the details to the confirmation. */
export async function review(page: Page, purpose?: number): Promise<void> {
  if (purpose !== undefined) await pick(page, 'purpose', purpose);
  await next(page);
  await expect(page.getByTestId('confirm')).toBeVisible();
}

export const bodies = async (bank: Bank, method: string, path: string | RegExp) =>
  (await bank.log(method, path)).map(({ body }) => body);

/** The states that the app has asked for, in their order. */
export const patches = async (bank: Bank, resource: string) =>
  (await bodies(bank, 'PATCH', new RegExp(`/${resource}/`))).map((body) => body?.['state']);

export async function giveCodeUp(page: Page): Promise<void> {
  await page.getByRole('dialog').getByText('Cancel').last().click();
  await page.getByRole('button', { name: 'Stop' }).click();
}
