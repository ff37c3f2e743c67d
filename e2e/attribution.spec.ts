/*
 * Runs one consent test twice, once for each button, to show that the attribution request leaves
 * the app only after Allow and that a reload brings no second question.
 */
import { expect, test } from './bank';
import { openApp, settle } from './steps';

const registration = ['POST', '/public/v1/commons/attribution'] as const;

test.describe('where the app came from', () => {
  test.beforeEach(({ bank }) => bank.settings({ application: { enabledAdjust: true } }));

  for (const [button, isAllowed] of [
    ['Allow', true],
    ["Don't allow", false],
  ] as const) {
    test(`the bank learns it only when the customer agrees: ${button}`, async ({ bank, page }) => {
      await openApp(page);
      const answer = page.getByRole('dialog').getByRole('button', { name: button, exact: true });
      await expect(answer).toBeVisible();
      expect(await bank.log(...registration)).toEqual([]);
      await answer.click();
      if (isAllowed) await expect.poll(() => bank.log(...registration)).toHaveLength(1);

      // The next start asks nothing.
      await page.reload();
      // The log still holds the request of the first start, so two means that the reloaded app has
      // asked as well.
      await expect.poll(async () => (await bank.log('GET', '/public/v1/applications')).length).toBe(2);
      await settle(page);
      await expect(page.getByRole('dialog')).toHaveCount(0);
      const sent = await bank.log(...registration);
      // every() holds for an empty list too, so the next line tells the two answers apart.
      expect(sent.every(({ body }) => body?.['pushId'] === '')).toBe(true);
      expect(sent.length > 0).toBe(isAllowed);
    });
  }
});
