/*
 * Exercises what a customer can do with a card already held: pay it, split a purchase, move
 * limits, insure, freeze, draw cash. A test usually opens a card at a given step, moves on with
 * `goTo` and `tap`, and then compares the screen, the bank's log or both. The first group runs in
 * both languages; the later tests deal with trouble, such as lost answers, fields that the bank
 * leaves out and a list that has changed. Faults, settings and altered answers are set just before
 * the step that should meet them, so their place among the steps matters.
 */
import { allowErrors, expect, test } from './bank';
import { cards, openCard, openCards } from './cards.steps';
import {
  acceptTerms,
  arriveAt,
  bodies,
  enter,
  goTo,
  inputOf,
  languages,
  peek,
  sheetDone,
  tap,
  tapAndConfirm,
  tick,
} from './controls';
import {
  confirm,
  confirmExpenses,
  consentToSimah,
  leaveOut,
  openCreditCard,
  prepareAdvance,
  preparePayment,
  slideTo,
} from './credit-cards.steps';
import { audit, download, followLink, loseConfirmation, openFlow, screenshot, settle } from './steps';

// Both languages share these tests, so they find controls by `data-test` and compare digits; a
// step that needs English words runs for `en` only. The language in the title keeps the titles
// unique, which Playwright demands within a file.
for (const language of languages) {
  test(`paying the minimum due ends the arrears (${language})`, async ({ page, bank }) => {
    await openCreditCard(page, 12, 'details', { language });
    await screenshot(page, `${language}-overdue`);
    await goTo(page, 'manage', 'cc-manage');
    await expect(page.locator('.isDisabled:visible')).toHaveCount(3);
    // The option is disabled only by its class, so it still takes a tap. That opens a popup whose
    // first button leads to the payment.
    await tap(page, 'cc-option-cashAdvance');
    await screenshot(page, `${language}-overdue-popup`);
    await page.locator('app-modal qui-button').first().click();
    await arriveAt(page, 'selectAmount');
    await audit(page);
    await preparePayment(page, 'MINIMUM');
    await confirm(page);
    await expect(page.getByTestId('row-balance')).toContainText('83,945.75');
    // The customer picks MINIMUM and types no sum, so the 305 has to come from what the app knows
    // of card 12.
    expect(await bodies(bank, 'POST', `${cards}/ownPayments`)).toMatchObject([
      { card: { id: 12 }, accountFrom: { id: 0 }, amount: { value: 305 }, paymentType: 'MINIMUM' },
    ]);
    await tap(page, 'result-done');
    // Back on the same page, the option must have lost its class without a reload, which shows
    // that the payment has refreshed the card.
    await expect(page.getByTestId('cc-option-cashAdvance')).not.toHaveClass(/isDisabled/);
  });

  test(`books the instalments that the review shows (${language})`, async ({ page, bank }) => {
    await openCreditCard(page, 0, 'manage', { language });
    await goTo(page, 'installmentTransaction', 'cc-option-installmentPlans');
    await expect(page.getByTestId('inst-900')).toContainText('3/12');
    await tap(page, 'inst-tab-TRANSACTIONS', 'inst-9');
    await goTo(page, 'convertToInstallment', 'inst-convert');
    // Gives up the conversion once and opens it again, so that a cancelled start is shown not to
    // block the next one.
    await page.getByTestId('cancel').click();
    await goTo(page, 'convertToInstallment', 'inst-convert');
    // The link is found by its English name, so this step is left out in Arabic.
    if (language === 'en') await peek(page, 'Learn more');
    await tick(page, 'inst-plan-SPP');
    await goTo(page, 'stepOneInstallment', 'next');
    await expect(page.locator('app-choice-panel')).toHaveCount(2);
    await tick(page, 'inst-option-2');
    await goTo(page, 'stepTwoInstallment', 'next');
    await expect(page.getByTestId('row-monthly')).toContainText('421.60');
    await acceptTerms(page);
    await confirm(page, 'stepThreeInstallment');
    // The document must repeat the 421.60 that the review showed before the customer agreed.
    expect((await download(page, () => page.getByTestId('result-action').click())).text).toContain('421.60');
    // The numbers in the test ids come back in the body: `inst-9` is sent as transaction 9 and
    // `inst-option-2` as option 2.
    expect(await bodies(bank, 'POST', `${cards}/installmentPrograms`)).toMatchObject([
      { cardId: 0, selectedTransactionIndex: 9, selectedInstallmentOption: 2 },
    ]);
  });

  test(`a limit goes down, and up through the credit check (${language})`, async ({ page, bank }) => {
    await openCreditCard(page, 0, 'manage', { language });
    await goTo(page, 'creditCardLimit-limit', 'cc-option-cardLimit');
    await goTo(page, 'reduce', 'limit-reduce');
    await expect(page.getByText('4,850.75')).toBeVisible(); // the debt, which keeps the limit up
    await slideTo(page, 15_000);
    await confirm(page);
    await tap(page, 'result-done');
    await expect(page.getByTestId('cc-option-cardLimit')).toContainText('15,000.00');

    // The second round starts from the lowered limit, so it also shows that the app goes on with
    // 15,000 and not with the limit it first read.
    await goTo(page, 'creditCardLimit-limit', 'cc-option-cardLimit');
    await goTo(page, 'increase', 'limit-increase');
    await consentToSimah(page);
    await page.getByTestId('expense-food').click();
    await enter(page, 'expense-food', '2000');
    await tap(page, 'next');
    // The slider is used after the expenses are entered and before they are confirmed, as the
    // limit is chosen in between.
    await slideTo(page, 42_000);
    await screenshot(page, `${language}-limit-sheet`);
    await confirmExpenses(page, 'creditCardLimit-summary');
    await confirm(page);
    // Index 1 is the raise, since the reduction to 15,000 was logged first at index 0. The 2000
    // typed for food must arrive as the declared expenses.
    expect((await bodies(bank, 'POST', `${cards}/changeLimits`))[1]).toMatchObject({
      newLimit: { value: 42_000 },
      creditCardLendingProgram: { declaredCoreExpenses: { value: 2000 } },
    });
    await tap(page, 'result-done');
    await expect(page.getByTestId('cc-option-cardLimit')).toContainText('42,000.00');
  });

  test(`changes the repayment, the number and a supplementary limit of the right card (${language})`, async ({
    page,
    bank,
  }) => {
    await openCreditCard(page, 0, 'manage', { language });
    await goTo(page, 'scheduledPayment-scheduledPayment', 'cc-option-scheduledPayment');
    await goTo(page, 'reviewPayment', 'next');
    await goTo(page, 'paymentMethod', 'next');
    await tick(page, 'repayment-S');
    await goTo(page, 'success', 'next');
    await tap(page, 'result-done');
    // `toMatchObject` tells null from an absent field, so the app has to send `delinquentCode`
    // even though it is empty.
    expect(await bodies(bank, 'POST', `${cards}/paymentMethods`)).toMatchObject([
      { card: { id: 0, delinquentCode: null }, newPaymentMethod: 'S' },
    ]);

    await goTo(page, 'updateMobile', 'cc-option-phoneNumber');
    await enter(page, 'card-mobile', '512345678');
    await confirm(page);
    await tap(page, 'result-done');
    // The city is checked along with the id, so a body that names the card by its id alone would
    // fail.
    expect(await bodies(bank, 'POST', `${cards}/changePhoneNumber`)).toMatchObject([
      { card: { id: 0, city: 'Riyadh' }, newPhoneNumber: '512345678' },
    ]);

    // Changes over to card 10 by way of the list. From here on the bodies must carry id 10,
    // although the two changes before it were made for card 0.
    await tap(page, 'back', 'card-10');
    await goTo(page, 'manage', 'cc-manage');
    await goTo(page, 'changeLimit', 'cc-option-cardLimitSupplementary');
    // The slider appears only once the toggle is ticked, so `slideTo` would find nothing to move
    // before that.
    await expect(page.getByTestId('limit-slider')).toHaveCount(0);
    await tick(page, 'limit-toggle');
    await slideTo(page, 10_000);
    // The third argument is the control to tap, here in place of the usual button.
    await confirm(page, 'success', 'confirmChangeLimit');
    expect(await bodies(bank, 'POST', `${cards}/changeLimits`)).toMatchObject([
      { card: { id: 10 }, newLimit: { value: 10_000 } },
    ]);
  });

  test(`a card without a status gets insurance, and gives it up (${language})`, async ({ page, bank }) => {
    await openCreditCard(page, 1, 'manage', { language });
    // The same option opens `intro` while the card has no insurance, and `plan` further down once
    // it has one.
    await goTo(page, 'intro', 'cc-option-insurance');
    await goTo(page, 'types', 'next');
    await tick(page, 'insurance-SHELTRA_PLUS');
    await goTo(page, 'summary', 'next');
    await confirm(page);
    await tap(page, 'result-done');
    await goTo(page, 'plan', 'cc-option-insurance');
    await goTo(page, 'types', 'insurance-types');
    if (language === 'en') await peek(page, 'Learn more');
    // Looking at the types and going back must change nothing; the log at the end has no entry for
    // it.
    await goTo(page, 'plan', 'back');
    await goTo(page, 'remove', 'insurance-remove');
    await confirm(page);
    expect((await download(page, () => tap(page, 'result-action'))).name).toBe('card-insurance.pdf');
    // Two entries in this order: the insurance taken out, then given up. A third change, or one
    // sent twice, would fail.
    expect(await bodies(bank, 'POST', `${cards}/changeSheltra`)).toMatchObject([
      { sheltraType: 'SHELTRA_PLUS' },
      { sheltraType: 'NO_SHELTRA' },
    ]);
  });

  test(`an advance that was given up on a prepaid card leaves nothing for the next (${language})`, async ({
    page,
    bank,
  }) => {
    await openCards(page, { language });
    await openCard(page, 'prepaid-3');
    await tap(page, 'card-header');
    await goTo(page, 'selectAccount', 'card-cash-advance');
    await prepareAdvance(page, '300.60');
    // The advance has been prepared but not confirmed when the customer turns back, so it is
    // already in the bank's log.
    await goTo(page, 'cashAdvance-selectAmount', 'back');
    // Tests the edge: 300.60 was accepted a moment ago, and one hundredth more has to disable
    // Next.
    await enter(page, 'advance-amount', '300.61');
    await expect(page.getByTestId('next').getByRole('button')).toBeDisabled();
    await goTo(page, 'manage', 'cancel');

    await followLink(page, 'creditCards', { cardId: '0', step: 'manage' });
    await goTo(page, 'selectAccount', 'cc-option-cashAdvance');
    await prepareAdvance(page, '1000');
    await expect(page.getByTestId('row-total')).toContainText('86.25');
    // The button names the whole sum: 1,000.00 and the 86.25 on top make 1,086.25.
    await expect(page.getByTestId('next')).toContainText('1,086.25');
    await confirm(page);
    // Preparing an advance already sends a POST, so both cards are listed, the abandoned one
    // first.
    expect(await bodies(bank, 'POST', `${cards}/cashAdvance`)).toMatchObject([
      { cardFrom: { id: 3 } },
      { cardFrom: { id: 0 } },
    ]);
    // The PATCH is what completes an advance. One entry with 1000 proves that the 300.60 from the
    // prepaid card was never completed.
    expect(await bank.log('PATCH', /cashAdvance/)).toMatchObject([{ body: { amount: { value: 1000 } }, status: 200 }]);
    await tap(page, 'result-action');
    expect((await download(page, () => tap(page, 'receipt-share'))).name).toBe('cash-advance.pdf');
  });
}

