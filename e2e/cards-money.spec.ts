/*
 * Follows orders that cost money or make a card: top-ups of prepaid cards, emergency cash, new
 * cards, plastic for existing ones, and the setup of a card. Several tests break the bank's answer
 * at a chosen moment and then count the requests in its log, because a lost answer must not lead
 * to a second payment or card. Receipts and balances show what an order has cost and which account
 * paid. Faults are set shortly before the step that they should hit, and a later call of
 * bank.faults replaces those that still wait.
 */
import { allowErrors, expect, test } from './bank';
import { cards, openCard, openCards, tapOnTile, tile, typePinTwice } from './cards.steps';
import { acceptTerms, bodies, mainButton, next, peek, sheetDone, tap, tapAndConfirm } from './controls';
import {
  audit,
  download,
  followLink,
  logIn,
  loseConfirmation,
  openFlow,
  pressBack,
  screenshot,
  seeTermsSheet,
  stillness,
} from './steps';

const topUps = `${cards}/prepaid/paymentTopup`;

// The bank loses its answer after the order, and the second try must find the first payment. That
// is why a single POST is expected at the end although the customer has sent the top-up twice.
test('a top-up whose answer is lost is paid once, in the currency that the field names', async ({ page, bank }) => {
  await openCards(page);
  await openCard(page, 'prepaid-3');
  await tap(page, 'card-top-up', 'pay-account', 'account-2');
  await sheetDone(page);
  // Zero is a number but not an amount that can be paid, so the button stays disabled.
  await page.locator('#amount').fill('0');
  await expect(mainButton(page)).toBeDisabled();
  await page.locator('#amount').fill('100');
  await expect(page.locator('qui-number-field')).toContainText('USD');
  await audit(page);

  await loseConfirmation(bank, topUps);
  await tapAndConfirm(page);
  await expect(page.getByText('may already have gone through')).toBeVisible();
  // Clears the fault, so the next tap can learn from the bank what became of the payment.
  await bank.faults();
  await next(page);
  await tap(page, 'result-action');
  await expect(page.getByTestId('row-balance')).toContainText('3,050.40');
  expect((await download(page, () => tap(page, 'receipt-share'))).name).toBe('prepaid-top-up.pdf');
  await page.keyboard.press('Escape');
  await tap(page, 'result-done');
  await expect(page.getByTestId('card-balance')).toContainText('1,125.00');
  expect(await bodies(bank, 'POST', topUps)).toHaveLength(1);
});

test('a tap and Enter at once top up once, also without a code', async ({ page, bank }) => {
  await openCards(page, { username: 'basim02', code: null });
  await tapOnTile(page, 'prepaid-0', 'top-up');
  // The delay holds the first request open for half a second, so the second trigger falls into the
  // time when the top-up is still under way.
  await bank.faults({ method: 'POST', path: topUps, delayMs: 500 });
  await page.locator('#amount').fill('50');
  // dispatchEvent fires the click without waiting for the button to be enabled or uncovered. A
  // normal click would wait and so might miss the moment when both arrive together.
  await Promise.all([page.keyboard.press('Enter'), mainButton(page).dispatchEvent('click')]);
  await tap(page, 'result-done');
  // 250.00 counts the 50 once; a second top-up would have raised the balance further.
  await expect(tile(page, 'prepaid-0')).toContainText('250.00');
  expect(await bodies(bank, 'POST', topUps)).toHaveLength(1);
});

