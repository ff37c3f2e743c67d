/*
 * Pays people who are not in the list yet, and adds, renames, activates and removes beneficiaries,
 * while the test bank's log shows what was really sent. Most journeys start with `startTransfer`,
 * go to "add-payee" and name the recipient by one of six kinds of credential; from there they lead
 * to a saved beneficiary or to an instant payment through a chosen bank. Tests steer the bank with
 * settings and faults, and these have to be in place before the step that they concern. A new
 * beneficiary is confirmed with a code and then waits for a call, whose length the bank's settings
 * decide.
 */
import type { Page } from '@playwright/test';

import { allowErrors, expect, test } from './bank';
import { api, bodies, choose, enter, heading, inputOf, languages, mainButton, next, sheetDone, tap } from './controls';
import { audit, confirmWithCode, loseConfirmation, openFlow, pressBack, screenshot, settle } from './steps';
import { choosePayee, enterAmount, patches, review, startTransfer } from './transfers.steps';

/**
 * The order counts: the tests choose an option by its position here, so this list has to stand in
 * the same order as the options of the app. A kind put in the wrong place would make the tests
 * choose its neighbour.
 */
const KINDS = ['iban', 'account', 'swift', 'mobile', 'email', 'nationalId'] as const;
/**
 * In capitals and without spaces, as the request to the bank carries it. The field shows the same
 * number in groups of four.
 */
const KHALID = 'SA2792000000001000000202';
const ALI = 'SA1691000000001000000101';
/** The app looks every five seconds whether a beneficiary is active. */
const activation = { timeout: 20_000 };

/**
 * Chooses the kind by position and not by label, which lets the same call work in both languages.
 * It also presses "next", so a test that wants to look at the typed credential first has to do
 * these steps itself.
 */
async function nameRecipient(page: Page, kind: (typeof KINDS)[number], text: string): Promise<void> {
  await choose(page, 'credential-type', KINDS.indexOf(kind));
  await enter(page, 'credential', text);
  await next(page);
}

// With zero seconds the bank activates a beneficiary at once, though the app learns of it at its
// next look. Tests that need somebody to stay inactive set a longer time themselves, which works
// because this hook runs before them.
test.beforeEach(({ bank }) => bank.settings({ activationSeconds: 0 }));

for (const language of languages) {
  test(`a second "Ali" is added, activated and paid at his own IBAN (${language})`, async ({ page, bank }) => {
    await startTransfer(page, '75', { language });
    await tap(page, 'add-payee');
    // Typed in small letters without spaces, the number has to come out in capitals and in groups
    // of four.
    await enter(page, 'credential', KHALID.toLowerCase());
    await expect(page.getByTestId('credential').locator('input')).toHaveValue('SA27 9200 0000 0010 0000 0202');
    await screenshot(page, `${language}-21-landing`);
    await next(page);
    await enter(page, 'name', 'Ali Omar');
    // The nickname belongs to a beneficiary who is saved, so this comes before it. Tests that pay
    // without saving fill in no nickname.
    await page.getByTestId('save').click();
    await enter(page, 'nickname', language === 'ar' ? 'علي' : 'Ali');
    await screenshot(page, `${language}-22-iban`);
    await audit(page);
    await next(page);
    await confirmWithCode(page);
    await expect(page.getByTestId('callback-number')).toContainText('123');
    await screenshot(page, `${language}-23-callback`);
    // Nothing is tapped between the call and the details: the app has to go on by itself once it
    // sees the activation.
    await expect(page.getByTestId('from-account')).toBeVisible(activation);
    await review(page, 0);
    // The record is there although "confirm" hasn't been pressed, because going on to the review
    // creates it. The account number shows that the money is meant for this Ali and not for the
    // one who has the same short name.
    expect(await bodies(bank, 'POST', `${api}/transfers`)).toMatchObject([
      { beneficiary: { account: { number: KHALID } } },
    ]);
  });

  test(`pays a mobile number once, also when the answer is lost (${language})`, async ({ page, bank }) => {
    await startTransfer(page, '40', { language });
    await tap(page, 'add-payee');
    await nameRecipient(page, 'mobile', '+966 50 000 0001');
    await expect(page.getByTestId('bank-91')).toBeVisible();
    await screenshot(page, `${language}-24-banks`);
    await tap(page, 'bank-91');
    // The fee of 0.58 is in the total: 40.00 + 0.58 = 40.58. The button has to name the same sum
    // as the row.
    await expect(page.getByTestId('row-totalAmount')).toContainText('40.58');
    await expect(mainButton(page)).toContainText('40.58');
    await screenshot(page, `${language}-25-instant`);
    await tap(page, 'learn-more');
    await screenshot(page, `${language}-25-learn-more`);
    await pressBack(page);
    await expect(page.getByRole('dialog')).toBeHidden();
    // Set just before the payment, so that the steps up to here get their answers. `bank.faults()`
    // without arguments further down clears it again before the second try.
    await loseConfirmation(bank, `${api}/transfers`);
    await next(page);
    await confirmWithCode(page);
    await settle(page);
    await bank.faults();
    // The second try leads to the receipt without another code, because the bank already has the
    // payment.
    await next(page);
    await expect(page.getByTestId('view-receipt')).toBeVisible();
    await screenshot(page, `${language}-26-paid`);
    await tap(page, 'result-done');
    // The account started with 84,250.75, and 84,250.75 − 40.58 = 84,210.17. A second payment
    // would have left 84,169.59.
    await expect(page.getByText('84,210.17')).toBeVisible();
    expect(await bank.log('POST', `${api}/transfers`)).toHaveLength(1);
  });
}

