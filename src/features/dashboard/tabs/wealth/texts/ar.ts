/**
 * Holds the Arabic texts of the wealth tab, which its component imports only when they are asked
 * for. The section headings and captions are looked up by these keys, so a renamed key has to
 * change there and in the English texts too. The {{product}} placeholder must stay as it is.
 */
export default {
  'private.dashboard.wealthAccounts.orlacFunds': 'الصناديق الاستثمارية',
  'private.dashboard.wealthAccounts.totalValuesOfOrlacAccounts': 'إجمالي قيمة حسابات الصناديق',
  'private.dashboard.wealthAccounts.tadawulPortfolio': 'محافظ تداول',
  'private.dashboard.wealthAccounts.totalValueOfTadawulPortfolio': 'إجمالي قيمة أسهمك',
  'private.dashboard.wealthAccounts.ipos': 'الاكتتابات',
  'private.dashboard.wealthAccounts.iposAvailableToAction': 'متاحة للاكتتاب أو البيع',
  'private.dashboard.wealthAccounts.beneva': 'حسابات بينيفا',
  'private.dashboard.wealthAccounts.timeDeposit': 'الودائع لأجل',
  'private.dashboard.wealthAccounts.totalCapitalValueOfActiveTransactions': 'إجمالي رأس المال',
  'private.dashboard.wealthAccounts.explore': 'استكشاف منتجات الاستثمار',
  'private.dashboard.wealthAccounts.none': 'لا توجد استثمارات بعد',
  'private.dashboard.wealthAccounts.failed': 'تعذّر تحميل {{product}}',
};
