/*
 * Offers a two-phase resource for each kind of standing order, and one to cancel them. The record
 * class and the suffix go together: a body built for one resource does not fit another.
 */
import { Injectable } from '@angular/core';

import {
  DonationStandingOrder,
  IntlStandingOrder,
  LocalStandingOrder,
  OwnStandingOrder,
  StandingOrder,
  StandingOrdersCancel,
} from '#api/records/transfers/standing-orders';
import { RestApi } from '#core/http/rest-api';

/** New standing orders: a resource for each kind of recipient. */
@Injectable({ providedIn: 'root' })
export class StandingOrdersPrivateApi extends RestApi {
  protected readonly path = '/private/v1/standingorders';

  readonly own = this.twoPhase(OwnStandingOrder, '/own');
  readonly bank = this.twoPhase(StandingOrder, '/bank');
  readonly local = this.twoPhase(LocalStandingOrder, '/local');
  readonly intl = this.twoPhase(IntlStandingOrder, '/intl');
  readonly donations = this.twoPhase(DonationStandingOrder, '/donations');
  /**
   * The v2 class has a resource with the same record and suffix, but under its own path.
   */
  readonly cancellations = this.twoPhase(StandingOrdersCancel, '/cancel');
}
