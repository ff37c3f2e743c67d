import type { Page } from '@playwright/test';

import { allowErrors, expect, test } from './bank';
import { acceptTerms, choose, languages, lastPost, next, sheetDone, tap } from './controls';
import { CARD, chooseMethod, confirm } from './payments.steps';
import {
  audit,
  confirmWithCode,
  download,
  followLink,
  logIn,
  loseConfirmation,
  openFlow,
  pressBack,
  screenshot,
  seeTermsSheet,
  settle,
} from './steps';

/**
 * Fills in biller and subscriber but doesn't tap Next, because its callers go on from different
 * pages: the one-time payment and the form that saves a bill.
 */
async function findBill(page: Page, biller: string, subscriber: string): Promise<void> {
  await tap(page, 'biller-field');
  await page.getByTestId('biller-search').getByRole('searchbox').fill(biller);
  await tap(page, `biller-${biller}`);
  await page.locator('#subscriberNo').fill(subscriber);
}

/**
 * Stops on the review, the page with the method panel. Each call of next names the page that is
 * being left.
 */
async function reviewOneBill(page: Page, biller: string, subscriber: string): Promise<void> {
  await findBill(page, biller, subscriber);
  await next(page, 'app-sadad-one-time-payment');
  await next(page, 'app-sadad-one-time-bill-page');
}

// The language is part of the title because two tests of one file can't share a title, and part of
// each screenshot's name to keep the pictures apart.
for (const language of languages) {
  test(`pays a bill once, with its fee, and finds it in the history (${language})`, async ({ page, bank }) => {
    await logIn(page, { language });
    await tap(page, 'dash-tab-PAYMENTS', 'dash-open-oneTimePayment', 'biller-field', 'group-2');
    await expect(page.getByTestId('biller-020').locator('img')).toBeVisible();
    await screenshot(page, `${language}-once-1`);
    await tap(page, 'biller-020');
    await page.locator('#subscriberNo').fill('123456');
    await screenshot(page, `${language}-once-2`);
    await next(page, 'app-sadad-one-time-payment');
    await next(page, 'app-sadad-one-time-bill-page');
    await expect(page.getByTestId('total')).toContainText('345.00');
    await audit(page);
    await screenshot(page, `${language}-once-3`);
    await seeTermsSheet(page, `${language}-once-terms`);
    await chooseMethod(page, CARD);
    await expect(page.getByTestId('method-panel').locator('app-card-preview')).toBeVisible();
    // One pattern serves both languages: the card's name in Latin or Arabic letters, then its last
    // digits.
    await expect(page.getByTestId('method-panel')).toContainText(/(Orla|أورلا) .*0015/);
    await screenshot(page, `${language}-once-card`);
    await confirm(page);
    await screenshot(page, `${language}-once-4`);
    await tap(page, 'view-receipt');
    await expect(page.getByTestId('receipt').getByTestId('row-from')).toContainText('•••• 0015');
    await screenshot(page, `${language}-once-5`);
    const file = await download(page, () => tap(page, 'receipt-share'));
    expect([file.name, file.text]).toEqual(['sadad-one-time-payment.pdf', expect.stringContaining('345.00')]);
    // A card payment names the card and sends null as the account, so the bank gets one source of
    // money. The id 0 is a real one, which a plain check for truth would drop.
    expect(await lastPost(bank, '/bills/payments')).toMatchObject({
      amount: { value: 345 },
      card: { id: 0 },
      account: null,
    });

    // Escape closes the receipt; result-done is on the page behind it.
    await page.keyboard.press('Escape');
    await tap(page, 'result-done', 'dash-open-paymentHistory');
    await expect(page.getByTestId('history-row').first()).toContainText('345.00');
    await screenshot(page, `${language}-once-6`);
    // The same 345.00 must also stand first among the transactions of card 0, which shows that the
    // card was charged.
    await followLink(page, 'creditCards', { cardId: '0', step: 'details' });
    await expect(page.getByTestId(/^cc-tx-/).first()).toContainText('345.00');
  });

  // Bills 1 and 6 cost 1,250.00 and 75.00. The first is cut to 60, so the total is 135.00. The
  // bank then pays the first and refuses the second, which alone is offered again.
  test(`pays saved bills together and retries the failed one (${language})`, async ({ page, bank }) => {
    await openFlow(page, 'billPayment', { language });
    await tap(page, 'bill-1', 'bill-6');
    await audit(page);
    await screenshot(page, `${language}-saved-1`);
    await tap(page, 'bill-pay', 'pay-1');
    // One hundredth above the 1,250.00 that is due, the smallest step over the limit.
    await page.locator('#editAmount').fill('1250.01');
    await expect(page.locator('#editAmount')).toHaveAttribute('aria-invalid', 'true');
    await screenshot(page, `${language}-saved-2`);
    await page.locator('#editAmount').fill('40');
    await sheetDone(page);
    // The second edit replaces the first: the bill ends at 60, not at 40 or at 100.
    await tap(page, 'pay-1');
    await page.locator('#editAmount').fill('60');
    await sheetDone(page);
    await screenshot(page, `${language}-saved-3`);
    await tap(page, 'back');
    // The \D keeps a longer number such as 160.00 from passing for 60.00.
    await expect(page.getByTestId('bill-1')).toContainText(/\D60\.00/);
    await expect(page.getByTestId('choice-bar')).toContainText('135.00');
    await tap(page, 'bill-pay');
    await next(page, 'app-bill-payment');
    await chooseMethod(page, CARD);
    await screenshot(page, `${language}-saved-4`);
    await confirm(page);
    await expect(page.getByTestId('paid-lines')).toContainText('60.00');
    // toMatchObject allows further fields in an object but wants an array of the same length, so
    // exactly two bills were sent. In the first, amount is what is paid now and amountBill what
    // was due: 60 of 1,250.
    expect(await lastPost(bank, '/bills/multiPayments')).toMatchObject({
      amount: { value: 135 },
      account: null,
      card: { id: 0 },
      bills: [{ amount: { value: 60 }, amountBill: { value: 1250 }, paymentType: 'POST' }, { id: 6 }],
    });
    await screenshot(page, `${language}-saved-5`);
    await tap(page, 'view-receipt');
    await expect(page.getByTestId('receipt').getByTestId('row-from').first()).toContainText('•••• 0015');
    await screenshot(page, `${language}-saved-receipt`);
    const file = await download(page, () => tap(page, 'receipt-share'));
    expect(file.name).toBe('sadad-bill-payments.pdf');
    await page.keyboard.press('Escape');
    // The failed line leads to retry-one, and the payment page then holds that bill alone: 75.00,
    // not 135.00.
    await page.getByTestId('failed-lines').getByRole('button').click();
    await screenshot(page, `${language}-saved-6`);
    await tap(page, 'retry-one');
    await expect(page.locator('app-bill-payment').getByTestId('total')).toContainText('75.00');
    await tap(page, 'back');
    // 1,250.00 less the 60 that went through leaves 1,190.00, so the list has taken in the part
    // payment.
    await expect(page.getByTestId('bill-1')).toContainText('1,190.00');
  });
}

