/**
 * Holds the names of the gold flows and their steps, so that flows, pages and journeys share the
 * same strings. The as const keeps them as literal types.
 */
export const privateGoldAccount = {
  moduleName: 'private/goldAccount',
  flowName: 'goldAccount',
  steps: { dashboard: 'dashboard' },
} as const;

export const privateBuyGold = {
  moduleName: 'private/buyGold',
  flowName: 'buyGold',
  steps: { main: 'main', review: 'review', success: 'success' },
} as const;

export const sellGold = {
  moduleName: 'private/sellGold',
  flowName: 'sellGold',
  steps: { sellGoldAmount: 'sellGoldAmount', sellGoldReview: 'sellGoldReview', sellGoldReceipt: 'sellGoldReceipt' },
} as const;

/**
 * Has an event of its own, done, which the success page sends to end the flow.
 */
export const privateCollectGold = {
  moduleName: 'private/collectGold',
  flowName: 'collectGold',
  steps: { apply: 'apply', confirm: 'confirm', success: 'success' },
  events: { done: 'done' },
} as const;
