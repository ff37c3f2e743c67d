import { computed, DestroyRef, inject, signal } from '@angular/core';
import { Subscription } from 'rxjs';

import type { CrossCurrencyDeal } from '#api/records/transfers/exchange-rates';
import { countdown } from '#core/records/countdown';

/** How long the rate in a record holds; nothing where it has no end. For `priceSeconds` of a transaction, and the timer. */
export const dealSeconds = (record: { crossCurrencyDeal?: CrossCurrencyDeal; id?: string }): number | undefined =>
  record.crossCurrencyDeal?.currencyExpiryTime;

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

  /**
   * For each new quote. Its time runs from `askedAt`, so that a slow response does not make it seem fresher than it is.
   * Nothing else stops the time: a refused confirmation leaves the price as old as it is.
   */
  start(seconds: number | undefined, askedAt = Date.now()): void {
    this.running.unsubscribe();
    const age = Math.floor((Date.now() - askedAt) / 1000);
    if (seconds) this.running = countdown(seconds - age).subscribe((left) => this.left.set(left));
    else this.left.set(undefined);
  }
}
