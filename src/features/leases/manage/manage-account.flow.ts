/*
 * Steers the customer through the pages of one car lease and into the services that start from
 * them. Each step has a process method that turns the events of its page into a move to another
 * step, the opening of another flow, or the end of this one. The drivers and management pages can
 * be reached from several places, so the step before them is remembered for Back. When another
 * flow returns, the lease is marked as outdated and will be read again.
 */
import { inject } from '@angular/core';

import { FLOW_NOOP, FLOW_REFUSED, type FlowAnswer, FlowBase } from '#core/flows/flow-base';
import { type FlowData, type FlowEvent, FlowEvents, Transition } from '#core/flows/flow-events';
import { FlowOf } from '#core/flows/flow-of';
import {
  privateAutoLeaseDriveAbroad,
  privateAutoLeaseDriver,
  privateAutoLeaseOwnershipTransfer,
  privateCarRegistration,
} from '#features/vehicles/vehicles.flow-names';

import { EarlySettlementFacade } from '../early-settlement/early-settlement.facade';
import { AutoLeaseFacade } from '../leases.facade';
import { EARLY_SETTLEMENT_FLOWS, privateAutoLeaseManageAccount, privateAutoLeasePay } from '../leases.flow-names';

const { entries, events, steps } = privateAutoLeaseManageAccount;
const abroadSteps = privateAutoLeaseDriveAbroad.steps;
const transferSteps = privateAutoLeaseOwnershipTransfer.steps;
/**
 * Pages that have the menu as their only way back. Typed as plain strings, so that includes
 * accepts any event name.
 */
const menuPages: string[] = [steps.insurance, steps.transactions, steps.comingSoonFeature, steps.information];

@FlowOf(privateAutoLeaseManageAccount)
export class AutoLeaseManageAccountFlow extends FlowBase {
  private readonly earlySettlement = inject(EarlySettlementFacade);
  private readonly leases = inject(AutoLeaseFacade);

  /** Where Back leads from these two pages; without a step it is the dashboard. */
  private stepBefore: { drivers?: string; management?: string } = {};

  /**
   * Without start data the flow opens on the failure page, and without a selected lease it refuses
   * to start. Otherwise the drivers entry opens the drivers page, and any other value opens the
   * menu.
   */
  override async start(data?: FlowData): Promise<FlowAnswer> {
    if (!data) return { name: steps.confirmationFail, transition: Transition.Forward };
    if (!this.leases.selectedLeaseAccount) return FLOW_REFUSED;
    const entry: unknown = data['flowName'];
    // A new object, so that nothing remains of an earlier visit. From the dashboard's management
    // entry, Back on the menu ends the flow; from any other start it leads to main. The drivers
    // step gets no value here, so a flow that started on that page ends on Back.
    this.stepBefore = { management: entry === entries.management ? undefined : steps.main };
    return { name: entry === entries.drivers ? steps.drivers : steps.management, data, transition: Transition.Forward };
  }

  /** Every flow above this one may have changed the lease. A service that is over hands back the step `main`. */
  override async resume({ step }: FlowData = {}): Promise<FlowAnswer> {
    this.leases.markOutdated();
    // Only main is taken over as a step; with any other value, or none, the flow does nothing
    // more.
    return step === steps.main ? { name: step } : FLOW_NOOP;
  }

  mainProcess({ name }: FlowEvent): void {
    if (name === FlowEvents.Next) this.visit(steps.management);
    if (name === steps.drivers) this.visit(name);
    if (name === privateAutoLeasePay.flowName) this.openFlow(privateAutoLeasePay);
    if (name === FlowEvents.Back || name === events.backToDashBoard) this.endFlow();
  }

  managementProcess({ name }: FlowEvent): void {
    if (menuPages.includes(name)) this.goForward(name);
    if (name === steps.drivers) this.visit(name);
    if (name === EARLY_SETTLEMENT_FLOWS.flowName) this.settleEarly();
    if (name === privateCarRegistration.flowName) this.openFlow(privateCarRegistration);
    if (name === FlowEvents.Next) this.openFlow(privateAutoLeaseOwnershipTransfer);
    // The same transfer flow as for Next, but entered at its review step.
    if (name === transferSteps.review) this.openFlow(privateAutoLeaseOwnershipTransfer, { step: name });
    if (name === FlowEvents.Back) this.leave(steps.management);
    if (name === events.backToDashBoard) this.endFlow();
  }

  insuranceProcess(event: FlowEvent): void {
    this.backToMenu(event);
  }

  transactionsProcess(event: FlowEvent): void {
    this.backToMenu(event);
  }

  comingSoonFeatureProcess(event: FlowEvent): void {
    this.backToMenu(event);
  }

  driversProcess({ name, data }: FlowEvent): void {
    // The event data may already hold a step, such as driving locally, and passes it on with the
    // driver.
    if (name === privateAutoLeaseDriver.flowName) this.openFlow(privateAutoLeaseDriver, { ...data });
    if (name === abroadSteps.manage || name === abroadSteps.request) {
      // The step is set after the spread, so that it wins over one in the event data.
      this.openFlow(privateAutoLeaseDriveAbroad, { ...data, step: name });
    }
    if (name === steps.removedDriver) this.goForward(name);
    if (name === steps.main) this.goBack(name);
    if (name === FlowEvents.Back) this.leave(steps.drivers);
  }

  removedDriverProcess({ name }: FlowEvent): void {
    // Goes back without touching the remembered step, so Back on the drivers page still leads
    // where it did before the removal.
    if (name === FlowEvents.Confirm || name === FlowEvents.Back) this.goBack(steps.drivers);
  }

  informationProcess(event: FlowEvent): void {
    if (event.name === transferSteps.documents) this.openFlow(privateAutoLeaseOwnershipTransfer, { step: event.name });
    this.backToMenu(event);
  }

  confirmationFailProcess({ name }: FlowEvent): void {
    if (name === FlowEvents.Cancel || name === FlowEvents.Back) this.endFlow();
  }

  /**
   * Stores the current step before moving, as it would otherwise be lost. From main to management
   * to drivers, the record is main for management and management for drivers, so two Backs retrace
   * the way.
   */
  private visit(step: 'drivers' | 'management'): void {
    this.stepBefore[step] = this.step;
    this.goForward(step);
  }

  private leave(step: 'drivers' | 'management'): void {
    const before = this.stepBefore[step];
    if (before) this.goBack(before);
    else this.endFlow();
  }

  private backToMenu({ name }: FlowEvent): void {
    if (name === FlowEvents.Back || name === FlowEvents.Cancel) this.goBack(steps.management);
  }

  private settleEarly(): void {
    // The settlement must know its lease before its flow opens.
    this.earlySettlement.startSettlement(this.leases.selectedLeaseAccount);
    this.openFlow(EARLY_SETTLEMENT_FLOWS);
  }
}
