import { DestroyRef, inject, Injectable } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { Router } from '@angular/router';
import {
  BehaviorSubject,
  combineLatest,
  debounceTime,
  distinctUntilChanged,
  filter,
  map,
  of,
  startWith,
  Subscription,
  switchMap,
  take,
} from 'rxjs';

import { FlowManager } from '#core/flows/flow-manager';
import { Loader } from '#core/records/loader';
import { TransactionDesk } from '#core/records/transaction-desk';

/** How long the result of a request has the screen to itself. */
const READING_TIME_MS = 3000;

/**
 * The time in which nothing opens from outside: while a transaction runs, or whatever else this is told to wait for, and
 * until its result has been shown.
 */
@Injectable({ providedIn: 'root' })
export class LinkPause extends Loader {
  private readonly flowManager = inject(FlowManager, { optional: true });
  private readonly router = inject(Router);
  private readonly paused = new BehaviorSubject(false);

  /** Emits once: at once, or when the pause is over. */
  readonly over$ = this.paused.pipe(
    filter((isOn) => !isOn),
    take(1),
  );

  constructor() {
    super();
    const resultShown$ = this.router.events.pipe(
      startWith(undefined),
      debounceTime(READING_TIME_MS),
      filter(() => !this.router.currentNavigation()),
      take(1),
      map(() => false),
    );
    combineLatest([inject(TransactionDesk).isRunning$, this.isLoading$])
      .pipe(
        map((running) => running.includes(true)),
        distinctUntilChanged(),
        switchMap((isRunning) => (isRunning || !this.isOn ? of(isRunning) : resultShown$)),
        takeUntilDestroyed(),
      )
      .subscribe((isOn) => this.paused.next(isOn));
  }

  get isOn(): boolean {
    return this.paused.value;
  }

  /** Before the login links wait anyway, and open as soon as the dashboard is there. */
  override waitFor(work: Subscription): void {
    const isPrivate = this.flowManager?.getCurrentFlow()?.module.startsWith('private');
    if (isPrivate && !work.closed) super.waitFor(work);
  }
}

/** For a component that links must not open over, until it goes or the subscription is ended. */
export function holdLinks(): Subscription {
  const hold = new Subscription();
  inject(LinkPause).waitFor(hold);
  inject(DestroyRef).onDestroy(() => hold.unsubscribe());
  return hold;
}
