/*
 * Walks through the request for an authorisation to drive abroad, from the trip to the receipt,
 * with answers of the bank lost, late or refused on the way. A GCC country goes straight from the
 * trip to the payment and needs an Absher code after the bank's own code. Other countries ask for
 * insurance, for one driver also for salary papers, and take a fee through `payLoan`. The helpers
 * stop just before the step that matters, so that faults can be set there. Afterwards the bank's
 * log shows how often something was really asked for, which the screen alone can't prove.
 */
import type { Page } from '@playwright/test';

import { dayFromToday } from '#stand-in/bank/dates';

import { allowErrors, expect, test } from './bank';
import { acceptTerms, bodies, choose, chooseAccount, goTo, mainButton, tap, upload } from './controls';
import { audit, confirmWithCode, download, type Login, loseConfirmation, pressBack, screenshot, settle } from './steps';
import { enterPeriod, openDrivers } from './vehicles.steps';

const autova = '/private/v1/autova';
const payLoan = `${autova}/nonGcc/payLoan/0`;
const gcc = '/private/v1/gccCountryIssueDrivingAuth';

/**
 * Ends on the request step with everything filled in, and leaves the way on to the caller, as it
 * depends on the country. The days are counted from today, so the period always lies ahead.
 */
async function enterTrip(page: Page, driver: number, country: string, login?: Login): Promise<void> {
  await openDrivers(page, 0, login);
  await goTo(page, 'request', `driver-abroad-${driver}`);
  await choose(page, 'country', country);
  await enterPeriod(page, dayFromToday(3), dayFromToday(20));
  await page.locator('#customerMobileNumber').fill('501234567');
  await page.locator('#driverIdVersion').fill('2');
}

/**
 * Ends with the terms accepted and nothing sent. Faults for the fee belong between this call and
 * the tap on `next`.
 */
async function reachPayment(page: Page, login?: Login): Promise<void> {
  await enterTrip(page, 1, 'Jordan', login);
  await goTo(page, 'insurance', 'next');
  await upload(page, 'insurance');
  await goTo(page, 'payment', 'next');
  await acceptTerms(page);
}

/**
 * Has to start on the request step with a GCC country. The bank's code comes first, and the Absher
 * sheet opens after it. Callers then type with the bare keyboard, which reaches whatever has the
 * focus, so the first box must be focused before this returns.
 */
async function askAbsher(page: Page): Promise<void> {
  await goTo(page, 'payment', 'next');
  await acceptTerms(page);
  await tap(page, 'next');
  await screenshot(page, 'abroad-bank-code');
  await confirmWithCode(page);
  await expect(page.getByTestId('absher-code').locator('input').first()).toBeFocused();
}

test('a GCC country is authorised at once with the Absher code', async ({ page, bank }) => {
  await enterTrip(page, 1, 'Kuwait');
  await chooseAccount(page, 'pay-account', 'account-1');
  await expect(page.getByTestId('row-total')).toContainText('57.50');
  await audit(page);
  await screenshot(page, 'abroad-request');
  await goTo(page, 'payment', 'next');
  await screenshot(page, 'abroad-payment');
  // Back to the request step, because `askAbsher` walks to the payment itself.
  await goTo(page, 'request', 'back');
  await askAbsher(page);
  await screenshot(page, 'abroad-absher');
  // The fourth digit sends the code; no button is tapped after it.
  await page.keyboard.type('1234');
  await expect(page.getByText('Authorised to drive abroad')).toBeVisible();
  await screenshot(page, 'abroad-done');
  expect((await download(page, () => tap(page, 'receipt-share'))).text).toContain('Kuwait');
  await goTo(page, 'drivers', 'result-done');
  await goTo(page, 'manage', 'driver-abroad-1');
  await tap(page, 'see-details');
  await expect(page.getByTestId('authorisation')).toContainText(/Kuwait.*Reference number/);
  await screenshot(page, 'abroad-manage');
  // An array in `toMatchObject` must also agree in length, so this proves a single PATCH. The
  // mobile number typed as 501234567 is sent with 966 in front, and the service fee is 50 where
  // the screen showed a total of 57.50.
  expect(await bodies(bank, 'PATCH', /gccCountryIssue/)).toMatchObject([
    {
      id: null,
      absherMobileNumber: '966501234567',
      account: { id: 1 },
      authPeriod: 1,
      otpCode: '1234',
      serviceFee: { value: 50 },
    },
  ]);
});

