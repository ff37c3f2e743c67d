import type { Injector } from '@angular/core';

import { FlowManager } from '#core/flows/flow-manager';
import { whenIdle } from '#core/flows/when-idle';

import { noNetworkError } from './no-network.flow-names';

/** Fetches the page about a lost connection while there is one, and the icons: those of the notice that says it again too. */
export async function prepareNoNetworkPage(injector: Injector): Promise<void> {
  await whenIdle();
  const [icons] = await Promise.allSettled([
    import('#kit/shell/icon/icon-registry'),
    import('./no-network-view.component'),
  ]);
  if (icons.status === 'fulfilled') {
    // An icon that is missing is asked for when it is to be shown.
    await injector
      .get(icons.value.QuiIconRegistry)
      .fetchAll()
      .catch(() => undefined);
  }
  await injector.get(FlowManager).preloadFlows([noNetworkError.flowName]);
}
