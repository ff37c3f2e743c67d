/*
 * Gives the question pages their common ground: the flow they run in, the facade that goes with
 * it, the shared answers and the action behind the next button. The fields depend on each other
 * from top to bottom, starting with the current flow. Subclasses may use them in their own field
 * initializers, because the base class is set up first.
 */
import { Directive, inject, viewChild } from '@angular/core';

import { FlowManager } from '#core/flows/flow-manager';
import { QuiCheckboxFieldModel } from '#kit/forms/models/checkbox-field.model';
import { TermsValidator } from '#shared/forms/app-validators';
import { pageAction } from '#shared/page/page-action';
import { CommonFacade } from '#shared/reference/common.facade';

import { TundraActivateAccountFacade } from '../../accounts/tundra-activate-account.facade';
import { ActivateAccountFacade } from '../../activate-account.facade';
import { privateActivateAccount, privateTundraActivateAccount } from '../../merged-bank.flow-names';
import { ActivationFacade } from '../activation.facade';
import { QUESTION_TEXTS } from '../question-texts';
import { HighRiskModalComponent } from './high-risk-modal.component';

/** A page of questions in either activation. The facade of the current flow says what comes after it. */
@Directive()
export abstract class QuestionPage {
  private readonly flow = inject(FlowManager).getCurrentFlow();
  private readonly notice = viewChild(HighRiskModalComponent);
  /**
   * Empty when there is no current flow; `proceed` hands this name to the facade.
   */
  protected readonly step = this.flow?.step ?? '';
  protected readonly texts = inject(QUESTION_TEXTS);
  protected readonly commonFacade = inject(CommonFacade);
  protected readonly isMergedBank = this.flow?.name === privateTundraActivateAccount.flowName;
  /**
   * Only the facade of the running activation is injected, and any flow other than the merged
   * bank's gets the second one.
   */
  protected readonly activation: ActivationFacade = this.isMergedBank
    ? inject(TundraActivateAccountFacade)
    : inject(ActivateAccountFacade);
  protected readonly answers = this.activation.answers;

  /** Consent is never kept: it is given anew at every visit. */
  protected readonly terms = new QuiCheckboxFieldModel({ validators: [TermsValidator] });
  protected readonly proceed = pageAction(() => this.activation.proceed(this.step), {
    flow: [privateActivateAccount, privateTundraActivateAccount],
    // A name moves the flow on. An empty one opens the notice, if the page has it in its template;
    // elsewhere nothing is opened.
    next: (name) => (name ? { name } : this.notice()?.openModal()),
  });
}
