// Starts the app and, beside it, the stand-in of the bank.
import { spawn } from 'node:child_process';

import { serve } from '../stand-in/server.ts';

const port = process.env['PORT'] ?? '4200';
const bankPort = await serve(0);
const app = spawn(
  process.execPath,
  ['node_modules/@angular/cli/bin/ng.js', 'serve', '--port', port, '--proxy-config', 'stand-in/proxy.mjs'],
  { stdio: ['ignore', 'pipe', 'inherit'], env: { ...process.env, BANK_PORT: String(bankPort) } },
);

let greeted = false;
app.stdout.on('data', (chunk: Buffer) => {
  process.stdout.write(chunk);
  if (greeted || !chunk.toString().includes('http://localhost')) return;
  greeted = true;
  console.log(`
  Orla bank is open:  http://localhost:${port}
  Log in with         username amal_01, password abc123, code 1234
  It looks its best in a window as wide as a phone.
`);
});
app.on('exit', (code) => process.exit(code ?? 0));
for (const signal of ['SIGINT', 'SIGTERM'] as const) process.on(signal, () => app.kill(signal));
