import { resolve } from 'node:path';

import { createBuilder } from '@angular-devkit/architect';

import { finishScripts } from './finish-scripts.mjs';

// The bundler makes a chunk for every set of pages that share a file, so each new page would cut the start into more
// pieces. Angular's second pass joins them again. It has no option yet, only this setting, which is read on import.
process.env['NG_BUILD_OPTIMIZE_CHUNKS'] ??= '1';

export default createBuilder(async function* (flags, context) {
  const { buildApplication } = await import('@angular/build');
  const given = Object.entries(flags).filter(([, value]) => value !== undefined);
  const options = await context.getTargetOptions({ ...context.target, target: 'bundle' });
  const all = await context.validateOptions({ ...options, ...Object.fromEntries(given) }, '@angular/build:application');
  const folder = resolve(context.workspaceRoot, all.outputPath ?? `dist/${context.target.project}`, 'browser');
  for await (const result of buildApplication(all, context)) {
    if (result.success && all.optimization) await finishScripts(folder);
    yield result;
  }
});
