import { ChangeDetectionStrategy, Component, inject } from '@angular/core';

import { ActiveFlow } from '#core/flows/active-flow';
import { FlowEvents } from '#core/flows/flow-events';
import { GenericResultPageComponent } from '#shared/results/generic-result-page.component';

/** Tells that a standing order was deleted. */
@Component({
  selector: 'app-delete-standing-order-confirmation',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GenericResultPageComponent],
  template: `
    <app-generic-result-page
      title="private.accounts.stading_orders_delete_confirmation.title"
      desc="private.accounts.stading_orders_delete_confirmation.desc"
      (done)="done()"
    />
  `,
})
export class DeleteStandingOrderConfirmationComponent {
  private readonly activeFlow = inject(ActiveFlow);

  protected done(): void {
    this.activeFlow.sendEvent({ name: FlowEvents.Back });
  }
}
