// Real taps of a finger that stays where it is, whatever comes there meanwhile.
import { setTimeout as rest } from 'node:timers/promises';

import type { Locator, Page } from '@playwright/test';

import { expect, test } from './bank';
import { acceptTerms, api, bodies, buttonOf, enter, heading, tap } from './controls';
import { openFlow, settle, stillness } from './steps';
import { choosePayee, patches } from './transfers.steps';

/**
 * The pause is in milliseconds and lies between two taps, so with `times: 1` it has no effect.
 */
interface Taps {
  times: number;
  pause: number;
}

/**
 * Measures the button once and then taps that point by coordinates. A locator would look the
 * button up again for each tap and follow it, or wait for it, and so miss what has moved under the
 * finger.
 */
async function tapInPlace(page: Page, button: Locator, { times, pause }: Taps): Promise<void> {
  await expect(button).toBeEnabled();
  await stillness(page);
  await expect(page.locator('html[data-arriving]')).toHaveCount(0);
  // `boundingBox` gives null for an element that isn't visible, and the destructuring then throws.
  // The page has to stand still first, or the taps would go to a place the button has left.
  const { x, y, width, height } = (await button.boundingBox())!;
  for (let tap = 1; tap <= times; tap++) {
    await page.touchscreen.tap(x + width / 2, y + height / 2);
    if (tap < times) await rest(pause); // the customer's own hurry, not a wait for the app
  }
  await settle(page);
}

/**
 * Four taps with 500 ms between them land at about 0, 500, 1,000 and 1,500 ms. On the slow line,
 * with its 700 ms, the later ones can meet what the first has brought.
 */
const hurries: Taps[] = [
  { times: 2, pause: 200 },
  { times: 4, pause: 500 },
];

for (const [line, delayMs] of Object.entries({ quick: 0, slow: 700 })) {
  for (const taps of hurries) {
    test(`${taps.times} taps in place of one skip no page and pay once, on a ${line} line`, async ({ page, bank }) => {
      await openFlow(page, 'transfers');
      if (delayMs) await bank.faults({ path: `${api}/*`, times: 99, delayMs });
      await enter(page, 'amount', '50');
      await tapInPlace(page, buttonOf(page, 'next'), taps);
      await choosePayee(page, 'BANK', 11);
      await tapInPlace(page, buttonOf(page, 'next'), taps);
      await expect(buttonOf(page, 'confirm')).toBeVisible();
      // Sending asks for SUCCESS and withdrawing for CANCELLED, so an empty list shows that no
      // spare tap on "next" has done either.
      expect(await patches(bank, 'transfers')).toEqual([]);

      await tapInPlace(page, buttonOf(page, 'confirm'), taps);
      await expect(heading(page, 'Transfer sent')).toBeVisible();
      expect(await bodies(bank, 'POST', `${api}/transfers`)).toHaveLength(1);
    });
  }
}

test('a review sends nothing to somebody who taps on without reading', async ({ page, bank }) => {
  await openFlow(page, 'transfers');
  await enter(page, 'amount', '40');
  await tapInPlace(page, buttonOf(page, 'next'), { times: 1, pause: 0 });
  await choosePayee(page, 'BANK', 11);
  // Five taps spread over 2.8 seconds keep hitting the place of "next" well after the review has
  // come. None may count as a confirmation.
  await tapInPlace(page, buttonOf(page, 'next'), { times: 5, pause: 700 });
  await expect(buttonOf(page, 'confirm')).toBeVisible();
  expect(await patches(bank, 'transfers')).toEqual([]);
  await tapInPlace(page, buttonOf(page, 'confirm'), { times: 1, pause: 0 });
  await expect(heading(page, 'Transfer sent')).toBeVisible();
});

test('an early tap on a review takes nothing from the next one', async ({ page, bank }) => {
  await openFlow(page, 'transfers');
  await enter(page, 'amount', '40');
  await tapInPlace(page, buttonOf(page, 'next'), { times: 1, pause: 0 });
  await choosePayee(page, 'BANK', 11);
  // A plain click, because `tapInPlace` would settle the page afterwards and use up the time that
  // the taps below are meant to fall into.
  await buttonOf(page, 'next').click();
  await expect(buttonOf(page, 'confirm')).toBeVisible();
  const { x, y, width, height } = (await buttonOf(page, 'confirm').boundingBox())!;
  // The taps come about 0.8 and 1.8 seconds after the measuring. If the first is too early and is
  // ignored, it must not put off the second; if both count, there is still one record.
  for (const pause of [800, 1000]) {
    await rest(pause);
    await page.touchscreen.tap(x + width / 2, y + height / 2);
  }
  await expect(heading(page, 'Transfer sent')).toBeVisible();
  expect(await bodies(bank, 'POST', `${api}/transfers`)).toHaveLength(1);
});

test('a field takes the focus at the first tap, also where the last tap has opened its page', async ({ page }) => {
  await openFlow(page, 'personalInfoManage');
  const [entry, field] = [page.getByTestId('info-email'), page.locator('#email')];
  await settle(page);
  const { x, y, height } = (await entry.boundingBox())!;
  await page.touchscreen.tap(x + 100, y + height - 5);
  // Waits for the field and for at least 450 ms, whichever takes longer, so the second tap isn't
  // taken for a part of the first.
  await Promise.all([expect(field).toBeVisible(), rest(450)]);
  await stillness(page);
  const place = (await field.boundingBox())!;
  await page.touchscreen.tap(x + 100, place.y + 5);
  await expect(field).toBeFocused();
});

// The taps go on where "confirm" was, after the sheet has opened, and must not take the focus from
// its first box.
for (const pause of [200, 550]) {
  test(`the boxes of the code sheet keep their focus while somebody taps on every ${pause} ms`, async ({ page }) => {
    await openFlow(page, 'billPayment');
    await tap(page, 'bill-2', 'bill-pay', 'next');
    await acceptTerms(page);
    await tapInPlace(page, buttonOf(page, 'confirm'), { times: 4, pause });
    await expect(page.locator('app-code-entry input').first()).toBeFocused();
  });
}
