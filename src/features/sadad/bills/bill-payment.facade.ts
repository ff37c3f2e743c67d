/*
 * Takes a payment of several bills from selection to receipt through one BillPaymentState. The
 * order is selectBills, setAmount where an amount changes, initiateMultiPayment, then
 * confirmMultiPayment; the receipt relies on the id in the payment store. The initiated getter
 * joins the bank's first answer with the customer's own choice, and that joined record is what
 * gets confirmed. Loading, renaming and deleting saved bills don't touch this state.
 */
import { computed, inject, Injectable, signal } from '@angular/core';
import { EMPTY, map, type Observable, switchMap } from 'rxjs';

import { Amount } from '#api/records/common/amount';
import { BillerBasic, BillerGroup } from '#api/records/sadad/billers';
import { BillDetail, DeleteBill, MultiBillPayment } from '#api/records/sadad/bills';
import { FacadeStore } from '#core/records/response-store';
import { type TransactionResult } from '#core/records/transaction-call';
import { copyOf } from '#core/records/transaction-state';
import { TransactionalUtil } from '#core/records/transactional-util';
import { PayingAccount } from '#shared/accounts/paying-account';
import { Choice } from '#shared/payments/choice';
import { methodOf, PaymentMethods, primaryAccountPays } from '#shared/payments/payment-methods';
import { CustomerFacade } from '#shared/session/customer-facade';

import { BillsPrivateApi } from '../api/bills-private.api';
import { billKey, totalToPay, withChosenPart } from '../bill-row';

export type BillsQuery = Partial<Record<'billerGroupId' | 'billerId' | 'subscribeNumber', string>>;

class BillPaymentState {
  /** The ticks in the list, which a step back finds again. */
  readonly choice = new Choice(billKey, withChosenPart);
  /**
   * Holds the copies made by selectBills. The total, the request and the matching of answer lines
   * are all based on it, so it has to stay unchanged between initiating and confirming.
   */
  readonly selectedBills = signal<readonly BillDetail[]>([]);
  readonly payer = primaryAccountPays();
  /** What the summary shows. The bank gets it a second time, and only that record is confirmed. */
  readonly initiated = new FacadeStore<MultiBillPayment>();
  readonly payment = new FacadeStore<MultiBillPayment>();
}

/** The saved bills, and the payment of several of them at once. */
@Injectable({ providedIn: 'root' })
export class BillPaymentFacade extends CustomerFacade<BillPaymentState> {
  private readonly billsApi = inject(BillsPrivateApi);
  private readonly paymentMethods = inject(PaymentMethods);
  private readonly transactions = inject(TransactionalUtil);

  readonly selectedMultipleBills = computed(() => this.state.selectedBills());
  readonly amountToPay = computed(() => totalToPay(this.selectedMultipleBills()));

  constructor() {
    super(() => new BillPaymentState());
  }

  get choice(): Choice<BillDetail> {
    return this.state.choice;
  }
  get payer(): PayingAccount {
    return this.state.payer;
  }
  /**
   * Undefined until the store has an answer. An amount in the answer wins over the locally
   * computed total, and the selected bills stand in only if the answer has no list of bills; an
   * empty list stays empty.
   */
  get initiated(): MultiBillPayment | undefined {
    const answer = this.state.initiated.value;
    const bills = answer?.bills?.map((line) => this.withChoice(line)) ?? [...this.selectedMultipleBills()];
    return answer && new MultiBillPayment({ ...answer, amount: answer.amount ?? this.amountToPay(), bills });
  }
  get multiBillPaymentRequestData(): MultiBillPayment | undefined {
    return this.state.payment.value;
  }

  loadBillsList(criteria: BillsQuery): Observable<BillDetail[]> {
    // Drops empty and undefined criteria, so a billerId of "010" with a subscribeNumber of "" is
    // sent as the billerId alone.
    const query = Object.fromEntries(Object.entries(criteria).filter(([, value]) => value));
    return this.billsApi.getBillsPrivate({ query });
  }

  getBillersGroup(): Observable<BillerGroup[]> {
    return this.billsApi.getBillersGroup();
  }

  getBillers(): Observable<BillerBasic[]> {
    return this.billsApi.getBillers();
  }

