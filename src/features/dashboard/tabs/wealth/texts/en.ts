/**
 * Holds the English texts of the wealth tab under the same keys as the Arabic ones. No type ties
 * the two together, so a key that is added to one list alone raises no compile error. Beneva
 * accounts and time deposits share the caption about total capital.
 */
export default {
  'private.dashboard.wealthAccounts.orlacFunds': 'Investment funds',
  'private.dashboard.wealthAccounts.totalValuesOfOrlacAccounts': 'Total value of your fund accounts',
  'private.dashboard.wealthAccounts.tadawulPortfolio': 'Tadawul portfolios',
  'private.dashboard.wealthAccounts.totalValueOfTadawulPortfolio': 'Total value of your shares',
  'private.dashboard.wealthAccounts.ipos': 'IPOs',
  'private.dashboard.wealthAccounts.iposAvailableToAction': 'To subscribe to or sell',
  'private.dashboard.wealthAccounts.beneva': 'Beneva accounts',
  'private.dashboard.wealthAccounts.timeDeposit': 'Time deposits',
  'private.dashboard.wealthAccounts.totalCapitalValueOfActiveTransactions': 'Total capital',
  'private.dashboard.wealthAccounts.explore': 'Explore wealth products',
  'private.dashboard.wealthAccounts.none': 'No investments yet',
  'private.dashboard.wealthAccounts.failed': "{{product}} didn't load",
};
