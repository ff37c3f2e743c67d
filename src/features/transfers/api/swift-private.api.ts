import { Injectable } from '@angular/core';

import { SWIFTCancellationRequest } from '#api/records/transfers/cancellations';
import { RestApi } from '#core/http/rest-api';

/** Requests to call back money that is on its way to a bank abroad. */
@Injectable({ providedIn: 'root' })
export class SwiftPrivateApi extends RestApi {
  protected readonly path = '/private/v1/swift';

  readonly cancellations = this.twoPhase(SWIFTCancellationRequest, '/cancellations');
  readonly statementCancellations = this.twoPhase(SWIFTCancellationRequest, '/cancellations/statement');
}
