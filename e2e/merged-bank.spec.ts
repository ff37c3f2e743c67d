/*
 * Plays the activation journeys of a bank's customers in a real browser, against a bank that the
 * tests can steer. One path begins at the tundra dashboard, for customers who bring over what they
 * had; the other begins at the empty account list, for a first account. The helpers each answer a
 * stretch of pages and stop where the next helper starts, so their order in a test is the order of
 * the pages. Beforehand a test tells the bank how to fail or what to answer, and afterwards it
 * reads the bank's log to see which requests arrived and what they held.
 */
import { type Page } from '@playwright/test';

import { type Bank, expect, test } from './bank';
import { typePinTwice } from './cards.steps';
import { acceptTerms, buttonOf, choose, mainButton, next, pdf, shows, tap, tapTwice } from './controls';
import { audit, confirmWithCode, download, logIn, pressBack, screenshot, seeTermsSheet, settle } from './steps';

const OPENING = '/private/v1/online_account_opening';
/**
 * When several elements carry the same data-test, last() takes the one latest in the document;
 * without it Playwright would refuse to act on more than one match.
 */
const control = (page: Page, id: string) => page.locator(`[data-test="${id}"]`).last();
/**
 * Role names are matched by substring and without regard to case unless exact is set, so a plain
 * 'No' could also match a longer answer that has those letters in it.
 */
const answer = (page: Page, id: string, name: string) =>
  control(page, id).getByRole('radio', { name, exact: true }).check();
/**
 * Keeps just the last part of each path, in log order:
 * '/private/v1/open_account/retrieve_individual_pep_details' becomes
 * 'retrieve_individual_pep_details'. Tests compare the whole list, so an extra, absent or
 * misplaced request fails them.
 */
const posts = async (bank: Bank, path: RegExp) =>
  (await bank.log('POST', path)).map(({ path }) => path.split('/').at(-1));

/** Answers the drop-downs that have these labels. */
async function chooseAll(page: Page, choices: Record<string, string>) {
  for (const [label, name] of Object.entries(choices)) {
    // The exact name matters where one label contains another: 'Relationship' would otherwise
    // match 'Type of relationship' too, and last() would pick between them by position.
    await choose(page, page.getByRole('combobox', { name: label, exact: true }).last(), name);
  }
}

/**
 * Labels here may be just a part of the real one, in any case, which is why 'monthly deposits' or
 * 'Address in' is enough. A part that fits several fields goes to the last of them.
 */
async function fill(page: Page, values: Record<string, string>) {
  await settle(page);
  for (const [label, value] of Object.entries(values)) await page.getByLabel(label).last().fill(value);
}

/**
 * Answers all three questions on every call, with 'No' for whatever is not named. Calling it again
 * without options therefore also takes back an earlier 'Yes'.
 */
async function declare(page: Page, { tax = 'No', pep = 'No', related = 'No' } = {}) {
  await answer(page, 'tax-resident', tax);
  await answer(page, 'pep', pep);
  await answer(page, 'pep-related', related);
}

/**
 * Starts at the upload and stops on the wealth page without leaving it, so that the caller can
 * look at that page or choose how to go on. Pass {} when the bank has no levels of wealth, or the
 * helper would wait for a drop-down that isn't there.
 */
async function proveWealth(page: Page, wealth: Record<string, string> = { 'Total wealth': 'Up to 500,000' }) {
  await page.locator('input[type=file]').setInputFiles(pdf('salary.pdf'));
  await next(page);
  await chooseAll(page, { ...wealth, 'Source of wealth': 'Payroll' });
  await fill(page, { 'Expected transactions': '12' });
  await tap(page, 'countries');
  await page.getByRole('checkbox', { name: 'Albania' }).check();
  // The list of countries has to be closed with its own button before the page below can be used
  // again.
  await tap(page, 'countries-done');
  await screenshot(page, 'activation-wealth');
}

