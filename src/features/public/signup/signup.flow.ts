/*
 * Leads from choosing the credentials to the result page, and clears up when the sign-up is over.
 * The pages report by events, and the method of the current step decides what follows. The facade
 * is shared by the whole application and outlives the flow, so its state has to be reset here.
 */
import { inject } from '@angular/core';

import { FLOW_NOOP, type FlowAnswer, FlowBase } from '#core/flows/flow-base';
import { type FlowEvent, FlowEvents } from '#core/flows/flow-events';
import { FlowOf } from '#core/flows/flow-of';
import { LoginFacade } from '#shared/session/login.facade';

import { somethingWentWrong } from '../errors/errors.flow-names';
import { SignUpFacade } from './signup.facade';
import { publicSignup } from './signup.flow-names';

const { steps } = publicSignup;

/** A customer without a user name chooses one, and logs in with it. */
@FlowOf(publicSignup)
export class PublicSignupFlow extends FlowBase {
  private readonly facade = inject(SignUpFacade);
  private readonly loginFacade = inject(LoginFacade);

  createCredentialsProcess({ name }: FlowEvent): void {
    switch (name) {
      case FlowEvents.Back:
      case FlowEvents.Cancel:
        return this.endFlow();
      // The page sends this only after the commit has succeeded, so the user name exists by now.
      case FlowEvents.Confirm:
        return this.goForward(steps.userCreated);
      case somethingWentWrong.steps.error:
        return void this.startFlow(somethingWentWrong.flowName);
    }
  }

  /**
   * Back finishes the flow just as Confirm does: the user name is already registered, so there is
   * no return to the form.
   */
  userCreatedProcess({ name }: FlowEvent): void {
    if (name === FlowEvents.Confirm || name === FlowEvents.Back) void this.flowManager.finishFlow(this);
  }

  /**
   * Finishing needs the same clearing as giving up, so it calls cancel first.
   */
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
