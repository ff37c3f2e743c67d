/*
 * Steers the activation of the merged bank's accounts from step to step. The question steps hand
 * their events to the inherited walk, while the two closing steps decide for themselves how the
 * flow ends. On finishing, data that the activation may have changed is requested again.
 */
import { inject } from '@angular/core';

import { type FlowAnswer } from '#core/flows/flow-base';
import { type FlowEvent, FlowEvents } from '#core/flows/flow-events';
import { FlowOf } from '#core/flows/flow-of';
import { AccountsFacade } from '#shared/accounts/accounts.facade';

import { privateTundraActivateAccount, privateTundraActivateVirtualCard } from '../merged-bank.flow-names';
import { MergedBankProgressFacade } from '../merged-bank-progress.facade';
import { ActivationFlow } from '../questions/activation.flow';
import { TundraActivateAccountFacade } from './tundra-activate-account.facade';

@FlowOf(privateTundraActivateAccount)
export class PrivateTundraActivateAccountFlow extends ActivationFlow {
  private readonly accountsFacade = inject(AccountsFacade);
  private readonly progressFacade = inject(MergedBankProgressFacade);
  protected readonly facade = inject(TundraActivateAccountFacade);

  override finish(): Promise<FlowAnswer> {
    // The accounts are requested again only if one was activated. Neither this request nor the
    // progress check is awaited, so the flow does not wait for them to finish.
    if (this.facade.lastActivatedAccount) this.accountsFacade.getAccountsAll();
    this.progressFacade.getCheckTundraStep();
    return super.finish();
  }

  purposesProcess(event: FlowEvent): void {
    this.walk(event);
  }
  incomeAmountProcess(event: FlowEvent): void {
    this.walk(event);
  }
  additionalDetailsProcess(event: FlowEvent): void {
    this.walk(event);
  }
  homeAddressProcess(event: FlowEvent): void {
    this.walk(event);
  }
  uploadDetailsProcess(event: FlowEvent): void {
    this.walk(event);
  }

  /**
   * Other event names are ignored, so the customer stays on the page.
   */
  accountActivatedProcess({ name }: FlowEvent): void {
    if (name === privateTundraActivateVirtualCard.flowName)
      this.openFlow(privateTundraActivateVirtualCard, {}, { finish: true });
    if (name === FlowEvents.Back) this.endFlow();
  }

  /**
   * Nothing is left to ask here, so going on and going back both end the flow.
   */
  pendingProcess({ name }: FlowEvent): void {
    if (name === FlowEvents.Next || name === FlowEvents.Back) this.endFlow();
  }
}
