/*
 * Tests the guard that watches the browser tests, and the opening of a flow by its link. The first
 * test runs a guard of its own, sees it stay silent on a staged fault, then causes one mishap
 * after another and polls until each is reported.
 */
import type { Page } from '@playwright/test';

import { allowErrors, expect, test } from './bank';
import { Guard } from './guard';
import { openApp, openFlow, settle } from './steps';

const mishaps: [string, (page: Page) => Promise<unknown>, RegExp][] = [
  ['a key in a text', (page) => page.evaluate(() => document.body.append('Pay private.bills.total')), /bills\.total/],
  [
    'a key in a name',
    (page) => page.evaluate(() => document.body.setAttribute('aria-label', 'common.buttons.nope')),
    /Untranslated key: common\.buttons\.nope/,
  ],
  ['an error in the console', (page) => page.evaluate(() => console.error('Oh dear')), /Oh dear/],
  ['an uncaught exception', (page) => page.evaluate(() => reportError(new Error('Boom'))), /Boom/],
  ['a request without a route', (page) => page.evaluate(() => fetch('/api/public/v1/nothing')), /nothing: 501/],
];

test('every test is watched for keys on the screen, errors and requests without a route', async ({ page, bank }) => {
  const guard = await Guard.watch(page.context());
  const findings = async () => guard.findings(await bank.log(), bank.troubled).join('\n');
  // Without its labels the app must still show no bare keys, and the guard must excuse the staged
  // 500.
  await bank.faults({ path: '/public/v1/labels', status: 500 });
  await openApp(page);
  await expect(page.locator('app-login')).toBeVisible();
  await settle(page);
  expect(await findings()).toBe('');

  for (const [name, happen, finding] of mishaps) {
    await happen(page);
    await expect.poll(findings, name).toMatch(finding);
  }
  // Findings pile up in the guard, so declaring all the patterns has to empty the whole list.
  allowErrors(...mishaps.map(([, , finding]) => finding));
  await expect.poll(findings).toBe('');
});

test('a link is the short road to a flow', async ({ page }) => {
  await openFlow(page, 'accounts', { language: 'ar' });
  await expect(page.locator('app-current-account-details-view')).toContainText('84,250.75');
});
