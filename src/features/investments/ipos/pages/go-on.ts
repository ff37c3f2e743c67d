import { inject } from '@angular/core';

import { ActiveFlow } from '#core/flows/active-flow';
import { FlowEvents } from '#core/flows/flow-events';

/** For a page that has nothing to ask the bank before the next one. */
export function goOn(): () => void {
  const activeFlow = inject(ActiveFlow);
  return () => activeFlow.sendEvent({ name: FlowEvents.Next });
}