/** `work` replaces what is on file. */
async function answerUpToDeclaration(
  page: Page,
  username = 'tala_24',
  work: Record<string, string> = { 'Employment status': 'Retired', Occupation: 'No occupation' },
) {
  // Goes from the login through purposes, work, income and the contact person to the page of
  // declarations. It answers the first question there and presses nothing after it, since declare
  // carries on with the same page.
  await logIn(page, { username });
  await page.locator('app-tundra-dashboard').getByRole('button').click();
  await expect(mainButton(page)).toBeDisabled();
  await chooseAll(page, { 'Purpose of the account': 'Household' });
  await screenshot(page, 'merged-purposes');
  await next(page);
  // With an empty `work` nothing is chosen here, and the page has to let the customer go on with
  // the occupation that the bank already holds.
  await chooseAll(page, work);
  await answer(page, 'disability', 'No');
  await answer(page, 'promotions', 'Yes');
  await next(page);
  await chooseAll(page, {
    'Main source of income': 'Pension',
    'Monthly income': 'Up to 3,000',
    'Additional income': 'None',
  });
  await fill(page, { 'monthly deposits': '3000', 'monthly withdrawals': '2000' });
  await next(page);
  await fill(page, { 'Full name': 'Majed Rashid', 'Relationship to you': 'Father', 'Mobile number': '551234567' });
  await next(page);
  // Of the customers used here only this one is asked for a home address. For the others the page
  // doesn't come, and these steps would wait for a Country that never shows.
  if (username === 'tariq24') {
    await chooseAll(page, { Country: 'Albania' });
    await fill(page, {
      City: 'Tirana',
      Street: 'Lake Road',
      'Unit number': '1234',
      'PO box': '12345',
      Postcode: '10001',
      'Home phone': '35542234567',
    });
    await screenshot(page, 'merged-home-address');
    await next(page);
  }
  await answer(page, 'real-beneficiary', 'Yes');
}

/**
 * Fills in the page about the exposed relative and leaves it. This page has terms of its own, to
 * be accepted even though the declarations had theirs.
 */
async function nameRelative(page: Page) {
  await chooseAll(page, {
    'Type of relationship': 'Family',
    Relationship: 'Father',
    Title: 'Minister',
    'Employment status': 'Government',
    Occupation: 'Engineer',
    'ID type': 'National ID',
  });
  await fill(page, { 'Full name': 'Majed Rashid', 'ID number': '1000000073' });
  await acceptTerms(page);
  await screenshot(page, 'activation-relative');
  await next(page);
}

/**
 * Ends on the page of declarations, like answerUpToDeclaration, but has no question about the real
 * beneficiary to answer first.
 */
async function startFirstAccount(page: Page, username = 'omar_24') {
  await logIn(page, { username });
  await page
    .locator('app-empty-accounts')
    .getByRole('button', { name: /activate/i })
    .click();
  // The role 'dialog' does not match an 'alertdialog', so both are named, and the question is
  // found whichever of the two it is.
  await page
    .getByRole('dialog')
    .or(page.getByRole('alertdialog'))
    .getByRole('button', { name: /activate/i })
    .click();
  await chooseAll(page, {
    'Employment status': 'Retired',
    Occupation: 'No occupation',
    'Main source of income': 'Pension',
    'Monthly income': 'Up to 3,000',
    "How you're paid": 'Transfer',
    'Additional income': 'None',
    'Purpose of the account': 'Savings',
  });
  // This customer has an address abroad, which adds three fields to the same page rather than a
  // page of its own.
  if (username === 'lina_24') {
    await chooseAll(page, { 'Home country': 'Albania' });
    await fill(page, { 'Address in': '4 Lake Road', 'Phone number': '35542234567' });
  }
  await next(page);
}

