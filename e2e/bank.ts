import { type ChildProcess, spawn } from 'node:child_process';
import { once } from 'node:events';

import { expect, test as base } from '@playwright/test';

import type { Fault } from '#stand-in/bank/control';
import type { BankSettings } from '#stand-in/bank/settings';

import { Guard } from './guard';
import { clickLikeAPerson } from './patience';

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
  /** The paths for which the test has ordered trouble. */
  readonly troubled: string[] = [];

  constructor(readonly address: string) {}

  private async call(method: string, path: string, body?: unknown): Promise<unknown> {
    const headers = { 'content-type': 'application/json' };
    const answer = await fetch(`${this.address}/__bank/${path}`, { method, headers, body: JSON.stringify(body) });
    return answer.json();
  }

  /** Everything as at the start, with so few labels that they hide no text which the app lacks. */
  async reset(): Promise<void> {
    await this.call('POST', 'reset');
    await this.settings({ labels: 'few' });
  }

  settings = (changes: Partial<BankSettings>) => this.call('PUT', 'settings', changes);

  /** Replaces the trouble that waits for the next requests. */
  faults(...faults: Fault[]): Promise<unknown> {
    this.troubled.push(...faults.map(({ path }) => path));
    return this.call('POST', 'faults', faults);
  }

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
  page: async ({ page }, use) => {
    clickLikeAPerson(page);
    await use(page);
  },
  context: async ({ context, bank }, use) => {
    const guard = await Guard.watch(context);
    // A phone can hold the screen upright; a desktop browser would report an error.
    await context.addInitScript(() => void Object.assign(screen.orientation, { lock: async () => undefined }));
    await use(context);
    const findings = guard.findings(await bank.log(), bank.troubled);
    expect(findings, 'Errors that the test did not declare with allowErrors()').toEqual([]);
  },
});

export { expect };
export { allowErrors } from './guard';
