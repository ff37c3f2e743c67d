import { inject } from '@angular/core';

import { Flow, type FlowAnswer, FlowBase } from '#core/flows/flow-base';
import { type FlowData, type FlowEvent, FlowEvents, Transition } from '#core/flows/flow-events';
import { privateApplyCreditCard, privateCreditCards } from '#features/credit-cards/credit-cards.flow-names';
import { privateActivateDebitCard } from '#features/debit-cards/debit-cards.flow-names';
import { privateFaq } from '#features/faq/faq.flow-names';
import { privateBuyGold, privateGoldAccount, sellGold } from '#features/gold/gold.flow-names';
import {
  privateActivateAccount,
  privateTundraActivateAccount,
  privateTundraActivateBeneficiaries,
  privateTundraActivateStandingOrders,
  privateTundraActivateVirtualCard,
} from '#features/merged-bank/merged-bank.flow-names';
import { privateNotifications } from '#features/notifications/notifications.flow-names';
import { privateSettingsDashboard } from '#features/settings/settings.flow-names';
import { privateVeltraTakaful } from '#features/takaful/takaful.flow-names';
import { privateTransfers } from '#features/transfers/transfers.flow-names';

import { AccountsFacade } from '#shared/accounts/accounts.facade';
import { privateAccounts } from '#features/accounts/accounts.flow-names';
import { privateDashboard } from './dashboard.flow-names';
import { type Destination, toFlow } from './destinations/destination';
import { paymentsDestination } from './destinations/payments-tab-events';
import { wealthDestination } from './destinations/wealth-tab-events';
import { privateNewAccount } from '#features/accounts/new-account/new-account.flow-names';

const { flowName, steps } = privateDashboard;

// Made anew each time: a flow that starts may change its transition.
const by = (transition: Transition) => ({ extras: { transition } });

/** Features that open on the event of their own name. */
const features = [
  privateAccounts,
  privateActivateAccount,
  privateActivateDebitCard,
  privateApplyCreditCard,
  privateBuyGold,
  privateCreditCards,
  privateFaq,
  privateGoldAccount,
  privateNewAccount,
  privateNotifications,
  privateSettingsDashboard,
  privateTransfers,
  privateTundraActivateAccount,
  privateTundraActivateBeneficiaries,
  privateTundraActivateStandingOrders,
  privateTundraActivateVirtualCard,
  privateVeltraTakaful,
  sellGold,
].map((names) => toFlow(names));

/**
 * The home of the private area. Whatever the customer wants to do starts here: the feature's flow lies above this one,
 * and its end leads back.
 */
@Flow({ driver: 'router', name: flowName, steps: Object.values(steps).map((name) => ({ name })) })
export class PrivateDashboardFlow extends FlowBase {
  private readonly accountsFacade = inject(AccountsFacade);

  /** The accounts are asked for before their page is there: it is what the customer waits for. */
  override start(data: FlowData): Promise<FlowAnswer> {
    this.accountsFacade.reloadAccounts();
    return super.start(data);
  }

  /** What opens now works with the account that the customer chose. */
  override pause(): Promise<FlowAnswer> {
    this.accountsFacade.keepSelected();
    return super.pause();
  }

  /** Whatever the customer did meanwhile may have moved money. */
  override resume(data: FlowData): Promise<FlowAnswer> {
    this.accountsFacade.reloadAccounts();
    return super.resume(data);
  }

  dashboardProcess(event: FlowEvent): void {
    const feature = features.find((destination) => destination.flowName === event.name);
    const destination = feature ?? paymentsDestination(event) ?? wealthDestination(event);
    if (destination) this.open(destination, event);
  }

  comingSoonProcess(event: FlowEvent): void {
    switch (event.name) {
      case FlowEvents.Cancel:
      case flowName:
        return void this.startStep(steps.dashboard, by(Transition.Back));
      case privateSettingsDashboard.flowName:
      case privateTransfers.flowName:
        return this.dashboardProcess(event);
    }
  }

  /** A feature that the app does not have yet shows the coming-soon page. */
  private open({ flowName, startData }: Destination, event: FlowEvent): void {
    if (!this.flowManager.flowMap.has(flowName)) return void this.startStep(steps.comingSoon, by(Transition.Forward));
    void this.startFlow(flowName, startData(event), by(Transition.Forward));
  }
}
