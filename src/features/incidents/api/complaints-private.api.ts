/*
 * Describes the calls for listing, rating and registering complaints. Each class sets a base path,
 * and its methods add the verb and the rest of the path, pass the caller's options on and turn the
 * answer into records or a file. Nothing is kept and no error is handled here, so callers see
 * failures of a request themselves.
 */
import { Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';

import { ComplaintDetail } from '#api/records/incidents/complaints';
import { ComplaintsArea, ComplaintsFieldsResponse } from '#api/records/incidents/forms';
import { ComplaintsRequestTransaction } from '#api/records/incidents/registration';
import { type ApiCallOptions, fileOf, listOf, one } from '#core/http/json-request';
import { RestApi } from '#core/http/rest-api';

/** The customer's complaints, and what a new one can be about. */
@Injectable({ providedIn: 'root' })
export class ComplaintsPrivateApi extends RestApi {
  protected readonly path = '/private/v1/complaints';

  getComplaintsPrivate(options: ApiCallOptions): Observable<ComplaintDetail[]> {
    return this.send('GET', '', options).pipe(map(listOf(ComplaintDetail)));
  }
  /**
   * The search flag marks the two POST calls that only fetch something; postEvaluation goes
   * without it.
   */
  getPdf(options: ApiCallOptions): Observable<Blob> {
    return this.send('POST', '/pdf', options, { search: true, responseType: 'blob' }).pipe(map(fileOf));
  }
  getAreasSubareasServices(options: ApiCallOptions): Observable<ComplaintsArea[]> {
    return this.send('GET', '/areas', options).pipe(map(listOf(ComplaintsArea)));
  }
  getFields(options: ApiCallOptions): Observable<ComplaintsFieldsResponse> {
    return this.send('POST', '/fields', options, { search: true }).pipe(map(one(ComplaintsFieldsResponse)));
  }
  /**
   * The answer is passed on as it comes, hence unknown.
   */
  postEvaluation(options: ApiCallOptions): Observable<unknown> {
    return this.send('POST', '/evaluation', options);
  }
}

/**
 * Registering has its own base path and runs in two phases, unlike the single calls above.
 */
@Injectable({ providedIn: 'root' })
export class ComplaintsRegistrationPrivateApi extends RestApi {
  protected readonly path = '/private/v1/complaintsRegistration';

  /**
   * Not a call yet: the facade spreads it into a transaction run, together with the body and the
   * store.
   */
  readonly registrations = this.twoPhase(ComplaintsRequestTransaction);

  /**
   * The braces are plain text in this string, so the id is not filled in here but left to send.
   */
  getDownloadAttachmentByTransactionId(options: ApiCallOptions): Observable<Blob> {
    return this.send('GET', '/downloadAttachment/{{transactionId}}', options, { responseType: 'blob' }).pipe(
      map(fileOf),
    );
  }
}
