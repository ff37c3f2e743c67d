/*
 * Describes the accounts flow as one journey: its flow class, its texts in two languages and a
 * page for each step. Everything comes through dynamic imports, so the code is fetched on demand.
 */
import { journey } from '#core/flows/journey';

import { privateAccounts } from './accounts.flow-names';

export const accountsJourney = journey(privateAccounts, {
  flow: () => import('./accounts.flow').then((m) => m.PrivateAccountsFlow),
  texts: { en: () => import('./texts/en'), ar: () => import('./texts/ar') },
  pages: {
    // The keys are the step names in privateAccounts, which the flow passes to goForward and
    // goBack.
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
  },
});
