import { ErrorHandler, inject, Injectable } from '@angular/core';

import { FlowManager } from '#core/flows/flow-manager';
import { CommonFacade } from '#shared/reference/common.facade';

import { bankProblem } from '../bank-problem.component';
import { somethingWentWrong } from './errors.flow-names';

/** Tells customers that an attempt to register, or to get back in, has failed. */
@Injectable({ providedIn: 'root' })
export class FailedAttempt {
  private readonly commonFacade = inject(CommonFacade);
  private readonly errorHandler = inject(ErrorHandler);
  private readonly flowManager = inject(FlowManager);

  /** Shows the number of the attempt, for which the customer can ask the bank; without one, what the bank says. */
  tell(failure: unknown): void {
    if (bankProblem(failure) || !this.commonFacade.referenceResponse.value)
      return this.errorHandler.handleError(failure);
    this.commonFacade.setEnrollmentReferenceError(failure);
    this.flowManager.sendEvent({ name: somethingWentWrong.steps.error });
  }
}
