import type { Amount } from '#api/records/common/amount';
import type { GenerateDocument } from '#api/records/common/documents';
import type { PersonalFinanceApplicationLmp, PricingDetailsLmp } from '#api/records/personal-finance/applications';
import { LoanCalculatorInputLmp, type LoanDocumentsLmp } from '#api/records/personal-finance/offers';
import { FacadeStore } from '#core/records/response-store';

export type CalculatorValues = NonNullable<ConstructorParameters<typeof LoanCalculatorInputLmp>[0]>;

export interface AboutYouDraft {
  salary?: number;
  salaryCertificate?: File | null;
  commitmentLetter?: File | null;
  numberOfDependents?: number;
  typeOfResidency?: string;
  housingRent?: number;
}

/** The keys are those of the bank's lists. */
export interface TermsDraft {
  amount?: number;
  tenor?: string;
  commodityType?: string;
  loanPurpose?: string;
  purposeOther?: string;
  gracePeriod?: string;
}

/** What the last page of an application tells. */
export type Outcome = 'submitted' | 'callRequested' | 'verified' | 'approved' | 'declined' | 'dbrDeclined';

/** The pages that count towards "2 of 7". */
export type CountedPage = 'bundle' | 'salary' | 'aboutYou' | 'terms' | 'review' | 'documents';

export type PageCounts = { readonly to: number } & Readonly<Partial<Record<CountedPage, number>>>;

export const RENTED_HOME = '01';
export const OTHER_PURPOSE = '05';

/** All that one application holds, from the calculator to the signature. */
export class ApplicationState {
  /** The last request for a pricing; each step adds to it. */
  calculatorData = new LoanCalculatorInputLmp();
  /** The answer to exactly that request. */
  pricing?: PricingDetailsLmp;
  /** The entries of the terms page, if they are what `pricing` is for. */
  pricedTerms?: TermsDraft;
  /** Set right before the flow starts. Without it, the flow goes by the application at the bank. */
  isHandedOver = false;
  withSalary = true;
  /** The same, once the customer has been asked. */
  salaryChoice?: boolean;
  /** The bank's own figure, which counts when no certificate is sent. */
  knownSalary?: Amount;
  readonly aboutYou: AboutYouDraft = {};
  readonly terms: TermsDraft = {};
  /** The application as the bank has it. */
  filed?: PersonalFinanceApplicationLmp;
  /** It was filed before this flow started. Another try after a decline is a new application. */
  isResumed = false;
  /** A submit has got no answer. */
  mayBeFiled = false;
  /** One list for the page, the signature and the signing. */
  documents: readonly GenerateDocument[] = [];
  isSigning = false;
  outcome: Outcome = 'submitted';
  readonly submission = new FacadeStore<PersonalFinanceApplicationLmp>();
  readonly signature = new FacadeStore<LoanDocumentsLmp>();
}
