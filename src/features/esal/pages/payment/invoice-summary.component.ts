import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { pageAction } from '#shared/page/page-action';
import { ReviewPageComponent } from '#shared/payments/review-page.component';
import { DetailRowsComponent } from '#shared/rows/detail-rows.component';
import { Wording } from '#shared/wording/wording';

import { EsalFacade } from '../../esal.facade';
import { privateActivateEsal } from '../../esal.flow-names';
import { amountToPayOf, wasPaid } from '../../invoices';

const { steps } = privateActivateEsal;

/** The invoices once more, and the button that pays them. */
@Component({
  selector: 'app-esal-payment-summary',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [DetailRowsComponent, ReviewPageComponent, TranslatePipe],
  template: `
    <app-review-page
      termsText="private.esal.invoicePaymentSummary.termsAndConditions"
      termsLink="private.esal.invoicePaymentSummary.learnMore"
      refusalClose="private.esal.common.buttons.ok"
      heading="private.esal.review.title"
      lead="private.esal.review.invoiceSubtitle"
      nextText="private.esal.invoicePaymentSummary.buttons.confirm"
      refusalTitle="private.esal.invoicePaymentSummary.changePaymentMethod"
      refusalText="private.esal.invoicePaymentSummary.changePaymentMethodSubtitle"
      [payer]="payer"
      [total]="total"
      (confirm)="pay.run()"
    >
      @for (rows of invoices; track $index) {
        <h2>{{ 'private.esal.invoicePaymentSummary.invoice' | translate }} {{ $index + 1 }}</h2>
        <app-detail-rows [rows]="rows" />
      }
    </app-review-page>
  `,
  styles: ':host { display: block; block-size: 100%; }',
})
export class InvoicePaymentSummaryComponent {
  private readonly facade = inject(EsalFacade);
  private readonly wording = inject(Wording);

  protected readonly payer = this.facade.payer;
  protected readonly total = this.facade.totalInvoiceAmount();
  protected readonly invoices = this.facade.selectedEsalInvoices().map((invoice) => [
    { label: 'private.esal.invoicePaymentSummary.supplierName', value: invoice.supplierName || '-' },
    { label: 'private.esal.invoicePaymentSummary.invoiceId', value: invoice.invoiceNumber || '-' },
    { label: 'private.esal.invoicePaymentSummary.supplierId', value: invoice.supplierId },
    { label: 'private.esal.invoicePaymentSummary.dueDate', value: this.wording.date(invoice.dueDate) || '-' },
    { label: 'private.esal.invoicePaymentSummary.amount', value: amountToPayOf(invoice) ?? '-' },
    { label: 'private.esal.invoicePaymentSummary.additionalDetails', value: invoice.additionalDetails || '-' },
  ]);
  protected readonly pay = pageAction(() => this.facade.postEsalInvoicePayment(), {
    next: ({ record }) => ({
      name: record.sadadEsalInvoices?.invoicesDetail?.every(wasPaid)
        ? steps.invoicePaymentSuccess
        : steps.invoicePaymentFailed,
    }),
  });
}