test('emergency cash is ordered once when its answer is lost, counts down, and is cancelled', async ({
  page,
  bank,
}) => {
  const cash = '/private/v1/emergencyCash';
  // The clock has to be installed before the page loads, so that the countdown runs on it and
  // fastForward can move it.
  await page.clock.install();
  await openFlow(page, 'emergencyCashManagement');
  await peek(page, 'How it works');
  // 150 is refused by the form and 500 is taken.
  await page.locator('#withdrawalAmount').fill('150');
  await expect(mainButton(page)).toBeDisabled();
  await page.locator('#withdrawalAmount').fill('500');
  await tap(page, 'next');
  for (const field of ['#pin', '#reenterPin']) await page.locator(field).fill('0123');
  // The order goes through although its confirmation is answered with 502, so the app has to find
  // out by itself that the cash is ready.
  await bank.faults({ method: 'PATCH', path: `${cash}/*`, status: 502, after: true });
  // The wait starts before the tap and is awaited later; started after it, it could miss the
  // request. The pattern ends with the path, so requests to the paths below it don't match.
  const request = page.waitForRequest(`**${cash}`);
  await tapAndConfirm(page);
  await expect(page.getByRole('timer')).toContainText('01:30:');
  // The PIN must not leave the browser as it was typed. The bank's log on the next line shows 0123
  // again, so what was sent can be read there.
  expect((await request).postDataJSON().pin).not.toBe('0123');
  expect(await bodies(bank, 'POST', cash)).toMatchObject([{ pin: '0123', amount: { value: 500 } }]);
  // Two minutes on, 01:30 must have become 01:28. The seconds are left out of both checks because
  // real time passes too.
  await page.clock.fastForward('02:00');
  await expect(page.getByRole('timer')).toContainText('01:28:');

  await expect(page.locator('app-pending-cash')).toContainText('500 SAR');
  await peek(page, 'Find an ATM');

  // First a clear refusal: the bank's own words are shown and the request stays open, so it can be
  // cancelled again below.
  await bank.faults({ path: `${cash}/cancel`, status: 400, body: { code: 'X', message: 'Not now.' } });
  await tap(page, 'cash-cancel');
  await page.getByRole('dialog').getByRole('button', { name: 'Cancel request' }).click();
  await expect(page.locator('app-cancel-withdrawal-fail-view')).toContainText('Not now.');
  await tap(page, 'result-done');
  await followLink(page, 'emergencyCashManagement');

  // Then a lost answer: the cancellation has worked in spite of the 502, and the page must say so,
  // not report a failure.
  await bank.faults({ path: `${cash}/cancel`, status: 502, after: true });
  await tap(page, 'cash-cancel');
  await page.getByRole('dialog').getByRole('button', { name: 'Cancel request' }).click();
  await expect(page.getByText('Your request is cancelled')).toBeVisible();
});

// Nothing has been ordered since the reset, so the waiting request exists only in this ordered
// answer. The cancel itself carries no fault, and the bank finds nothing to cancel, just as if the
// cash had been taken.
test('cash that was taken meanwhile is not called cancelled', async ({ page, bank }) => {
  const cash = '/private/v1/emergencyCash';
  const waiting = { requestedAmount: { value: 100, currency: 'SAR' }, millisecondsToExpiration: 60_000 };
  await bank.faults({
    path: `${cash}/pending`,
    status: 200,
    body: { status: 'PENDING', emergencyCashPendingRequest: waiting },
  });
  await openFlow(page, 'emergencyCashManagement');
  await tap(page, 'cash-cancel');
  await page.getByRole('dialog').getByRole('button', { name: 'Cancel request' }).click();
  await expect(page.locator('app-cancel-withdrawal-fail-view')).toContainText('This request has already ended.');
});

test('cash that another request holds up is refused, not ready', async ({ page, bank }) => {
  const cash = '/private/v1/emergencyCash';
  await openFlow(page, 'emergencyCashManagement');
  await page.locator('#withdrawalAmount').fill('500');
  await tap(page, 'next');
  for (const field of ['#pin', '#reenterPin']) await page.locator(field).fill('0123');
  // The request that waits is for 100, while this order is for 500. The app must not take the one
  // for the other and show a countdown.
  const waiting = { requestedAmount: { value: 100, currency: 'SAR' }, millisecondsToExpiration: 60_000 };
  await bank.faults(
    { method: 'PATCH', path: `${cash}/*`, status: 400, body: { message: 'Another request waits.' } },
    { path: `${cash}/pending`, status: 200, body: { status: 'PENDING', emergencyCashPendingRequest: waiting } },
  );
  await tapAndConfirm(page);
  await expect(page.getByText('Another request waits.')).toBeVisible();
  // Checked after the refusal is visible, because a count of zero would also hold on a page that
  // isn't drawn yet.
  await expect(page.getByRole('timer')).toHaveCount(0);
});

