/*
 * Tells the customer that the credit check was declined and offers a button to customer care.
 * Leaving the page sends Cancel to the active flow, which decides where to go.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';

import { ActiveFlow } from '#core/flows/active-flow';
import { FlowEvents } from '#core/flows/flow-events';
import { GenericResultPageComponent } from '#shared/results/generic-result-page.component';

import { CustomerCareButtonComponent } from '../../parts/customer-care-button.component';

/** The credit record stands in the way of the application. */
@Component({
  selector: 'app-simah-check-declined-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [CustomerCareButtonComponent, GenericResultPageComponent],
  template: `
    <app-generic-result-page
      iconType="info"
      title="private.simahCheck.declined.title"
      desc="private.simahCheck.declined.description"
      (done)="done()"
    >
      <ng-template #actionTemplate
        ><app-customer-care-button text="private.simahCheck.buttons.customerCare"
      /></ng-template>
    </app-generic-result-page>
  `,
})
export class SimahCheckDeclinedViewComponent {
  private readonly activeFlow = inject(ActiveFlow);

  protected done(): void {
    // In its declined step PrivateSimahCheckFlow answers Cancel by finishing the flows below as
    // well, whereas in its main step the same event ends that flow alone.
    this.activeFlow.sendEvent({ name: FlowEvents.Cancel });
  }
}
