/*
 * Ties the dashboard's flow, its English and Arabic texts and its two pages to one set of flow
 * names. Everything sits behind a dynamic import, so calling a loader is what fetches its code.
 */
import { journey } from '#core/flows/journey';

import { privateDashboard } from './dashboard.flow-names';

export const dashboardJourney = journey(privateDashboard, {
  flow: () => import('./dashboard.flow').then((m) => m.PrivateDashboardFlow),
  texts: { en: () => import('./texts/en'), ar: () => import('./texts/ar') },
  pages: {
    dashboard: () => import('./pages/dashboard/dashboard-view.component').then((m) => m.DashboardViewComponent),
    comingSoon: () =>
      import('./pages/coming-soon/dashboard-coming-soon-view.component').then(
        (m) => m.DashboardComingSoonViewComponent,
      ),
  },
});