test('a customer of the merged bank brings over accounts, card, beneficiaries and standing orders', async ({
  page,
  bank,
}) => {
  // Triples the time allowed, as this one test walks through four activations in a row.
  test.slow();
  await bank.settings({ activationSeconds: 0 });
  await answerUpToDeclaration(page);
  await declare(page);
  await acceptTerms(page);
  // The text message about the activation fails, not the activation itself, so the first account
  // must still be shown as active.
  await bank.faults({ method: 'POST', path: `${OPENING}/activate_account/sms`, status: 500 });
  await control(page, 'next').click();
  await confirmWithCode(page);
  await expect(control(page, 'row-account')).toContainText('0001');
  await settle(page);
  // The second tap must not start another activation: the log below would then hold more than one
  // request for a purpose.
  await tapTwice(page, 'result-done');
  await expect(control(page, 'row-account')).toContainText('0002');
  await settle(page);
  // With `after` the bank does its work first and then answers with the error. The third account
  // exists although the app is told 502, and the app has to find that out without asking for a
  // fourth.
  await bank.faults({ method: 'POST', path: `${OPENING}/activate_account`, status: 502, after: true });
  await tap(page, 'result-done');
  await expect(control(page, 'row-account')).toContainText('0003');
  // One request for each account, each with its own purpose. A repeat caused by the double tap or
  // by the lost answer would show up here as an extra entry.
  expect((await bank.log('POST', `${OPENING}/activate_account`)).map(({ body }) => body?.['purpose'])).toEqual([
    '1',
    '2',
    '3',
  ]);
  expect(await bank.log('POST', `${OPENING}/save_tundra_step`)).toHaveLength(1);

  // From here on it is about the card: two pages to pass, the PIN typed twice, then terms and a
  // code as for the accounts.
  await tap(page, 'result-done');
  await next(page);
  await next(page);
  await typePinTwice(page, '2580');
  await next(page);
  await acceptTerms(page);
  await control(page, 'next').click();
  await confirmWithCode(page);
  await tap(page, 'result-done');

  await control(page, 'tile-beneficiaries').getByRole('button').click();
  // Ticking one of several beneficiaries makes the app ask whether the rest should stay behind.
  // 'Select more' returns to the list, where all of them can be taken.
  await page.getByRole('checkbox').first().check();
  await next(page);
  await shows(page, 'Activate only your selection (1)?');
  await page.getByRole('button', { name: 'Select more' }).click();
  await tap(page, 'migrate-all');
  await next(page);
  // Without a call nothing can have been confirmed, so 'finish' has to stay disabled. The customer
  // cancels and walks the same way again, and this time the call is arranged.
  await bank.faults({ method: 'POST', path: '/private/v1/beneficiaries/bulk_activation_callback', status: 500 });
  await tap(page, 'call-me');
  await shows(page, "We couldn't arrange the call");
  await page.getByRole('button', { name: 'Close' }).click();
  await expect(buttonOf(page, 'finish')).toBeDisabled();
  await tap(page, 'cancel');
  await control(page, 'tile-beneficiaries').getByRole('button').click();
  for (const id of ['migrate-all', 'next', 'call-me']) await tap(page, id);
  // A fault can also be a good answer with chosen contents. Here one beneficiary is still listed,
  // so the first 'finish' says they aren't active yet; the second gets the bank's own answer and
  // succeeds.
  await bank.faults({ path: '/private/v1/beneficiaries/sariswift', status: 200, body: [{ id: 243, type: 'LOCAL' }] });
  await tap(page, 'finish');
  await shows(page, "They aren't active yet");
  await tap(page, 'finish');
  await shows(page, 'Your beneficiaries are active');
  await pressBack(page); // it means Done

  await page.locator('[data-test^="tile-orders-"]').getByRole('button').click();
  await page.getByText('Gym Club').click();
  await page
    .getByRole('dialog')
    .getByRole('button', { name: /activate/i })
    .click();
  // Opening the calendar and cancelling it must not count as choosing a date, so the button stays
  // disabled even once the purpose is chosen.
  await tap(page, 'so-calendar');
  await page.getByRole('button', { name: 'Cancel' }).click();
  await choose(page, 'so-purpose', 0);
  await settle(page);
  await expect(mainButton(page), 'the order of 2019 has no last date').toBeDisabled();
  await tap(page, 'back');
  await page.getByText('Huda Majed').click();
  await page
    .getByRole('dialog')
    .getByRole('button', { name: /activate/i })
    .click();
  await choose(page, 'so-purpose', 0);
  await tap(page, 'so-fee');
  await shows(page, 'What this standing order costs');
  await screenshot(page, 'merged-order-fee');
  // The sheet about the fee lies over the form and has to go before the form can be sent.
  await page.keyboard.press('Escape');
  await next(page);
  // Nobody chose a rhythm in this test: the weekly one comes from the old order, and the request
  // has to carry it on as 'W'.
  await expect(control(page, 'row-repeat')).toContainText(/week/i);
  await screenshot(page, 'merged-order-review');
  const schedule = '/private/v1/accounts/standingorders/schedule';
  // The browser has repeated the request by itself, and the bank refuses the repeat.
  await bank.faults(
    { method: 'POST', path: schedule, status: 400, after: true, body: { message: 'It is already active.' } },
    { path: '/private/v3/accounts/0/standingorders', status: 502 },
  );
  // The order is made but answered with 400, and the list that could prove it fails with 502, so
  // the app can only say that it may have gone through. The second press finds the order, since
  // the list can be read again.
  await next(page);
  await shows(page, 'may already have gone through');
  await next(page);
  await shows(page, 'Your standing order is active');
  await screenshot(page, 'merged-order-active');
  await tap(page, 'so-receipt');
  await screenshot(page, 'merged-order-receipt');
  expect((await download(page, () => tap(page, 'share'))).text).toContain('Huda Majed');
  // A single entry shows that the second press above did not send the order again.
  expect((await bank.log('POST', schedule)).map(({ body }) => body?.['frequencyCode'])).toEqual(['W']);
});

