/*
 * Confirms a recharge in which no line failed, with the total paid, the account it came from and
 * the receipts. It reads the payment that confirmSadadRecharge stored in the facade, so it has to
 * be opened after that call has answered. Finishing sends an event to the flow.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';

import { ActiveFlow } from '#core/flows/active-flow';
import { paidFromRow } from '#shared/payments/payment-methods';
import { PaymentReceiptsComponent } from '#shared/payments/payment-receipts.component';
import { GenericResultPageComponent } from '#shared/results/generic-result-page.component';

import { privateSadadRecharge } from '../../mobile-recharge.flow-names';
import { SadadRechargeFacade } from '../recharge.facade';
import { rechargeReceipts } from '../recharge-receipts';

/** Every number is topped up. */
@Component({
  selector: 'app-payment-success',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GenericResultPageComponent, PaymentReceiptsComponent],
  template: `
    <app-generic-result-page
      title="private.sadadRecharge.paymentSuccess.title"
      desc="private.sadadRecharge.paymentSuccess.subtitle"
      [rows]="rows"
      actionText="components.receipt.view"
      actionTest="view-receipt"
      (action)="sheet.open()"
      (done)="done()"
    />
    <app-recharge-receipt #sheet [receipts]="receipts.slides" [file]="receipts.pdf" />
  `,
})
export class RechargePaymentSuccessComponent {
  private readonly activeFlow = inject(ActiveFlow);
  /**
   * Read once and possibly undefined, hence the optional access to the total below.
   */
  private readonly payment = inject(SadadRechargeFacade).sadadRechargeRequestData;

  /**
   * Injects its own dependencies, so it must stay in a field initialiser.
   */
  protected readonly receipts = rechargeReceipts();
  /**
   * The total includes VAT and covers all numbers together; the amounts of single numbers are on
   * the receipts.
   */
  protected readonly rows = [
    { label: 'private.sadadRecharge.paymentSuccess.totalAmount', value: this.payment?.totalRechargeAmountWithTotalVat },
    paidFromRow('private.sadadRecharge.common.labels.from', this.payment),
  ];

  protected done(): void {
    this.activeFlow.sendEvent({ name: privateSadadRecharge.events.done });
  }
}
