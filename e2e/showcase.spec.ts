/*
 * Opens the showcase of the kit in a chosen language and checks its parts in a real browser.
 * `openShowcase` comes first in every test, since it sets the language and waits for the sections.
 * The audits then go through all sections in groups, once per language and tab, while the other
 * tests open one section and try its list, swiped row or map.
 */
import type { Page } from '@playwright/test';

import { expect, test } from './bank';
import { languages } from './controls';
import { allowShowcase } from './showcase';
import { findObstacles } from './steps';

/** How many sections are looked at together. */
const GROUP = 12;

async function openShowcase(page: Page, language: string): Promise<void> {
  // The script runs before the page's own, so the app finds the language at its first start and
  // need not switch later.
  await page.addInitScript((code) => localStorage.setItem('qui-language', code), language);
  await allowShowcase(page);
  await page.goto('/playground');
  await expect(page.locator('.c-playground-title').first()).toBeVisible({ timeout: 30_000 });
}

/**
 * Finds a section by the example inside it and not by its title, so the same call works in any
 * language.
 */
const openSection = async (page: Page, example: string): Promise<void> =>
  page
    .locator('app-playground-section')
    .filter({ has: page.locator(example) })
    .locator('.c-playground-title')
    .click();

/**
 * Opens a few sections at a time and makes the window as high as they are: what lies below the screen counts as hidden
 * in an audit.
 */
async function auditSections(page: Page): Promise<void> {
  // `all()` does not wait for elements, so the titles must be on the page before this function is
  // called.
  const titles = await page.locator('.c-playground-title').all();
  // With 30 titles the groups start at 0, 12 and 24, and the last holds the remaining six.
  for (let first = 0; first < titles.length; first += GROUP) {
    const group = titles.slice(first, first + GROUP);
    for (const title of group) await title.click();
    const height = await page
      .locator('.qui-shell__content')
      .first()
      .evaluate((element) => element.scrollHeight);
    await page.setViewportSize({ width: 390, height: height + 200 });
    // A soft check notes the obstacles and goes on, so one run reports on all groups. The number
    // in the message is the index of the group's first title.
    expect.soft(await findObstacles(page, { seriousOnly: true }), `sections from ${first}`).toEqual([]);
    // `scrollHeight` is at least the element's own height, so a window left tall could inflate the
    // next group's measurement.
    await page.setViewportSize({ width: 390, height: 844 });
    // A second click closes the section again, so that the next audit sees its own group alone.
    for (const title of group) await title.click();
  }
}

for (const language of languages) {
  test(`everybody can use each part of the kit (${language})`, async ({ page }) => {
    test.setTimeout(180_000);
    await openShowcase(page, language);
    await auditSections(page);
  });

  test(`everybody can use each sample page (${language})`, async ({ page }) => {
    test.setTimeout(180_000);
    await openShowcase(page, language);
    await page.locator('.qui-tabs__navigation qui-button').nth(1).click();
    // Waits for a title of the second tab by its own view, since titles of the first tab could
    // satisfy a more general locator.
    await expect(page.locator('app-features-view .c-playground-title').first()).toBeVisible();
    await auditSections(page);
  });
}

test('a long list keeps only the rows near the screen and asks for more at its end', async ({ page }) => {
  await openShowcase(page, 'en');
  await openSection(page, 'app-lists-example');
  const rows = page.locator('app-lists-example .qui-list__item');
  const scroller = page.locator('app-lists-example .scroller');
  await expect(rows.first()).toContainText('Transaction 1');
  for (const last of [200, 400, 600]) {
    // Rows arrive some time after the scroll, so scrolling and reading are repeated until the last
    // row is far enough.
    await expect(async () => {
      await scroller.evaluate((element) => element.scrollBy(0, element.scrollHeight));
      // For 200 the pattern accepts 200 to 999 through the first choice and four digits through
      // the second, while 199 fits neither.
      expect(await rows.last().textContent()).toMatch(new RegExp(`Transaction ([${last / 100}-9]|\\d\\d)\\d\\d`));
    }).toPass({ intervals: [50] });
  }
  // At least 600 rows have been loaded by now, yet fewer than 100 may stand in the DOM.
  expect(await rows.count()).toBeLessThan(100);
  // The first rows have to be drawn again after the way down.
  await scroller.evaluate((element) => element.scrollTo(0, 0));
  await expect(rows.first()).toContainText('Transaction 1');
});

test('a row is swiped aside and stays usable from the keyboard', async ({ page }) => {
  await openShowcase(page, 'ar');
  await openSection(page, 'app-lists-example');
  const remove = page.locator('qui-swipe-container .qui-button--error button');
  await expect(remove).not.toBeInViewport();
  await remove.focus();
  // Focus alone must bring the whole button into view, since a keyboard cannot swipe.
  await expect(remove).toBeInViewport({ ratio: 1 });
});

test('the map goes to the customer and tells how far a branch is', async ({ page, context }) => {
  // Permission and position are set before the page opens, so they are ready when the map asks.
  await context.grantPermissions(['geolocation']);
  await context.setGeolocation({ latitude: 24.75, longitude: 46.68 });
  await openShowcase(page, 'en');
  await openSection(page, 'app-images-example');
  await page.getByRole('button', { name: 'Around me' }).click();
  await expect(page.locator('.qui-branch-locator__customer')).toBeInViewport();
  await page
    .locator('app-images-example')
    .getByRole('button', { name: /^Orla \d+$/ })
    .first()
    .press('Enter');
  // The distance is looked for in a status region, which screen readers announce. The pattern
  // fixes its form, not its value.
  await expect(page.getByRole('status').filter({ hasText: 'km away' })).toHaveText(/Orla \d+: [\d.]+ km away/);
});
