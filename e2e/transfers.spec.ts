/*
 * Takes payments from the amount through the selection and the details to the review and the
 * result, and checks both what the customer sees and what the bank was asked to do. For a
 * transfer, going on to the review creates a record with POST; the confirmation then asks for
 * SUCCESS with PATCH, and giving it up by going back asks for CANCELLED. That is why tests compare
 * `bodies` for the number and content of records, and `patches` for their fate. Many also check a
 * balance, counted from 84,250.75 on the current account or 21,480.35 on the everyday account.
 * Faults are set right before the step they are meant for, and `bank.faults()` clears them.
 */
import type { Page } from '@playwright/test';

import { allowErrors, expect, test } from './bank';
import {
  api,
  bodies,
  choose,
  enter,
  heading,
  inputOf,
  languages,
  logInWithCard,
  mainButton,
  next,
  tap,
  tapTwice,
} from './controls';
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
  settle,
} from './steps';
import { choosePayee, enterAmount, giveCodeUp, patches, repeatMonthly, review, startTransfer } from './transfers.steps';

/**
 * Waits for the result page to go first, since the name of the account could otherwise be found
 * there and tapped. The name depends on the language, the test id of the tab doesn't.
 */
async function openScheduled(page: Page, language = 'en'): Promise<void> {
  await expect(page.getByTestId('result-done')).toHaveCount(0);
  await page
    .getByText(language === 'ar' ? 'الحساب الجاري' : 'Current account')
    .first()
    .click();
  await tap(page, 'details-tab-SCHEDULED');
}

test('sends money between own accounts once, from the card to the receipt and the new balance', async ({
  page,
  bank,
}) => {
  await logIn(page);
  await page.getByRole('button', { name: 'Transfer', exact: true }).first().click();
  await enterAmount(page, '1250');
  await choosePayee(page, 'ME', 1);
  await enter(page, 'notes', 'Holiday');
  await review(page);
  await expect(page.getByTestId('confirm')).toHaveText('Send 1,250.00 SAR');
  // Two taps on "confirm" must make one payment. `toMatchObject` compares the length of an array
  // too, so a second record would fail the check below even if its content were right.
  await tapTwice(page, 'confirm');
  await expect(heading(page, 'Transfer sent')).toBeVisible();
  expect(await bodies(bank, 'POST', `${api}/owntransfers`)).toMatchObject([
    { accountFrom: { id: 0 }, accountTo: { id: 1 }, narration: 'Holiday' },
  ]);
  expect(await patches(bank, 'owntransfers')).toEqual(['SUCCESS']);

  await tap(page, 'view-receipt');
  expect((await download(page, () => tap(page, 'share'))).text).toContain('1,250.00');
  await page.keyboard.press('Escape');
  await tap(page, 'another');
  // 84,250.75 − 1,250.00 = 83,000.75. The form for another transfer has to show the new balance
  // and start with an empty amount.
  await expect(page.getByTestId('source')).toContainText('83,000.75');
  await expect(page.getByTestId('amount').locator('input')).toHaveValue('');
  await pressBack(page);
  // The other side of the same transfer: 21,480.35 + 1,250.00 = 22,730.35.
  await expect(page.getByText('22,730.35')).toBeVisible();
});

test('a local transfer takes its fee, and shows on the account at once', async ({ page, bank }) => {
  await logIn(page);
  await page.getByText('Everyday account').click();
  await page.locator('app-current-account-details-view').getByRole('button', { name: 'Transfer', exact: true }).click();
  await enterAmount(page, '300');
  await tap(page, 'tab-LOCAL');
  // The odd mix of letters shows that the search takes no notice of capitals.
  await enter(page, 'payee-search', 'khALid');
  await expect(page.locator('app-payee-list li')).toHaveCount(1);
  await tap(page, 'payee-22');
  await expect(page.getByTestId('fee-info')).toContainText('5.75');
  // The purpose is still missing. `review` chooses it further down, and its second option arrives
  // at the bank as GFT.
  await expect(mainButton(page)).toBeDisabled();
  await enter(page, 'notes', 'Books');
  await review(page, 1);
  await expect(page.getByTestId('row-totalAmount')).toContainText('305.75');
  await expect(page.getByTestId('confirm')).toHaveText('Pay 305.75 SAR');
  await tap(page, 'confirm');
  await confirmWithCode(page);
  await tap(page, 'result-done');
  // The fee is taken as well: 300.00 + 5.75 = 305.75, and 21,480.35 − 305.75 = 21,174.60.
  await expect(page.getByText('21,174.60').first()).toBeVisible();
  await page.getByText('Khalid Omar').click();
  await expect(page.getByTestId('tx-cancel')).toBeVisible();
  expect(await bodies(bank, 'POST', `${api}/transfers`)).toMatchObject([
    { accountFrom: { id: 1 }, instruction1: 'Books', purposeReason: 'GFT', feeAmount: { value: 5.75 } },
  ]);
});

