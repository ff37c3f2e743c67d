import { flowRoutes } from '#core/flows/provide-flows';

import { privateDashboard } from './dashboard.flow-names';

const dashboard = () => import('./pages/dashboard/dashboard.component').then((m) => m.DashboardComponent);

export const dashboardRoutes = flowRoutes(privateDashboard, {
  dashboard,
  comingSoon: dashboard,
});
