// What happens around a request that is still under way: a link, a silent line, a login token that runs out.
import type { Page } from '@playwright/test';

import { expect, test } from './bank';
import { cards, openCard, openCards } from './cards.steps';
import { bodies, shows, tap } from './controls';
import { followLink, loseAnswers } from './steps';

const changeLimit = `${cards}/debit/changeLimit`;

/**
 * Stops with 900 typed and not yet confirmed, so that a test can set its faults between the typing
 * and the request.
 */
async function typeLimit(page: Page): Promise<void> {
  await openCards(page);
  await openCard(page, 'debit-0');
  await tap(page, 'card-limits');
  await page.locator('#spendingLimit').fill('900');
}

test('a link waits until the customer has seen what became of a request', async ({ page, bank }) => {
  await typeLimit(page);
  // The delay of a second keeps the POST open while the link is followed, so it has to be set
  // before the tap.
  await bank.faults({ path: changeLimit, delayMs: 1000 });
  await page.getByTestId('limit-confirm').click();
  await followLink(page, 'newAccount');
  // The order matters: the new limit must be seen before the address changes to that of the link.
  await expect(page.locator('app-detail-rows')).toContainText('900.00');
  await expect(page).toHaveURL(/newAccount/);
  expect(await bodies(bank, 'POST', changeLimit)).toHaveLength(1);
});

test('a link over a frozen card leads back to the same answer, not to a second request', async ({ page, bank }) => {
  await openCards(page);
  await openCard(page, 'debit-0');
  await bank.faults({ path: `${cards}/debit/freezeCard`, delayMs: 1000 });
  await tap(page, 'card-freeze', 'next');
  await followLink(page, 'newAccount');
  await shows(page, 'Your card is frozen');
  await expect(page).toHaveURL(/newAccount/);
  await tap(page, 'back');
  await shows(page, 'Your card is frozen');
  expect(await bodies(bank, 'POST', `${cards}/debit/freezeCard`)).toHaveLength(1);
});

test('a login token that cannot be renewed at once costs nothing that was typed', async ({ page, bank }) => {
  await typeLimit(page);
  await bank.faults({ path: changeLimit, status: 401 });
  await loseAnswers(page, '/public/v1/oauth/token');
  await tap(page, 'limit-confirm');
  await shows(page, "We didn't hear back from the bank.");
  // Only the beginning is compared, so decimals added by the field, as in 900.00, do no harm.
  await expect(page.locator('#spendingLimit')).toHaveValue(/^900/);
  await tap(page, 'limit-confirm');
  await expect(page.locator('app-detail-rows')).toContainText('900.00');
});

test('the cards show while a freeze gets no answer, and the customer is told in the end', async ({ page, bank }) => {
  // The page's clock is replaced before the app opens, so that the app's timers run on it and
  // `runFor` can move them.
  await page.clock.install();
  await openCards(page);
  await openCard(page, 'debit-0');
  await bank.faults({ path: `${cards}/debit/freezeCard`, delayMs: 60_000 });
  await tap(page, 'card-freeze', 'next', 'cancel');
  await expect(page.getByTestId('card-freeze')).toBeVisible();
  // The notice goes by itself, so the time is moved on in steps.
  await expect(async () => {
    // Each round moves the page on by two seconds, while the test really waits only 50 ms.
    // `count()` doesn't wait, so a round that misses the notice fails and `toPass` starts another.
    await page.clock.runFor(2000);
    expect(await page.getByText("We couldn't confirm the freeze.").count()).toBe(1);
  }).toPass({ intervals: [50] });
});
