/*
 * Covers what customers do with their leases: paying an instalment, reading the summary, managing
 * drivers, searching transactions and asking for the ownership transfer. A payment takes two
 * requests, a POST that creates a record and a PATCH that confirms it, and several tests break the
 * second to show that the money isn't paid twice. The pages draw on a list of leases and on
 * details loaded separately, so a test can fail or delay one while the other is there. Such faults
 * have to be set before the tap that sends the request.
 */
import type { Page, Route } from '@playwright/test';

import { expect, test } from './bank';
import { acceptTerms, chooseAccount, closeSheet, enter, inputOf, openFinanceTab, tap } from './controls';
import { chooseShortAccount, openCard } from './finance.steps';
import { audit, confirmWithCode, download, followLink, loseConfirmation, screenshot, settle } from './steps';

const payments = '/private/v1/autoLeasingPayment';

/**
 * Goes past the card and the summary, so the payment page has to load the lease's details itself.
 */
async function openPayment(page: Page, id: number): Promise<void> {
  await openFinanceTab(page);
  await tap(page, `lease-pay-${id}`);
}

test('an instalment is paid, and the summary shows it', async ({ page, bank }) => {
  await openFinanceTab(page);
  await openCard(page, 'lease-0');
  await screenshot(page, 'lease-menu');
  await tap(page, 'back');
  await expect(page.getByTestId('date-installment')).toContainText('In 8 days');
  await audit(page);
  await screenshot(page, 'lease-summary');
  await tap(page, 'lease-info');
  await page.getByRole('button', { name: 'See all' }).click();
  await closeSheet(page, /Final payment.*Registration/, 'lease-details');
  await tap(page, 'pay');
  await expect(inputOf(page, 'amount')).toHaveValue(/1,850/);
  await chooseAccount(page, 'from-account', 'account-1');
  await screenshot(page, 'lease-pay');
  await tap(page, 'next');
  // The number 770000100001 is shown in groups of four; the POST checked below carries it without
  // spaces.
  await expect(page.getByText('7700 0010 0001')).toBeVisible();
  await screenshot(page, 'lease-pay-review');
  // Going back from the review has to keep the account that was chosen.
  await tap(page, 'back');
  await expect(page.getByTestId('from-account')).toContainText('Everyday account');
  await tap(page, 'next', 'confirm');
  await confirmWithCode(page);
  await expect(page.getByText('Your payment is complete')).toBeVisible();
  await screenshot(page, 'lease-paid');
  expect((await download(page, () => tap(page, 'view-receipt', 'share'))).name).toBe('AutoLeasePayment.pdf');
  await closeSheet(page, 'Everyday account', 'lease-receipt');
  await tap(page, 'result-done');

  // 40,000.00 + 1,850.00 = 41,850.00 is paid, and with the 48,150.00 still to pay that makes
  // 90,000.00. The date was 8 days away; one month of 28 to 31 days later makes it 36 to 39, hence
  // the 3 and one free digit.
  await expect(page.locator('app-repayment')).toContainText(/41,850\.00.*48,150\.00/);
  await expect(page.getByTestId('date-installment')).toContainText(/In 3\d days/);
  const sent = await bank.log('POST', payments);
  expect(sent.map(({ body }) => body)).toMatchObject([
    { accountFrom: { id: 1 }, accountTo: { id: 0, number: '770000100001' }, amount: { value: 1850 } },
  ]);
  // The PATCH that confirms carries a state but no amount: the sum was fixed by the POST.
  expect((await bank.log('PATCH', /autoLeasingPayment/))[0]?.body).toMatchObject({
    state: 'SUCCESS',
    type: 'AutoLeasingPayment',
    amount: null,
  });
});

test('a payment needs the details of its lease, an amount and the money for it', async ({ page, bank }) => {
  // A single failure: next stays hidden until retry has fetched the details.
  await bank.faults({ method: 'GET', path: '/private/v1/autoLeasings/0', status: 500 });
  await openPayment(page, 0);
  await expect(page.getByTestId('load-failed')).toBeVisible();
  await expect(page.getByTestId('next')).toBeHidden();
  await tap(page, 'retry');
  await inputOf(page, 'amount').fill('0');
  await expect(page.getByRole('button', { name: 'Continue' })).toBeDisabled();
  // 30,000 is more than account 1 holds. As a typed amount it is accepted at first, and refused
  // after next.
  await inputOf(page, 'amount').fill('30000');
  await chooseAccount(page, 'from-account', 'account-1');
  await tap(page, 'next');
  await expect(page.getByText('Not enough money in this account')).toBeVisible();
  await screenshot(page, 'lease-no-funds');
});

