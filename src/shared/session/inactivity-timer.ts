import { Injectable } from '@angular/core';
import { Subscription, timer } from 'rxjs';

import { FacadeStore } from '#core/records/response-store';

const DEFAULT_INTERVAL_SECONDS = 600;
/** How long before the session ends the customer is warned. */
export const WARNING_SECONDS = 30;

/**
 * Measures the time since the customer's last request. It goes by the clock, so time in which the phone slept counts
 * too.
 */
@Injectable({ providedIn: 'root' })
export class InactivityTimer {
  /** Seconds until the session ends. */
  readonly countdown = new FacadeStore<number>();
  /** Seconds until the customer is warned. */
  readonly warningCountdown = new FacadeStore<number>();
  intervalSeconds = DEFAULT_INTERVAL_SECONDS;

  private endTime = 0;
  private ticking = Subscription.EMPTY;

  get isRunning(): boolean {
    return !this.ticking.closed;
  }

  /** Starts anew and calls back once the time is over. */
  start(whenOver: () => void): void {
    this.stop();
    this.endTime = this.nextEnd();
    this.ticking = timer(0, 1000).subscribe(() => {
      this.count();
      if (this.countdown.value !== 0) return;
      this.stop();
      whenOver();
    });
  }

  /** Gives the customer the whole time again. */
  refresh(): void {
    if (!this.isRunning) return;
    this.endTime = this.nextEnd();
    this.count();
  }

  stop(): void {
    this.ticking.unsubscribe();
    this.countdown.clear();
    this.warningCountdown.clear();
  }

  private nextEnd(): number {
    return Date.now() + this.intervalSeconds * 1000;
  }

  private count(): void {
    const left = Math.max(0, Math.ceil((this.endTime - Date.now()) / 1000));
    this.countdown.set(left);
    this.warningCountdown.set(Math.max(0, left - WARNING_SECONDS));
  }
}
