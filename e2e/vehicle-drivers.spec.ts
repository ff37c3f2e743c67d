/*
 * Drives the pages for a leased car's drivers in a browser, then compares what they show with the
 * requests the bank logged. The tests that add a driver share enterDriver, which leaves the form
 * filled but not sent, and vary the id or the length of the period. The renewal tests start from a
 * driver already in the list. A fault has to be set on the bank before the tap that sends the
 * request, and the log is read once the result shows.
 */
import type { Page } from '@playwright/test';

import { expect, test } from './bank';
import { acceptTerms, bodies, choose, chooseAccount, goTo, mainButton, sheetDone, tap } from './controls';
import { audit, confirmWithCode, download, loseConfirmation, pressBack, screenshot, settle } from './steps';
import { enterPeriod, hijriFromToday, openDrivers, typed } from './vehicles.steps';

const drivers = '/private/v1/manage/driver';

/**
 * Fills the form on lease 0 and stops there, so the caller still has to go on to the review. The
 * period runs from the day after tomorrow to the given number of days from today: 170 leads to a
 * total of 69.00, 20 to one of 11.50.
 */
async function enterDriver(page: Page, { id = '1000004004', days = 170 } = {}): Promise<void> {
  await openDrivers(page, 0);
  await goTo(page, 'addDriver', 'add-driver');
  // The form opens with a name already in it. Waiting for that name makes sure the fill below
  // replaces it, and isn't itself overwritten by a late prefill.
  await expect(page.locator('#driverName')).toHaveValue(/^AMAL/);
  await page.locator('#driverName').fill('Omar');
  await page.locator('#driverMobileNumber').fill('501234567');
  await choose(page, 'nationality', 'Saudi');
  await choose(page, 'gender', /^Male/);
  await choose(page, 'relationship', 'Immediate family');
  // Day first, as the field takes it. The request carries the same date as 1990-03-05, which tells
  // day and month apart.
  await page.locator('#driverDateOfBirth').fill('05/03/1990');
  await page.locator('#driverId').fill(id);
  await page.locator('#idIssuePlace').fill('Riyadh');
  await page.locator('#idExpiryDate').fill(typed(hijriFromToday(900)));
  await page.locator('#licenseExpiryDate').fill(typed(hijriFromToday(600)));
  await enterPeriod(page, hijriFromToday(2), hijriFromToday(days));
}

test('a driver is added, with letter and receipt', async ({ page, bank }) => {
  await enterDriver(page);
  await chooseAccount(page, 'pay-account', 'account-1');
  await audit(page);
  await screenshot(page, 'driver-form');
  await goTo(page, 'reviewDetails', 'next');
  // Going back and on again shows that the entries survive the detour, because the total is
  // checked after it.
  await goTo(page, 'addDriver', 'back');
  await goTo(page, 'reviewDetails', 'next');
  await expect(page.getByTestId('row-total')).toContainText('69.00');
  // The terms are still open here, so the button has to be disabled until acceptTerms.
  await expect(mainButton(page)).toBeDisabled();
  await acceptTerms(page);
  await audit(page);
  await screenshot(page, 'driver-review');
  await tap(page, 'next');
  await confirmWithCode(page);
  await expect(page.getByText('Omar can now drive your car')).toBeVisible();
  await screenshot(page, 'driver-added');

  await tap(page, 'view-receipt');
  // The fee, the tax-like addition and the total must appear in this order: 60.00 plus 9.00 makes
  // 69.00.
  await expect(page.getByTestId('receipt')).toContainText(/60\.00.*9\.00.*69\.00.*Everyday account/);
  await screenshot(page, 'driver-receipt');
  expect((await download(page, () => tap(page, 'receipt-share'))).text).toContain('69.00');
  await page.keyboard.press('Escape');
  await tap(page, 'letter');
  await expect(page.getByTestId('letter-share').getByRole('button')).toBeEnabled();
  await screenshot(page, 'driver-letter');
  expect((await download(page, () => tap(page, 'letter-share'))).text).toContain('Omar');
  await page.keyboard.press('Escape');
  await goTo(page, 'main', 'result-done');
  await tap(page, 'drivers');
  await expect(page.getByTestId('driver-2')).toContainText('Omar');
  // toMatchObject wants arrays of equal length, so this also proves that a single driver was
  // posted, while each entry may hold further fields.
  expect(await bodies(bank, 'POST', drivers)).toMatchObject([
    {
      accountIndex: 0,
      driverName: 'Omar',
      gender: 'M',
      plateNumber: 'ABD 4821',
      serialNumber: '2',
      driverDateOfBirth: '1990-03-05',
    },
  ]);
});

test('a driver whose confirmation is lost is added once', async ({ page, bank }) => {
  await enterDriver(page, { days: 20 });
  await goTo(page, 'reviewDetails', 'next');
  await expect(page.getByTestId('row-total')).toContainText('11.50');
  await acceptTerms(page);
  // Set after the review has loaded and before the tap that posts the driver.
  await loseConfirmation(bank, drivers);
  await tap(page, 'next');
  await expect(page.getByText(/may already have gone through/)).toBeVisible();
  // Called without a fault, so that nothing stands in the way of the second try.
  await bank.faults();
  await goTo(page, 'success', 'next');
  // Both taps on the button together leave one POST in the log. A second one would mean that the
  // retry added the driver again.
  expect(await bank.log('POST', drivers)).toHaveLength(1);
});

