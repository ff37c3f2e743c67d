/*
 * Tells the customer that the application can't go on with the information given, and leads either
 * to the settings flow or, through 'cancel', out of this one.
 */
import { ChangeDetectionStrategy, Component } from '@angular/core';

import { privateSettingsDashboard } from '#features/settings/settings.flow-names';
import { eventSender } from '#shared/page/event-sender';
import { GenericResultPageComponent } from '#shared/results/generic-result-page.component';

@Component({
  selector: 'app-apply-credit-card-information-rejection-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GenericResultPageComponent],
  template: `
    <app-generic-result-page
      iconType="info"
      title="private.applyCreditCard.information.rejection.title"
      desc="private.applyCreditCard.information.rejection.description"
      actionText="private.applyCreditCard.information.rejection.customerCare"
      (action)="send(settings)"
      (done)="send('cancel')"
    />
  `,
})
export class ApplyCreditCardInformationRejectionViewComponent {
  /**
   * The settings flow is passed in here because its name is sent as an event below, beside plain
   * events such as 'cancel'.
   */
  protected readonly send = eventSender(privateSettingsDashboard);
  protected readonly settings = privateSettingsDashboard.flowName;
}
