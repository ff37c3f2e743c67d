/*
 * Sends the cancellation of an international transfer, a local transfer or a standing order as a
 * transaction. Each method joins the endpoint's description with the request body, a store of its
 * own and the common loader, and passes the whole to TransactionalUtil. The caller gets back the
 * observable of the MFA check result.
 */
import { inject, Injectable } from '@angular/core';
import type { Observable } from 'rxjs';

import type { SARIECancellationRequest, SWIFTCancellationRequest } from '#api/records/transfers/cancellations';
import type { StandingOrdersCancel } from '#api/records/transfers/standing-orders';
import { Loader } from '#core/records/loader';
import type { MfaCheckResult } from '#core/records/mfa.service';
import { FacadeStore } from '#core/records/response-store';
import { TransactionalUtil } from '#core/records/transactional-util';
import { CustomerFacade } from '#shared/session/customer-facade';

import { SariePrivateApi } from './api/sarie-private.api';
import { StandingordersV2PrivateApi } from './api/standingorders-v2-private.api';
import { SwiftPrivateApi } from './api/swift-private.api';

/**
 * Each kind of cancellation has its own store, so the answer to one does not replace that of
 * another.
 */
class CancelTransferFacadeState {
  /**
   * Shared by the three cancellations, so it cannot tell which of them is running.
   */
  readonly loader = new Loader();
  readonly swiftCancellationRequest = new FacadeStore<SWIFTCancellationRequest>();
  readonly localCancellationRequest = new FacadeStore<SARIECancellationRequest>();
  readonly standingOrderCancellationRequest = new FacadeStore<StandingOrdersCancel>();
}

/** Calls money back that is still on its way, and ends standing orders. */
@Injectable({ providedIn: 'root' })
export class CancelTransferFacade extends CustomerFacade<CancelTransferFacadeState> {
  private readonly sarieApi = inject(SariePrivateApi);
  private readonly standingOrdersApi = inject(StandingordersV2PrivateApi);
  private readonly swiftApi = inject(SwiftPrivateApi);
  private readonly transactionalUtil = inject(TransactionalUtil);

  constructor() {
    // Passes a function instead of a ready state, so that the base class decides when a state is
    // built.
    super(() => new CancelTransferFacadeState());
  }

  /**
   * The endpoint's description is spread first, so `body`, `store` and `loader` win over entries
   * of the same name. The other two methods keep this order as well.
   */
  cancelInternationalTransfer(body: SWIFTCancellationRequest): Observable<MfaCheckResult> {
    return this.transactionalUtil.run({
      ...this.swiftApi.cancellations,
      body,
      store: this.state.swiftCancellationRequest,
      loader: this.state.loader,
    });
  }

  cancelLocalTransfer(body: SARIECancellationRequest): Observable<MfaCheckResult> {
    return this.transactionalUtil.run({
      ...this.sarieApi.cancellations,
      body,
      store: this.state.localCancellationRequest,
      loader: this.state.loader,
    });
  }

  /**
   * Goes through the V2 standing orders API, unlike CharityFacade, which sets up repeated
   * donations through StandingOrdersPrivateApi.
   */
  cancelStandingOrderTransfer(body: StandingOrdersCancel): Observable<MfaCheckResult> {
    return this.transactionalUtil.run({
      ...this.standingOrdersApi.cancellations,
      body,
      store: this.state.standingOrderCancellationRequest,
      loader: this.state.loader,
    });
  }
}
