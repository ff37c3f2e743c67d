import { inject } from '@angular/core';

import { Flow, FLOW_NOOP, type FlowAnswer, FlowBase } from '#core/flows/flow-base';
import { type FlowEvent, FlowEvents, Transition } from '#core/flows/flow-events';

import { LoginFacade } from '#shared/session/login.facade';
import { somethingWentWrong } from '../errors/errors.flow-names';
import { publicSignup } from './signup.flow-names';
import { SignUpFacade } from './signup.facade';

const { flowName, steps } = publicSignup;

/** A customer without a user name chooses one, and logs in with it. */
@Flow({ driver: 'router', name: flowName, steps: Object.values(steps).map((name) => ({ name })) })
export class PublicSignupFlow extends FlowBase {
  private readonly facade = inject(SignUpFacade);
  private readonly loginFacade = inject(LoginFacade);

  createCredentialsProcess({ name }: FlowEvent): void {
    switch (name) {
      case FlowEvents.Back:
      case FlowEvents.Cancel:
        return void this.flowManager.finishFlow(this, {}, { transition: Transition.Back });
      case FlowEvents.Confirm:
        return void this.startStep(steps.userCreated, { extras: { transition: Transition.Forward } });
      case somethingWentWrong.steps.error:
        return void this.startFlow(somethingWentWrong.flowName);
    }
  }

  userCreatedProcess({ name }: FlowEvent): void {
    if (name === FlowEvents.Confirm) void this.flowManager.finishFlow(this);
  }

  override async finish(): Promise<FlowAnswer> {
    this.cancel();
    return FLOW_NOOP;
  }

  /** Nothing of this customer stays for the next one, nor for the login. */
  override cancel(): void {
    this.facade.reset();
    this.loginFacade.forgetMfa();
  }
}
