import { inject, Injectable } from '@angular/core';
import { TranslateService } from '@ngx-translate/core';
import {
  catchError,
  defer,
  EMPTY,
  EmptyError,
  firstValueFrom,
  type MonoTypeOperatorFunction,
  type Observable,
  take,
  throwIfEmpty,
  timeout,
  toArray,
} from 'rxjs';

import { hashOf } from '../http/request-values';
import { ToldFailure } from '../http/response';
import { LostAnswers, READ_PATIENCE_MS, REFUSED_MS } from './lost-answer';
import { endsSession, UnsettledTransaction, wasRefused } from './transaction-failure';
import { TransactionRunner } from './transaction-runner';
import { PATCH_PATIENCE_MS } from './transaction-state';

/**
 * For a request without a second phase that the bank takes only once, such as a deletion or an activation: its response
 * may have been lost, and the bank refuses the next one. After any failure `find` asks the bank whether the work is
 * done. If it emits, that is the result. If it ends without a value, or fails, the failure stands.
 */
export const acceptIfDone = <T>(find: () => Observable<T>): MonoTypeOperatorFunction<T> =>
  catchError((failure: unknown) =>
    defer(find).pipe(
      timeout(READ_PATIENCE_MS),
      catchError(() => EMPTY),
      take(1),
      throwIfEmpty(() => failure),
    ),
  );

/** A request without a second phase that would be carried out again each time it is sent. */
export interface SingleRequest<T> {
  /** A name for requests like this one. */
  kind: string;
  /** What it is about, such as the number of an application. The device remembers only a hash of it. */
  subject: string;
  send: () => Observable<T>;
  /** How many results like its own the bank has now, where they can't be told apart in another way. */
  before?: number;
  /**
   * Asks the bank for the result of an earlier one. It ends without a value if there is none. It gets the `before` of the
   * first try, also after a restart of the app.
   */
  find: (before: number) => Observable<T>;
}

/** Sends what the bank would carry out twice, such as an order, so that it happens once. */
@Injectable({ providedIn: 'root' })
export class SingleRequests {
  private readonly lostAnswers = inject(LostAnswers);
  private readonly runner = inject(TransactionRunner);
  private readonly translate = inject(TranslateService, { optional: true });

  /**
   * Once subscribed, it runs to its end. When the response is lost and the bank knows nothing of the request yet, it
   * fails with an `UnsettledTransaction`. Called again, it asks the bank first, also after a restart of the app.
   */
  send<T>({ before = 0, find, kind, send, subject }: SingleRequest<T>): Observable<T> {
    const id = hashOf(subject);

    return this.runner.once(`${kind}/${id}`, async () => {
      const unsettled = this.lostAnswers.to(kind);
      // What is found long after a refusal has come in another way.
      const firstTry = (await unsettled.entries()).find(
        (entry) => entry.id === id && !(entry.refused && Date.now() - entry.time > REFUSED_MS),
      );
      const isSecondTry = !!firstTry;
      /** One result or none. It fails while the bank can't say. */
      const look = () => {
        const found$ = defer(() => find(firstTry?.before ?? before));
        return firstValueFrom(found$.pipe(take(1), toArray(), timeout(READ_PATIENCE_MS)));
      };
      const earlier = isSecondTry
        ? await look().catch((failure: unknown) => {
            if (endsSession(failure)) throw failure;
            throw firstTry.refused
              ? new ToldFailure(this.translate?.instant('common.page.no_response'))
              : this.unsettled();
          })
        : [];
      // Before it is sent: the app may be closed while the response is on its way.
      await unsettled.add(id, firstTry?.before ?? before);
      const [result] = earlier.length
        ? earlier
        : await this.answerTo(send).catch(async (failure: unknown) => {
            if (failure instanceof EmptyError) throw failure;
            const isRefused = wasRefused(failure);
            // An earlier one may have arrived, and be the very reason why this one is refused.
            const late = endsSession(failure) && !isSecondTry ? [] : await look().catch(() => undefined);
            if (late?.length) return late;
            if (!isRefused || !late) throw this.unsettled();
            // The bank may still be at work on the first one of a repeated request, so the next try looks first, too.
            await (endsSession(failure) ? unsettled.forget(id) : unsettled.setRefused(id, true));
            throw failure;
          });
      await unsettled.forget(id);
      return result;
    });
  }

  private async answerTo<T>(send: () => Observable<T>): Promise<T[]> {
    return [await firstValueFrom(defer(send).pipe(timeout(PATCH_PATIENCE_MS)))];
  }

  private unsettled(): UnsettledTransaction {
    return new UnsettledTransaction(this.translate?.instant('common.error_message.unsettled_transaction'));
  }
}
