import { FlowBase } from '#core/flows/flow-base';
import { type FlowEvent, FlowEvents, Transition } from '#core/flows/flow-events';
import { FlowOf } from '#core/flows/flow-of';

import { publicOnboarding } from '../onboarding/onboarding.flow-names';
import { publicInactiveAccount } from './errors.flow-names';

/** Wakes the account of a customer who was away for long: whoever proves who they are goes on to onboarding. */
@FlowOf(publicInactiveAccount)
export class PublicInactiveAccountFlow extends FlowBase {
  inactiveAccountProcess({ name }: FlowEvent): void {
    switch (name) {
      case FlowEvents.Back:
        return void this.flowManager.finishFlow(this);
      case publicOnboarding.steps.success:
      case publicOnboarding.events.error:
        return void this.startOnboardingFlow(name);
    }
  }

  private async startOnboardingFlow(name: string): Promise<void> {
    const extras = { transition: Transition.Forward };
    const isStarted = await this.startFlow(publicOnboarding.flowName, {}, { finish: true, extras });
    if (isStarted) this.flowManager.sendEvent({ name });
  }
}
