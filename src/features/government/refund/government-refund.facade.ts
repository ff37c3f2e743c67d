/*
 * Keeps the state of one refund claim and makes the calls that belong to it: beneficiaries, the
 * claim itself and its receipt. The service and form data come from the shared base facade; the
 * claim is built from them, and its answer lands in the `refund` store, from which the result
 * pages and the receipt read. A failure text is kept beside it, because a claim can fail without
 * any stored answer.
 */
import { Injectable } from '@angular/core';
import { type Observable, tap } from 'rxjs';

import { MOIApplicationConfig } from '#api/records/government/payments';
import { MOIRefund } from '#api/records/government/refunds';
import { BillDetail } from '#api/records/sadad/bills';
import { errorBody } from '#core/http/response';
import { FacadeStore } from '#core/records/response-store';
import type { TransactionResult } from '#core/records/transaction-call';

import { GovernmentRequestFacade, GovernmentRequestState } from '../government-request';

/**
 * Adds to the common request state what only a refund has. The constructor below passes a factory
 * and not an instance, so the base class can make a fresh state.
 */
class GovernmentRefundState extends GovernmentRequestState {
  errorMessage?: string;
  readonly refund = new FacadeStore<MOIRefund>();
}

/** The description may come in Arabic, so the code counts as well. */
export const isRejected = ({ result }: MOIRefund): boolean =>
  result?.refundStatusCode === 'REJECTED' || result?.refundStatusDescription === 'Rejected';

/** Carries a claim for a refund from the choice of its service to the receipt. */
@Injectable({ providedIn: 'root' })
export class GovernmentRefundFacade extends GovernmentRequestFacade<GovernmentRefundState> {
  readonly type = 'REFUND';

  constructor() {
    super(() => new GovernmentRefundState());
  }

  get refundRequestData(): MOIRefund | undefined {
    return this.state.refund.value;
  }

  /** Why the last claim failed, if the bank has said so. */
  get refundErrorMessage(): string | undefined {
    return this.state.errorMessage;
  }

  /** Whose fee it is or, for a vehicle, its number. */
  get enteredId(): string {
    // Uses `||`, so an empty id is passed over as well as a missing one: an id of '' with a first
    // param of '1234' gives '1234', and with neither it gives a dash.
    return this.formData?.id || this.formData?.params?.[0]?.value || '-';
  }

  loadBeneficiaries(): Observable<BillDetail[]> {
    const { billerId, key = '' } = this.selectedService ?? {};
    // `biller` is left out of the query altogether when the service has no biller id, instead of
    // being sent empty.
    return this.moiPrivateApi.getRefundBeneficiariesMOI({
      query: { ...(billerId && { biller: billerId }), service: key },
    });
  }

  initiateRefundTransaction(): Observable<TransactionResult<MOIRefund>> {
    // Held in a constant so that a late answer is written to the state the claim started from,
    // even if `this.state` has been replaced by then.
    const state = this.state;
    const body = new MOIRefund({
      account: this.account.account(),
      alreadyExecuted: false,
      beneficiaryId: this.formData?.id,
      biller: this.selectedService?.billerId,
      params: this.params(),
      service: this.selectedService?.key,
      type: 'MOI_REFUND',
    });
    // Cleared before sending, so a second try does not start with the message of the first.
    state.errorMessage = undefined;
    return this.transactions.run({ ...this.moiPrivateApi.refunds, body, store: state.refund }).pipe(
      tap({
        // A rejected claim still arrives as a successful answer, so its description is stored
        // here. Without a description the message stays undefined, which the failed page shows as
        // unexplained.
        next: ({ record }) =>
          (state.errorMessage = isRejected(record) ? record.result?.refundStatusDescription : undefined),
        // `tap` only looks on: the error still reaches the subscriber after its message is stored.
        error: (failure: unknown) => (state.errorMessage = errorBody(failure).message),
      }),
    );
  }

  getReceipt(): Observable<Blob> {
    return this.moiPrivateApi.refunds.receipt(this.refundRequestData?.id);
  }

  protected requestConfig(): Observable<MOIApplicationConfig> {
    return this.moiPrivateApi.getRefundRefundConfig();
  }
}
