import { inject } from '@angular/core';

import { FLOW_NOOP, type FlowAnswer, FlowBase } from '#core/flows/flow-base';
import { type FlowData, type FlowEvent, FlowEvents, Transition } from '#core/flows/flow-events';
import { FlowOf } from '#core/flows/flow-of';
import { ApplicationFacade } from '#shared/application/application.facade';
import { LoginFacade } from '#shared/session/login.facade';

import { publicAuth } from '../auth/auth.flow-names';
import { publicInactiveAccount, somethingWentWrong } from '../errors/errors.flow-names';
import { ForgotCredentialsFacade, ForgotCredentialsType } from './forgot-credentials.facade';
import { publicForgotCredentials } from './forgot-credentials.flow-names';

const { events, steps } = publicForgotCredentials;

/**
 * Customers who cannot log in find out their user name or choose a new password. Whoever comes from a page that has
 * settled what is forgotten (`flowName` in the data) begins with the id and gets a new password.
 */
@FlowOf(publicForgotCredentials)
export class PublicForgotCredentialsFlow extends FlowBase {
  private readonly application = inject(ApplicationFacade);
  private readonly facade = inject(ForgotCredentialsFacade);
  private readonly loginFacade = inject(LoginFacade);

  override async start(data: FlowData): Promise<FlowAnswer> {
    this.application.isAForgotCredentials = true;
    this.loginFacade.forgetMfa(); // a code for the login does not count here
    if (!data['flowName']) return FLOW_NOOP;
    this.facade.typeOfCredentials = ForgotCredentialsType.FORGOT_PASSWORD;
    return { name: steps.iqama, data };
  }

  credentialOptionsProcess({ name, data }: FlowEvent): void {
    switch (name) {
      case FlowEvents.Next:
        return this.goForward(steps.iqama, data);
      case publicAuth.flowName:
        return void this.leaveForFastLogin();
      case FlowEvents.Back:
        return this.endFlow();
    }
  }

  iqamaProcess({ name }: FlowEvent): void {
    switch (name) {
      case FlowEvents.Back:
        // The phone's back button has to lead where the page's arrow does.
        return this.navigationData['flowName'] ? this.leave() : this.goBack(steps.credentialOptions);
      case events.backToReturnLoginOrResetPass:
      case FlowEvents.Confirm:
        return this.leave();
      case FlowEvents.Next:
        this.loginFacade.forgetMfa(); // it may be the id of somebody else now
        return this.goForward(steps.verify);
      case publicInactiveAccount.flowName:
        return void this.startFlow(name, {}, { finish: true });
      case somethingWentWrong.steps.error:
        return void this.startFlow(somethingWentWrong.flowName);
    }
  }

  verifyProcess({ name }: FlowEvent): void {
    switch (name) {
      case FlowEvents.Back:
        return this.goBack(steps.iqama);
      case FlowEvents.Confirm:
        return this.leave();
      case FlowEvents.Next:
        return this.goForward(steps.success);
    }
  }

  successProcess({ name }: FlowEvent): void {
    if (name === FlowEvents.Next) this.goForward(steps.new);
    // On the way to a new password the page goes on by itself.
    const isOver = this.facade.typeOfCredentials !== ForgotCredentialsType.FORGOT_PASSWORD;
    if (name === FlowEvents.Confirm || (isOver && name === FlowEvents.Back)) this.complete();
  }

  newProcess({ name }: FlowEvent): void {
    switch (name) {
      case FlowEvents.Back:
        return this.goBack(steps.credentialOptions);
      case FlowEvents.Cancel:
        return this.endFlow();
      case steps.reset:
        return void this.startStep(name);
    }
  }

  resetProcess({ name }: FlowEvent): void {
    if (name === FlowEvents.Confirm || name === FlowEvents.Back) this.complete();
  }

  override async finish(): Promise<FlowAnswer> {
    this.cancel();
    return FLOW_NOOP;
  }

  /** Nothing of this customer stays for the next one, nor for the login. */
  override cancel(): void {
    this.application.isAForgotCredentials = false;
    this.facade.reset();
    this.loginFacade.forgetMfa();
  }

  private leave(): void {
    void this.flowManager.finishFlow(this);
  }

  /** Back to the login, past the page which says that a new password is needed. */
  private complete(): void {
    void this.flowManager.resetFlowStack({ forceTransition: Transition.Back });
  }

  private async leaveForFastLogin(): Promise<void> {
    const isFinished = await this.flowManager.finishFlow(this, {}, { transition: Transition.Back });
    if (isFinished) this.flowManager.sendEvent({ name: publicAuth.steps.fastLogin });
  }
}
