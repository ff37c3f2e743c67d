/*
 * Steers the two flows for biometric login, one to activate it and one to manage the phones that
 * have it. The pages send events, and the method for the current step either goes forward, ends
 * the flow or opens the other one. Both flows share the handling of the result page through their
 * base class.
 */
import { inject } from '@angular/core';

import type { FlowAnswer } from '#core/flows/flow-base';
import { type FlowData, type FlowEvent, FlowEvents, Transition } from '#core/flows/flow-events';
import { FlowOf } from '#core/flows/flow-of';
import { OfferedFlow } from '#shared/menu/offered-flow';

import { FingerprintFacade } from '../../fingerprint.facade';
import { privateActivateBiometricId, privateManageBiometricId } from '../../settings.flow-names';
import { securityAndPrivacyMenuOptions } from '../../settings.options';

const { successActivation } = privateActivateBiometricId.steps;
const { successDeactivation } = privateManageBiometricId.steps;

abstract class BiometricIdFlow extends OfferedFlow {
  protected readonly option = [securityAndPrivacyMenuOptions, 'biometric_id'] as const;

  /**
   * Confirm and Back do the same here: once the result is shown, there is no way back into the
   * finished steps.
   */
  successProcess({ name }: FlowEvent): void {
    if (name === FlowEvents.Confirm || name === FlowEvents.Back) this.endFlow();
  }
}

@FlowOf(privateActivateBiometricId)
export class BiometricIdActivateFlow extends BiometricIdFlow {
  private readonly facade = inject(FingerprintFacade);

  /** A phone that was registered from the list of phones comes for its result only. */
  override start(data: FlowData): Promise<FlowAnswer> {
    // Both conditions must hold. Step data alone is not enough to show a success; without a
    // registration that has just happened, the flow starts in the normal way.
    const isDone = this.facade.hasJustRegistered && data['step'] === successActivation;
    return isDone ? Promise.resolve({ name: successActivation, transition: Transition.Forward }) : super.start(data);
  }

  activateProcess({ name }: FlowEvent): void {
    if (name === successActivation) this.goForward(name);
    if (name === FlowEvents.Back) this.endFlow();
  }
}

@FlowOf(privateManageBiometricId)
export class BiometricIdManageFlow extends BiometricIdFlow {
  manageProcess({ name, data }: FlowEvent): void {
    // Passes the data on, because the result page reads the deviceId from it.
    if (name === successDeactivation) this.goForward(name, data);
    // Lets the activation flow show the result for a phone registered from the list. Its start
    // method recognises the step given here and skips the explanation and the terms.
    if (name === FlowEvents.Next)
      this.openFlow(privateActivateBiometricId, { step: successActivation }, { finish: true });
    if (name === FlowEvents.Back) this.endFlow();
  }
}
