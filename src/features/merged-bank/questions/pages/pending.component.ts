import { ChangeDetectionStrategy, Component, inject } from '@angular/core';

import { ActiveFlow } from '#core/flows/active-flow';
import { FlowEvents } from '#core/flows/flow-events';
import { GenericResultPageComponent } from '#shared/results/generic-result-page.component';

/** The bank has everything and reviews it. */
@Component({
  selector: 'app-activate-account-pending-activation-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GenericResultPageComponent],
  template: `<app-generic-result-page
    iconType="pending"
    title="private.activateAccount.pendingActivationView.title"
    desc="private.activateAccount.pendingActivationView.message"
    (done)="done()"
  />`,
})
export class ActivationPendingComponent {
  private readonly activeFlow = inject(ActiveFlow);

  protected done(): void {
    this.activeFlow.sendEvent({ name: FlowEvents.Back });
  }
}