// Each row holds a name for the title, the control to tap and, where the service first asks for an
// account, the account to tick. For the other rows `further` is an empty list and the last loop
// does nothing.
for (const [service, option, ...further] of [
  ['what is due', 'cc-pay'],
  ['a cash advance', 'cc-option-cashAdvance', 'account-0'],
  ['the insurance', 'cc-option-insurance'],
  ['the phone number', 'cc-option-phoneNumber'],
  ['a stop', 'cc-hub-BLOCK_REISSUE'],
]) {
  test(`${service} of another card, which has moved up in the list, leads back to the list`, async ({ page }) => {
    // Controls named `cc-option…` are on the manage page; `cc-pay` and the `cc-hub…` ones are
    // reached from the details.
    const step = option.startsWith('cc-option') ? 'manage' : 'details';
    await openCreditCard(page, 0, step);
    if (option.startsWith('cc-hub')) await tap(page, 'cc-more');
    await expect(page.getByTestId(option)).toBeVisible();
    // The app has to finish reading the card under its old number before the answers are altered,
    // or it would see no change at all.
    await settle(page);
    // Lets the bank answer as usual and swaps only the card number. Id 0, known to the app as
    // ******0015, now comes back as ******0023, just as if the list had moved up by one.
    await page.route(
      /\/cards\/(credit|credit_with_sheltre|ownPayments\/cardDetailWithPaymentTypes)\/0$/,
      async (route) => {
        const response = await route.fetch();
        await route.fulfill({ response, body: (await response.text()).replaceAll('******0015', '******0023') });
      },
    );
    await tap(page, option);
    for (const account of further) {
      await tick(page, account);
      await tap(page, 'next');
    }
    // The app must notice that the number differs from the one the customer chose, and return to
    // the list instead of serving the wrong card.
    await arriveAt(page, 'creditCards-cards');
    await expect(page.getByText('Your cards have changed')).toBeVisible();
  });
}

