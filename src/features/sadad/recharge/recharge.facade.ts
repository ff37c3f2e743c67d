/*
 * Holds the state of one mobile recharge and talks to the bank about it. startRecharge sets the
 * operator and numbers, postSadadRecharge gets a quote with VAT for the entered amounts, and
 * confirmSadadRecharge pays what was quoted. The quote and the payment are stored apart, and the
 * review and result pages read them from here. The calls have to come in that order, since each
 * builds on the state left by the one before.
 */
import { inject, Injectable } from '@angular/core';
import { TranslateService } from '@ngx-translate/core';
import { map, type Observable, of, switchMap, tap } from 'rxjs';

import { Amount } from '#api/records/common/amount';
import { BillDetail } from '#api/records/sadad/bills';
import { MultiBillMobilityPayment } from '#api/records/sadad/mobile-recharge';
import { toChooseFrom } from '#core/http/response';
import { FacadeStore } from '#core/records/response-store';
import { type TransactionResult } from '#core/records/transaction-call';
import { TransactionalUtil } from '#core/records/transactional-util';
import { PayingAccount } from '#shared/accounts/paying-account';
import { amountOf, roundMoney, sumOf } from '#shared/money/money';
import { methodOf, PaymentMethods, primaryAccountPays } from '#shared/payments/payment-methods';
import { withPrice } from '#shared/payments/with-price';
import { CustomerFacade } from '#shared/session/customer-facade';

import { BillsPrivateApi } from '../api/bills-private.api';
import { totalToPay } from '../bill-row';
import { type MobilityType } from '../mobiles/operators';

/**
 * The choices for LEBARA, offered without a request.
 */
const LEBARA_AMOUNTS = [50, 100, 200, 300];
/** Only to tell whether the first request may name a method; the bank works the VAT out. */
const WITH_VAT = 1.15;

/**
 * Everything that belongs to one recharge, gathered in one object so that it can be created afresh
 * as a whole.
 */
class RechargeState {
  mobilityType: MobilityType = 'MOBILY';
  selectedBills: readonly BillDetail[] = [];
  readonly payer = primaryAccountPays();
  /** The amounts with their VAT, for the review. Only a second record is confirmed. */
  readonly quote = new FacadeStore<MultiBillMobilityPayment>();
  /**
   * The answer to the confirmation. Kept apart from the quote, so that paying does not overwrite
   * the figures of the review.
   */
  readonly payment = new FacadeStore<MultiBillMobilityPayment>();
}

/** Tops up one or several numbers of one operator. */
@Injectable({ providedIn: 'root' })
export class SadadRechargeFacade extends CustomerFacade<RechargeState> {
  private readonly billsApi = inject(BillsPrivateApi);
  private readonly paymentMethods = inject(PaymentMethods);
  private readonly transactions = inject(TransactionalUtil);
  private readonly translate = inject(TranslateService);

  constructor() {
    // Given as a factory rather than an object, so that each state made from it has its own stores
    // and payer.
    super(() => new RechargeState());
  }

  get selectedBills(): readonly BillDetail[] {
    return this.state.selectedBills;
  }
  /** Without VAT. */
  get totalAmount(): Amount {
    return totalToPay(this.selectedBills);
  }
  get hasFixedValues(): boolean {
    // Decides between dropdowns and free entry on the amounts page, and must agree with the
    // operators getFixedAmounts has a list for.
    return ['SAWA', 'LEBARA'].includes(this.state.mobilityType);
  }
  get payer(): PayingAccount {
    return this.state.payer;
  }
  get quote(): MultiBillMobilityPayment | undefined {
    return this.state.quote.value;
  }
  get sadadRechargeRequestData(): MultiBillMobilityPayment | undefined {
    return this.state.payment.value;
  }

  startRecharge(mobilityType: MobilityType, mobiles: readonly BillDetail[]): void {
    // Goes first; after the assignments it would wipe them. The bills are then copied without
    // their amounts, so that an old amount is not offered as the one to top up.
    this.reset();
    this.state.mobilityType = mobilityType;
    this.state.selectedBills = mobiles.map(
      (mobile) => new BillDetail({ ...mobile, amount: undefined, paymentType: 'RCHG' }),
    );
  }

  getFromAccount(): Observable<unknown> {
    return this.paymentMethods.load(this.payer, true);
  }

  getFixedAmounts(): Observable<Amount[]> {
    if (this.state.mobilityType === 'SAWA') {
      // Entries whose value is 0 or missing are filtered out, as they could not be topped up.
      return this.billsApi
        .getMobilityAmounts()
        .pipe(map((amounts) => toChooseFrom(amounts.filter(({ value }) => value))));
    }
    // SAWA has returned above, so of the fixed operators only LEBARA is left here. Others get an
    // empty list.
    return of(this.hasFixedValues ? LEBARA_AMOUNTS.map((value) => amountOf(value)) : []);
  }

  /** The number that a line of the bank's answer is about. */
  chosenFor({ id, subscription }: BillDetail): BillDetail | undefined {
    // Ids are compared only if both sides have one; otherwise the subscription decides. A line
    // without an id still finds its bill by number.
    return this.selectedBills.find((bill) =>
      id === undefined || bill.id === undefined ? bill.subscription === subscription : bill.id === id,
    );
  }

  /** Asks the bank what these top-ups cost with VAT. Once it has answered, they are the ones to confirm. */
  postSadadRecharge(bills: readonly BillDetail[]): Observable<MultiBillMobilityPayment> {
    // Held from the start, so that a late answer is written to the state the request came from.
    const state = this.state;
    const amount = totalToPay(bills);
    const { mobilityType, payer, quote: store } = state;
    // Funds are checked against the amount with VAT: 200 becomes 230. The body still carries the
    // 200. The selection is replaced only after an answer, so a failed request leaves the previous
    // one in place.
    return this.paymentMethods.methodIfEnough(payer, roundMoney(sumOf([amount]) * WITH_VAT), true).pipe(
      map(
        (method) =>
          new MultiBillMobilityPayment({ ...method, amount, bills: [...bills], mobilityType, alreadyExecuted: false }),
      ),
      switchMap((body) => this.transactions.create({ ...this.billsApi.recharges, body, store })),
      withPrice(({ totalRechargeAmountWithTotalVat }) => totalRechargeAmountWithTotalVat, this.translate),
      tap(() => (state.selectedBills = bills)),
    );
  }

  confirmSadadRecharge(): Observable<TransactionResult<MultiBillMobilityPayment>> {
    // Copies just the fields named here, so that details such as the nickname are not sent along.
    const bills = this.selectedBills.map(
      ({ amount, biller, id, paymentType, subscription, totalAmount }) =>
        new BillDetail({ amount, biller, id, paymentType, subscription, totalAmount }),
    );
    // Built anew rather than from the quote, because the customer may have changed the payer on
    // the review. The amount is again the one without VAT.
    const body = new MultiBillMobilityPayment({
      ...methodOf(this.payer),
      amount: this.totalAmount,
      bills,
      mobilityType: this.quote?.mobilityType ?? this.state.mobilityType,
      alreadyExecuted: false,
    });
    return this.transactions.run({ ...this.billsApi.recharges, body, store: this.state.payment });
  }

  getReceiptPdf(): Observable<Blob> {
    // Needs a confirmed payment, whose id picks the receipt.
    return this.billsApi.recharges.receipt(this.sadadRechargeRequestData?.id);
  }
}