// Confirm is tapped twice here. The log may then hold two POSTs but a single PATCH, so the payment
// isn't confirmed a second time.
test('a payment whose answer is lost is made once', async ({ page, bank }) => {
  await openFlow(page, 'billPayment');
  await tap(page, 'bill-2', 'bill-pay');
  await next(page, 'app-bill-payment');
  await acceptTerms(page);
  await loseConfirmation(bank, '/private/v1/bills/multiPayments');
  await confirm(page);
  await expect(page.getByText('may already have gone through')).toBeVisible();
  // Without arguments this replaces the waiting trouble with an empty list, so the next try meets
  // no fault.
  await bank.faults();
  await page.locator('#confirm').click();
  await expect(page.getByText('Your payment is complete')).toBeVisible();
  expect(await bank.log('POST', '/private/v1/bills/multiPayments')).toHaveLength(2);
  expect(await bank.log('PATCH', /multiPayments/)).toHaveLength(1);
});

// Going back and forward must not hide the open question whether the payment was made. The page
// asks first, and Don't send ends the matter without a third POST.
test('after a lost answer, Back and Next ask before anything is sent again', async ({ page, bank }) => {
  await openFlow(page, 'billPayment');
  await tap(page, 'bill-2', 'bill-pay');
  await next(page, 'app-bill-payment');
  await acceptTerms(page);
  await loseConfirmation(bank, '/private/v1/bills/multiPayments');
  await confirm(page);
  await expect(page.getByText('may already have gone through')).toBeVisible();
  await bank.faults();
  await tap(page, 'back');
  await next(page, 'app-bill-payment');
  await page.getByRole('button', { name: "Don't send" }).click();
  // A request that went out in spite of the answer gets time to reach the log before it is
  // counted.
  await settle(page);
  expect(await bank.log('POST', '/private/v1/bills/multiPayments')).toHaveLength(2);
});