test('a frozen card shows its PIN and can become plastic, but is unfrozen before an advance', async ({ page }) => {
  await openCreditCard(page, 1);
  // The first Next and the second belong to successive steps of the freeze, and `tap` waits for
  // the page before each of them.
  await tap(page, 'cc-freeze', 'next', 'next');
  await expect(page.getByTestId('cc-unfreeze')).toBeVisible();
  await tap(page, 'cc-more');
  await screenshot(page, 'frozen-more');
  await confirm(page, 'viewPin-main', 'cc-hub-VIEW_PIN');
  await goTo(page, 'creditCards-details', 'next');
  await tap(page, 'cc-more');
  await goTo(page, 'assignPin-main', 'cc-hub-CHANGE_PIN');
  await goTo(page, 'creditCards-details', 'back');
  await goTo(page, 'manage', 'cc-manage');
  // Ordering the plastic card stays open while the card is frozen, unlike the advance below.
  await goTo(page, 'cardDelivery-init', 'cc-option-cardDelivery');
  await goTo(page, 'manage', 'back');
  await expect(page.getByTestId('cc-option-cashAdvance')).toContainText('Unfreeze the card first');
  await screenshot(page, 'frozen-manage');
  // On a frozen card this option leads to the freeze page; after the two taps on Next the same
  // option opens the advance.
  await goTo(page, 'cardFreeze-first', 'cc-option-cashAdvance');
  await tap(page, 'next', 'next');
  await goTo(page, 'selectAccount', 'cc-option-cashAdvance');
});

