/*
 * Shows a closing result page with a pending icon and waits for the customer to confirm it. It
 * doesn't extend `QuestionPage`, since it has no answers to send: it talks to the active flow
 * directly.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { ActiveFlow } from '#core/flows/active-flow';
import { FlowEvents } from '#core/flows/flow-events';
import { GenericResultPageComponent } from '#shared/results/generic-result-page.component';

import { QUESTION_TEXTS } from '../question-texts';

/** The bank has everything and reviews it. */
@Component({
  selector: 'app-activate-account-pending-activation-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GenericResultPageComponent, TranslatePipe],
  template: `<app-generic-result-page
    iconType="pending"
    [title]="texts.pendingTitle"
    [desc]="texts.pendingReason"
    (done)="done()"
    ><p>{{ texts.pendingMessage | translate }}</p></app-generic-result-page
  >`,
})
export class ActivateAccountPendingActivationViewComponent {
  private readonly activeFlow = inject(ActiveFlow);
  protected readonly texts = inject(QUESTION_TEXTS);

  /**
   * Sends the plain Next event without asking a facade for a step name, so the flow's own
   * definition decides where this leads.
   */
  protected done(): void {
    this.activeFlow.sendEvent({ name: FlowEvents.Next });
  }
}
