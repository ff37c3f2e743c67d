import { defineConfig } from '@playwright/test';

import { findBrowser } from './scripts/find-browser.mjs';

export default defineConfig({
  testDir: 'e2e',
  fullyParallel: true,
  workers: '75%',
  retries: 0,
  // A busy machine is slow, not wrong.
  timeout: 120_000,
  expect: { timeout: 15_000 },
  reporter: [['list']],
  use: {
    viewport: { width: 390, height: 844 },
    hasTouch: true,
    // A control that never comes fails the test well before its whole time is up.
    actionTimeout: 25_000,
    // Requests that a worker answers cannot be steered. The test of the offline start allows it.
    serviceWorkers: 'block',
    testIdAttribute: 'data-test',
    launchOptions: {
      executablePath: findBrowser(),
      args: ['--disable-quic', '--no-first-run', '--disable-background-networking', '--disable-component-update'],
    },
    screenshot: 'only-on-failure',
    // Recording a trace slows every test down: ask for one with `--trace on`.
  },
});
