import { type ChildProcess, spawn } from 'node:child_process';
import { once } from 'node:events';

import { test as base } from '@playwright/test';

interface Fault {
  method?: string;
  path: string;
  times?: number;
  delayMs?: number;
  status?: number;
  body?: unknown;
  drop?: boolean;
  after?: boolean;
  lateMs?: number;
}

export interface LoggedRequest {
  method: string;
  path: string;
  query: Record<string, string>;
  headers: Record<string, string>;
  body: Record<string, unknown> | null;
  status: number;
}

/** The stand-in of the bank, with the built app on the same address. One for each worker. */
export class Bank {
  constructor(readonly address: string) {}

  private async call(method: string, path: string, body?: unknown): Promise<unknown> {
    const headers = { 'content-type': 'application/json' };
    const answer = await fetch(`${this.address}/__bank/${path}`, { method, headers, body: JSON.stringify(body) });
    return answer.json();
  }

  reset = () => this.call('POST', 'reset');
  settings = (changes: { codes?: string; labels?: string; application?: object }) =>
    this.call('PUT', 'settings', changes);
  faults = (...faults: Fault[]) => this.call('POST', 'faults', faults);
  lastCode = async () => ((await this.call('GET', 'code')) as { code: string }).code;

  /** The requests since the last reset, all or those of one method and path. */
  async log(method?: string, path?: string | RegExp): Promise<LoggedRequest[]> {
    const all = (await this.call('GET', 'log')) as LoggedRequest[];
    const fits = (asked: string) => !path || (typeof path === 'string' ? path === asked : path.test(asked));
    return all.filter((request) => (!method || request.method === method) && fits(request.path));
  }
}

/** Tests with a fresh bank; `page` opens relative addresses on it. */
export const test = base.extend<{ bank: Bank }, { server: string }>({
  server: [
    async ({}, use) => {
      const args = ['--import', 'tsx', 'stand-in/main.ts', 'dist/orla/browser'];
      const server: ChildProcess = spawn(process.execPath, args, { stdio: ['ignore', 'pipe', 'inherit'] });
      const [line] = (await once(server.stdout!, 'data')) as [Buffer];
      await use(line.toString().trim().replace('ready ', ''));
      server.kill();
    },
    { scope: 'worker' },
  ],
  baseURL: async ({ server }, use) => use(server),
  bank: [
    async ({ server }, use) => {
      const bank = new Bank(server);
      await bank.reset();
      await use(bank);
    },
    { auto: true },
  ],
});

export { expect } from '@playwright/test';
