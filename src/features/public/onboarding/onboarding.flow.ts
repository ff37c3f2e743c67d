import { inject } from '@angular/core';

import { FLOW_NOOP, type FlowAnswer, FlowBase } from '#core/flows/flow-base';
import { type FlowEvent, FlowEvents, Transition } from '#core/flows/flow-events';
import { FlowOf } from '#core/flows/flow-of';

import { somethingWentWrong } from '../errors/errors.flow-names';
import { OnBoardingFacade } from './onboarding.facade';
import { publicOnboarding } from './onboarding.flow-names';

const { events, steps } = publicOnboarding;

/** Somebody who has proved who they are gets a user name, a password and a PIN for phone banking. */
@FlowOf(publicOnboarding)
export class PublicOnboardingFlow extends FlowBase {
  private readonly facade = inject(OnBoardingFacade);

  /** Only who was confirmed reads so; for everybody else the next page says what is missing. */
  override async start(): Promise<FlowAnswer> {
    return this.facade.onlineAccountOpeningDetails.value ? FLOW_NOOP : { name: steps.join };
  }

  successProcess({ name }: FlowEvent): void {
    if (name === FlowEvents.Next) this.goForward(steps.join);
  }

  joinProcess({ name }: FlowEvent): void {
    switch (name) {
      case FlowEvents.Next:
        // After a failure only the PIN may be missing.
        return this.goForward(this.hasUser ? steps.setPhoneBankingPin : steps.createUser);
      case FlowEvents.Back:
      case FlowEvents.Cancel:
        return this.leave();
    }
  }

  createUserProcess({ name }: FlowEvent): void {
    switch (name) {
      case FlowEvents.Confirm:
        return this.goForward(steps.setPhoneBankingPin);
      case FlowEvents.Back:
        return this.goBack(steps.join);
      case FlowEvents.Cancel:
        return this.leave();
      case events.error:
        return this.tellFailure();
    }
  }

  setPhoneBankingPinProcess({ name }: FlowEvent): void {
    switch (name) {
      case FlowEvents.Confirm:
        return this.goForward(steps.userCreated);
      case FlowEvents.Back:
        return this.goBack(this.hasUser ? steps.join : steps.createUser);
      case FlowEvents.Cancel:
        return this.leave();
      case events.error:
        return this.tellFailure();
    }
  }

  userCreatedProcess({ name }: FlowEvent): void {
    // To the login, past a page which says that a new password is needed.
    if (name === FlowEvents.Confirm || name === FlowEvents.Back) {
      void this.flowManager.resetFlowStack({ forceTransition: Transition.Back });
    }
  }

  override cancel(): void {
    this.facade.reset();
  }

  private get hasUser(): boolean {
    return !!this.facade.postCreateUserAuthResponse.value;
  }

  private leave(): void {
    this.facade.reset();
    this.endFlow();
  }

  /** The page about the failure starts onboarding anew, with what is known already. */
  private tellFailure(): void {
    this.facade.forgetPassword();
    const extras = { transition: Transition.Back };
    void this.startFlow(somethingWentWrong.flowName, { isFromOnBoarding: true }, { finish: true, extras });
  }
}
