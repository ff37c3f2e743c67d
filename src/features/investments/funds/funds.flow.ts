/*
 * Decides which page follows which event while a customer looks at fund accounts or adds money.
 * Each step has a method named after it with Process at the end, which compares the event's name
 * and goes forward, goes back or ends the flow. An event that no line matches does nothing.
 */
import { inject } from '@angular/core';

import { FlowBase } from '#core/flows/flow-base';
import { type FlowEvent, FlowEvents } from '#core/flows/flow-events';
import { FlowOf } from '#core/flows/flow-of';
import { DashboardFacade } from '#features/dashboard/dashboard.facade';
import { privateSettingsDashboard } from '#features/settings/settings.flow-names';
import { MenuOptionIds } from '#shared/menu/menu-option-ids';

import { privateOrlacInvestment } from '../investments.flow-names';

const { steps } = privateOrlacInvestment;
/** Marks a deposit that began on the page of its fund account. */
const FUND_DASHBOARD = 'fundDashboard';

@FlowOf(privateOrlacInvestment)
export class PrivateOrlacInvestmentFlow extends FlowBase {
  private readonly dashboardFacade = inject(DashboardFacade);

  investmentFundAccountListProcess({ name }: FlowEvent): void {
    if (name === steps.addMoneyChooseAccount || name === steps.fundAccountDashboardView) this.goForward(name);
    if (name === FlowEvents.Back) this.endFlow();
  }

  fundAccountDashboardViewProcess({ name }: FlowEvent): void {
    // The mark travels with the navigation, so that Back on the next page can return to this
    // dashboard instead of the list.
    if (name === steps.addMoneyChooseAccount) this.goForward(name, { flowName: FUND_DASHBOARD });
    if (name === FlowEvents.Back) this.goBack(steps.investmentFundAccountList);
  }

  addMoneyChooseAccountProcess({ name }: FlowEvent): void {
    const isFromDashboard = this.navigationData['flowName'] === FUND_DASHBOARD;
    if (name === steps.addMoneyDepositAmount) this.goForward(name);
    if (name === FlowEvents.Back)
      this.goBack(isFromDashboard ? steps.fundAccountDashboardView : steps.investmentFundAccountList);
  }

  addMoneyDepositAmountProcess({ name }: FlowEvent): void {
    if (name === FlowEvents.Next) this.goForward(steps.addMoneyReview);
    if (name === FlowEvents.Back) this.goBack(steps.addMoneyChooseAccount);
  }

  addMoneyReviewProcess({ name, data }: FlowEvent): void {
    if (name === FlowEvents.Confirm) this.goForward(steps.addMoneyConfirmation);
    // Hands the event's data on, because the failure page reads its message from the flow's data.
    if (name === steps.addMoneyFailed) this.goForward(name, data);
    if (name === FlowEvents.Back) this.goBack(steps.addMoneyDepositAmount);
    // Cancel drops the deposit but stays in the flow, and leads to the list even when the deposit
    // began on the dashboard.
    if (name === FlowEvents.Cancel) this.goBack(steps.investmentFundAccountList);
  }

  addMoneyConfirmationProcess({ name }: FlowEvent): void {
    if (name === FlowEvents.Success || name === FlowEvents.Back) this.endFlow();
  }

  addMoneyFailedProcess({ name }: FlowEvent): void {
    if (name === FlowEvents.Cancel || name === FlowEvents.Back) this.endFlow();
    // Past this line the event is the wish for customer care, which the failure page sends under
    // the name of the settings flow.
    if (name !== privateSettingsDashboard.flowName) return;
    this.dashboardFacade.foot = MenuOptionIds.Dashboard.Footer.Settings;
    this.openFlow(privateSettingsDashboard, {}, { finish: true });
  }
}
