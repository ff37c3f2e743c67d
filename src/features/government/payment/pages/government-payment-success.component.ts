import { ChangeDetectionStrategy, Component, inject } from '@angular/core';

import type { DetailRow } from '#shared/rows/detail-rows.component';

import { GovernmentResultComponent } from '../../steps/result.component';
import { GovernmentPaymentFacade } from '../government-payment.facade';
import { ViewPaymentReceiptComponent } from './view-payment-receipt.component';

/** The fee is paid. */
@Component({
  selector: 'app-government-payment-success',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GovernmentResultComponent, ViewPaymentReceiptComponent],
  template: `
    <app-government-result
      heading="private.governmentPayment.paymentSuccess.title"
      lead="private.governmentPayment.paymentSuccess.subtitle"
      [rows]="rows"
      (action)="receipt.open()"
    />
    <app-view-payment-receipt #receipt />
  `,
})
export class GovernmentPaymentSuccessComponent {
  private readonly facade = inject(GovernmentPaymentFacade);

  protected readonly rows: DetailRow[] = [
    { label: 'private.governmentPayment.newGovernmentPayment.service', value: this.facade.selectedService?.name },
    {
      label: 'private.governmentPayment.review.labels.beneficiaryName',
      value: this.facade.calculateFeeResponseData?.beneficiaryName,
    },
    {
      label: 'private.governmentPayment.review.labels.amount',
      value: this.facade.createdGovernmentPaymentResponseData?.amount,
    },
  ];
}
