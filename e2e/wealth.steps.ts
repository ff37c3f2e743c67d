// The road that the tests of the wealth tab share.
import type { Page } from '@playwright/test';

import { tap } from './controls';
import { type Login, logIn } from './steps';

export async function openWealthTab(page: Page, login: Login = {}): Promise<void> {
  await logIn(page, login);
  await tap(page, 'dash-tab-PRODUCTS', 'dash-tab-WEALTH');
}
