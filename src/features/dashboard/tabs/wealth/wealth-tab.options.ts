import { MenuOptionIds } from '#shared/menu/menu-option-ids';
import { optionsOf } from '#shared/menu/option-table';

/** The products that the tab shows, and the button for the first one. */
export const wealthOptions = optionsOf(MenuOptionIds.Wealth.Dashboard.Others);
