import { ChangeDetectionStrategy, Component, inject } from '@angular/core';

import { ActiveFlow } from '#core/flows/active-flow';
import { FlowEvents } from '#core/flows/flow-events';
import { GenericResultPageComponent } from '#shared/results/generic-result-page.component';

/** Tells that the bank was asked to call a transfer back. */
@Component({
  selector: 'app-cancellation-request-submitted',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GenericResultPageComponent],
  template: `
    <app-generic-result-page
      title="private.accounts.cancellation_request_submitted.title"
      desc="private.accounts.cancellation_request_submitted.desc"
      (done)="done()"
    />
  `,
})
export class CancellationRequestSubmittedComponent {
  private readonly activeFlow = inject(ActiveFlow);

  protected done(): void {
    this.activeFlow.sendEvent({ name: FlowEvents.Back });
  }
}
