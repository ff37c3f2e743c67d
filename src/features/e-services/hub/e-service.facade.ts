/*
 * Asks six services at once and answers with one map of states. statusOf turns an answer into a
 * state and a failure into undefined, which the list shows as unknown. A failure that ends the
 * session passes through and fails the whole load. The map comes out once, after the slowest
 * request has completed.
 */
import { inject, Injectable } from '@angular/core';
import { catchError, forkJoin, map, type Observable, of } from 'rxjs';

import { TransfersPrivateApi } from '#features/transfers/api/transfers-private.api';
import { UsersPrivateApi } from '#shared/customer/api/users-private.api';
import { endsSession } from '#shared/page/failures';

import { AbsherPrivateApi } from '../absher/absher-private.api';
import { IpsPrivateApi } from '../ips/ips-private.api';
import { SemahRegistrationPrivateApi } from '../simah/semah-registration-private.api';
import { VeltraTokenFacade } from '../veltra/veltra-token.facade';
import type { EServiceStatusMap } from './e-services';

/**
 * The catch stands after the map, so an answer that read throws on also ends as undefined.
 */
function statusOf<Answer, Status>(answer$: Observable<Answer>, read: (answer: Answer) => Status) {
  return answer$.pipe(
    map(read),
    catchError((failure: unknown) => {
      if (endsSession(failure)) throw failure;
      // forkJoin fails as soon as one source does, so the failure has to become a value here.
      return of(undefined);
    }),
  );
}

/** Which e-services the customer is registered for. It keeps nothing, so the list never shows an old state. */
@Injectable({ providedIn: 'root' })
export class EServiceFacade {
  private readonly absherApi = inject(AbsherPrivateApi);
  private readonly ipsApi = inject(IpsPrivateApi);
  private readonly simahApi = inject(SemahRegistrationPrivateApi);
  private readonly transfersApi = inject(TransfersPrivateApi);
  private readonly usersApi = inject(UsersPrivateApi);
  private readonly veltraFacade = inject(VeltraTokenFacade);

  /** One failure never stops the others. */
  loadEServices(): Observable<EServiceStatusMap> {
    // Pelix keeps its count: 0 leads the list to registration, 3 to management. A null
    // hasActiveToken becomes undefined, so it counts as unknown and not as unregistered.
    return forkJoin({
      Absher: statusOf(this.absherApi.getActivateDetails(), ({ idNumber }) => !!idNumber),
      P2P: statusOf(this.transfersApi.getP2pCheckP2PStatus(), ({ active }) => active === true),
      IPS: statusOf(this.ipsApi.getProxyInquiryAccounts(), ({ length }) => length > 0),
      PELIX: statusOf(this.usersApi.getPelixManage(), ({ length }) => length),
      SiMAH: statusOf(this.simahApi.getSemahRegistrationPrivate(), ({ personIdNumber }) => !!personIdNumber),
      VeltraToken: statusOf(this.veltraFacade.getTokens(), ({ hasActiveToken }) => hasActiveToken ?? undefined),
    });
  }
}
