/**
 * Names the modules, flows and steps of the three lease journeys in one place. Flows compare event
 * names with these values, and pages are registered under the step names, so a renamed step must
 * change in both. The literal types let the compiler check such uses.
 */
export const privateAutoLeaseManageAccount = {
  moduleName: 'private/autoLeaseManageAccount',
  flowName: 'autoLeaseManageAccount',
  steps: {
    main: 'main',
    management: 'management',
    insurance: 'insurance',
    transactions: 'transactions',
    drivers: 'drivers',
    removedDriver: 'removedDriver',
    comingSoonFeature: 'comingSoonFeature',
    information: 'information',
    confirmationFail: 'confirmationFail',
  },
  events: { backToDashBoard: 'backToDashBoard' },
  /** What the finance tab names as `flowName` in the start data. */
  entries: { drivers: 'dashboardLeaseDrivers', management: 'dashboardLeaseManagement' },
  closedToLinks: true,
} as const;

export const privateAutoLeasePay = {
  moduleName: 'private/autoLeasePay',
  flowName: 'autoLeasePay',
  steps: { paymentMethod: 'paymentMethod', reviewDetails: 'reviewDetails', paymentSuccesful: 'paymentSuccesful' },
  closedToLinks: true,
} as const;

/**
 * The flow name doubles as the event that opens this flow from the lease menu, and equals the id
 * of the option there.
 */
export const EARLY_SETTLEMENT_FLOWS = {
  moduleName: 'private/early-settlement',
  flowName: 'early-settlement',
  steps: {
    earlySettlementMain: 'earlySettlementMain',
    rejections: 'rejections',
    details: 'details',
    payment: 'payment',
    review: 'review',
    documents: 'documents',
    delivery: 'delivery',
    success: 'success',
  },
  closedToLinks: true,
} as const;
