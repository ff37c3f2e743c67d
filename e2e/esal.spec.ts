/*
 * Pays invoices through eSAL and looks after the payer IDs they belong to. A payment runs from the
 * list, or from an invoice found by its number, over the amount and the method to a review, and
 * ends in lines that were paid or failed, which can be retried. The tests compare the sums on the
 * page with those in the request, because a part payment, a retry or a search changes what is due.
 */
import { expect, test } from './bank';
import { acceptTerms, choose, languages, lastPost, next, sheetDone, tap } from './controls';
import { CARD, chooseMethod, confirm } from './payments.steps';
import { audit, confirmWithCode, download, loseConfirmation, openFlow, screenshot } from './steps';

const PAYMENTS = '/sadad/esal/payments';

for (const language of languages) {
  test(`pays invoices, one in part, and retries that part (${language})`, async ({ page, bank }) => {
    await openFlow(page, 'esal', { language });
    await expect(page.getByTestId('esal-90000001')).toBeVisible();
    await screenshot(page, `${language}-esal-1`);
    await tap(page, 'esal-select', 'esal-90000001', 'esal-90000099');
    // This invoice can't be chosen, so it must offer no checkbox even while the list is in
    // selection mode.
    await expect(page.getByTestId('esal-90000004').getByRole('checkbox')).toHaveCount(0);
    await audit(page);
    await screenshot(page, `${language}-esal-2`);
    // Going back and returning must keep the two chosen invoices; the rest of the test pays both.
    await tap(page, 'esal-pay', 'back', 'esal-pay', 'pay-90000099');
    // A part payment can't be just any sum: 49.99 is marked as invalid, while 80 is taken.
    await page.locator('#editAmount').fill('49.99');
    await expect(page.locator('#editAmount')).toHaveAttribute('aria-invalid', 'true');
    await page.locator('#editAmount').fill('80');
    await sheetDone(page);
    await tap(page, 'back');
    // The part that was entered has to show in the list too, and to hold when the payment is
    // opened again.
    await expect(page.getByTestId('esal-90000099')).toContainText('80.00');
    await tap(page, 'esal-pay');
    await chooseMethod(page, CARD);
    await screenshot(page, `${language}-esal-3`);
    await next(page, 'app-invoice-payment');
    await acceptTerms(page);
    await screenshot(page, `${language}-esal-4`);
    await confirm(page);
    await expect(page.getByTestId('paid-lines')).toContainText('100.00');
    // Both invoices are sent together, 100 and the part of 80, hence 180. The card's id is 0, so
    // code that tests it for truth instead of null would lose the card.
    expect(await lastPost(bank, PAYMENTS)).toMatchObject({
      account: null,
      card: { id: 0 },
      sadadEsalInvoices: { totalAmount: { value: 180 }, searchRequest: { searchType: 'PAYER_ID' } },
    });
    await screenshot(page, `${language}-esal-5`);
    await tap(page, 'view-receipt');
    await expect(page.getByTestId('receipt')).toContainText('90000001');
    await page.keyboard.press('Escape');
    await tap(page, 'retry-all');
    await confirm(page);
    await expect(page.getByTestId('failed-lines')).toContainText('80.00');
    // The retry sends the failed part alone. A total of 180 would pay the first invoice twice, and
    // the full amount of the second would ignore the chosen part.
    expect(await lastPost(bank, PAYMENTS)).toMatchObject({ sadadEsalInvoices: { totalAmount: { value: 80 } } });
  });
}

test('an invoice found by its number is paid once when the answer is lost', async ({ page, bank }) => {
  await openFlow(page, 'esal', { data: { step: 'newEsalPayment' } });
  await choose(page, page.locator('#paymentType'), 'Pay an invoice');
  await page.locator('#invoiceNumber').fill('90000777');
  await next(page, 'app-new-esal-payment');
  await next(page, 'app-new-esal-payment-invoice');
  await acceptTerms(page);
  // The payment goes through but its answer is lost, so the page can neither claim success nor
  // offer a blind repeat.
  await loseConfirmation(bank, `/private/v1${PAYMENTS}`);
  await confirm(page);
  await expect(page.getByText('may already have gone through')).toBeVisible();
  await bank.faults();
  // With the faults cleared, the second confirm has to find the payment that was already made and
  // lead to its receipt. The log at the end must hold a single post.
  await page.locator('#confirm').click();
  await tap(page, 'view-receipt');
  const { name, text } = await download(page, () => tap(page, 'receipt-share'));
  expect([name, text]).toEqual(['esal-invoice-payments.pdf', expect.stringContaining('640.00')]);
  expect(await bank.log('POST', `/private/v1${PAYMENTS}`)).toHaveLength(1);
});

test('a found invoice that fails is retried on its own review, at the amount that was chosen', async ({ page }) => {
  await openFlow(page, 'esal');
  await tap(page, 'esal-new');
  await choose(page, page.locator('#paymentType'), 'Pay an invoice');
  await page.locator('#invoiceNumber').fill('90000099');
  await next(page, 'app-new-esal-payment');
  await tap(page, 'pay-90000099');
  await page.locator('#editAmount').fill('80');
  await screenshot(page, 'en-esal-found');
  await sheetDone(page);
  await next(page, 'app-new-esal-payment-invoice');
  // The bank need not repeat the part payment in its answer.
  await page.route(`**/private/v1${PAYMENTS}/*`, async (route) => {
    // Lets the request reach the bank and takes the part payment out of its answer, so the 80 on
    // the retry's review can come from nowhere but the app's own memory of the choice.
    const json = await (await route.fetch()).json();
    delete json.sadadEsalInvoices.invoicesDetail[0].paymentAmount;
    await route.fulfill({ json });
  });
  await confirm(page);
  await page.getByTestId('failed-lines').getByRole('button').click();
  await tap(page, 'retry-one');
  await expect(page.locator('app-new-esal-payment-review').getByTestId('total')).toHaveText('80.00 SAR');
});

