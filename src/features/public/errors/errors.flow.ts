import { type FlowAnswer, FlowBase } from '#core/flows/flow-base';
import { type FlowData, type FlowEvent, FlowEvents, Transition } from '#core/flows/flow-events';
import { FlowOf } from '#core/flows/flow-of';

import { publicErrors } from './errors.flow-names';

const { steps } = publicErrors;

/** What keeps the app from running on this phone. As the first flow of a run it stays to the end. */
@FlowOf(publicErrors)
export class PublicErrorsFlow extends FlowBase {
  override async start({ step }: FlowData): Promise<FlowAnswer> {
    return { name: step ?? steps.rootedPhone, data: {}, transition: Transition.Forward };
  }

  rootedPhoneProcess({ name }: FlowEvent): void {
    const isFirst = this.flowManager.flowStack[0]?.instance === this;
    if (name === FlowEvents.Back && !isFirst) {
      this.endFlow();
    }
  }
}
