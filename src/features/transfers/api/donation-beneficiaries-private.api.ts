/*
 * Lists the donation beneficiaries as records and fetches their logos, each with a call of its
 * own.
 */
import { Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';

import { DonationBeneficiary } from '#api/records/transfers/donations';
import { type ApiCallOptions, fileOf, listOf } from '#core/http/json-request';
import { RestApi } from '#core/http/rest-api';

/** The charities that the bank takes donations for. */
@Injectable({ providedIn: 'root' })
export class DonationBeneficiariesPrivateApi extends RestApi {
  protected readonly path = '/private/v1/donationBeneficiaries';

  getDonationBeneficiariesPrivate(options?: ApiCallOptions): Observable<DonationBeneficiary[]> {
    return this.send('GET', '', options).pipe(map(listOf(DonationBeneficiary)));
  }
  /**
   * The logo comes as a `Blob`, so whoever shows it through an object URL also has to revoke that
   * URL.
   */
  getLogoById(options: ApiCallOptions): Observable<Blob> {
    return this.send('GET', '/{{id}}/logo', options, { responseType: 'blob' }).pipe(map(fileOf));
  }
}
