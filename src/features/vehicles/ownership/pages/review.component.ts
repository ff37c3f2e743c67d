/*
 * Shows the car, its plate, the lease number and the cost of the transfer before the customer goes
 * on. Lease details and fees are loaded separately, and `rows` joins them into one list that is
 * worked out again as either arrives. Going on sends `Confirm` and stores nothing here.
 */
import { ChangeDetectionStrategy, Component, computed, inject } from '@angular/core';

import { ActiveFlow } from '#core/flows/active-flow';
import { FlowEvents } from '#core/flows/flow-events';
import { AutoLeaseManagementFacade } from '#features/leases/lease-management.facade';
import { PageComponent } from '#shared/page/page.component';
import { pageLoad } from '#shared/page/page-load';
import { ReviewFactsComponent } from '#shared/payments/review-facts.component';
import { type DetailRow } from '#shared/rows/detail-rows.component';
import { accountNumber } from '#shared/wording/account-number';

import { OwnershipRequestFacade } from '../ownership-request.facade';
import { transferFeeRows } from './transfer-rows';

/** Which car it is, and what its transfer costs. */
@Component({
  selector: 'app-auto-lease-ownership-transfer-review-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [PageComponent, ReviewFactsComponent],
  template: `
    <app-page
      canCancel
      heading="private.autoLeaseOwnershipTransfer.review.title"
      lead="private.autoLeaseOwnershipTransfer.review.subtitle"
      nextText="common.buttons.next"
      [failedText]="fees.failed() ? 'private.vehicles.feeFailed' : undefined"
      [load]="[details, fees]"
      (next)="goOn()"
    >
      <app-review-facts [rows]="rows()" />
    </app-page>
  `,
})
export class AutoLeaseOwnershipTransferReviewViewComponent {
  private readonly activeFlow = inject(ActiveFlow);
  private readonly facade = inject(OwnershipRequestFacade);
  private readonly management = inject(AutoLeaseManagementFacade);

  protected readonly details = pageLoad(() => this.management.findLeaseAccountDetails());
  /**
   * Kept apart from `details` so that the template can tell a failed fee from failed details and
   * show the fee's own text.
   */
  protected readonly fees = pageLoad(() => this.facade.loadOwnershipFees());
  /**
   * Gives six rows: three about the car and its lease, then fee, VAT and total. The optional
   * chaining lets it run before either load has a value.
   */
  protected readonly rows = computed((): DetailRow[] => {
    const number = this.details.value()?.accountNumber;
    // Only the first vehicle of the lease is shown. The empty object keeps the destructuring from
    // throwing when there is none.
    const { carBrand, carModel, carYear, plateNumber } = this.details.value()?.vehicles?.[0] ?? {};
    // Missing parts of the car's name are left out without a double space: brand "A", no model and
    // year 2020 give "A 2020". The lease number is shown through `accountNumber` but copied as it
    // was loaded.
    return [
      {
        id: 'car',
        label: 'private.autoLeaseOwnershipTransfer.review.car',
        value: [carBrand, carModel, carYear].filter(Boolean).join(' '),
        isPayee: true,
      },
      { id: 'plate', label: 'private.autoLeaseOwnershipTransfer.review.plate', value: plateNumber },
      {
        id: 'lease',
        label: 'private.autoLeaseOwnershipTransfer.review.leaseNumber',
        value: accountNumber(number),
        copy: number,
      },
      ...transferFeeRows(this.fees.value()),
    ];
  });

  protected goOn(): void {
    this.activeFlow.sendEvent({ name: FlowEvents.Confirm });
  }
}
