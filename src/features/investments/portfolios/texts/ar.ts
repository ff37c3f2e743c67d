/**
 * Gives the Arabic wording for the portfolio pages, under the keys that their templates and rows
 * ask for. The share count packs its plural forms into one string, separated by bars and labelled
 * one, two, few, many and other, as Arabic needs more forms than English. The first two express
 * the number in the noun itself and so have no count placeholder.
 */
export default {
  'private.tadawulPortfolioPage.common.title': 'محافظ تداول',
  'private.tadawulPortfolioPage.common.totalPortfolioValue': 'قيمة أسهمك',
  'private.tadawulPortfolioPage.common.invested': 'في الأسهم',
  'private.tadawulPortfolioPage.common.cashValue': 'الرصيد النقدي',
  'private.tadawulPortfolioPage.main.none': 'ليست لديك محفظة بعد',
  'private.tadawulPortfolioPage.main.noneText': 'افتح محفظة لدى أورلا المالية وستظهر هنا.',
  'private.tadawulPortfolioPage.main.cashBeside': 'غير مشمول في تلك القيمة',
  'private.tadawulPortfolioPage.tradingAccount.accountValue': 'إجمالي الأسهم والنقد',
  'private.tadawulPortfolioPage.tradingAccount.number': 'رقم المحفظة',
  'private.tadawulPortfolioPage.tradingAccount.marketValue': 'القيمة السوقية',
  'private.tadawulPortfolioPage.tradingAccount.shares': 'عدد الأسهم',
  'private.tadawulPortfolioPage.tradingAccount.shareCount':
    'one: سهم واحد | two: سهمان | few: {{count}} أسهم | many: {{count}} سهماً | other: {{count}} سهم',
  'private.tadawulPortfolioPage.tradingAccount.cost': 'التكلفة',
  'private.tadawulPortfolioPage.tradingAccount.lastPrice': 'آخر سعر',
  'private.tadawulPortfolioPage.tradingAccount.none': 'لا توجد أسهم في هذه المحفظة',
  'private.tadawulPortfolioPage.tradingAccount.noneText': 'تظهر هنا الأسهم التي تشتريها مع أرباحها وخسائرها.',
};
