import { Injectable } from '@angular/core';
import { RestApi } from '#core/http/rest-api';
import { type ApiCallOptions, one } from '#core/http/json-request';
import { type Observable, map } from 'rxjs';
import { GenerateATMReference } from '#api/records/debit-cards/issuance';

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
