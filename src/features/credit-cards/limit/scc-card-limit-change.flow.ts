/*
 * Steers the change of a supplementary card's limit through two steps. The form step goes forward
 * on success and ends the flow on back, while the success step leaves on either done or back.
 */
import { inject } from '@angular/core';

import { type FlowEvent, FlowEvents } from '#core/flows/flow-events';
import { FlowOf } from '#core/flows/flow-of';

import { CreditCardServiceFlow } from '../credit-card-service.flow';
import { privateSccCardLimitChange } from '../credit-cards.flow-names';
import { CreditCardLimitFacade } from './credit-card-limit.facade';

const { events, steps } = privateSccCardLimitChange;

@FlowOf(privateSccCardLimitChange)
export class PrivateSccCardLimitChangeFlow extends CreditCardServiceFlow {
  protected readonly facade = inject(CreditCardLimitFacade);

  changeLimitProcess({ name }: FlowEvent): void {
    if (name === steps.success) this.goForward(name);
    if (name === FlowEvents.Back) this.endFlow();
  }

  successProcess({ name }: FlowEvent): void {
    // Back counts as done here, because the limit has already changed by this step.
    if (name === events.done || name === FlowEvents.Back) this.leave();
  }
}
