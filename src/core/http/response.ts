import type { Request } from './request';
import { isMap } from './request-values';

/** The body that the bank sends with a refusal. */
export interface ErrorBody {
  code?: string;
  message?: string;
  reference?: string;
  details?: { code?: string; message?: string; target?: string }[];
}

/** What came back for a request: a successful response, or an error response (`isError`). */
export class Response {
  /** 0 when no response came at all. */
  status = 0;
  statusText = '';
  isError = false;
  /** The parsed body. */
  // eslint-disable-next-line @typescript-eslint/no-explicit-any -- whatever was sent; the records check it
  json?: any;
  /** The body of a request that asked for text. */
  text?: string;
  /** The body of a request that asked for a file. */
  bytes?: Blob;
  raw?: unknown;
  xml?: unknown;
  /** One value for each name; the names are in lower case. */
  headers: Record<string, string> = {};

  constructor(readonly request: Request) {}

  clone(): Response {
    const { status, statusText, isError, text, bytes } = this;
    return Object.assign(new Response(this.request.clone()), {
      ...{ status, statusText, isError, text, bytes },
      raw: copyOf(this.raw),
      json: copyOf(this.json),
      xml: copyOf(this.xml),
      headers: { ...this.headers },
    });
  }
}

/** A failure that the app finds itself. Whoever shows what the bank says about a refusal can show this, too. */
export class ToldFailure extends Error {
  readonly json: ErrorBody = { code: 'exception', message: this.message };
}

/** The bank has answered, but without something that a page needs. It counts as a load that has failed. */
export class IncompleteAnswer extends Error {
  readonly status = 200;
  /** Without a page that shows it, the error handler tells that something went wrong. */
  readonly json: ErrorBody = {};
}

/** The options of a required choice. Without any, nobody could go on: the load that asked for them fails. */
export function toChooseFrom<Options extends readonly unknown[]>(options: Options): Options {
  if (options.length === 0) throw new IncompleteAnswer('The bank offers nothing to choose from.');
  return options;
}

/** What the bank says about a failure; empty for a failure without a body. */
export function errorBody(failure: unknown): ErrorBody {
  const { json } = Object(failure) as { json?: unknown };
  return isMap(json) ? json : {};
}

/** The failure of a request without an answer: the line broke, or the bank was silent for too long. */
export function noAnswer(request: Request): Response {
  // A plain map: the browser's own event loses this member in a copy and refuses a new value for it.
  return Object.assign(new Response(request), { isError: true, json: { defaultPrevented: false } });
}

/** The response of a gateway, not of the bank. */
const REQUEST_TIMEOUT = 408;

/** Whether the bank has processed the request and rejected it; otherwise the same request may be retried. */
export function isRefusal(failure: unknown): boolean {
  const { status = 0 } = Object(failure) as { status?: number };
  return status >= 400 && status < 500 && status !== REQUEST_TIMEOUT;
}

function copyOf(value: unknown): unknown {
  if (Array.isArray(value)) return [...value];
  return isMap(value) ? { ...value } : value;
}
