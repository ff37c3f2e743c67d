import type { Observable } from 'rxjs';

import type { Amount } from '#api/records/common/amount';
import type {
  CardApplication,
  CreditCardLendingProgram,
  RejectErrorInformation,
} from '#api/records/credit-cards/applications';
import type { CardLimit } from '#api/records/credit-cards/services';
import type { PricingDetailsLmp } from '#api/records/personal-finance/applications';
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

/** What the SIMAH check and the monthly expenses need of the application that they serve. */
export type Applicant =
  | {
      readonly name: ApplicationName.APPLY_CREDIT_CARD;
      /** Posts the application so far. The total of the expenses comes with the step RLEND only. */
      checkApplicationStep(step: 'SIMAH' | 'RLEND', declaredCoreExpenses?: Amount): Observable<CardApplication>;
      /** The declaration that the bank keeps, if any. */
      getResponsibleLendingDetails(): Observable<CreditCardLendingProgram | null | undefined>;
    }
  | {
      readonly name: ApplicationName.CARD_LIMIT;
      readonly cardLimit: Amount | undefined;
      /** The range of the new limit. The SIMAH check asks without expenses. */
      getLimits(expenses?: MonthlyExpenses): Observable<CardLimit>;
      setNewLimitValue(limit: number): void;
    }
  | {
      readonly name: ApplicationName.NEW_PF | ApplicationName.PF_TOPUP;
      /** The newest pricing. */
      getPricing(): Observable<PricingDetailsLmp>;
    };

/** What the bank would lend on the declared expenses. */
export interface Assessment {
  /** Absent when it would lend nothing. */
  readonly eligibleAmount?: Pick<Amount, 'value' | 'display' | 'currency'>;
  /** The least limit, in a limit increase. */
  readonly minimum?: number;
  /** The bank's own words for refusing a card. */
  readonly rejection?: RejectErrorInformation;
}
