/*
 * Decides where the customer goes from the closing pages of an account activation. Events of the
 * high-risk page are passed to the inherited `walk`, the success page leads to the summary, and
 * the summary either ends the flow or opens another one.
 */
import { inject } from '@angular/core';

import { type FlowEvent, FlowEvents } from '#core/flows/flow-events';
import { FlowOf } from '#core/flows/flow-of';
import { privateAccounts } from '#features/accounts/accounts.flow-names';
import { privateNewDebitCard } from '#features/debit-cards/debit-cards.flow-names';

import { ActivateAccountFacade } from '../activate-account.facade';
import { privateActivateAccount } from '../merged-bank.flow-names';
import { ActivationFlow } from '../questions/activation.flow';

const { steps } = privateActivateAccount;

@FlowOf(privateActivateAccount)
export class PrivateActivateAccountFlow extends ActivationFlow {
  protected readonly facade = inject(ActivateAccountFacade);

  highRiskProcess(event: FlowEvent): void {
    this.walk(event);
  }

  successProcess({ name }: FlowEvent): void {
    // Back moves forward too, so the questions are not reached again from this page.
    if (name === FlowEvents.Next || name === FlowEvents.Back) this.goForward(steps.summary);
  }

  summaryProcess({ name }: FlowEvent): void {
    // The summary page sends the name of the wanted flow as the event name, so the comparison is
    // with `flowName`.
    if (name === privateAccounts.flowName) this.openFlow(privateAccounts, {}, { finish: true });
    if (name === privateNewDebitCard.flowName)
      this.openFlow(privateNewDebitCard, { step: privateNewDebitCard.steps.selectName }, { finish: true });
    if (name === FlowEvents.Back) this.endFlow();
  }

  pendingActivationProcess({ name }: FlowEvent): void {
    if (name === FlowEvents.Next || name === FlowEvents.Back) this.endFlow();
  }
}
