import { Flow, FLOW_NOOP, type FlowAnswer, FlowBase } from '#core/flows/flow-base';
import { type FlowData, type FlowEvent, FlowEvents, Transition } from '#core/flows/flow-events';

import { publicOnboarding } from '../onboarding/onboarding.flow-names';
import { somethingWentWrong } from './errors.flow-names';

const { flowName, steps } = somethingWentWrong;

/** Tells what failed and whom to ask, then leads back to where the customer was. */
@Flow({ driver: 'router', name: flowName, steps: Object.values(steps).map((name) => ({ name })) })
export class SomethingWentWrongFlow extends FlowBase {
  override async start(data: FlowData): Promise<FlowAnswer> {
    this.data = data;
    return FLOW_NOOP;
  }

  errorProcess({ name }: FlowEvent): void {
    if (name !== FlowEvents.Cancel) return;
    const extras = { transition: Transition.Back };
    // Onboarding has ended before it came here, so it begins anew.
    if (this.data['isFromOnBoarding'] === true) {
      return void this.startFlow(publicOnboarding.flowName, {}, { finish: true, extras });
    }
    void this.flowManager.finishFlow(this, {}, extras);
  }
}
