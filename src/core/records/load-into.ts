import { catchError, EMPTY, merge, Observable, switchMap, take, throwError } from 'rxjs';

import type { Loader } from './loader';
import type { FacadeStore, SecureResponse } from './response-store';

/**
 * Loads a response into a store. A newer request cancels the one in progress. An error is kept in the store and passed
 * to the app's error handler, which reports it to the customer.
 */
export function loadInto<T>(store: FacadeStore<T>, answer$: Observable<T>, loader: Loader): void {
  // Without an error callback the failure counts as unhandled, and that is how it gets to the handler.
  askInto(store, answer$, loader).subscribe();
}

/**
 * Like `loadInto`, but the caller gets the response, or the error in place of the error handler. The request is sent
 * on subscription; once it is sent, the response is stored even if the caller unsubscribes.
 */
export function askInto<T>(store: FacadeStore<T>, answer$: Observable<T>, loader: Loader): Observable<T> {
  return new Observable<T>((caller) => {
    store.question.unsubscribe();
    store.clear();
    store.question = answer$.subscribe({
      next: (value) => {
        store.set(value);
        caller.next(value);
      },
      error: (error) => {
        store.setError(error);
        caller.error(error);
      },
    });
    store.question.add(() => caller.complete());
    loader.waitFor(store.question);
  });
}

/**
 * Emits the value of a load that has just been started. If the load fails, the stream fails with the same error, which
 * the caller has to report.
 */
export const answered = <T>({ valueNotNull$, errorNotNull$ }: SecureResponse<T>): Observable<NonNullable<T>> =>
  merge(valueNotNull$, errorNotNull$.pipe(switchMap((error) => throwError(() => error)))).pipe(take(1));

/**
 * Like `answered`, for `loadInto`: after an error it completes without a value, because the app's error handler
 * reports that error.
 */
export const loaded = <T>(store: SecureResponse<T>): Observable<NonNullable<T>> =>
  answered(store).pipe(catchError(() => EMPTY));
