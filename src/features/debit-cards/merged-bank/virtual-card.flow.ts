/*
 * Runs the first card order of a merged-bank customer on top of the usual order flow, from which
 * it inherits the steps from preview to review. It differs at the two ends: it starts with an
 * empty draft, and the confirmation can lead on to a wallet page.
 */
import { inject } from '@angular/core';

import { FLOW_NOOP, type FlowAnswer } from '#core/flows/flow-base';
import { type FlowEvent, FlowEvents } from '#core/flows/flow-events';
import { FlowOf } from '#core/flows/flow-of';
import { privateTundraActivateVirtualCard } from '#features/merged-bank/merged-bank.flow-names';
import { MergedBankProgressFacade } from '#features/merged-bank/merged-bank-progress.facade';

import { PrivateNewDebitCardFlow } from '../new-card/new-card.flow';

const { steps } = privateTundraActivateVirtualCard;

/** The first card of a customer of the merged bank: the usual order, with a choice of account and the wallet. */
@FlowOf(privateTundraActivateVirtualCard)
export class PrivateTundraActivateVirtualCardFlow extends PrivateNewDebitCardFlow {
  private readonly progressFacade = inject(MergedBankProgressFacade);

  /**
   * Doesn't call the inherited start, which would fill in the selected account; here the customer
   * chooses one on the preview page. Clearing also removes what an abandoned order left behind.
   */
  override async start(): Promise<FlowAnswer> {
    this.cancel();
    return FLOW_NOOP;
  }

  /**
   * The progress is asked for without waiting for an answer, then the inherited finish clears the
   * draft.
   */
  override finish(): Promise<FlowAnswer> {
    this.progressFacade.getCheckTundraStep();
    return super.finish();
  }

  /**
   * Takes out the one event the usual confirmation doesn't know and leaves the others to it.
   */
  override confirmationProcess(event: FlowEvent): void {
    if (event.name === steps.walletStatus) this.goForward(event.name);
    else super.confirmationProcess(event);
  }

  walletStatusProcess({ name }: FlowEvent): void {
    if (name === FlowEvents.Back) this.endFlow();
  }
}
