/*
 * Leads through a card order: preview, name, PIN twice, print method, delivery for a plastic card,
 * review and confirmation. Each step has a handler that turns the page's event into a move; most
 * of them leave Next, Back and Cancel to `move()`. The choices live in the draft of
 * `NewCardFacade`, which also decides where some steps lead. The draft is cleared when the flow
 * finishes or is cancelled, not when it starts.
 */
import { inject } from '@angular/core';

import { FLOW_NOOP, type FlowAnswer, FlowBase } from '#core/flows/flow-base';
import { type FlowData, type FlowEvent, FlowEvents } from '#core/flows/flow-events';
import { FlowOf } from '#core/flows/flow-of';
import { AccountsFacade } from '#shared/accounts/accounts.facade';
import { DeliveryAddressFacade } from '#shared/address/delivery-address.facade';
import { deliveryAddressEdit } from '#shared/address/delivery-address-edit.flow-names';

import { privateNewDebitCard } from '../debit-cards.flow-names';
import { NewCardFacade } from './new-card.facade';

const { steps } = privateNewDebitCard;

/** Orders a card. With the `step` "selectName" it leaves the preview out. */
@FlowOf(privateNewDebitCard)
export class PrivateNewDebitCardFlow extends FlowBase {
  private readonly accountsFacade = inject(AccountsFacade);
  private readonly deliveryAddressFacade = inject(DeliveryAddressFacade);
  private readonly facade = inject(NewCardFacade);

  override async start({ step }: FlowData): Promise<FlowAnswer> {
    const { draft } = this.facade;
    // An account given through `startOrder()` is kept; only without one does the flow wait for the
    // selected account.
    draft.account ??= await this.accountsFacade.whenSelected();
    this.deliveryAddressFacade.reset();
    // The preview is skipped only if there is an account to order for.
    return step === steps.selectName && draft.account ? { name: step } : FLOW_NOOP;
  }

  /**
   * Clears the same things as a cancel, so that the PIN and address don't outlive the order.
   */
  override async finish(): Promise<FlowAnswer> {
    this.cancel();
    return FLOW_NOOP;
  }

  override cancel(): void {
    this.facade.reset();
    this.deliveryAddressFacade.reset();
  }

  previewProcess({ name }: FlowEvent): void {
    if (name === FlowEvents.Next) this.goForward(steps.selectName);
    if (name === FlowEvents.Back || name === FlowEvents.Cancel) this.endFlow();
  }

  selectNameProcess({ name }: FlowEvent): void {
    // Forgets the name on the way back, so that loading the names again selects the first one.
    if (name === FlowEvents.Back) this.facade.draft.selectedNameFormat.set(undefined);
    // The page can send the print step itself, which passes over both PIN steps; Next goes through
    // them.
    if (name === steps.print) this.goForward(name);
    this.move(name, steps.preview, steps.pinSetup);
  }

  pinSetupProcess({ name }: FlowEvent): void {
    this.move(name, steps.selectName, steps.reEnterPin);
  }

  reEnterPinProcess({ name }: FlowEvent): void {
    this.move(name, steps.pinSetup, steps.print);
  }

  printProcess({ name }: FlowEvent): void {
    // Back must mirror the way here: to the repeated PIN if PINs are set in this order, otherwise
    // to the name, since the PIN steps were passed over.
    const before = this.facade.pinSetupBusinessGlobalParameterEnabled ? steps.reEnterPin : steps.selectName;
    if (name === steps.delivery) this.goForward(name);
    this.move(name, before, steps.reviewDetails);
  }

  deliveryProcess({ name, data }: FlowEvent): void {
    // The address is edited in a flow of its own, opened with the data that the page sent along.
    if (name === deliveryAddressEdit.flowName) this.openFlow(deliveryAddressEdit, data);
    this.move(name, steps.print, steps.reviewDetails);
  }

  reviewDetailsProcess({ name }: FlowEvent): void {
    if (name === FlowEvents.Confirm) this.goForward(steps.confirmation);
    // Without a third argument Next does nothing here; only Confirm goes on. Back leads to
    // delivery for a plastic card and to the print method for a virtual one, which had no delivery
    // step.
    this.move(name, this.facade.draft.isPlastic ? steps.delivery : steps.print);
  }

  confirmationProcess({ name }: FlowEvent): void {
    if (name === FlowEvents.Back) this.endFlow();
  }

  /**
   * Does nothing for an event it doesn't know, so a handler can deal with its own events first and
   * still pass each one on.
   */
  private move(event: string, before: string, after?: string): void {
    if (event === FlowEvents.Next && after) this.goForward(after);
    if (event === FlowEvents.Back) this.goBack(before);
    if (event === FlowEvents.Cancel) this.endFlow();
  }
}
