import { Injectable } from '@angular/core';

import { SARIECancellationRequest } from '#api/records/transfers/cancellations';
import { RestApi } from '#core/http/rest-api';

/** Requests to call back money that is on its way to another bank in the country. */
@Injectable({ providedIn: 'root' })
export class SariePrivateApi extends RestApi {
  protected readonly path = '/private/v1/sarie';

  readonly cancellations = this.twoPhase(SARIECancellationRequest, '/cancellations');
}
