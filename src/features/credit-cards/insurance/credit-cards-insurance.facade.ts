import { inject, Injectable, signal } from '@angular/core';
import { forkJoin, map, type Observable } from 'rxjs';

import { KeySheltraResponse } from '#api/records/credit-cards/card-details';
import { CardChangeSheltra } from '#api/records/credit-cards/services';
import { FacadeStore } from '#core/records/response-store';
import type { TransactionResult } from '#core/records/transaction-call';
import { TransactionalUtil } from '#core/records/transactional-util';
import { CardServiceFacade } from '#shared/cards/card-service.facade';
import { MenuOptionsFacade } from '#shared/menu/menu-options.facade';

import { CreditCardsPrivateApi } from '../api/credit-cards-private.api';
import { insuranceOf, NO_INSURANCE } from '../card-rules';
import { CreditCardServiceState } from '../credit-card-service.facade';
import { CreditCardsFacade } from '../credit-cards.facade';
import { insuranceTypeOptions } from '../credit-cards.options';

/** What the card has, and what the customer has chosen in its place. */
export class InsuranceDraft {
  readonly selectedInsurance = signal<KeySheltraResponse | undefined>(undefined);
  currentType?: string;
}

class InsuranceState extends CreditCardServiceState {
  readonly draft = new InsuranceDraft();
  readonly change = new FacadeStore<CardChangeSheltra>();
}

/** Adds, changes or cancels the insurance of a card. */
@Injectable({ providedIn: 'root' })
export class CreditCardsInsuranceFacade extends CardServiceFacade<InsuranceState> {
  private readonly api = inject(CreditCardsPrivateApi);
  private readonly creditCards = inject(CreditCardsFacade);
  private readonly menuOptions = inject(MenuOptionsFacade);
  private readonly transactions = inject(TransactionalUtil);

  constructor() {
    super(() => new InsuranceState());
  }

  get draft(): InsuranceDraft {
    return this.state.draft;
  }

  /** The key of the card's insurance; none without one. It ends empty when the bank has put another card in its place. */
  getInsurancePlanStatus(): Observable<string | undefined> {
    const { draft } = this;
    return this.creditCards
      .getInsurancePlanStatus(this.selectedCard)
      .pipe(map((details) => (draft.currentType = insuranceOf(details))));
  }

  /** As the card has it now. */
  getCurrentPlan(): Observable<KeySheltraResponse | undefined> {
    return forkJoin([this.getInsurancePlanStatus(), this.api.getSheltraTypes()]).pipe(
      map(([currentType, types]) => types.find(({ key }) => key === currentType)),
    );
  }

  /** Those that the customer may have, and the card doesn't have yet. */
  getSheltraTypes(): Observable<KeySheltraResponse[]> {
    const { currentType } = this.draft;
    const isOffered = ({ key = '' }: KeySheltraResponse) =>
      key !== currentType && this.menuOptions.getEnabledFeatures(insuranceTypeOptions, key);
    return this.api.getSheltraTypes().pipe(map((types) => types.filter(isOffered)));
  }

  /** Without a selected insurance it cancels the card's. */
  postChangeSheltra(): Observable<TransactionResult<CardChangeSheltra>> {
    const sheltraType = this.draft.selectedInsurance()?.key ?? NO_INSURANCE;
    const body = new CardChangeSheltra({ alreadyExecuted: false, card: this.selectedCard, sheltraType });
    return this.transactions.run({ ...this.api.changeSheltra, body, store: this.state.change });
  }

  getTransactionPDF(): Observable<Blob> {
    return this.api.changeSheltra.receipt(this.state.change.value?.id);
  }
}