// Only the relative is exposed, yet that is enough to ask for the relative's details and the proof
// of wealth, and to hold the activation back.
test('a relative of an exposed person waits only once the bank has everything', async ({ page, bank }) => {
  test.slow();
  await answerUpToDeclaration(page);
  await declare(page, { related: 'Yes' });
  await acceptTerms(page);
  await next(page);
  await nameRelative(page);
  await proveWealth(page);
  await control(page, 'next').click();
  await confirmWithCode(page);
  await shows(page, "We're reviewing your details");
  // The pattern also covers activate_account, and its absence from the list proves that nothing
  // was activated. The certificate comes last, so the customer is told to wait only after it was
  // sent.
  expect(await posts(bank, /manage|fatca|pep_details|Certificate|activate_account/)).toEqual([
    'manage',
    'update',
    'capture_individual_pep_details',
    'uploadSalaryCertificate',
  ]);
  await tap(page, 'result-done');
  await expect(control(page, 'tile-pending')).toBeVisible();
  // With the details under review there must be no button to start the activation a second time.
  await expect(page.locator('app-tundra-dashboard').getByRole('button')).toHaveCount(0);
});

test('neither late occupations nor missing levels of wealth cost the customer or the bank anything', async ({
  page,
  bank,
}) => {
  test.slow();
  const retired = { employerStatus: '6', occupationCode: '64', occupationDesc: 'No occupation' };
  await page.route('**/wealth_levels', (route) => route.fulfill({ json: [] }));
  // The occupations take a minute to arrive, so the customer gets through the page of work before
  // their names are known.
  await bank.faults({ path: '/private/v1/occupations/*', delayMs: 60_000 });
  // Lets the real request through and replaces just the part about education and work, so that
  // this customer has an occupation on file while all else stays as the bank sent it.
  await page.route('**/updateCustomerKYCinfo/data', async (route) => {
    const response = await route.fetch();
    const educationAndWork = { ...retired, academicQualification: '5' };
    await route.fulfill({ response, json: { ...(await response.json()), educationAndWork } });
  });
  await answerUpToDeclaration(page, 'tala_24', {});
  await declare(page, { related: 'Yes' });
  await acceptTerms(page);
  await next(page);
  await nameRelative(page);
  await proveWealth(page, {});
  // This means something only because proveWealth stops on the wealth page; on any other page the
  // drop-down would be absent anyway.
  await expect(page.getByRole('combobox', { name: 'Total wealth' })).toHaveCount(0);
  await control(page, 'next').click();
  await confirmWithCode(page);
  await shows(page, "We're reviewing your details");
  // The occupation on file must go back to the bank unchanged, description included, although the
  // list of occupations was still on its way. Fields beyond these three are not compared.
  expect((await bank.log('POST', /manage/))[0].body).toMatchObject({ educationAndWork: retired });
});

