/*
 * Steers the ownership transfer from the documents through delivery to the confirmation, with a
 * review step that leads into the documents. Pages send events, and the handler for the current
 * step turns them into moves. In the first three handlers leave() also receives every event, after
 * the step's own checks.
 */
import { inject } from '@angular/core';

import { type FlowAnswer } from '#core/flows/flow-base';
import { type FlowData, type FlowEvent, FlowEvents, Transition } from '#core/flows/flow-events';
import { FlowOf } from '#core/flows/flow-of';
import { privateAutoLeaseManageAccount } from '#features/leases/leases.flow-names';
import { DeliveryAddressFacade } from '#shared/address/delivery-address.facade';
import { deliveryAddressEdit } from '#shared/address/delivery-address-edit.flow-names';

import { VehicleServiceFlow } from '../parts/vehicle-service.flow';
import { privateAutoLeaseOwnershipTransfer } from '../vehicles.flow-names';
import { OwnershipRequestFacade } from './ownership-request.facade';

const { steps } = privateAutoLeaseOwnershipTransfer;

/** Makes a paid-off car the customer's own. */
@FlowOf(privateAutoLeaseOwnershipTransfer)
export class AutoLeaseOwnershipTransferFlow extends VehicleServiceFlow {
  private readonly deliveryAddress = inject(DeliveryAddressFacade);
  private readonly facade = inject(OwnershipRequestFacade);

  /**
   * Both facades are emptied before the first step is chosen, so a new start never shows an
   * earlier application. Without a requested step it begins at the documents.
   */
  override async start({ step }: FlowData = {}): Promise<FlowAnswer> {
    this.forget();
    return { name: step ?? steps.documents, transition: Transition.Forward };
  }

  reviewProcess(event: FlowEvent): void {
    if (event.name === FlowEvents.Confirm) this.goForward(steps.documents);
    this.leave(event);
  }

  documentsProcess(event: FlowEvent): void {
    if (event.name === FlowEvents.Next) this.goForward(steps.delivery);
    this.leave(event, steps.review);
  }

  /**
   * The confirmation event bears the step's own name, so it can be passed straight to goForward.
   * Editing the address opens a separate flow with the event's data.
   */
  deliveryProcess(event: FlowEvent): void {
    if (event.name === steps.confirmation) this.goForward(event.name);
    if (event.name === deliveryAddressEdit.flowName) this.openFlow(deliveryAddressEdit, event.data);
    this.leave(event, steps.documents);
  }

  /**
   * Back does not return to delivery here: it ends on the lease summary, just like the event for
   * the lease's main page.
   */
  confirmationProcess({ name }: FlowEvent): void {
    if (name === privateAutoLeaseManageAccount.steps.main || name === FlowEvents.Back) this.endOnLeaseSummary();
    if (name === FlowEvents.Cancel) this.endFlow();
  }

  /**
   * The address is kept in a facade of its own, so resetting the request alone would leave the old
   * address behind.
   */
  protected forget(): void {
    this.deliveryAddress.reset();
    this.facade.reset();
  }
}
