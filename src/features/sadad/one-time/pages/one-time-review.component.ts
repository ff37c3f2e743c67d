/*
 * Shows the payee, the amounts and the payer before a one-time bill is paid, and sends the payment
 * on confirmation. All figures are read from the facade once, while the page is built, so the bill
 * must have been loaded and its amount settled by then. The fee is not delivered as such but
 * worked out from the total. When the payment has run, the flow moves to the result page.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';

import { amountOf, sumOf } from '#shared/money/money';
import { pageAction } from '#shared/page/page-action';
import type { PaymentMethodOptions } from '#shared/payments/payment-method.component';
import { ReviewPageComponent } from '#shared/payments/review-page.component';
import { termsSheet } from '#shared/reference/terms-sheet';
import { type DetailRow } from '#shared/rows/detail-rows.component';

import { nameOfBiller } from '../../billers/biller-name';
import { privateSadadOneTime } from '../../sadad.flow-names';
import { SadadOneTimePaymentFacade } from '../one-time.facade';

/** What will be paid, and from where. */
@Component({
  selector: 'app-sadad-one-time-review',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [ReviewPageComponent],
  template: `
    <app-review-page
      termsText="private.sadadOneTimePayment.reviewPage.termsAndConditions.desc"
      termsLink="private.sadadOneTimePayment.reviewPage.termsAndConditions.learnMore"
      heading="private.sadadOneTimePayment.reviewPage.title"
      lead="private.sadadOneTimePayment.reviewPage.desc"
      [termsSheet]="termsSheet"
      [methodOptions]="methodOptions"
      [payer]="payer"
      [total]="total"
      [lines]="[rows]"
      (confirm)="pay.run()"
    />
  `,
})
export class SadadOneTimeReviewPageComponent {
  private readonly facade = inject(SadadOneTimePaymentFacade);
  /**
   * Read without a check for undefined by the fields below, and declared above them because
   * initialisers run in order.
   */
  private readonly bill = this.facade.billDetails;

  protected readonly termsSheet = termsSheet(
    'private.sadadOneTimePayment.reviewPage.termsAndConditions.learnMore',
    'private.sadadOneTimePayment.reviewPage.termsAndConditions.browser',
  );
  protected readonly methodOptions: PaymentMethodOptions = {
    warnsAtOnce: true,
    refusalTitle: 'private.sadadOneTimePayment.reviewPage.modal.title',
    refusalText: 'private.sadadOneTimePayment.reviewPage.modal.subtitle',
    refusalClose: 'private.billPayment.billPaymentDashboard.label.ok',
  };
  protected readonly payer = this.facade.payer;
  /**
   * What is really charged, and the starting point for the fee.
   */
  protected readonly total = this.facade.paymentAmount;
  /**
   * The total less the bill's own amount. The inner sumOf turns the amount into a number that can
   * be negated: a total of 102.50 and a bill of 100 give 2.50.
   */
  private readonly fee = sumOf([this.total, -sumOf([this.bill.amountBill])]);
  /**
   * Rows that do not apply get null as their value: the due amount for billers other than the
   * Ministry of Justice, and the fee unless it is above zero. With a total of 100 and a bill of
   * 100 the fee is 0, so its value is null.
   */
  protected readonly rows: DetailRow[] = [
    {
      label: 'private.sadadOneTimePayment.reviewPage.details.to',
      value: nameOfBiller(this.facade.draft.biller),
      note: this.bill.subscription,
      isPayee: true,
    },
    {
      label: 'private.sadadOneTimePayment.reviewPage.details.dueAmount',
      value: this.facade.isMinistryOfJustice ? this.bill.totalAmount : null,
    },
    { label: 'private.sadadOneTimePayment.reviewPage.details.amount', value: this.bill.amountBill },
    { label: 'private.sadadOneTimePayment.reviewPage.details.fee', value: this.fee > 0 ? amountOf(this.fee) : null },
  ];
  /**
   * The name under which reviewPageProcess waits for the payment to be done; it then opens the
   * confirmation.
   */
  protected readonly pay = pageAction(() => this.facade.confirmOneTimePayment(), {
    flow: privateSadadOneTime,
    next: 'proceed',
  });
}
