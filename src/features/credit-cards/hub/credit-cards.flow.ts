/*
 * Leads the customer between the list, details, manage and statements pages, and from there into
 * the flows of single services. `start` picks the first page, after which each page's events go
 * through its own handler. A handler deals with the moves particular to its page and passes the
 * rest to `leadOn`. What Back does on the details page depends on `hasShownList`, which `start`
 * and the list's handler set.
 */
import { inject } from '@angular/core';

import { FLOW_NOOP, type FlowAnswer, FlowBase } from '#core/flows/flow-base';
import { type FlowData, type FlowEvent, FlowEvents, Transition } from '#core/flows/flow-events';
import { FlowOf } from '#core/flows/flow-of';
import { privateDashboard } from '#features/dashboard/dashboard.flow-names';
import { cardServices } from '#features/debit-cards/debit-cards.flow-names';
import { privateMuraRewards } from '#features/rewards/rewards.flow-names';
import { MenuOptionsFacade } from '#shared/menu/menu-options.facade';

import { cardIdIn } from '../card-rules';
import { CreditCardsFacade } from '../credit-cards.facade';
import {
  privateActivateCreditCardInstallment,
  privateCardInsurance,
  privateCashAdvance,
  privateCreditCardLimit,
  privateCreditCardPayment,
  privateCreditCards,
  privateMobileUpdate,
  privateSccCardLimitChange,
  scheduledPayment,
} from '../credit-cards.flow-names';
import { creditCardMenuOptions } from '../credit-cards.options';

const { events, steps } = privateCreditCards;

/** Where the rows of the manage page lead, beside those that are named after their flow. */
const destinations: Readonly<Record<string, { flowName: string }>> = {
  [events.cardLimit]: privateCreditCardLimit,
  [events.cardLimitSupplementary]: privateSccCardLimitChange,
  [events.installmentPlans]: privateActivateCreditCardInstallment,
  [events.insurance]: privateCardInsurance,
  [events.phoneNumber]: privateMobileUpdate,
  [events.phoneNumberSc]: privateMobileUpdate,
  [events.rewards]: privateMuraRewards,
};
/**
 * These are found by `flowName`, so the event that opens one must have exactly that name, as
 * `cashAdvance` does.
 */
const services = [...cardServices, privateCashAdvance, privateCreditCardPayment, scheduledPayment];

/** The customer's credit cards, and the way to what can be done with them. */
@FlowOf(privateCreditCards)
export class PrivateCreditCardsFlow extends FlowBase {
  private readonly facade = inject(CreditCardsFacade);
  private readonly menuOptions = inject(MenuOptionsFacade);
  /** Back leads to the list only for a customer who has seen it. */
  private hasShownList = false;

  override async start({ cardId, step }: FlowData): Promise<FlowAnswer> {
    const id = cardIdIn(cardId);
    this.hasShownList = id === undefined;
    if (id === undefined) return FLOW_NOOP;
    // The card is handed to the facade before a page is named, because the pages take their card
    // from there.
    this.facade.openById(id);
    // `manage` opens as asked, but statements need their menu option to be enabled; otherwise, and
    // for any other step, the customer lands on the details.
    const mayOpen =
      step === steps.manage ||
      (step === steps.estatements && this.menuOptions.getEnabledFeatures(creditCardMenuOptions, step));
    return { name: mayOpen ? step : steps.details, transition: Transition.Forward };
  }

  /** The list shows when a service has replaced the card, or has found another one in its place. */
  override async resume({ toList }: FlowData): Promise<FlowAnswer> {
    return toList ? { name: steps.cards } : FLOW_NOOP;
  }

  cardsProcess(event: FlowEvent): void {
    // An event from the list proves that it was seen. After a start on the details this makes Back
    // return to the list from then on.
    this.hasShownList = true;
    if (event.name === steps.details) this.goForward(steps.details);
    else if (event.name === FlowEvents.Back) this.endFlow();
    else this.leadOn(event);
  }

  detailsProcess(event: FlowEvent): void {
    if (event.name === steps.manage) this.goForward(steps.manage);
    else if (event.name !== FlowEvents.Back) this.leadOn(event);
    else if (this.hasShownList) this.goBack(steps.cards);
    else this.endFlow();
  }

  manageProcess(event: FlowEvent): void {
    if (event.name === FlowEvents.Back) this.goBack(steps.details);
    else this.leadOn(event);
  }

  /**
   * Back leads to the details from here too, even if the statements were opened from the manage
   * page.
   */
  estatementsProcess(event: FlowEvent): void {
    this.manageProcess(event);
  }

  private leadOn({ name, data }: FlowEvent): void {
    // The table goes first: `installmentPlans` is found there, while `scheduledPayment` falls
    // through to the search by flow name. A name that matches neither this nor a check below has
    // no effect.
    const service = destinations[name] ?? services.find(({ flowName }) => flowName === name);
    if (service) this.openFlow(service, data);
    if (name === steps.estatements) this.goForward(name);
    // Pages send `cards` when the selected card can no longer be loaded.
    if (name === steps.cards) this.goBack(name);
    if (name === privateDashboard.flowName) this.endFlow();
  }
}
