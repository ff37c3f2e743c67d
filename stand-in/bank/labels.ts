/*
 * Gathers the app's texts and the labels of the served areas into one tree, nested at the dots of
 * their keys, and derives an etag from it. The app's texts are imported at run time from the
 * `texts` folders under its source, and `settings().labels` decides how many are read and in what
 * form. `serveAreas` must have run first, or `fromAreas` throws.
 */
import { createHash } from 'node:crypto';
import { readdirSync } from 'node:fs';
import { join } from 'node:path';
import { pathToFileURL } from 'node:url';

import { fromAreas } from './area.ts';
import type { Wording } from './language.ts';
import { settings } from './settings.ts';

type Table = Record<string, string>;
interface LabelNode {
  [key: string]: string | LabelNode;
}

const source = join(import.meta.dirname, '..', '..', 'src');

const textFolders = () =>
  readdirSync(source, { recursive: true, encoding: 'utf8' })
    .filter((path) => /(^|[\\/])texts[\\/]en\.ts$/.test(path) && !path.includes('playground'))
    .map((path) => join(source, path, '..'));

const read = async (folder: string, language: string): Promise<Table> =>
  ((await import(pathToFileURL(join(folder, `${language}.ts`)).href)) as { default: Table }).default;

async function readTexts(folders: readonly string[]): Promise<[string, Wording][]> {
  // Each folder needs an `ar.ts` beside its `en.ts`, or the import rejects.
  const areas = await Promise.all(
    folders.map(async (folder) => ({ en: await read(folder, 'en'), ar: await read(folder, 'ar') })),
  );
  // The English table decides which keys exist; a key without Arabic shows its English text in
  // both languages.
  return areas.flatMap(({ en, ar }) =>
    Object.entries(en).map(([key, text]): [string, Wording] => [key, [text, ar[key] ?? text]]),
  );
}

/** Every text that the app knows, read when it is first asked for. */
let appTexts: ReturnType<typeof readTexts> | undefined;

/** The key itself, with the text's parameters behind it: a test finds a control in any language. */
const asKey = (language: string, key: string, text: string) =>
  [`${language}:${key}`, ...(text.match(/\{\{\s*\w+\s*\}\}/g) ?? [])].join(' ');

async function labelsForAppTexts(): Promise<[string, Wording][]> {
  const { labels } = settings();
  if (labels === 'few') return readTexts([join(source, 'app', 'texts')]);
  // The promise itself is kept, so requests that arrive during the first reading share it.
  const texts = await (appTexts ??= readTexts(textFolders()));
  // With 'keys', a text 'Hello {{name}}' under `a.b` becomes 'en:a.b {{name}}'.
  return labels === 'keys' ? texts.map(([key, [en]]) => [key, [asKey('en', key, en), asKey('ar', key, en)]]) : texts;
}

export async function labelTree(): Promise<{ tree: LabelNode; etag: string }> {
  const own = fromAreas((area) => Object.entries(area.labels ?? {}));
  const tree: LabelNode = {};
  // The areas' labels come last and so replace an app text of the same key.
  for (const [key, text] of [...(await labelsForAppTexts()), ...own]) {
    let node = tree;
    for (const part of key.split('.')) node = (node[part] ??= {}) as LabelNode;
    [node['en'], node['ar']] = typeof text === 'string' ? [text, text] : text;
  }
  // The hash covers the whole tree, so a changed text gives a new etag.
  const etag = `"${createHash('sha1').update(JSON.stringify(tree)).digest('hex').slice(0, 16)}"`;
  return { tree, etag };
}
