/*
 * Connects the lease management flow with its texts and with a page for each of its steps.
 * Everything is imported by a function, so the code of a page is fetched only when that function
 * is called.
 */
import { journey } from '#core/flows/journey';

import { privateAutoLeaseManageAccount } from '../leases.flow-names';

/**
 * The page keys are the step names from the flow's record. A new step needs an entry here and a
 * process method in the flow if its page sends events.
 */
export const manageAccountJourney = journey(privateAutoLeaseManageAccount, {
  flow: () => import('./manage-account.flow').then((m) => m.AutoLeaseManageAccountFlow),
  texts: { en: () => import('./texts/en'), ar: () => import('./texts/ar') },
  pages: {
    main: () => import('./pages/lease-summary.component').then((m) => m.AutoLeaseManageAccountMainView),
    management: () => import('./pages/lease-menu.component').then((m) => m.AutoLeaseManageAccountManagementView),
    insurance: () => import('./pages/lease-insurance.component').then((m) => m.AutoLeaseManageAccountInsuranceView),
    transactions: () =>
      import('./pages/lease-transactions.component').then((m) => m.AutoLeaseManageAccountTransactionsView),
    drivers: () => import('./pages/lease-drivers.component').then((m) => m.AutoLeaseManageAccountDriversView),
    removedDriver: () =>
      import('./pages/removed-driver.component').then((m) => m.AutoLeaseManageAccountRemovedDriverView),
    // The one page that comes from the shared code and not from this feature.
    comingSoonFeature: () =>
      import('#shared/coming-soon/coming-soon-view.component').then((m) => m.ComingSoonViewComponent),
    information: () => import('./pages/transfer-obstacles.component').then((m) => m.AutoLeaseInformationView),
    confirmationFail: () => import('./pages/transfer-failed.component').then((m) => m.AutoLeaseConfirmationFailView),
  },
});
