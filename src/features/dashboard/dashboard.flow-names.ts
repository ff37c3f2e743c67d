import { HOME_FLOW } from '#shared/links/app-link';

/** Where the customer lands after every login. */
export const privateDashboard = {
  moduleName: 'private/dashboard',
  flowName: HOME_FLOW,
  steps: {
    dashboard: 'dashboard',
    comingSoon: 'comingSoon',
  },
  /** What a link from outside may name as its `step`: pages behind the finance tab. */
  landings: {
    financeDashboard: 'financeDashboard',
    offersListHub: 'offersListHub',
    pfCalculatorHub: 'pfCalculatorHub',
  },
} as const;
