import { inject } from '@angular/core';

import { FLOW_NOOP, FLOW_REFUSED, type FlowAnswer, FlowBase } from '#core/flows/flow-base';
import { type FlowEvent, FlowEvents } from '#core/flows/flow-events';
import { FlowOf } from '#core/flows/flow-of';
import { AccountsFacade } from '#shared/accounts/accounts.facade';
import { DeliveryAddressFacade } from '#shared/address/delivery-address.facade';
import { deliveryAddressEdit } from '#shared/address/delivery-address-edit.flow-names';

import { privateConfigureCard } from '../debit-cards.flow-names';
import { ConfigureCardFacade } from './configure-card.facade';

const { steps } = privateConfigureCard;

@FlowOf(privateConfigureCard)
export class PrivateConfigureCardFlow extends FlowBase {
  private readonly accountsFacade = inject(AccountsFacade);
  private readonly deliveryAddressFacade = inject(DeliveryAddressFacade);
  private readonly facade = inject(ConfigureCardFacade);

  override async start(): Promise<FlowAnswer> {
    const account = await this.accountsFacade.whenSelected();
    if (!account) return FLOW_REFUSED;
    this.deliveryAddressFacade.reset();
    this.facade.reset();
    this.facade.draft.account = account;
    return FLOW_NOOP;
  }

  nameFormatProcess({ name }: FlowEvent): void {
    if (name === FlowEvents.Confirm) this.goForward(steps.deliveryMethod);
    if (name === FlowEvents.Back) this.endFlow();
  }

  /** The request names no address, so an edited one has to be the one that the bank keeps. */
  deliveryMethodProcess({ name }: FlowEvent): void {
    if (name === FlowEvents.Confirm) this.goForward(steps.loading);
    if (name === deliveryAddressEdit.flowName) this.openFlow(deliveryAddressEdit, { isPermanentAddress: true });
    if (name === FlowEvents.Back) this.goBack(steps.nameFormat);
    if (name === 'dashboard') this.endFlow();
  }

  loadingProcess({ name }: FlowEvent): void {
    if (name === FlowEvents.Next) this.goForward(steps.success);
  }

  successProcess({ name }: FlowEvent): void {
    if (name === FlowEvents.Confirm || name === FlowEvents.Back) this.endFlow();
  }
}
