/*
 * Decides which page follows which when a driver is to be authorised abroad. `start` needs a
 * driver and fills the draft through the facade; the step methods then move forward by event name
 * and pass everything to `leave`, mostly with the step that lies behind. The way back isn't stored
 * but worked out from the draft, because country and driver decide which pages came before.
 */
import { inject } from '@angular/core';

import { FLOW_REFUSED, type FlowAnswer } from '#core/flows/flow-base';
import { type FlowData, type FlowEvent, FlowEvents, Transition } from '#core/flows/flow-events';
import { FlowOf } from '#core/flows/flow-of';

import { VehicleServiceFlow } from '../parts/vehicle-service.flow';
import { privateAutoLeaseDriveAbroad } from '../vehicles.flow-names';
import { AutoLeaseDriveAbroadFacade } from './drive-abroad.facade';

const { steps } = privateAutoLeaseDriveAbroad;

/** A GCC country: request, payment. Any other: request, insurance, for a resident salary, payment. */
@FlowOf(privateAutoLeaseDriveAbroad)
export class PrivateAutoLeaseDriveAbroadFlow extends VehicleServiceFlow {
  private readonly facade = inject(AutoLeaseDriveAbroadFacade);

  override async start({ driver, step }: FlowData = {}): Promise<FlowAnswer> {
    // Refused before the facade is touched, so a start without a driver leaves an existing draft
    // as it was.
    if (!driver) return FLOW_REFUSED;
    this.facade.startFor(driver);
    // A caller may name another first step; without one the flow opens on `manage`.
    return { name: step ?? steps.manage, transition: Transition.Forward };
  }

  manageProcess(event: FlowEvent): void {
    if (event.name === FlowEvents.Next) this.goForward(steps.request);
    this.leave(event);
  }

  requestProcess(event: FlowEvent): void {
    if (event.name === FlowEvents.Next) this.goForward(steps.payment);
    if (event.name === steps.insurance) this.goForward(event.name);
    // `manage` lies behind this page only if there are earlier authorisations to show. With an
    // empty list the length is 0 and `leave` gets no step.
    this.leave(event, this.facade.draft.earlierAuthorisations.length ? steps.manage : undefined);
  }

  insuranceProcess(event: FlowEvent): void {
    if (event.name === FlowEvents.Next) this.goForward(steps.payment);
    if (event.name === steps.salary) this.goForward(event.name);
    this.leave(event, steps.request);
  }

  salaryProcess(event: FlowEvent): void {
    if (event.name === FlowEvents.Next) this.goForward(steps.payment);
    this.leave(event, steps.insurance);
  }

  paymentProcess(event: FlowEvent): void {
    // Read anew for each event, since the draft can get under way while the payment page is open.
    const { isGccCountry, isSaudi, isUnderWay } = this.facade.draft;
    if (event.name === steps.success || event.name === steps.unsuccessful) this.goForward(event.name, event.data);
    // What the bank has begun to carry out can no longer be changed.
    if (event.name === FlowEvents.Back && isUnderWay) return;
    // For a country outside the GCC, a driver whose ID begins with 1 goes back to `insurance` and
    // one with 2 to `salary`. A GCC country asks for neither, so it goes back to `request`.
    const lastDocuments = isSaudi ? steps.insurance : steps.salary;
    this.leave(event, isGccCountry ? steps.request : lastDocuments);
  }

  successProcess(event: FlowEvent): void {
    this.leave(event);
  }

  unsuccessfulProcess(event: FlowEvent): void {
    // Nothing is reset on this way back, so the request page finds the draft as it was filled in.
    if (event.name === steps.request) this.goBack(event.name);
    this.offerCustomerCare(event);
    this.leave(event);
  }

  protected forget(): void {
    // The facade is provided in root and outlives the flow, so without this the driver's details
    // would stay in memory.
    this.facade.reset();
  }
}
