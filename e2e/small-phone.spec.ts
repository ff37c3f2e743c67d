// The smallest phone that customers use, worked with a keyboard or a switch.
import type { Page } from '@playwright/test';

import { expect, test } from './bank';
import { tap } from './controls';
import { openFlow, settle } from './steps';

test.use({ viewport: { width: 320, height: 568 } });

/** Presses the key so many times, and tells which controls have the focus below something that hides them. */
async function hiddenStops(page: Page, key: string, times: number): Promise<string[]> {
  const hidden: string[] = [];
  for (let press = 0; press < times; press++) {
    await page.keyboard.press(key);
    const stop = await page.evaluate(() => {
      const control = document.activeElement!;
      const { left, width, top, height } = control.getBoundingClientRect();
      // Takes the middle of the control: one at left 20 and top 500 that is 280 wide and 48 high
      // is tested at (160, 524). Outside the viewport the answer is null, so a stop that wasn't
      // scrolled into view counts as hidden too.
      const uppermost = document.elementFromPoint(left + width / 2, top + height / 2);
      // The point may hit an icon inside the control or an element that wraps it. Neither covers
      // it, so both directions count as seen.
      const isSeen = control.contains(uppermost) || uppermost?.contains(control);
      return isSeen ? '' : control.outerHTML.slice(0, 200);
    });
    if (stop) hidden.push(stop);
  }
  return hidden;
}

test('what the keyboard reaches is never behind the bars that stay in place', async ({ page }) => {
  await openFlow(page, 'accounts', { data: { accountId: '1' } });
  await settle(page);
  expect(await hiddenStops(page, 'Tab', 30)).toEqual([]);
  // Going backwards brings controls into view from the other side, where a different bar could
  // cover them.
  expect(await hiddenStops(page, 'Shift+Tab', 20)).toEqual([]);
  await tap(page, 'details-filter');
  expect(await hiddenStops(page, 'Tab', 12)).toEqual([]);
});

test('the button leaves room for the fields above the keyboard of the phone', async ({ page }) => {
  await openFlow(page, 'billPayment');
  await tap(page, 'bill-add');
  await settle(page);
  // The lower viewport imitates the room that is left once the phone's keyboard is open.
  await page.setViewportSize({ width: 320, height: 300 });
  expect(await hiddenStops(page, 'Tab', 8)).toEqual([]);
});