test("a driver that the bank refuses ends on the failure page with the bank's reason", async ({ page }) => {
  // This id is the one the bank refuses. The other entries keep their defaults, so the id alone
  // has to be mended later.
  await enterDriver(page, { id: '2000003003' });
  await goTo(page, 'reviewDetails', 'next');
  await acceptTerms(page);
  await goTo(page, 'failure', 'next');
  await expect(page.getByText('This driver is already on your lease.')).toBeVisible();
  await screenshot(page, 'driver-failed');
  await tap(page, 'result-action');
  await expect(page).toHaveURL(/settings/i);
  // The settings page has to come to rest before the back button is pressed, or the press could
  // meet a page still on its way in.
  await settle(page);
  await pressBack(page);
  await goTo(page, 'addDriver', 'result-mend');
  // Nothing but the id is filled again. Reaching the review proves that the form kept the rest.
  await page.locator('#driverId').fill('1000004004');
  await goTo(page, 'reviewDetails', 'next');
  await expect(page.getByTestId('row-driver')).toContainText('Omar');
});

test('a bank that is out of order costs nobody their entries', async ({ page, bank }) => {
  await enterDriver(page, { days: 20 });
  await goTo(page, 'reviewDetails', 'next');
  await acceptTerms(page);
  await bank.faults({ method: 'POST', path: drivers, status: 503 });
  await tap(page, 'next');
  await expect(page.getByText("The bank can't respond right now.")).toBeVisible();
  // No call clears the 503 before this second tap, so the test relies on that fault answering just
  // the first POST.
  await goTo(page, 'success', 'next');
});

test('a renewal starts tomorrow, keeps both dates and is paid from the chosen account', async ({ page, bank }) => {
  await openDrivers(page, 0);
  await goTo(page, 'addDriver', 'driver-local-3');
  await page.locator('#idIssuePlace').fill('Jeddah');
  await enterPeriod(page, hijriFromToday(10), hijriFromToday(20));
  // The start typed above was ten days away, yet the field shows tomorrow: a renewal keeps its own
  // start and takes over the end alone.
  await expect(page.getByTestId('period').locator('input').first()).toHaveValue(typed(hijriFromToday(1)));
  await chooseAccount(page, 'pay-account', 'account-1');
  await screenshot(page, 'renewal-form');
  await goTo(page, 'reviewDetails', 'next');
  await expect(page.getByTestId('row-driver')).toContainText('Huda');
  await expect(page.getByTestId('row-gender')).toBeHidden();
  await acceptTerms(page);
  await goTo(page, 'success', 'next');
  await expect(page.getByTestId('view-receipt')).toBeHidden();
  // Neither expiry date was typed in this test. Both have to come from the driver's existing entry
  // and reach the bank unchanged, 1,100 and 800 days from today.
  expect(await bodies(bank, 'POST', '/private/v1/istemara')).toMatchObject([
    {
      accountIndex: 1,
      authorizationStartDate: hijriFromToday(1),
      driverDetail: { idExpiryDate: hijriFromToday(1_100), licenseExpiryDate: hijriFromToday(800) },
    },
  ]);
});

test('the letter of a driver with Gregorian dates is in Hijri dates', async ({ page }) => {
  await openDrivers(page, 1);
  await goTo(page, 'driveLocally', 'driver-local-1');
  await audit(page);
  await screenshot(page, 'drive-locally');
  await tap(page, 'letter');
  await expect(page.getByTestId('letter-share').getByRole('button')).toBeEnabled();
  const { text } = await download(page, () => tap(page, 'letter-share'));
  // The letter holds the dates with the year first, as hijriFromToday returns them, so they aren't
  // passed through typed.
  expect(text).toContain(hijriFromToday(1));
  expect(text).toContain(hijriFromToday(370));
});

test('a period picked in the calendar starts tomorrow, and goes when the licence ends sooner', async ({ page }) => {
  await openDrivers(page, 0);
  await goTo(page, 'addDriver', 'driver-local-3');
  const period = page.getByTestId('period').locator('input');
  await period.first().click();
  // The second grid is next month. Its days 10 and 20 lie at least that many days ahead, whatever
  // today is, so neither can be mistaken for tomorrow.
  const nextMonth = page.locator('qui-month-grid').nth(1);
  await nextMonth.getByRole('button', { name: /, 10 / }).click();
  await nextMonth.getByRole('button', { name: /, 20 / }).click();
  await screenshot(page, 'renewal-calendar');
  await sheetDone(page);
  await expect(period.first()).toHaveValue(typed(hijriFromToday(1)));
  await expect(period.last()).toHaveValue(/^20\//);
  // Five days from today is before the 20th of next month on any date, so the chosen end no longer
  // fits the licence and the field must empty itself.
  await page.locator('#licenseExpiryDate').fill(typed(hijriFromToday(5)));
  await expect(period.last()).toHaveValue('');
});