// Three orders in one session. The prepaid card sets a PIN, plastic and a kiosk, and the debit
// card after it must carry none of them. The third order meets the bank's limit, and its 400 is
// declared on the next line.
test('an order takes nothing over from the one before it', async ({ page, bank }) => {
  allowErrors(/debit\/virtual\/new: 400/);
  // With this setting off, a debit card is ordered through debit/virtual/new and no PIN is asked
  // for. The courier test below turns it on, types a PIN and expects debit/new.
  await bank.settings({ application: { tundraLmProcessActivation: false } });
  await openCards(page);
  await tap(page, 'new-card', 'option-NewPrepaid', 'next', 'name-FULL', 'next');
  await typePinTwice(page, '0123');
  await peek(page, 'Learn more');
  await tap(page, 'print-plastic', 'next');
  await peek(page, 'Find a kiosk');
  await tap(page, 'delivery-KIOSK', 'next');
  await seeTermsSheet(page, 'order-terms');
  await acceptTerms(page);
  await audit(page);
  await tapAndConfirm(page);
  await expect(page.getByTestId('row-kiosk')).toContainText(/\d{8}/);
  await expect(page.getByTestId('row-number')).toContainText('7014');
  await tap(page, 'result-action');
  // 84,250.75 less the 34.50 on the receipt leaves 84,216.25.
  await expect(page.getByTestId('row-balance')).toContainText('84,216.25');
  expect((await download(page, () => tap(page, 'receipt-share'))).text).toContain('34.50');
  await page.keyboard.press('Escape');
  await tap(page, 'result-done');
  expect(await bodies(bank, 'POST', '/private/v2/cards/prepaid/application')).toMatchObject([
    { pinCard: '0123', printedNameOnCardEnum: 'FULL', plastic: true, deliveryMethod: 'KIOSK', deliveryAddress: null },
  ]);

  // Plastic and the courier are chosen, then the customer goes back.
  await tap(page, 'new-card', 'option-NewDebit', 'next', 'next', 'print-plastic', 'next', 'delivery-F', 'back');
  // The second tap on print-plastic takes the plastic away again. The courier that was chosen with
  // it must go too, so the body has false and null.
  await tap(page, 'print-plastic', 'next');
  await acceptTerms(page);
  await tapAndConfirm(page);
  await tap(page, 'result-done');
  expect(await bodies(bank, 'POST', `${cards}/debit/virtual/new`)).toMatchObject([
    { pinCard: null, middleName: 'EMBOSSED', plastic: false, deliveryMethod: null, deliveryAddress: null },
  ]);

  await tap(page, 'new-card', 'option-NewDebit', 'next', 'next', 'next');
  await acceptTerms(page);
  await next(page);
  await expect(page.getByText('You already have the maximum number of cards.')).toBeVisible();
});

// The way in decides which account the card belongs to: starting from account 2, the order must
// carry its id without a further choice.
test('a card that is ordered from a dollar account belongs to it, and costs it dollars', async ({ page, bank }) => {
  await bank.settings({ application: { tundraLmProcessActivation: false } });
  await logIn(page);
  await tap(page, 'account-2', page.locator('app-current-account-details-view').getByRole('button', { name: 'Cards' }));
  await tap(page, 'new-card', 'option-NewDebit');
  await expect(page.locator('app-detail-rows')).toContainText(/0160\s0003/);
  await tap(page, 'next', 'next', 'next');
  await acceptTerms(page);
  await tapAndConfirm(page);
  await tap(page, 'result-action');
  // The top-up of 100 dollars in the first test leaves this account at 3,050.40, so it starts at
  // 3,150.40. The order takes 9.20 in dollars, not the 34.50 of an account in riyals.
  await expect(page.getByTestId('row-balance')).toContainText('3,141.20 USD');
  expect(await bodies(bank, 'POST', `${cards}/debit/virtual/new`)).toMatchObject([{ accountId: '2' }]);
});

