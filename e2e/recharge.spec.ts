/*
 * Tops up, adds, renames and deletes saved mobile numbers, and compares the page with what the
 * bank was sent. Numbers are ticked in the list, amounts are set in a view of their own, and
 * `confirm` completes the payment. The chosen numbers and amounts are state that has to survive
 * going back, a failed line and a lost answer. VAT of 15% is added to the amounts on the page,
 * while the request carries them without it.
 */
import { expect, test } from './bank';
import { acceptTerms, choose, languages, lastPost, next, sheetDone, tap } from './controls';
import { confirm } from './payments.steps';
import { audit, confirmWithCode, loseConfirmation, openFlow, screenshot } from './steps';

/**
 * Handed to `next` and to locators so that they find the button and the total inside this view.
 */
const AMOUNTS = 'app-selected-accounts-view';
/**
 * `lastPost` takes the path in this short form, whereas `loseConfirmation` needs `/private/v1` in
 * front of it.
 */
const RECHARGE = '/bills/mobility/recharge';

for (const language of languages) {
  test(`tops up two numbers; Back keeps the amounts (${language})`, async ({ page, bank }) => {
    await openFlow(page, 'sadad-mobile', { language });
    await tap(page, 'mobile-966540000011', 'mobile-966540000022');
    await audit(page);
    await screenshot(page, `${language}-recharge-1`);
    // Leaves the amounts and enters them again before anything is typed, so both ticks have to
    // survive the way back.
    await tap(page, 'mobile-recharge', 'back', 'mobile-recharge');
    await page.locator('#amount-0').fill('50');
    // One of two amounts is still empty, and a partly filled view must not go on.
    await expect(page.locator(`${AMOUNTS} #next`)).toBeDisabled();
    await page.locator('#amount-1').fill('100');
    await screenshot(page, `${language}-recharge-2`);
    await next(page, AMOUNTS);
    // 15% of 50 is 7.50 and of 100 is 15.00. A list of patterns also demands exactly two rows, in
    // this order.
    await expect(page.getByTestId('row-vat')).toHaveText([/7\.50/, /15\.00/]);
    await screenshot(page, `${language}-recharge-3`);
    await tap(page, 'back');
    await page.locator('#amount-0').fill('20');
    // The first amount is now 20 and the second was kept at 100, which gives 120.00 before VAT.
    await expect(page.locator(AMOUNTS).getByTestId('total')).toHaveText(/^120\.00/);
    await next(page, AMOUNTS);
    await confirm(page);
    // 120 plus 15% VAT, which is 18, makes 138.00.
    await expect(page.locator('app-payment-success')).toContainText('138.00');
    // The amount is the sum without VAT. Arrays must match in length, so exactly two bills were
    // sent.
    expect(await lastPost(bank, RECHARGE)).toMatchObject({
      amount: { value: 120 },
      mobilityType: 'MOBILY',
      card: null,
      bills: [{ id: 21, paymentType: 'RCHG', nickname: null }, { id: 22 }],
    });
    await tap(page, 'view-receipt');
    await screenshot(page, `${language}-recharge-4`);
    await page.keyboard.press('Escape');
    await tap(page, 'result-done');
    await expect(page.getByTestId('mobile-966540000011').getByRole('checkbox')).not.toBeChecked();
  });
}

test('a retry is for the failed number alone, at the amount that was chosen', async ({ page, bank }) => {
  await openFlow(page, 'sadad-mobile');
  await tap(page, 'operator-SAWA', 'mobile-966550000044', 'mobile-966550000099', 'mobile-recharge');
  // This operator's amounts are picked from a list instead of typed. The anchor keeps 50 from
  // matching inside a longer number such as 150.
  await choose(page, page.locator('#amount-0'), /^50/);
  await screenshot(page, 'en-recharge-fixed');
  await choose(page, page.locator('#amount-1'), /^100/);
  await next(page, AMOUNTS);
  await confirm(page);
  await expect(page.getByTestId('failed-lines')).toContainText('Old phone');
  await screenshot(page, 'en-recharge-failed');
  await tap(page, 'view-receipt');
  await expect(page.getByTestId('receipt')).toContainText('Receipt 1 of 2');
  await page.keyboard.press('Escape');
  await tap(page, 'retry-all');
  // The failed line had 100, so the retry costs 115.00. With the paid 50 included it would be
  // 172.50.
  await expect(page.getByTestId('total')).toHaveText('115.00 SAR');
  // Read without another confirmation: the retry has already announced its single bill by this
  // point.
  expect(await lastPost(bank, RECHARGE)).toMatchObject({ amount: { value: 100 }, bills: [{ id: 25 }] });
});