// Paying 84,000 leaves less on the account than the 1,250.00 of bill 1. Next must still open the
// following page, because that is where the customer reads about the shortfall and can choose
// another method.
test('an account that the last payment has emptied still leads to the page that changes it', async ({ page }) => {
  await openFlow(page, 'billPayment');
  await tap(page, 'bill-7', 'bill-pay', 'pay-7');
  await page.locator('#editAmount').fill('84000');
  await sheetDone(page);
  await next(page, 'app-bill-payment');
  await confirm(page);
  await tap(page, 'result-done', 'bill-1', 'bill-pay');
  await next(page, 'app-bill-payment');
  await expect(page.getByText("The available balance doesn't cover 1,250.00")).toBeVisible();
});

// The customer types the amount of this bill. 500.01 keeps Next disabled, while 120 lets the
// payment go as far as the bank, which then refuses it.
test('the Ministry of Justice takes a chosen amount; a refused bill is not shown as paid', async ({ page, bank }) => {
  await openFlow(page, 'sadadOneTimePayment');
  await findBill(page, '169', '4499');
  await next(page, 'app-sadad-one-time-payment');
  await page.locator('#amount').fill('500.01');
  await expect(page.locator('app-sadad-one-time-bill-page #next')).toBeDisabled();
  await page.locator('#amount').fill('120');
  await next(page, 'app-sadad-one-time-bill-page');
  await confirm(page);
  await expect(page.getByText("The biller didn't accept this payment.")).toBeVisible();
  // The refused request is in the log all the same. Its amountBill follows the typed 120, whereas
  // the part payment of a saved bill keeps the full sum there.
  expect(await lastPost(bank, '/bills/payments')).toMatchObject({
    amount: { value: 120 },
    bill: { amountBill: { value: 120 } },
  });
});

// Follows 250 through two ways back: from the review, and from the first page with the same
// subscriber. Both times it is shown as 250.00. Changing 4499 to 4500 makes it another bill, so
// the field must be empty.
test('an amount belongs to its bill: it is there after a step back, and another bill starts empty', async ({
  page,
}) => {
  await openFlow(page, 'sadadOneTimePayment');
  await findBill(page, '169', '4499');
  await next(page, 'app-sadad-one-time-payment');
  await page.locator('#amount').fill('250');
  await next(page, 'app-sadad-one-time-bill-page');
  await tap(page, 'back');
  await expect(page.locator('#amount')).toHaveValue('250.00');
  await tap(page, 'back');
  await next(page, 'app-sadad-one-time-payment');
  await expect(page.locator('#amount')).toHaveValue('250.00');
  await tap(page, 'back');
  await page.locator('#subscriberNo').fill('4500');
  await next(page, 'app-sadad-one-time-payment');
  await expect(page.locator('#amount')).toHaveValue('');
});

// Covers two choices that must not pay: a card that was tapped in the dialog but left with Escape,
// and a card that was taken but can't cover the bill.
test('a method that is only marked, or has too little, pays nothing', async ({ page, bank }) => {
  await bank.settings({ extraBillers: 1000 });
  await openFlow(page, 'sadadOneTimePayment');
  await reviewOneBill(page, '1999', '42');
  await tap(page, 'method-panel', `method-${CARD}`);
  await expect(page.getByRole('dialog')).not.toContainText(/US dollars|Gold account|0031/);
  await screenshot(page, 'methods');
  await page.keyboard.press('Escape');
  // Escape drops the mark, so the account from before is still the method.
  await expect(page.getByTestId('method-panel')).toContainText('Current account');
  await chooseMethod(page, '520000******0023');
  await acceptTerms(page);
  await page.locator('#confirm').click();
  await expect(page.getByText('Choose another way to pay')).toBeVisible();
  // undefined means that no payment request was sent at all, not that one was refused.
  expect(await lastPost(bank, '/bills/payments')).toBeUndefined();
});

// The two bills cost 0.10 and 0.20, whose sum in binary fractions is 0.30000000000000004, yet the
// bar must read 0.30. The exact text also catches a tick that is lost or counted twice.
test('ticks are exact and outlive a filter and a step back', async ({ page }) => {
  await openFlow(page, 'billPayment');
  await tap(page, 'bill-4', 'bill-5', 'bill-filter');
  await choose(page, page.getByRole('combobox', { name: 'Biller', exact: true }), 'Coast Gas');
  await screenshot(page, 'en-bill-filter');
  await tap(page, 'filter-apply');
  await expect(page.getByTestId('bill-5')).toBeHidden();
  await expect(page.getByTestId('choice-bar')).toHaveText('2 selected 0.30 SAR');
  // The filter hides bill 5 but doesn't untick it, so unticking bill 4 leaves one bill and 0.20.
  await tap(page, 'bill-4');
  await expect(page.getByTestId('choice-bar')).toHaveText('1 selected 0.20 SAR');
  await tap(page, 'bill-pay', 'back');
  await expect(page.getByTestId('choice-bar')).toHaveText('1 selected 0.20 SAR');
});

