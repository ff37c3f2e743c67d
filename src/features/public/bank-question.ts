import { DestroyRef, ErrorHandler, inject, Injectable, signal } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { finalize, type Observable } from 'rxjs';

import type { Response } from '#core/http/response';
import { blockWhileBusy } from '#core/ui/block-while-busy';
import { BusyIndicatorService } from '#core/ui/busy-indicator.service';
import { NotificationService } from '#core/ui/notification.service';

const problems: Record<number, string> = {
  0: 'public.auth.components.loginCTA.noAnswer',
  // Nobody is logged in here: the bank has forgotten the attempt.
  401: 'public.auth.attempt_ended',
};

/**
 * What a page of a journey before the login asks the bank, one thing at a time: a double tap asks once. The page
 * provides it, with a busy indicator; `app-question-page` tells when there was no answer.
 */
@Injectable()
export class BankQuestion {
  private readonly busyIndicator = inject(BusyIndicatorService);
  private readonly destroyRef = inject(DestroyRef);
  private readonly errorHandler = inject(ErrorHandler);
  private readonly notifications = inject(NotificationService);

  readonly isBusy = this.busyIndicator.isBusy;
  /** The key of the text that says why the bank could not look at the question. */
  readonly problem = signal<string | undefined>(undefined);

  constructor() {
    blockWhileBusy();
  }

  /** `refuse` gets what the bank has refused; without it the customer reads what the bank says. */
  ask<T>(answer$: Observable<T>, next: (answer: T) => void, refuse?: (failure: Response) => void): void {
    if (this.isBusy()) return;
    this.busyIndicator.addBusyIndicator(answer$);
    this.problem.set(undefined);
    this.notifications.hideAllNotifications(); // they are about the question before
    answer$
      .pipe(
        takeUntilDestroyed(this.destroyRef),
        finalize(() => this.busyIndicator.removeBusyIndicator(answer$)),
      )
      .subscribe({
        next,
        error: (failure: Response) => {
          this.problem.set(problems[failure.status]);
          if (refuse && !this.problem()) refuse(failure);
          else this.errorHandler.handleError(failure);
        },
      });
  }
}
