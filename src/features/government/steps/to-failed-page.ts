import { ErrorHandler, inject } from '@angular/core';

import type { FlowEvent } from '#core/flows/flow-events';

/** For `failed` of a page's action: the bank's message as a notice, and on to the page that offers another try. */
export function toFailedPage(step: string, errorHandler = inject(ErrorHandler)): (failure: unknown) => FlowEvent {
  return (failure) => {
    errorHandler.handleError(failure);
    return { name: step };
  };
}