test('going back withdraws the record, and nothing of it reaches the next beneficiary', async ({ page, bank }) => {
  await startTransfer(page, '200');
  await choosePayee(page, 'LOCAL', 21);
  await review(page, 0);
  // Withdraws the first record. The schedule set after it belongs to beneficiary 21 alone and has
  // to be gone when another one is chosen; otherwise the second payment would become a standing
  // order and not show up among the transfers.
  await pressBack(page);
  await tap(page, 'schedule');
  await tap(page, 'schedule-confirm');
  await expect(page.getByTestId('row-startDate')).toBeVisible();
  await pressBack(page);
  await tap(page, 'tab-INTERNATIONAL');
  await tap(page, 'payee-31');
  await choose(page, 'relationship', 'Friend');
  await page.getByRole('dialog').getByRole('button', { name: 'Next' }).click();
  await page.getByRole('button', { name: 'Continue in SAR' }).click();
  await expect(page.getByTestId('fee-info')).toContainText('57.50');
  await review(page, 0);

  const [instant, abroad] = await bodies(bank, 'POST', `${api}/transfers`);
  expect(instant).toMatchObject({ type: 'MT_IPS', beneficiary: { id: 21, type: 'IPS' } });
  expect(abroad).toMatchObject({
    amlRelationShip: 'PF',
    feeChargeTo: 'SENDER',
    beneficiary: { type: 'INTERNATIONAL' },
  });
  // The first payment was instant and had the type MT_IPS. Left in place, it would send money
  // abroad as an instant payment, so the field has to be empty or absent here.
  expect(abroad?.['type']).toBeFalsy();
  // The second record is still waiting on its review, so just the first has been cancelled.
  expect(await patches(bank, 'transfers')).toEqual(['CANCELLED']);
});

test('a code that is given up sends nothing, and the target never pays itself', async ({ page, bank }) => {
  await startTransfer(page, '60000');
  // Account 0 is the one that the money usually comes from. Chosen as the target, it has to give
  // way to the other account as the source.
  await choosePayee(page, 'ME', 0);
  await expect(page.getByTestId('from-account')).toContainText('Everyday account');
  await pressBack(page);
  await choosePayee(page, 'ME', 1);
  await review(page);
  await tap(page, 'confirm');
  await giveCodeUp(page);
  await expect(heading(page, "Your transfer wasn't sent")).toBeVisible();
  // The code is asked for before the PATCH, so giving it up leaves nothing to take back.
  expect(await patches(bank, 'owntransfers')).toEqual([]);
});

