/*
 * Checks the wealth tab's totals, its deposits in Arabic and the way to new products for a
 * customer who has none. Each test logs in through openWealthTab, and a fault must be set before
 * that, because the products load with the tab.
 */
import { expect, test } from './bank';
import { closeSheet, tap } from './controls';
import { audit, pressBack, screenshot, settle } from './steps';
import { openWealthTab } from './wealth.steps';

test('the tab totals each product, and one that failed offers another try', async ({ page, bank }) => {
  await bank.faults({ path: '/private/v1/timeDeposits', status: 500 });
  await openWealthTab(page);
  await expect(page.getByTestId('wealth-GoToIpos')).toContainText('5');
  await expect(page.getByTestId('wealth-GoToBeneva')).toContainText('12,500.00 SAR');
  await expect(page.getByText("Time deposits didn't load")).toBeVisible();
  // The fault isn't cleared first, so the test relies on it failing one request and letting this
  // one through.
  await tap(page, 'retry');
  await expect(page.getByTestId('wealth-GoToTimeDeposit')).toContainText('2,501.25 SAR');
  await audit(page);

  await tap(page, 'wealth-GoToBeneva');
  await page
    .getByTestId(/^deposit-\d/)
    .first()
    .click();
  await expect(page.getByRole('dialog')).toContainText('Amount at maturity');
  await screenshot(page, 'beneva-account');
  await page.getByRole('button', { name: 'Close' }).click();
  // The page has to settle after the dialog closes, so that back leaves the account page.
  await settle(page);
  await pressBack(page);
  await expect(page.getByTestId('wealth-GoToBeneva')).toBeVisible();
});

test('deposits add up exactly, also in Arabic', async ({ page }) => {
  await openWealthTab(page, { language: 'ar' });
  await tap(page, 'wealth-GoToTimeDeposit', 'deposit-tab-SAR');
  await expect(page.getByTestId('row-total')).toContainText('2,501.25');
  // An array demands exactly these two rows in this order. With 1,500.50 in the second and a total
  // of 2,501.25, the first accounts for 1,000.75. The space before the 5 keeps out days such as 15
  // or 25.
  await expect(page.getByTestId(/^deposit-TD/)).toHaveText([/ 5 مارس/, /1,500.50/]);
  await tap(page, 'deposit-TD40013');
  await expect(page.getByRole('dialog')).toContainText('1,635.55');
});

test('a customer without products is led to those that can be opened', async ({ page }) => {
  await openWealthTab(page, { username: 'jana_06' });
  await tap(page, 'wealth-GoToActivateWealth', 'product-ORLAC');
  // The sheet of this product is closed before the next product behind it can be tapped.
  await closeSheet(page, 'Available through Veltra Tadawul', 'wealth-product');
  await tap(page, 'product-TIME_DEPOSIT');
  await page.getByRole('button', { name: 'Find a branch' }).click();
  await expect(page.getByText('Riyadh Main Branch')).toBeVisible();
});
