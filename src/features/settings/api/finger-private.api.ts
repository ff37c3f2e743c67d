/*
 * Lists the phones registered for login, registers a phone and removes several at once. A
 * registration is a record of its own: `postRegister` creates it, and the methods ending in `ById`
 * read or change it later. Answers are turned into typed records with `one`.
 */
import { Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';

import {
  FingerprintList,
  MobileFingerprintRegistration,
  MultipleFingerprintUnregistration,
} from '#api/records/settings/device-credentials';
import { type ApiCallOptions, one } from '#core/http/json-request';
import { RestApi } from '#core/http/rest-api';

/** The phones on which a customer logs in with a finger or the face. */
@Injectable({ providedIn: 'root' })
export class FingerPrivateApi extends RestApi {
  protected readonly path = '/private/v1/finger';

  /**
   * Built once with the service and shared by its callers. Field initializers run from top to
   * bottom, so `path` above is already set when `twoPhase` is called; keep that order.
   */
  readonly multipleUnregistration = this.twoPhase(MultipleFingerprintUnregistration, '/multipleUnregistration');

  getList(options?: ApiCallOptions): Observable<FingerprintList> {
    return this.send('GET', '/list', options).pipe(map(one(FingerprintList)));
  }
  /** The same list, in which the phone of this `uuid` is `current`. */
  getListByUuid(options: ApiCallOptions): Observable<FingerprintList> {
    return this.send('GET', '/list/{{uuid}}', options).pipe(map(one(FingerprintList)));
  }

  postRegister(options: ApiCallOptions): Observable<MobileFingerprintRegistration> {
    return this.send('POST', '/register', options).pipe(map(one(MobileFingerprintRegistration)));
  }
  getRegisterById(options: ApiCallOptions): Observable<MobileFingerprintRegistration> {
    return this.send('GET', '/register/{{id}}', options).pipe(map(one(MobileFingerprintRegistration)));
  }
  patchRegisterById(options: ApiCallOptions): Observable<MobileFingerprintRegistration> {
    return this.send('PATCH', '/register/{{id}}', options).pipe(map(one(MobileFingerprintRegistration)));
  }
}
