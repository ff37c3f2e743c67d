import { inject, Injectable } from '@angular/core';
import { catchError, concatMap, defer, EMPTY, finalize, map, Observable, of, tap, throwError } from 'rxjs';

import type { Loader } from './loader';
import { type Attempt, LostAnswers, type Operation, type TransactionRecord } from './lost-answer';
import { type MfaCheckResult, MfaService } from './mfa.service';
import type { FacadeStore, ResponseStore } from './response-store';
import { State } from './state';

/** A two-phase call of a facade: the operations of one resource, what to send and where to keep the record. */
export interface TwoPhaseCall<R> extends Attempt<R> {
  post: Operation<R>;
  patch: Operation<R>;
  store: FacadeStore<R>;
  loader: Loader;
}

/** Runs what moves money or changes a contract: create it, ask for the second factor, confirm it. */
@Injectable({ providedIn: 'root' })
export class TransactionalUtil {
  private readonly mfaService = inject(MfaService);
  private readonly lostAnswers = inject(LostAnswers);
  private readonly underWay = new WeakSet<object>();

  /**
   * What facades call. A failure is kept in the store as well, and the loader is busy meanwhile.
   * A second call into the same store ends at once, without a result, while the first is under way.
   * Once subscribed, the call runs to its end, even if the screen has gone.
   */
  run<R extends TransactionRecord>(call: TwoPhaseCall<R>): Observable<MfaCheckResult> {
    const { body, loader, patch, post, store } = call;
    return new Observable<MfaCheckResult>((caller) => {
      if (!this.underWay.has(store)) store.clearError();
      const create = defer(() => post({ body }));
      const running = this.doGenericPostCall(create, store, patch, undefined, call).subscribe({
        next: (check) => caller.next(check),
        error: (failure) => {
          store.setError(failure);
          caller.error(failure);
        },
        complete: () => caller.complete(),
      });
      loader.waitFor(running);
    });
  }

  /** The bare steps. Without `attempt` a confirmation that got no answer simply counts as failed. */
  doGenericPostCall<R extends TransactionRecord>(
    create: Observable<R>,
    store: ResponseStore<R>,
    patch: Operation<R>,
    loader?: Loader,
    attempt?: Attempt<R>,
  ): Observable<MfaCheckResult> {
    const setBusy = (isBusy: boolean) => loader?.isLoading$.next(isBusy);
    const keep = (record: R) => {
      store.set(record);
      setBusy(false);
    };
    const confirm = (record: R) => {
      setBusy(true);
      record.state = State.SUCCESS;
      const id = record.id as string;
      return patch({ params: { id }, body: record }).pipe(
        catchError((failure) => (attempt ? this.lostAnswers.recover(failure, id, attempt) : throwError(() => failure))),
        tap(keep),
      );
    };
    const createAndConfirm$ = create.pipe(
      tap(keep),
      concatMap((record) => this.mfaService.checkMfa(record).pipe(map((check) => ({ check, record })))),
      concatMap(({ check, record }) => (check.isSuccessMfa ? confirm(record).pipe(map(() => check)) : of(check))),
    );
    const findDone$ = defer(() => {
      setBusy(true);
      return attempt ? this.lostAnswers.findDone(attempt) : of(undefined);
    });
    const steps$ = findDone$.pipe(
      concatMap((done) => {
        if (!done) return createAndConfirm$;
        keep(done);
        return of({ hasMfa: false, isSuccessMfa: true });
      }),
      tap({ error: () => setBusy(false) }),
    );
    return this.oneAtATime(store, steps$);
  }

  /** A double tap must not send anything twice. */
  private oneAtATime<T>(store: object, steps$: Observable<T>): Observable<T> {
    return defer(() => {
      if (this.underWay.has(store)) return EMPTY;
      this.underWay.add(store);
      let isOver = false;
      // Before the caller hears of the result: it may start the next transaction right there.
      const end = () => {
        if (!isOver) this.underWay.delete(store);
        isOver = true;
      };
      return steps$.pipe(tap({ next: end, error: end }), finalize(end));
    });
  }
}
