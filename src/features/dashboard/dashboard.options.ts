import { menuOption } from '#shared/menu/menu-option';
import { privateApplyCreditCard, privateCreditCards } from '#features/credit-cards/credit-cards.flow-names';
import { privateActivateDebitCard } from '#features/debit-cards/debit-cards.flow-names';
import { privateSadadDashboard } from '#features/sadad/sadad.flow-names';

import { DashboardProductAction, DashboardTab } from './dashboard.types';
import { privateNewAccount } from '#features/accounts/new-account/new-account.flow-names';

const { events, steps } = privateSadadDashboard;

/** The products that the plus button can open. */
export const productOptions = Object.values(DashboardProductAction).map((id) => menuOption({ id }));

/** What the tabs about cards and payments lead to: each id is an event of the dashboard flow. */
export const cardsTabOptions = [
  menuOption({ id: privateActivateDebitCard.flowName, icon: 'card', text: 'private.dashboard.cards.debit' }),
  menuOption({ id: privateCreditCards.flowName, icon: 'cards', text: 'private.dashboard.cards.credit' }),
];
export const paymentsTabOptions = [
  menuOption({ id: events.payments, icon: 'invoice', text: 'private.dashboard.payments.bills' }),
  menuOption({ id: events.oneTimePayment, icon: 'bolt', text: 'private.dashboard.payments.one_time' }),
  menuOption({ id: events.mobileRecharge, icon: 'mobile', text: 'private.dashboard.payments.mobile' }),
  menuOption({ id: events.esalPayments, icon: 'receipt', text: 'private.dashboard.payments.invoices' }),
  menuOption({ id: events.governmentPayment, icon: 'government', text: 'private.dashboard.payments.government' }),
  menuOption({ id: events.governmentRefund, icon: 'undo', text: 'private.dashboard.payments.refund' }),
  menuOption({ id: steps.paymentHistory, icon: 'history', text: 'private.dashboard.payments.history' }),
];

/** What the plus button of a tab opens. */
interface PlusAction {
  readonly event: string;
  readonly product: DashboardProductAction;
  readonly text: string;
  /** Asks for the full login. */
  readonly isProtected: boolean;
}

export const plusActions: Partial<Record<DashboardTab, PlusAction>> = {
  [DashboardTab.ACCOUNTS]: {
    event: privateNewAccount.flowName,
    product: DashboardProductAction.open_new_account,
    text: 'private.dashboard.plus.account',
    isProtected: true,
  },
  [DashboardTab.CCARDS]: {
    event: privateApplyCreditCard.flowName,
    product: DashboardProductAction.apply_credit_card,
    text: 'private.dashboard.plus.credit_card',
    isProtected: true,
  },
  [DashboardTab.PAYMENTS]: {
    event: steps.addPayment,
    product: DashboardProductAction.new_sadad_payment,
    text: 'private.dashboard.plus.payment',
    isProtected: false,
  },
};

/** The tabs in the footer. The others come with their features. */
export const dashboardTabs = [
  { id: DashboardTab.ACCOUNTS, icon: 'house', text: 'private.dashboard.tabs.accounts' },
  { id: DashboardTab.PAYMENTS, icon: 'receipt', text: 'private.dashboard.tabs.payments' },
  { id: DashboardTab.CCARDS, icon: 'card', text: 'private.dashboard.tabs.cards' },
] as const;
