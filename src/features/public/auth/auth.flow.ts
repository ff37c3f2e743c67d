/*
 * Decides where each event of the login pages leads: to another step, back to an earlier one, or
 * into another flow. Each step has a method named after it that takes its events, and an event
 * without a matching case does nothing there. The ways to log in meet in handleLoginComplete,
 * which opens the dashboard. LoginFacade holds the session state that the steps share, and it is
 * told to end the session when the dashboard does not open.
 */
import { inject } from '@angular/core';

import { type FlowAnswer, FlowBase } from '#core/flows/flow-base';
import { type FlowData, type FlowEvent, FlowEvents, Transition } from '#core/flows/flow-events';
import type { StartFlowOptions } from '#core/flows/flow-manager';
import { FlowOf } from '#core/flows/flow-of';
import { privateDashboard } from '#features/dashboard/dashboard.flow-names';
import { privateMuraRewards } from '#features/rewards/rewards.flow-names';
import { OpenFromOutside } from '#shared/links/open-from-outside';
import { LoginFacade } from '#shared/session/login.facade';

import { publicInactiveAccount, somethingWentWrong } from '../errors/errors.flow-names';
import { publicForgotCredentials } from '../forgot-credentials/forgot-credentials.flow-names';
import { publicOnboarding } from '../onboarding/onboarding.flow-names';
import { resetPassword } from '../reset-password/reset-password.flow-names';
import { publicSignup } from '../signup/signup.flow-names';
import { publicAuth } from './auth.flow-names';

const { steps } = publicAuth;

// Made anew each time: a flow that starts may change its transition.
const by = (transition: Transition) => ({ extras: { transition } });

/**
 * The bottom of every run: the customer logs in here and comes back here, whatever lay above. It never finishes.
 * An event named after another flow starts that flow.
 */
@FlowOf(publicAuth)
export class PublicAuthFlow extends FlowBase {
  private readonly loginFacade = inject(LoginFacade);
  private readonly outside = inject(OpenFromOutside);

  constructor() {
    super();
    this.loginFacade.onLogout.subscribe(() => {
      // Of the steps here only the terms are left on a logout. On another step, or while another
      // flow lies above, the logout moves nothing.
      const needsSession = this.step === steps.terms && this.flowManager.isFlowActive(this);
      if (needsSession) this.goBack(steps.login);
    });
  }

  loginProcess({ name, data }: FlowEvent): void {
    switch (name) {
      case steps.mfa:
        return this.handleLogin();
      case privateDashboard.flowName:
        return this.handleLoginComplete(by(Transition.Fade));
      case privateMuraRewards.flowName:
        // Does not go through startDashboardFlow, so the handling of a waiting link there plays no
        // part on this way.
        return void this.startFlow(name, {}, by(Transition.Fade));
      case steps.returnLogin:
        return void this.startStep(name);
      case steps.fastLogin:
      case steps.enterIqama:
      case steps.downloadVeltraMobile:
        return this.goForward(name);
      case publicForgotCredentials.flowName:
      case publicSignup.flowName:
      case publicOnboarding.flowName:
      case publicInactiveAccount.flowName:
        return void this.startFlow(name);
      // Here the event bears the name of a step, not of the flow: "reset" starts resetPassword and
      // passes on the event's data. In the same way "error" starts somethingWentWrong.
      case resetPassword.steps.reset:
        return void this.startFlow(resetPassword.flowName, data);
      case somethingWentWrong.steps.error:
        return void this.startFlow(somethingWentWrong.flowName);
    }
  }

  returnLoginProcess({ name, data }: FlowEvent): void {
    switch (name) {
      case steps.mfa:
        return this.handleLogin();
      // The event asks for the check of the terms, not for their page: if they are accepted
      // already, handleMFA goes straight on to the dashboard.
      case steps.terms:
        return this.handleMFA();
      case FlowEvents.Confirm:
        return void this.startFlow(publicForgotCredentials.flowName, { flowName: steps.returnLogin });
      case steps.returnLogin:
      case steps.login:
        return void this.startStep(name);
      case steps.fastLogin:
        return this.goForward(name);
      case publicInactiveAccount.flowName:
        return void this.startFlow(name);
      case resetPassword.steps.reset:
        return void this.startFlow(resetPassword.flowName, data);
      case somethingWentWrong.steps.error:
        return void this.startFlow(somethingWentWrong.flowName);
    }
  }

  mfaProcess({ name }: FlowEvent): void {
    switch (name) {
      case steps.terms:
        return this.handleMFA();
      case FlowEvents.Back:
        return this.goBack(steps.login);
    }
  }

