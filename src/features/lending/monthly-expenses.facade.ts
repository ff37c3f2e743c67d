import { inject, Injectable } from '@angular/core';
import { type Observable, of, tap } from 'rxjs';

import { Attribution } from '#shared/application/attribution';
import { sumOf } from '#shared/money/money';
import { CommonFacade } from '#shared/reference/common.facade';
import { CustomerFacade } from '#shared/session/customer-facade';

import {
  type Applicant,
  type Assessment,
  type ExpenseKind,
  expenseKinds,
  type LendingEvent,
  type MonthlyExpenses,
} from './lending.types';

/** The token of an applicant that has none of its own. */
const ELIGIBLE_SHOWN = 'lend01';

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
  private readonly attribution = inject(Attribution);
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

  loadStoredTotal(): Observable<number | undefined> {
    return this.applicant?.loadStoredTotal?.() ?? of(undefined);
  }

  /** Declares what has been typed or, in its place, the stored total. */
  assess(storedTotal?: number): Observable<Assessment> {
    const { state } = this;
    const entries = storedTotal === undefined ? state.entries : {};
    const sums = Object.fromEntries(expenseKinds.map((kind) => [kind, entries[kind] ?? 0]));
    state.declared = { ...sums, total: storedTotal ?? totalOf(entries) } as MonthlyExpenses;
    state.eligibleAmount = undefined;
    return (state.applicant?.assess(state.declared) ?? of({})).pipe(
      tap(({ eligibleAmount }) => (state.eligibleAmount = eligibleAmount?.value)),
    );
  }

  /** Reports the event, if the applicant has a token for it. */
  track(event: LendingEvent): void {
    const token = { eligibleShown: ELIGIBLE_SHOWN, ...this.applicant?.tokens }[event];
    if (token) this.attribution.track(token);
  }
}
