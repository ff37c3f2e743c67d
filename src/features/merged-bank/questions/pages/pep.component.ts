/*
 * Asks the yes-or-no questions on tax residency and political exposure, with one set of rules for
 * each of the two activations. The flow's name, read in the base class, decides whether the
 * beneficiary question is asked and when the terms appear. The answers themselves decide whether
 * this page is the last one, so `isFinal` is worked out anew as they change.
 */
import { ChangeDetectionStrategy, Component, computed, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { filter } from 'rxjs';

import { QuiButtonModule } from '#kit/display/button/button.component';
import { QuiFormModel } from '#kit/forms/models/form.model';
import { QuiRadioFieldModule } from '#kit/forms/radio-field/radio-field.component';
import { GenericHubContainerComponent } from '#shared/containers/generic-hub-container.component';
import { PageComponent } from '#shared/page/page.component';
import { AcceptTermsComponent } from '#shared/reference/accept-terms.component';
import { TermsPurpose } from '#shared/reference/terms-purpose';
import { termsSheet } from '#shared/reference/terms-sheet';

import { NO, YES } from '../answers';
import { yesNoField } from '../fields';
import { QUESTION_TEXTS } from '../question-texts';
import { HighRiskModalComponent } from './high-risk-modal.component';
import { QuestionPage } from './question-page';

class ActivateAccountPepForm extends QuiFormModel {
  private readonly texts = inject(QUESTION_TEXTS);
  /**
   * Takes a third answer besides yes and no: a refusal under its own key.
   */
  readonly taxResident = yesNoField(this.texts.taxResident, {
    I_REFUSE_TO_DISCLOSE: this.texts.refusal,
  });
  readonly previouslyBeenAPep = yesNoField(this.texts.isPep);
  readonly relationshipWithPep = yesNoField(this.texts.isRelated);
  readonly realBeneficiary = yesNoField('private.tundraActivateAccount.pep.real_beneficiary_label');

  constructor(asksForBeneficiary: boolean) {
    super();
    this.init();
    // The field exists in both activations, but is enabled only when the caller asks for it, which
    // is for the merged bank.
    this.realBeneficiary.disabled = !asksForBeneficiary;
    // The bank reviews somebody either as exposed or as a relative.
    const pair = [this.previouslyBeenAPep, this.relationshipWithPep];
    // `1 - index` is the other field: 0 gives 1, and 1 gives 0. Yes to one question sets the other
    // to no. That no is dropped by the filter, so the two subscriptions don't answer each other
    // without end.
    pair.forEach((field, index) =>
      field.valueChange$.pipe(filter((answer) => answer === YES)).subscribe(() => (pair[1 - index].value = NO)),
    );
  }
}

/** The declarations of tax residency and political exposure. */
@Component({
  selector: 'app-activate-account-pep-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    AcceptTermsComponent,
    GenericHubContainerComponent,
    HighRiskModalComponent,
    PageComponent,
    QuiButtonModule,
    QuiRadioFieldModule,
    TranslatePipe,
  ],
  templateUrl: './pep.component.html',
  styles: 'h3 { margin-block: var(--space-4) var(--space-1); font-size: var(--text-m); }',
})
export class ActivateAccountPepViewComponent extends QuestionPage {
  protected readonly purpose = TermsPurpose.ONLINE_ACCOUNT_OPENING;
  /**
   * Left undefined for the merged bank, so a user of this field has to allow for that.
   */
  protected readonly termsSheet = this.isMergedBank ? undefined : termsSheet();
  protected readonly form = new ActivateAccountPepForm(this.isMergedBank).keepIn(this.answers.pepQuestionsFields);
  /**
   * True when the form is valid and the facade names no step after this one. An invalid form ends
   * the check early, before the facade is asked.
   */
  protected readonly isFinal = computed(() => {
    this.form.getValues(); // the road follows the answers
    return this.form.getValid() && !this.activation.stepAfter(this.step);
  });
  /**
   * The merged bank shows the terms from the start; the other activation only once the answers
   * make this the last page.
   */
  protected readonly showsTerms = computed(() => this.isMergedBank || this.isFinal());
}
