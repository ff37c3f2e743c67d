import { createHash } from 'node:crypto';
import { readdirSync } from 'node:fs';
import { join } from 'node:path';
import { pathToFileURL } from 'node:url';

import { settings } from './settings.ts';

type Table = Record<string, string>;
interface LabelNode {
  [key: string]: string | LabelNode;
}

const source = join(import.meta.dirname, '..', '..', 'src');

const textFolders = readdirSync(source, { recursive: true, encoding: 'utf8' })
  .filter((path) => /(^|[\\/])texts[\\/]en\.ts$/.test(path))
  .map((path) => join(source, path, '..'));

const read = async (folder: string, language: string): Promise<Table> =>
  ((await import(pathToFileURL(join(folder, `${language}.ts`)).href)) as { default: Table }).default;

/** Every text that the app knows, by language. */
const tables = Promise.all(
  textFolders.map(async (folder) => ({ en: await read(folder, 'en'), ar: await read(folder, 'ar') })),
).then((areas) => ({
  en: Object.assign({}, ...areas.map((area) => area.en)) as Table,
  ar: Object.assign({}, ...areas.map((area) => area.ar)) as Table,
}));

/** The key itself, with the text's parameters behind it: a test finds a control in any language. */
const asKey = (language: string, key: string, text: string) =>
  [`${language}:${key}`, ...(text.match(/\{\{\s*\w+\s*\}\}/g) ?? [])].join(' ');

export async function labelTree(): Promise<{ tree: LabelNode; etag: string }> {
  const { en, ar } = await tables;
  const showKeys = settings().labels === 'keys';
  const tree: LabelNode = {};
  for (const [key, text] of Object.entries(en)) {
    let node = tree;
    for (const part of key.split('.')) node = (node[part] ??= {}) as LabelNode;
    node['en'] = showKeys ? asKey('en', key, text) : text;
    node['ar'] = showKeys ? asKey('ar', key, text) : (ar[key] ?? text);
  }
  const etag = `"${createHash('sha1').update(JSON.stringify(tree)).digest('hex').slice(0, 16)}"`;
  return { tree, etag };
}