test('renames, activates and removes a beneficiary', async ({ page, bank }) => {
  await startTransfer(page, '10');
  await tap(page, 'tab-BANK');
  await tap(page, 'payee-12');
  await screenshot(page, 'en-27-options');
  await tap(page, 'option-Rename');
  // The first name is the one that the beneficiary already has, the second is blank but not empty.
  // Both have to be refused in the sheet itself, which the empty log after the loop proves.
  for (const [name, message] of [
    ['Mona', 'This is already the short name.'],
    [' ', 'Fill in “Short name”.'],
  ]) {
    await inputOf(page, 'nickname').fill(name);
    await sheetDone(page);
    await expect(page.getByTestId('nickname')).toContainText(message);
    await screenshot(page, `en-27-refused-${name.trim()}`);
  }
  expect(await bank.log('POST', /nickname/i)).toEqual([]);
  await enter(page, 'nickname', 'Mona Work');
  await page.getByRole('button', { name: 'Save' }).click();
  await confirmWithCode(page);
  await expect(page.getByTestId('payee-12')).toContainText(/Mona Work.*Needs activation/);

  await tap(page, 'payee-12');
  await tap(page, 'option-Activate');
  // The number has to be seen before its going is awaited, since `toBeHidden` also passes for an
  // element that hasn't come yet.
  await expect(page.getByTestId('callback-number')).toBeVisible();
  await expect(page.getByTestId('callback-number')).toBeHidden(activation);
  await expect(page.getByTestId('payee-12')).not.toContainText('Needs activation');

  // A tap on an active beneficiary leads on to the payment, so the options now need their own
  // button. Before the activation a tap on the row itself opened them.
  await tap(page, 'payee-options-12');
  await tap(page, 'option-Remove');
  await screenshot(page, 'en-28-remove');
  // The dialog is found by the new name, which also shows that the renaming has reached it.
  await page
    .getByRole('dialog', { name: /Remove Mona Work/ })
    .getByRole('button', { name: 'Remove beneficiary' })
    .click();
  await confirmWithCode(page);
  await expect(page.getByText('Mona Work was removed')).toBeVisible();
  await page.getByRole('button', { name: 'Done' }).click();
  // This tab starts with three beneficiaries, so two are left.
  await expect(page.locator('app-payee-list li')).toHaveCount(2);
});

test('a phone that lies there while the bank calls is logged out in the end', async ({ page, bank }) => {
  // 9,999 seconds are more than two and a half hours, far beyond the 25 minutes below, so no
  // activation can end the waiting.
  await bank.settings({ activationSeconds: 9999 });
  // The clock has to be replaced before the app starts its timers, or they would go on in real
  // time.
  await page.clock.install();
  await startTransfer(page, '10');
  await tap(page, 'tab-BANK', 'payee-12', 'option-Activate');
  await expect(page.getByTestId('callback-number')).toBeVisible();
  // Goes forward minute by minute instead of 25 at once, because the answers of the bank come in
  // real time and need the pauses between. The app's own regular looks at the beneficiaries must
  // not count as a sign that somebody is there.
  for (let minutes = 0; minutes < 25; minutes++) {
    await page.clock.runFor('01:00');
    await settle(page); // each look at the beneficiaries gets its answer
  }
  await expect(page.locator('app-login')).toBeVisible();
});

