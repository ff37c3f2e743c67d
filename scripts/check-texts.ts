// Fails when the code names a text that one of the two languages lacks, or a text stands in two areas.
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { pathToFileURL } from 'node:url';

type Table = Record<string, string>;

const files = readdirSync('src', { recursive: true, encoding: 'utf8' }).map((path) => join('src', path));
const read = async (path: string) => ((await import(pathToFileURL(path).href)) as { default: Table }).default;
const problems: string[] = [];
const known = { en: new Map<string, string>(), ar: new Map<string, string>() };

for (const path of files.filter((file) => /texts[\\/](en|ar)\.ts$/.test(file))) {
  const language = path.endsWith('en.ts') ? 'en' : 'ar';
  for (const [key, text] of Object.entries(await read(path))) {
    const other = known[language].get(key);
    if (other) problems.push(`${key} stands in ${other} and in ${path}`);
    if (!text.trim()) problems.push(`${key} is empty in ${path}`);
    known[language].set(key, path);
  }
}

// A key is a dotted path under one of these roots, written whole in the code: one that ends in "-" or "_" is put together.
const KEY = /['"`]((?:common|public|private|components|file_input|qui-component)\.[\w-]+(?:\.[\w-]+)*)(?<![-_])['"`]/g;
const speaks = (file: string) => /\.(ts|html)$/.test(file) && !/texts[\\/]|\.spec\.ts$|testing[\\/]/.test(file);
for (const path of files.filter(speaks)) {
  for (const [, key] of readFileSync(path, 'utf8').matchAll(KEY)) {
    for (const language of ['en', 'ar'] as const) {
      if (key && !known[language].has(key)) problems.push(`${key} has no text in "${language}" (${path})`);
    }
  }
}

if (problems.length > 0) {
  console.error([...new Set(problems)].join('\n'));
  process.exit(1);
}
console.log(`${known.en.size} texts in English and Arabic.`);
