import { createHash } from 'node:crypto';
import { readdir, readFile, writeFile } from 'node:fs/promises';
import { join } from 'node:path';

import { transform } from 'esbuild';

/** Chromium then compiles the script while it arrives, on another thread, and not piecemeal before the first page. */
const COMPILE_AHEAD = '//# allFunctionsCalledOnLoad\n';
const STATIC_IMPORT = /(?:from|import)\s*"\.\/(chunk-[\w-]+\.js)"/g;
const DYNAMIC_IMPORT = /import\(["`]\.\/(chunk-[\w-]+\.js)["`]\)/g;

const namesIn = (code, pattern) => [...code.matchAll(pattern)].map(([, name]) => name);

/** Does what Angular's joining of chunks leaves undone. */
export async function finishScripts(folder) {
  const files = await readdir(folder);
  const main = files.find((file) => /^main.*\.js$/.test(file));
  if (files.includes(`${main}.map`)) return; // the maps would no longer fit

  const scripts = new Map();
  for (const name of files.filter((file) => file === main || /^chunk-.*\.js$/.test(file))) {
    scripts.set(name, await readFile(join(folder, name), 'utf8'));
  }
  const changed = withAllImports(scripts).set(main, await startScript(scripts.get(main)));
  for (const [name, code] of changed) await writeFile(join(folder, name), code);
  if (files.includes('ngsw.json')) await updateOfflineList(join(folder, 'ngsw.json'), changed);
}

/** Joined chunks keep long names and escaped Arabic, so they are minified once more. */
async function startScript(code) {
  const options = { minify: true, charset: 'utf8', format: 'esm', target: 'es2022' };
  return COMPILE_AHEAD + (await transform(code, options)).code;
}

/** A page names every chunk that it needs, so they come together. Named last, they run in the same order as before. */
function withAllImports(scripts) {
  const imports = new Map([...scripts].map(([name, code]) => [name, namesIn(code, STATIC_IMPORT)]));
  const changed = new Map();
  for (const name of new Set([...scripts.values()].flatMap((code) => namesIn(code, DYNAMIC_IMPORT)))) {
    const needed = new Set(imports.get(name));
    const direct = needed.size;
    for (const chunk of needed) for (const further of imports.get(chunk)) needed.add(further);
    const lines = [...needed].slice(direct).map((chunk) => `import"./${chunk}";`);
    if (lines.length) changed.set(name, `${scripts.get(name)}\n${lines.join('')}`);
  }
  return changed;
}

/** The offline worker refuses a file that differs from its list. */
async function updateOfflineList(path, changed) {
  const list = JSON.parse(await readFile(path, 'utf8'));
  for (const address of Object.keys(list.hashTable)) {
    const code = changed.get(address.split('/').at(-1));
    if (code) list.hashTable[address] = createHash('sha1').update(code).digest('hex');
  }
  await writeFile(path, JSON.stringify(list, null, 2));
}