test.describe('on an iPhone', () => {
  // The browser calls itself an iPhone for the whole group, since the test ends at Apple Wallet.
  test.use({ userAgent: 'Mozilla/5.0 (iPhone; CPU iPhone OS 17_0 like Mac OS X) AppleWebKit/605.1.15 Mobile/15E148' });

  test('a customer from abroad gets a plastic card and adds it to the wallet', async ({ page, bank }) => {
    test.slow();
    await answerUpToDeclaration(page, 'tariq24');
    await declare(page, { pep: 'Yes' }); // without reviews it is activated all the same
    await acceptTerms(page);
    await control(page, 'next').click();
    await confirmWithCode(page);
    await shows(page, 'Your account is active');
    // The bank wants codes and full descriptions, not the words typed in the test: 'Albania'
    // arrives as 'AL', and the choice 'Up to 3,000' as 'Up to 3,000 SAR'.
    expect((await bank.log('POST', /manage/))[0].body).toMatchObject({
      educationAndWork: { occupationDesc: 'No occupation' },
      financialDetails: { sourceOfMainRevenueDesc: 'Pension', mainRevenueInfoDesc: 'Up to 3,000 SAR' },
      homeCountryAddress: { homeCountry: 'AL', city: 'Tirana', poBox: '12345' },
    });

    for (const id of ['result-done', 'next', 'next']) await tap(page, id);
    await typePinTwice(page, '2580');
    await tap(page, 'about-virtual');
    await shows(page, 'A virtual card lives in the app');
    await screenshot(page, 'merged-card-about');
    await page.keyboard.press('Escape');
    // Asking for plastic adds a choice of delivery before the review, which the virtual card in
    // the first test doesn't have.
    await control(page, 'print-plastic').getByRole('checkbox').check();
    await next(page);
    await control(page, 'delivery-F').getByRole('radio').check();
    await next(page);
    await expect(page.locator('dt', { hasText: 'Account' })).toBeVisible();
    await acceptTerms(page);
    await screenshot(page, 'merged-card-review');
    await control(page, 'next').click();
    await confirmWithCode(page);
    await screenshot(page, 'merged-card-ordered');
    await page.getByRole('button', { name: 'Add to Apple Wallet' }).click();
    await shows(page, 'Your card is in Apple Wallet');
    await screenshot(page, 'merged-card-wallet');
    await tap(page, 'result-done');
    await expect(page).toHaveURL(/dashboard/);
  });
});

test('an interrupted activation goes on with its answers', async ({ page }) => {
  await answerUpToDeclaration(page);
  // With the browser's storage emptied, the answers can come back only from the bank.
  await page.evaluate(() => localStorage.clear());
  await logIn(page, { username: 'tala_24' });
  await page.locator('app-tundra-dashboard').getByRole('button').click();
  // Passes purposes, work and income without answering anything, which works only if each page has
  // its answers again. The number typed as 551234567 is then shown in groups.
  for (let step = 0; step < 3; step++) await next(page);
  await expect(page.getByLabel('Mobile number')).toHaveValue('55 123 4567');
});

test('a refusal to disclose still needs the terms, and a first account is active at once', async ({ page, bank }) => {
  await startFirstAccount(page);
  await page.getByRole('button', { name: 'Who is politically exposed?' }).click();
  await shows(page, 'Senior officials');
  await page.keyboard.press('Escape');
  await declare(page, { tax: 'I refuse to disclose' });
  await seeTermsSheet(page, 'first-account-terms');
  // Refusing to disclose and having looked at the terms are not consent: the button waits for the
  // tick.
  await expect(mainButton(page)).toBeDisabled();
  await acceptTerms(page);
  await audit(page);
  // The account is opened but the answer is lost, and the customer must still end at an open
  // account rather than at an error.
  await bank.faults({ path: '/private/v2/deposit_accounts', status: 502, after: true });
  await control(page, 'next').click();
  await confirmWithCode(page);
  await expect(page.getByText('Your account is open')).toBeVisible({ timeout: 15_000 });
  await page.getByRole('button', { name: 'View account' }).click();
  await expect(page.locator('app-current-account-details-view')).toBeVisible();
});

