/*
 * Offers the two-phase descriptor for instalment payments, bound to its record type, and adds no
 * requests of its own.
 */
import { Injectable } from '@angular/core';

import { AutoLeasingPayment } from '#api/records/leases/auto-leases';
import { RestApi } from '#core/http/rest-api';

/** Payments of instalments. */
@Injectable({ providedIn: 'root' })
export class LeasePayApi extends RestApi {
  protected readonly path = '/private/v1/autoLeasingPayment';

  readonly payments = this.twoPhase(AutoLeasingPayment);
}
