/*
 * Steers the customer from the delivery choice through the review to the success page. Each step
 * has a handler that turns the page's events into a move forward, a move back or the end of the
 * flow, and events it doesn't name are ignored. Editing the address is a flow of its own, opened
 * from the first step.
 */
import { inject } from '@angular/core';

import type { FlowAnswer } from '#core/flows/flow-base';
import { type FlowData, type FlowEvent, FlowEvents } from '#core/flows/flow-events';
import { FlowOf } from '#core/flows/flow-of';
import { DeliveryAddressFacade } from '#shared/address/delivery-address.facade';
import { deliveryAddressEdit } from '#shared/address/delivery-address-edit.flow-names';
import { CardServiceFlow } from '#shared/cards/card-service.flow';

import { cardDeliveryManagement } from '../debit-cards.flow-names';
import { CardDeliveryFacade } from './card-delivery.facade';

const { steps } = cardDeliveryManagement;

@FlowOf(cardDeliveryManagement)
export class CardDeliveryManagementFlow extends CardServiceFlow {
  private readonly deliveryAddressFacade = inject(DeliveryAddressFacade);
  protected readonly facade = inject(CardDeliveryFacade);

  /**
   * The address facade is reset first, so the base start already meets it in its cleared state.
   */
  override start(data: FlowData): Promise<FlowAnswer> {
    this.deliveryAddressFacade.reset();
    return super.start(data);
  }

  override cancel(): void {
    super.cancel();
    this.deliveryAddressFacade.reset();
  }

  /**
   * As the first step has nothing before it, Back ends the flow just as Cancel does.
   */
  initProcess({ name, data }: FlowEvent): void {
    if (name === FlowEvents.Next) this.goForward(steps.cardDeliveryReview);
    if (name === deliveryAddressEdit.flowName) this.openFlow(deliveryAddressEdit, data);
    if (name === FlowEvents.Back || name === FlowEvents.Cancel) this.endFlow();
  }

  reviewProcess({ name }: FlowEvent): void {
    if (name === FlowEvents.Next) this.goForward(steps.cardDeliverySuccess);
    if (name === FlowEvents.Back) this.goBack(steps.cardDeliveryInit);
    if (name === FlowEvents.Cancel) this.endFlow();
  }

  /**
   * The order is already placed, so Back leaves the flow and doesn't return to the review.
   */
  successProcess({ name }: FlowEvent): void {
    if (name === FlowEvents.Back) this.endFlow();
  }
}
