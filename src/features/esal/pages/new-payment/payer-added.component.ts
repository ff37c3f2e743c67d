import { ChangeDetectionStrategy, Component, inject } from '@angular/core';

import { ActiveFlow } from '#core/flows/active-flow';
import { FlowEvents } from '#core/flows/flow-events';
import { GenericResultPageComponent } from '#shared/results/generic-result-page.component';

/** The payer ID is added. */
@Component({
  selector: 'app-new-esal-payment-success',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GenericResultPageComponent],
  template: `<app-generic-result-page
    title="private.esal.success.title"
    desc="private.esal.success.subtitle"
    (done)="done()"
  />`,
})
export class NewEsalPaymentSuccessComponent {
  private readonly activeFlow = inject(ActiveFlow);

  protected done(): void {
    this.activeFlow.sendEvent({ name: FlowEvents.Success });
  }
}
