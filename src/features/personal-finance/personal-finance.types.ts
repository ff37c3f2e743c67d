import type { Amount } from '#api/records/common/amount';
import type { PersonalFinanceApplicationLmp } from '#api/records/personal-finance/applications';
import type { LoanAccountDetailLmp } from '#api/records/personal-finance/loans';
import { amountOf, covers, sumOf } from '#shared/money/money';
import { ApplicationName } from '#shared/reference/application-name';

/** The bank's words for how far an application has come. */
export const ApplicationStatus = {
  /** The bank checks the salary certificate. */
  submitted: 'SUBMITTED',
  /** The documents wait for the signature. */
  preApproved: 'PRE_APPROVED',
  /** Signed; waits for the first call. */
  activation: 'ACTIVATION',
  /** Waits for the second call. */
  approval: 'APPROVAL',
  approved: 'APPROVED',
  declined: 'DECLINED',
} as const;

type Application = PersonalFinanceApplicationLmp | undefined;

export const isPending = (application: Application): boolean =>
  !!application?.applicationNumber &&
  application.applicationStatus !== ApplicationStatus.approved &&
  application.applicationStatus !== ApplicationStatus.declined;

export const waitsForCall = (application: Application): boolean =>
  application?.applicationStatus === ApplicationStatus.activation ||
  application?.applicationStatus === ApplicationStatus.approval;

export const isTopUp = (application: Application): boolean => application?.applicationType === ApplicationName.PF_TOPUP;

/** A running or paid-off finance with the marks that follow from its figures. */
export interface Finance {
  readonly account: LoanAccountDetailLmp;
  /** How requests name it. */
  readonly loanAccountIndex: number;
  readonly isFullyPaid: boolean;
  readonly isDelinquentCustomer: boolean;
  readonly isEligibleForTopUp: boolean;
  /** From 0 to 100. */
  readonly loanAmountPaidProgress: number;
  readonly minimumAmountPaidForTopup: Amount;
}

const SHARE_BEFORE_TOP_UP = 0.2;

/** What is financed is what is paid and what is left: of the three, the bank may leave out one. */
function completeFigures(account: LoanAccountDetailLmp): void {
  const [financed, paid, left] = [account.loanAmount?.value, account.amountPaid?.value, account.amountLeft?.value];
  if (paid !== undefined && left !== undefined) account.loanAmount ??= amountOf(sumOf([paid, left]));
  if (financed !== undefined && left !== undefined) account.amountPaid ??= amountOf(sumOf([financed, -left]));
  if (financed !== undefined && paid !== undefined) account.amountLeft ??= amountOf(sumOf([financed, -paid]));
}

export function toFinance(account: LoanAccountDetailLmp, loanAccountIndex: number): Finance {
  completeFigures(account);
  const financed = sumOf([account.loanAmount]);
  const isFullyPaid = account.amountLeft?.value === 0;
  const isDelinquentCustomer = Number(account.daysPastDue) > 0;
  const minimumAmountPaidForTopup = account.minimumAmountPaidForTopup ?? amountOf(financed * SHARE_BEFORE_TOP_UP);
  return {
    account,
    loanAccountIndex,
    isFullyPaid,
    isDelinquentCustomer,
    minimumAmountPaidForTopup,
    isEligibleForTopUp: !isFullyPaid && !isDelinquentCustomer && covers(account.amountPaid, minimumAmountPaidForTopup),
    loanAmountPaidProgress: financed ? Math.min(100, (100 * sumOf([account.amountPaid])) / financed) : 0,
  };
}

/** The least that the bank lends, unless it names another sum. */
export const MINIMUM_AMOUNT = 5000;

/** In months. */
export const LONGEST_TENOR = 60;
