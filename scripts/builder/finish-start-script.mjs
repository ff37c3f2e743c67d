import { createHash } from 'node:crypto';
import { readdir, readFile, writeFile } from 'node:fs/promises';
import { join } from 'node:path';

import { transform } from 'esbuild';

/** Chromium then compiles the script while it arrives, on another thread, and not piecemeal before the first page. */
const COMPILE_AHEAD = '//# allFunctionsCalledOnLoad\n';

/** Joined chunks keep long names and escaped Arabic, so the start's script is minified once more. */
export async function finishStartScript(folder) {
  const files = await readdir(folder);
  const name = files.find((file) => /^main.*\.js$/.test(file));
  if (files.includes(`${name}.map`)) return; // the map would no longer fit

  const options = { minify: true, charset: 'utf8', format: 'esm', target: 'es2022' };
  const code = COMPILE_AHEAD + (await transform(await readFile(join(folder, name), 'utf8'), options)).code;
  await writeFile(join(folder, name), code);

  // The offline worker refuses a file that differs from its list.
  if (!files.includes('ngsw.json')) return;
  const list = JSON.parse(await readFile(join(folder, 'ngsw.json'), 'utf8'));
  const address = Object.keys(list.hashTable).find((known) => known.endsWith(`/${name}`));
  list.hashTable[address] = createHash('sha1').update(code).digest('hex');
  await writeFile(join(folder, 'ngsw.json'), JSON.stringify(list, null, 2));
}
