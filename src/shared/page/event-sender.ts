import { inject } from '@angular/core';

import { ActiveFlow } from '#core/flows/active-flow';

/** For a field of a screen: reports an event by its name. */
export function eventSender(): (name: string) => void {
  const activeFlow = inject(ActiveFlow);
  return (name) => activeFlow.sendEvent({ name });
}
