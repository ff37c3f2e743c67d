import { inject } from '@angular/core';
import type { Observable } from 'rxjs';

import type { FlowNames } from '#core/flows/journey';

import { ActionCover } from './action-cover';
import { type PageAction, type PageActionOptions, plainAction } from './plain-action';

export type { PageAction, PageActionOptions };

/**
 * Runs a request or a transaction, one at a time. Meanwhile nothing else can be tapped and the back button is held.
 * Once a success has sent its event, another `run` only sends that event again: the next page may be slow to come, and
 * a tap in between must not pay twice.
 */
export function pageAction<T, Args extends unknown[] = [], Flow extends FlowNames = never>(
  request: (...args: Args) => Observable<T>,
  options: PageActionOptions<NoInfer<T>, Flow> = {},
): PageAction<Args> {
  return plainAction<T, Args, Flow>(request, options, inject(ActionCover));
}