// With the courier chosen and no address loaded, the order would have nowhere to go, so the button
// waits until Try again has fetched one.
test('a plastic card is sent to no missing address, and costs the courier fee', async ({ page, bank }) => {
  await bank.faults({ path: '/private/v1/users/delivery_address', status: 500 });
  await openCards(page);
  await openCard(page, 'debit-1');
  await tap(page, 'card-delivery');
  await page.getByTestId('delivery-F').getByRole('radio').check();
  await expect(mainButton(page)).toBeDisabled();
  await page.getByRole('button', { name: 'Try again' }).click();
  await tap(page, 'next');
  await expect(page.getByTestId('row-total')).toContainText('57.50');
  await seeTermsSheet(page, 'delivery-terms');
  await acceptTerms(page);
  await tapAndConfirm(page);
  // The account that the card draws on has paid, not the one that the customer came from.
  await expect(page.getByTestId('row-account')).toContainText(/0160\s0002/);
  await tap(page, 'result-action');
  // 21,480.35 less the total of 57.50 leaves 21,422.85.
  await expect(page.getByTestId('row-balance')).toContainText('21,422.85');
  expect((await download(page, () => tap(page, 'receipt-save'))).name).toBe('receipt.pdf');
  await page.keyboard.press('Escape');
  await tap(page, 'result-done');
  // The limits are awaited first to show that the card's page is drawn; only then does the missing
  // delivery button mean that plastic can't be ordered twice.
  await expect(page.getByTestId('card-limits')).toBeVisible();
  await expect(page.getByTestId('card-delivery')).toHaveCount(0);
  expect(await bodies(bank, 'POST', `${cards}/debit/convertVirtualCard`)).toMatchObject([
    { cardId: '1', deliveryOption: 'F', deliveryAddress: { city: 'Riyadh' } },
  ]);
});

// The courier isn't tapped here, yet the body says F: it is chosen from the start. Opening the
// address page and coming back must keep that choice, the PIN and the address.
test('a plastic debit card is ordered by courier, also after a look at the address', async ({ page, bank }) => {
  await bank.settings({ application: { tundraLmProcessActivation: true } });
  await openCards(page);
  await tap(page, 'new-card', 'option-NewDebit', 'next', 'next');
  await typePinTwice(page, '0123');
  await tap(page, 'print-plastic', 'next', 'delivery-edit');
  await expect(page).toHaveURL(/deliveryAddressEdit/);
  // The page has to come to rest before Back is pressed.
  await stillness(page);
  await pressBack(page);
  await tap(page, 'next');
  await expect(page.getByTestId('row-total')).toContainText('34.50 SAR');
  await acceptTerms(page);
  await tapAndConfirm(page);
  await expect(page.getByText('Your card is on its way')).toBeVisible();
  expect(await bodies(bank, 'POST', `${cards}/debit/new`)).toMatchObject([
    { pinCard: '0123', plastic: true, deliveryMethod: 'F', deliveryAddress: { city: 'Riyadh' } },
  ]);
});

test("a frozen prepaid card is printed at a kiosk, under the prepaid card's terms", async ({ page, bank }) => {
  await openFlow(page, 'debitCard', { data: { cardId: '4' } });
  await tap(page, 'card-freeze', 'next', 'next', 'card-header', 'card-delivery');
  await page.getByTestId('delivery-KIOSK').getByRole('radio').check();
  await tap(page, 'next');
  await expect(page.getByTestId('row-total').locator('.app-amount__unit')).toHaveText('SAR');
  await seeTermsSheet(page, 'prepaid-delivery-terms');
  // The whole log entry is searched as text, so the check doesn't depend on where the request
  // carries the kind of card.
  expect(JSON.stringify(await bank.log('POST', /terms/i))).toContain('PREPAID_CARD');
  await acceptTerms(page);
  await tapAndConfirm(page);
  await expect(page.getByTestId('row-kiosk')).toContainText(/\d{8}/);
  await peek(page, 'Find a kiosk');
});

