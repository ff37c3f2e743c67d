import { Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';

import { GenerateATMReference } from '#api/records/debit-cards/issuance';
import { type ApiCallOptions, one } from '#core/http/json-request';
import { RestApi } from '#core/http/rest-api';

/** A debit card that is set up for a kiosk, or for delivery. */
@Injectable({ providedIn: 'root' })
export class AtmCardsPrivateApi extends RestApi {
  protected readonly path = '/private/v1';

  postGenerateATMReferencePrivate(options: ApiCallOptions): Observable<GenerateATMReference> {
    return this.send('POST', '/generateATMReference', options).pipe(map(one(GenerateATMReference)));
  }
  postAtmCardIssuePrivate(options: ApiCallOptions): Observable<unknown> {
    return this.send('POST', '/atmCardIssue', options).pipe(map(({ json }) => json));
  }
}
