/*
 * Tells the customer that the activation worked and, when they are done, sends Success to the
 * active flow. The page does not choose where to go next: the activation flow answers that event
 * by ending.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';

import { ActiveFlow } from '#core/flows/active-flow';
import { FlowEvents } from '#core/flows/flow-events';
import { GenericResultPageComponent } from '#shared/results/generic-result-page.component';

/** The bank has activated Absher. */
@Component({
  selector: 'app-absher-success',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GenericResultPageComponent],
  template: `<app-generic-result-page
    title="private.e_service_absher.success"
    desc="private.e_service_absher.success_content"
    (done)="doClose()"
  />`,
})
export class AbsherSuccessComponent {
  private readonly activeFlow = inject(ActiveFlow);

  protected doClose(): void {
    this.activeFlow.sendEvent({ name: FlowEvents.Success });
  }
}
