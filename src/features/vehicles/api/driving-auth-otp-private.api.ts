/*
 * Asks for the code by mobile number, alone or together with the driver's national id, and maps
 * either answer to one `AutoLeaseGCCAuthLetterOTP`.
 */
import { Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';

import { AutoLeaseGCCAuthLetterOTP } from '#api/records/vehicles/driving-authorisations';
import { type ApiCallOptions, one } from '#core/http/json-request';
import { RestApi } from '#core/http/rest-api';

/** Has Absher send its code. */
@Injectable({ providedIn: 'root' })
export class DrivingAuthOTPPrivateApi extends RestApi {
  protected readonly path = '/private/v1/drivingAuthOTP';

  getDrivingAuthOTPPrivateByAbsherMobileNumberAndDriverNationalId(
    options: ApiCallOptions,
  ): Observable<AutoLeaseGCCAuthLetterOTP> {
    // Although it is a GET, this call has an effect, as a code is sent. Make it when the user asks
    // for a code and not to refresh data.
    return this.send('GET', '/{{absherMobileNumber}}/{{driverNationalId}}', options).pipe(
      map(one(AutoLeaseGCCAuthLetterOTP)),
    );
  }
  getDrivingAuthOTPPrivateByAbsherMobileNumber(options: ApiCallOptions): Observable<AutoLeaseGCCAuthLetterOTP> {
    return this.send('GET', '/{{absherMobileNumber}}', options).pipe(map(one(AutoLeaseGCCAuthLetterOTP)));
  }
}
