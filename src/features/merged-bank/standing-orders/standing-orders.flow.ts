/*
 * Leads from the details over the review to the summary. `start` fills the draft's schedule from
 * the selected order, then each `Process` method answers the events of its step and ignores other
 * names.
 */
import { inject } from '@angular/core';

import { FLOW_NOOP, FLOW_REFUSED, type FlowAnswer, FlowBase } from '#core/flows/flow-base';
import { type FlowEvent, FlowEvents } from '#core/flows/flow-events';
import { FlowOf } from '#core/flows/flow-of';
import { QuiDateService } from '#kit/dates/values/date.service';

import { privateTundraActivateStandingOrders } from '../merged-bank.flow-names';
import { MergedBankProgressFacade } from '../merged-bank-progress.facade';
import { TundraStandingOrdersFacade } from '../tundra-standing-orders.facade';
import { scheduleOf } from './old-schedule';

const { steps } = privateTundraActivateStandingOrders;

@FlowOf(privateTundraActivateStandingOrders)
export class PrivateTundraActivateStandingOrdersFlow extends FlowBase {
  private readonly progressFacade = inject(MergedBankProgressFacade);
  private readonly dates = inject(QuiDateService);
  private readonly facade = inject(TundraStandingOrdersFacade);

  override async start(): Promise<FlowAnswer> {
    const order = this.facade.selectedStandingOrder;
    // Refuses before the draft is touched, as there are no dates to take over.
    if (!order) return FLOW_REFUSED;
    this.facade.draft.schedule.set(scheduleOf(order, this.dates));
    return FLOW_NOOP;
  }

  detailsProcess({ name }: FlowEvent): void {
    if (name === steps.confirm) this.goForward(name);
    if (name === FlowEvents.Back) this.leave(true);
  }

  confirmProcess({ name }: FlowEvent): void {
    if (name === steps.summary) this.goForward(name);
    if (name === FlowEvents.Back) this.goBack(steps.details);
  }

  summaryProcess({ name }: FlowEvent): void {
    // Any other event must neither refresh the progress nor end the flow.
    if (name !== FlowEvents.Next && name !== FlowEvents.Back) return;
    // Asks for the progress anew, now that an order has been activated.
    this.progressFacade.getCheckTundraStep();
    this.leave(name === FlowEvents.Next);
  }

  /**
   * Next leaves with true, for another order, and Back with false. The tab is noted before the
   * flow ends.
   */
  private leave(toStandingOrders: boolean): void {
    this.facade.isStandingOrderTab = toStandingOrders;
    this.endFlow();
  }
}
