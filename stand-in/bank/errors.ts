import { randomUUID } from 'node:crypto';

interface Detail {
  code: string;
  message: string;
  target?: string | null;
}

/** An answer that refuses. A wrong password, PIN or code is a 400: 401 means that the login token is void. */
export class BankError extends Error {
  constructor(
    readonly status: number,
    readonly code: string,
    message: string,
    readonly details: Detail[] = [{ code, message }],
  ) {
    super(message);
  }

  get body() {
    return {
      code: this.code,
      message: this.message,
      details: this.details.map((detail) => ({ target: null, ...detail })),
      reference: randomUUID().slice(0, 8).toUpperCase(),
      target: null,
      timestamp: new Date().toISOString(),
    };
  }
}

export const refuse = (code: string, message: string, details?: Detail[]): never => {
  throw new BankError(400, code, message, details);
};
export const notFound = (): never => {
  throw new BankError(404, 'NOT_FOUND', 'There is nothing here.');
};
