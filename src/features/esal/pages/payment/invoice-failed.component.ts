/*
 * Shows which invoices of a payment went through and which didn't, with receipts and a way to try
 * again. The outcomes and receipts are taken from the facade when the page is created. A retry
 * first replaces the facade's selection and then sends the flow back to a review step, which works
 * on that selection.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';

import { SadadEsalInvoiceDetail } from '#api/records/esal/invoices';
import { ActiveFlow } from '#core/flows/active-flow';
import { PaymentReceiptsComponent } from '#shared/payments/payment-receipts.component';
import { SomePaymentsFailedComponent } from '#shared/payments/some-payments-failed.component';
import { Wording } from '#shared/wording/wording';

import { EsalFacade } from '../../esal.facade';
import { privateActivateEsal } from '../../esal.flow-names';
import { invoiceRow, wasPaid } from '../../invoices';
import { invoiceReceipts } from './invoice-receipts';

const { steps } = privateActivateEsal;

/** Some invoices were not paid. */
@Component({
  selector: 'app-invoice-payment-failed',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [PaymentReceiptsComponent, SomePaymentsFailedComponent],
  template: `
    <app-some-payments-failed
      [outcomes]="outcomes"
      (tryAgainAllItems)="tryAgain($event)"
      (tryAgainSingleItem)="tryAgain([$event])"
      (viewReceipt)="sheet.open()"
      (done)="done()"
    />
    <app-invoice-payment-receipt #sheet [receipts]="receipts.slides" [file]="receipts.pdf" />
  `,
})
export class InvoicePaymentFailedComponent {
  private readonly activeFlow = inject(ActiveFlow);
  private readonly facade = inject(EsalFacade);
  private readonly wording = inject(Wording);

  /**
   * Has to be called in a field initializer, because its default arguments use inject.
   */
  protected readonly receipts = invoiceReceipts();
  /**
   * The shared row comes first in the object, so the fields named here win over any of the same
   * name. The invoice itself travels along as line, beside its display texts.
   */
  protected readonly outcomes = this.facade.paidInvoices.map((line) => ({
    ...invoiceRow(line),
    line,
    dueDate: this.wording.date(line.dueDate),
    hasFailed: !wasPaid(line),
    error: line.response?.error,
  }));

  /**
   * Takes a list in both cases: the template wraps a single invoice in an array.
   */
  protected tryAgain(invoices: SadadEsalInvoiceDetail[]): void {
    this.facade.selectForRetry(invoices);
    // An invoice found by its number goes back to the review of the new payment, and one from the
    // list to the payment summary.
    const isNewEsalInvoicePayment = this.facade.selectedEsalNewPaymentType === 'invoice';
    this.activeFlow.sendEvent({ name: isNewEsalInvoicePayment ? steps.newEsalReview : steps.invoicePaymentSummary });
  }

  protected done(): void {
    this.activeFlow.sendEvent({ name: steps.esalDashboard });
  }
}