test('a lost confirmation for the GCC is only looked up', async ({ page, bank }) => {
  await enterTrip(page, 1, 'Qatar');
  await askAbsher(page);
  await loseConfirmation(bank, gcc);
  await page.keyboard.type('1234');
  await expect(page.getByText(/may already have gone through/)).toBeVisible();
  await bank.faults();
  await goTo(page, 'success', 'next');
  // The pattern counts the call for an Absher code and the authorisation itself, one each. A
  // second authorisation or a new code would make three. The `$` leaves out longer paths under the
  // same name.
  expect(await bank.log(undefined, /gccCountryIssueDrivingAuth$|drivingAuthOTP/)).toHaveLength(2);
});

test('a new Absher code does not follow the digits of an expired one', async ({ page }) => {
  await enterTrip(page, 1, 'Oman');
  // Must be in place before the sheet asks for its code. Only the expiry of the real answer is
  // changed, and only once, so the code that is sent again keeps its own time.
  await page.route(
    '**/drivingAuthOTP/**',
    async (route) => {
      const response = await route.fetch();
      await route.fulfill({ response, json: { ...(await response.json()), otpExpireTime: 1 } });
    },
    { times: 1 },
  );
  await askAbsher(page);
  // Two digits stay behind in the sheet. If they were kept, typing 1234 later would give 9912 in
  // the first four boxes.
  await page.keyboard.type('99');
  await pressBack(page); // only Cancel closes this sheet
  await tap(page, 'absher-resend');
  await expect(page.getByRole('timer')).toBeVisible();
  await expect(page.getByTestId('absher-code').locator('input').first()).toBeFocused();
  await page.keyboard.type('1234');
  await expect(page.getByText('Authorised to drive abroad')).toBeVisible();
});

test('a wrong Absher code ends the request', async ({ page }) => {
  // The wrong code is meant to draw a 400, so this error is announced before it happens.
  allowErrors(/PATCH .*gccCountryIssueDrivingAuth.*: 400/);
  await enterTrip(page, 1, 'Oman');
  await askAbsher(page);
  await page.keyboard.type('9999');
  await expect(page.getByText("We couldn't complete your request")).toBeVisible();
  // The trip is still filled in, so `askAbsher` can start again from here, with a new bank code as
  // well.
  await goTo(page, 'request', 'result-mend');
  await askAbsher(page);
  await page.keyboard.type('1234');
  await expect(page.getByText('Authorised to drive abroad')).toBeVisible();
});

test('neither a cancelled code nor a failed upload costs the fee again', async ({ page, bank }) => {
  await enterTrip(page, 3, 'Egypt');
  await goTo(page, 'insurance', 'next');
  await upload(page, 'insurance');
  await screenshot(page, 'abroad-insurance');
  // This driver has a salary step between insurance and payment, which the one in `reachPayment`
  // doesn't have.
  await goTo(page, 'salary', 'next');
  await page.locator('#sponsorsID').fill('1000000016');
  await page.locator('#dateSponsorsDOB').fill('05/03/1980');
  expect((await download(page, () => tap(page, 'blank-form'))).name).toBe('abroad_form.pdf');
  await upload(page, 'salaryCertificate', 'requestForm');
  await screenshot(page, 'abroad-salary');
  await goTo(page, 'payment', 'next');
  await acceptTerms(page);
  await tap(page, 'next');
  await page.locator('app-code-entry').getByRole('button', { name: 'Cancel' }).click();
  await page.getByRole('button', { name: 'Stop', exact: true }).click();
  // A count of zero means something only when a request set off by the tap would have had time to
  // arrive.
  await settle(page);
  expect(await bank.log('POST', payLoan)).toHaveLength(0);

  // Only one upload fails: the later `next` succeeds without the faults being cleared.
  await bank.faults({ method: 'POST', path: `${autova}/uploadSalaryCertificate`, status: 500 });
  await tap(page, 'next');
  await confirmWithCode(page);
  await expect(page.getByTestId('partly-done')).toBeVisible();
  await screenshot(page, 'abroad-partly');
  // Back and Cancel only raise the question of leaving here. Staying must keep what has been done,
  // so that `next` can go on from the failed upload without another code.
  await pressBack(page);
  await tap(page, 'cancel');
  await screenshot(page, 'abroad-leave');
  await page.getByRole('button', { name: 'Stay', exact: true }).click();
  await goTo(page, 'success', 'next');
  await screenshot(page, 'abroad-sent');
  // The fee, the PATCH and the insurance happen once, and only the salary certificate is sent
  // twice: the try that got the 500 and the one that went through.
  expect(await bank.log('POST', payLoan)).toHaveLength(1);
  expect(await bank.log('PATCH', /autova/)).toHaveLength(1);
  expect(await bodies(bank, 'POST', /uploadInsurance/)).toMatchObject([{ country: 'EG', feesPaid: true }]);
  expect(await bank.log('POST', /uploadSalary/)).toHaveLength(2);
});

