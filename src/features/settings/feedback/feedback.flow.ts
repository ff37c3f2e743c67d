/*
 * Leads from the form to the thanks and then out. Back in the submitted step ends the flow too, so
 * the customer does not return to a form already sent.
 */
import { FlowBase } from '#core/flows/flow-base';
import { type FlowEvent, FlowEvents } from '#core/flows/flow-events';
import { FlowOf } from '#core/flows/flow-of';

import { privateFeedback } from '../settings.flow-names';

@FlowOf(privateFeedback)
export class PrivateFeedbackFlow extends FlowBase {
  mainProcess({ name }: FlowEvent): void {
    if (name === privateFeedback.steps.submitted) this.goForward(name);
    if (name === FlowEvents.Cancel || name === FlowEvents.Back) this.endFlow();
  }

  submittedProcess({ name }: FlowEvent): void {
    if (name === FlowEvents.Confirm || name === FlowEvents.Back) this.endFlow();
  }
}
