import { ChangeDetectionStrategy, Component, output, viewChild } from '@angular/core';

import { QuestionComponent } from '#shared/results/question.component';

/** Asks before the subscription is ended. */
@Component({
  selector: 'app-p2p-manage-modal-component',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [QuestionComponent],
  template: `
    <app-question
      title="private.eServiceP2p.manage.deactivate_title"
      subtitle="private.eServiceP2p.manage.deactivate_message"
      actionButtonText="private.eServiceP2p.common.buttons.deactivate"
      (action)="end.emit(true)"
      (reject)="end.emit(false)"
    />
  `,
})
export class P2pManageModalComponent {
  private readonly question = viewChild.required(QuestionComponent);

  /** Whether the customer wants it ended. */
  readonly end = output<boolean>();

  open(): void {
    this.question().open();
  }
}
