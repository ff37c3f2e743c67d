import { inject } from '@angular/core';

import { FLOW_REFUSED, type FlowAnswer, FlowBase } from '#core/flows/flow-base';
import type { FlowData } from '#core/flows/flow-events';

import { LoginFacade } from './login.facade';

/**
 * A login with a card isn't enough for it. The settings and the dashboard's buttons ask for the full login, and a link
 * must not get round that.
 */
export abstract class FullLoginFlow extends FlowBase {
  private readonly loginFacade = inject(LoginFacade);

  override start(data: FlowData): Promise<FlowAnswer> {
    return this.loginFacade.isFastLogin ? Promise.resolve(FLOW_REFUSED) : super.start(data);
  }
}
