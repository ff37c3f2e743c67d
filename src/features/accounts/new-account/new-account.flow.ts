/*
 * Decides the order of the pages when a current or a gold account is opened. Some event names are
 * also step or flow names: a page sends purpose and the flow goes to that step. The base class
 * holds what both kinds share, the reset at the start and the last two steps. An event that a step
 * does not name has no effect there.
 */
import { inject } from '@angular/core';

import type { FlowAnswer } from '#core/flows/flow-base';
import { type FlowData, type FlowEvent, FlowEvents, Transition } from '#core/flows/flow-events';
import { FlowOf } from '#core/flows/flow-of';
import { privateGoldAccount } from '#features/gold/gold.flow-names';
import { FullLoginFlow } from '#shared/session/full-login-flow';

import { NewAccountFacade } from './new-account.facade';
import { privateNewAccount, privateNewGoldAccount } from './new-account.flow-names';
import { NewGoldAccountFacade } from './new-gold-account.facade';

/** The end of the road is the same for every kind of account. */
abstract class AccountOpeningFlow extends FullLoginFlow {
  /**
   * Asks for no more than reset, so either facade fits. A field of the subclass fills it, so it is
   * not there yet while this class is being constructed.
   */
  protected abstract readonly facade: { reset(): void };

  /**
   * The facades are provided in root and outlive the flow, so the reset comes first, before a page
   * can open on the state of an earlier opening.
   */
  override start(data: FlowData): Promise<FlowAnswer> {
    this.facade.reset();
    return super.start(data);
  }

  successProcess({ name }: FlowEvent): void {
    // The account is open by now, so Back must not return to the form and goes on like Next. The
    // gold flow can use this constant too, because its step has the same name.
    if (name === FlowEvents.Next || name === FlowEvents.Back) this.goForward(privateNewAccount.steps.summary);
  }

  summaryProcess({ name }: FlowEvent): void {
    if (name === FlowEvents.Confirm || name === FlowEvents.Back) this.endFlow();
  }
}

/** The customer chooses the kind of account, and goes on here with a current one. */
@FlowOf(privateNewAccount)
export class PrivateNewAccountFlow extends AccountOpeningFlow {
  protected readonly facade = inject(NewAccountFacade);

  selectProcess({ name }: FlowEvent): void {
    switch (name) {
      case privateNewAccount.steps.purpose:
        return this.goForward(name);
      case privateNewGoldAccount.flowName:
        // In the place of this flow, which starts again if the customer comes back.
        return this.openFlow(privateNewGoldAccount, {}, { finish: true });
      case FlowEvents.Confirm:
      case FlowEvents.Back:
        return this.endFlow();
    }
  }

  purposeProcess({ name }: FlowEvent): void {
    switch (name) {
      case privateNewAccount.steps.success:
        return this.goForward(name);
      case FlowEvents.Back:
        // Still within this flow, so the facade is not reset on the way to the choice.
        return this.goBack(privateNewAccount.steps.select);
    }
  }
}

/** Goes on with a gold account. */
@FlowOf(privateNewGoldAccount)
export class PrivateNewGoldAccountFlow extends AccountOpeningFlow {
  protected readonly facade = inject(NewGoldAccountFacade);

  purposeProcess({ name }: FlowEvent): void {
    switch (name) {
      case privateNewGoldAccount.steps.success:
        return this.goForward(name);
      case privateNewAccount.flowName:
        // Starts the choice of the kind anew and finishes this flow, so the stack goes from main
        // and newGoldAccount to main and newAccount. The transition makes it look like a step
        // back.
        return void this.startFlow(name, {}, { finish: true, extras: { transition: Transition.Back } });
      case FlowEvents.Cancel:
      case FlowEvents.Back:
        return this.endFlow();
    }
  }

  override summaryProcess(event: FlowEvent): void {
    // Only the gold summary can lead on to the gold pages; Confirm and Back end the flow as for a
    // current account.
    if (event.name === privateGoldAccount.flowName) this.openFlow(privateGoldAccount);
    else super.summaryProcess(event);
  }
}