test('a card is set up for a kiosk', async ({ page }) => {
  await openFlow(page, 'configureCard');
  await tap(page, 'next');
  await page.getByTestId('delivery-KIOSK').getByRole('radio').check();
  await tap(page, 'next');
  await expect(page.getByText('Kiosk reference number')).toBeVisible({ timeout: 10_000 });
});

// Two failures in one setup. Without the name there is no button to go on with, just a retry.
// Later the order itself fails, and the customer is told that it may have gone through instead of
// that the card is ready.
test('a card is set up only with a name, and only when the bank has said so', async ({ page, bank }) => {
  await bank.faults(
    { path: `${cards}/debit/new/embossed_name`, status: 500 },
    { path: '/private/v1/atmCardIssue', status: 500 },
  );
  await openFlow(page, 'configureCard');
  await expect(page.getByText("We couldn't load your name")).toBeVisible();
  await expect(mainButton(page)).toHaveCount(0);
  await tap(page, 'retry', 'next');
  await page.getByTestId('delivery-F').getByRole('radio').check();
  await next(page);
  await expect(page.getByText('may already have gone through')).toBeVisible();
  await tap(page, 'next');
  await expect(page.getByText('Your card is set up')).toBeVisible({ timeout: 10_000 });
});

test('a card whose answer is lost is found, also after a restart, and no second one comes', async ({ page, bank }) => {
  const orderCard = async () => {
    await tap(page, 'next');
    await page.getByTestId('delivery-F').getByRole('radio').check();
    await next(page);
  };
  await openFlow(page, 'configureCard', { username: 'basim02' });
  // The card is made although the answer is a 504.
  await bank.faults({ path: '/private/v1/atmCardIssue', status: 504, after: true });
  // Once the order is sent, requests for debit cards are cut off, so the app can't look for the
  // new card and has to admit that it isn't sure. The flag is read at each request, so those
  // before the order pass.
  await page.route(`**/api${cards}/debit/*`, (route) => (issued ? route.abort() : route.continue()));
  let issued = false;
  // ||= keeps the flag set once the order has been seen, whatever requests follow.
  page.on('request', (request) => (issued ||= request.url().endsWith('atmCardIssue')));
  await orderCard();
  await expect(page.getByText('may already have gone through')).toBeVisible();
  await page.unrouteAll();
  // Opening the flow again stands for the restart. The same order then has to end with the card
  // that exists, and the log must still hold one POST.
  await openFlow(page, 'configureCard', { username: 'basim02' });
  await orderCard();
  await expect(page.getByText('Your card is set up')).toBeVisible({ timeout: 10_000 });
  expect(await bank.log('POST', '/private/v1/atmCardIssue')).toHaveLength(1);
});

// A 409 normally means that nothing was made, but here the card appears 1.5 seconds later. The
// next tap must find it instead of ordering another.
test('a card that the bank refuses while it is at work on it comes once', async ({ page, bank }) => {
  const issue = '/private/v1/atmCardIssue';
  await openFlow(page, 'configureCard', { username: 'basim02' });
  await tap(page, 'next');
  await page.getByTestId('delivery-F').getByRole('radio').check();
  // Registered before the order, so that the app's own request for the list is caught; its address
  // and headers are used again below.
  const listed = page.waitForResponse(/\/cards\/debit\/\d+/);
  await bank.faults({ path: issue, status: 409, lateMs: 1500, body: { message: 'Being processed.' } });
  await next(page);
  await expect(page.getByText('Being processed.')).toBeVisible();
  const list = (await listed).request();
  // Repeats the app's list request outside the page, with the headers of the signed-in customer,
  // so the app doesn't notice that the test is counting.
  const count = async (): Promise<number> =>
    (await (await page.request.get(list.url(), { headers: await list.allHeaders() })).json()).length;
  const before = (await (await listed).json()).length;
  // Waits until the late card is in the list. A tap before that would test another case.
  await expect.poll(count).toBe(before + 1);
  await next(page);
  await expect(page.getByText('Your card is set up')).toBeVisible({ timeout: 10_000 });
  expect(await bank.log('POST', issue)).toHaveLength(1);
});

