/*
 * Routes the events of a PIN change. From the first page, the step event `success` leads on to the
 * result, while cancel and back end the flow; from the result, confirm and back both end it.
 */
import { inject } from '@angular/core';

import { type FlowEvent, FlowEvents } from '#core/flows/flow-events';
import { FlowOf } from '#core/flows/flow-of';
import { CardServiceFlow } from '#shared/cards/card-service.flow';

import { privateAssignPin } from '../debit-cards.flow-names';
import { AssignPinFacade } from './assign-pin.facade';

@FlowOf(privateAssignPin)
export class PrivateAssignPinFlow extends CardServiceFlow {
  protected readonly facade = inject(AssignPinFacade);

  mainProcess({ name }: FlowEvent): void {
    if (name === privateAssignPin.steps.success) this.goForward(name);
    if (name === FlowEvents.Cancel || name === FlowEvents.Back) this.endFlow();
  }

  successProcess({ name }: FlowEvent): void {
    if (name === FlowEvents.Confirm || name === FlowEvents.Back) this.endFlow();
  }
}
