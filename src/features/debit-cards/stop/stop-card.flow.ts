import { inject } from '@angular/core';

import { FLOW_NOOP, FLOW_REFUSED, type FlowAnswer, FlowBase } from '#core/flows/flow-base';
import { type FlowData, type FlowEvent, FlowEvents, Transition } from '#core/flows/flow-events';
import { FlowOf } from '#core/flows/flow-of';
import { CARD_MOVED } from '#shared/cards/card-load';

import { reissueCardManagement, stopReissueCardManagement } from '../debit-cards.flow-names';
import { StopCardFacade } from './stop-card.facade';

const { steps } = stopReissueCardManagement;

/** Stops a card. A flow that gave its place to this one names itself as `returnTo`, for a customer who backs out. */
@FlowOf(stopReissueCardManagement)
export class StopReissueCardManagementFlow extends FlowBase {
  private readonly facade = inject(StopCardFacade);
  private returnTo?: string;

  override async start({ returnTo }: FlowData): Promise<FlowAnswer> {
    this.returnTo = returnTo;
    this.facade.selectedStopReason.set(undefined);
    return this.facade.hasCard ? FLOW_NOOP : FLOW_REFUSED;
  }

  selectReasonProcess({ name }: FlowEvent): void {
    if (name === FlowEvents.Next) this.goForward(steps.stopCardReview);
    if (name === CARD_MOVED) this.endFlow({ toList: true });
    if (name === FlowEvents.Back || name === FlowEvents.Cancel) this.backOut();
  }

  stopCardReviewProcess({ name }: FlowEvent): void {
    if (name === FlowEvents.Next) this.goForward(steps.stopCardSuccess);
    if (name === FlowEvents.Back || name === FlowEvents.Cancel) this.backOut();
  }

  /** The reissue takes this flow's place: done or abandoned, it does not lead back here. */
  stopCardSuccessProcess({ name }: FlowEvent): void {
    if (name === reissueCardManagement.flowName) this.openFlow(reissueCardManagement, {}, { finish: true });
    if (name === FlowEvents.Back || name === FlowEvents.Cancel) this.endFlow();
  }

  private backOut(): void {
    if (!this.returnTo) return this.endFlow();
    void this.startFlow(this.returnTo, {}, { finish: true, extras: { transition: Transition.Back } });
  }
}
