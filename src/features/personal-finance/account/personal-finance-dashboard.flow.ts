/*
 * Steers the pages around one running finance by turning event names into moves. Details is the
 * hub: documents and early settlement return to it, and going back from it ends the flow.
 */
import { inject } from '@angular/core';

import { FLOW_NOOP, FLOW_REFUSED, type FlowAnswer, FlowBase } from '#core/flows/flow-base';
import { type FlowEvent, FlowEvents } from '#core/flows/flow-events';
import { FlowOf } from '#core/flows/flow-of';
import { privateSettingsDashboard } from '#features/settings/settings.flow-names';

import { PersonalFinanceFacade } from '../personal-finance.facade';
import {
  PERSONAL_FINANCE_DASHBOARD_FLOWS,
  PERSONAL_FINANCE_NEW_FLOWS,
  TOP_UP_FLOWS,
} from '../personal-finance.flow-names';

const { steps } = PERSONAL_FINANCE_DASHBOARD_FLOWS;

@FlowOf(PERSONAL_FINANCE_DASHBOARD_FLOWS)
export class PersonalFinanceDashboardFlow extends FlowBase {
  private readonly facade = inject(PersonalFinanceFacade);

  /**
   * The pages read selectedLoanAccount without a null check, so the flow refuses to start when
   * there is none.
   */
  override async start(): Promise<FlowAnswer> {
    return this.facade.selectedLoanAccount ? FLOW_NOOP : FLOW_REFUSED;
  }

  personalFinanceDetailsProcess({ name }: FlowEvent): void {
    if (name === steps.personalFinanceDocuments || name === steps.personalFinanceEarlySettlement) this.goForward(name);
    // Only these three flows can be opened from the details; an event with another unlisted name
    // does nothing.
    if ([TOP_UP_FLOWS, PERSONAL_FINANCE_NEW_FLOWS, privateSettingsDashboard].some(({ flowName }) => flowName === name))
      this.openFlow({ flowName: name });
    if (name === FlowEvents.Back) this.endFlow();
  }

  personalFinanceDocumentsProcess({ name }: FlowEvent): void {
    if (name === FlowEvents.Back) this.goBack(steps.personalFinanceDetails);
  }

  personalFinanceEarlySettlementProcess({ name }: FlowEvent): void {
    // Every event other than the settings flow name counts as going back.
    if (name === privateSettingsDashboard.flowName) this.openFlow(privateSettingsDashboard);
    else this.goBack(steps.personalFinanceDetails);
  }
}
