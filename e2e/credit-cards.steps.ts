// The roads through the credit cards that several tests take.
import type { Page } from '@playwright/test';

import { acceptTerms, arriveAt, choose, chooseAccount, enter, goTo, tap, tapAndConfirm, tick } from './controls';
import { type Login, openFlow } from './steps';

/**
 * Opens the flow directly at `step` and waits until it is there. `data` stands after the spread,
 * so any `data` in `login` is replaced. With card 1 and no step it passes `cardId` '1' and waits
 * for `creditCards-details`.
 */
export async function openCreditCard(page: Page, cardId: number, step = 'details', login: Login = {}): Promise<void> {
  await openFlow(page, 'creditCards', { ...login, data: { cardId: `${cardId}`, step } });
  await arriveAt(page, `creditCards-${step}`);
}

/**
 * Taps `testId`, confirms, and returns only once `step` is reached. The step comes before the
 * button because most callers keep the default button.
 */
export async function confirm(page: Page, step = 'success', testId = 'next'): Promise<void> {
  await tapAndConfirm(page, testId);
  await arriveAt(page, step);
}

/** The bank leaves these fields out of its answers at `path`. */
export async function leaveOut(page: Page, path: RegExp, ...fields: string[]): Promise<void> {
  // Must be set before the request is sent, and expects JSON in the answer.
  await page.route(path, async (route) => {
    const response = await route.fetch();
    // `JSON.stringify` calls this for nested members too and drops those for which it returns
    // undefined, so the fields vanish at any depth.
    const without = (name: string, value: unknown) => (fields.includes(name) ? undefined : value);
    await route.fulfill({ response, body: JSON.stringify(await response.json(), without) });
  });
}

export async function slideTo(page: Page, limit: number): Promise<void> {
  await page.getByTestId('limit-slider').locator('input').fill(`${limit}`);
}

/** From the choice of the amount to the review. */
export async function preparePayment(page: Page, type: string, accountId = 0): Promise<void> {
  await tick(page, `pay-${type}`);
  await goTo(page, 'payCard', 'next');
  await chooseAccount(page, 'pay-account', `account-${accountId}`);
  await goTo(page, 'review', 'next');
}

/** From the accounts to the fees. */
export async function prepareAdvance(page: Page, amount: string): Promise<void> {
  await tick(page, 'account-0');
  await goTo(page, 'cashAdvance-selectAmount', 'next');
  await enter(page, 'advance-amount', amount);
  await goTo(page, 'cashAdvance-summary', 'next');
  await acceptTerms(page);
}

/** Up to the page whose Next asks whether the customer may apply. */
export async function startApplication(page: Page, product: number, login: Login = {}): Promise<void> {
  // `login` is spread last, so a caller can replace the default customer.
  await openFlow(page, 'applyCreditCard', { username: 'basim02', ...login });
  await arriveAt(page, 'accountSelection');
  await tick(page, 'account-0');
  await goTo(page, 'cardSelection', 'next');
  await tick(page, `apply-card-${product}`);
  await goTo(page, 'information', 'next');
  await choose(page, 'apply-residence', 0);
}

/**
 * `step` lets a caller expect another page after the check.
 */
export async function consentToSimah(page: Page, step = 'monthlyExpenses-main'): Promise<void> {
  await goTo(page, 'simahCheck-main', 'next');
  await acceptTerms(page);
  await goTo(page, step, 'next');
}

export async function confirmExpenses(page: Page, step: string): Promise<void> {
  await tick(page, 'declare-1');
  await tick(page, 'declare-2');
  await goTo(page, step, 'expenses-confirm');
}

/** From the information to the choice of plastic or virtual. */
export async function goToPrint(page: Page): Promise<void> {
  await consentToSimah(page);
  await tap(page, 'next');
  await confirmExpenses(page, 'applyCreditCard-insurance');
  await tick(page, 'insurance-SHELTRA');
  await goTo(page, 'paymentMethod', 'next');
  await tick(page, 'repayment-S');
  await goTo(page, 'selectName', 'next');
  await goTo(page, 'setupPin', 'next');
  // The same PIN is entered twice: the first round ends on `reEnterPin`, the second on `print`.
  // Keys go to whatever has the focus, so the new page must be reached and its first input clicked
  // before typing again.
  for (const step of ['reEnterPin', 'print']) {
    await page.locator('app-card-pin-page input').first().click();
    await page.keyboard.type('0482');
    await goTo(page, step, 'next');
  }
}