test('adds by SWIFT code, then by a foreign IBAN without the number before', async ({ page, bank }) => {
  await bank.settings({ activationSeconds: 600 });
  // Fills in what both ways of adding have in common, and leaves the waiting for the call with
  // "cancel". With 600 seconds until the activation the page can't go on by itself before that
  // tap, and the beneficiary is in the list all the same.
  const save = async (nickname: string) => {
    await enter(page, 'name', `${nickname} Weber`);
    await enter(page, 'address', 'Zeil 1');
    await enter(page, 'nickname', nickname);
    await next(page);
    await confirmWithCode(page);
    await expect(page.getByTestId('callback-number')).toBeVisible();
    await settle(page);
    await tap(page, 'cancel');
    await expect(page.locator('app-payee-list')).toContainText(nickname);
  };
  await startTransfer(page, '10');
  await tap(page, 'add-payee');
  await nameRecipient(page, 'swift', 'orladeff');
  await enter(page, 'account-number', '555001');
  await enter(page, 'city', 'Mainz');
  await choose(page, 'country', 'Germany');
  await choose(page, 'payee-currency', 'Euro');
  await screenshot(page, 'en-29-swift');
  await save('Jonas');
  // The account number and the city typed for Jonas have no place in the second form, where nobody
  // would see them. They must not travel along with Lena's IBAN.
  await tap(page, 'add-payee');
  await nameRecipient(page, 'iban', 'DE03990000000100000001');
  await save('Lena');

  const [bySwift, byIban] = await bodies(bank, 'POST', `${api}/beneficiaries/add`);
  expect(bySwift).toMatchObject({
    newBeneficiary: { account: { number: '555001' } },
    newBeneficiaryDetails: { beneficiaryCity: 'Mainz' },
  });
  // Searches the whole body as text, so a left-over value is found under whatever key it is sent.
  expect(JSON.stringify(byIban)).not.toMatch(/555001|Mainz/);
});

test('adds an account at this bank by its number, and somebody by QR code', async ({ page, bank }) => {
  await bank.settings({ activationSeconds: 600 });
  await startTransfer(page, '10');
  await tap(page, 'add-payee');
  await choose(page, 'credential-type', KINDS.indexOf('account'));
  await enter(page, 'credential', '00000002200002');
  await enter(page, 'nickname', 'Basim');
  await next(page);
  await expect(heading(page, 'Check the details')).toBeVisible();
  // An account at this bank has a page more than the other kinds, on which the details are
  // checked, hence the second "next" before the code. No name is typed here.
  await next(page);
  await confirmWithCode(page);
  await expect(page.getByTestId('callback-number')).toBeVisible();
  await settle(page);
  await tap(page, 'cancel');
  await expect(page.locator('app-payee-list')).toContainText('Basim');

  await tap(page, 'add-payee');
  await tap(page, 'scan');
  // Borrows the long timeout, as reading the code may take longer than an ordinary step.
  await expect(page.getByText('Falcon Bank')).toBeVisible(activation);
  await enter(page, 'nickname', 'Scanned');
  await expect(page.getByTestId('row-beneficiaryName')).toContainText('Scanned');
  await screenshot(page, 'en-30-qr');
  await next(page);
  await confirmWithCode(page);
  // Here the list comes right after the code, without a call to wait for or to cancel, and the
  // beneficiary still needs activation.
  await expect(page.locator('app-payee-list')).toContainText(/Scanned.*Needs activation/);
});

test('an instant payment needs a bank and a record of its own', async ({ page, bank }) => {
  await startTransfer(page, '200');
  await choosePayee(page, 'LOCAL', 21);
  // Reaching the review creates a record, and going back from it withdraws that record. This is
  // the first of the two cancellations expected at the end.
  await review(page, 0);
  await pressBack(page);
  await expect(page.getByTestId('from-account')).toBeVisible();
  await pressBack(page);
  await tap(page, 'add-payee');
  await nameRecipient(page, 'iban', 'SA0799000000001000000909');
  await expect(page.getByText("This IBAN doesn't belong to a bank we know")).toBeVisible();
  await expect(page.getByTestId('next')).toHaveCount(0);
  await pressBack(page);

  // The fee is asked for while the payment is prepared, so this stops the app before there is
  // anything to confirm. The retry then gets an ordinary answer.
  await bank.faults({ path: `${api}/fee/ips`, status: 500 });
  await nameRecipient(page, 'iban', 'SA8180000000000002200001');
  await expect(page.getByTestId('save').locator('input')).toBeDisabled();
  await enter(page, 'name', 'Basim');
  await next(page);
  await expect(page.getByText("We couldn't prepare this payment")).toBeVisible();
  await expect(page.getByTestId('next')).toHaveCount(0);
  await tap(page, 'retry');
  // "Basim" was typed, but the row shows the full name that came with the prepared payment.
  await expect(page.getByTestId('row-toBeneficiaryName')).toContainText('BASIM OMAR FARID');
  await pressBack(page);
  await expect(heading(page, 'Pay someone new')).toBeVisible();
  // One for beneficiary 21 and one for the instant payment that was left after the retry. The
  // failed preparation adds no third.
  expect(await patches(bank, 'transfers')).toEqual(['CANCELLED', 'CANCELLED']);
});