// Own accounts and beneficiaries of the bank use different resources, but a lost answer has to be
// handled in the same way for both.
for (const [tab, id, resource] of [
  ['ME', 1, 'owntransfers'],
  ['BANK', 11, 'transfers'],
] as const) {
  test(`a lost answer of ${resource} is no failure, and another try pays once`, async ({ page, bank }) => {
    await startTransfer(page, '50');
    await choosePayee(page, tab, id);
    await review(page);
    // Set after the review, so that the record exists and it is the confirmation that gets lost.
    await loseConfirmation(bank, `${api}/${resource}`);
    await tap(page, 'confirm');
    await expect(page.getByText(/may already have gone through/)).toBeVisible();
    // Nobody knows yet whether the money has gone, so the page must not claim that it hasn't.
    await expect(page.getByText(/wasn't sent/)).toHaveCount(0);
    await screenshot(page, 'en-unsettled');
    await bank.faults();
    await tap(page, 'try-again');
    await tap(page, 'another');
    // 84,250.75 − 50.00 = 84,200.75, so the two tries took the amount once.
    await expect(page.getByTestId('source')).toContainText('84,200.75');
    expect(await bank.log('POST', `${api}/${resource}`)).toHaveLength(1);
  });
}

test('a refusal is explained, its record withdrawn, and every choice kept', async ({ page, bank }) => {
  await startTransfer(page, '50');
  await choosePayee(page, 'BANK', 11);
  // A purpose is already filled in for this beneficiary. The test replaces it with the fourth
  // option, so that "Rent" further down can't come from the preset.
  await expect(page.getByTestId('purpose')).toContainText('Family support');
  await enter(page, 'notes', 'Dinner');
  await review(page, 3);
  // The delay of 1.5 seconds leaves time to press back while the answer is still on its way. That
  // must not lead off the page, or the refusal would go unseen.
  await bank.faults({
    method: 'PATCH',
    path: `${api}/transfers/*`,
    status: 400,
    delayMs: 1500,
    body: { message: 'Not enough money.' },
  });
  await tap(page, 'confirm');
  await pressBack(page);
  await expect(page.getByText('Not enough money.')).toBeVisible();
  await screenshot(page, 'en-failed');
  await tap(page, 'try-again');
  await expect(page.getByTestId('purpose')).toContainText('Rent');
  await expect(page.getByTestId('notes').locator('input')).toHaveValue('Dinner');
  // SUCCESS was asked for and refused, and CANCELLED then withdrew the same record.
  expect(await patches(bank, 'transfers')).toEqual(['SUCCESS', 'CANCELLED']);

  // The bank has forgotten the record that it cancelled.
  await bank.faults({ method: 'GET', path: `${api}/transfers/*`, status: 404, times: 99 });
  // The form is still complete, so nothing is filled in again. Reading any record fails from here
  // on, which means that the new try can't depend on the old one.
  await next(page);
  await tap(page, 'confirm');
  await expect(heading(page, 'Transfer sent')).toBeVisible();
});

test('the amount waits for the accounts and for the rate of its own currency', async ({ page, bank }) => {
  // Has to come before the login, because the accounts may be loaded as soon as the customer is
  // in.
  await bank.faults({ path: `${api}/accounts*`, delayMs: 1500, times: 9 });
  await logIn(page);
  // The link names a late step, but there is no amount yet, so the flow has to start with the
  // amount all the same.
  await followLink(page, 'transfers', { step: 'confirmTransfer' });
  await enter(page, 'amount', '100');
  await choose(page, 'currency', 'USD');
  // The rate is 3.75: 100 dollars are 375.00 riyals.
  await expect(page.getByTestId('conversion')).toContainText('375.00');
  await bank.faults({ path: `${api}/rates`, status: 500 });
  await choose(page, 'currency', 'EUR');
  await expect(page.getByText("We couldn't get the exchange rate")).toBeVisible();
  // The 375.00 belonged to the dollars. With no rate for euros it has to disappear and not stay
  // beside the new currency.
  await expect(page.getByTestId('conversion')).toHaveCount(0);

  await next(page);
  await tap(page, 'payee-1');
  await page.getByRole('button', { name: 'Continue in EUR' }).click();
  await expect(page.getByText("The currencies don't match")).toBeVisible();
  await page.getByRole('button', { name: 'OK' }).click();
  await expect(mainButton(page)).toBeDisabled();
});

test('a late list stays out of the open tab, and a limit caps the amount unless it failed', async ({ page, bank }) => {
  await startTransfer(page, '6000');
  // The answer for LOCAL comes when BANK is already open, so `settle` has to wait for it before
  // the entries are counted. The failed limit for BANK must not be taken for a limit of zero.
  await bank.faults({ path: `${api}/beneficiaries/LOCAL`, delayMs: 1500 }, { path: `${api}/limits/BANK`, status: 500 });
  await tap(page, 'tab-LOCAL');
  await tap(page, 'tab-BANK');
  await settle(page);
  await expect(page.locator('app-payee-list li')).toHaveCount(3);
  await tap(page, 'tab-FLEET');
  // The limit for this tab is 5,000, below the 6,000 that was typed. Once accepted, the lower
  // amount also has to replace the one on the first page.
  await expect(page.getByTestId('available-today').locator('input')).toHaveValue(/^5,000/);
  await screenshot(page, 'en-limit');
  await page.getByRole('button', { name: 'Continue' }).click();
  await expect(heading(page, 'Send 5,000.00 SAR')).toBeVisible();
  await pressBack(page);
  await expect(page.getByTestId('amount').locator('input')).toHaveValue(/^5,000/);
});

test('a logo that is no picture is not shown', async ({ page }) => {
  await page.route('**/banks/91/logo', (route) => route.fulfill({ contentType: 'text/html', body: '<b>Oasis</b>' }));
  await startTransfer(page, '10');
  await tap(page, 'tab-LOCAL');
  // The other logo has to be there first. Without that, the missing picture could just mean that
  // no logo had been loaded yet.
  await expect(page.getByTestId('payee-22').locator('img')).toBeVisible();
  await settle(page);
  await expect(page.getByTestId('payee-21').locator('img')).toHaveCount(0);
});

test('a customer without transfers hears what is new and is led on from an empty tab', async ({ page }) => {
  await openFlow(page, 'transfers', { username: 'basim02' });
  await expect(page.getByText('Transfers have changed')).toBeVisible();
  await screenshot(page, 'en-changes');
  await page.getByRole('button', { name: 'Continue' }).click();
  // `enterAmount` waits for payee 1 and with it for the selection, so the empty tab is opened on a
  // finished page.
  await enterAmount(page, '10');
  await tap(page, 'tab-LOCAL');
  await expect(page.getByText('No beneficiaries here yet')).toBeVisible();
  await screenshot(page, 'en-empty');

  await tap(page, 'add-payee');
  await choose(page, 'credential-type', 'Mobile number');
  await expect(page.getByText('Register your number first')).toBeVisible();
  await expect(page.getByTestId('credential')).toHaveCount(0);
  await screenshot(page, 'en-register-number');
  await tap(page, 'register-number');
  await expect(page.getByTestId('p2p-account')).toBeVisible();
  await next(page);
  await tap(page, 'confirm');
  await tap(page, 'result-done');
  // The way through the registration ends at the form with the mobile number still chosen, so the
  // kind isn't chosen again.
  await enter(page, 'credential', '966500000001');
  await next(page);
  await tap(page, 'bank-91');
  // The fee for an instant payment is the same 0.58 as for other amounts: 10.00 + 0.58 = 10.58.
  await expect(page.getByTestId('row-totalAmount')).toContainText('10.58');
});

test('a beneficiary who has moved up in the list does not get the money of another', async ({ page, bank }) => {
  allowErrors(/Your beneficiaries have changed/);
  await startTransfer(page, '10');
  await choosePayee(page, 'BANK', 11);
  // Lets the bank create the record, then changes the account in its answer, as if the id now
  // meant somebody else. The pattern ends at "transfers", so the PATCH for a single record isn't
  // caught and reaches the bank unchanged.
  await page.route('**/private/v1/transfers', async (route) => {
    const response = await route.fetch();
    const { beneficiary, ...record } = await response.json();
    const other = { ...beneficiary, account: { number: '000009990001' }, iban: null };
    await route.fulfill({ response, json: { ...record, beneficiary: other } });
  });
  // Does the first steps of `review` by hand, because `review` waits for "confirm", which must not
  // appear here.
  await choose(page, 'purpose', 1);
  await next(page);
  await expect(page.getByText('Your beneficiaries have changed')).toBeVisible();
  await expect(page).toHaveURL(/details/i);
  // Polls, because the withdrawal may reach the bank a little later than the message reaches the
  // screen.
  await expect.poll(() => patches(bank, 'transfers')).toEqual(['CANCELLED']);
});

test('after a login with a card, a number is registered only once the password has been given', async ({ page }) => {
  // Makes the customer one without a registered number, which is what brings up the registration
  // at all.
  await page.route('**/checkP2PStatus*', (route) => route.fulfill({ json: { active: false } }));
  await logInWithCard(page);
  await followLink(page, 'transfers');
  await enterAmount(page, '10');
  await tap(page, 'add-payee');
  await choose(page, 'credential-type', 'Mobile number');
  await tap(page, 'register-number');
  await page.getByRole('button', { name: 'Log out and log in again' }).click();
  await expect(page).toHaveURL(/\/public\/auth\//);
});

for (const [tab, id, name, family] of [
  ['ME', 1, 'Everyday account', 'own'],
  ['BANK', 11, 'Ali Saleh', 'bank'],
] as const) {
  test(`a standing order of the family ${family} is set up with a code, and can be deleted`, async ({ page, bank }) => {
    await startTransfer(page, '30');
    await choosePayee(page, tab, id);
    await tap(page, 'schedule');
    await tap(page, 'schedule-confirm');
    await review(page);
    await tap(page, 'confirm');
    await confirmWithCode(page);
    await tap(page, 'result-done');
    // The family is a part of the path, so this also shows that the order went to the right
    // resource.
    expect(await patches(bank, `standingorders/${family}`)).toEqual(['SUCCESS']);

    await openScheduled(page);
    await page.locator('app-transaction-row').filter({ hasText: name }).click();
    await tap(page, 'order-delete');
    await page.getByRole('button', { name: 'Delete', exact: true }).click();
    // Deleting needs a code of its own, besides the one for setting the order up.
    await confirmWithCode(page);
    await expect(page.getByText('Standing order deleted')).toBeVisible();
  });
}

test('a transfer within the bank reaches the other customer', async ({ page }) => {
  await startTransfer(page, '100');
  await choosePayee(page, 'BANK', 11);
  await review(page);
  await tap(page, 'confirm');
  await expect(heading(page, 'Transfer sent')).toBeVisible();
  await logIn(page, { username: 'basim02' });
  // The balance includes the 100 riyals that the first customer has just sent, so the bank keeps
  // its state across the two logins.
  await expect(page.getByText('5,220.05')).toBeVisible();
});

test('a transfer abroad first has an incomplete address completed', async ({ page, bank }) => {
  // This is no failure but a normal answer with status 200 that has a city and nothing else, which
  // makes the address incomplete.
  await bank.faults({ path: '/private/v1/users/international_address', status: 200, body: { city: 'Riyadh' } });
  await openFlow(page, 'transfers');
  await enterAmount(page, '100');
  await tap(page, 'tab-INTERNATIONAL');
  await tap(page, 'payee-32');
  await page.locator('.qui-modal__footer').getByRole('button').first().click();
  await expect(page.getByRole('heading', { name: 'International address' })).toBeVisible();
  // Leaving the address form has to lead back to the selection with its tabs, not out of the
  // transfer.
  await page.getByTestId('cancel').last().click();
  await expect(page.getByTestId('tab-INTERNATIONAL')).toBeVisible();
});

test('dollars abroad cost their price in riyals and the fee', async ({ page }) => {
  await openFlow(page, 'transfers');
  await choose(page, 'currency', 'USD');
  await enterAmount(page, '100');
  await tap(page, 'tab-INTERNATIONAL');
  await tap(page, 'payee-32');
  await choose(page, 'relationship', 'Relative');
  await page.getByRole('dialog').getByRole('button', { name: 'Next' }).click();
  await review(page, 0);
  // 100 × 3.75 = 375.00, and with the fee of 57.50 that makes 432.50. The account then holds
  // 84,250.75 − 432.50 = 83,818.25.
  await expect(page.getByTestId('row-totalAmount')).toContainText('432.50');
  await expect(page.getByTestId('confirm')).toHaveText('Pay 432.50 SAR');
  await tap(page, 'confirm');
  await confirmWithCode(page);
  await tap(page, 'result-done');
  await expect(page.getByText('83,818.25')).toBeVisible();
});

test('dollars for an own account are named on the button, though their price in riyals is not known yet', async ({
  page,
}) => {
  await openFlow(page, 'transfers');
  await choose(page, 'currency', 'USD');
  await enterAmount(page, '100');
  await tap(page, 'payee-2');
  await review(page);
  // The button falls back to the amount in its own currency. Writing 100.00 with SAR here would
  // name a wrong price.
  await expect(page.getByTestId('confirm')).toHaveText('Send 100.00 USD');
  await screenshot(page, 'en-own-dollars');
});

for (const language of languages) {
  test(`a standing order joins the scheduled ones of its account (${language})`, async ({ page, bank }) => {
    // Takes a picture in each language but runs the audit for the English pages alone.
    const shot = async (name: string) => {
      await screenshot(page, `${language}-${name}`);
      if (language === 'en') await audit(page);
    };
    // Triples the time limit, which this long journey with its many pictures needs.
    test.slow();
    await openFlow(page, 'transfers', { language });
    await enter(page, 'amount', '1250');
    await tap(page, 'currency');
    await shot('01-currency');
    await page.getByRole('option', { name: 'USD' }).click();
    await expect(page.getByTestId('conversion')).toBeVisible();
    await shot('02-amount');
    await choose(page, 'currency', 'SAR');
    await next(page);
    await tap(page, 'tab-LOCAL');
    // Waits for a logo, so that the picture of the selection doesn't depend on how fast it loads.
    await expect(page.getByTestId('payee-21').locator('img')).toBeVisible();
    await shot('03-selection');
    await tap(page, 'payee-22');
    await page.getByTestId('purpose').getByRole('combobox').click();
    await shot('04-purposes');
    // Opening the list without having chosen yet is no mistake, so no error may show behind it.
    await expect(page.getByTestId('purpose').locator('.hasError')).toHaveCount(0);
    await page.getByRole('option').first().click();
    await shot('05-details');
    await tap(page, 'schedule');
    await repeatMonthly(page);
    await shot('06-schedule');
    await tap(page, 'schedule-confirm');
    // The space before the zero matters: without it, a fee such as 10.00 would pass too. The sheet
    // below explains the zero by a deduction, written with a real minus sign and not a hyphen.
    await expect(page.getByTestId('fee-info')).toContainText(' 0.00');
    await tap(page, 'fee-info');
    await expect(page.getByRole('dialog')).toContainText('−11.50');
    await shot('07-fees');
    await page.keyboard.press('Escape');
    await review(page);
    // Arabic shows the year of the Islamic calendar, such as 1447, and English the Gregorian one,
    // such as 2026.
    await expect(page.getByTestId('row-startDate')).toContainText(language === 'ar' ? /14\d\d/ : /20\d\d/);
    await shot('08-confirm');
    await tap(page, 'confirm');
    await confirmWithCode(page);
    await expect(page.getByTestId('another')).toBeVisible();
    await shot('09-success');
    await tap(page, 'view-receipt');
    await shot('10-receipt');
    await page.keyboard.press('Escape');
    // Whatever calendar is on the screen, the bank gets a Gregorian date without leading zeros:
    // 2026-3-7 passes, 2026-03-07 doesn't.
    expect(await bodies(bank, 'POST', `${api}/standingorders/local`)).toMatchObject([
      { frequencyTransfer: 'M', startDate: expect.stringMatching(/^20\d\d-[1-9]\d?-[1-9]\d?$/) },
    ]);

    await tap(page, 'result-done');
    await openScheduled(page, language);
    await expect(page.getByText(language === 'ar' ? 'خالد عمر' : 'Khalid Omar')).toBeVisible();
  });

  test(`donates once, then monthly to another charity (${language})`, async ({ page, bank }) => {
    allowErrors(/donationBeneficiaries\/3\/logo/);
    await startTransfer(page, '150', { language });
    await tap(page, 'tab-CHARITY');
    await screenshot(page, `${language}-11-charities`);
    await tap(page, 'charity-1');
    await enter(page, 'notes', 'For Ramadan');
    // Going back and choosing the same charity keeps its note. Choosing the second one starts with
    // an empty note, so that words meant for one charity don't reach another.
    await pressBack(page);
    await tap(page, 'charity-1');
    await expect(page.getByTestId('notes').locator('input')).toHaveValue('For Ramadan');
    await pressBack(page);
    await tap(page, 'charity-2');
    await expect(page.getByTestId('notes').locator('input')).toHaveValue('');
    await pressBack(page);
    // The visit to the second charity has dropped the note for the first, hence the typing once
    // more.
    await tap(page, 'charity-1');
    await enter(page, 'notes', 'For Ramadan');
    await screenshot(page, `${language}-12-donation`);
    await review(page);
    await screenshot(page, `${language}-13-donation-review`);
    await loseConfirmation(bank, `${api}/donations`);
    await tap(page, 'confirm');
    await confirmWithCode(page);
    await expect(page.getByTestId('try-again')).toBeVisible();
    await bank.faults();
    // The donation has already been made, so this leads to the thanks without a second code. The
    // balance confirms it: 84,250.75 − 150.00 = 84,100.75.
    await tap(page, 'try-again');
    await expect(page.getByTestId('view-receipt')).toBeVisible();
    await screenshot(page, `${language}-14-thanks`);
    await tap(page, 'result-done');
    await expect(page.getByText('84,100.75')).toBeVisible();
    expect(await bodies(bank, 'POST', `${api}/donations`)).toMatchObject([
      { narration: 'For Ramadan', purpose: '101' },
    ]);

    // This link opens no flow of its own and ends at the dashboard, from where the ordinary way to
    // a charity still has to work.
    await followLink(page, 'charity');
    await settle(page);
    await expect(page).toHaveURL(/dashboard/);
    await followLink(page, 'transfers');
    await enterAmount(page, '20');
    await tap(page, 'tab-CHARITY');
    await tap(page, 'charity-2');
    await expect(page.getByTestId('notes').locator('input')).toHaveValue('');
    await tap(page, 'schedule');
    await repeatMonthly(page);
    await tap(page, 'schedule-confirm');
    await review(page);
    await tap(page, 'confirm');
    await confirmWithCode(page);
    await tap(page, 'view-receipt');
    await expect(page.getByTestId('receipt')).toContainText(language === 'ar' ? 'بنك الطعام' : 'Food Bank');
    expect(await patches(bank, 'standingorders/donations')).toEqual(['SUCCESS']);
  });
}

test('a note that is too long for one donation holds up no regular one, and is there again without a schedule', async ({
  page,
}) => {
  allowErrors(/donationBeneficiaries\/3\/logo/);
  // Thirteen characters thirteen times make 169, with a space at the end that has to come back as
  // well.
  const note = 'For Ramadan. '.repeat(13);
  await startTransfer(page, '20');
  await tap(page, 'tab-CHARITY', 'charity-1');
  await enter(page, 'notes', note);
  await expect(mainButton(page)).toBeDisabled();
  await tap(page, 'schedule', 'schedule-confirm');
  // A regular donation has no note, so a field that isn't shown must not block the button.
  await expect(page.getByTestId('notes')).toHaveCount(0);
  await expect(mainButton(page)).toBeEnabled();
  // Cancelling the sheet takes the schedule away. The long note returns unshortened, and with it
  // the reason why the button is disabled.
  await tap(page, 'schedule', page.getByRole('dialog').getByRole('button', { name: 'Cancel' }));
  await expect(inputOf(page, 'notes')).toHaveValue(note);
  await expect(mainButton(page)).toBeDisabled();
});

test('a donation is made in riyals only, and one that the bank refuses can be tried again', async ({ page, bank }) => {
  allowErrors(/donationBeneficiaries\/3\/logo/);
  await openFlow(page, 'transfers');
  await choose(page, 'currency', 'USD');
  await enterAmount(page, '20');
  await tap(page, 'tab-CHARITY');
  await tap(page, 'charity-1');

  await expect(page.getByText('Donations are made in riyals')).toBeVisible();
  await screenshot(page, 'en-donation-currency');
  await page.getByRole('button', { name: 'OK' }).click();
  await expect(page.getByRole('dialog')).toBeHidden();
  // Only the currency is changed here. The 20 typed before has to be kept, as "next" follows
  // without a new amount.
  await pressBack(page);
  await choose(page, 'currency', 'SAR');
  await next(page);
  await tap(page, 'charity-1');
  await enter(page, 'notes', 'For Ramadan');
  await review(page);
  // Set after the review, because a donation is posted when it is confirmed, unlike a transfer,
  // whose record exists by then.
  await bank.faults({ method: 'POST', path: `${api}/donations`, status: 400, body: { message: 'Closed today.' } });
  await tap(page, 'confirm');
  await expect(page.getByText('Closed today.')).toBeVisible();
  await screenshot(page, 'en-donation-failed');
  await tap(page, 'try-again');
  await expect(page.getByTestId('notes').locator('input')).toHaveValue('For Ramadan');
  await pressBack(page);
  await expect(page.getByTestId('charity-1')).toBeVisible();
});

test('a standing order abroad carries the relationship', async ({ page, bank }) => {
  await startTransfer(page, '100');
  await tap(page, 'tab-INTERNATIONAL');
  await tap(page, 'payee-31');
  // "Relative" goes to the bank as PR, while "Friend" is PF for a single transfer. The code has to
  // be carried over when the payment becomes a standing order, which uses another resource.
  await choose(page, 'relationship', 'Relative');
  await page.getByRole('dialog').getByRole('button', { name: 'Next' }).click();
  await page.getByRole('button', { name: 'Continue in SAR' }).click();
  await tap(page, 'schedule');
  await tap(page, 'schedule-confirm');
  await review(page, 0);
  await tap(page, 'confirm');
  await confirmWithCode(page);
  await expect(heading(page, 'Standing order set up')).toBeVisible();
  expect(await bodies(bank, 'POST', `${api}/standingorders/intl`)).toMatchObject([{ amlRelationShip: 'PR' }]);
});
