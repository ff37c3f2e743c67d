/*
 * Shows the selected invoices for a last check and pays them on confirmation. The page serves
 * invoices picked from the list and an invoice found by its number; the wasFound input switches
 * labels and the timing of the payment method warning. The outcome of the payment then decides
 * between the success and the failure step.
 */
import { booleanAttribute, ChangeDetectionStrategy, Component, computed, inject, input } from '@angular/core';

import { pageAction } from '#shared/page/page-action';
import { ReviewPageComponent } from '#shared/payments/review-page.component';
import { type DetailRow } from '#shared/rows/detail-rows.component';
import { Wording } from '#shared/wording/wording';

import { EsalFacade } from '../../esal.facade';
import { privateActivateEsal } from '../../esal.flow-names';
import { amountToPayOf, wasPaid } from '../../invoices';
import { invoiceMethodOptions, reviewTexts } from './invoice-texts';

const { steps } = privateActivateEsal;

/** The invoices once more, and the button that pays them. */
@Component({
  selector: 'app-esal-payment-summary',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [ReviewPageComponent],
  template: `
    <app-review-page
      termsText="private.esal.invoicePaymentSummary.termsAndConditions"
      termsLink="private.esal.invoicePaymentSummary.learnMore"
      heading="private.esal.review.title"
      lead="private.esal.review.invoiceSubtitle"
      nextText="private.esal.invoicePaymentSummary.buttons.confirm"
      totalLabel="private.esal.common.total"
      [methodOptions]="methodOptions()"
      [payer]="payer"
      [total]="total"
      [lines]="invoices()"
      (confirm)="confirmInvoicePayment.run()"
    />
  `,
  styles: ':host { display: block; block-size: 100%; }',
})
export class InvoicePaymentSummaryComponent {
  private readonly facade = inject(EsalFacade);
  private readonly wording = inject(Wording);

  /** The invoice was found by its number, so this is the first page that shows what pays. */
  readonly wasFound = input(false, { transform: booleanAttribute });

  /**
   * Computed, because an input has no bound value yet while the fields are set: a plain read here
   * would always give the default, false.
   */
  protected readonly texts = computed(() => reviewTexts[this.wasFound() ? 'found' : 'listed']);
  /**
   * On the list path the page before this one has already warned about the method, so only a found
   * invoice asks for it here.
   */
  protected readonly methodOptions = computed(() => ({ ...invoiceMethodOptions, warnsAtOnce: this.wasFound() }));
  protected readonly payer = this.facade.payer;
  /**
   * Read once, unlike the invoices below: the amounts aren't edited on this page.
   */
  protected readonly total = this.facade.totalInvoiceAmount();
  /**
   * Six rows for each invoice, in the order shown. A missing number, date or amount becomes a
   * dash, while supplier ID and additional details are passed on as they are.
   */
  protected readonly invoices = computed(() =>
    this.facade.selectedEsalInvoices().map((invoice): DetailRow[] => [
      { label: this.texts().supplierName, value: invoice.supplierName, isPayee: true },
      { label: this.texts().invoiceId, value: invoice.invoiceNumber || '-' },
      { label: this.texts().supplierId, value: invoice.supplierId },
      { label: this.texts().dueDate, value: this.wording.date(invoice.dueDate) || '-' },
      { label: 'private.esal.invoicePaymentSummary.amount', value: amountToPayOf(invoice) ?? '-' },
      { label: this.texts().additionalDetails, value: invoice.additionalDetails },
    ]),
  );
  protected readonly confirmInvoicePayment = pageAction(() => this.facade.postEsalInvoicePayment(), {
    flow: privateActivateEsal,
    // One unpaid invoice is enough for the failure step: if two of three are paid, the customer
    // still lands there and sees the outcome of each.
    next: ({ record }) => ({
      name: record.sadadEsalInvoices?.invoicesDetail?.some((invoice) => !wasPaid(invoice))
        ? steps.invoicePaymentFailed
        : steps.invoicePaymentSuccess,
    }),
  });
}
