import { ActiveFlow } from '#core/flows/active-flow';
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { paidFromRow } from '#shared/payments/payment-methods';
import { PaymentDoneComponent } from '#shared/payments/payment-done.component';
import { PaymentReceiptsComponent } from '#shared/payments/payment-receipts.component';
import { privateSadadRecharge } from '../../mobile-recharge.flow-names';
import { rechargeReceipts } from '../recharge-receipts';
import { SadadRechargeFacade } from '../recharge.facade';

/** Every number is topped up. */
@Component({
  selector: 'app-payment-success',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [PaymentDoneComponent, PaymentReceiptsComponent],
  template: `
    <app-payment-done
      heading="private.sadadRecharge.paymentSuccess.title"
      lead="private.sadadRecharge.paymentSuccess.subtitle"
      [rows]="rows"
      (viewReceipt)="sheet.open()"
      (done)="done()"
    />
    <app-payment-receipts #sheet [receipts]="receipts.slides" [file]="receipts.pdf" />
  `,
})
export class RechargePaymentSuccessComponent {
  private readonly activeFlow = inject(ActiveFlow);
  private readonly payment = inject(SadadRechargeFacade).payment;

  protected readonly receipts = rechargeReceipts();
  protected readonly rows = [
    { label: 'private.sadadRecharge.paymentSuccess.totalAmount', value: this.payment?.totalRechargeAmountWithTotalVat },
    paidFromRow('private.sadadRecharge.common.labels.from', this.payment),
  ];

  protected done(): void {
    this.activeFlow.sendEvent({ name: privateSadadRecharge.events.done });
  }
}
