import { inject, Injectable } from '@angular/core';
import { EmptyError, Observable, Subscription } from 'rxjs';

import type { Loader } from './loader';
import type { FacadeStore } from './response-store';
import { TransactionDesk } from './transaction-desk';
import { isUnsettled } from './transaction-failure';

/** Runs what must happen once: a double tap starts nothing, and what has begun runs to its end. */
@Injectable({ providedIn: 'root' })
export class TransactionRunner {
  private readonly desk = inject(TransactionDesk);
  private readonly underWay = new Set<unknown>();

  isRunning(key: unknown): boolean {
    return this.underWay.has(key);
  }

  /** A second call finds `key` taken, and ends without a value. So does a call whose session ends. */
  once<T>(
    key: unknown,
    steps: () => Promise<T>,
    { loader, store }: { loader?: Loader; store?: Pick<FacadeStore<unknown>, 'clearError' | 'setError'> } = {},
  ): Observable<T> {
    return new Observable<T>((caller) => {
      if (this.underWay.has(key)) return caller.complete();
      this.underWay.add(key);
      const running = new Subscription(this.desk.begin());
      running.add(() => this.underWay.delete(key));
      store?.clearError();
      loader?.waitFor(running);
      // Cleans up before the caller is notified, because the caller may start the next transaction at once.
      steps()
        .finally(() => running.unsubscribe())
        .then(
          (result) => {
            caller.next(result);
            caller.complete();
          },
          (failure: unknown) => {
            if (failure instanceof EmptyError) return caller.complete();
            store?.setError(failure);
            if (caller.closed && isUnsettled(failure)) this.desk.host?.tellUnsettled();
            caller.error(failure);
          },
        );
    });
  }
}
