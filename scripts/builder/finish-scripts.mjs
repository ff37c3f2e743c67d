import { createHash } from 'node:crypto';
import { mkdir, readdir, readFile, rm, writeFile } from 'node:fs/promises';
import { join } from 'node:path';

import { transform } from 'esbuild';
import { rolldown } from 'rolldown';

/** Chromium then compiles the script while it arrives, on another thread, and not piecemeal before the first page. */
const COMPILE_AHEAD = '//# allFunctionsCalledOnLoad\n';
const STATIC_IMPORT = /(?:from|import)\s*"\.\/([\w.-]+\.js)"/g;
const DYNAMIC_IMPORT = /import\(["`]\.\/([\w.-]+\.js)["`]\)/g;

/** The script that opens what only developers and testers need. */
const SHOWCASE = 'showcase-';

/**
 * Each line is one script: these parts with all that they import, or what so many pages import, as far as no line before
 * has it. So no script waits for a later one, and the pages before the login do without the dashboard.
 */
const JOINED = [
  { name: 'returning', parts: ['return-login.component'] },
  { name: 'code', parts: ['action-cover', 'login-overlays.component', 'after-login'] },
  { name: 'page', parts: ['terms.component', 'fast-login.component', 'verify.component'] },
  { name: 'shared', minShareCount: 30 },
  { name: 'home', parts: ['private.routes', 'dashboard.flow', 'dashboard-view.component'] },
];

const namesIn = (code, pattern) => [...code.matchAll(pattern)].map(([, name]) => name);

/** Does what Angular's joining of chunks leaves undone. */
export async function finishScripts(folder) {
  const all = await readdir(folder);
  const files = all.filter((name) => /-[\w-]{8}\.js$/.test(name));
  const main = files.find((name) => name.startsWith('main-'));
  if (all.includes(`${main}.map`)) return; // the maps would no longer fit

  const scripts = withAllImports(await joinScripts(folder, main, files));
  scripts.set(main, await startScript(scripts.get(main)));
  for (const name of files) await rm(join(folder, name));
  const aside = join(folder, '../showcase');
  await rm(aside, { recursive: true, force: true });
  await mkdir(aside);
  const needed = findNeeded(scripts, main);
  for (const [name, code] of scripts) {
    await writeFile(join(needed.has(name) ? folder : aside, name), code);
    if (!needed.has(name)) scripts.delete(name);
  }
  if (all.includes('ngsw.json')) await updateOfflineList(join(folder, 'ngsw.json'), files, scripts);
}

/** What customers may come to. The rest lies beside the app, for the browser tests. */
function findNeeded(scripts, main) {
  const needed = new Set([main]);
  for (const name of needed) {
    const code = scripts.get(name) ?? '';
    for (const next of [...namesIn(code, STATIC_IMPORT), ...namesIn(code, DYNAMIC_IMPORT)])
      if (!next.startsWith(SHOWCASE)) needed.add(next);
  }
  return needed;
}

/** Hundreds of pieces of a few lines each would keep a slow phone busy with fetching, and the customer waiting. */
async function joinScripts(folder, main, files) {
  const imports = new Map();
  for (const name of files) imports.set(name, namesIn(await readFile(join(folder, name), 'utf8'), STATIC_IMPORT));
  const groups = JOINED.map(({ name, parts, minShareCount }, index) => {
    const wanted = new Set(parts?.flatMap((part) => findPart(files, part)) ?? files);
    for (const file of wanted) for (const needed of imports.get(file)) wanted.add(needed);
    wanted.delete(main);
    return { name, minShareCount, priority: JOINED.length - index, test: (id) => wanted.has(fileOf(id)) };
  });

  const bundle = await rolldown({
    input: join(folder, main),
    preserveEntrySignatures: 'allow-extension',
    treeshake: false,
  });
  const { output } = await bundle.generate({
    minify: { mangle: false, compress: false },
    entryFileNames: main,
    chunkFileNames: ({ name }) => `${name.replace(/-[\w-]{8}$/, '')}-[hash].js`,
    codeSplitting: { includeDependenciesRecursively: false, groups },
  });
  await bundle.close();
  return new Map(output.map(({ fileName, code }) => [fileName, code]));
}

function findPart(files, part) {
  const found = files.filter((name) => name.slice(0, -'-12345678.js'.length) === part);
  if (found.length > 0) return found;
  throw new Error(`The build has no script "${part}" any more. Mend the list in finish-scripts.mjs.`);
}

const fileOf = (id) => id.split(/[\\/]/).at(-1);

/** Joined chunks keep long names and escaped Arabic, so they are minified once more. */
async function startScript(code) {
  const options = { minify: true, charset: 'utf8', format: 'esm', target: 'es2022' };
  return COMPILE_AHEAD + (await transform(code, options)).code;
}

/** A page names every chunk that it needs, so they come together. Named last, they run in the same order as before. */
function withAllImports(scripts) {
  const imports = new Map([...scripts].map(([name, code]) => [name, namesIn(code, STATIC_IMPORT)]));
  const all = new Map(scripts);
  for (const name of new Set([...scripts.values()].flatMap((code) => namesIn(code, DYNAMIC_IMPORT)))) {
    const needed = new Set(imports.get(name));
    const direct = needed.size;
    for (const chunk of needed) for (const further of imports.get(chunk)) needed.add(further);
    const lines = [...needed].slice(direct).map((chunk) => `import"./${chunk}";`);
    if (lines.length) all.set(name, `${scripts.get(name)}\n${lines.join('')}`);
  }
  return all;
}

/** The offline worker refuses a file that differs from its list. */
async function updateOfflineList(path, before, scripts) {
  const list = JSON.parse(await readFile(path, 'utf8'));
  const addressOf = (name) => list.index.replace('index.html', name);
  const group = list.assetGroups.find(({ urls }) => urls.includes(addressOf(before[0])));
  for (const name of before) delete list.hashTable[addressOf(name)];
  for (const [name, code] of scripts) {
    list.hashTable[addressOf(name)] = createHash('sha1').update(code).digest('hex');
  }
  group.urls = [...group.urls.filter((url) => list.hashTable[url]), ...[...scripts.keys()].map(addressOf)];
  await writeFile(path, JSON.stringify(list, null, 2));
}
