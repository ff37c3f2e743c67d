/*
 * Holds what the customer picks on the way to an instalment plan and sends the conversion to the
 * bank. The steps share one draft, which they fill with a purchase, a plan and an option; the
 * conversion reads the draft, and its result goes into a store in the same state. The receipt is
 * fetched by the id of that result, so it comes after the conversion.
 */
import { inject, Injectable, signal } from '@angular/core';
import { map, type Observable } from 'rxjs';

import { Card } from '#api/records/credit-cards/card';
import {
  CardTransactionInstallment,
  EligibleForInstallmentTransaction,
  UnderInstallmentTransaction,
} from '#api/records/credit-cards/installments';
import { FacadeStore } from '#core/records/response-store';
import type { TransactionResult } from '#core/records/transaction-call';
import { TransactionalUtil } from '#core/records/transactional-util';
import { CardServiceFacade } from '#shared/cards/card-service.facade';

import { CreditCardsPrivateApi } from '../api/credit-cards-private.api';
import { CreditCardServiceState } from '../credit-card-service.facade';
import { CreditCardsFacade } from '../credit-cards.facade';
import type { InstallmentPlan, PlacedOption } from './installment-plans';

/**
 * Both lists are asked for as a single page of this size, so their callers don't page.
 */
const LIST_SIZE = 100;

/** What the customer has chosen so far. */
export class InstallmentDraft {
  readonly selectedInstallmentPlan = signal<InstallmentPlan | undefined>(undefined);
  readonly selectedMonthlyInstallmentOption = signal<PlacedOption | undefined>(undefined);
  selectedTransaction?: EligibleForInstallmentTransaction;
  /** The purchase whose sheet opens with the list. */
  itemIdToShow?: string;

  /**
   * The chosen option belongs to the plan that was chosen before, so it is dropped with any call,
   * even one that names the same plan again.
   */
  choosePlan(plan: InstallmentPlan | undefined): void {
    this.selectedInstallmentPlan.set(plan);
    this.selectedMonthlyInstallmentOption.set(undefined);
  }
}

/**
 * Draft and conversion live in one state object, so a new state starts with both empty.
 */
class InstallmentState extends CreditCardServiceState {
  readonly draft = new InstallmentDraft();
  readonly conversion = new FacadeStore<CardTransactionInstallment>();
}

/** A card's instalment plans, and the conversion of a purchase into one. */
@Injectable({ providedIn: 'root' })
export class InstallmentFacade extends CardServiceFacade<InstallmentState> {
  private readonly api = inject(CreditCardsPrivateApi);
  private readonly creditCards = inject(CreditCardsFacade);
  private readonly transactions = inject(TransactionalUtil);

  constructor() {
    super(() => new InstallmentState());
  }

  get draft(): InstallmentDraft {
    return this.state.draft;
  }

  /**
   * Undefined until a conversion has left a result in the store.
   */
  get convertedInstallmentResponseData(): CardTransactionInstallment | undefined {
    return this.state.conversion.value;
  }

  /**
   * Takes the first page and passes on its rows without the paging details.
   */
  getUnderInstallmentList({ id }: Card): Observable<readonly UnderInstallmentTransaction[]> {
    return this.creditCards.getUnderInstallmentList(id as number, 0, LIST_SIZE).pipe(map(({ rows }) => rows));
  }

  /**
   * An answer without items becomes an empty list, so callers needn't check for undefined.
   */
  getEligibleForInstallmentList({ id }: Card): Observable<EligibleForInstallmentTransaction[]> {
    return this.api
      .getTransactionsEligibleForInstallmentByCardId({
        params: { cardId: `${id}` },
        query: { page: 0, size: LIST_SIZE },
      })
      .pipe(map(({ items = [] }) => items));
  }

  /**
   * Expects the purchase and the option to be in the draft; what is missing goes out as undefined.
   */
  convertTransactionToInstallment(): Observable<TransactionResult<CardTransactionInstallment>> {
    const { selectedMonthlyInstallmentOption, selectedTransaction } = this.draft;
    const body = new CardTransactionInstallment({
      alreadyExecuted: false,
      cardId: this.selectedCard.id,
      elegibleForInstallmentTransaction: selectedTransaction,
      selectedInstallmentOption: selectedMonthlyInstallmentOption()?.position,
      selectedTransactionIndex: selectedTransaction?.id,
    });
    // The store handed over here is the one that convertedInstallmentResponseData reads.
    return this.transactions.run({ ...this.api.installmentPrograms, body, store: this.state.conversion });
  }

  /**
   * Needs a finished conversion, whose id names the receipt.
   */
  getInstallmentProgramsPDF(): Observable<Blob> {
    return this.api.installmentPrograms.receipt(this.convertedInstallmentResponseData?.id);
  }
}
