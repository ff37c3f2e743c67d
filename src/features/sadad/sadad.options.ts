/*
 * Builds the menu entries for adding a payment, for choosing a mobile operator and for acting on a
 * saved number. All of them start from `menuOption`; the entries for payments then add `altText`
 * and `explanation` after the spread, so these two win over fields of the same name from
 * `menuOption`.
 */
import { menuOption } from '#shared/menu/menu-option';
import { MenuOptionIds } from '#shared/menu/menu-option-ids';

import { privateSadadDashboard } from './sadad.flow-names';

/**
 * Taking the ids from the hub's names keeps menu and flow together: if the text of an event
 * changes, the id of its entry changes with it.
 */
const { events } = privateSadadDashboard;

/** The entries of the add-payment page; each id is an event of its flow. */
export const sadadPaymentsPageMenuOptions = [
  {
    ...menuOption({
      id: events.addSadadBill,
      icon: 'invoice',
      text: 'private.sadadDashboard.add_payment.add_bill.title',
    }),
    altText: 'private.sadadDashboard.add_payment.add_bill.summary',
    explanation: 'private.sadadDashboard.add_payment.add_bill.description',
  },
  {
    ...menuOption({
      id: events.oneTimePayment,
      icon: 'bolt',
      text: 'private.sadadDashboard.add_payment.one_time_payment.title',
    }),
    altText: 'private.sadadDashboard.add_payment.one_time_payment.summary',
    explanation: 'private.sadadDashboard.add_payment.one_time_payment.description',
  },
  {
    ...menuOption({
      id: events.addEsalPayment,
      icon: 'receipt',
      text: 'private.sadadDashboard.add_payment.new_esal_payment.title',
    }),
    altText: 'private.sadadDashboard.add_payment.new_esal_payment.summary',
    explanation: 'private.sadadDashboard.add_payment.new_esal_payment.description',
  },
  {
    ...menuOption({
      id: events.addBeneficiary,
      icon: 'user-plus',
      text: 'private.sadadDashboard.add_payment.add_gov_beneficiary.title',
    }),
    altText: 'private.sadadDashboard.add_payment.add_gov_beneficiary.summary',
    explanation: 'private.sadadDashboard.add_payment.add_gov_beneficiary.description',
  },
];

/** The operators with which a number can be added, in the order of the form. */
export const mobileProviderMenuOptions = ['SAWA', 'MOBILY', 'VIRGIN', 'LEBARA', 'ZAIN'].map((id) => menuOption({ id }));

/**
 * Only the id is given, as with the operators above, so whatever else the entry carries is left to
 * `menuOption`.
 */
export const mobileItemMenuOptions = [
  menuOption({ id: MenuOptionIds.Payments.Dashboard.Sadad.MobileRecharge.EditName }),
];
