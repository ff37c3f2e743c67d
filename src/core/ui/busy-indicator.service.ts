import { Injectable, OnDestroy } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import {
  BehaviorSubject,
  distinctUntilChanged,
  finalize,
  merge,
  NEVER,
  Observable,
  Subject,
  take,
  takeUntil,
} from 'rxjs';

/** A forgotten key must not block a screen for ever. */
const LONGEST_WAIT_MS = 120_000;

/** What a store of an API call offers to wait for. */
interface AwaitedStore {
  readonly valueNotNull$: Observable<unknown>;
  readonly errorNotNull$: Observable<unknown>;
}

/**
 * The work that one screen waits for, as a list of busy keys: texts of the screen's own, or the stream it waits on.
 * Each screen provides its own instance and hands it to its page container.
 */
@Injectable()
export class BusyIndicatorService implements OnDestroy {
  private readonly busy$ = new BehaviorSubject(false);
  private readonly end$ = new Subject<void>();
  private readonly loaders = new Set<Observable<boolean>>();
  private keys: { readonly key: unknown; readonly timer: ReturnType<typeof setTimeout> }[] = [];
  private isDestroyed = false;

  /** Whether anything is under way: the current state first, then every change. */
  readonly isBusy$ = this.busy$.pipe(distinctUntilChanged());
  /** The same, for templates. */
  readonly isBusy = toSignal(this.isBusy$, { requireSync: true });

  /** Marks a key busy; a key added twice must be removed twice. */
  addBusyIndicator(key: unknown): void {
    if (this.isDestroyed) return;
    this.keys.push({ key, timer: setTimeout(() => this.removeBusyIndicator(key), LONGEST_WAIT_MS) });
    this.busy$.next(true);
  }

  removeBusyIndicator(key: unknown): void {
    const index = this.keys.findIndex((busy) => busy.key === key);
    if (index < 0) return;
    const [{ timer }] = this.keys.splice(index, 1);
    clearTimeout(timer);
    this.busy$.next(this.keys.length > 0);
  }

  /** Busy until the stream gives a value or fails. */
  waitForObservableHasValue(value$: Observable<unknown>): void {
    this.waitForObservableHasValueOrError(value$, NEVER);
  }

  /** Busy until one of the streams gives a value or fails. */
  waitForObservableHasValueOrError(value$: Observable<unknown>, error$: Observable<unknown>): void {
    const done = () => this.removeBusyIndicator(value$);
    this.addBusyIndicator(value$);
    merge(value$, error$).pipe(take(1), takeUntil(this.end$)).subscribe({ next: done, error: done });
  }

  /** Busy until the store holds a value or an error. */
  waitForKernGetResponseSecure(store: AwaitedStore): void {
    this.waitForObservableHasValueOrError(store.valueNotNull$, store.errorNotNull$);
  }

  /** Busy while the loader says so, until the screen or `end$` ends it. */
  listenLoader(isLoading$: Observable<boolean>, end$: Observable<unknown> = NEVER): void {
    if (this.isDestroyed || this.loaders.has(isLoading$)) return;
    const stop = () => {
      this.loaders.delete(isLoading$);
      this.removeBusyIndicator(isLoading$);
    };
    this.loaders.add(isLoading$);
    isLoading$.pipe(distinctUntilChanged(), takeUntil(merge(this.end$, end$)), finalize(stop)).subscribe({
      next: (isLoading) => (isLoading ? this.addBusyIndicator(isLoading$) : this.removeBusyIndicator(isLoading$)),
      error: () => undefined, // the loader's owner reports the error
    });
  }

  listenLoaders(loaders: readonly Observable<boolean>[], end$?: Observable<unknown>): void {
    for (const isLoading$ of loaders) this.listenLoader(isLoading$, end$);
  }

  ngOnDestroy(): void {
    for (const { timer } of this.keys) clearTimeout(timer);
    this.keys = [];
    this.isDestroyed = true;
    this.end$.next();
  }
}
