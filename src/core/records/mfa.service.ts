import { Injectable } from '@angular/core';
import { BehaviorSubject, defer, finalize, map, type Observable, of, Subject, Subscription, take, tap } from 'rxjs';

import { countdown } from './countdown';
import { State } from './state';

/** What became of the second factor. A caller goes on when `isSuccessMfa` is true. */
export interface MfaCheckResult {
  /** Whether a second factor was required. */
  hasMfa: boolean;
  isSuccessMfa: boolean;
}

/** Connects a transaction that needs a second factor with the sheet that asks the customer for it. */
@Injectable({ providedIn: 'root' })
export class MfaService {
  private readonly isShown = new BehaviorSubject(false);
  private readonly secondsLeft = new BehaviorSubject<number | undefined>(undefined);
  private ticking = Subscription.EMPTY;
  /** The check that waits for the sheet's result; there is one at most. */
  private listening?: Subject<boolean>;

  /** Whether the hub is to be open. */
  readonly isMfaHubShown$: Observable<boolean> = this.isShown.asObservable();
  /** The seconds until a new code can be requested. */
  readonly countdown$: Observable<number | undefined> = this.secondsLeft.asObservable();

  /** Asks for the second factor unless the transaction needs none. A newer check ends this one without a result. */
  checkMfa({ state }: { state?: string }): Observable<MfaCheckResult> {
    if (state === State.READY) return of({ hasMfa: false, isSuccessMfa: true });
    return defer(() => {
      const [earlier, answer$] = [this.listening, new Subject<boolean>()];
      this.listening = answer$;
      earlier?.complete();
      this.openMfaHub();
      const end = () => {
        if (this.listening !== answer$) return;
        this.listening = undefined;
        this.closeMfaHub();
      };
      return answer$.pipe(
        take(1),
        tap(end),
        map((isSuccessMfa) => ({ hasMfa: true, isSuccessMfa })),
        finalize(end),
      );
    });
  }

  /** The customer gave a valid second factor. */
  successMfa(): void {
    this.listening?.next(true);
  }
  /** The customer gave up, or the session ended. */
  cancelMfa(): void {
    this.listening?.next(false);
  }

  openMfaHub(): void {
    if (!this.isShown.value) this.isShown.next(true);
  }
  closeMfaHub(): void {
    if (this.isShown.value) this.isShown.next(false);
  }

  /** Counts down to 0, one step a second. */
  initCountdown(seconds: number): void {
    this.secondsLeft.next(undefined);
    this.stopCountdown();
    this.ticking = countdown(seconds).subscribe((left) => this.secondsLeft.next(left));
  }
  /** Leaves the last value as it is. */
  stopCountdown(): void {
    this.ticking.unsubscribe();
  }
}
