/*
 * Steers the customer through the steps of a card application. Each step has a `…Process` method
 * that takes the page's event, deals with names special to that step, and leaves Next, Back and
 * Cancel to `move`. Between information and insurance, control passes to the shared SIMAH and
 * expenses steps and comes back through `resume`. Three facades hold the data meanwhile, and
 * `cancel` resets them together at the start and at the end.
 */
import { inject } from '@angular/core';

import { FLOW_NOOP, type FlowAnswer } from '#core/flows/flow-base';
import { type FlowData, type FlowEvent, FlowEvents, Transition } from '#core/flows/flow-events';
import { FlowOf } from '#core/flows/flow-of';
import { privateSimahCheck } from '#features/lending/lending.flow-names';
import { MonthlyExpensesFacade } from '#features/lending/monthly-expenses.facade';
import { privateSettingsDashboard } from '#features/settings/settings.flow-names';
import { DeliveryAddressFacade } from '#shared/address/delivery-address.facade';
import { deliveryAddressEdit } from '#shared/address/delivery-address-edit.flow-names';
import { FullLoginFlow } from '#shared/session/full-login-flow';

import { privateApplyCreditCard } from '../credit-cards.flow-names';
import { ApplyCreditCardFacade } from './apply-credit-card.facade';
import { cardApplicant } from './card-applicant';

const { steps } = privateApplyCreditCard;

/** It always begins at its first step. The SIMAH check and the monthly expenses lie between information and insurance. */
@FlowOf(privateApplyCreditCard)
export class PrivateApplyCreditCardFlow extends FullLoginFlow {
  private readonly deliveryAddressFacade = inject(DeliveryAddressFacade);
  private readonly expensesFacade = inject(MonthlyExpensesFacade);
  private readonly facade = inject(ApplyCreditCardFacade);

  override start(data: FlowData): Promise<FlowAnswer> {
    // Clears first, so that a new application doesn't start with the choices of one that was left
    // halfway.
    this.cancel();
    return super.start(data);
  }

  /** Only confirmed expenses lead on. After any other flow the customer is where they were. */
  override async resume({ expensesConfirmed }: FlowData): Promise<FlowAnswer> {
    return expensesConfirmed === true ? { name: steps.insurance } : FLOW_NOOP;
  }

  override async finish(): Promise<FlowAnswer> {
    this.cancel();
    return FLOW_NOOP;
  }

  /** However it ends, PIN, CVV, address and approved limit are forgotten. */
  override cancel(): void {
    this.facade.reset();
    this.deliveryAddressFacade.reset();
    // `approvedLimit` is read from this facade, so without this reset the limit of an earlier
    // application would still show.
    this.expensesFacade.reset();
  }

  accountSelectionProcess({ name }: FlowEvent): void {
    // The account page sends this step name itself when the customer may not apply. `move` reacts
    // to Next, Back and Cancel, so the call below does nothing for it.
    if (name === steps.informationRejection) void this.startStep(name, { extras: { transition: Transition.Fade } });
    this.move(name, { next: steps.cardSelection });
  }

  cardSelectionProcess({ name }: FlowEvent): void {
    // No `back` is given, so Back ends the flow here. The page relies on that: its close button
    // sends 'back'.
    this.move(name, { next: steps.information });
  }

  informationProcess({ name }: FlowEvent): void {
    if (name === privateSimahCheck.flowName) this.startSharedSteps();
    // There is no `next`: the way forward is the SIMAH check, and `resume` later names insurance
    // as the step to go on with.
    this.move(name, { back: steps.cardSelection });
  }

  informationRejectionProcess({ name }: FlowEvent): void {
    if (name === privateSettingsDashboard.flowName) this.openFlow(privateSettingsDashboard, {}, { finish: true });
    this.move(name, {});
  }

  insuranceProcess({ name }: FlowEvent): void {
    this.move(name, { next: steps.paymentMethod, back: steps.information });
  }

  paymentMethodProcess({ name }: FlowEvent): void {
    this.move(name, { next: steps.selectName, back: steps.insurance });
  }

  selectNameProcess({ name }: FlowEvent): void {
    this.move(name, { next: steps.setupPin, back: steps.paymentMethod });
  }

  setupPinProcess({ name }: FlowEvent): void {
    this.move(name, { next: steps.reEnterPin, back: steps.selectName });
  }

  reEnterPinProcess({ name }: FlowEvent): void {
    this.move(name, { next: steps.print, back: steps.setupPin });
  }

  printProcess({ name }: FlowEvent): void {
    // Back passes over `reEnterPin`, so the PIN is set and repeated again as a pair. Forward, a
    // plastic card goes to delivery and any other card straight to the review.
    this.move(name, { next: this.facade.draft.isPlastic ? steps.delivery : steps.reviewDetails, back: steps.setupPin });
  }

  deliveryProcess({ name, data }: FlowEvent): void {
    if (name === deliveryAddressEdit.flowName) this.openFlow(deliveryAddressEdit, data);
    this.move(name, { next: steps.reviewDetails, back: steps.print });
  }

  reviewDetailsProcess({ name }: FlowEvent): void {
    // The review can also return straight to the print choice, even for a plastic card, where Back
    // would lead to delivery.
    if (name === steps.print) this.goBack(name);
    // The test on `isPlastic` has to match the one in `printProcess`; otherwise Back could open a
    // delivery step that the customer had skipped.
    this.move(name, { next: steps.confirmation, back: this.facade.draft.isPlastic ? steps.delivery : steps.print });
  }

  /** The way back would lead to a second card. */
  confirmationProcess({ name }: FlowEvent): void {
    this.move(name, {});
  }

  /** Cancel ends the application, and so does Back where no step lies behind. */
  private move(event: string, { next, back }: { next?: string; back?: string }): void {
    if (event === FlowEvents.Next && next) this.goForward(next);
    // The `else` belongs to this line alone. Back with a target goes there, Back without one falls
    // through to the end of the flow, and Next without a target does nothing.
    if (event === FlowEvents.Back && back) this.goBack(back);
    else if (event === FlowEvents.Back || event === FlowEvents.Cancel) this.endFlow();
  }

  private startSharedSteps(): void {
    // The applicant has to be in place before the flow opens, because the shared steps ask it for
    // the credit check and the assessment.
    this.expensesFacade.begin(cardApplicant(this.facade));
    this.openFlow(privateSimahCheck);
  }
}
