/*
 * Leads through the conversion of a purchase: from the list to the choice of plan, through three
 * numbered steps and out again. Each process method answers the events of the step it is named
 * after, and events that it doesn't name are ignored. Going back moves one step, whereas
 * cancelling in the middle of the conversion returns to the list with the plan cleared and the
 * purchase remembered.
 */
import { inject } from '@angular/core';

import { FLOW_REFUSED, type FlowAnswer } from '#core/flows/flow-base';
import { type FlowData, type FlowEvent, FlowEvents, Transition } from '#core/flows/flow-events';
import { FlowOf } from '#core/flows/flow-of';
import { MenuOptionsFacade } from '#shared/menu/menu-options.facade';

import { isBlockedForDelinquentCustomer } from '../card-rules';
import { CreditCardServiceFlow } from '../credit-card-service.flow';
import { privateActivateCreditCardInstallment, privateCreditCards } from '../credit-cards.flow-names';
import { creditCardMenuOptions } from '../credit-cards.options';
import { InstallmentFacade } from './installment.facade';

const { steps } = privateActivateCreditCardInstallment;

/** Its start data may name a purchase by `itemId`, whose sheet then opens. */
@FlowOf(privateActivateCreditCardInstallment)
export class PrivateActivateCreditCardInstallmentFlow extends CreditCardServiceFlow {
  private readonly menuOptions = inject(MenuOptionsFacade);
  protected readonly facade = inject(InstallmentFacade);

  /** A link gets no further than the card's own pages lead. */
  override async start(data: FlowData): Promise<FlowAnswer> {
    // Comes first, because the checks below look at the card that is selected by then.
    const answer = await super.start(data);
    const isOffered = this.menuOptions.getEnabledFeatures(
      creditCardMenuOptions,
      privateCreditCards.events.installmentPlans,
    );
    // Any one of the three is enough to refuse: the base flow's own refusal, an option not enabled
    // in the menu, or a delinquency block of 'high'. Another block level doesn't stop the flow
    // here.
    if (answer === FLOW_REFUSED || !isOffered || isBlockedForDelinquentCustomer(this.facade.selectedCard) === 'high') {
      return FLOW_REFUSED;
    }
    // Set after the checks, so a refused start leaves the draft alone. Without an itemId it
    // becomes undefined and no sheet is named.
    this.facade.draft.itemIdToShow = data['itemId'];
    return answer;
  }

  installmentTransactionProcess({ name }: FlowEvent): void {
    if (name === steps.convertToInstallment) this.goForward(name);
    if (name === FlowEvents.Back) this.endFlow();
  }

  /**
   * This is the first step after the list, so back and cancel come to the same thing.
   */
  convertToInstallmentProcess({ name }: FlowEvent): void {
    if (name === steps.stepOneInstallment) this.goForward(name);
    if (name === FlowEvents.Cancel || name === FlowEvents.Back) this.returnToList();
  }

  stepOneInstallmentProcess({ name }: FlowEvent): void {
    if (name === steps.stepTwoInstallment) this.goForward(name);
    if (name === FlowEvents.Back) this.goBack(steps.convertToInstallment);
    if (name === FlowEvents.Cancel) this.returnToList();
  }

  stepTwoInstallmentProcess({ name }: FlowEvent): void {
    if (name === steps.stepThreeInstallment) this.goForward(name);
    if (name === FlowEvents.Back) this.goBack(steps.stepOneInstallment);
    if (name === FlowEvents.Cancel) this.returnToList();
  }

  /**
   * Back leaves the flow just as success does, so the customer doesn't return to the steps of a
   * conversion already made.
   */
  stepThreeInstallmentProcess({ name }: FlowEvent): void {
    if (name === FlowEvents.Success || name === FlowEvents.Back) this.leave(Transition.None);
  }

  /**
   * The purchase's id is noted before the list starts, so that its sheet can open there again.
   * Clearing the plan clears the option too, and the next purchase starts without either.
   */
  private returnToList(): void {
    const { draft } = this.facade;
    draft.itemIdToShow = draft.selectedTransaction?.itemId;
    draft.choosePlan(undefined);
    void this.startStep(steps.installmentTransaction, { extras: { transition: Transition.Fade } });
  }
}
