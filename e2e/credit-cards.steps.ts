// The roads through the credit cards that several tests take.
import type { Page } from '@playwright/test';

import { acceptTerms, tap, tapAndConfirm } from './cards.steps';
import { arriveAt, choose, enter, tick } from './personal-finance-steps';
import { type Login, openFlow, stillness } from './steps';

export const languages = ['en', 'ar'] as const;

/** Taps, and waits for the page of that step. */
export async function go(page: Page, testId: string, step: string): Promise<void> {
  await page.getByTestId(testId).click();
  await arriveAt(page, step);
  await stillness(page);
}

export async function openCreditCard(page: Page, cardId: number, step = 'details', login: Login = {}): Promise<void> {
  await openFlow(page, 'creditCards', { ...login, data: { cardId: `${cardId}`, step } });
  await arriveAt(page, `creditCards-${step}`);
  await stillness(page);
}

export async function confirm(page: Page, step = 'success', testId = 'next'): Promise<void> {
  await tapAndConfirm(page, testId);
  await arriveAt(page, step);
}

export async function slideTo(page: Page, limit: number): Promise<void> {
  await page.getByTestId('limit-slider').locator('input').fill(`${limit}`);
}

/** From the choice of the amount to the review. */
export async function preparePayment(page: Page, type: string, accountId = 0): Promise<void> {
  await tick(page, `pay-${type}`);
  await go(page, 'next', 'payCard');
  await tap(page, 'pay-account', `account-${accountId}`);
  await page
    .getByRole('dialog')
    .getByText(/^(Done|تم)$/)
    .click();
  await go(page, 'next', 'review');
}

/** From the accounts to the fees. */
export async function prepareAdvance(page: Page, amount: string): Promise<void> {
  await tick(page, 'account-0');
  await go(page, 'next', 'cashAdvance-selectAmount');
  await enter(page, 'advance-amount', amount);
  await go(page, 'next', 'cashAdvance-summary');
  await acceptTerms(page);
}

/** Up to the page whose Next asks whether the customer may apply. */
export async function startApplication(page: Page, product: number, login: Login = {}): Promise<void> {
  await openFlow(page, 'applyCreditCard', { username: 'basim02', ...login });
  await arriveAt(page, 'accountSelection');
  await tick(page, 'account-0');
  await go(page, 'next', 'cardSelection');
  await tick(page, `apply-card-${product}`);
  await go(page, 'next', 'information');
  await choose(page, 'apply-residence', 0);
}

export async function consentToSimah(page: Page, step = 'monthlyExpenses-main'): Promise<void> {
  await go(page, 'next', 'simahCheck-main');
  await tick(page, 'terms-box');
  await go(page, 'next', step);
}

export async function confirmExpenses(page: Page, step: string): Promise<void> {
  await tick(page, 'declare-1');
  await tick(page, 'declare-2');
  await go(page, 'expenses-confirm', step);
}

/** From the information to the choice of plastic or virtual. */
export async function goToPrint(page: Page): Promise<void> {
  await consentToSimah(page);
  await tap(page, 'next');
  await confirmExpenses(page, 'applyCreditCard-insurance');
  await tick(page, 'insurance-SHELTRA');
  await go(page, 'next', 'paymentMethod');
  await tick(page, 'repayment-S');
  await go(page, 'next', 'selectName');
  await go(page, 'next', 'setupPin');
  for (const step of ['reEnterPin', 'print']) {
    await page.locator('app-card-pin-page input').first().click();
    await page.keyboard.type('0482');
    await go(page, 'next', step);
  }
}
