import type { FlowManager } from '#core/flows/flow-manager';
import { whenIdle } from '#core/flows/when-idle';

import { noNetworkError } from './no-network.flow-names';

/** Those of the page, and of the notice that says it again. */
const PICTURES = ['images/lumen/no_network_found', 'kern-icons/i-bell', 'kern-icons/i-times'];

/** Fetches the page about a lost connection while there is one. */
export async function prepareNoNetworkPage(flowManager: FlowManager): Promise<void> {
  await whenIdle();
  const [view] = await Promise.allSettled([import('./no-network-view.component')]);
  if (view.status === 'fulfilled') for (const name of PICTURES) new Image().src = `assets/${name}.svg`;
  await flowManager.preloadFlows([noNetworkError.flowName]);
}