test('says once why a recipient cannot be paid, and leads back to what was typed', async ({ page, bank }) => {
  allowErrors(/400/);
  await startTransfer(page, '2500');
  await tap(page, 'add-payee');
  await nameRecipient(page, 'email', 'nobody@example.com');
  await tap(page, 'bank-91');
  await expect(heading(page, "Your transfer wasn't sent")).toBeVisible();
  // The button sends nothing now, so it takes a tap as soon as any other.
  const waits = await page.evaluate(() =>
    document.documentElement.getAnimations().map(({ effect }) => Number(effect?.getComputedTiming().endTime)),
  );
  expect(Math.max(0, ...waits)).toBeLessThan(1000);
  await settle(page);
  await expect(page.getByText("We couldn't find this beneficiary")).toHaveCount(1);
  await expect(page.locator('[role=dialog], [role=alert]')).toHaveCount(0);
  await screenshot(page, 'en-31-unknown');
  await tap(page, page.getByRole('button', { name: 'Correct the details' }));
  await expect(page.getByTestId('credential').locator('input')).toHaveValue('nobody@example.com');

  await choose(page, 'credential-type', KINDS.indexOf('mobile'));
  // Without its leading zero this number has eleven digits, two too many. The next one,
  // 0500000002, becomes 500000002: nine digits that start with 5. The message comes when Tab
  // leaves the field.
  await enter(page, 'credential', '050000000002');
  await page.keyboard.press('Tab');
  await expect(page.getByText('Enter 9 digits, starting with 5.')).toBeVisible();
  await nameRecipient(page, 'mobile', '0500000002');
  await tap(page, 'bank-91');
  await expect(page.getByText(/\+966\s50\s000\s0002.? may not be registered/)).toBeVisible();
  await expect(page.getByRole('button', { name: 'Invite them' })).toBeVisible();
  await next(page);
  // The same status 400 as for an unknown recipient, but with another cause. The invitation must
  // therefore be gone, though the page before offered it.
  await bank.faults({ method: 'POST', path: `${api}/transfers`, status: 400, body: { message: 'Not enough money.' } });
  await nameRecipient(page, 'mobile', '966500000001');
  await tap(page, 'bank-91');
  await expect(page.getByText('Not enough money.')).toBeVisible();
  await expect(heading(page, "Your transfer wasn't sent")).toBeVisible();
  await expect(page.getByRole('button', { name: 'Invite them' })).toHaveCount(0);
});

test('too little money for an instant payment is no fault of the recipient', async ({ page }) => {
  allowErrors(/400/);
  // This customer first gets a page about what is new, which has to be left with "Continue";
  // `startTransfer` would look for the amount at once.
  await openFlow(page, 'transfers', { username: 'basim02' });
  await tap(page, page.getByRole('button', { name: 'Continue' }));
  await enterAmount(page, '6000');
  await tap(page, 'add-payee');
  await nameRecipient(page, 'iban', KHALID);
  await enter(page, 'name', 'Khalid Omar');
  await next(page);
  await expect(page.getByText("There isn't enough money in this account")).toBeVisible();
  await expect(heading(page, "We can't send this amount")).toBeVisible();
  await screenshot(page, 'en-too-little-money');
});