// The bill that is added here is the only one this customer has saved, which is why the list is
// empty after the deletion.
test('saves, renames and deletes a bill', async ({ page, bank }) => {
  await openFlow(page, 'sadad', { username: 'basim02', data: { step: 'addPayment' } });
  await screenshot(page, 'en-add-1');
  await tap(page, 'learn-oneTimePayment');
  await expect(page.getByRole('dialog')).toContainText("The bill isn't saved.");
  await screenshot(page, 'en-add-learn');
  await page.keyboard.press('Escape');
  await tap(page, 'option-addSadadBill');
  await findBill(page, '011', '555');
  await page.locator('#shortName').fill('Farm');
  await next(page, 'app-add-sadad-biller');
  await acceptTerms(page);
  await tap(page, 'back');
  await expect(page.locator('#shortName')).toHaveValue('Farm');
  await next(page, 'app-add-sadad-biller');
  await expect(page.locator('app-add-sadad-biller')).toBeHidden();
  await confirm(page);
  await tap(page, 'result-done');

  const row = page.locator('app-bill-payment-dashboard app-payable-row');
  await row.getByRole('button', { name: 'Details of Oasis Water' }).click();
  await screenshot(page, 'en-add-2');
  await tap(page, 'option-rename');
  await page.locator('#shortName').fill('Ranch');
  // The first rename fails, and the row must go on saying Farm. The sheet stays open with Ranch in
  // the field, so Enter there sends the name again.
  await bank.faults({ method: 'POST', path: '/private/v1/bills/800001/updateNickname', status: 500 });
  await sheetDone(page);
  await settle(page);
  await expect(row).toContainText('Farm');
  await page.locator('#shortName').press('Enter');
  await expect(row).toContainText('Ranch');

  // press() focuses the button and sends Enter to it, so the row needn't be swiped open first.
  await page.locator('qui-swipe-container').getByRole('button', { name: 'Delete' }).press('Enter');
  // last() takes the latest match in the page, since a name that fits several buttons would
  // otherwise make click() fail.
  await page.getByRole('button', { name: 'Delete bill' }).last().click();
  await confirmWithCode(page);
  await expect(page.getByText('No saved bills yet')).toBeVisible();
});

test('a failed list or inquiry says so and can be tried again', async ({ page, bank }) => {
  allowErrors(/inquiryBill: 400/);
  await bank.faults({ method: 'GET', path: '/private/v1/bills', status: 500 });
  await openFlow(page, 'billPayment');
  await expect(page.getByText("We couldn't load your bills")).toBeVisible();
  await tap(page, 'retry');
  await expect(page.getByTestId('bill-1')).toContainText('Overdue');
  await tap(page, 'back', 'dash-tab-PAYMENTS', 'dash-open-oneTimePayment');
  await findBill(page, '010', '000');
  await next(page, 'app-sadad-one-time-payment');
  await expect(
    page.getByText("The biller doesn't recognise this subscriber number. Check it and try again."),
  ).toBeVisible();
});

