// Every check of this repository. Those that do not need each other run side by side.
import { spawn, spawnSync } from 'node:child_process';
import { existsSync } from 'node:fs';

import { findBrowser } from './find-browser.mjs';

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

const installBrowser = () => {
  const root = process.getuid?.() === 0;
  if (!root || !existsSync('/usr/bin/apt-get')) return;
  const wait = ['-o', 'DPkg::Lock::Timeout=300', '-qq'];
  run('Package lists', 'apt-get', [...wait, 'update']);
  const env = { DEBIAN_FRONTEND: 'noninteractive' };
  run('Chromium', 'apt-get', [...wait, 'install', '-y', '--no-install-recommends', 'chromium-headless-shell'], env);
};

if (!findBrowser()) installBrowser();
const browser = findBrowser();
if (!browser) {
  console.error('The browser tests need Chromium: install it, or name its path in the setting CHROMIUM.');
  process.exit(1);
}

/** Runs a script of package.json and answers whether it passed. Its output comes in one piece, unless it is `live`. */
const stage = (title, script, { live = false } = {}) =>
  new Promise((resolve) => {
    const started = Date.now();
    const output = [];
    if (live) console.log(`\n== ${title}`);
    const child = spawn('npm', ['run', '--silent', script], {
      stdio: live ? 'inherit' : ['ignore', 'pipe', 'pipe'],
      shell: process.platform === 'win32',
      env: { ...process.env, CHROMIUM: browser },
    });
    for (const stream of [child.stdout, child.stderr]) stream?.on('data', (chunk) => output.push(chunk));
    child.on('error', (error) => output.push(Buffer.from(error.message)));
    child.on('close', (status) => {
      if (!live) console.log(`\n== ${title}\n${Buffer.concat(output)}`);
      results.push(`${status === 0 ? 'passed' : 'FAILED'}  ${title} (${Math.round((Date.now() - started) / 1000)} s)`);
      resolve(status === 0);
    });
  });
const results = [];

console.log('Lint, unit tests and the build run side by side; the browser tests follow the build.');
const passed = await Promise.all([
  stage('Format, lint, types and texts', 'lint'),
  stage('Unit tests', 'test:unit'),
  stage('Production build', 'build').then((built) => built && stage('Browser tests', 'test:browser', { live: true })),
]);
console.log(`\n${results.join('\n')}`);
process.exitCode = passed.every(Boolean) ? 0 : 1;
