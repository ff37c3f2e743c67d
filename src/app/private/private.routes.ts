import type { Routes } from '@angular/router';

import { PrivateComponent } from './private.component';

/** Where the private pages of each feature are mounted: a line for each module name, in the order of the alphabet. */
const modules: Routes = [
  {
    path: 'dashboard',
    loadChildren: () => import('#features/accounts/dashboard.routes').then((m) => m.dashboardRoutes),
  },
];

export const privateRoutes: Routes = [{ path: '', component: PrivateComponent, children: modules }];
