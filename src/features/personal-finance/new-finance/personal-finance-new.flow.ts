/*
 * Decides which step of a new finance application follows each event. The road runs from the
 * salary through the shared steps to terms, review and signing, with side roads for a refusal and
 * for another try after a decline. The handlers read the facade to see which pages this customer
 * has, and they use helpers inherited from ApplicationFlow for the shared steps and the outcome.
 * Going back to a page before the expenses clears them first.
 */
import { inject } from '@angular/core';

import type { PersonalFinanceApplicationLmp } from '#api/records/personal-finance/applications';
import { type FlowEvent, FlowEvents } from '#core/flows/flow-events';
import { FlowOf } from '#core/flows/flow-of';

import { ApplicationFlow } from '../application/application.flow';
import { newFinanceEvents as events } from '../application/application-events';
import { PERSONAL_FINANCE_NEW_FLOWS } from '../personal-finance.flow-names';
import { ApplicationStatus } from '../personal-finance.types';
import { PfNewFacade } from './pf-new.facade';

const { steps } = PERSONAL_FINANCE_NEW_FLOWS;
const { Back } = FlowEvents;

/**
 * Statuses that have a page of their own when an application is opened again. The rest have no
 * entry, so stepOf returns undefined for them.
 */
const stepOfStatus: Readonly<Record<string, string>> = {
  [ApplicationStatus.preApproved]: steps.pfNewPreviewDocuments,
  [ApplicationStatus.approved]: steps.pfNewApproved,
  [ApplicationStatus.declined]: steps.pfNewDeclined,
};

@FlowOf(PERSONAL_FINANCE_NEW_FLOWS)
export class PersonalFinanceNewFlow extends ApplicationFlow {
  protected readonly facade = inject(PfNewFacade);
  protected readonly termsStep = steps.pfNewEligibility;

  selectSalaryProcess({ name }: FlowEvent): void {
    if (name === events.salaryChosen) this.goForward(steps.pfNewSalaryCertificate);
    if (name === Back) this.endFlow();
  }

  salaryCertificateProcess({ name }: FlowEvent): void {
    // A successful pricing leads to the shared steps, a refused one to the page about the declined
    // debt burden below.
    if (name === events.priced) this.startSharedSteps();
    if (name === events.refused) this.goForward(steps.pfNewDbrDeclined);
    // The salary choice is a page of its own just for some customers. Where it was left out, this
    // is the first step and Back ends the flow, matching firstStep.
    if (name === Back && this.facade.hasSalaryChoice) this.goBack(steps.pfNewSelectSalary);
    else if (name === Back) this.endFlow();
  }

  dbrDeclinedProcess({ name }: FlowEvent): void {
    if (name === Back) this.returnBeforeExpenses(steps.pfNewSalaryCertificate);
  }

  isEligibleProcess({ name }: FlowEvent): void {
    // Another try after a decline goes through the shared steps as well, without passing the
    // salary pages.
    if (name === events.declared) this.startSharedSteps();
    if (name === Back) this.goBack(steps.pfNewDeclined);
  }

  eligibilityProcess({ name }: FlowEvent): void {
    if (name === events.termsAccepted) this.goForward(steps.pfNewReview);
    if (name === events.refused) this.goForward(steps.pfNewDbrDeclined);
    // The terms can be reached by two roads, so the earlier outcome decides the way back: a
    // declined application returns to the eligibility page, a first one to the salary certificate.
    if (name === Back)
      this.returnBeforeExpenses(
        this.facade.application.outcome === 'declined' ? steps.pfNewIsEligible : steps.pfNewSalaryCertificate,
      );
  }

  reviewProcess({ name }: FlowEvent): void {
    // The test for documents has to come first, since both branches accept a submission. Without
    // documents to sign, the application goes straight to the final page.
    if (this.isSubmitted(name) && this.hasDocumentsToSign) this.goForward(steps.pfNewPreviewDocuments);
    else if (this.isSubmitted(name)) this.showOutcome(steps.pfNewFinish, 'submitted');
    if (name === Back) this.leaveReview();
  }

  /** From here on the application is filed: no road leads back to its review. */
  previewDocumentsProcess({ name }: FlowEvent): void {
    if (name === events.signatureConfirmed) this.goForward(steps.pfNewSignDocuments);
    if (name === Back) this.endFlow();
  }

  signDocumentsProcess({ name }: FlowEvent): void {
    if (name === events.callRequested) this.showOutcome(steps.pfNewFinish, 'callRequested');
    if (name === events.viewDocuments) this.goForward(steps.pfNewDocuments);
    // A failed signature returns to the preview, from which the signing can be started again.
    if (name === events.signingFailed) this.goBack(steps.pfNewPreviewDocuments);
    if (name === Back) this.endFlow();
  }

  finishProcess({ name }: FlowEvent): void {
    if (name === Back) this.endFlow();
  }

  /**
   * The documents are opened from the signing as well as from the approval, and Back ends the flow
   * in both cases.
   */
  documentsProcess({ name }: FlowEvent): void {
    if (name === Back) this.endFlow();
  }

  approvedProcess({ name }: FlowEvent): void {
    if (name === events.viewDocuments) this.goForward(steps.pfNewDocuments);
    if (name === Back) this.endFlow();
  }

  declinedProcess({ name }: FlowEvent): void {
    // Leads to the eligibility page, whose Back returns here.
    if (name === events.reapply) this.goForward(steps.pfNewIsEligible);
    if (name === Back) this.endFlow();
  }

  /**
   * Must agree with the Back handling in salaryCertificateProcess, which relies on the same
   * condition.
   */
  protected firstStep(): string {
    return this.facade.hasSalaryChoice ? steps.pfNewSelectSalary : steps.pfNewSalaryCertificate;
  }

  protected stepOf({ applicationStatus = '' }: PersonalFinanceApplicationLmp): string | undefined {
    // A missing status is looked up as an empty string, finds no entry and gives undefined.
    return stepOfStatus[applicationStatus];
  }

  /** Expenses that were too high must not bar the way to the page on which they can be corrected. */
  private returnBeforeExpenses(step: string): void {
    // Cleared before the step changes, so that the page that opens no longer finds the old
    // expenses.
    this.facade.setExpenses(undefined);
    this.goBack(step);
  }
}
