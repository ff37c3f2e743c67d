/*
 * Holds the names of the activation flows as constants, so that journeys and facades share one
 * spelling of each step. `as const` keeps the names as literal types instead of plain strings. The
 * shared activation facade compares the steps of a road with names taken from
 * `privateActivateAccount` alone, so `dependants`, `pepRelated`, `taxResidency` and `upload` have
 * to be spelled alike in both account records.
 */
import { privateNewDebitCard } from '#features/debit-cards/debit-cards.flow-names';

/** Brings the accounts of the merged bank over. */
export const privateTundraActivateAccount = {
  moduleName: 'private/tundraActivateAccount',
  flowName: 'tundraActivateAccount',
  steps: {
    purposes: 'purposes',
    details: 'details',
    incomeAmount: 'incomeAmount',
    additionalDetails: 'additionalDetails',
    homeAddress: 'homeAddress',
    pep: 'pep',
    pepRelated: 'pepRelated',
    taxResidency: 'taxResidency',
    accountActivated: 'accountActivated',
    upload: 'upload',
    uploadDetails: 'uploadDetails',
    pending: 'pending',
    dependants: 'dependants',
    reviewDependants: 'reviewDependants',
    addDependants: 'addDependants',
  },
  closedToLinks: true,
} as const;

export const privateTundraActivateBeneficiaries = {
  moduleName: 'private/tundraActivateBeneficiaries',
  flowName: 'tundraActivateBeneficiaries',
  steps: { list: 'list', callMe: 'callMe' },
  closedToLinks: true,
} as const;

export const privateTundraActivateStandingOrders = {
  moduleName: 'private/tundraActivateStandingOrders',
  flowName: 'tundraActivateStandingOrders',
  steps: { details: 'details', confirm: 'confirm', summary: 'summary' },
  closedToLinks: true,
} as const;

/**
 * Takes over the steps of the new debit card flow and adds one. A step added or renamed there
 * changes this record as well, and `walletStatus` comes last, so it would win over a step of the
 * same name.
 */
export const privateTundraActivateVirtualCard = {
  moduleName: 'private/tundraActivateVirtualCard',
  flowName: 'tundraActivateVirtualCard',
  steps: { ...privateNewDebitCard.steps, walletStatus: 'walletStatus' },
  closedToLinks: true,
} as const;

/** Gives a customer without an account the first one. */
export const privateActivateAccount = {
  moduleName: 'private/activateAccount',
  flowName: 'activateAccount',
  steps: {
    details: 'details',
    pep: 'pep',
    upload: 'upload',
    highRisk: 'highRisk',
    taxResidency: 'taxResidency',
    dependants: 'dependants',
    reviewDependants: 'reviewDependants',
    addDependants: 'addDependants',
    pepRelated: 'pepRelated',
    success: 'success',
    summary: 'summary',
    pendingActivation: 'pendingActivation',
  },
  closedToLinks: true,
} as const;
