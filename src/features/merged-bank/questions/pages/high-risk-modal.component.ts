import { ChangeDetectionStrategy, Component, viewChild } from '@angular/core';

import { QuestionComponent } from '#shared/results/question.component';

/** Tells a customer that the activation cannot go on in the app. */
@Component({
  selector: 'app-high-risk-modal',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [QuestionComponent],
  host: { hidden: '' },
  template: `
    <app-question
      title="private.activateAccount.common.modal.title"
      subtitle="private.activateAccount.common.modal.subtitle"
      actionButtonText="private.activateAccount.common.modal.button"
      rejectButtonText=""
      [hasStyleError]="false"
    />
  `,
})
export class HighRiskModalComponent {
  private readonly question = viewChild.required(QuestionComponent);

  openModal(): void {
    this.question().open();
  }
}
