/*
 * Offers one two-phase resource for authorisations in a GCC country; the class sends nothing
 * itself and leaves the run to its caller.
 */
import { Injectable } from '@angular/core';

import { AutoLeaseGccCountryIssueDrivingAuth } from '#api/records/vehicles/driving-authorisations';
import { RestApi } from '#core/http/rest-api';

@Injectable({ providedIn: 'root' })
export class GccCountryIssueDrivingAuthPrivateApi extends RestApi {
  protected readonly path = '/private/v1/gccCountryIssueDrivingAuth';

  readonly authorisations = this.twoPhase(AutoLeaseGccCountryIssueDrivingAuth);
}
