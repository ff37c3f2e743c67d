/*
 * Shows the initiated payment for a last look and confirms it. The lines and the total come from
 * the facade's answer to the initiation, not from the ticks, so that step must be complete before
 * this page is built. The payer also belongs to the facade, and confirming leads on to the result
 * page.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';

import { pageAction } from '#shared/page/page-action';
import type { PaymentMethodOptions } from '#shared/payments/payment-method.component';
import { ReviewPageComponent } from '#shared/payments/review-page.component';
import { type DetailRow } from '#shared/rows/detail-rows.component';

import { billerName } from '../../billers/biller-name';
import { privateActivateBillPayment } from '../../sadad.flow-names';
import { BillPaymentFacade } from '../bill-payment.facade';

/** The bills as the bank has taken them, and what pays them. */
@Component({
  selector: 'app-invoice-payment-summary',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [ReviewPageComponent],
  template: `
    <app-review-page
      termsText="private.billPayment.billPaymentSummary.termsAndConditions"
      termsLink="private.billPayment.billPaymentSummary.learnMore"
      heading="private.billPayment.billPaymentSummary.title"
      lead="private.billPayment.billPaymentSummary.subtitle"
      nextText="private.billPayment.billPaymentSummary.buttons.confirm"
      totalLabel="private.billPayment.common.total"
      [methodOptions]="methodOptions"
      [payer]="payer"
      [total]="initiated?.amount"
      [lines]="bills"
      (confirm)="confirmInvoicePayment.run()"
    />
  `,
})
export class BillPaymentSummaryComponent {
  private readonly facade = inject(BillPaymentFacade);

  protected readonly methodOptions: PaymentMethodOptions = {
    label: 'private.billPayment.billPaymentSummary.from',
    refusalTitle: 'private.billPayment.changePaymentMethod.title',
    refusalText: 'private.billPayment.changePaymentMethod.subtitle',
    refusalClose: 'private.billPayment.billPaymentDashboard.label.ok',
  };
  /**
   * Handed from the facade to the review page. The confirmation is called without arguments, so
   * the facade has to know the payer by itself.
   */
  protected readonly payer = this.facade.payer;
  /**
   * A plain value read once and not a signal: a payment initiated later would not appear on a page
   * that is already open.
   */
  protected readonly initiated = this.facade.initiated;
  /**
   * Turns each bill into its own group of three rows, so two bills give two groups. Without an
   * initiated payment the list is empty rather than an error.
   */
  protected readonly bills = (this.initiated?.bills ?? []).map(
    ({ amount, billerDescription, nickname, subscription }): DetailRow[] => [
      {
        label: 'private.billPayment.billPaymentSummary.to',
        value: billerName(billerDescription),
        note: nickname,
        isPayee: true,
      },
      { label: 'private.billPayment.billPaymentDashboard.item.subscriber_number', value: subscription },
      { label: 'private.billPayment.billPaymentSummary.amount', value: amount },
    ],
  );
  /**
   * The step named here is the one billPaymentSummaryProcess takes forward.
   */
  protected readonly confirmInvoicePayment = pageAction(() => this.facade.confirmMultiPayment(), {
    flow: privateActivateBillPayment,
    next: 'billPaymentSuccess',
  });
}
