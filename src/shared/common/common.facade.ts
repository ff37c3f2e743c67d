import { inject, Injectable } from '@angular/core';
import { BehaviorSubject, concatMap, defer, type Observable, of } from 'rxjs';

import type { EnrollmentReferenceResponse } from '#api/records/device-credentials';
import { RegisterCheckIdRequest, type RegisterCheckIdResponse } from '#api/records/registration';
import { AppService } from '#app/application/app.service';
import { errorBody } from '#core/http/response';
import { askInto } from '#core/records/load-into';
import { Loader } from '#core/records/loader';
import { FacadeStore } from '#core/records/response-store';
import { RegisterPublicApi } from '#features/public/signup/api/register-public.api';

/** What the journeys before the login share: the attempt to register, and whose id was given. */
@Injectable({ providedIn: 'root' })
export class CommonFacade {
  private readonly registerPublicApi = inject(RegisterPublicApi);

  private readonly loader = new Loader();
  private readonly reference = new FacadeStore<EnrollmentReferenceResponse>();
  private readonly checkedId = new FacadeStore<RegisterCheckIdResponse>();
  private readonly referenceError = new BehaviorSubject('');

  /** The id that was checked last. */
  nationalID = '';
  /** What the bank said about the last failure; the error page shows it. */
  readonly enrollmentReferenceError$ = this.referenceError.asObservable();

  constructor() {
    inject(AppService).forceRefreshApplication();
  }

  get loader$() {
    return this.loader.isLoading$;
  }
  get referenceResponse() {
    return this.reference.toSecureResponse();
  }
  get registerCheckIdResponse() {
    return this.checkedId.toSecureResponse();
  }

  /** Begins a new attempt to register. */
  getNewReference$(): Observable<EnrollmentReferenceResponse> {
    return askInto(this.reference, this.registerPublicApi.getReference(), this.loader);
  }

  /** The attempt under way, or a new one. */
  getReference$(): Observable<EnrollmentReferenceResponse> {
    return defer(() => (this.reference.value ? of(this.reference.value) : this.getNewReference$()));
  }

  /** Asks the bank whose id this is. The caller gets the answer or the failure. */
  checkNationalId(id: string): Observable<RegisterCheckIdResponse> {
    return this.getReference$().pipe(
      concatMap(({ enrollmentReference }) => {
        this.nationalID = id;
        const body = new RegisterCheckIdRequest({ enrollmentReference, id });
        return askInto(this.checkedId, this.registerPublicApi.postId({ body }), this.loader);
      }),
    );
  }

  setEnrollmentReferenceError(failure: unknown): void {
    this.referenceError.next(typeof failure === 'string' ? failure : (errorBody(failure).message ?? ''));
  }
}