for (const [trouble, status] of Object.entries({ 'without a response': 502, 'whose repeat is refused': 409 })) {
  test(`a fee ${trouble} is looked up, and never paid again`, async ({ page, bank }) => {
    await reachPayment(page);
    // With `after` the error comes when the bank has already handled the fee, so a later look-up
    // can find it paid. The look-ups fail as well, which leaves the app unable to tell.
    await bank.faults(
      { method: 'POST', path: payLoan, status, after: true },
      { method: 'GET', path: `${autova}/*`, status: 502, times: 99 },
    );
    await tap(page, 'next');
    await confirmWithCode(page);
    await expect(page.getByText(/may already have gone through/)).toBeVisible();
    // The 99 failing look-ups would outlast the test, so they are cleared before the next try.
    await bank.faults();
    await tap(page, 'next');
    await confirmWithCode(page);
    await expect(page.getByText('Request sent')).toBeVisible();
    expect(await bank.log('POST', payLoan)).toHaveLength(1);
    expect(await bank.log('POST', autova)).toHaveLength(1);
  });
}

// The faults in the middle decide the case. Without one, the cancelling PATCH works and the second
// try pays anew, which makes two calls of `payLoan`. With a 409 the request lives on, its fee
// arrives late, and the second try finds it, which leaves one.
for (const [outcome, cancel, fees] of [
  ['is not taken any more', [], 2],
  ['is found if it was taken', [{ method: 'PATCH', path: `${autova}/*`, status: 409 }], 1],
] as const) {
  test(`a fee that the bank refuses while it is at work on it ${outcome}`, async ({ page, bank }) => {
    await reachPayment(page);
    const body = { message: 'Being processed.' };
    // The refusal is shown while the bank goes on with the fee for another two seconds.
    await bank.faults({ method: 'POST', path: payLoan, status: 409, lateMs: 2000, body }, ...cancel);
    await tap(page, 'next');
    await confirmWithCode(page);
    await expect(page.getByText('No money left your account. Being processed.')).toBeVisible();
    // The logged PATCH gives both the path of the request and the app's own authorisation, with
    // which the test can read the request directly.
    const [{ headers, path }] = await bank.log('PATCH', /autova/);
    const request = async () =>
      (await page.request.get(`/api${path}`, { headers: { authorization: headers['authorization'] } })).json();
    // A fee that is still being handled gets its journal id later, so this has to be polled. A
    // cancelled request can be read at once, because the notice appears after the cancelling.
    if (cancel.length) await expect.poll(async () => (await request()).feeJournalId).toBeTruthy();
    else expect(await request()).toMatchObject({ state: 'CANCELLED' });
    await goTo(page, 'request', 'result-mend');
    await goTo(page, 'insurance', 'next');
    await goTo(page, 'payment', 'next');
    await acceptTerms(page);
    await tap(page, 'next');
    await confirmWithCode(page);
    await expect(page.getByText('Request sent')).toBeVisible();
    expect(await bank.log('POST', payLoan)).toHaveLength(fees);
  });
}

test('a fee that the bank refuses, and can not look up, is told as refused', async ({ page, bank }) => {
  await reachPayment(page);
  // A 404 is an answer, unlike the 502 in the next test, so the refusal is told straight away and
  // not left open.
  await bank.faults(
    { method: 'POST', path: payLoan, status: 400, body: { code: 'LIMIT', message: 'Your limit is reached.' } },
    { method: 'GET', path: `${autova}/*`, status: 404, times: 99 },
  );
  await tap(page, 'next');
  await confirmWithCode(page);
  await expect(page.getByText('No money left your account. Your limit is reached.')).toBeVisible();
});

