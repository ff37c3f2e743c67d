import { inject, Injectable } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { Router } from '@angular/router';
import { BehaviorSubject, debounceTime, filter, map, of, startWith, switchMap, take } from 'rxjs';

import { TransactionDesk } from '#core/records/transaction-desk';

/** How long the result of a transaction has the screen to itself. */
const READING_TIME_MS = 3000;

/** The time in which nothing opens from outside: from the start of a transaction until its result has been shown. */
@Injectable({ providedIn: 'root' })
export class TransactionPause {
  private readonly router = inject(Router);
  private readonly paused = new BehaviorSubject(false);

  /** Emits once: at once, or when the pause is over. */
  readonly over$ = this.paused.pipe(
    filter((isOn) => !isOn),
    take(1),
  );

  constructor() {
    const resultShown$ = this.router.events.pipe(
      startWith(undefined),
      debounceTime(READING_TIME_MS),
      filter(() => !this.router.currentNavigation()),
      take(1),
      map(() => false),
    );
    inject(TransactionDesk)
      .isRunning$.pipe(
        switchMap((isRunning) => (isRunning || !this.isOn ? of(isRunning) : resultShown$)),
        takeUntilDestroyed(),
      )
      .subscribe((isOn) => this.paused.next(isOn));
  }

  get isOn(): boolean {
    return this.paused.value;
  }
}
