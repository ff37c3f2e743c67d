/*
 * Leads the customer through two pages, the list and the call, by turning the events they send
 * into moves. A confirmed activation leads on to the accounts flow when there is exactly one
 * account, and otherwise ends this flow. The facades are shared with the pages, which is how the
 * choice made on the list reaches the call page.
 */
import { inject } from '@angular/core';

import { type FlowAnswer, FlowBase } from '#core/flows/flow-base';
import { type FlowEvent, FlowEvents } from '#core/flows/flow-events';
import { FlowOf } from '#core/flows/flow-of';
import { privateAccounts } from '#features/accounts/accounts.flow-names';
import { privateSettingsDashboard } from '#features/settings/settings.flow-names';
import { AccountsFacade } from '#shared/accounts/accounts.facade';

import { privateTundraActivateBeneficiaries } from '../merged-bank.flow-names';
import { MergedBankProgressFacade } from '../merged-bank-progress.facade';
import { TundraActivateBeneficiariesFacade } from '../tundra-activate-beneficiaries.facade';
import { TundraStandingOrdersFacade } from '../tundra-standing-orders.facade';

const { steps } = privateTundraActivateBeneficiaries;

@FlowOf(privateTundraActivateBeneficiaries)
export class PrivateTundraActivateBeneficiariesFlow extends FlowBase {
  private readonly accountsFacade = inject(AccountsFacade);
  private readonly progressFacade = inject(MergedBankProgressFacade);
  private readonly facade = inject(TundraActivateBeneficiariesFacade);
  private readonly standingOrdersFacade = inject(TundraStandingOrdersFacade);

  /** Not at the start: whoever starts this flow may have named a beneficiary. */
  override finish(): Promise<FlowAnswer> {
    this.facade.reset();
    // Asks for the progress anew, since this flow may have changed it. The call returns nothing,
    // so finishing does not wait for the answer.
    this.progressFacade.getCheckTundraStep();
    return super.finish();
  }

  listProcess({ name }: FlowEvent): void {
    if (name === FlowEvents.Next) this.goForward(steps.callMe);
    if (name === FlowEvents.Back || name === FlowEvents.Cancel) this.endFlow();
  }

  callMeProcess({ name }: FlowEvent): void {
    if (name === privateSettingsDashboard.flowName) this.openFlow(privateSettingsDashboard);
    // Once the beneficiaries are active, Back leads onward just like Success, so a confirmed list
    // is not opened again. The `else` below therefore sees Back only while `areActive` is falsy.
    if (name === FlowEvents.Success || (name === FlowEvents.Back && this.facade.areActive)) this.goToStandingOrders();
    else if (name === FlowEvents.Back) this.goBack(steps.list);
    if (name === FlowEvents.Cancel) this.endFlow();
  }

  /** Of several accounts the customer chooses one on the dashboard. */
  private goToStandingOrders(): void {
    const accounts = this.accountsFacade.accounts.value ?? [];
    if (accounts.length !== 1) return this.endFlow();
    // Account and tab are set before the flow opens, because the call that opens it passes no data
    // about either.
    this.accountsFacade.selectedAccount = accounts[0];
    this.standingOrdersFacade.isStandingOrderTab = true;
    this.openFlow(privateAccounts, {}, { finish: true });
  }
}
