import type { Routes } from '@angular/router';

import { PrivateComponent } from './private.component';

/** Where the private pages of each feature are mounted: a line for each module name, in the order of the alphabet. */
const modules: Routes = [
  // { path: 'accounts', loadChildren: () => import('#features/accounts/accounts.routes').then((m) => m.accountsRoutes) },
];

export const privateRoutes: Routes = [{ path: '', component: PrivateComponent, children: modules }];
