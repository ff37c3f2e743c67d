import { setTimeout as wait } from 'node:timers/promises';

import { type NextFunction, type Request, type Response, Router } from 'express';

import { lastCode } from './codes.ts';
import { NO_ANSWER } from './errors.ts';
import { decryptFields } from './field-encryption.ts';
import { settings } from './settings.ts';
import { remembered, resetBank } from './state.ts';

/** Trouble that waits for the next matching requests. */
export interface Fault {
  method?: string;
  path: string;
  times?: number;
  delayMs?: number;
  status?: number;
  body?: unknown;
  drop?: boolean;
  /** The bank does its work first and then fails to say so. */
  after?: boolean;
  /** The failure comes at once and the bank gets the request so much later, as after a gateway's time-out. */
  lateMs?: number;
}

interface LogEntry {
  method: string;
  path: string;
  query: unknown;
  headers: unknown;
  body: unknown;
  status: number | null;
}

const log = remembered(() => [] as LogEntry[]);
const faults = remembered(() => ({ waiting: [] as Fault[] }));

/** Calls with which a test reads and steers the bank. */
export const controlRoutes = Router()
  .post('/reset', (_request, response) => {
    resetBank();
    response.json({});
  })
  .get('/log', (_request, response) => void response.json(log()))
  .get('/code', (_request, response) => void response.json(lastCode()))
  .put('/settings', (request, response) => {
    response.json(Object.assign(settings(), request.body));
  })
  .post('/faults', (request, response) => {
    faults().waiting = (request.body as Fault[]).map((fault) => ({ times: 1, ...fault }));
    response.json({});
  });

export function keepLog(request: Request, response: Response, next: NextFunction): void {
  const { method, path, query, headers } = request;
  const entry: LogEntry = { method, path, query, headers, body: decryptFields(request.body ?? null), status: null };
  log().push(entry);
  response.on('finish', () => (entry.status = response.statusCode));
  next();
}

const matches = (fault: Fault, request: Request) =>
  (fault.times ?? 0) > 0 &&
  (!fault.method || fault.method === request.method) &&
  (fault.path === request.path || (fault.path.endsWith('*') && request.path.startsWith(fault.path.slice(0, -1))));

export async function makeTrouble(request: Request, response: Response, next: NextFunction): Promise<void> {
  const fault = faults().waiting.find((waiting) => matches(waiting, request));
  if (!fault) return next();
  fault.times = (fault.times ?? 1) - 1;
  if (fault.delayMs) await wait(fault.delayMs);
  const { json, send } = response;
  const fail = () => {
    if (fault.drop) return void request.socket.destroy();
    Object.assign(response, { json, send });
    response.status(fault.status ?? 500);
    response.json(fault.body ?? { code: 'mwexception', message: NO_ANSWER });
  };
  if (!fault.drop && !fault.status) return next();
  if (fault.lateMs !== undefined) {
    fail();
    await wait(fault.lateMs);
    // Nobody listens any more.
    response.json = response.send = response.setHeader = () => response;
    return next();
  }
  if (!fault.after) return fail();
  // The work is done as usual, only its answer is replaced.
  response.json = () => (fail(), response);
  response.send = () => (fail(), response);
  next();
}
