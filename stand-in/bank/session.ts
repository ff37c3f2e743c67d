import { randomUUID } from 'node:crypto';

import type { NextFunction, Request, Response } from 'express';

import type { Person } from '../data/people.ts';
import { BankError } from './errors.ts';
import { remembered } from './state.ts';

/** What a login may do: `open` still owes its code, `fast` came in with a card and its PIN. */
export type Level = 'open' | 'full' | 'fast';

export interface Login {
  access: string;
  refresh: string;
  person: Person;
  level: Level;
  /** The level that the right code opens. */
  wanted: Exclude<Level, 'open'>;
  void: boolean;
  /** When a login code was last accepted. */
  codeTakenAt?: number;
}

export interface Session {
  id: string;
  csrf: Set<string>;
  /** What a sign-up, a recovery or an identity check has found out so far. */
  journey: Journey;
  /** Who said last who they are, with an id or a login. */
  lastId?: string;
}

/** A new reference starts from nothing. */
export interface Journey extends Record<string, unknown> {
  enrollmentReference?: string;
  /** Whose id was given, if this person is known. */
  person?: Person;
  /** Whether a card of this person was shown, with its PIN. */
  hasCard?: boolean;
  /** What the last right code was for. */
  proven?: string;
}

declare module 'express-serve-static-core' {
  interface Request {
    session: Session;
    login?: Login;
  }
}

const sessions = remembered(() => new Map<string, Session>());
export const logins = remembered(() => [] as Login[]);

const COOKIE = 'orla_session';

export function openSession(request: Request, response: Response, next: NextFunction): void {
  const id = new RegExp(`${COOKIE}=([\\w-]+)`).exec(request.headers.cookie ?? '')?.[1];
  let session = id ? sessions().get(id) : undefined;
  if (!session) {
    session = { id: randomUUID(), csrf: new Set(), journey: {} };
    sessions().set(session.id, session);
    // At a cold start the labels are fetched beside the application info, whose session they must not replace.
    if (request.path !== '/public/v1/labels')
      response.setHeader('set-cookie', `${COOKIE}=${session.id}; Path=/; HttpOnly; SameSite=Lax`);
  }
  request.session = session;
  next();
}

export function issueCsrf(session: Session): string {
  const token = randomUUID();
  session.csrf.add(token);
  return token;
}

const isFormRefresh = (request: Request) =>
  request.path === '/public/v1/oauth/token' && request.is('application/x-www-form-urlencoded');

export function checkCsrf(request: Request, _response: Response, next: NextFunction): void {
  const changes = ['POST', 'PUT', 'PATCH', 'DELETE'].includes(request.method) && !isFormRefresh(request);
  const { csrf } = request.session;
  if (changes && csrf.size > 0 && !csrf.has(String(request.headers['x-csrf-token']))) {
    throw new BankError(403, 'csrf', 'The request does not carry a valid token.');
  }
  next();
}

export function startLogin(person: Person, level: Level, wanted: Login['wanted']): Login {
  const login = { access: randomUUID(), refresh: randomUUID(), person, level, wanted, void: false };
  logins().push(login);
  return login;
}

/** Resources under /auth that belong to somebody who cannot log in yet. */
const JOURNEYS =
  /^\/auth\/v\d\/(register|resetPassword|forgotId|users\/|online_account_opening|customer|createUser|createIvr|login\/mfa)/;

export function checkLogin(request: Request, _response: Response, next: NextFunction): void {
  const bearer = /^Bearer (.+)$/.exec(request.headers.authorization ?? '')?.[1];
  const login = logins().find((known) => known.access === bearer && !known.void);
  if (request.path.startsWith('/public')) {
    request.login = login;
    return next();
  }
  if (!login && !(JOURNEYS.test(request.path) && !bearer && Object.keys(request.session.journey).length > 0)) {
    throw new BankError(401, 'UNAUTHORIZED', 'The login has ended.');
  }
  if (request.path.startsWith('/private') && login?.level === 'open') {
    throw new BankError(403, 'CODE_OUTSTANDING', 'The login code has not been given yet.');
  }
  if (request.path.startsWith('/private') && login?.person.dormant && request.path !== '/private/v1/users') {
    throw new BankError(403, 'DORMANT', 'This account has to be activated first.');
  }
  request.login = login;
  next();
}

/** The customer who asks. Only for resources that need a login. */
export function customer(request: Request): Person {
  if (!request.login) throw new BankError(401, 'UNAUTHORIZED', 'The login has ended.');
  return request.login.person;
}

/** The customer who asks, unless they came in with a card and its PIN. */
export function fullyLoggedIn(request: Request): Person {
  if (request.login?.level === 'fast') {
    throw new BankError(403, 'FULL_LOGIN', [
      'Log in with your password to do this.',
      'سجّل الدخول بكلمة المرور لإتمام ذلك.',
    ]);
  }
  return customer(request);
}
