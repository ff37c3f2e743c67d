/*
 * Shows the same thanks in two forms, chosen by isHubComponent. As a page it has a done event,
 * which becomes a Confirm event to the active flow, and the feedback flow ends on it in its
 * submitted step. In a sheet no event is sent from here, so closing is up to whoever placed it
 * there.
 */
import { ChangeDetectionStrategy, Component, inject, input } from '@angular/core';

import { ActiveFlow } from '#core/flows/active-flow';
import { FlowEvents } from '#core/flows/flow-events';
import { GenericResultPageComponent } from '#shared/results/generic-result-page.component';
import { MissingContentComponent } from '#shared/results/missing-content.component';

/** Thanks the customer: a page, or the content of a sheet. */
@Component({
  selector: 'app-feedback-submitted-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GenericResultPageComponent, MissingContentComponent],
  template: `
    @if (isHubComponent()) {
      <app-missing-content
        icon="check"
        heading="private.feedback.submitted.title"
        text="private.feedback.submitted.subtitle"
      />
    } @else {
      <app-generic-result-page
        title="private.feedback.submitted.title"
        desc="private.feedback.submitted.subtitle"
        (done)="done()"
      />
    }
  `,
})
export class FeedbackSubmittedViewComponent {
  private readonly activeFlow = inject(ActiveFlow);

  readonly isHubComponent = input(false);

  protected done(): void {
    this.activeFlow.sendEvent({ name: FlowEvents.Confirm });
  }
}
