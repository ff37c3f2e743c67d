/*
 * Plays paying the fees of government services and claiming them back, in a browser against the
 * bank fixture. A flow runs from the form to a review, then through the terms and a code to its
 * result; the helpers cover these steps, so that a test can start at the point it is about. The
 * two tests in the loop run once in each language, with patterns that match both. The others deal
 * with refusals, lost answers and late lists, and count the requests in the bank's log to show
 * what was paid.
 */
import type { Page } from '@playwright/test';

import { allowErrors, expect, test } from './bank';
import { acceptTerms, choose, inputOf, languages, lastPost, mainButton, next, tap } from './controls';
import { chooseMethod } from './payments.steps';
import {
  audit,
  confirmWithCode,
  download,
  followLink,
  logIn,
  loseAnswers,
  loseConfirmation,
  openFlow,
  screenshot,
  settle,
} from './steps';

const MOI = '/private/v1/moi';

/**
 * The sheet of services must be gone before a test goes on, since the form's fields lie behind it
 * and depend on the choice.
 */
async function chooseService(page: Page, key: number): Promise<void> {
  await tap(page, 'serviceField', `gov-service-${key}`);
  await expect(page.getByRole('dialog')).toBeHidden();
}

/**
 * The field called name takes a typed ID, so the first dropdown of the form is set to typing
 * beforehand, in either language.
 */
async function typeId(page: Page, name: string, id: string): Promise<void> {
  await choose(page, page.locator('app-government-fields qui-dropdown-field >> nth=0'), /Enter an ID|إدخال رقم الهوية/);
  await inputOf(page, name).fill(id);
}

/** A service that asks for the Iqama number alone, up to its review. */
async function reviewFor(page: Page, id: string): Promise<void> {
  // The ID decides how the tests below end: 2000000014 is paid, 2000000015 is refused, as a fee
  // and as a refund, and 2000000007 has nothing due.
  await chooseService(page, 8);
  await typeId(page, 'iqamaIdUnRegistered', id);
  await next(page);
}

async function confirm(page: Page): Promise<void> {
  await acceptTerms(page);
  await page.locator('#confirm').click();
}

for (const language of languages) {
  test(`a fee is found, paid once and shared, in ${language}`, async ({ page, bank }) => {
    await openFlow(page, 'governmentPayment', { language });
    await tap(page, 'serviceField');
    await inputOf(page, 'searchField').fill(language === 'en' ? 'iqa' : 'اقامة');
    await expect(page.getByTestId('gov-service-26')).toBeHidden();
    await screenshot(page, `${language}-pay-1`);
    await tap(page, 'gov-service-3');
    await choose(page, 'iqamaIdDropDown', /A registered|مستفيد مسجّل/);
    await choose(page, 'iqamaIdRegistered', /2000000014/);
    // A person alone is not enough for this service; the button waits for the duration, which is
    // sent as the parameter value 2.
    await expect(mainButton(page)).toBeDisabled();
    await choose(page, 'iqamaDuration', /2 years|سنتان/);
    await audit(page);
    await screenshot(page, `${language}-pay-2`);
    await next(page);

    await expect(page.getByTestId('row-total')).toContainText('200.00');
    await audit(page);
    await screenshot(page, `${language}-pay-3`);
    await confirm(page);
    await confirmWithCode(page);
    await expect(page.locator('app-government-payment-success')).toBeVisible();
    await screenshot(page, `${language}-pay-4`);
    await tap(page, 'view-receipt');
    await screenshot(page, `${language}-pay-5`);
    const receipt = await download(page, () => tap(page, 'receipt-share'));

    expect(receipt.name).toBe('government-payment-receipt.pdf');
    // A plain string matches the whole path, so the POST to /moi/calculateFee that comes before
    // the review is not counted as a payment.
    expect(await bank.log('POST', MOI)).toHaveLength(1);
    expect(await lastPost(bank, '/moi')).toMatchObject({
      type: 'MOI_PAYMENT',
      amount: { value: 200 },
      feeData: { beneficiaryId: '2000000014', serviceCode: '3', params: [{ name: 'IqamaDurationYrs', value: '2' }] },
    });
  });

  test(`a refund is accepted or rejected, and the next one starts empty, in ${language}`, async ({ page, bank }) => {
    await openFlow(page, 'governmentRefund', { language });
    await chooseService(page, 26);
    await inputOf(page, 'vehicleSequenceNumber').fill('123456715');
    await next(page);
    await expect(page.getByTestId('row-id')).toContainText('123456715');
    await screenshot(page, `${language}-refund-1`);
    await confirm(page);
    await confirmWithCode(page);
    await expect(page.locator('app-government-refund-failed')).toContainText(/Rejected|مرفوض/);
    await screenshot(page, `${language}-refund-2`);

    // Two steps back: the first leaves the failure for the review, the second returns to the form,
    // which must still hold the rejected number.
    await tap(page, 'try-again', 'back');
    await expect(inputOf(page, 'vehicleSequenceNumber')).toHaveValue('123456715');
    await inputOf(page, 'vehicleSequenceNumber').fill('123456789');
    await next(page);
    await confirm(page);
    await confirmWithCode(page);
    await expect(page.locator('app-government-refund-success')).toBeVisible();
    await tap(page, 'view-receipt');
    await screenshot(page, `${language}-refund-3`);
    expect((await download(page, () => tap(page, 'receipt-share'))).name).toBe('government-refund-receipt.pdf');
    expect(await lastPost(bank, '/moi/refund')).toMatchObject({ beneficiaryId: '', params: [{ value: '123456789' }] });

    await page.keyboard.press('Escape');
    await tap(page, 'result-done');
    await expect(page.locator('app-dashboard-view')).toBeVisible();
    await settle(page);
    await followLink(page, 'governmentRefund');
    // The form opened anew must not hold 123456789 from the refund just made, or the button would
    // be enabled.
    await expect(mainButton(page)).toBeDisabled();
  });
}

