/*
 * Takes a one-time bill from the typed biller and number through the inquiry to the payment and
 * its receipt. The pages write into the drafts; chooseBill drops an amount that belongs to another
 * bill, getBillDetails stores the bill found, and confirmOneTimePayment builds the payment from
 * that bill, the amount and the payer. The stored response then supplies the id for reading the
 * payment back and for the receipt, so those two come last.
 */
import { inject, Injectable, signal } from '@angular/core';
import { EMPTY, map, type Observable, tap } from 'rxjs';

import { Amount } from '#api/records/common/amount';
import { BillerBasic } from '#api/records/sadad/billers';
import { BillDetail, BillPayment } from '#api/records/sadad/bills';
import { FacadeStore } from '#core/records/response-store';
import { type TransactionResult } from '#core/records/transaction-call';
import { copyOf } from '#core/records/transaction-state';
import { TransactionalUtil } from '#core/records/transactional-util';
import { PayingAccount } from '#shared/accounts/paying-account';
import { amountOf, knownPrice } from '#shared/money/money';
import { methodOf, primaryAccountPays } from '#shared/payments/payment-methods';
import { CustomerFacade } from '#shared/session/customer-facade';

import { BillsPrivateApi } from '../api/bills-private.api';

/** The Ministry of Justice, the one biller that lets the customer choose the amount. */
const JUSTICE = '169';

class OneTimeState {
  readonly draft: { biller?: BillerBasic; subscriberNo?: string } = {};
  /** Names the bill that the amount was typed for. */
  bill = '';
  /**
   * Replaced by a new object when the bill changes, unlike draft, which stays the same object.
   * Read it through the getter each time, since a reference kept from before would point to a
   * dropped amount.
   */
  amountDraft: { amount?: number } = {};
  readonly inquiryBill = signal<BillDetail | undefined>(undefined);
  readonly payer = primaryAccountPays();
  readonly payment = new FacadeStore<BillPayment>();
}

/** Pays one bill without saving it. */
@Injectable({ providedIn: 'root' })
export class SadadOneTimePaymentFacade extends CustomerFacade<OneTimeState> {
  private readonly billsApi = inject(BillsPrivateApi);
  private readonly transactions = inject(TransactionalUtil);

  constructor() {
    super(() => new OneTimeState());
  }

  get draft() {
    return this.state.draft;
  }
  get amountDraft() {
    return this.state.amountDraft;
  }
  get payer(): PayingAccount {
    return this.state.payer;
  }
  get isMinistryOfJustice(): boolean {
    return this.draft.biller?.id === JUSTICE;
  }
  /** The bill as it is sent. A chosen amount replaces the billed one too. */
  get billDetails(): BillDetail {
    const bill = this.state.inquiryBill();
    // For the Ministry of Justice the typed amount counts, and zero stands in until one is typed.
    // If 80 was billed and 50 typed, both amount fields carry 50; for another biller both carry
    // the billed 80.
    const amount = this.isMinistryOfJustice ? amountOf(this.amountDraft.amount ?? 0) : bill?.amountBill;
    return new BillDetail({ ...bill, amount, amountBill: amount, paymentType: 'POST' });
  }
  get paymentAmount(): Amount | undefined {
    const { amount, totalAmount } = this.billDetails;
    // A total from the inquiry is still on the bill after the amount was replaced, so it must not
    // win over a chosen amount. For other billers it does: with 100 billed and a total of 115, 115
    // is paid, and without a total, 100.
    return this.isMinistryOfJustice ? amount : (totalAmount ?? amount);
  }
  get oneTimePaymentResponse(): BillPayment | undefined {
    return this.state.payment.value;
  }

  /** Another bill starts without an amount. */
  chooseBill(): void {
    const { state } = this;
    // Biller and number together name the bill. Going back and on with 169 and 123 keeps the
    // amount, while changing the number to 456 drops it.
    const bill = `${state.draft.biller?.id} ${state.draft.subscriberNo}`;
    if (bill !== state.bill) state.amountDraft = {};
    state.bill = bill;
  }

  getBillDetails(): Observable<BillDetail> {
    const { draft, inquiryBill } = this.state;
    const body = new BillDetail({ biller: draft.biller?.id, subscription: draft.subscriberNo });
    // The description isn't sent with the inquiry. It is added to this second record, which is
    // combined with the answer, so that it can be shown with the bill.
    const asked = new BillDetail({ ...body, billerDescription: draft.biller?.description });
    return this.billsApi.getPaymentsInquiryBill({ body }).pipe(
      map((bill) => copyOf(asked, bill.json())),
      tap((bill) => {
        // Runs before the bill is stored: if it throws, the caller gets the error and the signal
        // keeps its earlier value. Its result isn't used.
        knownPrice(bill.amountBill);
        inquiryBill.set(bill);
      }),
    );
  }

  confirmOneTimePayment(): Observable<TransactionResult<BillPayment>> {
    const body = new BillPayment({
      ...methodOf(this.payer),
      amount: this.paymentAmount,
      bill: this.billDetails,
      alreadyExecuted: false,
    });
    // The store passed here is the one that oneTimePaymentResponse reads, which is how the later
    // calls learn the payment's id.
    return this.transactions.run({ ...this.billsApi.payments, body, store: this.state.payment });
  }

  /** The payment as the bank keeps it. */
  loadPaymentTransaction(): Observable<BillPayment> {
    // Where the API offers no read, the result completes without a value, so a caller must not
    // count on getting one.
    return this.billsApi.payments.read?.({ params: { id: this.oneTimePaymentResponse?.id ?? '' } }) ?? EMPTY;
  }

  getOneTimePaymentPDF(): Observable<Blob> {
    return this.billsApi.payments.receipt(this.oneTimePaymentResponse?.id);
  }
}
