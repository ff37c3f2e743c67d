/*
 * Reads, creates and changes the registrations of phones for notices. Each call goes through
 * `send`, and a mapper then shapes the answer: `listOf` for several records, `one` for a single
 * record and `fileOf` for a file.
 */
import { Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';

import { CncRegistration } from '#api/records/notifications/push';
import { type ApiCallOptions, fileOf, listOf, one } from '#core/http/json-request';
import { RestApi } from '#core/http/rest-api';

/** The phones that get the bank's notices. */
@Injectable({ providedIn: 'root' })
export class CncRegistrationTransactionPrivateApi extends RestApi {
  protected readonly path = '/private/v1/cncRegistrationTransaction';

  getAlive(options?: ApiCallOptions): Observable<CncRegistration[]> {
    return this.send('GET', '/alive', options).pipe(map(listOf(CncRegistration)));
  }
  /** Whether the bank reaches this phone already. */
  getCheckIfRegister(options: ApiCallOptions): Observable<unknown> {
    // Passes on the bare JSON without a record class, so the caller has to check its shape before
    // using it.
    return this.send('GET', '/checkIfRegister', options).pipe(map(({ json }) => json));
  }
  getPdfById(options: ApiCallOptions): Observable<Blob> {
    // `responseType: 'blob'` keeps the PDF binary; decoded as text, its bytes would be damaged.
    return this.send('GET', '/{{id}}/pdf', options, { responseType: 'blob' }).pipe(map(fileOf));
  }
  getCncRegistrationTransactionPrivateById(options: ApiCallOptions): Observable<CncRegistration> {
    return this.send('GET', '/{{id}}', options).pipe(map(one(CncRegistration)));
  }
  /**
   * The answer is read as a registration again, so a caller can go on with it without a further
   * GET.
   */
  patchCncRegistrationTransactionPrivateById(options: ApiCallOptions): Observable<CncRegistration> {
    return this.send('PATCH', '/{{id}}', options).pipe(map(one(CncRegistration)));
  }
  postRegisterDevice(options: ApiCallOptions): Observable<CncRegistration> {
    return this.send('POST', '/registerDevice', options).pipe(map(one(CncRegistration)));
  }
  postCncRegistrationTransactionPrivate(options: ApiCallOptions): Observable<CncRegistration> {
    return this.send('POST', '', options).pipe(map(one(CncRegistration)));
  }
}
