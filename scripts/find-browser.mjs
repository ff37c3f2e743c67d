import { existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';

// The headless shell comes first: a whole browser also draws a window for every test.
const NAMES = ['chromium-headless-shell', 'chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];

/** The path of the browser for the tests: that of the setting CHROMIUM, or else the first one on the PATH. */
export function findBrowser() {
  if (process.env['CHROMIUM']) return process.env['CHROMIUM'];
  const folders = (process.env['PATH'] ?? '').split(delimiter);
  return NAMES.flatMap((name) => folders.map((folder) => join(folder, name))).find(existsSync);
}
