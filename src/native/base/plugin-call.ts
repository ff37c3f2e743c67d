import { catchError, Observable, tap, throwError } from 'rxjs';

import { asFeatureError } from './feature-result';
import { log, logError, LogLine } from './log';

/** Calls a plugin function. The plugin answers through one of the callbacks or with a promise. */
export type PluginCall<Plugin, Answer> = (
  plugin: Plugin,
  done: (answer: Answer) => void,
  failed: (error: unknown) => void,
) => void | PromiseLike<Answer>;

/** What an operation writes to the console. */
export interface CallLines<Answer> {
  /** Written before the support check, so also when the plugin is missing. */
  requested?: LogLine;
  started?: LogLine;
  succeeded?: LogLine | ((answer: Answer) => LogLine);
  /** Written with the plugin's error beside it. */
  failed?: string;
}

/** The three lines that most operations write. */
export function stepLines(start: string): { started: string; succeeded: string; failed: string } {
  return { started: start, succeeded: `${start} success`, failed: `${start} error` };
}

/** The one answer of a function that ends with two callbacks or returns a promise. Whatever it throws fails the stream. */
export function fromCallbacks<Answer>(
  call: (done: (answer: Answer) => void, failed: (error: unknown) => void) => void | PromiseLike<Answer>,
): Observable<Answer> {
  return new Observable<Answer>((subscriber) => {
    const done = (answer: Answer) => {
      subscriber.next(answer);
      subscriber.complete();
    };
    const failed = (error: unknown) => subscriber.error(error);
    call(done, failed)?.then(done, failed);
  });
}

/** The plugin's one answer, logged. Its failure, also an exception in a callback, becomes a 500 result. */
export function answerOf<Plugin, Answer>(
  plugin: Plugin,
  operation: string,
  call: PluginCall<Plugin, Answer>,
  lines: CallLines<Answer>,
): Observable<Answer> {
  if (lines.started) log(lines.started);
  return fromCallbacks<Answer>((done, failed) => call(plugin, done, failed)).pipe(
    tap((answer) => {
      const line = typeof lines.succeeded === 'function' ? lines.succeeded(answer) : lines.succeeded;
      if (line) log(line);
    }),
    catchError((error: unknown) => {
      if (lines.failed) logError([lines.failed, error]);
      return throwError(() => asFeatureError(operation, error));
    }),
  );
}
