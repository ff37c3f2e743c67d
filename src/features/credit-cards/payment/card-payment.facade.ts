import { inject, Injectable, signal } from '@angular/core';
import { filter, forkJoin, map, type Observable, of, tap } from 'rxjs';

import { Account } from '#api/records/accounts/account';
import { Amount } from '#api/records/common/amount';
import { CardDetail } from '#api/records/credit-cards/card-details';
import { CardOwnPayment } from '#api/records/credit-cards/payments';
import { FacadeStore } from '#core/records/response-store';
import type { TransactionResult } from '#core/records/transaction-call';
import { copyOf } from '#core/records/transaction-state';
import { TransactionalUtil } from '#core/records/transactional-util';
import { AccountsFacade } from '#shared/accounts/accounts.facade';
import { isActiveInRiyals, PayingAccount } from '#shared/accounts/paying-account';
import { isSameCard } from '#shared/cards/card';
import { CardServiceFacade } from '#shared/cards/card-service.facade';

import { CreditCardsPrivateApi } from '../api/credit-cards-private.api';
import { CreditCardServiceState } from '../credit-card-service.facade';

export type PaymentType = 'MINIMUM' | 'STATEMENT' | 'BALANCE' | 'OTHER';

export const isCurrentInRiyals = (account: Account): boolean =>
  isActiveInRiyals(account) && account.type?.category === 'CURRENT_ACCOUNT';

/** What the customer has chosen so far. */
export class CardPaymentDraft {
  readonly selectedPaymentMethod = signal<PaymentType | undefined>(undefined);
  readonly other: { otherAmount?: number } = {};
  readonly payer = new PayingAccount({ offers: isCurrentInRiyals, preset: () => undefined });
  cardDetail?: CardDetail;
  paymentAmount?: Amount;
}

class CardPaymentState extends CreditCardServiceState {
  readonly draft = new CardPaymentDraft();
  readonly payment = new FacadeStore<CardOwnPayment>();
}

/** Pays a credit card from one of the customer's accounts. */
@Injectable({ providedIn: 'root' })
export class CardPaymentFacade extends CardServiceFacade<CardPaymentState> {
  private readonly accountsFacade = inject(AccountsFacade);
  private readonly api = inject(CreditCardsPrivateApi);
  private readonly transactions = inject(TransactionalUtil);

  constructor() {
    super(() => new CardPaymentState());
  }

  get draft(): CardPaymentDraft {
    return this.state.draft;
  }

  /** As the bank has answered it. What the answer leaves out stays as the customer entered it. */
  get createdPostOwnPayment(): CardOwnPayment {
    return copyOf(this.ownPayment, this.state.payment.value?.json());
  }

  private get ownPayment(): CardOwnPayment {
    const { payer, paymentAmount, selectedPaymentMethod } = this.draft;
    return new CardOwnPayment({
      alreadyExecuted: false,
      accountFrom: payer.account(),
      amount: paymentAmount,
      card: this.selectedCard,
      paymentType: selectedPaymentMethod(),
    });
  }

  /**
   * What is due, and the accounts. They load once: after a lost answer, another try must be the same payment. It ends
   * empty when the bank has put another card in the place of this one.
   */
  loadPaymentDetails(): Observable<CardDetail> {
    const { draft, selectedCard: card } = this;
    if (draft.cardDetail) return of(draft.cardDetail);
    return forkJoin([
      this.api.getOwnPaymentsCardDetailWithPaymentTypesById({ params: { id: `${card.id}` } }),
      draft.payer.load(this.accountsFacade.getAccounts(false)),
    ]).pipe(
      map(([{ cardDetail }]) => cardDetail),
      filter((details): details is CardDetail => isSameCard(card, details)),
      tap((details) => (draft.cardDetail = details)),
    );
  }

  postPayment(): Observable<TransactionResult<CardOwnPayment>> {
    return this.transactions.run({ ...this.api.ownPayments, body: this.ownPayment, store: this.state.payment });
  }

  getReceipt(): Observable<Blob> {
    return this.api.ownPayments.receipt(this.createdPostOwnPayment.id);
  }
}
