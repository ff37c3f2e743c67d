/** Companies that go public. */
export const privateIpos = {
  moduleName: 'private/ipo-dashboard',
  flowName: 'ipo-dashboard',
  steps: { dashboard: 'dashboard', reminderSet: 'reminderSet' },
  /** What a link may name as its `step`: the dashboard opens where shares are sold. */
  landings: { sellIpoDashboard: 'sellIpoDashboard' },
} as const;

export const privateIpoSubscribe = {
  moduleName: 'private/ipo-subscribe',
  flowName: 'ipo-subscribe',
  steps: {
    ipoDetails: 'ipoDetails',
    dependents: 'dependents',
    paymentDetails: 'paymentDetails',
    reviewDetails: 'reviewDetails',
    success: 'success',
  },
  closedToLinks: true,
} as const;

export const privateIpoSell = {
  moduleName: 'private/ipo-sell',
  flowName: 'ipo-sell',
  steps: {
    ipoDetails: 'ipoDetails',
    accountDetails: 'accountDetails',
    reviewDetails: 'reviewDetails',
    success: 'success',
  },
  closedToLinks: true,
} as const;

/** Shows sample values only, so nothing leads there. */
export const privateIpoCapitalIncrease = {
  moduleName: 'private/ipo-capital-increase',
  flowName: 'ipo-capital-increase',
  steps: { homePage: 'homePage', ipoDetails: 'ipoDetails', success: 'success' },
  closedToLinks: true,
} as const;