test('after the insurance was cancelled, a slow line shows no plan any more', async ({ page, bank }) => {
  await openCreditCard(page, 0, 'manage');
  await goTo(page, 'plan', 'cc-option-insurance');
  await goTo(page, 'remove', 'insurance-remove');
  await confirm(page);
  // Set after the cancellation and before Done, so that it is the reading of the card afterwards
  // that takes four seconds. In that time the app must not fall back on the plan it had read
  // earlier, which would open `plan` and not `intro`.
  await bank.faults({ path: `${cards}/credit_with_sheltre/0`, delayMs: 4000 });
  await tap(page, 'result-done');
  await goTo(page, 'intro', 'cc-option-insurance');
});

test('a payment whose answer was lost is made once, also after Back', async ({ page, bank }) => {
  // The link asks for the success page, but with nothing paid the flow has to begin at the amount.
  await openFlow(page, 'creditCardPayment', { data: { cardId: '0', step: 'success' } });
  await arriveAt(page, 'selectAmount');
  await preparePayment(page, 'STATEMENT');
  await loseConfirmation(bank, `${cards}/ownPayments`);
  // Not `confirm`, which goes on to the page of success: with the answer lost, the customer stays
  // and is told that the payment may have gone through.
  await tapAndConfirm(page);
  await expect(page.getByText('may already have gone through')).toBeVisible({ timeout: 20_000 });
  // Without arguments this lifts the faults, so the bank answers normally from here on.
  await bank.faults();
  await goTo(page, 'payCard', 'back');
  await goTo(page, 'review', 'next');
  // A plain tap, with no code this time: the app has to find the payment already made and show its
  // result. Asking for a code or sending the payment again would fail here or at the count below.
  await goTo(page, 'success', 'next');
  await expect(page.getByTestId('row-balance')).toContainText('80,350.75');
  expect(await bodies(bank, 'POST', `${cards}/ownPayments`)).toHaveLength(1);
});

