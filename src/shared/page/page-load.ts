import { computed, DestroyRef, ErrorHandler, inject, type Signal, signal, untracked } from '@angular/core';
import { defer, type Observable, Subscription } from 'rxjs';

import { isForErrorHandler } from './failures';

/** Something that a page or a sheet has to fetch. `app-page` and `app-loading` show its waiting and its failure. */
export interface PageLoad<T = unknown> {
  /** Absent while it loads and after a failure, so that nothing outdated stays on the page. */
  readonly value: Signal<T | undefined>;
  readonly isLoading: Signal<boolean>;
  readonly failed: Signal<boolean>;
  readonly failure: Signal<unknown>;
  /** Loads anew, with the skeleton. A request that is still under way is dropped. */
  retry(): void;
  /** Loads anew and keeps the value in sight meanwhile. */
  refresh(): void;
}

interface Progress<T> {
  readonly status: 'idle' | 'loading' | 'done' | 'failed';
  readonly value?: T;
  readonly failure?: unknown;
}

/**
 * Starts a request for as long as the component lives; with `isLazy`, at the first `retry()`. The page shows an error
 * itself, so there is no notice. Join several requests with `forkJoin`.
 */
export function pageLoad<T>(request: () => Observable<T>, { isLazy = false } = {}): PageLoad<T> {
  const errorHandler = inject(ErrorHandler);
  const progress = signal<Progress<T>>({ status: 'idle' });
  let running = Subscription.EMPTY;
  inject(DestroyRef).onDestroy(() => running.unsubscribe());

  const load = (keepsValue: boolean) =>
    untracked(() => {
      running.unsubscribe();
      if (!keepsValue || progress().status !== 'done') progress.set({ status: 'loading' });
      running = defer(request).subscribe({
        next: (value) => progress.set({ status: 'done', value }),
        error: (failure: unknown) => {
          progress.set({ status: 'failed', failure });
          if (isForErrorHandler(failure)) errorHandler.handleError(failure);
        },
        complete: () => progress.update((now) => ({ ...now, status: 'done' })),
      });
    });

  if (!isLazy) load(false);
  return {
    value: computed(() => progress().value),
    isLoading: computed(() => progress().status === 'loading'),
    failed: computed(() => progress().status === 'failed'),
    failure: computed(() => progress().failure),
    retry: () => load(false),
    refresh: () => load(true),
  };
}
