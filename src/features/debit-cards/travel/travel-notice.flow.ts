/*
 * Moves the customer between the list of trips, the form and the two result pages. The list is the
 * hub: the form's back event and the end of a deletion return to it, while a saved notice ends the
 * flow.
 */
import { inject } from '@angular/core';

import { type FlowEvent, FlowEvents } from '#core/flows/flow-events';
import { FlowOf } from '#core/flows/flow-of';
import { CardServiceFlow } from '#shared/cards/card-service.flow';

import { travelNoticeManagement } from '../debit-cards.flow-names';
import { TravelNoticeFacade } from './travel-notice.facade';

const { steps } = travelNoticeManagement;

@FlowOf(travelNoticeManagement)
export class TravelNoticeManagementFlow extends CardServiceFlow {
  protected readonly facade = inject(TravelNoticeFacade);

  /** With a `notice` in its data, `next` edits that one. */
  listProcess({ name, data }: FlowEvent): void {
    // The data has to go along, as the form finds the notice to edit in it.
    if (name === FlowEvents.Next) this.goForward(steps.travelNoticeInit, data);
    // This event bears the name of the step it leads to, so the name serves as the target.
    if (name === steps.travelNoticeDeleteSuccess) this.goForward(name);
    if (name === FlowEvents.Back) this.endFlow();
  }

  initProcess({ name }: FlowEvent): void {
    if (name === FlowEvents.Next) this.goForward(steps.travelNoticeInitSuccess);
    if (name === FlowEvents.Back) this.goBack(steps.travelNoticeList);
  }

  initSuccessProcess({ name }: FlowEvent): void {
    if (name === FlowEvents.Cancel || name === FlowEvents.Back) this.endFlow();
  }

  deleteSuccessProcess({ name }: FlowEvent): void {
    if (name === FlowEvents.Next || name === FlowEvents.Back) this.goBack(steps.travelNoticeList);
  }
}
