/*
 * Walks a customer through ordering a credit card in the browser and compares two things: what the
 * pages show and which bodies the bank has logged. `goTo` and `tap` move between the steps, and
 * `confirm` sends the order. What is chosen on one page is carried into later ones, so the order
 * of the steps is part of what is tested. Faults and replaced answers have to be in place before
 * the step that asks the bank.
 */
import { expect, test } from './bank';
import { cards } from './cards.steps';
import { acceptTerms, arriveAt, bodies, enter, goTo, languages, peek, tap, tick } from './controls';
import { confirm, confirmExpenses, consentToSimah, goToPrint, startApplication } from './credit-cards.steps';
import { audit, download, followLink, openFlow, pressBack, screenshot } from './steps';

const applications = `${cards}/applications`;

for (const language of languages) {
  test(`orders a plastic card by post, once (${language})`, async ({ page, bank }) => {
    await startApplication(page, 10, { language });
    await audit(page);
    await goToPrint(page);
    await goTo(page, 'delivery', 'next');
    await goTo(page, 'reviewDetails', 'next');
    await expect(page.getByTestId('row-limit')).toContainText('13,000.00');
    await acceptTerms(page);
    // Starts listening before the order is sent, and without `await`: it would otherwise miss the
    // request, or hold up the very step that causes it.
    const request = page.waitForRequest(`**${applications}`);
    await confirm(page, 'confirmation');
    // The body that leaves the browser must not hold 0482, while the bank's log further down must,
    // so the PIN is compared in both places.
    expect((await request).postDataJSON().cardPin).not.toBe('0482');
    expect((await download(page, () => page.getByTestId('result-action').click())).name).toBe('receipt.pdf');
    await pressBack(page);
    await expect(page.locator('app-dashboard-view')).toBeVisible();
    // Lists must agree in length, so the single entry also proves that one order went out, even
    // after going back. Further fields in the body are ignored.
    expect(await bodies(bank, 'POST', applications)).toMatchObject([
      {
        cardLogoId: 10,
        cardPin: '0482',
        deliveryMethod: 'MAIL',
        isPlastic: true,
        monthlyObligation: { value: 6000 },
        namePrintedOnCard: 'BASIM FARID',
        paymentMethod: 'S',
        sheltraType: 'SHELTRA',
      },
    ]);
    // A link that names the confirmation of a finished application must not reopen it, but lead to
    // the choice of an account.
    await followLink(page, 'applyCreditCard', { step: 'confirmation' });
    await arriveAt(page, 'accountSelection');
  });
}

test('a virtual card is not ordered for the kiosk that was chosen before', async ({ page, bank }) => {
  await startApplication(page, 10);
  await goToPrint(page);
  await goTo(page, 'delivery', 'next');
  await tick(page, 'apply-KIOSK');
  await goTo(page, 'print', 'back');
  await tick(page, 'apply-VIRTUAL');
  // Next now skips the delivery page where the kiosk was ticked, so the app itself has to drop
  // that choice and send MAIL.
  await goTo(page, 'reviewDetails', 'next');
  // From the review, Back leads to `print` and not to `delivery`. A second pass must not bring the
  // kiosk back.
  await goTo(page, 'print', 'back');
  await goTo(page, 'reviewDetails', 'next');
  await acceptTerms(page);
  await confirm(page, 'confirmation');
  await expect(page.getByTestId('row-cvv')).toBeVisible();
  expect(await bodies(bank, 'POST', applications)).toMatchObject([{ deliveryMethod: 'MAIL', isPlastic: false }]);
});

test('an application goes on without an insurance where there is none', async ({ page, bank }) => {
  // Must stand before the application starts, or the app could already hold the bank's own list.
  await page.route(/\/sheltraTypes$/, (route) => route.fulfill({ json: [] }));
  await startApplication(page, 10);
  await consentToSimah(page);
  await tap(page, 'next');
  await confirmExpenses(page, 'applyCreditCard-insurance');
  await expect(page.getByText('No insurance plan is available right now')).toBeVisible();
  await goTo(page, 'paymentMethod', 'next');
  // Three checks have been sent by the time the payment page is reached. A body without
  // `isPlastic` would give undefined and fail, so the app has to say false outright.
  const checks = await bodies(bank, 'POST', `${applications}/applicationStep`);
  expect(checks.map((check) => check?.['isPlastic'])).toEqual([false, false, false]);
});

