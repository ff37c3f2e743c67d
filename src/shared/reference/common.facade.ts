import { inject, Injectable } from '@angular/core';
import { BehaviorSubject, concatMap, defer, type Observable, of } from 'rxjs';

import { RegisterCheckIdRequest, type RegisterCheckIdResponse } from '#api/records/public/registration';
import type { EnrollmentReferenceResponse } from '#api/records/settings/device-credentials';
import { errorBody } from '#core/http/response';
import { askInto } from '#core/records/load-into';
import { FacadeStore } from '#core/records/response-store';

import { AppService } from '../application/app.service';
import { resetOnLogout } from '../session/session-end';
import { RegisterPublicApi } from './api/register-public.api';
import type { ApplicationName } from './application-name';
import { ReferenceLists } from './reference-lists';

/** What many journeys share: lists to choose from, the attempt to register, and whose id was given. */
@Injectable({ providedIn: 'root' })
export class CommonFacade extends ReferenceLists {
  private readonly registerPublicApi = inject(RegisterPublicApi);

  private readonly reference = new FacadeStore<EnrollmentReferenceResponse>();
  private readonly checkedId = new FacadeStore<RegisterCheckIdResponse>();
  private readonly referenceError = new BehaviorSubject('');

  /** The id that was checked last. */
  nationalID = '';
  /** For which application the customer is on the way through the steps that several of them share. */
  applicationName?: ApplicationName;
  /** What the bank said about the last failure; the error page shows it. */
  readonly enrollmentReferenceError$ = this.referenceError.asObservable();

  constructor() {
    super();
    inject(AppService).forceRefreshApplication();
    resetOnLogout(() => {
      this.nationalID = '';
      this.applicationName = undefined;
      this.checkedId.clear();
      this.reference.clear(); // an attempt belongs to one person
    });
  }

  get referenceResponse() {
    return this.reference.toSecureResponse();
  }
  get registerCheckIdResponse() {
    return this.checkedId.toSecureResponse();
  }

  /** Begins a new attempt to register. */
  getNewReference$(): Observable<EnrollmentReferenceResponse> {
    return defer(() => {
      this.setEnrollmentReferenceError(''); // it belongs to the attempt before
      return askInto(this.reference, this.registerPublicApi.getReference(), this.loader);
    });
  }

  /** The attempt under way, or a new one. */
  getReference$(): Observable<EnrollmentReferenceResponse> {
    return defer(() => (this.reference.value ? of(this.reference.value) : this.getNewReference$()));
  }

  /** Asks the bank whose id this is. The caller gets the response or the error. */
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
