import { inject, Injectable } from '@angular/core';
import { map, type Observable, of, tap } from 'rxjs';

import type { CardApplication } from '#api/records/credit-cards/applications';
import { amountOf, sumOf } from '#shared/money/money';
import { ApplicationName } from '#shared/reference/application-name';
import { CommonFacade } from '#shared/reference/common.facade';
import { CustomerFacade } from '#shared/session/customer-facade';

import { type Applicant, type Assessment, type ExpenseKind, expenseKinds, type MonthlyExpenses } from './lending.types';

export const totalOf = (entries: Partial<Record<ExpenseKind, number>>): number =>
  sumOf(expenseKinds.map((kind) => entries[kind]));

class MonthlyExpensesState {
  applicant?: Applicant;
  readonly entries: Partial<Record<ExpenseKind, number>> = {};
  declared?: MonthlyExpenses;
  eligibleAmount?: number;
}

/** Takes an application for a card, a higher limit or a finance through the SIMAH check and the monthly expenses. */
@Injectable({ providedIn: 'root' })
export class MonthlyExpensesFacade extends CustomerFacade<MonthlyExpensesState> {
  private readonly commonFacade = inject(CommonFacade);

  constructor() {
    super(() => new MonthlyExpensesState());
  }

  get applicant(): Applicant | undefined {
    return this.state.applicant;
  }

  /** What has been typed. */
  get entries(): Partial<Record<ExpenseKind, number>> {
    return this.state.entries;
  }

  /** The expenses of the last assessment. */
  get monthlyExpensesResponse(): MonthlyExpenses | undefined {
    return this.state.declared;
  }

  /** The limit or amount of the last assessment; absent after a refusal. */
  get eligibleAmount(): number | undefined {
    return this.state.eligibleAmount;
  }

  /** Call it right before the SIMAH check starts. What was typed stays for the same kind of application, until `reset`. */
  begin(applicant: Applicant): void {
    if (this.applicant?.name !== applicant.name) this.reset();
    this.state.applicant = applicant;
    this.commonFacade.applicationName = applicant.name;
  }

  /** The total of the declaration that the bank keeps. Only a new card may go by it. */
  loadStoredTotal(): Observable<number | undefined> {
    const { applicant } = this;
    if (applicant?.name !== ApplicationName.APPLY_CREDIT_CARD) return of(undefined);
    return applicant.getResponsibleLendingDetails().pipe(
      map((stored) => [stored?.declaredCoreExpenses, stored?.declaredMonthlyObligations]),
      map((sums) => (sums.some(Boolean) ? sumOf(sums) : undefined)),
    );
  }

  /** Declares what has been typed or, in its place, the stored total. */
  assess(storedTotal?: number): Observable<Assessment> {
    const { state } = this;
    const entries = storedTotal === undefined ? state.entries : {};
    const sums = Object.fromEntries(expenseKinds.map((kind) => [kind, entries[kind] ?? 0]));
    state.declared = { ...sums, total: storedTotal ?? totalOf(entries) } as MonthlyExpenses;
    state.eligibleAmount = undefined;
    return this.askAssessment(state.declared).pipe(
      tap(({ eligibleAmount }) => (state.eligibleAmount = eligibleAmount?.value)),
    );
  }

  private askAssessment(expenses: MonthlyExpenses): Observable<Assessment> {
    const { applicant } = this;
    if (!applicant) return of({});
    switch (applicant.name) {
      case ApplicationName.APPLY_CREDIT_CARD:
        return applicant.checkApplicationStep('RLEND', amountOf(expenses.total)).pipe(map(cardAssessment));
      case ApplicationName.CARD_LIMIT:
        return applicant
          .getLimits(expenses)
          .pipe(
            map(({ maximumLimit, minimumLimit }) => ({ eligibleAmount: maximumLimit, minimum: minimumLimit?.value })),
          );
      default:
        // The expenses count from the application's next calculation.
        return applicant.getPricing().pipe(map(({ eligible, eligibleAmount }) => (eligible ? { eligibleAmount } : {})));
    }
  }
}

export const rejectionOf = ({ creditCardCreateApplication }: CardApplication) =>
  creditCardCreateApplication?.rejectErrorInformation?.[0];

function cardAssessment(answer: CardApplication): Assessment {
  const rejection = rejectionOf(answer);
  const limit = answer.creditCardCreateApplication?.applicationInformation?.approvedLimitMv?.value;
  return rejection || !limit ? { rejection } : { eligibleAmount: amountOf(Number(limit)) };
}