test("an account that can't pay what is due is refused at the tap", async ({ page }) => {
  // Raises the instalment in the bank's real answer and leaves the rest of the lease as it is. The
  // route has to stand before the payment page opens and loads the details.
  await page.route('**/private/v1/autoLeasings/0*', async (route) => {
    const response = await route.fetch();
    const lease = (await response.json()) as { installmentDue: { value: number } };
    lease.installmentDue.value = 30000;
    await route.fulfill({ response, json: lease });
  });
  await openPayment(page, 0);
  await chooseShortAccount(page, 1);
  await expect(page.getByTestId('from-account')).not.toContainText('Everyday account');
  await tap(page, 'from-account');
  await expect(page.getByTestId('account-1')).toContainText('Balance too low');
});

test('a payment whose confirmation is lost is made once', async ({ page, bank }) => {
  await openPayment(page, 1);
  await tap(page, 'next');
  // With the confirmation lost, the app can't know whether the money moved, so it may claim
  // neither success nor failure.
  await loseConfirmation(bank, payments);
  await tap(page, 'confirm');
  await confirmWithCode(page);
  await expect(page.getByText(/may already have gone through/)).toBeVisible();
  await bank.faults();
  // Confirming again takes no code and adds no POST: it has to find out what became of the first
  // record.
  await tap(page, 'confirm');
  await expect(page.getByText('Your payment is complete')).toBeVisible();
  expect(await bank.log('POST', payments)).toHaveLength(1);
});

test('a payment that the bank refuses while it is at work on it is made once', async ({ page, bank }) => {
  // Reads the log anew on each call, so later PATCHes are counted too. Each round below adds two:
  // the confirmation, then the attempt to cancel it.
  const confirmations = () => bank.log('PATCH', /autoLeasingPayment/);
  const state = async (at: number) => {
    const { path, headers } = (await confirmations())[at];
    // Asks the bank about one record without going through the app, so the authorization header
    // has to be taken from the logged PATCH. The logged path comes without /api.
    const answer = await page.request.get(`/api${path}`, { headers: { authorization: headers['authorization'] } });
    return (await answer.json()).state;
  };
  const patch = { method: 'PATCH', path: `${payments}/*`, status: 409, body: { message: 'Being processed.' } };
  await openPayment(page, 0);
  await tap(page, 'next');
  // The first record can still be cancelled. The second one can't, and is carried out.
  for (const faults of [[{ ...patch, lateMs: 60_000 }], [{ ...patch, lateMs: 2000 }, patch]]) {
    // In round one the confirmation gets a 409 and would take effect after 60 seconds, so the
    // cancellation comes first. In round two both PATCHes are refused, and the payment takes
    // effect after 2 seconds.
    await bank.faults(...faults);
    await tap(page, 'confirm');
    await confirmWithCode(page);
    await expect(page.getByText('Being processed.')).toBeVisible();
  }
  // The log holds confirmation, cancellation, confirmation, cancellation, so 0 and 2 are the two
  // payments. The second is polled, because it succeeds with a delay.
  expect(await state(0)).toBe('CANCELLED');
  await expect.poll(() => state(2)).toBe('SUCCESS');
  // The last confirm finds the second record paid and sends neither a POST nor a PATCH, so the
  // counts stay at 2 and 4.
  await tap(page, 'confirm');
  await expect(page.getByText('Your payment is complete')).toBeVisible();
  expect(await bank.log('POST', payments)).toHaveLength(2);
  expect(await confirmations()).toHaveLength(4);
});

test('after a refusal another amount is paid without a question, also where the bank cancels nothing', async ({
  page,
  bank,
}) => {
  await openPayment(page, 0);
  await enter(page, 'amount', '900');
  await tap(page, 'next');
  const refusal = { status: 400, body: { message: 'Your daily limit is used up.' } };
  // Three refusals outlast the confirmation, so attempts to cancel the payment of 900 fail as
  // well. The bank has plainly refused it, so another amount may be paid without asking whether
  // the first went through.
  await bank.faults({ method: 'PATCH', path: `${payments}/*`, times: 3, ...refusal });
  await tap(page, 'confirm');
  await confirmWithCode(page);
  await expect(page.getByText('Your daily limit is used up.')).toBeVisible();
  await tap(page, 'back');
  await enter(page, 'amount', '400');
  await tap(page, 'next', 'confirm');
  await confirmWithCode(page);
  await expect(page.getByText('Your payment is complete')).toBeVisible();
  expect((await bank.log('POST', payments)).map(({ body }) => body)).toMatchObject([
    { amount: { value: 900 } },
    { amount: { value: 400 } },
  ]);
});

