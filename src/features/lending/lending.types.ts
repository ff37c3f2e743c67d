import type { Observable } from 'rxjs';

import type { Amount } from '#api/records/common/amount';
import type { ApplicationName } from '#shared/reference/application-name';

/** The kinds of monthly expenses, in the order of the page. */
export const expenseKinds = [
  'food',
  'housing',
  'domestic',
  'education',
  'healthcare',
  'transportation',
  'communications',
  'insurance',
  'other',
  'nonbank',
] as const;

export type ExpenseKind = (typeof expenseKinds)[number];

/** What the customer declares, in SAR a month. */
export type MonthlyExpenses = Readonly<Record<ExpenseKind | 'total', number>>;

/** What the bank would lend on the declared expenses. */
export interface Assessment {
  /** Absent when it would lend nothing, and without a value when it leaves the sum open. */
  readonly eligibleAmount?: Pick<Amount, 'value' | 'display' | 'currency'>;
  /** The least limit that can be chosen. */
  readonly minimum?: number;
  /** The bank's own words for a refusal. */
  readonly refusal?: string;
}

/** What is reported of an application on its way through the shared steps. */
export type LendingEvent =
  'simahConsent' | 'expensesOpened' | 'eligibilityRequested' | 'eligibleShown' | 'expensesConfirmed';

/** What the SIMAH check and the monthly expenses need of the application that they serve. Texts are keys. */
export interface Applicant {
  /** What was typed stays for the next application of the same name. */
  readonly name: ApplicationName;
  readonly texts: {
    /** Heads the refusal. */
    readonly refused: string;
    /** Stands below the eligible amount, unless a limit is chosen there. */
    readonly eligible?: string;
    /** The same, where it is about the amount: it goes when the bank leaves that open. */
    readonly amount?: string;
  };
  /** The tokens of the events in the bank's attribution account. */
  readonly tokens?: Partial<Record<LendingEvent, string>>;
  /** Where the two steps stand among the application's pages, if those are counted. */
  readonly counter?: { readonly title: string; readonly simah: number; readonly expenses: number; readonly to: number };
  /** A limit that the customer chooses below the eligible amount. */
  readonly limit?: { readonly current?: Amount; choose(limit: number): void };
  /** The flow and its steps that take over again, if it has made way. Any other application waits below the two steps. */
  readonly returnTo?: { readonly flowName: string; readonly back: string; readonly next: string };

  /** Has the bank look at the customer's credit record. False when it refuses. */
  checkCreditRecord?(): Observable<boolean>;
  /** The total of the declaration that the bank keeps, where the application may go by it. */
  loadStoredTotal?(): Observable<number | undefined>;
  assess(expenses: MonthlyExpenses): Observable<Assessment>;
}
