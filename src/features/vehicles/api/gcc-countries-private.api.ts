/*
 * Fetches the list of GCC countries with a single GET on `path` itself, which needs no params, and
 * maps the answer to `GccCountry` records.
 */
import { Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';

import { GccCountry } from '#api/records/vehicles/driving-authorisations';
import { listOf } from '#core/http/json-request';
import { RestApi } from '#core/http/rest-api';

@Injectable({ providedIn: 'root' })
export class GccCountriesPrivateApi extends RestApi {
  protected readonly path = '/private/v1/gccCountries';

  getGccCountriesPrivate(): Observable<GccCountry[]> {
    return this.send('GET', '').pipe(map(listOf(GccCountry)));
  }
}