  /** Also for a mobile number, which the bank keeps as a bill. */
  postUpdateNickname(bill: BillDetail, nickname: string): Observable<unknown> {
    return this.billsApi.postUpdateNicknameByBillIndex({
      params: { billIndex: bill.id ?? '' },
      body: new BillDetail({ ...bill, nickname }),
    });
  }

  deleteSingleBill(bill: BillDetail): Observable<TransactionResult<DeleteBill>> {
    return this.transactions.run({
      ...this.billsApi.deletions,
      body: new DeleteBill({ bill, type: 'DELETE_BILL', alreadyExecuted: false }),
    });
  }

  /** Takes copies, without what an earlier try has left on them. */
  selectBills(bills: readonly BillDetail[]): void {
    // A part chosen earlier survives: a bill of 100 with an amount of 40 stays at 40, and without
    // an amount it becomes 100. A missing payment type is filled with the first one in the bill's
    // list, if there is one.
    const toPay = (bill: BillDetail) =>
      new BillDetail({
        ...bill,
        amount: bill.amount ?? bill.amountBill,
        paymentType: bill.paymentType ?? bill.paymentTypeList?.[0]?.id,
        executionStatus: undefined,
        errorDescription: undefined,
      });
    this.state.selectedBills.set(bills.map(toPay));
  }

  /**
   * The bill must be the very object now in selectedBills, because it is found by identity. Each
   * call replaces that object, so a reference kept from before an earlier call no longer matches.
   * The choice is updated too, so that a step back shows the same amount.
   */
  setAmount(bill: BillDetail, amount: Amount): void {
    const changed = new BillDetail({ ...bill, amount });
    this.state.selectedBills.update((bills) => bills.map((other) => (other === bill ? changed : other)));
    this.choice.change(changed);
  }

  initiateMultiPayment(): Observable<MultiBillPayment> {
    const { initiated: store, payer } = this.state;
    // Read once at the call, so the amount that is checked against the account and the bills that
    // are sent belong together even if the selection changes meanwhile.
    const [amount, bills] = [this.amountToPay(), [...this.selectedMultipleBills()]];
    // The payment is created only after methodIfEnough has emitted a method; an error there means
    // that no request to create it is made.
    return this.paymentMethods.methodIfEnough(payer, amount).pipe(
      map((method) => new MultiBillPayment({ ...method, amount, bills, alreadyExecuted: false })),
      switchMap((body) => this.transactions.create({ ...this.billsApi.multiPayments, body, store })),
    );
  }

  confirmMultiPayment(): Observable<TransactionResult<MultiBillPayment>> {
    // The payer's method is spread last and so replaces the one from the initiated record. Before
    // initiateMultiPayment has filled its store, the body would hold nothing but that method.
    const body = new MultiBillPayment({ ...this.initiated, ...methodOf(this.payer) });
    // A store apart from the initiated one, so the outcome doesn't overwrite what the summary is
    // built from.
    return this.transactions.run({ ...this.billsApi.multiPayments, body, store: this.state.payment });
  }

  /** The payment as the bank keeps it. */
  getMultiPaymentTransactionDetailsById(id: MultiBillPayment['id']): Observable<MultiBillPayment> {
    // Where the endpoint has no read function, the result completes without a value instead of
    // failing.
    return this.billsApi.multiPayments.read?.({ params: { id: id ?? '' } }) ?? EMPTY;
  }

  getMultiPaymentDataPDF(): Observable<Blob> {
    // Takes the id from the payment store, so it belongs after confirmMultiPayment; before that
    // the id is undefined.
    return this.billsApi.multiPayments.receipt(this.multiBillPaymentRequestData?.id);
  }

  /** A bill of the bank's answer to a payment. What the answer leaves out is as the customer has chosen it. */
  withChoice(line: BillDetail): BillDetail {
    // Biller and subscription decide if the line has both, even when the ids differ; otherwise the
    // ids are compared. The check for undefined keeps two bills without an id from counting as the
    // same.
    const isSame = (bill: BillDetail) =>
      line.biller && line.subscription ? billKey(bill) === billKey(line) : line.id !== undefined && bill.id === line.id;
    // A line that matches no selected bill serves as its own base, so it still appears in the
    // result.
    return copyOf(this.selectedMultipleBills().find(isSame) ?? line, line.json());
  }
}
