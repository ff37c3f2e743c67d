import { readdirSync } from 'node:fs';
import { join } from 'node:path';

import type { Page } from '@playwright/test';

import { scriptWith } from './scripts';

/** The build puts aside what customers don't get. */
const SCRIPTS = 'dist/orla/showcase';

/** Gives this page the showcase, and turns on the switch for it: the tests run the build for customers. */
export async function allowShowcase(page: Page): Promise<void> {
  const names = new Set(readdirSync(SCRIPTS).map((name) => `/${name}`));
  await page.route(
    ({ pathname }) => names.has(pathname),
    (route) => route.fulfill({ path: join(SCRIPTS, new URL(route.request().url()).pathname) }),
  );
  const { address, code } = scriptWith('playground:!1');
  const body = code.replace('playground:!1', 'playground:!0');
  await page.route(address, (route) => route.fulfill({ contentType: 'text/javascript', body }));
}
