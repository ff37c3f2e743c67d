import { Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';

import { AlAssetDetails } from '#api/records/leases/auto-leases';
import { type ApiCallOptions, one } from '#core/http/json-request';
import { RestApi } from '#core/http/rest-api';

/** The car of a lease, with its drivers, its insurance and its dates. */
@Injectable({ providedIn: 'root' })
export class AlAssetDetailsPrivateApi extends RestApi {
  protected readonly path = '/private/v1/alAssetDetails';

  getAlAssetDetailsPrivateByAccountIndex(options: ApiCallOptions): Observable<AlAssetDetails> {
    return this.send('GET', '/{{accountIndex}}', options).pipe(map(one(AlAssetDetails)));
  }
}
