import { inject, Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';

import { KeyDescriptionResponse } from '#api/records/key-description';
import { City, CityOpening } from '#api/records/personal-information';
import { Region } from '#api/records/registration';
import { API_PREFIX } from '#core/http/api-prefix';
import { Connection } from '#core/http/connection';
import { type ApiCallOptions, jsonRequest, listOf } from '#core/http/json-request';
import type { Response } from '#core/http/response';

/** What people choose from when they open an account. */
@Injectable({ providedIn: 'root' })
export class OnlineAccountOpeningV1PublicApi {
  private readonly connection = inject(Connection);
  private readonly api = inject(API_PREFIX);

  getAllCities(options?: ApiCallOptions): Observable<City[]> {
    return this.get('/all-cities', options).pipe(map(listOf(City)));
  }
  getCitiesByRegionID(options: ApiCallOptions): Observable<CityOpening[]> {
    return this.get('/cities/{{regionID}}', options).pipe(map(listOf(CityOpening)));
  }
  getCountries(options?: ApiCallOptions): Observable<KeyDescriptionResponse[]> {
    return this.get('/countries', options).pipe(map(listOf(KeyDescriptionResponse)));
  }
  getRegions(options?: ApiCallOptions): Observable<Region[]> {
    return this.get('/regions', options).pipe(map(listOf(Region)));
  }
  getProofMainIncome(options?: ApiCallOptions): Observable<KeyDescriptionResponse[]> {
    return this.get('/proof_main_income', options).pipe(map(listOf(KeyDescriptionResponse)));
  }
  getWealthLevels(options?: ApiCallOptions): Observable<KeyDescriptionResponse[]> {
    return this.get('/wealth_levels', options).pipe(map(listOf(KeyDescriptionResponse)));
  }
  getWealthLevelsKyc(options?: ApiCallOptions): Observable<KeyDescriptionResponse[]> {
    return this.get('/wealth_levels_kyc', options).pipe(map(listOf(KeyDescriptionResponse)));
  }

  private get(path: string, options?: ApiCallOptions): Observable<Response> {
    const url = `${this.api.prefix}/public/v1/online_account_opening${path}`;
    return this.connection.request(jsonRequest('GET', url, options));
  }
}
