import { inject, Injectable } from '@angular/core';
import { catchError, map, type Observable, of, switchMap, tap } from 'rxjs';

import { Account } from '#api/records/accounts/account';
import { Card } from '#api/records/credit-cards/card';
import { CardDetail } from '#api/records/credit-cards/card-details';
import { CardCashAdvance } from '#api/records/credit-cards/payments';
import { FacadeStore } from '#core/records/response-store';
import type { TransactionResult } from '#core/records/transaction-call';
import { copyOf } from '#core/records/transaction-state';
import { TransactionalUtil } from '#core/records/transactional-util';
import { AccountsFacade } from '#shared/accounts/accounts.facade';
import { PayingAccount } from '#shared/accounts/paying-account';
import { CardServiceFacade } from '#shared/cards/card-service.facade';
import { amountOf, completeFee, roundMoney } from '#shared/money/money';

import { CreditCardsPrivateApi } from '../api/credit-cards-private.api';
import { CreditCardServiceState } from '../credit-card-service.facade';
import { CreditCardsFacade } from '../credit-cards.facade';

/** No advance is larger, whatever the card's limit. */
export const MOST_CASH_ADVANCE = 5_000;
const SHARE_OF_LIMIT = 0.3;

export const maxAdvanceOn = ({ cardLimit }: Card): number =>
  Math.min(MOST_CASH_ADVANCE, roundMoney((cardLimit?.value ?? 0) * SHARE_OF_LIMIT));

/** What the customer has chosen so far. */
export class CashAdvanceDraft {
  readonly target = new PayingAccount({ preset: () => undefined });
  readonly entry: { amount?: number } = {};
  details?: CardDetail;
}

class CashAdvanceState extends CreditCardServiceState {
  readonly draft = new CashAdvanceDraft();
  readonly advance = new FacadeStore<CardCashAdvance>();
  /** What the customer has reviewed: what was entered, with the bank's fees. */
  reviewed?: CardCashAdvance;
}

/** Moves money from a credit or prepaid card to an account. */
@Injectable({ providedIn: 'root' })
export class CashAdvanceFacade extends CardServiceFacade<CashAdvanceState> {
  private readonly accountsFacade = inject(AccountsFacade);
  private readonly api = inject(CreditCardsPrivateApi);
  private readonly creditCards = inject(CreditCardsFacade);
  private readonly transactions = inject(TransactionalUtil);

  constructor() {
    super(() => new CashAdvanceState());
  }

  get draft(): CashAdvanceDraft {
    return this.state.draft;
  }

  /** As the bank has answered it. What the answer leaves out stays as it was reviewed. */
  get cashAdvanceRequestData(): CardCashAdvance | undefined {
    const { advance, reviewed } = this.state;
    return reviewed && copyOf(reviewed, advance.value?.json());
  }

  loadAccounts(): Observable<Account[]> {
    return this.draft.target.load(this.accountsFacade.getAccounts(false));
  }

  loadDetails(): Observable<CardDetail> {
    const { draft } = this;
    if (draft.details) return of(draft.details);
    return this.creditCards.getCreditCardDetails(this.selectedCard).pipe(tap((details) => (draft.details = details)));
  }

  /** No money moves yet: the bank only works out the fees. Without them there is nothing to agree to. */
  createCashAdvance(): Observable<CardCashAdvance> {
    const { entry, target } = this.draft;
    const body = new CardCashAdvance({
      alreadyExecuted: false,
      cardFrom: this.selectedCard,
      accountTo: target.account(),
      amount: amountOf(entry.amount ?? 0),
    });
    const { state } = this;
    return this.transactions.create({ ...this.api.cashAdvance, body, store: state.advance }).pipe(
      switchMap((created) => (created.fee ? of(created) : this.read(created))),
      map((priced) => {
        const { fee, total } = completeFee({ fee: priced.feeWithoutVAT, vat: priced.vat, total: priced.fee });
        return (state.reviewed = copyOf(body, { ...priced.json(), fee: total, feeWithoutVAT: fee }));
      }),
    );
  }

  /** The record is read first, so that the code is asked for this one. Unread, the one that was created serves. */
  confirmCashAdvance(created: CardCashAdvance): Observable<TransactionResult<CardCashAdvance>> {
    const { cashAdvance } = this.api;
    const { advance: store } = this.state;
    return this.read(created).pipe(switchMap((record) => this.transactions.confirm({ ...cashAdvance, record, store })));
  }

  getCashAdvancePDF(): Observable<Blob> {
    return this.api.cashAdvance.receipt(this.cashAdvanceRequestData?.id);
  }

  private read(created: CardCashAdvance): Observable<CardCashAdvance> {
    const found$ = this.api.cashAdvance.read?.({ params: { id: `${created.id}` } }) ?? of(created);
    return found$.pipe(catchError(() => of(created)));
  }
}
