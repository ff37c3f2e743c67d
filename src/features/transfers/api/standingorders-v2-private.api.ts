/*
 * Offers the two-phase resource that cancels standing orders under the v2 path, with
 * `StandingOrdersCancel` as its record.
 */
import { Injectable } from '@angular/core';

import { StandingOrdersCancel } from '#api/records/transfers/standing-orders';
import { RestApi } from '#core/http/rest-api';

/** Requests to delete standing orders. */
@Injectable({ providedIn: 'root' })
export class StandingordersV2PrivateApi extends RestApi {
  protected readonly path = '/private/v2/standingorders';

  readonly cancellations = this.twoPhase(StandingOrdersCancel, '/cancel');
}
