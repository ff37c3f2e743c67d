import { inject, Injectable } from '@angular/core';
import { catchError, type Observable, of, throwError } from 'rxjs';

import { isRefusal } from '#core/http/response';
import { endsSession } from '#shared/page/failures';

import { MonthlyExpensesFacade } from './monthly-expenses.facade';

/** Has the bank look at the customer's credit record, for the application that is in the shared steps. */
@Injectable({ providedIn: 'root' })
export class SimahCheckFacade {
  private readonly expenses = inject(MonthlyExpensesFacade);

  /** False when the bank refuses. A request that merely fails is no refusal. */
  checkApplicationSimahStep(): Observable<boolean> {
    const answer$ = this.expenses.applicant?.checkCreditRecord?.() ?? of(true);
    return answer$.pipe(
      catchError((failure) => (isRefusal(failure) && !endsSession(failure) ? of(false) : throwError(() => failure))),
    );
  }
}
