/*
 * Gives the two dashboard steps their pages, each behind a dynamic import, so that opening one
 * does not need the other's code.
 */
import { flowRoutes } from '#core/flows/provide-flows';

import { privateDashboard } from './dashboard.flow-names';

export const dashboardRoutes = flowRoutes(privateDashboard, {
  dashboard: () => import('./pages/dashboard/dashboard-view.component').then((m) => m.DashboardViewComponent),
  comingSoon: () =>
    import('./pages/coming-soon/dashboard-coming-soon-view.component').then((m) => m.DashboardComingSoonViewComponent),
});