  termsProcess({ name }: FlowEvent): void {
    switch (name) {
      case FlowEvents.Confirm:
        return this.handleLoginComplete();
      case FlowEvents.Back:
        // Going back comes first. Should ending the session emit onLogout, the subscription in the
        // constructor no longer finds the terms step and does not go back a second time.
        this.goBack(steps.login);
        return void this.loginFacade.endLeftSession(); // without the terms there is no login
    }
  }

  fastLoginProcess({ name }: FlowEvent): void {
    switch (name) {
      case FlowEvents.Back:
        return void this.returnToRecovery();
      case steps.login:
      case steps.fastLoginBlocked:
        return void this.startStep(name);
      case FlowEvents.Confirm:
        return this.handleLoginComplete();
    }
  }

  /**
   * Confirm is no login here, unlike in fastLoginProcess. Both answers lead to the login step,
   * whatever session the facade still holds.
   */
  fastLoginBlockedProcess({ name }: FlowEvent): void {
    if (name === FlowEvents.Confirm || name === FlowEvents.Back) this.goBack(steps.login);
  }

  enterIqamaProcess({ name }: FlowEvent): void {
    switch (name) {
      case FlowEvents.Back:
        return this.goBack(steps.login);
      case steps.redirectToSignup:
      case steps.redirectToLogin:
        return this.goForward(name);
      case steps.downloadVeltraMobile:
        // The flag tells this way to the step from the one in loginProcess, which opens the same
        // step without it.
        return this.goForward(name, { isNewCustomer: true });
      case publicOnboarding.flowName:
      case publicInactiveAccount.flowName:
        return void this.startFlow(name);
      case somethingWentWrong.steps.error:
        return void this.startFlow(somethingWentWrong.flowName);
    }
  }

  downloadVeltraMobileProcess({ name }: FlowEvent): void {
    if (name === steps.login || name === FlowEvents.Back) this.goBack(steps.login);
  }

  redirectToSignupProcess({ name }: FlowEvent): void {
    if (name === publicSignup.flowName) void this.startFlow(name);
    // Shares the answers to login and back with the other redirect step. After a signup event this
    // call does nothing, since that name matches neither.
    this.redirectToLoginProcess({ name });
  }

  redirectToLoginProcess({ name }: FlowEvent): void {
    if (name === steps.login) this.goBack(name);
    if (name === FlowEvents.Back) this.goBack(steps.enterIqama); // the number may have been mistyped
  }

  /** Whatever step it was left at, the next customer begins at the login. */
  override async resume(data: FlowData): Promise<FlowAnswer> {
    // The session is ended before the answer is given, so the login step does not open while that
    // is still under way. The data of the finished flow goes along to the login.
    await super.resume(data);
    await this.loginFacade.endLeftSession();
    return { name: steps.login, data };
  }

  /**
   * First link of a chain: the code if it is required, then the terms if they are not accepted,
   * then the dashboard. With requiredMFA false and termsAccepted false, for example, the customer
   * goes from here straight to the terms.
   */
  private handleLogin(): void {
    if (this.loginFacade.requiredMFA) return this.goForward(steps.mfa);
    this.handleMFA();
  }

  private handleMFA(): void {
    if (this.loginFacade.termsAccepted) return this.handleLoginComplete();
    this.goForward(steps.terms);
  }

  private handleLoginComplete(options?: StartFlowOptions): void {
    void this.startDashboardFlow(options);
  }

  /** A link that waited for the login opens above the dashboard, once; also one that came while the dashboard loaded. */
  private async startDashboardFlow(options?: StartFlowOptions): Promise<void> {
    // Read before the start, because its data goes into the dashboard's own start data. Without a
    // link the spread of undefined gives an empty object.
    const link = this.loginFacade.communicationPayload;
    try {
      const isHome = await this.startFlow(privateDashboard.flowName, { ...link?.appLinkData }, options);
      // Only a dashboard that has really started may get the link laid above it. The same options
      // go along, so both open with the same transition.
      if (isHome) await this.outside.openWaiting(options);
    } finally {
      // The dashboard could not be fetched, and a page of the login is still in sight.
      if (this.flowManager.isFlowActive(this)) await this.loginFacade.endLeftSession();
    }
  }

  private async returnToRecovery(): Promise<void> {
    // Awaited before the recovery starts, so that the login and not the card step lies beneath it.
    // The recovery then comes in with the transition for going back.
    await this.startStep(steps.login);
    await this.startFlow(publicForgotCredentials.flowName, {}, by(Transition.Back));
  }
}
