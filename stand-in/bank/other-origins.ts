import type { NextFunction, Request, Response } from 'express';

const ASKED = 'Authorization, Content-Type, Accept-Language, If-None-Match, x-csrf-token, x-mfa-token, ';
const ANSWERED = 'x-csrf-token, x-mfa-token, etag, link, x-total-count';

/** Lets a page of another origin ask the bank: an app whose tester has typed this address, or one on a phone. */
export function answerOtherOrigins(request: Request, response: Response, next: NextFunction): void {
  const { host, origin } = request.headers;
  if (!origin || origin === `${request.protocol}://${host}`) return next();
  response.set({
    'access-control-allow-credentials': 'true',
    'access-control-allow-origin': origin,
    'access-control-expose-headers': ANSWERED,
    vary: 'Origin',
  });
  if (request.method !== 'OPTIONS') return next();
  response.set({
    'access-control-allow-headers': `${ASKED}X-CLIENT-PLUBLIC-KEY, X-HTTP-Method-Override`,
    'access-control-allow-methods': 'GET, POST, PUT, PATCH, DELETE, HEAD',
  });
  response.status(204).end();
}
