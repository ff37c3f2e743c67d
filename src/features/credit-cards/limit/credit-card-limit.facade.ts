/*
 * Keeps what a limit change needs between the pages and sends it to the bank. A page or the
 * lending steps first load a range, then store the wanted amount, and only then create the change,
 * which is built from that stored state. The lending program from the last declared expenses goes
 * along with it. The bank's answer lands in a store that the success pages read.
 */
import { inject, Injectable } from '@angular/core';
import { type Observable, tap } from 'rxjs';

import { Amount } from '#api/records/common/amount';
import { CardChangeLimit, CardLimit } from '#api/records/credit-cards/services';
import { FacadeStore } from '#core/records/response-store';
import type { TransactionResult } from '#core/records/transaction-call';
import { isUnsettled } from '#core/records/transaction-failure';
import { TransactionalUtil } from '#core/records/transactional-util';
import type { MonthlyExpenses } from '#features/lending/lending.types';
import type { AnyCard } from '#shared/cards/card';
import { CardServiceFacade } from '#shared/cards/card-service.facade';
import { amountOf } from '#shared/money/money';

import { CreditCardsPrivateApi } from '../api/credit-cards-private.api';
import { CreditCardServiceState } from '../credit-card-service.facade';
import { lendingProgramOf } from './lending-program';

/**
 * What is remembered for the selected card; the lending program alone is carried over to the next
 * one.
 */
class CreditCardLimitState extends CreditCardServiceState {
  readonly change = new FacadeStore<CardChangeLimit>();
  lendingProgram = lendingProgramOf();
  newLimitAmount?: Amount;
  mayHaveChanged = false;
}

/** Changes the limit of a primary or a supplementary card. */
@Injectable({ providedIn: 'root' })
export class CreditCardLimitFacade extends CardServiceFacade<CreditCardLimitState> {
  private readonly api = inject(CreditCardsPrivateApi);
  private readonly transactions = inject(TransactionalUtil);

  constructor() {
    super(() => new CreditCardLimitState());
  }

  get newLimitAmount(): Amount | undefined {
    return this.state.newLimitAmount;
  }

  /** The answer to a change was lost, so the selected card's limit may be an old one. */
  get mayHaveChanged(): boolean {
    return this.state.mayHaveChanged;
  }

  get changeCardLimitRequestData(): CardChangeLimit | undefined {
    return this.state.change.value;
  }

  /** Expenses that were declared are sent again with the next change. */
  override select(card: AnyCard): void {
    // Taken out before the base class selects the card, and put back into whatever state is
    // current afterwards. Without this the program would start again from no expenses.
    const { lendingProgram } = this.state;
    super.select(card);
    this.state.lendingProgram = lendingProgram;
  }

  setNewLimitValue(value: number): void {
    // The amount takes the currency of the card's limit, so a card must be selected first.
    this.state.newLimitAmount = amountOf(value, this.selectedCard.cardLimit?.currency);
  }

  loadSelectedCardLimit(): Observable<CardLimit> {
    return this.api.getChangeLimitsLimitsByCardId({ params: { cardId: `${this.selectedCard.id}` } });
  }

  /** The range that the declared expenses allow. Without any, those declared last count. */
  reLoadSelectedCardLimit(expenses?: MonthlyExpenses): Observable<CardLimit> {
    const { state, selectedCard: card } = this;
    // Stored before the request goes out, so that createChangeLimit later sends the same groups
    // the range was based on.
    if (expenses) state.lendingProgram = lendingProgramOf(expenses, card.cardLimit?.currency);
    return this.api.getChangeLimitsLimitsV2ByCardId({ params: { cardId: `${card.id}` }, body: state.lendingProgram });
  }

  createChangeLimit(): Observable<TransactionResult<CardChangeLimit>> {
    // This state is held on to for the whole call. If another card is selected meanwhile, a late
    // failure still marks the state the change began with.
    const { state } = this;
    const { change: store, lendingProgram, newLimitAmount } = state;
    const card = this.selectedCard;
    const body = new CardChangeLimit({
      type: card.cardType,
      alreadyExecuted: false,
      card,
      creditCardLendingProgram: lendingProgram,
      newLimit: newLimitAmount,
    });
    // The failure is only noted here and still reaches the caller. Once the flag is set, a later
    // failure with a settled outcome does not clear it, because the earlier change may have gone
    // through.
    return this.transactions
      .run({ ...this.api.changeLimits, body, store })
      .pipe(tap({ error: (failure: unknown) => (state.mayHaveChanged ||= isUnsettled(failure)) }));
  }
}
