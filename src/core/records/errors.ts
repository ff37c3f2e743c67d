import { Observable, throwError as failWith } from 'rxjs';

/** An error of the app's own engines: a kind that code can tell apart and a message for the log. */
export class KindError extends Error {
  /** `source` names the engine that raised it, such as "KERN/flows". */
  constructor(
    readonly kind: string,
    message: string,
    source?: string,
  ) {
    super(message);
    this.name = source ? `${source} ${kind}` : kind;
  }
}

/** Makes an error value to throw or to fail a stream with. */
export function createError(kind: string, message: string, source?: string): KindError {
  return new KindError(kind, message, source);
}

/** For `catchError`: the stream fails again, with an error of this kind. */
export function throwError(kind: string): (error: unknown) => Observable<never> {
  return (error) => failWith(() => createError(kind, error instanceof Error ? error.message : String(error)));
}
