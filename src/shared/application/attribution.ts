import { inject, Injectable } from '@angular/core';
import { catchError, EMPTY } from 'rxjs';

import { AdjustService } from '#native/attribution/adjust.service';

/** Reports a customer's action to the bank's attribution account. Nothing waits for it, and a failure is ignored. */
@Injectable({ providedIn: 'root' })
export class Attribution {
  private readonly adjust = inject(AdjustService);

  track(eventToken: string): void {
    this.adjust
      .trackEvent({ eventToken })
      .pipe(catchError(() => EMPTY))
      .subscribe();
  }
}
