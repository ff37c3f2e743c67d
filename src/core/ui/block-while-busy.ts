import { DestroyRef, inject } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { filter, takeWhile } from 'rxjs';

import { QuiLoaderService } from '#kit/overlays/loader/loader.service';

import { BusyIndicatorService } from './busy-indicator.service';

/**
 * For the constructor of a page with a form: while its busy indicator is at work nothing else can be tapped, and the
 * button that is `withLoader` shows a spinner. What the customer has typed stays in sight.
 */
export function blockWhileBusy(): void {
  const loader = inject(QuiLoaderService);
  const destroyRef = inject(DestroyRef);
  const { isBusy$ } = inject(BusyIndicatorService);
  isBusy$.pipe(filter(Boolean), takeUntilDestroyed()).subscribe(() => {
    const isAtWork = (isBusy: boolean) => isBusy;
    loader.waitFor(isBusy$.pipe(takeWhile(isAtWork), takeUntilDestroyed(destroyRef)).subscribe());
  });
}
