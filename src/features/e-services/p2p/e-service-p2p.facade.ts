import { inject, Injectable } from '@angular/core';
import type { Observable } from 'rxjs';

import type { UserPPDto } from '#api/records/transfers/peer-to-peer';
import { TransfersPrivateApi } from '#features/transfers/api/transfers-private.api';

/** The customer's subscription to payments by mobile number. */
@Injectable({ providedIn: 'root' })
export class EServiceP2PFacade {
  private readonly transferApi = inject(TransfersPrivateApi);

  /** `active` tells whether the customer is subscribed. */
  loadP2pStatus(): Observable<UserPPDto> {
    return this.transferApi.getP2pCheckP2PStatus();
  }
}
