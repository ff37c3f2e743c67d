/*
 * Describes every dashboard tab by its texts, the link steps that lead to it and a function that
 * fetches its component. Titles and landings can thus be read while the code of a tab is still
 * unloaded. `tabOfLanding` searches the same table to find the tab for a link.
 */
import { privateIpos } from '#features/investments/ipos.flow-names';

import { privateDashboard } from '../dashboard.flow-names';
import { DashboardTab } from '../dashboard.types';
import type { Tab } from './tab';

/**
 * The record type demands an entry for each `DashboardTab`, so a new tab without one does not
 * compile.
 */
export const tabs: Readonly<Record<DashboardTab, Tab>> = {
  ACCOUNTS: {
    title: 'private.dashboard.header_title',
    withoutAccount: 'private.dashboard.without_account.accounts',
    // `TabViews` starts out with this component, so its `load` returns before calling this
    // function.
    view: () => import('./accounts/home-tab.component').then((m) => m.HomeTabComponent),
  },
  PAYMENTS: {
    title: 'private.dashboard.tabs.payments',
    view: () => import('./payments/payments-tab-view.component').then((m) => m.PaymentsTabViewComponent),
  },
  CCARDS: {
    title: 'private.dashboard.tabs.cards',
    withoutAccount: 'private.dashboard.without_account.credit_cards',
    view: () => import('./cards/cards-tab-view.component').then((m) => m.CardsTabViewComponent),
  },
  FINANCE: {
    title: 'private.dashboard.tabs.finance',
    withoutAccount: 'private.dashboard.without_account.finance',
    landings: Object.values(privateDashboard.landings),
    // The import sits inside the function, so the code is requested only when `view` is called.
    view: () => import('./finance/finance-tab-view.component').then((m) => m.FinanceTabViewComponent),
  },
  WEALTH: {
    title: 'private.dashboard.tabs.wealth',
    withoutAccount: 'private.dashboard.without_account.wealth',
    landings: [privateIpos.landings.sellIpoDashboard],
    view: () => import('./wealth/wealth-tab-view.component').then((m) => m.WealthTabViewComponent),
  },
  TAKAFUL: {
    title: 'private.dashboard.tabs.takaful',
    withoutAccount: 'private.dashboard.without_account.takaful',
    // Like accounts, payments and cards, this tab has no `landings`, so `tabOfLanding` cannot
    // return it.
    view: () => import('./takaful/takaful-tab-view.component').then((m) => m.TakafulTabViewComponent),
  },
};

/** The tabs that share the footer's entry "Products". */
export const productTabs: readonly DashboardTab[] = [DashboardTab.FINANCE, DashboardTab.WEALTH, DashboardTab.TAKAFUL];

/** The tab behind which a link's step lies. */
export const tabOfLanding = (step = ''): DashboardTab | undefined =>
  Object.values(DashboardTab).find((tab) => tabs[tab].landings?.includes(step));