test('the form survives Back, but not another service or a date that does not exist', async ({ page, bank }) => {
  await openFlow(page, 'governmentPayment');
  await chooseService(page, 17);
  await typeId(page, 'nationalIdNumber', '1000000016');
  await inputOf(page, 'birthDate').fill('15/09/1445');
  await next(page);
  await expect(page.getByTestId('row-beneficiary')).toContainText('AMAL');
  expect(await lastPost(bank, '/moi/calculateFee')).toMatchObject({
    params: [{ name: 'EventDate', value: '1445-09-15' }],
  });

  await tap(page, 'back');
  await expect(mainButton(page)).toBeEnabled();
  await inputOf(page, 'birthDate').fill('15/13/1445');
  await expect(mainButton(page)).toBeDisabled();
  // The valid date is put back first. Otherwise the button would still be off because of month 13,
  // and the check after the change of service would prove nothing.
  await inputOf(page, 'birthDate').fill('15/09/1445');
  await expect(mainButton(page)).toBeEnabled();
  await chooseService(page, 54);
  await expect(page.getByTestId('nationalIdNumberDropDown')).toBeVisible();
  await expect(mainButton(page)).toBeDisabled();
});

test('nothing due opens no review, and too little money asks for no code', async ({ page, bank }) => {
  await openFlow(page, 'governmentPayment', { username: 'basim02', code: null });
  await reviewFor(page, '2000000007');
  await expect(page.getByText("There's nothing to pay")).toBeVisible();

  // With nothing due the form stays open, so another service can be chosen without going back.
  await chooseService(page, 39);
  await typeId(page, 'employerId', '2000000022');
  await inputOf(page, 'numberOfVisas').fill('3');
  await choose(page, 'visaType', 'Seasonal work');
  await next(page);
  await page.getByRole('button', { name: 'OK' }).click();
  await confirm(page);
  await expect(page.getByRole('heading', { name: 'Choose another account' })).toBeVisible();
  // The shortage is found before the payment is created: no code was entered, and the log holds no
  // POST for it.
  expect(await bank.log('POST', MOI)).toEqual([]);
});

test('the chosen account stays after a refusal', async ({ page }) => {
  allowErrors(/400/);
  await openFlow(page, 'governmentPayment');
  await reviewFor(page, '2000000015');
  await tap(page, 'method-panel');
  await expect(page.getByRole('radio')).toHaveCount(2);
  // Takes the number of the last account on offer from its test id, as method-12 would give 12.
  // The pattern asks for a digit, which leaves out method-panel. Choosing an account by hand is
  // what makes the check after the refusal meaningful.
  const number = (await page
    .getByTestId(/^method-\d/)
    .last()
    .getAttribute('data-test'))!.replace('method-', '');
  await page.keyboard.press('Escape');
  await chooseMethod(page, number);
  await confirm(page);
  await confirmWithCode(page);
  await expect(page.getByText('refused this payment')).toBeVisible();
  await tap(page, 'try-again');
  await expect(page.getByTestId('method-panel')).toContainText('Everyday account');
});