test('neither a failed check nor Cancel on the expenses leads on or refuses', async ({ page, bank }) => {
  await startApplication(page, 10);
  await bank.faults({ path: `${applications}/applicationStep`, status: 500 });
  // A bare click, so that the look for the alert starts at once and not after the wait at the end
  // of `tap`.
  await page.getByTestId('next').click();
  await expect(page.getByRole('alert').first()).toBeVisible();
  await arriveAt(page, 'information');
  await consentToSimah(page);
  await tap(page, 'expenses-edit');
  // The longer name ties the step to its flow: `information` alone would match the address of
  // another flow that ends in `-information`.
  await goTo(page, 'applyCreditCard-information', 'cancel');
});

test('a customer with many cards is refused kindly, before choosing anything', async ({ page }) => {
  // Opens the flow directly, without `startApplication`, since the refusal has to be the first
  // page that the customer gets.
  await openFlow(page, 'applyCreditCard');
  await arriveAt(page, 'informationRejection');
  await tap(page, 'result-done');
  await expect(page.locator('app-dashboard-view')).toBeVisible();
});

test('expenses that are too high are told as the decision that they are, and can be changed', async ({ page }) => {
  await startApplication(page, 10);
  await goTo(page, 'cardSelection', 'back');
  await peek(page, 'How a credit card works');
  await goTo(page, 'information', 'next');
  await consentToSimah(page);
  await tap(page, 'expenses-edit', 'expense-food');
  await enter(page, 'expense-food', '11000');
  await tap(page, 'next');
  const decision = page.getByRole('dialog');
  await expect(decision).toContainText("We can't offer you this card right now");
  await expect(decision).toContainText('Your expenses are too high for a new card.');
  // Comes after both texts have been seen, because a count of 0 would also pass on a sheet that is
  // still empty.
  await expect(page.getByText('unexpected')).toHaveCount(0);
  await audit(page);
  await screenshot(page, 'expenses-too-high');
  // Closing the decision leaves the customer on the expenses, where 1000 in place of 11000 is
  // enough to go on.
  await page.keyboard.press('Escape');
  await enter(page, 'expense-food', '1000');
  await tap(page, 'next');
  await expect(page.getByTestId('expenses-confirm')).toBeVisible();
});

test('a refusal by SIMAH ends the application', async ({ page }) => {
  await startApplication(page, 30);
  await consentToSimah(page, 'declined');
  await tap(page, 'result-done');
  await expect(page.locator('app-dashboard-view')).toBeVisible();
});

test('a refused application says why, and the next try orders the card for a kiosk', async ({ page, bank }) => {
  await startApplication(page, 10);
  await goToPrint(page);
  await goTo(page, 'delivery', 'next');
  await tick(page, 'apply-KIOSK');
  await goTo(page, 'reviewDetails', 'next');
  await acceptTerms(page);
  // Nothing lifts this fault before the second try, so the test counts on it striking a single
  // request.
  await bank.faults({ method: 'POST', path: applications, status: 400, body: { code: 'X', message: 'Not today.' } });
  // Only clicks, as `confirm` is given a page to reach and a refused order reaches none.
  await page.getByTestId('next').click();
  await expect(page.getByText('Not today.').first()).toBeVisible();
  await confirm(page, 'confirmation');
  await expect(page.getByTestId('row-kiosk')).toContainText(/\d{8}/);
  await expect(page.getByTestId('row-cvv')).toHaveCount(0);
  // Looks at the last entry alone, as the refused try may stand in the log before it.
  expect((await bodies(bank, 'POST', applications)).at(-1)).toMatchObject({
    deliveryMethod: 'KIOSK',
    deliveryAddress: { city: 'Riyadh' },
  });
});