test('a tap chooses what pays, unless it has too little', async ({ page, bank }) => {
  await openFlow(page, 'esal');
  // The second card is tapped last but has too little, so the first must stay chosen. The checks
  // below look at it in the reopened list, on the panel and in the request.
  await tap(page, 'esal-90000001', 'esal-pay-one', 'method-panel', `method-${CARD}`, 'method-520000******0023');
  await page.getByRole('button', { name: 'Change payment method' }).click();
  await expect(page.getByTestId(`method-${CARD}`).getByRole('radio')).toBeChecked();
  await screenshot(page, 'en-esal-methods');
  await page.keyboard.press('Escape');
  await expect(page.getByTestId('method-panel')).toContainText('•••• 0015');
  await next(page, 'app-invoice-payment');
  await confirm(page);
  expect(await lastPost(bank, PAYMENTS)).toMatchObject({ account: null, card: { id: 0 } });
});

test('adds a payer ID and deletes it', async ({ page }) => {
  await openFlow(page, 'esal', { username: 'basim02', data: { step: 'payerIdMaintenance' } });
  await expect(page.getByText('No payer IDs yet')).toBeVisible();
  await tap(page, 'payer-add');
  // Eleven digits are one too few and keep the button disabled although the name is filled in; the
  // twelfth enables it.
  await page.locator('#payerId').fill('12345678901');
  await page.locator('#shortName').fill('Office');
  await expect(page.locator('#next')).toBeDisabled();
  await page.locator('#payerId').fill('123456789012');
  await screenshot(page, 'en-payer-1');
  await next(page, 'app-new-esal-payment');
  await confirm(page);
  await tap(page, 'result-done', 'payer-123456789012');
  await screenshot(page, 'en-payer-2');
  await tap(page, 'payer-delete');
  await page.getByRole('button', { name: 'Delete payer ID' }).click();
  await confirmWithCode(page);
  // A deletion has a receipt as well, and it has to name the payer ID that no longer exists.
  await tap(page, 'view-receipt');
  await expect(page.getByTestId('receipt')).toContainText('123456789012');
  await page.keyboard.press('Escape');
  await tap(page, 'result-done');
  await expect(page.getByText('No payer IDs yet')).toBeVisible();
});

for (const language of languages) {
  test(`an invoice is found by its number as the supplier writes it, and paid (${language})`, async ({
    page,
    bank,
  }) => {
    await openFlow(page, 'esal', { language });
    await tap(page, 'esal-filter');
    const filter = page.getByRole('dialog').locator('input').first();
    // Invoice numbers may hold letters and signs, so the field must not ask for a digits-only
    // keyboard.
    await expect(filter).not.toHaveAttribute('inputmode');
    await filter.fill('2026/88-GC');
    // The number keeps its left-to-right order on the Arabic page as well; otherwise its parts
    // would appear swapped around the signs.
    await expect(filter).toHaveCSS('direction', 'ltr');
    await screenshot(page, `${language}-esal-number`);
    // Arabic-Indic digits, a trailing blank and an invisible direction mark, as a copied text may
    // bring them. The filter has to reduce this to GC-2026-88 to find the invoice.
    await filter.fill('GC-٢٠٢٦-88 \u200e');
    await tap(page, 'filter-apply');
    await expect(page.getByTestId('esal-GC-2026-88')).toBeVisible();

    await tap(page, 'esal-new');
    // Chosen by position, because the label differs between the languages.
    await choose(page, page.locator('#paymentType'), 0);
    await expect(page.locator('#invoiceNumber')).not.toHaveAttribute('inputmode');
    await page.locator('#invoiceNumber').fill(' GC-2026-88');
    await screenshot(page, `${language}-esal-new-number`);
    await next(page, 'app-new-esal-payment');
    await next(page, 'app-new-esal-payment-invoice');
    await confirm(page);
    await expect(page.getByTestId('view-receipt')).toBeVisible();
    // The leading blank that was typed must be gone from the number that is sent.
    expect(await lastPost(bank, PAYMENTS)).toMatchObject({
      sadadEsalInvoices: { invoicesDetail: [{ invoiceNumber: 'GC-2026-88' }], totalAmount: { value: 75 } },
    });
  });
}

test('what the search hides is not paid; the filter finds an invoice by its number', async ({ page }) => {
  await openFlow(page, 'esal');
  await tap(page, 'esal-select', 'esal-90000001', 'esal-90000003');
  // Two invoices are chosen, but the search leaves one of them in view. The bar has to count and
  // add up that one alone, or the customer would pay something hidden. The search finds 1,500.50
  // although 1500 is typed without the comma.
  await page.getByTestId('esal-search').getByRole('searchbox').fill('1500');
  await expect(page.getByTestId('choice-bar')).toHaveText('1 selected 1,500.50 SAR');
  await page.getByTestId('esal-search').getByRole('searchbox').clear();
  // The second tap on esal-select ends the selection, so that a tap on an invoice opens it instead
  // of choosing it.
  await tap(page, 'esal-select', 'esal-filter');
  await page.getByRole('dialog').getByLabel('Invoice number').fill('90000777');
  await screenshot(page, 'en-esal-filter');
  await tap(page, 'filter-apply', 'esal-90000777');
  await screenshot(page, 'en-esal-invoice');
  await tap(page, 'esal-pay-one');
  await expect(page.locator('app-invoice-payment').getByTestId('total')).toHaveText('640.00 SAR');
});
