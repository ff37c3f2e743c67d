import type { Account } from '#api/records/accounts/account';
import type { OaoTundraStepRest } from '#api/records/public/account-opening';
import { MenuOptionIds } from '#shared/menu/menu-option-ids';

/** What a customer of the merged bank has to do next, or what holds the customer up ("pending"). */
export type MergedBankStep = 'pending' | 'accounts' | 'cards' | 'beneficiaries';

interface Situation {
  record?: OaoTundraStepRest;
  /** Undefined while the accounts are on their way. */
  hasAccounts?: boolean;
  pepStatus?: string;
  /** Ids of the stages that the bank has switched on for this customer. */
  stages: readonly string[];
  canActivateAccount: boolean;
}

/** The bank's word for a customer without a pending review as a politically exposed person. */
const CLEARED = 'APPROVED';

const { ActivateCard, ActivateBeneficiary } = MenuOptionIds.Dashboard.Tundra;

export const isOnboarding = (record?: OaoTundraStepRest): boolean => !!record?.tundraCustomer && !record.onboardingDone;

export function mergedBankStep(situation: Situation): MergedBankStep | undefined {
  const { record, hasAccounts, pepStatus, stages, canActivateAccount } = situation;
  if (!isOnboarding(record) || hasAccounts === undefined) return undefined;
  if (pepStatus && pepStatus !== CLEARED) return 'pending';
  if (!hasAccounts) return canActivateAccount ? 'accounts' : undefined;
  if (!record?.accountsDone) return 'accounts';
  if (!record.cardsDone && stages.includes(ActivateCard)) return 'cards';
  if (!record.beneficiariesDone && stages.includes(ActivateBeneficiary)) return 'beneficiaries';
  return undefined;
}

/** Whether standing orders of this account wait to be taken over; `done` says by account number where they were. */
export const hasOpenStandingOrders = ({ number = '' }: Account, done?: Readonly<Record<string, boolean>>): boolean =>
  !!done && !done[number];
