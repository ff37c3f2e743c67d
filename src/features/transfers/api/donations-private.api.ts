/*
 * Offers one two-phase resource for `DonationsTransfer`, at the class's own path because
 * `twoPhase` gets no suffix.
 */
import { Injectable } from '@angular/core';

import { DonationsTransfer } from '#api/records/transfers/donations';
import { RestApi } from '#core/http/rest-api';

/** Donations that are made once. */
@Injectable({ providedIn: 'root' })
export class DonationsPrivateApi extends RestApi {
  protected readonly path = '/private/v1/donations';

  readonly donations = this.twoPhase(DonationsTransfer);
}
