/*
 * Tells the customer that the credit check ended the application, and offers customer care or a
 * way out. Both choices only send an event; the page itself does not navigate.
 */
import { ChangeDetectionStrategy, Component } from '@angular/core';

import { privateSettingsDashboard } from '#features/settings/settings.flow-names';
import { eventSender } from '#shared/page/event-sender';
import { GenericResultPageComponent } from '#shared/results/generic-result-page.component';

/** The credit record stands in the way of the application. */
@Component({
  selector: 'app-simah-check-declined-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GenericResultPageComponent],
  template: `
    <app-generic-result-page
      iconType="info"
      title="private.simahCheck.declined.title"
      desc="private.simahCheck.declined.description"
      actionText="private.simahCheck.buttons.customerCare"
      actionTest="customer-care"
      (action)="send(customerCare)"
      (done)="send('cancel')"
    />
  `,
})
export class SimahCheckDeclinedViewComponent {
  protected readonly send = eventSender(privateSettingsDashboard);
  /**
   * A field because the template cannot reach imported constants. The flow's name serves as the
   * event name.
   */
  protected readonly customerCare = privateSettingsDashboard.flowName;
}
