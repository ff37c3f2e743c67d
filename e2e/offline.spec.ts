/*
 * Checks that the installed app starts from its service worker's cache when the server is gone,
 * and that it takes over a changed build. The `site` fixture serves a temporary copy of the build,
 * and a test changes that copy or the `isCutOff` flag while the server runs. `install` has to come
 * first in both tests, since they start from a filled cache.
 */
import { createHash } from 'node:crypto';
import { once } from 'node:events';
import { cpSync, mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import type { AddressInfo } from 'node:net';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

import type { Page } from '@playwright/test';
import express from 'express';

import { expect, test as base } from './bank';

interface Site {
  address: string;
  folder: string;
  /** As in a tunnel: nothing gets an answer. */
  isCutOff: boolean;
}

/** A copy of the built app on a server of its own, so that a test can change the one and cut off the other. */
const test = base.extend<{ site: Site }>({
  site: async ({}, use) => {
    const site = { address: '', folder: mkdtempSync(join(tmpdir(), 'orla-')), isCutOff: false };
    cpSync('dist/orla/browser', site.folder, { recursive: true });
    // The cut-off stands before the other handlers, so files and `/api` are lost alike. The flag
    // is read at every request, which lets a test switch it midway.
    const server = express()
      .use((request, _response, next) => (site.isCutOff ? request.socket.destroy() : next()))
      .use('/api', (_request, response) => response.json({}))
      .use(express.static(site.folder))
      .listen(0, '127.0.0.1');
    // Port 0 lets the system choose, so the address is known only after this event.
    await once(server, 'listening');
    site.address = `http://127.0.0.1:${(server.address() as AddressInfo).port}`;
    await use(site);
    server.close().closeAllConnections();
    rmSync(site.folder, { recursive: true });
  },
});
test.use({ serviceWorkers: 'allow' });

async function start(page: Page, { address }: Site): Promise<void> {
  await page.goto(address);
  await expect(page.locator('#username')).toBeVisible();
}

/** The first run, until the worker has the whole app. */
async function install(page: Page, site: Site): Promise<void> {
  await start(page, site);
  const { urls } = JSON.parse(readFileSync(join(site.folder, 'ngsw.json'), 'utf8')).assetGroups[0];
  const hasLastFile = () => page.evaluate(async (url) => !!(await caches.match(url)), urls.at(-1));
  await expect.poll(hasLastFile, { timeout: 60_000 }).toBe(true);
}

test('the app starts without a connection, and a request to the bank is known as lost', async ({ page, site }) => {
  await install(page, site);
  site.isCutOff = true;
  await start(page, site);
  // A number here would mean that the worker had made up an answer for a dead connection.
  const answer = await page.evaluate(() =>
    fetch('/api/public/v1/applications').then(
      ({ status }) => status,
      () => 'lost',
    ),
  );
  expect(answer).toBe('lost');
});

test('a new version arrives', async ({ page, site }) => {
  await install(page, site);
  const [index, manifest] = ['index.html', 'ngsw.json'].map((name) => join(site.folder, name));
  const html = readFileSync(index, 'utf8').replace('<title>', '<title>New ');
  const version = JSON.parse(readFileSync(manifest, 'utf8'));
  // The worker compares files with the manifest's hashes, so the changed page needs a new one.
  version.hashTable['/index.html'] = createHash('sha1').update(html).digest('hex');
  writeFileSync(index, html);
  writeFileSync(manifest, JSON.stringify(version));
  // The old version may still be served while the new one loads, hence the repeated starts.
  await expect(async () => {
    await start(page, site);
    await expect(page).toHaveTitle('New Orla bank', { timeout: 8000 });
  }).toPass({ timeout: 60_000 });
});
