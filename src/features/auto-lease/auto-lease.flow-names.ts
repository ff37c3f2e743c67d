/**
 * Names three lease flows in one shape, so that journeys and pages use the same constants. `as
 * const` keeps the names as literal types instead of plain strings.
 */
export const privateAutoLeaseManageAccount = {
  moduleName: 'private/autoLeaseManageAccount',
  flowName: 'autoLeaseManageAccount',
  steps: {},
  /** What the finance tab names as `flowName` in the start data. */
  entries: { drivers: 'dashboardLeaseDrivers', management: 'dashboardLeaseManagement' },
  closedToLinks: true,
} as const;

export const privateAutoLeasePay = {
  moduleName: 'private/autoLeasePay',
  flowName: 'autoLeasePay',
  steps: {},
  closedToLinks: true,
} as const;

export const EARLY_SETTLEMENT_FLOWS = {
  moduleName: 'private/early-settlement',
  flowName: 'early-settlement',
  steps: {},
  closedToLinks: true,
} as const;
