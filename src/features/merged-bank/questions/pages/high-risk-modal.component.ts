/*
 * Wraps a question dialog with a single action and fixed notice texts, so that a page can place it
 * in its template and open it by method. `QuestionPage` finds it by its type and opens it when no
 * next step is named.
 */
import { ChangeDetectionStrategy, Component, inject, viewChild } from '@angular/core';

import { QuestionComponent } from '#shared/results/question.component';

import { QUESTION_TEXTS } from '../question-texts';

/** Tells a customer that the activation cannot go on in the app. */
@Component({
  selector: 'app-high-risk-modal',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [QuestionComponent],
  host: { hidden: '' },
  template: `
    <app-question
      [title]="texts.noticeTitle"
      [subtitle]="texts.noticeText"
      [actionButtonText]="texts.noticeButton"
      rejectButtonText=""
      [hasStyleError]="false"
    />
  `,
})
export class HighRiskModalComponent {
  private readonly question = viewChild.required(QuestionComponent);
  protected readonly texts = inject(QUESTION_TEXTS);

  /**
   * The dialog is a required view child: call this only after the view has been created, or
   * reading it throws.
   */
  openModal(): void {
    this.question().open();
  }
}
