/*
 * Sends requests below one private path of the bank and turns most of the answers into typed
 * records before the caller sees them. Verb and sub-path are fixed here, while the body and other
 * settings arrive in the caller's options. Nothing is remembered between calls, so the methods can
 * be used in any order.
 */
import { Injectable } from '@angular/core';
import { map, Observable } from 'rxjs';

import { ComplaintRequestStatus } from '#api/records/incidents/complaints';
import { DependentInformation } from '#api/records/personal-info/dependents';
import { RelativePEPDetails } from '#api/records/personal-info/kyc';
import { OnlineAccountOpening } from '#api/records/public/account-opening';
import { type ApiCallOptions, listOf, one } from '#core/http/json-request';
import { RestApi } from '#core/http/rest-api';

/** Whom a politically exposed person is close to. */
@Injectable({ providedIn: 'root' })
export class OpenAccountPrivateApi extends RestApi {
  protected readonly path = '/private/v1/open_account';

  postDependents(options: ApiCallOptions): Observable<DependentInformation[]> {
    // This answer is an array, so each entry becomes a record through `listOf`; `one` is for
    // answers that hold a single record.
    return this.send('POST', '/dependents', options).pipe(map(listOf(DependentInformation)));
  }
  /** The exposed person whom the customer is related to. */
  postCaptureIndividualPepDetails(options: ApiCallOptions): Observable<RelativePEPDetails> {
    return this.send('POST', '/capture_individual_pep_details', options).pipe(map(one(RelativePEPDetails)));
  }
  /** The dependants of a customer who is exposed. */
  postRetrieveIndividualPepDetails(options: ApiCallOptions): Observable<unknown> {
    // Only the parsed body is passed on and no record class is applied, so the caller must check
    // its shape before reading a field.
    return this.send('POST', '/retrieve_individual_pep_details', options).pipe(map(({ json }) => json));
  }
  postRisk(options: ApiCallOptions): Observable<OnlineAccountOpening> {
    return this.send('POST', '/risk', options).pipe(map(one(OnlineAccountOpening)));
  }
  postUploadSalaryCertificate(options: ApiCallOptions): Observable<ComplaintRequestStatus> {
    return this.send('POST', '/uploadSalaryCertificate', options).pipe(map(one(ComplaintRequestStatus)));
  }
}
