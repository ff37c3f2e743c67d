import type { Routes } from '@angular/router';

import { PrivateComponent } from './private.component';

/** Where the private pages of each feature are mounted: a line for each module name, in the order of the alphabet. */
const modules: Routes = [
  {
    path: 'accounts',
    loadChildren: () => import('#features/accounts/accounts.routes').then((m) => m.accountsRoutes),
  },
  {
    path: 'chequeBook',
    loadChildren: () => import('#features/accounts/cheque-book/cheque-book.routes').then((m) => m.chequeBookRoutes),
  },
  {
    path: 'dashboard',
    loadChildren: () => import('#features/dashboard/dashboard.routes').then((m) => m.dashboardRoutes),
  },
  {
    path: 'deliveryAddressEdit',
    loadChildren: () => import('#shared/address/delivery-address-edit.routes').then((m) => m.deliveryAddressEditRoutes),
  },
  {
    path: 'eStatements',
    loadChildren: () => import('#features/accounts/e-statements/e-statements.routes').then((m) => m.eStatementsRoutes),
  },
  {
    path: 'issueBalanceCertificate',
    loadChildren: () => import('#features/accounts/letters/letters.routes').then((m) => m.balanceCertificateRoutes),
  },
  {
    path: 'issueIbanLetter',
    loadChildren: () => import('#features/accounts/letters/letters.routes').then((m) => m.ibanLetterRoutes),
  },
  {
    path: 'newAccount',
    loadChildren: () => import('#features/accounts/new-account/new-account.routes').then((m) => m.newAccountRoutes),
  },
  {
    path: 'newGoldAccount',
    loadChildren: () => import('#features/accounts/new-account/new-account.routes').then((m) => m.newGoldAccountRoutes),
  },
];

export const privateRoutes: Routes = [{ path: '', component: PrivateComponent, children: modules }];
