/*
 * Builds the bank as an Express app and starts it on a port. A request under `/api` runs through a
 * fixed chain of parsing, decryption, session and login checks before it reaches the routes of the
 * areas, and errors on the way end in `sendError`. If the folder of the built app exists, the same
 * origin serves it too.
 */
import { existsSync } from 'node:fs';
import type { AddressInfo } from 'node:net';
import { resolve as absolute } from 'node:path';

import compression from 'compression';
import express, { type NextFunction, type Request, type Response } from 'express';

import { areas } from './areas/index.ts';
import { serveAreas } from './bank/area.ts';
import { controlRoutes, keepLog, makeTrouble } from './bank/control.ts';
import { BankError, NO_ANSWER } from './bank/errors.ts';
import { decryptFields } from './bank/field-encryption.ts';
import { answerInTheirLanguage } from './bank/language.ts';
import { answerOtherOrigins } from './bank/other-origins.ts';
import { joinRoutes } from './bank/route-order.ts';
import { checkCsrf, checkLogin, openSession } from './bank/session.ts';

/**
 * Express knows an error handler by its four parameters, so `_next` has to stay although nothing
 * calls it.
 */
function sendError(error: unknown, request: Request, response: Response, _next: NextFunction): void {
  if (error instanceof BankError) return void response.status(error.status).json(error.bodyFor(request));
  // An unexpected error is logged here in full, while the client gets only the general answer.
  console.error(error);
  response.status(500).json(new BankError(500, 'mwexception', NO_ANSWER).bodyFor(request));
}

interface BankOptions {
  /** A folder with the built app, served beside the bank. */
  appFolder?: string;
  /** Open to the network? Then nobody may steer the bank from outside. */
  host?: string;
}

export function createBank({ appFolder, host }: BankOptions = {}): express.Express {
  const bank = express().disable('x-powered-by').set('etag', false);
  const parse = [express.json({ limit: '20mb' }), express.urlencoded({ extended: false })];
  // An empty host counts as none, just as in `serve`. These routes sit outside `/api`, so they
  // need `parse` of their own.
  if (!host) bank.use('/__bank', parse, controlRoutes);

  const readFields = (request: Request, _response: Response, next: NextFunction) => {
    request.body = decryptFields(request.body);
    next();
  };
  serveAreas(areas);
  const routes = joinRoutes(areas.flatMap((area) => area.routes));
  const api = express.Router();
  // The order matters: `readFields` needs the parsed body, and the routes come last so that a
  // failed check stops the request before them.
  api.use(
    answerOtherOrigins,
    answerInTheirLanguage,
    parse,
    keepLog,
    makeTrouble,
    readFields,
    openSession,
    checkCsrf,
    checkLogin,
    routes,
  );
  // Reached when no route has answered. The mount takes `/api` off the path, so the text reads
  // "GET /private/v1/nothing is not answered here."
  api.use((request) => {
    throw new BankError(501, 'NOT_BUILT', `${request.method} ${request.path} is not answered here.`);
  });
  bank.use('/api', compression(), api, sendError);

  if (appFolder && existsSync(appFolder)) {
    // Without `index: false`, this would answer `/` itself, ahead of the route below.
    bank.use(express.static(appFolder, { index: false }));
    bank.get('/*path', (_request, response) => response.sendFile(absolute(appFolder, 'index.html')));
    bank.get('/', (_request, response) => response.sendFile(absolute(appFolder, 'index.html')));
  }
  return bank;
}

/** Starts the bank and answers the port it took. Without a host, or with an empty one, it listens on this machine only. */
export function serve(port: number, options: BankOptions = {}): Promise<number> {
  const bank = createBank(options);
  return new Promise((resolve, reject) => {
    // A port that is already taken arrives here as `error` and rejects the promise.
    const server = bank.listen(port, options.host || '127.0.0.1', (error?: Error) => {
      if (error) return reject(error);
      // With port 0 the system picks a free one, so the number is read from the server and not
      // from the argument.
      resolve((server.address() as AddressInfo).port);
    });
  });
}
