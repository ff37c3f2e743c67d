/*
 * Describes the kinds of recipient as a table of tabs, and groups the menu option ids that go with
 * transfers and beneficiaries. `tab` builds each row from a menu option, and `tabOf` finds a row
 * by its value. The other constants turn groups of `MenuOptionIds.Transfers` into options, so the
 * ids themselves stay in one place.
 */
import { type MenuOption, menuOption } from '#shared/menu/menu-option';
import { MenuOptionIds } from '#shared/menu/menu-option-ids';
import { optionsOf } from '#shared/menu/option-table';

import { type TransferTab } from './transfer-draft';

const { Kinds, StandingOrders, Beneficiaries } = MenuOptionIds.Transfers;

/**
 * A menu option that also stands for a kind of recipient. `value` identifies the row for `tabOf`,
 * so it has to be unique in the table.
 */
export interface TabEntry extends MenuOption {
  readonly value: TransferTab;
  /**
   * Equals `value` unless the row says otherwise: 'BANK' keeps 'BANK', while 'ME' is given 'OWN'.
   */
  readonly limitType: string;
  /** The options that allow standing orders to such a recipient, and the call that activates one. */
  readonly standingOrder?: string;
  readonly activation?: string;
}

/**
 * `more` is spread last, so a row can override the defaults before it. For 'ME', `limitType` is
 * first 'ME' and then 'OWN'.
 */
const tab = (value: TransferTab, id: string, text: string, more: Partial<TabEntry>): TabEntry => ({
  ...menuOption({ id, text }),
  value,
  limitType: value,
  ...more,
});
/**
 * The 'ME' row uses none of these, so its `activation` stays undefined.
 */
const { Activate_ORLA, Activate_Local, Activate_Int, Activate_FP, Activate_Charity } = Beneficiaries.HubOptions;

/** Where money can go. */
export const transferTabs: readonly TabEntry[] = [
  tab('ME', Kinds.Own, 'private.transfers.beneficiarySelection.tabs.ME', {
    limitType: 'OWN',
    standingOrder: StandingOrders.own,
  }),
  tab('BANK', Kinds.Bank, 'private.transfers.beneficiarySelection.tabs.BANK', {
    standingOrder: StandingOrders.bank,
    activation: Activate_ORLA,
  }),
  tab('LOCAL', Kinds.Local, 'private.transfers.beneficiarySelection.tabs.LOCAL', {
    standingOrder: StandingOrders.local,
    activation: Activate_Local,
  }),
  tab('INTERNATIONAL', Kinds.International, 'private.transfers.beneficiarySelection.tabs.INTERNATIONAL', {
    standingOrder: StandingOrders.international,
    activation: Activate_Int,
  }),
  tab('FLEET', Kinds.Fleet, 'private.transfers.beneficiarySelection.tabs.FLEET', {
    standingOrder: StandingOrders.fleet,
    activation: Activate_FP,
  }),
  tab('CHARITY', Kinds.Charity, 'private.transfers.beneficiarySelection.tabs.CHARITY', {
    standingOrder: StandingOrders.charity,
    activation: Activate_Charity,
  }),
];

/**
 * Gives undefined for a missing or unknown value, so callers have to handle a recipient that has
 * no tab.
 */
export const tabOf = (value?: string): TabEntry | undefined => transferTabs.find((entry) => entry.value === value);

/**
 * Built from the whole group, so an id added to `StandingOrders` gets here without a change to the
 * tabs.
 */
export const standingOrderOptions = optionsOf(StandingOrders);
export const addBeneficiaryOptions = optionsOf(Beneficiaries.Add);
export const beneficiaryActivationOptions = optionsOf(Beneficiaries.HubOptions);
/** Paying an IBAN once, without saving it. */
export const ibanInstantPaymentOptions = optionsOf(Beneficiaries.PayOnce);

/**
 * Only removal carries `isDestructive`; renaming leaves the field out.
 */
export const beneficiaryManagementOptions = [
  menuOption({ id: Beneficiaries.Manage.Rename, icon: 'pencil', text: 'private.transfers.editBeneficiary.title' }),
  {
    ...menuOption({
      id: Beneficiaries.Manage.Remove,
      icon: 'trash',
      text: 'private.transfers.removeBeneficiary.yesRemove',
    }),
    isDestructive: true,
  },
];
