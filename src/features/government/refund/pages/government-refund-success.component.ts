/*
 * Tells the user that the claim went through, with the service, the refund id and the days until
 * the money arrives. The result component's action button opens the receipt, which sits beside it
 * in the template as a sheet of its own.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';

import type { DetailRow } from '#shared/rows/detail-rows.component';

import { GovernmentResultComponent } from '../../steps/result.component';
import { GovernmentRefundFacade } from '../government-refund.facade';
import { ViewRefundReceiptComponent } from './view-refund-receipt.component';

/** The claim is accepted; the money follows. */
@Component({
  selector: 'app-government-refund-success',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GovernmentResultComponent, ViewRefundReceiptComponent],
  template: `
    <app-government-result
      heading="private.governmentRefund.refundSuccess.title"
      lead="private.governmentRefund.refundSuccess.subtitle"
      [rows]="rows"
      (action)="receipt.open()"
    />
    <app-view-refund-receipt #receipt />
  `,
})
export class GovernmentRefundSuccessComponent {
  private readonly facade = inject(GovernmentRefundFacade);

  /**
   * Built once from the stored answer, so the page must be created after the claim has returned.
   * Missing values stay undefined here, as these rows do not pass through `withDashes`.
   */
  protected readonly rows: DetailRow[] = [
    { label: 'private.governmentRefund.viewReceipt.service', value: this.facade.selectedService?.name },
    { label: 'private.governmentRefund.viewReceipt.refundId', value: this.facade.refundRequestData?.result?.refundId },
    {
      label: 'private.governmentRefund.viewReceipt.daysToRefund',
      value: this.facade.refundRequestData?.result?.daysToRefund,
    },
  ];
}