test('a refused fee that could not be looked up is told as refused at the next try', async ({ page, bank }) => {
  await reachPayment(page);
  // Just two look-ups fail, so the next try gets through without the faults being cleared.
  await bank.faults(
    { method: 'POST', path: payLoan, status: 400, body: { code: 'LIMIT', message: 'Your limit is reached.' } },
    { method: 'GET', path: `${autova}/*`, status: 502, times: 2 },
  );
  await tap(page, 'next');
  await confirmWithCode(page);
  await expect(page.getByText(/may already have gone through/)).toBeVisible();
  // No code is asked for this time, and the bank's own reason from the first try still has to
  // appear.
  await goTo(page, 'unsuccessful', 'next');
  await expect(page.getByText('No money left your account. Your limit is reached.')).toBeVisible();
  await screenshot(page, 'abroad-fee-refused');
  await goTo(page, 'request', 'result-mend');
});

test('a customer without an account sends the request without the fee', async ({ page, bank }) => {
  await reachPayment(page, { username: 'rana_18' });
  // Without a fee the button speaks of sending, but the bank's code is needed all the same.
  await expect(mainButton(page)).toHaveText('Send request');
  await tap(page, 'next');
  await confirmWithCode(page);
  await expect(page.getByText('Request sent')).toBeVisible();
  expect(await bank.log('POST', payLoan)).toHaveLength(0);
});

test('other days wait for their own price', async ({ page, bank }) => {
  await enterTrip(page, 1, 'Bahrain');
  // Waits until the first price is there. Otherwise the fault below could hit that one instead of
  // the price for the new days.
  await expect(mainButton(page)).toBeEnabled();
  await bank.faults({
    method: 'POST',
    path: '/private/v1/alDrivingGccCountryAuthFee/withPeriod',
    status: 500,
    times: 9,
  });
  await enterPeriod(page, dayFromToday(3), dayFromToday(50));
  await expect(page.getByTestId('load-failed')).toBeVisible();
  // The price of the earlier days must not serve for the new ones, so the way on stays shut until
  // a price has loaded.
  await expect(mainButton(page)).toBeDisabled();
  await bank.faults();
  await tap(page, 'retry');
  // Day 3 to day 50 costs 115.00, twice the 57.50 shown for day 3 to day 20 in the first test, so
  // an old total can't pass here.
  await expect(page.getByTestId('row-total')).toContainText('115.00');
});

test("giving up at the bank's code closes the sheet for Absher, too", async ({ page, bank }) => {
  await enterTrip(page, 1, 'Oman');
  await goTo(page, 'payment', 'next');
  await acceptTerms(page);
  await tap(page, 'next');
  await page.locator('app-code-entry').getByRole('button', { name: 'Cancel' }).click();
  await page.getByRole('button', { name: 'Stop', exact: true }).click();
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await goTo(page, 'request', 'back');
  // The Absher code is asked for only after the bank's code, so giving up before that must leave
  // no such call.
  expect(await bank.log('GET', /drivingAuthOTP/)).toHaveLength(0);
});

test('giving up at the Absher code changes nothing', async ({ page, bank }) => {
  await enterTrip(page, 1, 'Oman');
  await askAbsher(page);
  await page.getByRole('dialog').getByRole('button', { name: 'Cancel' }).click();
  await expect(page.getByTestId('absher-code')).toBeHidden();
  // Opening the terms shows that the page behind the closed sheet can be used again.
  await page.getByText('Read the terms').click();
  await expect(page.getByTestId('terms-download')).toBeVisible();
  await screenshot(page, 'abroad-terms');
  await page.keyboard.press('Escape');
  await goTo(page, 'request', 'back');
  expect(await bank.log('PATCH', /gccCountryIssue/)).toHaveLength(0);
});

test('a pending request offers customer care, and a foreign driver only the GCC', async ({ page, bank }) => {
  await openDrivers(page, 1);
  await goTo(page, 'manage', 'driver-abroad-3');
  await screenshot(page, 'abroad-pending');
  await tap(page, 'customer-care');
  await expect(page.getByText("We're here to help")).toBeVisible();
  await page.keyboard.press('Escape');
  await goTo(page, 'drivers', 'done');
  await goTo(page, 'manage', 'driver-abroad-2');
  await goTo(page, 'request', 'next');
  await tap(page, 'country');
  // The open list comes first: once it shows a GCC country, the zero below tells that the other
  // countries were not asked for.
  await expect(page.getByRole('option', { name: 'Oman' })).toBeVisible();
  expect(await bank.log('GET', '/private/v1/noGccCountries')).toHaveLength(0);
});
