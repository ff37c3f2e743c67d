import { inject, Injectable } from '@angular/core';
import { filter, type Observable, tap } from 'rxjs';

import {
  FeeInquiryResponse,
  MOIApplicationConfig,
  MoiPayment,
  MoiPaymentFee,
  MoiPaymentFeeData,
} from '#api/records/government/payments';
import { BillDetail } from '#api/records/sadad/bills';
import { FacadeStore } from '#core/records/response-store';
import type { TransactionResult } from '#core/records/transaction-call';

import { MoiBeneficiariesFacade } from '../beneficiaries/moi-beneficiaries.facade';
import { GovernmentRequestFacade, GovernmentRequestState } from '../government-request';

class GovernmentPaymentState extends GovernmentRequestState {
  /** The fee with the question that it answers, so that nothing else can be paid with it. */
  inquiry?: { readonly feeData: MoiPaymentFeeData; readonly fee: FeeInquiryResponse };
  readonly payment = new FacadeStore<MoiPayment>();
}

/** Carries a government payment from the choice of its service to the receipt. */
@Injectable({ providedIn: 'root' })
export class GovernmentPaymentFacade extends GovernmentRequestFacade<GovernmentPaymentState> {
  private readonly beneficiariesFacade = inject(MoiBeneficiariesFacade);

  readonly type = 'PAYMENT';

  constructor() {
    super(() => new GovernmentPaymentState());
  }

  get calculateFeeResponseData(): FeeInquiryResponse | undefined {
    return this.state.inquiry?.fee;
  }

  get createdGovernmentPaymentResponseData(): MoiPayment | undefined {
    return this.state.payment.value;
  }

  loadBeneficiaries(): Observable<BillDetail[]> {
    return this.beneficiariesFacade.getBeneficiaries();
  }

  /** Ends without a value when the form has changed meanwhile: that fee would be somebody else's. */
  calculateFee(): Observable<FeeInquiryResponse> {
    const { state, formData, selectedService } = this;
    const feeData = new MoiPaymentFeeData({
      beneficiaryId: formData?.id,
      billerCode: selectedService?.billerId,
      serviceCode: selectedService?.key,
      params: this.params(),
    });
    state.inquiry = undefined;
    return this.moiPrivateApi.postCalculateFee({ body: feeData }).pipe(
      filter(() => this.formData === formData),
      tap((fee) => (state.inquiry = { feeData, fee })),
    );
  }

  createNewGovernmentPayment(): Observable<TransactionResult<MoiPayment>> {
    const { beneficiaryName, billerID, dueAmount, feeReferenceId, sadadReferenceId } =
      this.calculateFeeResponseData ?? {};
    const body = new MoiPayment({
      account: this.account.account(),
      alreadyExecuted: false,
      amount: dueAmount,
      fee: new MoiPaymentFee({ amount: dueAmount, beneficiaryName, billerID, feeReferenceId, sadadReferenceId }),
      feeData: this.state.inquiry?.feeData,
      type: 'MOI_PAYMENT',
    });
    return this.transactions.run({ ...this.moiPrivateApi.payments, body, store: this.state.payment });
  }

  getGovernmentPaymentPDF(): Observable<Blob> {
    return this.moiPrivateApi.payments.receipt(this.createdGovernmentPaymentResponseData?.id);
  }

  protected requestConfig(): Observable<MOIApplicationConfig> {
    return this.moiPrivateApi.getPaymentConfig();
  }
}
