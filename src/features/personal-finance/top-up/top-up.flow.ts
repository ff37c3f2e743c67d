/*
 * Maps the events of the top-up pages to the step that follows. The handler of a step compares the
 * event's name with those it knows and ignores others, so a page can only move where its handler
 * allows. Branches depend on the facade, mainly on whether a bundle is settled and whether there
 * is a salary choice. Filed applications enter through stepOf instead of the first step.
 */
import { inject } from '@angular/core';
import type { Observable } from 'rxjs';

import type { PersonalFinanceApplicationLmp } from '#api/records/personal-finance/applications';
import { type FlowEvent, FlowEvents } from '#core/flows/flow-events';
import { FlowOf } from '#core/flows/flow-of';

import { ApplicationFlow } from '../application/application.flow';
import { topUpEvents as events } from '../application/application-events';
import { TOP_UP_FLOWS } from '../personal-finance.flow-names';
import { ApplicationStatus, isPending } from '../personal-finance.types';
import { TopUpFacade } from './top-up.facade';

const { steps } = TOP_UP_FLOWS;
const { Back } = FlowEvents;

@FlowOf(TOP_UP_FLOWS)
export class TopUpFlow extends ApplicationFlow {
  protected readonly facade = inject(TopUpFacade);
  protected readonly termsStep = steps.eligibility;

  calculatorProcess({ name }: FlowEvent): void {
    if (name === steps.topUp) this.goForward(name);
    if (name === Back) this.endFlow();
  }

  topUpProcess({ name }: FlowEvent): void {
    // The next step is compared with the getter that the page used to send it, so a salary choice
    // leads to the panel and its absence to the details. Other step names are ignored.
    if (name === steps.applyBundle || name === this.facade.firstStepAboutYou) this.goForward(name);
    if (name === Back) this.goBack(steps.calculator);
  }

  applyBundleProcess({ name }: FlowEvent): void {
    if (name === this.facade.firstStepAboutYou) this.goForward(name);
    if (name === Back) this.goBack(steps.topUp);
  }

  aboutYouPanelProcess({ name }: FlowEvent): void {
    if (name === events.salaryChosen) this.goForward(steps.aboutYou);
    // Going back retraces the way in: a bundle came through the choice of finances, other top-ups
    // straight from the introduction.
    if (name === Back) this.goBack(this.facade.isBundleSettlement ? steps.applyBundle : steps.topUp);
  }

  aboutYouProcess({ name }: FlowEvent): void {
    // Expenses in the calculator data call for a declaration first. Without them the same event
    // goes directly to the shared steps, so the two branches must stay exclusive.
    if (name === events.priced && this.facade.application.calculatorData.responsibleLendingInput)
      this.goForward(steps.eligible);
    else if (name === events.priced) this.startSharedSteps();
    if (name === events.refused) this.showOutcome(steps.message, 'dbrDeclined');
    if (name === Back) this.goBack(this.facade.hasSalaryChoice ? steps.aboutYouPanel : steps.topUp);
  }

  eligibleProcess({ name }: FlowEvent): void {
    if (name === events.declared) this.goForward(steps.eligibility);
    // The page can ask for the details by name as well as by Back, and both lead to the same
    // place.
    if (name === Back || name === steps.aboutYou) this.goBack(steps.aboutYou);
  }

  eligibilityProcess({ name }: FlowEvent): void {
    if (name === events.termsAccepted) this.goForward(steps.review);
    if (name === events.refused) this.showOutcome(steps.message, 'dbrDeclined');
    if (name === Back) this.goBack(steps.aboutYou);
  }

  reviewProcess({ name }: FlowEvent): void {
    // Documents to sign take precedence over the outcome. Without the else, such a submission
    // would also show the submitted message.
    if (this.isSubmitted(name) && this.hasDocumentsToSign) this.goForward(steps.documents);
    else if (this.isSubmitted(name)) this.showOutcome(steps.message, 'submitted');
    if (name === Back) this.leaveReview();
  }

  /** From here on the application is filed: no road leads back to its review. */
  documentsProcess({ name }: FlowEvent): void {
    if (name === events.signatureConfirmed) this.goForward(steps.signingDocuments);
    if (name === Back) this.endFlow();
  }

  signingDocumentsProcess({ name }: FlowEvent): void {
    if (name === events.callRequested) this.showOutcome(steps.message, 'callRequested');
    if (name === events.verified) this.showOutcome(steps.message, 'verified');
    // A failed signing returns to the documents, from where confirming the signature leads here
    // again.
    if (name === events.signingFailed) this.goBack(steps.documents);
    if (name === Back) this.endFlow();
  }

  messageProcess({ name }: FlowEvent): void {
    if (name === events.viewDocuments) this.goForward(steps.documentsDownload);
    // Another try needs a finance to top up. If the declined application's loan was not found
    // among the current ones, finance is undefined and reapplying ends the flow, just as Back
    // does.
    if (name === events.reapply && this.facade.application.finance) this.startSharedSteps();
    else if (name === events.reapply || name === Back) this.endFlow();
  }

  pendingRequestProcess({ name }: FlowEvent): void {
    if (name === Back) this.endFlow();
  }

  documentsDownloadProcess({ name }: FlowEvent): void {
    if (name === Back) this.goBack(steps.message);
  }

  protected firstStep(): string {
    return steps.calculator;
  }

  protected stepOf(filed: PersonalFinanceApplicationLmp): string {
    // The pending check comes first, so a finished application shows its outcome whatever else
    // holds. Among pending ones, preApproved opens the documents and any other status the waiting
    // page.
    if (!isPending(filed)) return steps.message;
    return filed.applicationStatus === ApplicationStatus.preApproved ? steps.documents : steps.pendingRequest;
  }

  protected override prepareAnotherTry(declined: PersonalFinanceApplicationLmp): Observable<unknown> {
    // Restores the finance, whether it is settled and the other settled finances from the declined
    // application, so that reapplying has the same starting point.
    return this.facade.loadFinancesOf(declined);
  }
}
