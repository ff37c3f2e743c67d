import type { Page } from '@playwright/test';

import { scriptWith } from './scripts';

/** Turns on the switch for the showcase in the scripts that this page gets: the tests run the build for customers. */
export async function allowShowcase(page: Page): Promise<void> {
  const { address, code } = scriptWith('playground:!1');
  const body = code.replace('playground:!1', 'playground:!0');
  await page.route(address, (route) => route.fulfill({ contentType: 'text/javascript', body }));
}
