import { menuOption } from '#shared/menu/menu-option';
import { MenuOptionIds } from '#shared/menu/menu-option-ids';

/** What a customer of the merged bank can bring over; the ids say which stages are switched on. */
export const mergedBankOptions = Object.values(MenuOptionIds.Dashboard.Tundra).map((id) => menuOption({ id }));

/** Whether a customer without an account can get one here. */
export const activateAccountOptions = [menuOption({ id: MenuOptionIds.Dashboard.Tundra.ActivateAccount })];