test('each tab of the history keeps to its own rows and filter', async ({ page, bank }) => {
  // The delay keeps the first tab's list under way while the customer is already on another tab.
  // settle lets the late answer arrive, and the two government rows must still stand after it.
  await bank.faults({ method: 'POST', path: '/private/v1/bills/history', delayMs: 1500 });
  await openFlow(page, 'sadad', { data: { step: 'x' } });
  await tap(page, 'history-tab-GOVERNMENT');
  await settle(page);
  // An array asks for exactly these rows in this order, so a row from another tab would fail it.
  await expect(page.getByTestId('history-row')).toHaveText([/Traffic violations/, /Passports/]);
  await tap(page, 'history-filter');
  // Nothing is chosen yet, so there is nothing to apply.
  await expect(page.getByTestId('filter-apply').getByRole('button')).toBeDisabled();
  await choose(page, page.getByRole('combobox', { name: 'Biller group', exact: true }), 'Passports');
  // All channels is a choice in the list but goes out as null, like the start date that nobody has
  // set.
  await choose(page, page.getByRole('combobox', { name: 'Channel', exact: true }), 'All channels');
  await screenshot(page, 'en-history-1');
  await tap(page, 'filter-apply');
  await expect(page.getByTestId('history-row')).toHaveText([/Passports/]);
  expect(await lastPost(bank, '/moi/payment/history')).toMatchObject({ biller: '092', channel: null, dateFrom: null });
  await tap(page, 'history-filter');
  await page.getByRole('dialog').getByText('Clear all').click();
  // Clear all takes effect at once: both rows are back while the dialog is still open, without a
  // tap on filter-apply.
  await expect(page.getByTestId('history-row')).toHaveCount(2);
  await page.keyboard.press('Escape');

  await tap(page, 'history-tab-REFUND');
  await expect(page.getByTestId('history-row').filter({ hasText: 'Passports' })).toContainText('In progress');
  await page.getByTestId('history-row').filter({ hasText: 'Passports' }).click();
  await expect(page.getByRole('dialog')).toContainText('In progress');
  await screenshot(page, 'en-history-2');
  await page.keyboard.press('Escape');

  await tap(page, 'history-tab-ESAL');
  await expect(page.getByTestId('history-row')).toHaveCount(6);
  await screenshot(page, 'en-history-3');
  await tap(page, 'history-filter');
  // A range from 200 to 100 is refused with a message. With 300 as its upper end the same sheet
  // can be applied, and two of the six rows remain.
  await page.getByLabel('Minimum amount').fill('200');
  await page.getByLabel('Maximum amount').fill('100');
  await page.getByLabel('Maximum amount').press('Enter');
  await expect(page.getByText('Enter at least the minimum amount.')).toBeVisible();
  await screenshot(page, 'en-history-4');
  await page.getByLabel('Maximum amount').fill('300');
  await tap(page, 'filter-apply');
  await expect(page.getByTestId('history-row')).toHaveCount(2);

  await tap(page, 'history-filter');
  await choose(page, page.getByRole('combobox', { name: 'Search by', exact: true }), 'Invoice number');
  await page.getByRole('textbox', { name: 'Invoice number' }).fill('90000777');
  await screenshot(page, 'en-history-5');
  await tap(page, 'filter-apply', 'history-row');
  await expect(page.getByRole('dialog')).toContainText('7790000777');
  await screenshot(page, 'en-history-6');
  await page.keyboard.press('Escape');

  await tap(page, 'history-filter');
  // Search by still stands on the invoice number from the last search, so it isn't chosen again.
  // The trailing space is deliberate input: the row must be found in spite of it.
  await page.getByRole('textbox', { name: 'Invoice number' }).fill('GC-2026-88 ');
  await tap(page, 'filter-apply', 'history-row');
  await expect(page.getByRole('dialog')).toContainText('77202688');
});

test('the history sends a choice together with the one that depends on it', async ({ page, bank }) => {
  await openFlow(page, 'sadad');
  await tap(page, 'history-filter');
  await choose(page, page.getByRole('combobox', { name: 'Biller group' }), 1);
  // exact is needed because a name matches as a substring by default, and Biller would also find
  // Biller group.
  await choose(page, page.getByRole('combobox', { name: 'Biller', exact: true }), 'Coast Gas');
  await screenshot(page, 'en-history-7');
  await tap(page, 'filter-apply');
  await expect(page.getByTestId('history-row')).toHaveCount(7);
  // The group and the biller that depends on it must arrive in one body; choosing the second may
  // not clear the first.
  expect(await lastPost(bank, '/bills/history')).toMatchObject({ billerGroupId: 1, billerId: '012' });
  await page.getByTestId('history-row').first().click();
  await expect(page.getByRole('dialog')).toContainText('5100210');
  await screenshot(page, 'en-history-8');
  await page.keyboard.press('Escape');

  await tap(page, 'history-tab-REFUND', 'history-filter');
  await choose(page, page.getByRole('combobox', { name: 'Biller', exact: true }), 'Passports');
  await choose(page, page.getByRole('combobox', { name: 'Service' }), 1);
  await screenshot(page, 'en-history-9');
  await tap(page, 'filter-apply');
  // No row count is awaited here, so settle gives the request time to be logged before lastPost
  // reads it.
  await settle(page);
  expect(await lastPost(bank, '/moi/refund/history')).toMatchObject({
    biller: expect.any(String),
    service: expect.any(String),
    radioSel: null,
  });

  await tap(page, 'history-tab-GOVERNMENT');
  await page.getByTestId('history-row').filter({ hasText: 'Passports' }).click();
  await expect(page.getByRole('dialog')).toContainText('Transaction date');
  // The first Back closes the dialog and stays in the history; the second leaves for the
  // dashboard.
  await pressBack(page);
  await expect(page.getByRole('dialog')).toBeHidden();
  await pressBack(page);
  await expect(page.locator('app-dashboard-view')).toBeVisible();
});
