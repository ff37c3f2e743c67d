// Takes the pictures of the README: `npm run pictures`.
import { expect, test } from '../e2e/bank';
import { languages, tap } from '../e2e/controls';
import { confirmWithCode, followLink, logIn, pressBack, settle } from '../e2e/steps';
import { choosePayee, enterAmount, review } from '../e2e/transfers.steps';

for (const language of languages) {
  test(`the app in "${language}"`, async ({ page, context }) => {
    const pictures: Buffer[] = [];
    // Pictures stand in the row in the order of these calls.
    const take = async () => {
      await settle(page);
      pictures.push(await page.screenshot());
    };
    // Starts and ends on the dashboard. The first check keeps the dashboard itself from being
    // taken for the new page, the second makes sure that the next link is there to follow.
    const visit = async (flowName: string) => {
      await followLink(page, flowName);
      await expect(page).not.toHaveURL(/\/dashboard\//);
      await take();
      await pressBack(page);
      await expect(page).toHaveURL(/\/dashboard\//);
    };

    await logIn(page, { language });
    await take();
    for (const flowName of ['accounts', 'debitCard', 'billPayment']) await visit(flowName);
    await followLink(page, 'transfers');
    await enterAmount(page, '1000');
    await choosePayee(page, 'BANK', 11);
    await review(page);
    await take();
    await tap(page, 'confirm');
    await confirmWithCode(page);
    await expect(page.getByTestId('result-done')).toBeVisible();
    await take();

    // The pictures travel inside the markup as data URLs, so this blank page has no files to load.
    // With `rtl` the first picture stands on the right.
    const row = await context.newPage();
    const images = pictures.map((picture) => `<img src="data:image/png;base64,${picture.toString('base64')}">`);
    await row.setContent(`
      <style>
        main { display: flex; gap: 20px; padding: 20px; width: max-content; background: #cdd5d8; }
        img { width: 260px; border-radius: 24px; }
      </style>
      <main dir="${language === 'ar' ? 'rtl' : 'ltr'}">${images.join('')}</main>`);
    // Six pictures need 6 × 260 + 5 × 20 + 2 × 20 = 1700 pixels; a phone's 390 × 844 becomes about
    // 563 high, 603 with padding. A further picture needs a wider window.
    await row.setViewportSize({ width: 1800, height: 700 });
    await row.locator('main').screenshot({ path: `docs/pictures/${language}.png` });
  });
}
