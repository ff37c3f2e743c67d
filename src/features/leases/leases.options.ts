/*
 * Builds the lists of menu options for the lease pages. An id identifies an option, while icon and
 * text are given only where the option needs its own.
 */
import { menuOption } from '#shared/menu/menu-option';
import { MenuOptionIds } from '#shared/menu/menu-option-ids';

const { Autolease } = MenuOptionIds.Finance.Dashboard;

export const OWNERSHIP_TRANSFER = 'ownership_transfer';

/**
 * Both groups are merged into one object before their values are taken, so for a key that occurs
 * in both, the id from the buttons is used.
 */
export const autoLeaseDashboardMenuOptions = Object.values({ ...Autolease.Others, ...Autolease.Buttons }).map((id) =>
  menuOption({ id }),
);

/**
 * The ids insurance, transactions, drivers and early-settlement equal event names that the
 * management step of the flow handles, so they must change together.
 */
export const autoLeaseManagementMenuOptions = [
  menuOption({ id: 'insurance', icon: 'shield-check', text: 'private.autoLeaseManageAccount.management.insurance' }),
  menuOption({ id: 'transactions', icon: 'list', text: 'private.autoLeaseManageAccount.management.transactions' }),
  menuOption({ id: 'drivers', icon: 'steering-wheel', text: 'private.autoLeaseManageAccount.management.drivers' }),
  menuOption({
    id: 'early-settlement',
    icon: 'handshake',
    text: 'private.autoLeaseManageAccount.management.early-settlement',
  }),
  menuOption({
    id: 'carRegistration',
    icon: 'id-card',
    text: 'private.autoLeaseManageAccount.management.carRegistration',
  }),
  menuOption({
    id: OWNERSHIP_TRANSFER,
    icon: 'key',
    text: 'private.autoLeaseManageAccount.management.ownership_transfer',
  }),
];

export const addDriverMenuOptions = [menuOption({ id: 'addDriver' })];

export const driveAbroadMenuOptions = [menuOption({ id: 'driveAbroad' })];

/**
 * A list even for one option, because the availability filter takes a list; when it returns none,
 * the drivers page offers no removal.
 */
export const removeDriverMenuOptions = [
  menuOption({ id: 'removeDriver', icon: 'trash', text: 'private.autoLeaseManageAccount.drivers.removeDriver.button' }),
];
