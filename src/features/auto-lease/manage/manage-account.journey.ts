/*
 * Ties the names of the flow for managing a lease to its code: the flow class, the texts and the
 * pages. The dynamic imports keep each page out of the first load until it is asked for.
 */
import { journey } from '#core/flows/journey';

import { privateAutoLeaseManageAccount } from '../auto-lease.flow-names';

export const manageAccountJourney = journey(privateAutoLeaseManageAccount, {
  // The part after `then` picks the class by its exported name, so a renamed class has to be
  // changed here too.
  flow: () => import('./manage-account.flow').then((m) => m.AutoLeaseManageAccountFlow),
  texts: { en: () => import('./texts/en'), ar: () => import('./texts/ar') },
  pages: {
    main: () => import('./pages/lease-summary.component').then((m) => m.LeaseSummaryComponent),
    management: () => import('./pages/lease-menu.component').then((m) => m.LeaseMenuComponent),
    insurance: () => import('./pages/lease-insurance.component').then((m) => m.LeaseInsuranceComponent),
    transactions: () => import('./pages/lease-transactions.component').then((m) => m.LeaseTransactionsComponent),
    drivers: () => import('./pages/lease-drivers.component').then((m) => m.LeaseDriversComponent),
    removedDriver: () => import('./pages/removed-driver.component').then((m) => m.RemovedDriverComponent),
    // This page comes from the shared folder, as it is not about leases.
    comingSoonFeature: () =>
      import('#shared/coming-soon/coming-soon-view.component').then((m) => m.ComingSoonViewComponent),
    // The key is the name that the flow knows, not that of the component, which tells what stands
    // in the way of a transfer.
    information: () => import('./pages/transfer-obstacles.component').then((m) => m.TransferObstaclesComponent),
    confirmationFail: () => import('./pages/transfer-failed.component').then((m) => m.TransferFailedComponent),
  },
});
