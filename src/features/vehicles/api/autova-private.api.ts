import { Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';

import { FetchFeeRest } from '#api/records/home-finance/authorisation-letters';
import { ComplaintRequestStatus } from '#api/records/incidents/complaints';
import { AuthDriveRest } from '#api/records/vehicles/driving-authorisations';
import { type ApiCallOptions, fileOf, one } from '#core/http/json-request';
import { RestApi } from '#core/http/rest-api';

/** Driving authorisations of a leased car: the local letter, and countries outside the GCC. */
@Injectable({ providedIn: 'root' })
export class AutovaPrivateApi extends RestApi {
  protected readonly path = '/private/v1/autova';

  readonly authorisations = this.twoPhase(AuthDriveRest);

  getLoadByAccountIndex(options: ApiCallOptions): Observable<AuthDriveRest> {
    return this.send('GET', '/load/{{accountIndex}}', options).pipe(map(one(AuthDriveRest)));
  }
  getDownloadAuthDrivePDFByTransactionId(options: ApiCallOptions): Observable<Blob> {
    return this.send('GET', '/{{transactionId}}/downloadAuthDrivePDF', options, { responseType: 'blob' }).pipe(
      map(fileOf),
    );
  }
  getDownloadAbroadForm(): Observable<Blob> {
    return this.send('GET', '/download/abroadForm', {}, { responseType: 'blob' }).pipe(map(fileOf));
  }
  postFeeFetchWithPeriod(options: ApiCallOptions): Observable<FetchFeeRest> {
    return this.send('POST', '/fee/fetch/withPeriod', options).pipe(map(one(FetchFeeRest)));
  }
  /** The bank takes the fee each time that it is asked. */
  postNonGccPayLoanByAccountIndex(options: ApiCallOptions): Observable<ComplaintRequestStatus> {
    return this.send('POST', '/nonGcc/payLoan/{{accountIndex}}', options).pipe(map(one(ComplaintRequestStatus)));
  }
  postUploadInsuranceCertificate(options: ApiCallOptions): Observable<ComplaintRequestStatus> {
    return this.send('POST', '/uploadInsuranceCertificate', options).pipe(map(one(ComplaintRequestStatus)));
  }
  postUploadSalaryCertificate(options: ApiCallOptions): Observable<ComplaintRequestStatus> {
    return this.send('POST', '/uploadSalaryCertificate', options).pipe(map(one(ComplaintRequestStatus)));
  }
}
