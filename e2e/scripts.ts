import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

const BUILD = 'dist/orla/browser';

/** The script of the built app that holds this text, with a pattern for `page.route`. */
export function scriptWith(text: string): { address: string; code: string } {
  for (const name of readdirSync(BUILD).filter((file) => file.endsWith('.js'))) {
    const code = readFileSync(join(BUILD, name), 'utf8');
    if (code.replaceAll('`', '"').includes(text)) return { address: `**/${name}`, code };
  }
  throw new Error(`No script of the build holds "${text}"`);
}
