/*
 * Shows how the payment ended, on one page for both outcomes. The answer kept in the facade
 * decides once, at construction, between a failure with its reason and a success with a receipt.
 * The receipt is first built from that answer and rebuilt from the stored transaction when it has
 * loaded. Leaving ends the flow, while trying again leads back to the review.
 */
import { ChangeDetectionStrategy, Component, computed, inject } from '@angular/core';

import { BillPayment } from '#api/records/sadad/bills';
import { ActiveFlow } from '#core/flows/active-flow';
import { FlowEvents } from '#core/flows/flow-events';
import { sharedFile } from '#shared/files/shared-file';
import { pageLoad } from '#shared/page/page-load';
import { type PaymentFacts } from '#shared/payments/payment-facts.component';
import { paidFromRow } from '#shared/payments/payment-methods';
import { PaymentReceiptsComponent } from '#shared/payments/payment-receipts.component';
import { GenericResultPageComponent } from '#shared/results/generic-result-page.component';
import { type DetailRow } from '#shared/rows/detail-rows.component';
import { Wording } from '#shared/wording/wording';

import { isFailure } from '../../bill-row';
import { billerName } from '../../billers/biller-name';
import { privateSadadOneTime } from '../../sadad.flow-names';
import { SadadOneTimePaymentFacade } from '../one-time.facade';

/** The bill is paid, or its biller has refused. */
@Component({
  selector: 'app-sadad-one-time-confirmation',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GenericResultPageComponent, PaymentReceiptsComponent],
  template: `
    @if (hasFailed) {
      <app-generic-result-page
        iconType="failure"
        title="private.sadadOneTimePayment.confirmation.failed.title"
        desc="private.sadadOneTimePayment.confirmation.failed.desc"
        [params]="{ reason }"
        actionText="private.sadadOneTimePayment.confirmation.failed.button"
        (action)="tryAgain()"
        (done)="done()"
      />
    } @else {
      <app-generic-result-page
        title="private.sadadOneTimePayment.confirmation.success.title"
        desc="private.sadadOneTimePayment.confirmation.success.desc"
        [rows]="rows"
        actionText="components.receipt.view"
        actionTest="view-receipt"
        (action)="sheet.open()"
        (done)="done()"
      />
      <app-payment-receipts #sheet [receipts]="receipts()" [file]="pdf" />
    }
  `,
})
export class SadadOneTimeConfirmationComponent {
  private readonly activeFlow = inject(ActiveFlow);
  private readonly facade = inject(SadadOneTimePaymentFacade);
  private readonly wording = inject(Wording);
  /**
   * An empty payment takes the place of a missing answer, so the fields below can read it without
   * a check. They are initialised from top to bottom, so this one must stay above them.
   */
  private readonly payment = this.facade.oneTimePaymentResponse ?? new BillPayment();
  /**
   * Used for the receipt alone. It is not handed to a page as its load, so the result is shown
   * without waiting for it.
   */
  private readonly stored = pageLoad(() => this.facade.loadPaymentTransaction());

  /**
   * A plain value, not a signal: the answer is settled before this page opens. Only a bill can be
   * judged by isFailure, so its presence is tested first.
   */
  protected readonly hasFailed = !!this.payment.bill && isFailure(this.payment.bill);
  /**
   * Filled into the translated failure text as a parameter, hence a string even when the bill
   * carries no description.
   */
  protected readonly reason = this.payment.bill?.errorDescription ?? '';
  /**
   * Wrapped in a callback, so that sharedFile decides when the request is made.
   */
  protected readonly pdf = sharedFile(() => this.facade.getOneTimePaymentPDF(), 'sadad-one-time-payment.pdf');
  /**
   * Taken from the answer at hand, so these rows do not change when the stored transaction
   * arrives.
   */
  protected readonly rows: DetailRow[] = [
    {
      label: 'private.sadadOneTimePayment.reviewPage.details.to',
      value: billerName(this.payment.bill?.billerDescription),
      note: this.payment.bill?.subscription,
    },
    { label: 'private.sadadOneTimePayment.confirmation.receipt.paymentDetails.amount', value: this.payment.amount },
    paidFromRow('private.sadadOneTimePayment.confirmation.receipt.paymentDetails.from', this.payment),
  ];
  /**
   * Computed, so that the receipt is built again once the stored record has a value. It is a list
   * of one because the receipts component takes several.
   */
  protected readonly receipts = computed(() => [this.receiptOf(this.stored.value() ?? this.payment)]);

  protected done(): void {
    // The flow ends on this event.
    this.activeFlow.sendEvent({ name: FlowEvents.Success });
  }

  protected tryAgain(): void {
    // paymentConfirmationProcess tests for this step name and goes back to the review.
    this.activeFlow.sendEvent({ name: privateSadadOneTime.steps.reviewPage });
  }

  /**
   * Takes the payment as a parameter because two records can feed it: the first answer and the
   * stored one. Without a bill, its rows are still built, with undefined passed on as their
   * values.
   */
  private receiptOf(payment: BillPayment): PaymentFacts {
    const { amount, bill, timestamp } = payment;
    const billRows = [
      { label: 'private.sadadOneTimePayment.confirmation.receipt.billDetails.subscriberNo', value: bill?.subscription },
      {
        label: 'private.sadadOneTimePayment.confirmation.receipt.billDetails.dueDate',
        value: this.wording.date(bill?.dueDate),
      },
    ];
    // The amount belongs to the payment and the total amount to the bill, so the two rows can
    // differ.
    const paymentRows = [
      {
        label: 'private.sadadOneTimePayment.confirmation.receipt.paymentDetails.timeAndDate',
        value: this.wording.dateTime(timestamp),
      },
      { label: 'private.sadadOneTimePayment.confirmation.receipt.paymentDetails.amount', value: amount },
      {
        label: 'private.sadadOneTimePayment.confirmation.receipt.paymentDetails.totalAmount',
        value: bill?.totalAmount,
      },
      paidFromRow('private.sadadOneTimePayment.confirmation.receipt.paymentDetails.from', payment),
    ];
    return {
      title: billerName(bill?.billerDescription),
      amount,
      sections: [
        { title: 'private.sadadOneTimePayment.confirmation.receipt.billDetails.title', rows: billRows },
        { title: 'private.sadadOneTimePayment.confirmation.receipt.paymentDetails.title', rows: paymentRows },
      ],
    };
  }
}
