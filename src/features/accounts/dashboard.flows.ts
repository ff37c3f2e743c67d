/*
 * Registers the dashboard flow and its texts behind dynamic imports, so that their code is split
 * off and loaded on demand.
 */
import { provideFlows } from '#core/flows/provide-flows';

import { privateDashboard } from './dashboard.flow-names';

export const provideDashboardFlows = () =>
  provideFlows(privateDashboard, {
    load: () => import('./dashboard.flow').then((m) => m.PrivateDashboardFlow),
    texts: { en: () => import('./texts/en'), ar: () => import('./texts/ar') },
  });
