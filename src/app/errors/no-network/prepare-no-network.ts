import type { Injector } from '@angular/core';

import { FlowManager } from '#core/flows/flow-manager';
import { whenIdle } from '#core/flows/when-idle';

import { noNetworkError } from './no-network.flow-names';

/** Those of the notice that says it again. */
const ICONS = ['bell', 'times'];

/** Fetches the page about a lost connection while there is one. */
export async function prepareNoNetworkPage(injector: Injector): Promise<void> {
  await whenIdle();
  const [icons] = await Promise.allSettled([
    import('#kit/shell/icon/icon-registry'),
    import('./no-network-view.component'),
  ]);
  if (icons.status === 'fulfilled') {
    const registry = injector.get(icons.value.QuiIconRegistry);
    for (const name of ICONS) registry.getSvgIcon(name).subscribe({ error: () => undefined });
  }
  await injector.get(FlowManager).preloadFlows([noNetworkError.flowName]);
}
