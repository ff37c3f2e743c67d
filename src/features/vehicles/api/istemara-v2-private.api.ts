/*
 * Covers the registration with a preload, the choices of branch and delivery method, the renewal
 * fees, a PDF for a lost one and a two-phase resource. The reads stand alone, and only
 * `registrations` is meant to be run as a transaction.
 */
import { Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';

import { KeyDescriptionResponse } from '#api/records/common/key-description';
import { IstemaraRest, RenewalCarFeesResponse } from '#api/records/vehicles/registration';
import { type ApiCallOptions, fileOf, listOf, one } from '#core/http/json-request';
import { RestApi } from '#core/http/rest-api';

/** The registration of a leased car. */
@Injectable({ providedIn: 'root' })
export class IstemaraV2PrivateApi extends RestApi {
  protected readonly path = '/private/v2/istemara';

  /**
   * It shares its record class with version 1 but not its path, so the type checker does not
   * notice if the two resources are swapped.
   */
  readonly registrations = this.twoPhase(IstemaraRest);

  getPreloadByAccountIndex(options: ApiCallOptions): Observable<IstemaraRest> {
    return this.send('GET', '/preload/{{accountIndex}}', options).pipe(map(one(IstemaraRest)));
  }
  getPreloadRetrieveDeliveryMethods(): Observable<KeyDescriptionResponse[]> {
    return this.send('GET', '/preload/retrieveDeliveryMethods').pipe(map(listOf(KeyDescriptionResponse)));
  }
  getLostSelfServicePdfByLoanAccountNumber(options: ApiCallOptions): Observable<Blob> {
    // This path goes by the loan account number and not by the index that the preload takes.
    return this.send('GET', '/lost/selfService/{{loanAccountNumber}}/pdf', options, { responseType: 'blob' }).pipe(
      map(fileOf),
    );
  }
  getPreloadRetrieveBranches(): Observable<KeyDescriptionResponse[]> {
    return this.send('GET', '/preload/retrieveBranches').pipe(map(listOf(KeyDescriptionResponse)));
  }
  getFees(): Observable<RenewalCarFeesResponse> {
    // Unlike the fees of version 1, these take neither an account nor dates.
    return this.send('GET', '/fees').pipe(map(one(RenewalCarFeesResponse)));
  }
}
