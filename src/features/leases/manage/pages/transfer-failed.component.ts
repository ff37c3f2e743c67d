/*
 * Shows the failed transfer with a reference number, and offers a way to customer care and a way
 * out. The contact hub stands beside the result page in the template, whose action button opens it
 * through the template reference. Leaving sends Cancel to the active flow.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';

import { ActiveFlow } from '#core/flows/active-flow';
import { FlowEvents } from '#core/flows/flow-events';
import { ContactCustomerCareHubComponent } from '#shared/contact/contact-customer-care-hub.component';
import { CommonFacade } from '#shared/reference/common.facade';
import { GenericResultPageComponent } from '#shared/results/generic-result-page.component';

/** The transfer of the car has failed. */
@Component({
  selector: 'app-auto-lease-manage-account-confirmation-fail',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [ContactCustomerCareHubComponent, GenericResultPageComponent],
  template: `
    <app-generic-result-page
      iconType="failure"
      title="private.autoLeaseOwnershipTransfer.confirmation.unsuccessful.title"
      desc="private.autoLeaseOwnershipTransfer.confirmation.unsuccessful.description"
      [rows]="[
        {
          label: 'public.somethingWentWrong.view.referenceNumber',
          value: reference()?.enrollmentReference,
        },
      ]"
      actionText="private.autoLeaseOwnershipTransfer.confirmation.unsuccessful.customerCare"
      (action)="customerCare.openHub()"
      (done)="done()"
    />
    <app-contact-customer-care-hub #customerCare />
  `,
})
export class AutoLeaseConfirmationFailView {
  private readonly activeFlow = inject(ActiveFlow);

  /**
   * The signal is undefined until the first reference arrives, hence the optional chaining in the
   * template: the row is there from the start and fills in later. The subscription ends with the
   * component.
   */
  protected readonly reference = toSignal(inject(CommonFacade).referenceResponse.valueNotNull$);

  protected done(): void {
    this.activeFlow.sendEvent({ name: FlowEvents.Cancel });
  }
}
