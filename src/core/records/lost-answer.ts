import { inject, Injectable } from '@angular/core';
import { TranslateService } from '@ngx-translate/core';
import { catchError, map, type Observable, of, throwError } from 'rxjs';

import type { ApiCallOptions } from '../http/json-request';
import { isRefusal, ToldFailure } from '../http/response';
import type { RecordBase } from './record-base';
import { State } from './state';

/** A record made by `transaction({...})`. */
export type TransactionRecord = RecordBase & { id?: string; state?: string };
export type Operation<R> = (options: ApiCallOptions) => Observable<R>;

/** One attempt at a transaction, as far as it must be known again when its confirmation gets no answer. */
export interface Attempt<R> {
  /** The store that the transaction is kept in. */
  store: object;
  /** What the transaction is created from; it tells another try from another transaction. */
  body: RecordBase;
  /** Reads the transaction by its id. */
  read: Operation<R>;
}

interface Unsettled {
  id: string;
  content: string;
  since: number;
}

/** So long the same content is taken for another try. After that it is meant anew, like next month's rent. */
const TRY_AGAIN_TIME = 30 * 60 * 1000;

/** Nobody knows whether the bank carried the transaction out. Trying again is safe, because that looks first. */
export class UnsettledTransaction extends ToldFailure {}

/** Keeps a transaction from being carried out twice because the answer to its confirmation got lost. */
@Injectable({ providedIn: 'root' })
export class LostAnswers {
  private readonly translate = inject(TranslateService, { optional: true });
  private readonly unsettled = new WeakMap<object, Unsettled>();

  /** For a failed confirmation: the record if the bank confirmed it all the same, else the failure. */
  recover<R extends TransactionRecord>(failure: unknown, id: string, attempt: Attempt<R>): Observable<R> {
    if (isRefusal(failure)) return throwError(() => failure);
    this.unsettled.set(attempt.store, { id, content: contentOf(attempt.body), since: Date.now() });
    return this.lookUp(id, attempt).pipe(
      map((record) => {
        if (!record) throw failure;
        return record;
      }),
    );
  }

  /** Before a transaction is created: the finished record if an earlier try has gone through after all. */
  findDone<R extends TransactionRecord>(attempt: Attempt<R>): Observable<R | undefined> {
    const earlier = this.unsettled.get(attempt.store);
    const isSame =
      earlier &&
      Date.now() - earlier.since < TRY_AGAIN_TIME &&
      // Some facades send the created record itself again.
      ((attempt.body as TransactionRecord).id === earlier.id || contentOf(attempt.body) === earlier.content);
    return isSame ? this.lookUp(earlier.id, attempt) : of(undefined);
  }

  /** The record if the transaction is done, nothing if it was not carried out. */
  private lookUp<R extends TransactionRecord>(id: string, { read, store }: Attempt<R>): Observable<R | undefined> {
    return read({ params: { id } }).pipe(
      catchError(() => of(undefined)),
      map((record) => {
        if (!record || record.state === State.PENDING) {
          throw new UnsettledTransaction(this.translate?.instant('common.error_message.unsettled_transaction'));
        }
        this.unsettled.delete(store);
        return record.state === State.SUCCESS ? record : undefined;
      }),
    );
  }
}

/** Without encrypted texts: they differ at every try. */
function contentOf(body: RecordBase): string {
  return JSON.stringify(body.json(), (_name, value) =>
    typeof value === 'string' && /^\S{100,}$/.test(value) ? null : value,
  );
}