test('a new number is topped up at once, and once when the answer is lost', async ({ page, bank }) => {
  await openFlow(page, 'addMobile');
  await choose(page, page.locator('#operator'), 'Mobily');
  await page.locator('#mobileNumber').fill('0540000011');
  await page.locator('#fullName').fill('Nora Salem');
  await page.locator('#shortName').fill('Nora');
  // The typed 0540000011 is the saved 966540000011 in its local form, so the two must be
  // recognised as one number. Choosing another operator below lets the form go on.
  await expect(page.getByText("You've already saved this number.")).toBeVisible();
  await screenshot(page, 'en-add-mobile');
  await choose(page, page.locator('#operator'), 'Zain');
  await next(page, 'app-add-mobile');
  await confirm(page);
  await page.getByRole('button', { name: 'Top it up now' }).click();
  await page.locator('#amount-0').fill('30');
  await next(page, AMOUNTS);
  await acceptTerms(page);
  // Arranged after the number was added, so that the loss hits the top-up and not the confirmation
  // before it.
  await loseConfirmation(bank, `/private/v1${RECHARGE}`);
  await confirm(page);
  await expect(page.getByText('may already have gone through')).toBeVisible();
  await bank.faults();
  await page.locator('#confirm').click();
  await expect(page.getByText('Your top-up is complete')).toBeVisible();
  // The confirmation goes out as a PATCH. One entry for two clicks means that the second didn't
  // pay again.
  expect(await bank.log('PATCH', /recharge/)).toHaveLength(1);
});

test('deleting a number from its sheet spares the ticked ones', async ({ page, bank }) => {
  await openFlow(page, 'sadad-mobile');
  // Two numbers are ticked, then a third is deleted from its own menu. The two rows left and the
  // single bill in the request show that the ticks played no part.
  await tap(
    page,
    'operator-SAWA',
    'mobile-966550000033',
    'mobile-966550000044',
    'more-mobile-966550000099',
    'option-delete',
  );
  await page.locator('app-modal').getByRole('button', { name: 'Delete' }).click();
  await confirmWithCode(page);
  await expect(page.getByText('Number deleted')).toBeVisible();
  await expect(page.locator('app-payable-row')).toHaveCount(2);
  expect(await lastPost(bank, '/bills/mobility/delete')).toMatchObject({ bills: [{ id: 25 }] });
});

test('renames a number, but not to the name of another; deletes the ticked ones', async ({ page }) => {
  await openFlow(page, 'sadad-mobile');
  await tap(page, 'more-mobile-966540000011');
  await screenshot(page, 'en-mobile-sheet');
  await tap(page, 'option-rename');
  // The other number with this operator is called Driver already, so the name is refused until it
  // changes.
  await page.locator('#shortName').fill('Driver');
  await expect(page.getByText('Another number already has this name.')).toBeVisible();
  await screenshot(page, 'en-mobile-rename');
  await page.locator('#shortName').fill('Sister');
  await sheetDone(page);
  await expect(page.getByTestId('mobile-966540000011')).toContainText('Sister');

  await tap(page, 'mobile-966540000011', 'mobile-966540000022', 'mobile-delete');
  await expect(page.getByText('Delete these numbers?')).toBeVisible();
  await page.locator('app-modal').getByRole('button', { name: 'Delete' }).click();
  await confirmWithCode(page);
  await expect(page.getByText('Numbers deleted')).toBeVisible();
  // Both numbers were ticked and deleted, which leaves the list of this operator empty.
  await expect(page.getByText('No numbers with this operator yet')).toBeVisible();
});
