/*
 * Runs the one-step PIN flow: back, which the page's Done button sends as well, ends it, and no
 * other event has an effect here.
 */
import { inject } from '@angular/core';

import { type FlowEvent, FlowEvents } from '#core/flows/flow-events';
import { FlowOf } from '#core/flows/flow-of';
import { CardServiceFlow } from '#shared/cards/card-service.flow';

import { privateViewPin } from '../debit-cards.flow-names';
import { ViewPinFacade } from './view-pin.facade';

@FlowOf(privateViewPin)
export class PrivateViewPinFlow extends CardServiceFlow {
  protected readonly facade = inject(ViewPinFacade);

  mainProcess({ name }: FlowEvent): void {
    if (name === FlowEvents.Back) this.endFlow();
  }
}
