/*
 * Gathers the calls below one base path that serve the activation, the progress of the move and
 * two reference lists. Reading calls turn the answer into records or a file, while the posts hand
 * back the plain response. Nothing is cached or caught here, so retries and failures are left to
 * the facades.
 */
import { Injectable } from '@angular/core';
import { map, Observable } from 'rxjs';

import { KeyDescriptionResponse } from '#api/records/common/key-description';
import { KeyEmployerBankResponse } from '#api/records/personal-finance/applications';
import { OaoTundraStepRest } from '#api/records/public/account-opening';
import { type ApiCallOptions, fileOf, listOf, one } from '#core/http/json-request';
import { Response } from '#core/http/response';
import { RestApi } from '#core/http/rest-api';

/** Activates the accounts of the merged bank, and knows how far a customer has come with bringing everything over. */
@Injectable({ providedIn: 'root' })
export class OnlineAccountOpeningPrivateApi extends RestApi {
  protected readonly path = '/private/v1/online_account_opening';

  getCheckTundraStep(options?: ApiCallOptions): Observable<OaoTundraStepRest> {
    return this.send('GET', '/check_tundra_step', options).pipe(map(one(OaoTundraStepRest)));
  }
  postSaveTundraStep(options: ApiCallOptions): Observable<Response> {
    return this.send('POST', '/save_tundra_step', options);
  }
  postBlacklist(options: ApiCallOptions): Observable<Response> {
    return this.send('POST', '/blacklist', options);
  }
  /**
   * The plain response is returned because TundraActivateAccountFacade checks its status and
   * treats anything other than 200 as a failure.
   */
  postActivateAccount(options: ApiCallOptions): Observable<Response> {
    return this.send('POST', '/activate_account', options);
  }
  postActivateAccountSms(options: ApiCallOptions): Observable<Response> {
    return this.send('POST', '/activate_account/sms', options);
  }
  /** The receipt of the account that was activated last. */
  getActivateAccountPdf(options?: ApiCallOptions): Observable<Blob> {
    // The blob response type keeps the PDF as binary data; read as text, its bytes would be
    // damaged before fileOf receives them.
    return this.send('GET', '/activate_account/pdf', options, { responseType: 'blob' }).pipe(map(fileOf));
  }
  getCountries(options?: ApiCallOptions): Observable<KeyDescriptionResponse[]> {
    return this.send('GET', '/countries', options).pipe(map(listOf(KeyDescriptionResponse)));
  }
  getEmployees(options?: ApiCallOptions): Observable<KeyEmployerBankResponse[]> {
    return this.send('GET', '/employees', options).pipe(map(listOf(KeyEmployerBankResponse)));
  }
}
