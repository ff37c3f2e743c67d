import { inject } from '@angular/core';

import { type FlowAnswer, FlowBase } from '#core/flows/flow-base';
import { type FlowData, type FlowEvent, FlowEvents } from '#core/flows/flow-events';
import { FlowOf } from '#core/flows/flow-of';
import { privateFaq } from '#features/faq/faq.flow-names';
import { privateSettingsDashboard } from '#features/settings/settings.flow-names';
import { privateTransfers } from '#features/transfers/transfers.flow-names';
import { AccountsFacade } from '#shared/accounts/accounts.facade';
import { OpenFromOutside } from '#shared/links/open-from-outside';

import { DashboardFacade } from './dashboard.facade';
import { privateDashboard } from './dashboard.flow-names';
import { headerDestinations } from './header/header.destinations';
import { accountsDestinations } from './tabs/accounts/accounts.destinations';
import { cardsDestinations } from './tabs/cards/cards.destinations';
import { financeDestinations } from './tabs/finance/finance.destinations';
import { paymentsDestinations } from './tabs/payments/payments.destinations';
import { tabOfLanding } from './tabs/tabs';
import { takafulDestinations } from './tabs/takaful/takaful.destinations';
import { wealthDestinations } from './tabs/wealth/wealth.destinations';

const { flowName, steps } = privateDashboard;

const destinations = new Map(
  Object.entries({
    ...accountsDestinations,
    ...cardsDestinations,
    ...financeDestinations,
    ...headerDestinations,
    ...paymentsDestinations,
    ...takafulDestinations,
    ...wealthDestinations,
  }),
);

/**
 * The home of the private area. Whatever the customer wants to do starts here: the feature's flow lies above this one,
 * and its end leads back.
 */
@FlowOf(privateDashboard)
export class PrivateDashboardFlow extends FlowBase {
  private readonly accountsFacade = inject(AccountsFacade);
  private readonly dashboardFacade = inject(DashboardFacade);

  constructor() {
    super();
    inject(OpenFromOutside).landings$.subscribe((link) => this.dashboardFacade.setCommunicationPayload(link));
  }

  /** The accounts are asked for before their page is there: it is what the customer waits for. */
  override start(data: FlowData): Promise<FlowAnswer> {
    this.accountsFacade.reloadAccounts();
    this.dashboardFacade.land(data);
    return super.start(data);
  }

  /** What opens now works with the account that the customer chose. */
  override pause(): Promise<FlowAnswer> {
    this.accountsFacade.keepSelected();
    return super.pause();
  }

  /** Whatever the customer did meanwhile may have moved money. The tab stays, unless the feature names another. */
  override resume(data: FlowData): Promise<FlowAnswer> {
    this.accountsFacade.reloadAccounts();
    this.dashboardFacade.isSearchOn = false;
    if (tabOfLanding(data['step'] as string | undefined)) this.dashboardFacade.land(data);
    return super.resume(data);
  }

  dashboardProcess(event: FlowEvent): void {
    if (event.name === FlowEvents.Back) this.dashboardFacade.isSearchOn = false;
    if (event.name === privateFaq.steps.faqDetail) return void this.openAnswer();
    const destination = destinations.get(event.name);
    if (destination) this.openFlow({ flowName: destination.flowName }, destination.startData(event));
  }

  comingSoonProcess(event: FlowEvent): void {
    switch (event.name) {
      case FlowEvents.Cancel:
      case flowName:
        return this.goBack(steps.dashboard);
      case privateSettingsDashboard.flowName:
      case privateTransfers.flowName:
        return this.dashboardProcess(event);
    }
  }

  /** The search has found a question. */
  private async openAnswer(): Promise<void> {
    if (await this.startFlow(privateFaq.flowName)) this.flowManager.sendEvent({ name: privateFaq.steps.faqDetail });
  }
}
