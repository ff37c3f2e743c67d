// How texts get into fields: typed, pasted, and put in by the keyboard's row of copied texts.
import type { Locator, Page } from '@playwright/test';

import { expect, test } from './bank';
import { inputOf, languages, mainButton, tap } from './controls';
import { openFlow, screenshot } from './steps';

/**
 * Goes through the real clipboard and the paste keys, so the page gets a paste event, which fill()
 * would not give it. Control+A makes the text replace what the field holds.
 */
async function paste(page: Page, field: Locator, text: string): Promise<void> {
  await page.evaluate((copied) => navigator.clipboard.writeText(copied), text);
  await field.click(); // a page that has just come gives its fields no focus yet
  await page.keyboard.press('Control+A');
  await page.keyboard.press('Control+V');
}

// Without these permissions the browser may refuse writeText. Each test has a fresh context, so
// they are granted every time.
test.beforeEach(({ context }) => context.grantPermissions(['clipboard-read', 'clipboard-write']));

for (const language of languages) {
  test(`a sum that is copied from a page is read back exactly (${language})`, async ({ page }) => {
    await openFlow(page, 'transfers', { language });
    const field = inputOf(page, 'amount');
    const balance = page.locator('app-amount').first();
    // Selects the balance as a reader would, currency included, and leaves it selected. Control+C
    // below needs that selection, so the field may get its focus only afterwards.
    const copied = await balance.evaluate((element) => {
      getSelection()?.selectAllChildren(element);
      return String(getSelection());
    });
    expect(copied).toMatch(language === 'ar' ? /84,250\.75.*ر\.س/ : /84,250\.75.*SAR/);
    await page.keyboard.press('Control+C');
    await field.focus();
    await page.keyboard.press('Control+V');
    await expect(field).toHaveValue('84,250.75');
    await page.keyboard.press('Control+A');
    // insertText sends an input event without key or paste events, as a phone's keyboard does with
    // a suggested text. The dot in the currency sign must not be read as a decimal point.
    await page.keyboard.insertText('ر.س 1,850');
    await expect(field).toHaveValue('1,850');

    // Two sums can't be joined or guessed at, so the paste is refused and the earlier 1,850 stays.
    await paste(page, field, '250.00 300.00');
    await expect(field).toHaveValue('1,850');
    await expect(page.getByTestId('amount')).toContainText(language === 'ar' ? 'رقماً واحداً' : 'Enter one number');
    await screenshot(page, `${language}-refused-amount`);
    await field.clear();
    // Neither the letter nor the 5 after it gets in: both 15 and 100,000 would be sums nobody
    // meant.
    await field.pressSequentially('1e5');
    await expect(field).toHaveValue('1');
  });
}

test('two subscriber numbers that are pasted together make no third one', async ({ page }) => {
  await openFlow(page, 'sadadOneTimePayment');
  const subscriber = page.locator('#subscriberNo');
  await paste(page, subscriber, '3001-2345 ');
  await expect(subscriber).toHaveValue('30012345');
  // Dropping the slash as the hyphen was dropped above would give 3001234540022871, a number that
  // belongs to neither subscriber.
  await paste(page, subscriber, '30012345 / 40022871');
  await expect(page.getByText('Enter one number, in digits only.')).toBeVisible();
  await expect(subscriber).toHaveValue('30012345');
  await screenshot(page, 'two-numbers');
});

test('a number that is too long is refused whole; its blanks do not count', async ({ page }) => {
  await openFlow(page, 'esal', { username: 'basim02', data: { step: 'payerIdMaintenance' } });
  await tap(page, 'payer-add');
  const payer = page.locator('#payerId');
  await page.locator('#shortName').fill('Office');
  // Thirteen digits stay visible with an error. Cutting them to twelve would leave a valid-looking
  // number that differs from the copied one.
  await paste(page, payer, '1234567890123');
  await expect(payer).toHaveValue('1234567890123');
  await expect(page.getByText('Enter no more than 12 characters.')).toBeVisible();
  await expect(mainButton(page)).toBeDisabled();
  await screenshot(page, 'too-long');
  await paste(page, payer, ' 1234 5678 9012 ');
  await expect(payer).toHaveValue('123456789012');
  await expect(mainButton(page)).toBeEnabled();
  // A name made of blanks counts as empty.
  await page.locator('#shortName').fill('  ');
  await expect(mainButton(page)).toBeDisabled();
});
