/*
 * Leads the customer from the name on the card through kiosk or delivery and a waiting step to the
 * result. `start` lets the base class decide first, then waits for an account and prepares fresh
 * drafts. From there each method, named after its step, turns an event of the page into a move
 * forward, a move back or the end. The requests themselves are sent by the delivery page, not
 * here.
 */
import { inject } from '@angular/core';

import { FLOW_REFUSED, type FlowAnswer } from '#core/flows/flow-base';
import { type FlowData, type FlowEvent, FlowEvents } from '#core/flows/flow-events';
import { FlowOf } from '#core/flows/flow-of';
import { AccountsFacade } from '#shared/accounts/accounts.facade';
import { DeliveryAddressFacade } from '#shared/address/delivery-address.facade';
import { deliveryAddressEdit } from '#shared/address/delivery-address-edit.flow-names';
import { OfferedFlow } from '#shared/menu/offered-flow';

import { privateConfigureCard, privateNewDebitCard } from '../debit-cards.flow-names';
import { debitCardMenuOptions } from '../debit-cards.options';
import { ConfigureCardFacade } from './configure-card.facade';

const { events, steps } = privateConfigureCard;

/** Orders a card, and can change the customer's delivery address for good. */
@FlowOf(privateConfigureCard)
export class PrivateConfigureCardFlow extends OfferedFlow {
  /**
   * The options table has no entry for this flow's own name, so it is offered under the one for a
   * new debit card.
   */
  protected readonly option = [debitCardMenuOptions, privateNewDebitCard.flowName] as const;
  private readonly accountsFacade = inject(AccountsFacade);
  private readonly deliveryAddressFacade = inject(DeliveryAddressFacade);
  private readonly facade = inject(ConfigureCardFacade);

  override async start(data: FlowData): Promise<FlowAnswer> {
    const answer = await super.start(data);
    // A refusal skips the wait for an account; a refusal and a missing account both end in the
    // check below.
    const account = answer !== FLOW_REFUSED && (await this.accountsFacade.whenSelected());
    if (!account) return FLOW_REFUSED;
    this.deliveryAddressFacade.reset();
    this.facade.reset();
    // Has to follow the reset, which would otherwise clear the account again.
    this.facade.draft.account = account;
    return answer;
  }

  /**
   * The first step, so Back has nowhere to go and ends the flow.
   */
  nameFormatProcess({ name }: FlowEvent): void {
    if (name === FlowEvents.Confirm) this.goForward(steps.deliveryMethod);
    if (name === FlowEvents.Back) this.endFlow();
  }

  /** The request names no address, so an edited one has to be the one that the bank keeps. */
  deliveryMethodProcess({ name }: FlowEvent): void {
    if (name === FlowEvents.Confirm) this.goForward(steps.loading);
    if (name === deliveryAddressEdit.flowName) this.openFlow(deliveryAddressEdit, { isPermanentAddress: true });
    if (name === FlowEvents.Back) this.goBack(steps.nameFormat);
    if (name === events.dashboard) this.endFlow();
  }

  /**
   * Back is ignored here, because the bank has already taken the request.
   */
  loadingProcess({ name }: FlowEvent): void {
    if (name === FlowEvents.Next) this.goForward(steps.success);
  }

  /**
   * Back ends the flow as well, so nobody returns from the result to a form that would order
   * again.
   */
  successProcess({ name }: FlowEvent): void {
    if (name === FlowEvents.Confirm || name === FlowEvents.Back) this.endFlow();
  }
}
