/*
 * Sends the requests of an account opening below one public path and gives each answer its type.
 * Lists go through `listOf`, single records through `one`; a few calls hand on the bare `json` as
 * `unknown`, or the `Response` as it is, and leave the reading to the caller. No state is held
 * between calls, so the order of the steps is up to the caller. `ReferenceLists` uses the
 * countries, wealth levels and income proofs from here for its own lists.
 */
import { Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';

import { KeyDescriptionResponse } from '#api/records/common/key-description';
import { City, CityOpening, Region } from '#api/records/personal-info/addresses';
import { OaoInitInfoRest, OnlineAccountOpening } from '#api/records/public/account-opening';
import { type ApiCallOptions, listOf, one } from '#core/http/json-request';
import type { Response } from '#core/http/response';
import { RestApi } from '#core/http/rest-api';

/** What people choose from when they open an account, and the checks on the way to it. */
@Injectable({ providedIn: 'root' })
export class OnlineAccountOpeningV1PublicApi extends RestApi {
  protected readonly path = '/public/v1/online_account_opening';

  getAllCities(options?: ApiCallOptions): Observable<City[]> {
    return this.send('GET', '/all-cities', options).pipe(map(listOf(City)));
  }
  /**
   * Yields `CityOpening` records, not the `City` of `getAllCities`, so the two results can't be
   * swapped. `options` is required because the path names a `regionID`.
   */
  getCitiesByRegionID(options: ApiCallOptions): Observable<CityOpening[]> {
    return this.send('GET', '/cities/{{regionID}}', options).pipe(map(listOf(CityOpening)));
  }
  getCountries(options?: ApiCallOptions): Observable<KeyDescriptionResponse[]> {
    return this.send('GET', '/countries', options).pipe(map(listOf(KeyDescriptionResponse)));
  }
  getRegions(options?: ApiCallOptions): Observable<Region[]> {
    return this.send('GET', '/regions', options).pipe(map(listOf(Region)));
  }
  /**
   * `ReferenceLists.getAdditionalIncomeProof` offers this list too, so a change here reaches the
   * additional income as well.
   */
  getProofMainIncome(options?: ApiCallOptions): Observable<KeyDescriptionResponse[]> {
    return this.send('GET', '/proof_main_income', options).pipe(map(listOf(KeyDescriptionResponse)));
  }
  getWealthLevels(options?: ApiCallOptions): Observable<KeyDescriptionResponse[]> {
    return this.send('GET', '/wealth_levels', options).pipe(map(listOf(KeyDescriptionResponse)));
  }
  getWealthLevelsKyc(options?: ApiCallOptions): Observable<KeyDescriptionResponse[]> {
    return this.send('GET', '/wealth_levels_kyc', options).pipe(map(listOf(KeyDescriptionResponse)));
  }
  /**
   * The payload passes through unparsed; its type is `unknown`, so a caller has to narrow it
   * before use.
   */
  getFatcaLink(options?: ApiCallOptions): Observable<unknown> {
    return this.send('GET', '/fatca-link', options).pipe(map(({ json }) => json));
  }

  getRetrieveSession(options?: ApiCallOptions): Observable<OnlineAccountOpening> {
    return this.send('GET', '/retrieve_session', options).pipe(map(one(OnlineAccountOpening)));
  }
  getRequestOTPByMobile(options: ApiCallOptions): Observable<Response> {
    return this.send('GET', '/requestOTP/{{mobile}}', options);
  }
  getValidateOTPByOtp(options: ApiCallOptions): Observable<unknown> {
    return this.send('GET', '/validateOTP/{{otp}}', options).pipe(map(({ json }) => json));
  }
  /**
   * Posts to `path` itself, with no segment below it.
   */
  postOnlineAccountOpeningPublic(options: ApiCallOptions): Observable<OnlineAccountOpening> {
    return this.send('POST', '', options).pipe(map(one(OnlineAccountOpening)));
  }
  postElmInfo(options: ApiCallOptions): Observable<OnlineAccountOpening> {
    return this.send('POST', '/elm_info', options).pipe(map(one(OnlineAccountOpening)));
  }
  /** Sends no body: the session knows what went wrong. */
  postHandleIamError({ headers }: ApiCallOptions = {}): Observable<OnlineAccountOpening> {
    // Only `headers` is taken from the options, so a body or params handed in go no further. The
    // default `{}` allows a call without arguments.
    return this.send('POST', '/handle_iam_error', { headers }).pipe(map(one(OnlineAccountOpening)));
  }
  /**
   * The answer is an `OaoInitInfoRest`, where the neighbouring steps answer with an
   * `OnlineAccountOpening`.
   */
  postInitInfo(options: ApiCallOptions): Observable<OaoInitInfoRest> {
    return this.send('POST', '/init_info', options).pipe(map(one(OaoInitInfoRest)));
  }
  postRetrievePartyInfo(options: ApiCallOptions): Observable<OnlineAccountOpening> {
    return this.send('POST', '/retrieve_party_info', options).pipe(map(one(OnlineAccountOpening)));
  }
  postRisk(options: ApiCallOptions): Observable<OnlineAccountOpening> {
    return this.send('POST', '/risk', options).pipe(map(one(OnlineAccountOpening)));
  }
  /**
   * This segment has hyphens, while `/validate_final_input` has underscores: the spelling of one
   * path says nothing about the next.
   */
  postValidatePreliminaryForm(options: ApiCallOptions): Observable<OnlineAccountOpening> {
    return this.send('POST', '/validate-preliminary-form', options).pipe(map(one(OnlineAccountOpening)));
  }
  postValidateFinalInput(options: ApiCallOptions): Observable<unknown> {
    return this.send('POST', '/validate_final_input', options).pipe(map(({ json }) => json));
  }
  /**
   * Nothing is mapped here or in `postSaveApplication`: the caller gets the `Response` and draws
   * its own conclusions.
   */
  postBlacklist(options: ApiCallOptions): Observable<Response> {
    return this.send('POST', '/blacklist', options);
  }
  postSaveApplication(options: ApiCallOptions): Observable<Response> {
    return this.send('POST', '/save_application', options);
  }
}
