import { DashboardProductAction } from '#shared/menu/dashboard-product-action';
import { menuOption } from '#shared/menu/menu-option';

/** The kinds of account that a customer can open. */
export const newAccountTypesMenuOptions = [
  menuOption({
    id: DashboardProductAction.open_new_account,
    icon: 'wallet',
    text: 'private.newAccount.selectView.titleCurrentAccount',
  }),
  menuOption({
    id: DashboardProductAction.open_new_golden_account,
    icon: 'gold',
    text: 'private.newAccount.selectView.titleGoldAccount',
  }),
];
