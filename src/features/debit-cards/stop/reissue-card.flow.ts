import { inject } from '@angular/core';

import { type FlowEvent, FlowEvents } from '#core/flows/flow-events';
import { FlowOf } from '#core/flows/flow-of';
import { CardServiceFlow } from '#shared/cards/card-service.flow';

import { reissueCardManagement } from '../debit-cards.flow-names';
import { StopCardFacade } from './stop-card.facade';

/** Confirms a reissue that was created already. The old card is of no more interest then: the list has the new one. */
@FlowOf(reissueCardManagement)
export class ReissueCardManagementFlow extends CardServiceFlow {
  protected readonly facade = inject(StopCardFacade);

  reissueCardReviewProcess({ name }: FlowEvent): void {
    if (name === reissueCardManagement.steps.reissueCardSuccess) this.goForward(name);
    if (name === FlowEvents.Back || name === FlowEvents.Cancel) this.endFlow({ toList: true });
  }

  reissueCardSuccessProcess({ name }: FlowEvent): void {
    if (name === FlowEvents.Success || name === FlowEvents.Back) this.endFlow({ toList: true });
  }
}