test('a refusal whose cause is unknown blames nothing, and lets the recipient and the amount be changed', async ({
  page,
  bank,
}) => {
  allowErrors(/400/);
  await startTransfer(page, '5000');
  await tap(page, 'add-payee');
  await nameRecipient(page, 'iban', 'SA9792000000001000000203');
  await enter(page, 'name', 'Khalid Omar');
  await next(page);
  await expect(page.getByText("We couldn't find this beneficiary")).toBeVisible();
  await expect(heading(page, "Your transfer wasn't sent")).toBeVisible();
  await screenshot(page, 'en-cause-unknown');
  await audit(page);
  // A smaller amount alone doesn't help, and the same refusal comes again for the same recipient.
  // Only then is the recipient corrected, and the 3,000 has to survive that.
  await tap(page, 'change-amount');
  await enter(page, 'amount', '3000');
  await next(page);
  await expect(heading(page, "Your transfer wasn't sent")).toBeVisible();
  await tap(page, page.getByRole('button', { name: 'Correct the details' }));
  await nameRecipient(page, 'iban', KHALID);
  await enter(page, 'name', 'Khalid Omar');
  await next(page);
  await expect(page.getByTestId('row-toBeneficiaryName')).toContainText('Khalid Omar');
  await next(page);
  await confirmWithCode(page);
  await expect(heading(page, 'Transfer sent')).toBeVisible();
  // Takes the last request, because refused tries can be in the log before it.
  expect((await bodies(bank, 'POST', `${api}/transfers`)).at(-1)).toMatchObject({ amount: { value: 3000 } });
});

test('an amount that is refused is changed on the way, and the recipient stays', async ({ page, bank }) => {
  allowErrors(/400/);
  await startTransfer(page, '25000');
  await tap(page, 'add-payee');
  await nameRecipient(page, 'iban', ALI);
  await enter(page, 'name', 'Ali Hassan');
  await next(page);
  await expect(page.getByText('Instant payments are in riyals, up to 20,000.')).toBeVisible();
  await expect(heading(page, "We can't send this amount")).toBeVisible();
  await screenshot(page, 'en-amount-refused');
  await tap(page, page.getByRole('button', { name: 'Change the amount' }));
  // The limit itself is allowed: 25,000 is refused and 20,000 goes through. The name typed before
  // has to be on the review without being typed again.
  await enter(page, 'amount', '20000');
  await next(page);
  await expect(page.getByTestId('row-toBeneficiaryName')).toContainText('Ali Hassan');
  await next(page);
  await confirmWithCode(page);
  await expect(heading(page, 'Transfer sent')).toBeVisible();
  expect((await bodies(bank, 'POST', `${api}/transfers`)).at(-1)).toMatchObject({ amount: { value: 20_000 } });
});

test('an instant payment that is left unsettled and started again is paid once', async ({ page, bank }) => {
  await startTransfer(page, '40');
  await tap(page, 'add-payee');
  await nameRecipient(page, 'nationalId', '1000000123');
  await tap(page, 'bank-91');
  await expect(page.getByTestId('row-totalAmount')).toBeVisible();
  await loseConfirmation(bank, `${api}/transfers`);
  await next(page);
  await confirmWithCode(page);
  await settle(page);
  await bank.faults();
  // The bank may already have paid, so going back must not withdraw this record. The check at the
  // end finds no CANCELLED, and one SUCCESS for both tries together.
  await pressBack(page);
  await expect(heading(page, 'Pay someone new')).toBeVisible();
  await next(page);
  await tap(page, 'bank-91');
  await expect(page.getByTestId('row-totalAmount')).toBeVisible();
  await next(page);
  await expect(heading(page, 'Transfer sent')).toBeVisible();
  expect(await patches(bank, 'transfers')).toEqual(['SUCCESS']);
});

test('an incomplete address of the customer is asked for, and what was typed outlives the detour', async ({
  page,
  bank,
}) => {
  // An empty answer counts as an incomplete address. The route has to stand before the flow opens,
  // or the real address could be loaded first.
  await page.route('**/international_address*', (route) => route.fulfill({ json: {} }));
  await startTransfer(page, '10');
  await tap(page, 'add-payee');
  await nameRecipient(page, 'iban', 'DE03990000000100000001');
  await enter(page, 'name', 'Lena Weber');
  await enter(page, 'address', 'Zeil 1');
  await enter(page, 'nickname', 'Lena');
  await next(page);
  await page.getByRole('button', { name: 'Update address' }).click();
  // Waits until the form is really gone, so that the values found after going back were restored
  // and not just still on the screen.
  await expect(page.locator('app-pay-with-iban-view')).toHaveCount(0);
  await settle(page);
  await pressBack(page);
  await expect(page.getByTestId('nickname').locator('input')).toHaveValue('Lena');
  await expect(mainButton(page)).toBeEnabled();
  expect(await bank.log('POST', `${api}/beneficiaries/add`)).toEqual([]);
});
