/*
 * Holds the option tables that the accounts tab filters through MenuOptionsFacade: one for the
 * card buttons, one for the options sheet, and a replacement for the entry that hides the balance.
 * The replacement shares the id of the entry it stands in for. The tab finds the entry to swap by
 * that id and handles both in one branch, so a separate id would break both.
 */
import { privateBuyGold, sellGold } from '#features/gold/gold.flow-names';
import { menuOption } from '#shared/menu/menu-option';
import { MenuOptionIds } from '#shared/menu/menu-option-ids';

const { Buttons, HubOptions } = MenuOptionIds.Accounts.Dashboard;

/** The buttons on the cards of the accounts. */
export const accountCardButtons = [
  menuOption({ id: Buttons.Transfers }),
  menuOption({ id: Buttons.Cards }),
  menuOption({ id: privateBuyGold.flowName }),
  menuOption({ id: sellGold.flowName }),
];

/** What every account offers in its sheet. */
export const accountOptions = [
  menuOption({ id: Buttons.Transfers, icon: 'transfer', text: 'private.dashboard.options.transfer' }),
  menuOption({ id: Buttons.Cards, icon: 'card', text: 'private.dashboard.options.cards' }),
  menuOption({ id: HubOptions.HideBalance, icon: 'eye-slash-alter', text: 'private.dashboard.options.hide_balance' }),
  menuOption({ id: HubOptions.EditName, icon: 'pencil', text: 'private.dashboard.options.rename' }),
  menuOption({ id: HubOptions.CopyDetails, icon: 'copy', text: 'private.dashboard.options.copy' }),
];

/** The same option once the balance is hidden. */
export const showBalanceOption = menuOption({
  id: HubOptions.HideBalance,
  icon: 'eye-alter',
  text: 'private.dashboard.options.show_balance',
});
