/*
 * Registers the flow under its names, with its class behind a dynamic import.
 */
import { provideFlows } from '#core/flows/provide-flows';

import { noNetworkError } from './no-network.flow-names';

export const provideNoNetworkFlow = () =>
  provideFlows(noNetworkError, { load: () => import('./no-network.flow').then((m) => m.NoNetworkErrorFlow) });
