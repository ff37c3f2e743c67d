import { inject, Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';

import { CncRegistration } from '#api/records/notifications/push';
import { API_PREFIX } from '#core/http/api-prefix';
import { Connection } from '#core/http/connection';
import { type ApiCallOptions, fileOf, jsonRequest, listOf } from '#core/http/json-request';

/** The phones that get the bank's notices. */
@Injectable({ providedIn: 'root' })
export class CncRegistrationTransactionPrivateApi {
  private readonly connection = inject(Connection);
  private readonly api = inject(API_PREFIX);

  private get resource(): string {
    return `${this.api.prefix}/private/v1/cncRegistrationTransaction`;
  }

  getAlive(options: ApiCallOptions = {}): Observable<CncRegistration[]> {
    return this.connection
      .request(jsonRequest('GET', `${this.resource}/alive`, options))
      .pipe(map(listOf(CncRegistration)));
  }

  /** Whether the bank reaches this phone already. */
  getCheckIfRegister(options: ApiCallOptions): Observable<unknown> {
    return this.connection
      .request(jsonRequest('GET', `${this.resource}/checkIfRegister`, options))
      .pipe(map(({ json }) => json));
  }

  getPdfById(options: ApiCallOptions): Observable<Blob> {
    const request = jsonRequest('GET', `${this.resource}/{{id}}/pdf`, options, { responseType: 'blob' });
    return this.connection.request(request).pipe(map(fileOf));
  }

  getCncRegistrationTransactionPrivateById(options: ApiCallOptions): Observable<CncRegistration> {
    return this.ask('GET', `${this.resource}/{{id}}`, options);
  }
  patchCncRegistrationTransactionPrivateById(options: ApiCallOptions): Observable<CncRegistration> {
    return this.ask('PATCH', `${this.resource}/{{id}}`, options);
  }
  postRegisterDevice(options: ApiCallOptions): Observable<CncRegistration> {
    return this.ask('POST', `${this.resource}/registerDevice`, options);
  }
  postCncRegistrationTransactionPrivate(options: ApiCallOptions): Observable<CncRegistration> {
    return this.ask('POST', this.resource, options);
  }

  private ask(method: 'GET' | 'POST' | 'PATCH', url: string, options: ApiCallOptions): Observable<CncRegistration> {
    return this.connection
      .request(jsonRequest(method, url, options))
      .pipe(map(({ json }) => new CncRegistration(json)));
  }
}
