import { inject } from '@angular/core';

import { ActiveFlow } from '#core/flows/active-flow';
import type { EventOf, FlowNames } from '#core/flows/journey';

/**
 * For a field of a screen: reports an event by its name. Without the names of the page's flow that is one which all
 * flows know, with them also a step or an event of its own, or the name of another flow that it `opens`.
 */
export function eventSender<Flow extends FlowNames = FlowNames, Opened extends readonly FlowNames[] = []>(
  _flow?: Flow,
  ..._opens: Opened
): (name: EventOf<Flow> | Opened[number]['flowName']) => void {
  const activeFlow = inject(ActiveFlow);
  return (name) => activeFlow.sendEvent({ name });
}
