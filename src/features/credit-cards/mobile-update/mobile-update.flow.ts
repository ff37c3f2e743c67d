/*
 * Steers the change of a card's mobile number from its form to its success page. The form goes
 * forward on success and ends the flow on close or back.
 */
import { inject } from '@angular/core';

import { type FlowEvent, FlowEvents, Transition } from '#core/flows/flow-events';
import { FlowOf } from '#core/flows/flow-of';

import { CreditCardServiceFlow } from '../credit-card-service.flow';
import { privateMobileUpdate } from '../credit-cards.flow-names';
import { CardMobileChangeFacade } from './card-mobile-change.facade';

const { events, steps } = privateMobileUpdate;

@FlowOf(privateMobileUpdate)
export class PrivateMobileUpdateFlow extends CreditCardServiceFlow {
  protected readonly facade = inject(CardMobileChangeFacade);

  updateMobileProcess({ name }: FlowEvent): void {
    if (name === steps.success) this.goForward(name);
    if (name === events.close || name === FlowEvents.Back) this.endFlow();
  }

  successProcess({ name }: FlowEvent): void {
    // Back leaves just as done does, since the number has already changed by now.
    if (name === events.done || name === FlowEvents.Back) this.leave(Transition.TopToBottom);
  }
}
