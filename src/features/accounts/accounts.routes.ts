/*
 * Maps each page of the accounts flow to the component that is loaded for it. The first three keys
 * repeat the step names in privateAccounts and have to stay equal to them.
 */
import { flowRoutes } from '#core/flows/provide-flows';

import { privateAccounts } from './accounts.flow-names';

export const accountsRoutes = flowRoutes(privateAccounts, {
  details: () =>
    import('./pages/account-details/current-account-details-view.component').then(
      (m) => m.CurrentAccountDetailsViewComponent,
    ),
  cancellationRequestSubmitted: () =>
    import('./pages/cancellation-request-submitted/cancellation-request-submitted.component').then(
      (m) => m.CancellationRequestSubmittedComponent,
    ),
  deleteStandingOrderConfirmation: () =>
    import('./pages/delete-standing-order-confirmation/delete-standing-order-confirmation.component').then(
      (m) => m.DeleteStandingOrderConfirmationComponent,
    ),
  // A shared page, in addition to the steps listed in privateAccounts.
  comingSoon: () => import('#shared/coming-soon/coming-soon-view.component').then((m) => m.ComingSoonViewComponent),
});
