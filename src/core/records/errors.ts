import { Observable, throwError as failWith } from 'rxjs';

/** An error of the app's own engines: a kind that code can tell apart and a message for the log. */
export class KindError extends Error {
  /** `source` names the engine that raised it, such as "KERN/flows". */
  constructor(
    readonly kind: string,
    message: string,
    source?: string,
    options?: ErrorOptions,
  ) {
    super(message, options);
    this.name = source ? `${source} ${kind}` : kind;
  }
}

/** Makes an error value to throw or to fail a stream with. */
export function createError(kind: string, message: string, source?: string): KindError {
  return new KindError(kind, message, source);
}

/** For `catchError`: the stream fails again, with an error of this kind and the first failure as its cause. */
export function throwError(kind: string): (failure: unknown) => Observable<never> {
  return (failure) => failWith(() => new KindError(kind, messageOf(failure), undefined, { cause: failure }));
}

/** Device plug-ins fail with texts and plain objects as well as with errors. */
function messageOf(failure: unknown): string {
  const { message } = Object(failure) as { message?: unknown };
  return typeof message === 'string' ? message : typeof failure === 'string' ? failure : 'Unknown failure';
}
