/*
 * Talks to the activation endpoint: reads the details, posts an activation, and reads or patches
 * one by its id. The methods add a suffix to the one path and go through the inherited `send`;
 * their answers become records, except for the PDF.
 */
import { Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';

import { AbsherActivationDetails, AbsherActivationTransaction } from '#api/records/government/absher';
import { type ApiCallOptions, listOf, one } from '#core/http/json-request';
import { Response } from '#core/http/response';
import { RestApi } from '#core/http/rest-api';

/** The customer's activation of Absher. */
@Injectable({ providedIn: 'root' })
export class AbsherPrivateApi extends RestApi {
  protected readonly path = '/private/v1/absher/activate';

  getActivateDetails(options?: ApiCallOptions): Observable<AbsherActivationDetails> {
    return this.send('GET', '/details', options).pipe(map(one(AbsherActivationDetails)));
  }

  postActivate(options: ApiCallOptions): Observable<AbsherActivationTransaction> {
    return this.send('POST', '', options).pipe(map(one(AbsherActivationTransaction)));
  }

  /**
   * The id has to come in the options as `params: { id }`, for the placeholder in the path.
   */
  getActivateById(options: ApiCallOptions): Observable<AbsherActivationTransaction> {
    return this.send('GET', '/{{id}}', options).pipe(map(one(AbsherActivationTransaction)));
  }

  patchActivateById(options: ApiCallOptions): Observable<AbsherActivationTransaction> {
    return this.send('PATCH', '/{{id}}', options).pipe(map(one(AbsherActivationTransaction)));
  }

  /**
   * Returned unmapped, as a PDF has no record to turn into; the caller works with the response
   * itself.
   */
  getActivatePdfById(options: ApiCallOptions): Observable<Response> {
    return this.send('GET', '/{{id}}/pdf', options);
  }

  /**
   * The one call here whose answer is a list.
   */
  getActivateAlive(options?: ApiCallOptions): Observable<AbsherActivationTransaction[]> {
    return this.send('GET', '/alive', options).pipe(map(listOf(AbsherActivationTransaction)));
  }
}
