import { Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';

import { CheckNewAccountOpeningResponse, NewAccountOpeningRequest } from '#api/records/accounts/opening';
import { type ApiCallOptions, listOf } from '#core/http/json-request';
import { RestApi } from '#core/http/rest-api';

/** Opens further accounts, current ones and gold accounts. */
@Injectable({ providedIn: 'root' })
export class NewAccountsPrivateApi extends RestApi {
  protected readonly path = '/private/v1/newAccounts';

  readonly openings = this.twoPhase(NewAccountOpeningRequest);

  /** The openings that wait for their confirmation. */
  getAlive(options?: ApiCallOptions): Observable<NewAccountOpeningRequest[]> {
    return this.send('GET', '/alive', options).pipe(map(listOf(NewAccountOpeningRequest)));
  }
  /** Whether the customer may open an account; the bank refuses if not. */
  getCheck(options: ApiCallOptions): Observable<CheckNewAccountOpeningResponse> {
    return this.send('GET', '/check', options).pipe(map(({ json }) => new CheckNewAccountOpeningResponse(json)));
  }
}