test("a lease's page shows a payment that arrives late, and keeps what it knows meanwhile", async ({ page, bank }) => {
  const paid = page.locator('app-repayment');
  await openFinanceTab(page);
  await openCard(page, 'lease-0');
  await tap(page, 'back', 'pay', 'next');
  let arrive: () => Promise<unknown>;
  // Answers the page with a 504 without passing the PATCH on. Calling arrive later sends it to the
  // bank, like a request that was stuck on its way.
  const holdBack = async (route: Route) => {
    arrive = () => route.fetch();
    await route.fulfill({ status: 504, json: {} });
  };
  await page.route(`**${payments}/*`, holdBack, { times: 1 });
  await tap(page, 'confirm');
  await confirmWithCode(page);
  await expect(page.getByText(/may already have gone through/)).toBeVisible();
  await tap(page, 'cancel');
  await expect(paid).toContainText('40,000.00');
  // The exclamation mark is needed because the compiler can't tell that the callback has assigned
  // arrive. The bank gets the payment here, after the page has shown the old 40,000.00.
  await arrive!();

  // The list of leases fails, yet the menu has to stay, built from what is already known.
  await bank.faults({ method: 'GET', path: '/private/v1/autoLeasings', status: 500 });
  await tap(page, 'manage');
  await settle(page);
  await expect(page.getByTestId('menu-transactions')).toBeVisible();
  let answer: () => Promise<void>;
  // Keeps the request for the list open until answer is called; meanwhile the page has to show the
  // old amounts, not an empty space. The question mark in the pattern spares requests for a single
  // lease.
  await page.route(/autoLeasings\?/, (route) => void (answer = () => route.continue()), { times: 1 });
  await tap(page, 'back');
  await expect(paid).toContainText('40,000.00');
  await answer!();
  await expect(paid).toContainText(/41,850\.00.*48,150\.00/);
  await screenshot(page, 'lease-paid-late');
});

test('nobody is called overdue while the details are missing', async ({ page, bank }) => {
  await openFinanceTab(page);
  await openCard(page, 'lease-1');
  // Set once the card is open, so the details fail on the way to the summary. Without them the
  // button mustn't call the instalment overdue.
  await bank.faults({ method: 'GET', path: '/private/v1/alAssetDetails/1', status: 500 });
  await tap(page, 'back');
  await expect(page.getByTestId('load-failed')).toBeVisible();
  await expect(page.getByTestId('pay')).toHaveText('Pay instalment');
  await tap(page, 'retry');
  await expect(page.getByTestId('pay')).toHaveText('Pay overdue instalment');
  await expect(page.getByTestId('date-installment')).toContainText('3 days ago');
  await screenshot(page, 'lease-overdue');
});

