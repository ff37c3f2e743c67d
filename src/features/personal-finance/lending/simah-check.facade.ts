import { inject, Injectable } from '@angular/core';
import { catchError, map, type Observable, of, throwError } from 'rxjs';

import { isRefusal } from '#core/http/response';
import { endsSession } from '#shared/page/failures';
import { ApplicationName } from '#shared/reference/application-name';

import { MonthlyExpensesFacade, rejectionOf } from './monthly-expenses.facade';

/** Has the bank look at the customer's credit record, for the application that is in the shared steps. */
@Injectable({ providedIn: 'root' })
export class SimahCheckFacade {
  private readonly expenses = inject(MonthlyExpensesFacade);

  /** False when the bank refuses. A request that merely fails is no refusal. */
  checkApplicationSimahStep(): Observable<boolean> {
    return this.askSimah().pipe(
      catchError((failure) => (isRefusal(failure) && !endsSession(failure) ? of(false) : throwError(() => failure))),
    );
  }

  private askSimah(): Observable<boolean> {
    const { applicant } = this.expenses;
    switch (applicant?.name) {
      case ApplicationName.APPLY_CREDIT_CARD:
        return applicant.checkApplicationStep('SIMAH').pipe(map((answer) => !rejectionOf(answer)));
      case ApplicationName.CARD_LIMIT:
        return applicant.getLimits().pipe(map(() => true));
      default:
        return of(true);
    }
  }
}
