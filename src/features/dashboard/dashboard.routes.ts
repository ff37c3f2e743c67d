/*
 * Ties the dashboard's two steps to their page components, which are imported on demand.
 */
import { flowRoutes } from '#core/flows/provide-flows';

import { privateDashboard } from './dashboard.flow-names';

/**
 * Has a name of its own because the flow's loader also calls it early; a module that is already
 * imported is not fetched again.
 */
export const loadDashboard = () =>
  import('./pages/dashboard/dashboard-view.component').then((m) => m.DashboardViewComponent);

export const dashboardRoutes = flowRoutes(privateDashboard, {
  dashboard: loadDashboard,
  comingSoon: () =>
    import('./pages/coming-soon/dashboard-coming-soon-view.component').then((m) => m.DashboardComingSoonViewComponent),
});