test('a driver is removed, and no link opens the lease afterwards', async ({ page, bank }) => {
  await openFinanceTab(page);
  await tap(page, 'lease-drivers-0');
  await expect(page.getByTestId('driver-1')).toContainText(/ 14\d\d AH/);
  await expect(page.getByTestId('driver-more-1')).toBeHidden();
  await audit(page);
  await screenshot(page, 'lease-drivers');
  await tap(page, 'driver-more-3', 'option-removeDriver');
  await expect(page.getByText('Remove Huda Nasser Salem?')).toBeVisible();
  // The bank removes the driver and then answers 502, so the app mustn't report a failure.
  await bank.faults({ path: '/private/v1/manageDriver/manage', status: 502, after: true });
  await page.getByRole('button', { name: 'Remove driver' }).last().click();
  await expect(page.getByText('Huda Nasser Salem has been removed')).toBeVisible();
  await screenshot(page, 'lease-driver-removed');
  await tap(page, 'result-done');
  await expect(page.getByTestId('driver-1')).toBeVisible();
  await expect(page.getByTestId('driver-3')).toBeHidden();
  const [removal] = await bank.log('POST', '/private/v1/manageDriver/manage');
  expect(removal?.body).toMatchObject({ accountId: '770000100001', replaceDriverIdName: '3', driverName: '' });

  await tap(page, 'back');
  await expect(page.getByTestId('lease-drivers-0')).toHaveText('Drivers 1');
  // The link names no lease, and the one just managed mustn't be taken for it, so the way ends on
  // the dashboard.
  await followLink(page, 'autoLeasePay');
  await settle(page);
  await expect(page).toHaveURL(/\/private\/dashboard\//);
});

test('the transactions are narrowed by a whole range of amounts', async ({ page, bank }) => {
  await openFinanceTab(page);
  await openCard(page, 'lease-0');
  await tap(page, 'menu-insurance');
  await expect(page.getByText('MP-100001')).toBeVisible();
  await tap(page, 'back', 'menu-transactions');
  await expect(page.getByText('Profit for the period').first()).toBeVisible();
  await screenshot(page, 'lease-transactions');
  await tap(page, 'filter');
  // A minimum without a maximum is no range yet, so the filter can't be applied.
  await page.getByRole('textbox', { name: 'Minimum amount' }).fill('1000');
  await expect(page.getByRole('button', { name: 'Show transactions' })).toBeDisabled();
  await screenshot(page, 'lease-filter');
  await page.getByRole('textbox', { name: 'Maximum amount' }).fill('2000');
  await tap(page, 'apply-filter');
  await expect(page.getByText('Instalment payment').first()).toBeVisible();
  await expect(page.getByText('Profit for the period')).toHaveCount(0);
  const searches = await bank.log(undefined, /search_by_date/);
  // Two searches are expected: the one made on opening has a date but no lowest amount, the second
  // carries both bounds.
  expect(searches.map(({ body }) => body)).toMatchObject([
    { amountFrom: null, dateFrom: expect.stringMatching(/^\d{4}-\d\d-\d\d$/), size: 99_999 },
    { amountFrom: 1000, amountTo: 2000 },
  ]);
});

test('only a paid-off lease offers the transfer, with what is in its way', async ({ page }) => {
  await openFinanceTab(page);
  await openCard(page, 'lease-0');
  await expect(page.getByTestId('menu-early-settlement')).toBeVisible();
  await expect(page.getByTestId('menu-ownership_transfer')).toBeHidden();
  await tap(page, 'cancel');
  await openCard(page, 'lease-4');
  // One pattern in the array means one menu entry: while a transfer is in progress nothing else
  // may be offered.
  await expect(page.getByTestId(/^menu-/)).toHaveText([/Ownership transfer\s*In progress/]);
  await tap(page, 'cancel');
  await openCard(page, 'lease-3');
  await tap(page, 'menu-ownership_transfer');
  await acceptTerms(page);
  await screenshot(page, 'lease-transfer');
  await page.getByText('Valid insurance').click();
  await closeSheet(page, 'Why we ask', 'lease-transfer-why');
  await tap(page, 'apply-transfer');
  await expect(page.getByText('Your car has fines and an expired registration')).toBeVisible();
  await tap(page, 'renew-registration');
  await page.getByRole('button', { name: 'Pay traffic fines' }).click();
  await expect(page.getByTestId('renew-registration')).toBeHidden();
});

test('a lease that the bank no longer lists ends the flow', async ({ page, bank }) => {
  await openFinanceTab(page);
  await openCard(page, 'lease-0');
  await tap(page, 'menu-early-settlement');
  // Set while the flow is open, so the lease was there at the start and is gone from the list
  // afterwards. Cancelling has to end on the finance tab, not on the page of a lease that is no
  // longer listed.
  await bank.faults({ method: 'GET', path: '/private/v1/autoLeasings', status: 200, body: [] });
  await expect(page.getByText('Settle your lease early')).toBeVisible();
  await tap(page, 'cancel');
  await expect(page.locator('app-finance-tab-view')).toBeVisible();
});

test('a customer without an account gets the numbers for Sadad', async ({ page }) => {
  await openFinanceTab(page, { username: 'rana_18' });
  await tap(page, 'lease-pay-0');
  await expect(page.getByText('You have no account with us to pay from.')).toBeVisible();
  // Without an account to pay from, the page gives the lease's number for paying through Sadad,
  // and there is no next step in the app.
  await expect(page.getByText('770001800001')).toBeVisible();
  await expect(page.getByTestId('next')).toBeHidden();
  await screenshot(page, 'lease-sadad');
});
