/*
 * Defines the rows of the payments menu, each with an id, an icon and the key of its text. The id
 * both identifies the row and is what the tab sends when the row is tapped.
 */
import { privateSadadDashboard } from '#features/sadad/sadad.flow-names';
import { menuOption } from '#shared/menu/menu-option';

/**
 * The history row takes its id from `steps` and the other rows from `events`. The payments
 * destinations draw on the same object, so use its constants here rather than literal strings.
 */
const { events, steps } = privateSadadDashboard;

/** The rows of the tab: each id is an event of the dashboard flow. */
export const paymentsTabOptions = [
  menuOption({ id: events.payments, icon: 'invoice', text: 'private.dashboard.payments.bills' }),
  menuOption({ id: events.oneTimePayment, icon: 'bolt', text: 'private.dashboard.payments.one_time' }),
  menuOption({ id: events.mobileRecharge, icon: 'mobile', text: 'private.dashboard.payments.mobile' }),
  menuOption({ id: events.esalPayments, icon: 'receipt', text: 'private.dashboard.payments.invoices' }),
  menuOption({ id: events.payerIdMaintenance, icon: 'id-card', text: 'private.dashboard.payments.payers' }),
  menuOption({ id: events.governmentPayment, icon: 'government', text: 'private.dashboard.payments.government' }),
  menuOption({ id: events.governmentRefund, icon: 'undo', text: 'private.dashboard.payments.refund' }),
  menuOption({ id: events.addBeneficiary, icon: 'user-plus', text: 'private.dashboard.payments.beneficiary' }),
  menuOption({ id: steps.paymentHistory, icon: 'history', text: 'private.dashboard.payments.history' }),
];
