import { Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';

import { GenerateATMReference } from '#api/records/debit-cards/issuance';
import { type ApiCallOptions, one } from '#core/http/json-request';
import { RestApi } from '#core/http/rest-api';

/** The number for which a kiosk prints a debit card. */
@Injectable({ providedIn: 'root' })
export class GenerateATMReferencePrivateApi extends RestApi {
  protected readonly path = '/private/v1/generateATMReference';

  postGenerateATMReferencePrivate(options: ApiCallOptions): Observable<GenerateATMReference> {
    return this.send('POST', '', options).pipe(map(one(GenerateATMReference)));
  }
}

/** A debit card that is set up for delivery. */
@Injectable({ providedIn: 'root' })
export class AtmCardIssuePrivateApi extends RestApi {
  protected readonly path = '/private/v1/atmCardIssue';

  postAtmCardIssuePrivate(options: ApiCallOptions): Observable<unknown> {
    return this.send('POST', '', options).pipe(map(({ json }) => json));
  }
}
