// Notices have a place of their own: nothing is covered by them, and nothing moves for them.
import type { Locator, Page } from '@playwright/test';

import { allowErrors, expect, test } from './bank';
import { heading, next, tap } from './controls';
import { followLink, logIn, openApp, openFlow, screenshot, settle, stillness } from './steps';
import { startTransfer } from './transfers.steps';

const notices = (page: Page) => page.locator('.qui-notification');
/**
 * Reads the place and size of the first match of each control. Two such lists are compared as a
 * whole, so a shift or a change of size in one control is enough to fail.
 */
const boxesOf = (controls: Locator[]) => Promise.all(controls.map((control) => control.first().boundingBox()));

/** An error that no page deals with, told in this many sentences. */
async function fail(page: Page, sentences = 1): Promise<void> {
  // Three sentences give a higher notice than one. trim takes off the space that the last repeat
  // leaves behind.
  const message = 'Your daily limit is reached, so nothing left your account. '.repeat(sentences).trim();
  // The rejection is left unhandled inside the page on purpose. `void` keeps it from being
  // returned, as evaluate would otherwise wait for it and fail the test itself.
  await page.evaluate((said) => void Promise.reject({ json: { code: 'Not sent', message: said } }), message);
  // The exact text tells the notices apart, since the short message is also the beginning of the
  // long one.
  await expect(page.getByText(message, { exact: true })).toBeVisible();
  await stillness(page);
}

async function closeNotices(page: Page): Promise<void> {
  // Closes from the last to the first and waits each time until one fewer is left, so a notice on
  // its way out is not clicked again. With no notice it does nothing.
  for (let left = await notices(page).count(); left > 0; left--) {
    await notices(page).last().getByRole('button').click();
    await expect(notices(page)).toHaveCount(left - 1);
  }
}

for (const [width, height] of [
  [390, 844],
  [320, 568],
]) {
  test(`two notices cover nothing and move nothing on a phone of ${width} px`, async ({ page }) => {
    // The errors that fail raises are meant to happen and must not count against the test.
    allowErrors(/./);
    await page.setViewportSize({ width, height });
    /** `end` is the last thing on the page. */
    const staysInPlace = async (end: Locator, ...controls: Locator[]) => {
      await settle(page);
      const before = await boxesOf(controls);
      // A short notice and a long one are up together, so the stack is at its highest for this
      // test when the places are compared.
      await fail(page);
      await fail(page, 3);
      expect(await boxesOf(controls)).toEqual(before);
      // Scrolls every element around the last one to its end, whichever of them is the one that
      // scrolls.
      await end.evaluate((element) => {
        for (let part = element.parentElement; part; part = part.parentElement) part.scrollTop = part.scrollHeight;
      });
      const [last, stack] = await boxesOf([end, page.locator('.qui-notification-container')]);
      // The lower edge of the last control may not pass the upper edge of the stack, give or take
      // a pixel: one at 600 with a height of 40 needs a stack that starts at 639 or below.
      expect(last!.y + last!.height).toBeLessThanOrEqual(stack!.y + 1);
      // The next page starts without notices, or its first measurement would already include them.
      await closeNotices(page);
    };

    await openApp(page);
    await staysInPlace(
      page.getByRole('button', { name: 'new here' }),
      page.getByRole('heading'),
      page.locator('#username'),
    );
    await logIn(page);
    await staysInPlace(
      page.getByTestId('dash-plus'),
      page.locator('app-dashboard-view app-amount'),
      page.locator('app-tab-bar'),
    );
    await followLink(page, 'billPayment');
    await tap(page, 'bill-2', 'bill-pay');
    await next(page);
    await staysInPlace(page.locator('app-detail-rows').last(), heading(page, 'Review'), page.getByTestId('confirm'));
  });
}

test('a sheet keeps its place below a notice, and one as high as the screen around it', async ({ page }) => {
  allowErrors(/./);
  await openFlow(page, 'accounts');
  await tap(page, page.getByText('Corner Market'));
  const sheet = page.getByRole('dialog');
  // The same sheet is measured with room above it and on a screen so low that it fills the height.
  for (const height of [844, 480]) {
    await page.setViewportSize({ width: 390, height });
    await stillness(page);
    const before = await boxesOf([sheet, sheet.getByText('Status')]);
    await fail(page);
    expect(await boxesOf([sheet, sheet.getByText('Status')])).toEqual(before);
    // After the lower screen the notice is left open, because the steps after the loop need one
    // that is still there when the sheet closes.
    if (height === 844) await closeNotices(page);
  }
  // The notice outlives the sheet.
  await page.keyboard.press('Escape');
  await expect(sheet).toHaveCount(0);
  await expect(notices(page)).toBeInViewport();
  await closeNotices(page);
});

/** Up to the question; each is refused by the bank at the path. */
const deletions: [what: string, path: string, ask: (page: Page) => Promise<void>][] = [
  [
    'a beneficiary',
    '/private/v1/beneficiaries/delete',
    async (page) => {
      // Like the other two, this ends with the question still open, as the bank is told to refuse
      // only after that.
      await startTransfer(page, '10');
      await tap(page, 'tab-BANK', 'payee-options-12', 'option-Remove');
    },
  ],
  [
    'a QR code',
    '/private/v1/users/pelix/manage/*',
    async (page) => {
      await openFlow(page, 'e-service-pelix-manage');
      await tap(page, page.getByTestId(/^qr-options/).first(), 'option-delete');
    },
  ],
  [
    'a standing order',
    '/private/v2/standingorders/cancel',
    async (page) => {
      await logIn(page);
      await tap(page, 'account-1', 'details-tab-SCHEDULED', page.getByText('School fees'), 'order-delete');
    },
  ],
];
for (const [what, path, ask] of deletions)
  test(`the bank's reason for keeping ${what} can be read and closed`, async ({ page, bank }) => {
    await ask(page);
    const body = { code: 'mwexception', message: 'Please ask your branch to do this.' };
    // Set once the question is on the screen, so that nothing loaded on the way there is affected.
    await bank.faults({ path, status: 400, body });
    await tap(page, page.locator('app-modal').getByRole('button').first());
    // Holds only if there is exactly one notice with the bank's own words. Errors are not allowed
    // for here, unlike in the tests that use fail, so the page has to deal with the refusal
    // itself.
    await expect(notices(page)).toHaveText(body.message);
    await stillness(page);
    await screenshot(page, `refused ${what}`);
    await closeNotices(page);
  });

test('a list that was scrolled to its end does not fall when a notice goes', async ({ page }) => {
  allowErrors(/./);
  await openFlow(page, 'billPayment');
  const bills = page.locator('[data-test^=bill-]:visible');
  await fail(page, 3);
  await bills.last().evaluate((element) => element.scrollIntoView({ block: 'end' }));
  // The wheel scrolls whatever is under the pointer, so the pointer is put over the list first.
  // 2000 pixels are meant to reach its end.
  await page.mouse.move(200, 300);
  await page.mouse.wheel(0, 2000);
  await stillness(page);
  const before = await boxesOf([bills.last()]);
  // At the end of the list the room kept for the notice is in view. If it vanished together with
  // the notice, the bills would drop by that height.
  await closeNotices(page);
  await stillness(page);
  expect(await boxesOf([bills.last()])).toEqual(before);
  // Scrolled back, the page has its whole height again.
  await page.mouse.move(200, 300);
  await page.mouse.wheel(0, -2000);
  await expect(page.locator('.qui-notification-container')).toBeHidden();
});
