// Fails when a template or a list names an icon that does not exist: on the screen there would be a gap.
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

import { canonicalIconName } from '../src/kit/shell/icon/icon-name.ts';
import { ICON_NAMES } from '../src/kit/shell/icon/icon-names.ts';

const known = new Set(ICON_NAMES.trim().split(/\s+/));
const files = readdirSync('src', { recursive: true, encoding: 'utf8' })
  .map((path) => join('src', path))
  .filter((file) => /\.(ts|html)$/.test(file) && !/\.spec\.ts$|api[\\/]/.test(file));

// icon="bell", [leftIcon]="isOpen ? 'eye' : 'eyeSlash'" and icon: 'bell'
const PLACES = /(?<![\w-])(?:icon|leftIcon|rightIcon|logo)(?:="([\w-]+)"|\]="([^"]+)"|: '([\w-]+)')/g;
const problems = files.flatMap((file) =>
  [...readFileSync(file, 'utf8').matchAll(PLACES)].flatMap(([, attribute, expression = '', member]) => {
    const names = [attribute, member, ...[...expression.matchAll(/[?:] '([\w-]+)'/g)].map(([, name]) => name)];
    const missing = names.filter((name) => name && !known.has(canonicalIconName(name)));
    return missing.map((name) => `There is no icon "${name}" (${file}). scripts/copy-icons.mjs adds icons.`);
  }),
);

if (problems.length > 0) {
  console.error([...new Set(problems)].join('\n'));
  process.exit(1);
}
