/*
 * Maps the steps of both opening flows to lazily loaded pages. The keys have to stay the same as
 * the step names, since the flow moves by those names.
 */
import { flowRoutes } from '#core/flows/provide-flows';

import { privateNewAccount, privateNewGoldAccount } from './new-account.flow-names';

export const newAccountRoutes = flowRoutes(privateNewAccount, {
  select: () => import('./pages/select/new-account-select-view.component').then((m) => m.NewAccountSelectViewComponent),
  purpose: () =>
    import('./pages/details/new-account-details-view.component').then((m) => m.NewAccountDetailsViewComponent),
  success: () => import('./pages/success/success-views').then((m) => m.NewAccountSuccessViewComponent),
  summary: () => import('./pages/summary/summary-views').then((m) => m.NewAccountSummaryViewComponent),
});

/**
 * Has no select step: from the form, the gold flow leads back to the choice by starting the other
 * flow.
 */
export const newGoldAccountRoutes = flowRoutes(privateNewGoldAccount, {
  purpose: () =>
    import('./pages/gold-details/new-gold-account-details-view.component').then(
      (m) => m.NewGoldAccountDetailsViewComponent,
    ),
  // The same module as for a current account, but another class from it.
  success: () => import('./pages/success/success-views').then((m) => m.NewGoldAccountSuccessViewComponent),
  summary: () => import('./pages/summary/summary-views').then((m) => m.GoldAccountSummaryViewComponent),
});
