import { Injectable } from '@angular/core';

import { CapitalTransfer } from '#api/records/transfers/capital';
import { RestApi } from '#core/http/rest-api';

/** Money that goes from an account to the cash account of a fund account. */
@Injectable({ providedIn: 'root' })
export class CapitaltransfersPrivateApi extends RestApi {
  protected readonly path = '/private/v1/capitaltransfers';

  readonly transfers = this.twoPhase(CapitalTransfer);
}
