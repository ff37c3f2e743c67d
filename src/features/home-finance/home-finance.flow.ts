/*
 * Decides which step follows an event. Each step has a method with its name and Process at the
 * end, which compares the event's name with the steps it may lead to and with Back, Cancel or
 * Success. What a step allows is thus written in one place, and other events are ignored.
 * Finishing or cancelling the flow resets the facade, so the selection lasts no longer than the
 * flow.
 */
import { inject } from '@angular/core';

import { FLOW_NOOP, FLOW_REFUSED, type FlowAnswer, FlowBase } from '#core/flows/flow-base';
import { type FlowData, type FlowEvent, FlowEvents, Transition } from '#core/flows/flow-events';
import { FlowOf } from '#core/flows/flow-of';

import { ResidentialFinanceFacade } from './home-finance.facade';
import { privateResidentialFinance } from './home-finance.flow-names';

const { steps } = privateResidentialFinance;
const { Back, Cancel, Success } = FlowEvents;

@FlowOf(privateResidentialFinance)
export class ResidentialFinanceFlow extends FlowBase {
  private readonly facade = inject(ResidentialFinanceFacade);

  /**
   * Applying for finance needs no loan, so it is answered before the check. Without a selected
   * loan every other step is refused; with one, only the requests step can be entered directly.
   */
  override async start({ step }: FlowData): Promise<FlowAnswer> {
    if (step === steps.applyFinance) return { name: step, transition: Transition.Forward };
    if (!this.facade.selectedLoanDetails) return FLOW_REFUSED;
    return step === steps.requests ? { name: step, transition: Transition.Forward } : FLOW_NOOP;
  }

  /** A link must not find the loan that was open last. */
  override async finish(): Promise<FlowAnswer> {
    this.facade.reset();
    return FLOW_NOOP;
  }

  override cancel(): void {
    this.facade.reset();
  }

  /**
   * An event that leads on has the name of its step: transactions opens the transactions step.
   * Options of the details menu therefore need their id listed here.
   */
  detailsProcess({ name }: FlowEvent): void {
    this.leadOn(name, steps.documents, steps.requests, steps.transactions);
    this.leadOn(name, steps.rfEarlySettlementSelectAccount, steps.rfEarlySettlementDetails);
    if (name === Back) this.endFlow();
  }

  documentsProcess({ name }: FlowEvent): void {
    if (name === Back) this.goBack(steps.details);
  }

  transactionsProcess({ name }: FlowEvent): void {
    if (name === Back) this.goBack(steps.details);
  }

  /**
   * leaveSettlement doesn't fit here, because its Back leads to this very step.
   */
  rfEarlySettlementSelectAccountProcess({ name }: FlowEvent): void {
    this.leadOn(name, steps.rfEarlySettlementReview);
    if (name === Back || name === Cancel) this.goBack(steps.details);
  }

  rfEarlySettlementDetailsProcess({ name }: FlowEvent): void {
    this.leadOn(name, steps.rfEarlySettlementReview);
    this.leaveSettlement(name);
  }

  rfEarlySettlementReviewProcess({ name }: FlowEvent): void {
    this.leadOn(name, steps.rfEarlySettlementSuccess);
    this.leaveSettlement(name);
  }

  /**
   * Back ends the flow as well, so no event leads from a sent settlement to its review again.
   */
  rfEarlySettlementSuccessProcess({ name }: FlowEvent): void {
    if (name === Success || name === Back) this.endFlow();
  }

  requestsProcess({ name }: FlowEvent): void {
    this.leadOn(name, steps.authorizationLetter, steps.generalDocuments, steps.download);
    if (name === Back) this.goBack(steps.details);
  }

  /**
   * The requests step lies behind this one, so an event with its name goes back, not forward.
   */
  authorizationLetterProcess({ name }: FlowEvent): void {
    this.leadOn(name, steps.download, steps.goToBranch);
    if (name === steps.requests || name === Back) this.goBack(steps.requests);
  }

  generalDocumentsProcess(event: FlowEvent): void {
    // Both kinds of document share their ways on and back; a change to the letter step applies
    // here too.
    this.authorizationLetterProcess(event);
  }

  /**
   * Returns to the list of requests, not to the choice of letter, since the download can be
   * reached from either.
   */
  downloadProcess({ name }: FlowEvent): void {
    if (name === Back) this.goBack(steps.requests);
  }

  goToBranchProcess({ name }: FlowEvent): void {
    if (name === Success || name === Back) this.endFlow();
  }

  applyFinanceProcess({ name }: FlowEvent): void {
    if (name === Back) this.endFlow();
  }

  /** Goes on when the event names one of these steps. */
  private leadOn(name: string, ...next: string[]): void {
    if (next.includes(name)) this.goForward(name);
  }

  /**
   * Back returns to the choice of account, Cancel all the way to the loan. Other names do nothing,
   * so this can follow leadOn.
   */
  private leaveSettlement(name: string): void {
    if (name === Back) this.goBack(steps.rfEarlySettlementSelectAccount);
    if (name === Cancel) this.goBack(steps.details);
  }
}
