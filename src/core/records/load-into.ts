import { catchError, EMPTY, merge, Observable, switchMap, take, throwError } from 'rxjs';

import type { Loader } from './loader';
import type { FacadeStore, SecureResponse } from './response-store';

/**
 * Reads an answer into a store. A newer question drops the one under way.
 * A failure stays in the store and goes on to the app's error handler, which tells the customer.
 */
export function loadInto<T>(store: FacadeStore<T>, answer$: Observable<T>, loader: Loader): void {
  // Without an error callback the failure counts as unhandled, and that is how it gets to the handler.
  askInto(store, answer$, loader).subscribe();
}

/**
 * The same for a caller that goes on with the answer, and who gets the failure instead of the error handler.
 * Nothing is asked before the stream is subscribed; once asked, the answer is stored even if the caller has left.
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

/** The value that a load brings, for whoever has just started it. It fails like the load, which nobody has told of yet. */
export const answered = <T>({ valueNotNull$, errorNotNull$ }: SecureResponse<T>): Observable<NonNullable<T>> =>
  merge(valueNotNull$, errorNotNull$.pipe(switchMap((error) => throwError(() => error)))).pipe(take(1));

/** The same for `loadInto`: it ends without a value after a failure, which the app's error handler has told by then. */
export const loaded = <T>(store: SecureResponse<T>): Observable<NonNullable<T>> =>
  answered(store).pipe(catchError(() => EMPTY));
