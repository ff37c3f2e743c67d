import { provideFlows } from '#core/flows/provide-flows';

import { privateDashboard } from './dashboard.flow-names';
import { loadDashboard } from './dashboard.routes';

export const provideDashboardFlows = () =>
  provideFlows(privateDashboard, {
    load: () => {
      void loadDashboard(); // the page after every login is fetched ahead of its first show
      return import('./dashboard.flow').then((m) => m.PrivateDashboardFlow);
    },
    texts: { en: () => import('#features/accounts/texts/en'), ar: () => import('#features/accounts/texts/ar') },
  });
