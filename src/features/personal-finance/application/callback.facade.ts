/*
 * Loads the pending application together with the state of its verification calls, and asks the
 * bank for another call. Both public methods work with a Calls pair, and the request for a call
 * uses the loading method again to find out whether the request took effect. No state is held
 * here, so the caller must hand back the pair it last showed.
 */
import { inject, Injectable } from '@angular/core';
import { catchError, filter, map, type Observable, of, switchMap, throwError } from 'rxjs';

import { CommonsCallbackRequest, OutBoundCallDetails } from '#api/records/common/call-backs';
import type { PersonalFinanceApplicationLmp } from '#api/records/personal-finance/applications';
import { LoanDocumentsLmp } from '#api/records/personal-finance/offers';
import { errorBody } from '#core/http/response';
import { acceptIfDone } from '#core/records/single-requests';
import { CommonsPrivateApi } from '#shared/contact/api/commons-private.api';

import { LmpPrivateApi } from '../api/lmp-private.api';
import { PersonalFinanceFacade } from '../personal-finance.facade';
import { isPending, isTopUp } from '../personal-finance.types';
import { mergeValues } from './application-values';

export interface Calls {
  readonly application: PersonalFinanceApplicationLmp;
  /**
   * Absent when the application is not pending or the bank reports that it has not called yet.
   */
  readonly details?: OutBoundCallDetails;
}

const NO_CALL_YET = 'WAITING FOR FIRST CALL';
/**
 * Stands in for counts before the first call, so an application without details has 3 calls left.
 */
const defaultDetails = { currentCallCount: 0, maxAttemptsCount: 3, remainingAttempts: 3 };
const callsLeft = ({ details }: Calls): number => details?.remainingAttempts ?? defaultDetails.remainingAttempts;

/** The calls with which the bank verifies a signed application. */
@Injectable({ providedIn: 'root' })
export class CallbackFacade {
  private readonly commonsApi = inject(CommonsPrivateApi);
  private readonly api = inject(LmpPrivateApi);
  private readonly finances = inject(PersonalFinanceFacade);

  /** Always asks anew: the application that is held may be from before the signature. */
  loadOutBoundCallDetails(): Observable<Calls> {
    return this.finances
      .loadPendingPersonalFinanceApplication()
      .pipe(
        switchMap((application) =>
          (isPending(application) ? this.loadDetails(application) : of(undefined)).pipe(
            map((details) => ({ application, details })),
          ),
        ),
      );
  }

  /** `known` is what the customer has seen: a call was asked for once fewer than those are left. */
  doActivationCallbackNewPf(known: Calls): Observable<unknown> {
    const { applicationNumber, applicationType } = known.application;
    return this.commonsApi
      .postActivationCallbackNewPf({
        body: new CommonsCallbackRequest({ appNumber: applicationNumber, appType: applicationType }),
      })
      .pipe(
        acceptIfDone<unknown>(() =>
          this.loadOutBoundCallDetails().pipe(filter((calls) => callsLeft(calls) < callsLeft(known))),
        ),
      );
  }

  /**
   * Top-ups and new finances have their own endpoints but share the handling of the reply. An
   * error whose message contains the waiting text becomes undefined, which callStage reads as
   * "first"; other errors go on to the caller unchanged.
   */
  private loadDetails(application: PersonalFinanceApplicationLmp): Observable<OutBoundCallDetails | undefined> {
    const body = new LoanDocumentsLmp({ applicationNumber: application.applicationNumber });
    const details$ = isTopUp(application)
      ? this.api.postCommonsCallbackTopup({ body })
      : this.api.postCommonsCallbackNewPf({ body });
    return details$.pipe(
      map((details) => new OutBoundCallDetails(mergeValues(defaultDetails, details))),
      catchError((failure) =>
        errorBody(failure).message?.includes(NO_CALL_YET) ? of(undefined) : throwError(() => failure),
      ),
    );
  }
}