test('a lost answer is settled on the review, without a second payment', async ({ page, bank }) => {
  await openFlow(page, 'governmentPayment');
  await reviewFor(page, '2000000014');
  await acceptTerms(page);
  await loseConfirmation(bank, MOI);
  await confirm(page);
  await confirmWithCode(page);
  await expect(page.getByText('may already have gone through')).toBeVisible({ timeout: 20_000 });
  await bank.faults();
  // No code follows this time. The payment went through at the first try, so confirming again only
  // has to find that out, and the log keeps a single POST.
  await confirm(page);
  await expect(page.getByText('Your fee is paid')).toBeVisible();
  expect(await bank.log('POST', MOI)).toHaveLength(1);

  await tap(page, 'result-done');
  // 200.00 less than the 84,250.75 that the current account shows before a payment, so the fee was
  // taken once.
  await expect(page.locator('app-dashboard-view')).toContainText('84,050.75');
  await page.getByRole('button', { name: 'Payments' }).click();
  await page.getByText('Payment history').click();
  await tap(page, 'history-tab-GOVERNMENT');
  await expect(page.getByTestId('history-row').first()).toContainText(/Residents & visitors.*200\.00/);
});

test('a fee that never reached the bank, and is refused then, may be paid anew', async ({ page, bank }) => {
  allowErrors(/PATCH .*moi.*: 400/);
  await openFlow(page, 'governmentPayment');
  await reviewFor(page, '2000000015');
  await loseAnswers(page, `${MOI}/*`, 2); // the confirmation, and the question about it
  await confirm(page);
  await confirmWithCode(page);
  await expect(page.getByText('may already have gone through')).toBeVisible();
  // Unlike a payment that went through, this one needs a second code, because nothing of the first
  // confirmation had reached the bank.
  await page.locator('#confirm').click();
  await confirmWithCode(page);
  await expect(page.getByText('The government service refused this payment.')).toBeVisible();
  await screenshot(page, 'fee-refused');
  // The first confirmation was cut off and is missing here. SUCCESS is the second try, which the
  // bank refuses, and CANCELLED then gives up the payment, so that a new one can start.
  expect((await bank.log('PATCH', /moi/)).map(({ body }) => body?.['state'])).toEqual(['SUCCESS', 'CANCELLED']);
});

test('a beneficiary added from the payments tab is offered, also by a list that comes late', async ({ page, bank }) => {
  await logIn(page, { username: 'basim02', code: null });
  await page.getByText('Payments', { exact: true }).click();
  await page.getByText('Add a government beneficiary').click();
  await page.locator('#subscription').fill('2000000055');
  await page.locator('#nickname').fill('Cook');
  await screenshot(page, 'en-beneficiary-1');
  await page.locator('#next').click();
  await confirm(page);
  await tap(page, 'result-done');

  // The list is held back for a second, so the service and the kind of ID are chosen before it
  // arrives. The new beneficiary must then appear in the field by itself and enable the button,
  // without being picked.
  await bank.faults({ path: `${MOI}/beneficiaries`, delayMs: 1000 });
  await page.getByText('Government payments', { exact: true }).click();
  await chooseService(page, 8);
  await choose(page, 'iqamaIdDropDown', 'A registered');
  await expect(page.getByTestId('iqamaIdRegistered')).toContainText('Cook • 2000000055');
  await expect(mainButton(page)).toBeEnabled();
});

test('a claim that is lost is not explained by the rejection before it, also with reduced motion', async ({ page }) => {
  // Set before the flow opens, so that every change of page in this test happens with reduced
  // motion.
  await page.emulateMedia({ reducedMotion: 'reduce' });
  await openFlow(page, 'governmentRefund');
  await reviewFor(page, '2000000015');
  await confirm(page);
  await confirmWithCode(page);
  const failed = page.locator('app-government-refund-failed');
  await expect(failed).toContainText('Rejected');

  await tap(page, 'try-again');
  await loseAnswers(page, `${MOI}/refund`);
  // The claim itself is cut off here, so no code is asked for and the failure page follows at
  // once. That page showed the bank's rejection a moment ago, and the old reason must not stand
  // there for a claim that has no answer.
  await confirm(page);
  await expect(failed).toBeVisible();
  await expect(failed).not.toContainText('Rejected');
});
