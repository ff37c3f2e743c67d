/*
 * Steers the driver flow from the form to the review and on to success or failure. Each page has a
 * method that answers its events, and shared helpers of the base flow handle leaving. The entries
 * are not passed between the steps: they stay in the facade's draft.
 */
import { inject } from '@angular/core';

import { type FlowAnswer } from '#core/flows/flow-base';
import { type FlowData, type FlowEvent, FlowEvents, Transition } from '#core/flows/flow-events';
import { FlowOf } from '#core/flows/flow-of';

import { VehicleServiceFlow } from '../parts/vehicle-service.flow';
import { privateAutoLeaseDriver } from '../vehicles.flow-names';
import { AutoLeaseDriverFacade } from './driver.facade';

const { steps } = privateAutoLeaseDriver;

/** Adds a driver. With a `driver` in the start data it renews that one's local authorisation, or shows a valid one. */
@FlowOf(privateAutoLeaseDriver)
export class PrivateAutoLeaseDriverFlow extends VehicleServiceFlow {
  private readonly facade = inject(AutoLeaseDriverFacade);

  override async start({ driver, step }: FlowData = {}): Promise<FlowAnswer> {
    // The reset must come first. The facade outlives a visit, and the next line writes the driver
    // into the draft, which a later reset would throw away.
    this.forget();
    if (driver) this.facade.setLocalAuthRenewal(driver);
    // A caller can open the flow at another step, such as the page for a valid authorisation;
    // without one it begins at the form.
    return { name: step ?? steps.addDriver, transition: Transition.Forward };
  }

  addDriverProcess(event: FlowEvent): void {
    if (event.name === FlowEvents.Next) this.goForward(steps.reviewDetails);
    this.leave(event);
  }

  reviewDetailsProcess(event: FlowEvent): void {
    if (event.name === FlowEvents.Next) this.goForward(steps.success);
    // The error travels on as step data, since the draft has no place for it.
    if (event.name === steps.failure) this.goForward(steps.failure, { error: event.data?.error });
    this.leave(event, steps.addDriver);
  }

  successProcess({ name }: FlowEvent): void {
    if (name === FlowEvents.Success || name === FlowEvents.Back) this.endOnLeaseSummary();
  }

  failureProcess(event: FlowEvent): void {
    // This returns to the form without a reset, so the entries are still in the draft for another
    // try.
    if (event.name === steps.addDriver) this.goBack(event.name);
    this.offerCustomerCare(event);
    // Success and Back end the flow from here just as they do on the success page.
    this.successProcess(event);
  }

  driveLocallyProcess(event: FlowEvent): void {
    this.leave(event);
  }

  protected forget(): void {
    this.facade.reset();
  }
}
