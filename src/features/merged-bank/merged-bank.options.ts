import { menuOption } from '#shared/menu/menu-option';
import { MenuOptionIds } from '#shared/menu/menu-option-ids';
import { optionsOf } from '#shared/menu/option-table';

/** What a customer of the merged bank can bring over; the ids say which stages are switched on. */
export const mergedBankOptions = optionsOf(MenuOptionIds.Dashboard.Tundra);

/** Whether a customer without an account can get one here. */
export const activateAccountOptions = [menuOption({ id: MenuOptionIds.Dashboard.Tundra.ActivateAccount })];

/** Whether the bank reviews politically exposed and high-risk customers through the app. */
export const highRiskPepOptions = [
  menuOption({ id: 'tundra_high_risk_pep_enabled', hasRoles: ['FUNC_LM_HIGH_RISK_PEP'] }),
];