test('after a lost answer, Back leads to the limit that the card has now', async ({ page, bank }) => {
  await openCreditCard(page, 0, 'manage');
  await goTo(page, 'creditCardLimit-limit', 'cc-option-cardLimit');
  await goTo(page, 'reduce', 'limit-reduce');
  await slideTo(page, 15_000);
  await loseConfirmation(bank, `${cards}/changeLimits`);
  await tapAndConfirm(page);
  await expect(page.getByText('may already have gone through')).toBeVisible({ timeout: 20_000 });
  await bank.faults();
  await goTo(page, 'manage', 'back');
  // The bank did lower the limit although its answer never arrived, so the page has to show 15,000
  // and not the limit read before.
  await expect(page.getByTestId('cc-option-cardLimit')).toContainText('15,000.00');
});

test('an advance whose answer was lost is taken once, also after Back', async ({ page, bank }) => {
  await openCreditCard(page, 0, 'manage');
  await goTo(page, 'selectAccount', 'cc-option-cashAdvance');
  await prepareAdvance(page, '1000');
  await loseConfirmation(bank, `${cards}/cashAdvance`);
  await tapAndConfirm(page);
  await expect(page.getByText('may already have gone through')).toBeVisible({ timeout: 20_000 });
  await bank.faults();
  await goTo(page, 'selectAmount', 'back');
  await goTo(page, 'summary', 'next');
  // The terms have to be accepted anew after Back, even though the advance was already taken.
  await acceptTerms(page);
  await goTo(page, 'success', 'next');
  expect(await bodies(bank, 'POST', `${cards}/cashAdvance`)).toHaveLength(1);
});

test('an advance that the bank refuses can be changed', async ({ page }) => {
  // Names the one request whose 400 is provoked on purpose.
  allowErrors(/POST .*\/cashAdvance: 400/);
  await openCreditCard(page, 1, 'manage');
  await goTo(page, 'selectAccount', 'cc-option-cashAdvance');
  await tick(page, 'account-0');
  await goTo(page, 'selectAmount', 'next');
  await enter(page, 'advance-amount', '10');
  await tap(page, 'next');
  await expect(page.getByText('more than your card allows')).toBeVisible();
  await arriveAt(page, 'selectAmount');
  // The sum must survive the refusal. The pattern checks only the start, as a field may rewrite
  // its sum, for example from 10 to 10.00.
  await expect(inputOf(page, 'advance-amount')).toHaveValue(/^10/);
});

test('receipts keep what was entered where the bank leaves it out of its answer', async ({ page }) => {
  const entered = ['accountFrom', 'accountTo', 'amount', 'card', 'cardFrom', 'fee'];
  // Matches answers for payments with or without an id, but for advances only those with one. The
  // answer to the POST that prepares an advance therefore stays whole.
  await leaveOut(page, /\/(ownPayments(\/[^/]+)?|cashAdvance\/[^/]+)$/, ...entered);
  await openCreditCard(page, 0);
  await goTo(page, 'selectAmount', 'cc-pay');
  await preparePayment(page, 'MINIMUM');
  await confirm(page);
  // With the amount stripped from the answers to the payment, the 242.54 has to come from what the
  // app held before it paid.
  await expect(page.getByText('You paid 242.54 SAR to your card.')).toBeVisible();
  await expect(page.getByText('Current account')).toBeVisible();
  await tap(page, 'result-done');

  await goTo(page, 'manage', 'cc-manage');
  await goTo(page, 'selectAccount', 'cc-option-cashAdvance');
  await prepareAdvance(page, '1000');
  await confirm(page);
  await tap(page, 'result-action');
  const receipt = page.getByRole('dialog');
  for (const fact of ['Orla Platinum', 'Current account', '1,000.00', '86.25'])
    await expect(receipt).toContainText(fact);
});

