import { inject } from '@angular/core';

import { Flow, FLOW_NOOP, FLOW_REFUSED, type FlowAnswer, FlowBase } from '#core/flows/flow-base';
import { type FlowEvent, FlowEvents, Transition } from '#core/flows/flow-events';
import { LoginFacade } from '#shared/session/login.facade';

import { NewAccountFacade } from './new-account.facade';
import { privateNewAccount, privateNewGoldAccount } from './new-account.flow-names';
import { NewGoldAccountFacade } from './new-gold-account.facade';

const by = (transition: Transition) => ({ extras: { transition } });

/** The end of the road is the same for every kind of account. */
abstract class AccountOpeningFlow extends FlowBase {
  private readonly loginFacade = inject(LoginFacade);
  protected abstract readonly facade: { reset(): void };

  override async start(): Promise<FlowAnswer> {
    // The dashboard's button asks for the full login, and a link must not get round that.
    if (this.loginFacade.isFastLogin) return FLOW_REFUSED;
    this.facade.reset();
    return FLOW_NOOP;
  }

  successProcess({ name }: FlowEvent): void {
    if (name === FlowEvents.Next) void this.startStep(privateNewAccount.steps.summary, by(Transition.Forward));
  }

  summaryProcess({ name }: FlowEvent): void {
    if (name === FlowEvents.Confirm) this.leave();
  }

  protected leave(): void {
    void this.flowManager.finishFlow(this, {}, { transition: Transition.Back });
  }
}

/** The customer chooses the kind of account, and goes on here with a current one. */
@Flow({
  driver: 'router',
  name: privateNewAccount.flowName,
  steps: Object.values(privateNewAccount.steps).map((name) => ({ name })),
})
export class PrivateNewAccountFlow extends AccountOpeningFlow {
  protected readonly facade = inject(NewAccountFacade);

  selectProcess({ name }: FlowEvent): void {
    switch (name) {
      case privateNewAccount.steps.purpose:
        return void this.startStep(name, by(Transition.Forward));
      case privateNewGoldAccount.flowName:
        // In the place of this flow, which starts again if the customer comes back.
        return void this.startFlow(name, {}, { finish: true, ...by(Transition.Forward) });
      case FlowEvents.Back:
        return this.leave();
    }
  }

  purposeProcess({ name }: FlowEvent): void {
    switch (name) {
      case privateNewAccount.steps.success:
        return void this.startStep(name, by(Transition.Forward));
      case FlowEvents.Back:
        return void this.startStep(privateNewAccount.steps.select, by(Transition.Back));
    }
  }
}

/** Goes on with a gold account. */
@Flow({
  driver: 'router',
  name: privateNewGoldAccount.flowName,
  steps: Object.values(privateNewGoldAccount.steps).map((name) => ({ name })),
})
export class PrivateNewGoldAccountFlow extends AccountOpeningFlow {
  protected readonly facade = inject(NewGoldAccountFacade);

  purposeProcess({ name }: FlowEvent): void {
    switch (name) {
      case privateNewGoldAccount.steps.success:
        return void this.startStep(name, by(Transition.Forward));
      case privateNewAccount.flowName:
        return void this.startFlow(name, {}, { finish: true, ...by(Transition.Back) });
      case FlowEvents.Back:
        return this.leave();
    }
  }
}
