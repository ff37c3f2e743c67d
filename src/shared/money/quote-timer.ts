import { computed, DestroyRef, inject, signal } from '@angular/core';
import { Subscription } from 'rxjs';

import { countdown } from '#core/records/countdown';

/** How long a price that the bank has quoted still holds. Make it in a field of a screen. */
export class QuoteTimer {
  private readonly left = signal<number | undefined>(undefined);
  private running = Subscription.EMPTY;

  /** Absent for a price without an end. */
  readonly secondsLeft = this.left.asReadonly();
  readonly isOver = computed(() => this.left() === 0);

  constructor() {
    inject(DestroyRef).onDestroy(() => this.running.unsubscribe());
  }

  /** For each new quote. Nothing else stops the time: a refused confirmation leaves the price as old as it is. */
  start(seconds: number | undefined): void {
    this.running.unsubscribe();
    if (seconds) this.running = countdown(seconds).subscribe((left) => this.left.set(left));
    else this.left.set(undefined);
  }
}
