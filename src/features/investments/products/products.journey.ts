/*
 * Ties the product flow to its texts and its single page, all imported dynamically when their
 * loader is called.
 */
import { journey } from '#core/flows/journey';

import { privateWealthDashboard } from '../investments.flow-names';

export const productsJourney = journey(privateWealthDashboard, {
  flow: () => import('./products.flow').then((m) => m.PrivateWealthDashboardFlow),
  texts: { en: () => import('./texts/en'), ar: () => import('./texts/ar') },
  pages: {
    addNewWealthAccount: () =>
      import('./pages/add-new-wealth-account.component').then((m) => m.AddNewWealthAccountComponent),
  },
});
