import type { Page } from '@playwright/test';

/** Turns on the switch for the showcase in the scripts that this page gets: the tests run the build for customers. */
export async function allowShowcase(page: Page): Promise<void> {
  await page.route('**/*.js', async (route) => {
    const response = await route.fetch();
    await route.fulfill({ response, body: (await response.text()).replace('playground:!1', 'playground:!0') });
  });
}
