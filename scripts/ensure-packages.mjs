// Installs the packages when the lock file has changed since they were last installed.
import { spawnSync } from 'node:child_process';
import { copyFileSync, existsSync, readFileSync } from 'node:fs';

const installed = 'node_modules/.installed-lock.json';
const read = (path) => (existsSync(path) ? readFileSync(path, 'utf8') : '');

if (read(installed) !== read('package-lock.json')) {
  console.log('Installing packages, this takes about a minute the first time ...');
  const { status } = spawnSync('npm', ['ci', '--no-audit', '--no-fund', '--loglevel=error'], {
    stdio: 'inherit',
    shell: process.platform === 'win32',
  });
  if (status !== 0) process.exit(status ?? 1);
  copyFileSync('package-lock.json', installed);
}
