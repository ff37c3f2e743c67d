import { Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';

import { KeyDescriptionResponse } from '#api/records/common/key-description';
import { type ApiCallOptions, listOf } from '#core/http/json-request';
import { RestApi } from '#core/http/rest-api';

/** The currencies in which a customer can open an account, gold among them. */
@Injectable({ providedIn: 'root' })
export class CurrenciesV2PrivateApi extends RestApi {
  protected readonly path = '/private/v2/currencies';

  getAllowForOpening(options?: ApiCallOptions): Observable<KeyDescriptionResponse[]> {
    return this.send('GET', '/allow_for_opening', options).pipe(map(listOf(KeyDescriptionResponse)));
  }
}
