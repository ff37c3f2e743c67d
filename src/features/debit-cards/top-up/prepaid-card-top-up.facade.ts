/*
 * Holds the state of a prepaid card top-up and makes its calls. A card is selected first, then the
 * accounts are loaded into the payer, one is chosen, and the payment is sent and stored. The
 * success page and the receipt depend on that stored payment.
 */
import { inject, Injectable } from '@angular/core';
import type { Observable } from 'rxjs';

import type { Account } from '#api/records/accounts/account';
import type { Amount } from '#api/records/common/amount';
import { PrepaidCardPayment } from '#api/records/credit-cards/prepaid';
import { FacadeStore } from '#core/records/response-store';
import type { TransactionResult } from '#core/records/transaction-call';
import { TransactionalUtil } from '#core/records/transactional-util';
import { isCurrent } from '#shared/accounts/account-kinds';
import { AccountsFacade } from '#shared/accounts/accounts.facade';
import { PayingAccount } from '#shared/accounts/paying-account';
import { CardsPrivateApi } from '#shared/cards/api/cards-private.api';
import type { AnyCard } from '#shared/cards/card';
import { CardServiceFacade, CardServiceState } from '#shared/cards/card-service.facade';
import { amountOf } from '#shared/money/money';

/**
 * The form's limit and the hint below the field both come from this number, so they change
 * together.
 */
export const MAX_TOP_UP = 5_000;

class TopUpState extends CardServiceState {
  /**
   * Only accounts that isCurrent accepts are offered.
   */
  readonly payer = new PayingAccount({ offers: isCurrent });
  readonly payment = new FacadeStore<PrepaidCardPayment>();
}

/** Moves money from an account to a prepaid card. */
@Injectable({ providedIn: 'root' })
export class PrepaidCardTopUpFacade extends CardServiceFacade<TopUpState> {
  private readonly accountsFacade = inject(AccountsFacade);
  private readonly cardsApi = inject(CardsPrivateApi);
  private readonly transactions = inject(TransactionalUtil);

  constructor() {
    // The base class gets a function and not a finished state, so it can make a new one itself.
    super(() => new TopUpState());
  }

  get payer(): PayingAccount {
    return this.state.payer;
  }

  get prepaidCardTopUpDataResponse(): PrepaidCardPayment | undefined {
    return this.state.payment.value;
  }

  /** The account of the last top-up is preselected for the next. */
  override select(card: AnyCard): void {
    // Read before super.select, which may put a new state in place. The payer getter looks at the
    // state afresh, so choose below reaches the payer that is current by then. On the first
    // top-up, last may be undefined.
    const last = this.payer.account();
    super.select(card);
    this.payer.choose(last);
  }

  loadAccounts(): Observable<Account[]> {
    return this.payer.load(this.accountsFacade.getAccounts(false));
  }

  /** In the currency of the chosen account. */
  amountOf(value: number | undefined): Amount {
    // Calls the imported function, not this method. A missing value becomes 0; without a chosen
    // account the currency is undefined.
    return amountOf(value ?? 0, this.payer.account()?.balance?.currency);
  }

  doCreatePrepaidCardTopUp(amount: Amount): Observable<TransactionResult<PrepaidCardPayment>> {
    const accountFrom = this.payer.account();
    const body = new PrepaidCardPayment({
      alreadyExecuted: false,
      amount,
      accountFrom,
      card: this.selectedCard,
      paymentType: 'AMOUNT',
    });
    // The store handed over is the one that prepaidCardTopUpDataResponse reads, which is how the
    // result reaches the success page.
    return this.transactions.run({ ...this.cardsApi.prepaid.paymentTopup, body, store: this.state.payment });
  }

  getReceiptPdf(): Observable<Blob> {
    // Needs a stored payment, since the receipt is asked for by its id.
    return this.cardsApi.prepaid.paymentTopup.receipt(this.prepaidCardTopUpDataResponse?.id);
  }
}
