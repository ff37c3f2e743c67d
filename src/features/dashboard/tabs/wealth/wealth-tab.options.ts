import { menuOption } from '#shared/menu/menu-option';
import { MenuOptionIds } from '#shared/menu/menu-option-ids';

/** The products that the tab shows, and the button for the first one. */
export const wealthOptions = Object.values(MenuOptionIds.Wealth.Dashboard.Others).map((id) => menuOption({ id }));
