import { menuOption } from '#shared/menu/menu-option';

/** What the funds of an account are narrowed by: nothing, or a currency. */
export const fundFilterOptions = [
  menuOption({ id: 'ALL', text: 'private.orlacInvestment.investmentFundAccountDashboard.all' }),
  menuOption({ id: 'SAR', text: 'common.units.riyal' }),
  menuOption({ id: 'USD', text: 'USD' }),
];
