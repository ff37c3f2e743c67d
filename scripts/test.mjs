// Every check of this repository, in the order in which a fault is cheapest to find.
import { spawnSync } from 'node:child_process';
import { existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';

const run = (title, command, args, env = {}) => {
  console.log(`\n== ${title}`);
  const { status } = spawnSync(command, args, {
    stdio: 'inherit',
    shell: process.platform === 'win32',
    env: { ...process.env, ...env },
  });
  if (status !== 0) {
    console.error(`\nFailed: ${title}`);
    process.exit(status ?? 1);
  }
};

const NAMES = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];
const findBrowser = () => {
  if (process.env['CHROMIUM']) return process.env['CHROMIUM'];
  const folders = (process.env['PATH'] ?? '').split(delimiter);
  return NAMES.flatMap((name) => folders.map((folder) => join(folder, name))).find(existsSync);
};

const installBrowser = () => {
  const root = process.getuid?.() === 0;
  if (!root || !existsSync('/usr/bin/apt-get')) return;
  const wait = ['-o', 'DPkg::Lock::Timeout=300', '-qq'];
  run('Package lists', 'apt-get', [...wait, 'update']);
  const env = { DEBIAN_FRONTEND: 'noninteractive' };
  run('Chromium', 'apt-get', [...wait, 'install', '-y', '--no-install-recommends', 'chromium'], env);
};

if (!findBrowser()) installBrowser();
const browser = findBrowser();
if (!browser) {
  console.error('The browser tests need Chromium: install it, or name its path in the setting CHROMIUM.');
  process.exit(1);
}

run('Format, lint, types and texts', 'npm', ['run', '--silent', 'lint']);
run('Unit tests', 'npm', ['run', '--silent', 'test:unit']);
run('Production build', 'npm', ['run', '--silent', 'build']);
run('Browser tests', 'npm', ['run', '--silent', 'test:browser'], { CHROMIUM: browser });