test('an exposed tax resident gets one pending account, however often the details are sent', async ({ page, bank }) => {
  test.slow();
  await startFirstAccount(page);
  await declare(page, { tax: 'Yes', pep: 'Yes' });
  await next(page);
  // Being a tax resident elsewhere adds this page, and being exposed adds the wealth, the
  // dependants and the relative after it.
  await chooseAll(page, { Country: 'Albania' });
  await fill(page, { 'Tax ID': '123456789' });
  await acceptTerms(page);
  await next(page);
  await proveWealth(page);
  await next(page);
  await fill(page, { 'Iqama number': '1000002418' });
  await next(page);
  await shows(page, 'We found 2 dependants');
  await shows(page, 'Dependant 2');
  await next(page);
  await chooseAll(page, { 'Type of relationship': 'Family', Relationship: 'Mother', 'ID type': 'National ID' });
  await fill(page, { 'Full name': 'Huda Salem', 'ID number': '1000000073' });
  // Going back and forth must not lose the relative: nothing is typed again, and the details
  // checked below still have to contain the mother.
  await tap(page, 'back');
  await next(page);
  await acceptTerms(page);
  const details = '/private/v1/open_account/retrieve_individual_pep_details';
  // Fails once in the middle of the chain, after the account has been opened. The press of 'next'
  // below takes it up again.
  await bank.faults({ method: 'POST', path: details, status: 500 });
  await control(page, 'next').click();
  await confirmWithCode(page);
  await next(page);
  await shows(page, "We're reviewing your details");
  // Only the failed request appears twice. The second attempt goes on from there, so the account
  // is not opened again, and the certificate follows once the details are in.
  expect(await posts(bank, /fatca|deposit_accounts|pep_details|Certificate/)).toEqual([
    'update',
    'deposit_accounts',
    'retrieve_individual_pep_details',
    'retrieve_individual_pep_details',
    'uploadSalaryCertificate',
  ]);
  expect((await bank.log('POST', /updateCustomerKYCinfo/))[0].body).toMatchObject({
    educationAndWork: { occupationDesc: 'No occupation' },
    financialDetails: {
      paymentMethodDesc: 'Transfer',
      additionalIncomeSource: { additionalIncomeInfoDesc: '' },
      sourceOfWealthDetails: { wealthLevelDesc: 'Up to 500,000 SAR', additionalWealthDetailsDesc: 'Payroll' },
    },
  });
  // Index 1 is the repeat after the failure. Its list has to hold exactly three people: the two
  // dependants found by the bank, whose contents are not compared, and then the mother, under both
  // spellings of the key.
  expect((await bank.log('POST', details))[1].body?.['relatedDetails']).toMatchObject([
    {},
    {},
    { relationShip: '02', realationShip: 'Mother' },
  ]);
  expect((await bank.log('POST', /fatca/))[0].body).toMatchObject({
    taxResident: 'YES',
    country1: 'AL',
    taxIdNumber1: '123456789',
  });
  await tap(page, 'result-done');
  await shows(page, "it will show here once we've reviewed your details");
  await screenshot(page, 'account-under-review');
});

test('without reviews a declaration leads to a branch, and a missing mail is told of', async ({ page }) => {
  await startFirstAccount(page, 'lina_24');
  await declare(page, { pep: 'Yes' });
  await next(page);
  await shows(page, 'Please visit a branch');
  await page.getByRole('button', { name: 'OK' }).click();
  // 'OK' leads back to the same page, where this call turns the 'Yes' about exposure into a 'No'
  // and so opens the way to an account.
  await declare(page);
  await acceptTerms(page);
  await control(page, 'next').click();
  await confirmWithCode(page);
  // The missing mail is only a message to close: the account is open, and a card can be ordered
  // right after it.
  await expect(page.getByText("We couldn't email your account details")).toBeVisible({ timeout: 15_000 });
  await page.getByRole('button', { name: 'OK' }).click();
  await page.getByRole('button', { name: 'Get a debit card' }).click();
  await shows(page, 'Name on the card');
});
