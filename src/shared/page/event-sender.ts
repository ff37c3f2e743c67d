import { inject } from '@angular/core';

import { ActiveFlow } from '#core/flows/active-flow';
import type { EventOf, FlowNames } from '#core/flows/journey';

/**
 * For a field of a screen: reports an event by its name. What not every flow knows needs the names of the page's own
 * flow, or of another one that it opens.
 */
export function eventSender<Flows extends readonly FlowNames[] = []>(
  ..._flows: Flows
): (name: EventOf<Flows[number]>) => void {
  const activeFlow = inject(ActiveFlow);
  return (name) => activeFlow.sendEvent({ name });
}
