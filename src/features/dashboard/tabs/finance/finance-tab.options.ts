import { menuOption } from '#shared/menu/menu-option';
import { MenuOptionIds } from '#shared/menu/menu-option-ids';

const { ResidentialFinance } = MenuOptionIds.Finance.Dashboard;

const optionsOf = (...groups: Record<string, string>[]) =>
  groups.flatMap((group) => Object.values(group)).map((id) => menuOption({ id }));

export const residentialFinanceDashboardMenuOptions = optionsOf(ResidentialFinance.Others, ResidentialFinance.Buttons);
