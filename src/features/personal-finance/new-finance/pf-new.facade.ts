/*
 * Sets up the shared finance application for a new finance, with its own words, events, page
 * numbers and starting figures. The base class does the rest of the work on the state created
 * here.
 */
import { inject, Injectable } from '@angular/core';

import { LoanCalculatorInputLmp, type LoanOfferLmp } from '#api/records/personal-finance/offers';
import { ApplicationName } from '#shared/reference/application-name';

import { NewTopupApi } from '../api/topup.api';
import { FinanceApplicationFacade } from '../application/application.facade';
import { ApplicationState, type PageCounts } from '../application/application.types';
import { newFinanceEvents } from '../application/application-events';
import { newFinanceWords } from '../application/words';

/** The application for a new personal finance. */
@Injectable({ providedIn: 'root' })
export class PfNewFacade extends FinanceApplicationFacade {
  protected readonly applicationApi = inject(NewTopupApi);
  readonly type = ApplicationName.NEW_PF;
  readonly words = newFinanceWords;
  readonly events = newFinanceEvents;

  constructor() {
    // Passed as a function, so that a fresh state can be made whenever one is needed.
    super(() => new ApplicationState());
  }

  /**
   * The salary choice adds a page in front and moves the later ones by one: the terms are page 5
   * with it and page 4 without.
   */
  get pageCounts(): PageCounts {
    return this.hasSalaryChoice
      ? { salary: 1, aboutYou: 2, terms: 5, review: 6, documents: 7, to: 7 }
      : { aboutYou: 1, terms: 4, review: 5, to: 5 };
  }

  /** Starts afresh: from an offer, else from the draft that the customer saved. */
  begin(offer?: LoanOfferLmp): void {
    // Must come first, since the calculator data below is written into the state.
    this.reset();
    // The source is chosen as a whole: an offer that lacks a tenor does not borrow the draft's.
    const { amount, tenor } = offer ?? this.finances.loansInitializeResponse ?? {};
    // An offer starts a new application, so the number of a saved draft is not carried over.
    const applicationNumber = offer ? undefined : this.finances.loansInitializeResponse?.applicationNumber;
    this.state.calculatorData = new LoanCalculatorInputLmp({
      amount,
      tenor,
      applicationNumber,
      minimumAmount: offer ? undefined : this.minimumAmount,
    });
  }
}
