/*
 * Wraps the question that must be answered before a token is deleted. The parent calls open, and
 * the confirmed answer comes back as deleteToken; the deletion itself is up to the parent.
 */
import { ChangeDetectionStrategy, Component, output, viewChild } from '@angular/core';

import { QuestionComponent } from '#shared/results/question.component';

/** Asks before the token is deleted. */
@Component({
  selector: 'app-eservice-veltra-delete',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [QuestionComponent],
  template: `
    <app-question
      icon="trash-circle"
      title="private.e_service_veltra.delete_modal.title"
      subtitle="private.e_service_veltra.delete_modal.description"
      actionButtonText="private.e_service_veltra.delete_token"
      (action)="deleteToken.emit()"
    />
  `,
})
export class EserviceVeltraDeleteComponent {
  /**
   * A required query throws when read before the view exists, so open may be called only after
   * rendering.
   */
  private readonly question = viewChild.required(QuestionComponent);

  readonly deleteToken = output();

  open(): void {
    this.question().open();
  }
}
