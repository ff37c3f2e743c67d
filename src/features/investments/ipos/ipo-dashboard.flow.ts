/*
 * Steers the IPO dashboard and the capital increase screens. The dashboard turns events into other
 * flows, the reminder step or the end of the flow, and its start decides which tab is open by way
 * of the shared facade. The capital increase flow answers only to Back, which ends it.
 */
import { inject } from '@angular/core';

import { FLOW_NOOP, type FlowAnswer, FlowBase } from '#core/flows/flow-base';
import { type FlowData, type FlowEvent, FlowEvents } from '#core/flows/flow-events';
import { FlowOf } from '#core/flows/flow-of';

import { privateIpoCapitalIncrease, privateIpos, privateIpoSell, privateIpoSubscribe } from '../ipos.flow-names';
import { IpoDashboardFacade } from './ipo-dashboard.facade';

const { landings, steps } = privateIpos;

@FlowOf(privateIpos)
export class PrivateIposFlow extends FlowBase {
  private readonly facade = inject(IpoDashboardFacade);

  override start({ step }: FlowData): Promise<FlowAnswer> {
    // The reset must come first: it discards the state that holds the tab, so a SELL set before it
    // would be lost. Without the landing step the dashboard opens on the state's initial tab,
    // SUBSCRIBE.
    this.facade.reset();
    if (step === landings.sellIpoDashboard) this.facade.activeTab.set('SELL');
    return Promise.resolve(FLOW_NOOP);
  }

  dashboardProcess({ name }: FlowEvent): void {
    // The event's name doubles as the name of the flow to open: ipo-sell opens the selling flow.
    // Other names find nothing here and fall through to the checks below.
    const next = [privateIpoSubscribe, privateIpoSell, privateIpoCapitalIncrease].find(
      ({ flowName }) => flowName === name,
    );
    if (next) this.openFlow(next);
    if (name === steps.reminderSet) this.goForward(name);
    if (name === FlowEvents.Back) this.endFlow();
  }

  reminderSetProcess({ name }: FlowEvent): void {
    if (name === FlowEvents.Back) this.goBack(steps.dashboard);
  }
}

/** The bank takes no registrations for a capital increase from the app yet. */
@FlowOf(privateIpoCapitalIncrease)
export class IpoCapitalIncreaseFlow extends FlowBase {
  homePageProcess({ name }: FlowEvent): void {
    if (name === FlowEvents.Back) this.endFlow();
  }

  ipoDetailsProcess(event: FlowEvent): void {
    this.homePageProcess(event);
  }

  successProcess(): void {
    // No step leads here.
  }
}
