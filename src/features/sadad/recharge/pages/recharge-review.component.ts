/*
 * Shows the quoted top-ups with their VAT and the account that pays, then confirms them. The lines
 * come from the bank's quote, or from the selected bills if there is none, and names missing there
 * are looked up in the selection. The amounts are read once at construction, so the quote has to
 * be in the facade before this page opens. The bank's answer to the confirmation decides which
 * result page follows.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';

import { amountOf, sumOf } from '#shared/money/money';
import { pageAction } from '#shared/page/page-action';
import type { PaymentMethodOptions } from '#shared/payments/payment-method.component';
import { ReviewPageComponent } from '#shared/payments/review-page.component';
import { type DetailRow } from '#shared/rows/detail-rows.component';
import { mobileNumber } from '#shared/wording/mobile-number';

import { isFailure } from '../../bill-row';
import { privateSadadRecharge } from '../../mobile-recharge.flow-names';
import { SadadRechargeFacade } from '../recharge.facade';

/** Each top-up with its VAT, and what pays them. */
@Component({
  selector: 'app-review-payment-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [ReviewPageComponent],
  template: `
    <app-review-page
      termsText="private.sadadRecharge.reviewPayment.terms"
      termsLink="private.sadadRecharge.reviewPayment.learnMore"
      withHiddenAccounts
      heading="private.sadadRecharge.reviewPayment.title"
      lead="private.sadadRecharge.reviewPayment.subtitle"
      totalLabel="private.sadadRecharge.common.labels.total"
      [methodOptions]="methodOptions"
      [payer]="payer"
      [total]="total"
      [toCover]="withoutVat"
      [lines]="lines"
      (confirm)="pay.run()"
    />
  `,
})
export class RechargeReviewPaymentViewComponent {
  private readonly facade = inject(SadadRechargeFacade);
  private readonly quote = this.facade.quote;

  protected readonly methodOptions: PaymentMethodOptions = {
    checksOnTap: true,
    refusalTitle: 'private.sadadRecharge.reviewPayment.changePaymentMethod',
    refusalText: 'private.sadadRecharge.reviewPayment.insufficientFunds',
    refusalClose: 'private.sadadRecharge.common.buttons.ok',
  };
  protected readonly payer = this.facade.payer;
  /**
   * Undefined as long as there is no quote.
   */
  protected readonly total = this.quote?.totalRechargeAmountWithTotalVat;
  /**
   * Summed from the selected bills, which postSadadRecharge replaced with the quoted ones, so it
   * belongs to the same top-ups as the total.
   */
  protected readonly withoutVat = this.facade.totalAmount;
  /**
   * The VAT of the whole quote, as the difference of the two totals: 115 with VAT and 100 without
   * give 15. Used where a line brings no VAT of its own.
   */
  private readonly wholeVat = amountOf(sumOf([this.total, -sumOf([this.withoutVat])]));
  protected readonly lines = (this.quote?.bills ?? this.facade.selectedBills).map((line): DetailRow[] => {
    // An empty nickname is treated like a missing one further down: the number then moves up to be
    // the value, and the note stays blank rather than showing it twice.
    const name = line.nickname ?? this.facade.chosenFor(line)?.nickname;
    const number = mobileNumber(line.subscription);
    return [
      {
        label: 'private.sadadRecharge.common.labels.to',
        value: name || number,
        note: name && number,
        isPayee: true,
      },
      { label: 'private.sadadRecharge.common.labels.amount', value: line.amount },
      { label: 'private.sadadRecharge.common.labels.vat', value: line.vatAmount ?? this.wholeVat, id: 'vat' },
    ];
  });
  protected readonly pay = pageAction(() => this.facade.confirmSadadRecharge(), {
    flow: privateSadadRecharge,
    // Chosen from the answer, since a request that went through can still hold refused lines. One
    // failure among three lines is enough for paymentFail, which lists all three.
    next: ({ record }) => ({ name: record.bills?.some(isFailure) ? 'paymentFail' : 'paymentSuccess' }),
  });
}
