import { FLOW_NOOP, type FlowAnswer, FlowBase } from '#core/flows/flow-base';
import { type FlowData, type FlowEvent, FlowEvents, Transition } from '#core/flows/flow-events';
import { FlowOf } from '#core/flows/flow-of';

import { publicOnboarding } from '../onboarding/onboarding.flow-names';
import { somethingWentWrong } from './errors.flow-names';

/** Tells what failed and whom to ask, then leads back to where the customer was. */
@FlowOf(somethingWentWrong)
export class SomethingWentWrongFlow extends FlowBase {
  override async start(data: FlowData): Promise<FlowAnswer> {
    this.data = data;
    return FLOW_NOOP;
  }

  errorProcess({ name }: FlowEvent): void {
    if (name !== FlowEvents.Cancel && name !== FlowEvents.Back) return;
    const extras = { transition: Transition.Back };
    // Onboarding has ended before it came here, so it begins anew.
    if (this.data['isFromOnBoarding'] === true) {
      return void this.startFlow(publicOnboarding.flowName, {}, { finish: true, extras });
    }
    void this.flowManager.finishFlow(this, {}, extras);
  }
}
