/*
 * Shows the failure page with the message that came with the error step, and offers a retry or a
 * call to customer care. The call opens a hub on the same page through a template reference. Both
 * ways out send Cancel, which the flow turns into a return to the form.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';

import { ActiveFlow } from '#core/flows/active-flow';
import { FlowEvents } from '#core/flows/flow-events';
import { ContactCustomerCareHubComponent } from '#shared/contact/contact-customer-care-hub.component';
import { GenericResultPageComponent } from '#shared/results/generic-result-page.component';

/** Why the bank has refused the new password, and who can help. */
@Component({
  selector: 'app-security-and-privacy-rejection-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [ContactCustomerCareHubComponent, GenericResultPageComponent],
  template: `
    <app-generic-result-page
      iconType="failure"
      title="private.security_and_privacy.rejection.title"
      desc="private.security_and_privacy.rejection.message"
      [params]="{ message }"
      cancelText="common.retry"
      actionHelps="false"
      actionText="private.security_and_privacy.hub.callCustomerCare"
      (action)="care.openHub()"
      (done)="backToForm()"
    />
    <app-contact-customer-care-hub
      #care
      heading="private.security_and_privacy.hub.callCustomerCare"
      callText="private.security_and_privacy.hub.call"
      (leave)="backToForm()"
    />
  `,
})
export class SecurityAndPrivacyRejectionViewComponent {
  private readonly activeFlow = inject(ActiveFlow);

  /**
   * Read once, when the page is created. Without a message the text gets an empty string instead
   * of undefined.
   */
  protected readonly message = this.activeFlow.getData<string>('message') ?? '';

  /**
   * It has to be Cancel: the error step ignores Confirm, and the customer would stay on this page.
   */
  protected backToForm(): void {
    this.activeFlow.sendEvent({ name: FlowEvents.Cancel });
  }
}
