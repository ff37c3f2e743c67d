import { expect, test } from './bank';

test('the app opens', async ({ page }) => {
  await page.goto('/');
  await expect(page.locator('app-root')).toBeAttached();
});
