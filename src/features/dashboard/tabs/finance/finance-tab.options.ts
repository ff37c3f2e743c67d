/*
 * Combines two groups of home finance ids into the table used for feature checks.
 */
import { MenuOptionIds } from '#shared/menu/menu-option-ids';
import { optionsOf } from '#shared/menu/option-table';

const { ResidentialFinance } = MenuOptionIds.Finance.Dashboard;

export const residentialFinanceDashboardMenuOptions = optionsOf(ResidentialFinance.Others, ResidentialFinance.Buttons);