test('an older card of the same name does not pass for the one that was lost', async ({ page, bank }) => {
  const orderCard = async () => {
    await openFlow(page, 'configureCard', { username: 'basim02' });
    await tap(page, 'next');
    await page.getByTestId('delivery-F').getByRole('radio').check();
    await next(page);
  };
  await orderCard();
  await expect(page.getByText('Your card is set up')).toBeVisible({ timeout: 10_000 });
  // This fault lacks the after flag of the earlier test: the order is lost on its way and no card
  // is made. The first card has the same name, and taking it for the lost one would leave the
  // customer without the second.
  await bank.faults({ path: '/private/v1/atmCardIssue', status: 504 });
  await orderCard();
  await expect(page.getByText('may already have gone through')).toBeVisible();
  await orderCard();
  await expect(page.getByText('Your card is set up')).toBeVisible({ timeout: 10_000 });
  // The third order must be a POST of its own, hence 200, 504, 200.
  expect((await bank.log('POST', '/private/v1/atmCardIssue')).map(({ status }) => status)).toEqual([200, 504, 200]);
});

test('a balance that is too low for a card is told before anything is chosen', async ({ page, bank }) => {
  await bank.settings({ application: { tundraLmProcessActivation: false } });
  // Names the balance that is swapped for 99.99, which is below both the 300 for a prepaid card
  // and the 100 for plastic. The handler reads the variable at each request, so a new value
  // changes the next answer. replaceAll needs the g flag on a pattern.
  let balances = /84250.75/g;
  await page.route(/\/private\/v1\/accounts(All)?(\?|$)/, async (route) => {
    const response = await route.fetch();
    await route.fulfill({ response, body: (await response.text()).replaceAll(balances, '99.99') });
  });
  await openCards(page);
  await tap(page, 'new-card', 'option-NewPrepaid');
  await expect(page.getByText('at least 300 SAR')).toBeVisible();
  await expect(mainButton(page)).toHaveCount(0);
  await tap(page, 'back', 'new-card', 'option-NewDebit', 'next', 'next');
  await expect(page.getByTestId('print-plastic')).toContainText('at least 100 SAR');
  await expect(page.getByTestId('print-plastic').locator('input')).toBeDisabled();
  await tap(page, 'cancel');

  // Another account pays for this one.
  await openCard(page, 'debit-1');
  await tap(page, 'card-delivery');
  await expect(page.getByTestId('delivery-KIOSK')).toBeVisible();
  await tap(page, 'cancel');
  // Now the card's own account is the poor one, and the first has its real balance back. Opening
  // the delivery again must fetch the accounts anew to notice it.
  balances = /21480.35/g;
  await tap(page, 'card-delivery');
  await expect(page.getByText(/at least 100 SAR in account.*0160\s0002/)).toBeVisible();
  await expect(mainButton(page)).toHaveCount(0);
  await screenshot(page, 'delivery-low-balance');
});

test.describe('on an iPhone', () => {
  // The wallet button is expected under the user agent of an iPhone, which holds for this group of
  // tests.
  test.use({ userAgent: 'Mozilla/5.0 (iPhone; CPU iPhone OS 17_0 like Mac OS X) AppleWebKit/605.1.15 Mobile/15E148' });

  test('a new virtual card goes into the wallet, once', async ({ page, bank }) => {
    await openCards(page);
    await tap(page, 'new-card', 'option-NewPrepaid', 'next', 'next');
    await typePinTwice(page, '0123');
    await tap(page, 'next');
    await acceptTerms(page);
    await tapAndConfirm(page);
    const add = page.getByRole('button', { name: 'Add to Apple Wallet' });
    await tap(page, add);
    await expect(page.getByText('Your card is in Apple Wallet')).toBeVisible();
    // The button has to disappear after the success, so the card can't be added a second time.
    await expect(add).toHaveCount(0);
    expect(await bank.log('POST', `${cards}/credit/14/apple_pay_encrypted`)).toHaveLength(1);
  });
});
