/*
 * Joins the flow's class and its one page into a journey, each behind its own dynamic import.
 */
import { journey } from '#core/flows/journey';

import { noNetworkError } from './no-network.flow-names';

export const noNetworkErrorJourney = journey(noNetworkError, {
  flow: () => import('./no-network.flow').then((m) => m.NoNetworkErrorFlow),
  pages: {
    nonetwork: () => import('./no-network-view.component').then((m) => m.NoNetworkViewComponent),
  },
});
