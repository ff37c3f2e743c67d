/*
 * Ties the step `nonetwork` to its page, which a dynamic import brings in.
 */
import { flowRoutes } from '#core/flows/provide-flows';

import { noNetworkError } from './no-network.flow-names';

export const noNetworkRoutes = flowRoutes(noNetworkError, {
  nonetwork: () => import('./no-network-view.component').then((m) => m.NoNetworkViewComponent),
});
