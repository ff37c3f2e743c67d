import { FlowOf } from '#core/flows/flow-of';
import { privateViewPin } from '../debit-cards.flow-names';
import { CardServiceFlow } from '../card-service.flow';
import { inject } from '@angular/core';
import { ViewPinFacade } from './view-pin.facade';
import { type FlowEvent, FlowEvents } from '#core/flows/flow-events';

@FlowOf(privateViewPin)
export class PrivateViewPinFlow extends CardServiceFlow {
  protected readonly facade = inject(ViewPinFacade);

  mainProcess({ name }: FlowEvent): void {
    if (name === FlowEvents.Back) this.endFlow();
  }
}
