import { ErrorHandler, inject, Injectable } from '@angular/core';
import { catchError, map, type Observable, of, tap, throwError } from 'rxjs';

import { OaoTundraStepRest } from '#api/records/public/account-opening';
import type { Response } from '#core/http/response';
import { askInto, loadInto } from '#core/records/load-into';
import { Loader } from '#core/records/loader';
import { FacadeStore } from '#core/records/response-store';
import { CustomerFacade } from '#shared/session/customer-facade';

import { OnlineAccountOpeningPrivateApi } from './api/online-account-opening-private.api';
import { OpenAccountV2PrivateApi } from './api/open-account-v2-private.api';

/** A stage of bringing everything over from the merged bank; its value is the field that says it is done. */
export enum TundraStepFlag {
  ACCOUNTS_DONE = 'accountsDone',
  BENEFICIARIES_DONE = 'beneficiariesDone',
}

class MergedBankProgress {
  isMoving = false;
  readonly steps = new FacadeStore<OaoTundraStepRest>();
  readonly pepStatus = new FacadeStore<string>();
  readonly loader = new Loader();
}

/** How far a customer of the merged bank has come with bringing everything over. */
@Injectable({ providedIn: 'root' })
export class MergedBankProgressFacade extends CustomerFacade<MergedBankProgress> {
  private readonly errorHandler = inject(ErrorHandler);
  private readonly onlineAccountOpeningApi = inject(OnlineAccountOpeningPrivateApi);
  private readonly openAccountApi = inject(OpenAccountV2PrivateApi);

  constructor() {
    super(() => new MergedBankProgress());
  }

  /** Whether the customer was seen bringing things over. */
  get isMoving(): boolean {
    return this.state.isMoving;
  }
  set isMoving(isMoving: boolean) {
    this.state.isMoving = isMoving;
  }

  get oaoTundraStepRestResponse() {
    return this.state.steps.toSecureResponse();
  }
  get checkPepStatusResponse() {
    return this.state.pepStatus.toSecureResponse();
  }
  get loader$(): Observable<boolean> {
    return this.state.loader.isLoading$;
  }

  /** Asks how far the customer has come. */
  getCheckTundraStep(): void {
    const { steps, loader } = this.state;
    loadInto(steps, this.onlineAccountOpeningApi.getCheckTundraStep(), loader);
  }

  /** Marks a stage as done. Callers load the record anew themselves. */
  postSaveTundraStep(flag: TundraStepFlag): Observable<Response> {
    const body = new OaoTundraStepRest({ [flag]: true });
    const answer$ = this.onlineAccountOpeningApi.postSaveTundraStep({ body });
    return askInto(new FacadeStore<Response>(), answer$, this.state.loader).pipe(
      tap({ error: (failure) => this.errorHandler.handleError(failure) }),
    );
  }

  /** Asks whether a review of the customer as a politically exposed person is pending. */
  getCheckPepStatus(): void {
    const { pepStatus, loader } = this.state;
    const answer$ = this.openAccountApi.getCheckPepStatus().pipe(catchError(plainAnswer), map(textOf));
    loadInto(pepStatus, answer$, loader);
  }
}

const textOf = (answer: unknown) => (answer as { text?: string } | null)?.text ?? '';

/** The bank may answer in plain text, which counts as a failure of status 200. */
function plainAnswer(failure: Response): Observable<unknown> {
  return failure.status === 200 ? of(failure) : throwError(() => failure);
}
