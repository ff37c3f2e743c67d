import { randomUUID } from 'node:crypto';

import type { Request } from 'express';

import { inLanguageOf, type Wording } from './language.ts';

export const NO_ANSWER: Wording = [
  "The bank can't respond right now. Please try again later.",
  'تعذّر على البنك الرد الآن. حاول لاحقاً.',
];

interface Detail {
  code: string;
  message: Wording | string;
  target?: string | null;
}

/** The bank's middleware refuses with one code; the details say which rule it was. The app acts upon these others. */
const isActedUpon = (code: string) => code === '641' || code.startsWith('ERROR_');

/** An answer that refuses. A wrong password, PIN or code is a 400: 401 means that the login token is void. */
export class BankError extends Error {
  constructor(
    readonly status: number,
    readonly code: string,
    readonly wording: Wording | string,
    readonly details: Detail[] = [{ code, message: wording }],
  ) {
    super(typeof wording === 'string' ? wording : wording[0]);
  }

  bodyFor(request: Request) {
    const toText = (wording: Wording | string) => inLanguageOf(request, wording);
    return {
      code: this.status !== 400 || isActedUpon(this.code) ? this.code : 'mwexception',
      message: toText(this.wording),
      details: this.details.map(({ code, message, target = null }) => ({ target, code, message: toText(message) })),
      reference: randomUUID().slice(0, 8).toUpperCase(),
      target: null,
      timestamp: new Date().toISOString(),
    };
  }
}

export const refuse = (code: string, message: Wording | string, details?: Detail[]): never => {
  throw new BankError(400, code, message, details);
};
export const notFound = (): never => {
  throw new BankError(404, 'NOT_FOUND', 'There is nothing here.');
};
