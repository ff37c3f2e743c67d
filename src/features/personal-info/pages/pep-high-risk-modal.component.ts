/*
 * Shows a fixed notice built from the shared question component, whose title, text and button are
 * translation keys set in the template, so a caller has nothing to pass and just calls open().
 */
import { ChangeDetectionStrategy, Component, viewChild } from '@angular/core';

import { QuestionComponent } from '#shared/results/question.component';

/** Tells an exposed or high-risk customer that only a branch can update the record. */
@Component({
  selector: 'app-pep-high-risk-modal',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [QuestionComponent],
  template: `
    <app-question
      title="private.personalInfoManage.manage_view.ekyc_high_risk_title"
      subtitle="private.personalInfoManage.manage_view.ekyc_high_risk_sub_title"
      actionButtonText="private.personalInfoManage.manage_view.ekyc_high_risk_action"
      rejectButtonText=""
      [hasStyleError]="false"
    />
  `,
})
export class PepHighRiskModalComponent {
  /**
   * A required query throws when it is read before the view exists, so open() must wait until this
   * component has rendered.
   */
  private readonly question = viewChild.required(QuestionComponent);

  open(): void {
    this.question().open();
  }
}