test('a plan and a way to repay say nothing of what the bank leaves out', async ({ page }) => {
  await leaveOut(page, /underInstallment/, 'paymentPlanStatus', 'remaining');
  await leaveOut(page, /paymentMethods/, 'description');
  await openCreditCard(page, 0, 'manage');
  await goTo(page, 'installmentTransaction', 'cc-option-installmentPlans');
  await expect(page.getByTestId('inst-900')).toContainText('1,620.00');
  // Checked after the sum is visible, as a row that is still empty would pass too. Without a
  // status or a remainder, the row may not make up a word for either.
  await expect(page.getByTestId('inst-900')).not.toContainText(/Active|Ended|months/);
  await goTo(page, 'manage', 'back');
  await goTo(page, 'scheduledPayment-scheduledPayment', 'cc-option-scheduledPayment');
  await goTo(page, 'reviewPayment', 'next');
  await goTo(page, 'paymentMethod', 'next');
  // A string given to `toHaveText` must match the whole text, so an "undefined" behind the name
  // would fail.
  await expect(page.getByTestId('repayment-M')).toHaveText('The minimum due');
});

test('nobody agrees to an advance whose fee is unknown', async ({ page }) => {
  // Both fields have to go, since either might let the app work out a cost, as the end of the test
  // shows for one of them.
  await leaveOut(page, /\/cashAdvance(\/[^/]+)?$/, 'fee', 'feeWithoutVAT');
  await openCreditCard(page, 0, 'manage');
  await goTo(page, 'selectAccount', 'cc-option-cashAdvance');
  await tick(page, 'account-0');
  await goTo(page, 'selectAmount', 'next');
  await enter(page, 'advance-amount', '1000');
  await goTo(page, 'summary', 'next');
  await expect(page.getByText("We couldn't prepare your cash advance")).toBeVisible();
  // No button at all, not merely a disabled one, so the customer has nothing to agree with.
  await expect(page.getByTestId('next')).toHaveCount(0);
  // Takes the first rule away and waits for handlers still at work, so that the new rule leaves
  // out `fee` alone.
  await page.unrouteAll({ behavior: 'wait' });
  await leaveOut(page, /\/cashAdvance(\/[^/]+)?$/, 'fee');
  await page.getByRole('button', { name: 'Try again' }).click();
  // The fee and its VAT are enough.
  await expect(page.getByTestId('next')).toContainText('1,086.25');
});

test('a note that was left unfinished does not follow to another plan', async ({ page }) => {
  await openFlow(page, 'creditCardInstallment', { data: { cardId: '0' } });
  await tap(page, 'inst-900', 'cc-note');
  await page.getByTestId('cc-note-field').locator('textarea').fill('Sofa');
  // Closes the sheet with the text unsaved, which is the state that could leak into the note of
  // `inst-901`.
  await page.keyboard.press('Escape');
  await tap(page, 'inst-901', 'cc-note');
  await expect(page.getByTestId('cc-note-field').locator('textarea')).toHaveValue('');
});

test('no account pays unless it was applied and holds the amount', async ({ page }) => {
  const next = page.getByTestId('next').getByRole('button');
  await openCreditCard(page, 1, 'details', { username: 'basim02' });
  await goTo(page, 'selectAmount', 'cc-pay');
  // 18,000.01 is more than any one account holds, so the amount page itself refuses. The 6,000.00
  // of the full balance passes it, and the account is then judged on the next page.
  await enter(page, 'pay-OTHER', '18000.01');
  await page.keyboard.press('Enter');
  await expect(page.getByText('None of your accounts has enough')).toBeVisible();
  await tick(page, 'pay-BALANCE');
  await goTo(page, 'payCard', 'next');
  await tap(page, 'pay-account', 'account-1');
  // Escape leaves the sheet without applying the account that was tapped, so Next must stay
  // disabled.
  await page.keyboard.press('Escape');
  await expect(next).toBeDisabled();
  await tap(page, 'pay-account', 'account-0');
  // This time the choice is applied, but `account-0` holds less than 6,000.00, so Next stays
  // disabled for another reason.
  await sheetDone(page);
  await expect(page.getByText("doesn't have enough for 6,000.00")).toBeVisible();
  await expect(next).toBeDisabled();
});

test('with ten plans a purchase leads to a warning', async ({ page, bank }) => {
  // Has to be set before the card is opened, so that the app reads the ten plans from the start.
  await bank.settings({ activeInstallmentPlans: 10 });
  await openCreditCard(page, 0);
  // The purchase can still be opened and its conversion begun; the warning comes at the last of
  // these taps.
  await tap(page, 'cc-tx-9', 'cc-convert', 'inst-convert');
  await expect(page.getByText('A card can have 10 active plans')).toBeVisible();
});
