/*
 * Confirms that the payment went through, with its total, the paying account and a way to open the
 * receipts. Everything is read once from the facade's data of that payment, so the data has to be
 * in place before the page is created. Leaving leads to the dashboard.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';

import { ActiveFlow } from '#core/flows/active-flow';
import { paidFromRow } from '#shared/payments/payment-methods';
import { PaymentReceiptsComponent } from '#shared/payments/payment-receipts.component';
import { GenericResultPageComponent } from '#shared/results/generic-result-page.component';

import { EsalFacade } from '../../esal.facade';
import { privateActivateEsal } from '../../esal.flow-names';
import { invoiceReceipts } from './invoice-receipts';

/** Every invoice is paid. */
@Component({
  selector: 'app-invoice-payment-success',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GenericResultPageComponent, PaymentReceiptsComponent],
  template: `
    <app-generic-result-page
      title="private.esal.invoicePaymentSuccess.title"
      desc="private.esal.invoicePaymentSuccess.subtitle"
      [rows]="rows"
      actionText="components.receipt.view"
      actionTest="view-receipt"
      (action)="sheet.open()"
      (done)="done()"
    />
    <app-invoice-payment-receipt #sheet [receipts]="receipts.slides" [file]="receipts.pdf" />
  `,
})
export class InvoicePaymentSuccessComponent {
  private readonly activeFlow = inject(ActiveFlow);
  /**
   * Declared above the rows, which read it while the fields are being set.
   */
  private readonly payment = inject(EsalFacade).esalInvoicePaymentsRequestData;

  protected readonly receipts = invoiceReceipts();
  /**
   * The total is the one recorded with the payment, not a sum made here. Without payment data the
   * value is undefined.
   */
  protected readonly rows = [
    { label: 'private.esal.common.total', value: this.payment?.sadadEsalInvoices?.totalAmount },
    paidFromRow('private.esal.viewReceipt.from', this.payment),
  ];

  protected done(): void {
    this.activeFlow.sendEvent({ name: privateActivateEsal.steps.esalDashboard });
  }
}
