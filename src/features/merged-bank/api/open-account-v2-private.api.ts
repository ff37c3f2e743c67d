import { Injectable } from '@angular/core';
import { map, Observable } from 'rxjs';

import { ComplaintRequestStatus } from '#api/records/incidents/complaints';
import { OnlineAccountOpening } from '#api/records/public/account-opening';
import { type ApiCallOptions, one } from '#core/http/json-request';
import { RestApi } from '#core/http/rest-api';

/** The bank's checks before an account is opened. */
@Injectable({ providedIn: 'root' })
export class OpenAccountV2PrivateApi extends RestApi {
  protected readonly path = '/private/v2/open_account';

  /** The answer as it comes: a JSON object with a `text`, or plain text. */
  getCheckPepStatus(options?: ApiCallOptions): Observable<unknown> {
    return this.send('GET', '/check_pep_status', options).pipe(map(({ json }) => json));
  }
  postRisk(options: ApiCallOptions): Observable<OnlineAccountOpening> {
    return this.send('POST', '/risk', options).pipe(map(one(OnlineAccountOpening)));
  }
  postUploadSalaryCertificate(options: ApiCallOptions): Observable<ComplaintRequestStatus> {
    return this.send('POST', '/uploadSalaryCertificate', options).pipe(map(one(ComplaintRequestStatus)));
  }
}
