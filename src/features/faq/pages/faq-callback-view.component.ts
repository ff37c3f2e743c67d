/*
 * Confirms to the customer that a call will follow, with a generic result page that holds the
 * texts. Its done event becomes Next, which ends the flow at this step. The page itself makes no
 * request.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';

import { ActiveFlow } from '#core/flows/active-flow';
import { FlowEvents } from '#core/flows/flow-events';
import { GenericResultPageComponent } from '#shared/results/generic-result-page.component';

@Component({
  selector: 'app-faq-callback-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GenericResultPageComponent],
  template:
    '<app-generic-result-page title="private.faq.callback.title" desc="private.faq.callback.subtitle" (done)="done()" />',
})
export class FaqCallbackViewComponent {
  private readonly activeFlow = inject(ActiveFlow);

  protected done(): void {
    this.activeFlow.sendEvent({ name: FlowEvents.Next });
  }
}
