/*
 * Offers two boxes, an additional loan or a settlement, and writes the choice to a two-way model
 * that the parent binds. Both boxes are drawn from one constant list, and a link in each opens a
 * shared explanation sheet with the texts of that option.
 */
import { ChangeDetectionStrategy, Component, model } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiTextModule } from '#kit/display/text/text.component';
import { ExplanationComponent } from '#shared/containers/explanation.component';

import { PfRadioBoxedComponent } from '../../parts/choice-box.component';

/**
 * The boolean is the value written to the model when the box is chosen. The testId also serves as
 * the tracking key of the loop, so it must stay unique.
 */
const options = [
  {
    isAdditionalLoan: true,
    testId: 'topup-additional',
    title: 'private.personalFinance.top_up.additional_loan.title',
    summary: 'private.personalFinance.top_up.loan_option_panel.additional_loan',
    explanation: 'private.personalFinance.top_up.loan_option_panel.additional_loan_learn_more',
  },
  {
    isAdditionalLoan: false,
    testId: 'topup-settle',
    title: 'private.personalFinance.top_up.with_settlement.title',
    summary: 'private.personalFinance.top_up.loan_option_panel.with_settlement',
    explanation: 'private.personalFinance.top_up.loan_option_panel.with_settlement_learn_more',
  },
];

/** Asks whether the top-up comes on top of the running finance, or settles it. */
@Component({
  selector: 'app-top-up-loan-option-panel',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [ExplanationComponent, PfRadioBoxedComponent, QuiTextModule, TranslatePipe],
  template: `
    @for (option of options; track option.testId) {
      <app-pf-radio-boxed-component
        name="kind"
        [attr.data-test]="option.testId"
        [heading]="option.title"
        [description]="option.summary"
        [isChosen]="option.isAdditionalLoan === isAdditionalLoan()"
        (boxedChange)="isAdditionalLoan.set(option.isAdditionalLoan)"
      >
        <qui-text type="link" (click)="hubLearnMore.open(option.title, option.explanation)">{{
          'private.personalFinance.top_up.actions.learn_more' | translate
        }}</qui-text>
      </app-pf-radio-boxed-component>
    }
    <app-explanation #hubLearnMore />
  `,
  styleUrl: '../../parts/stack.scss',
})
export class TopUpLoanOptionPanelComponent {
  /**
   * Undefined means that nothing has been chosen yet. The strict comparison in the template then
   * matches neither true nor false, so no box is preselected.
   */
  readonly isAdditionalLoan = model<boolean>();

  /**
   * Templates reach only members of the class, so the constant is exposed through one.
   */
  protected readonly options = options;
}
