/*
 * Shows how the confirmed payment went: a plain success page, or a list of outcomes as soon as one
 * bill has failed. The answer to the confirmation is shown first and gives way to the stored
 * payment, which is loaded by its ID. Rows, outcomes and receipts are all derived from that one
 * payment, so they change together. Both ways onward go through an event to the flow, and another
 * try puts its bills into the facade beforehand.
 */
import { ChangeDetectionStrategy, Component, computed, inject } from '@angular/core';

import { BillDetail } from '#api/records/sadad/bills';
import { ActiveFlow } from '#core/flows/active-flow';
import { sharedFile } from '#shared/files/shared-file';
import { pageLoad } from '#shared/page/page-load';
import { type PaymentFacts } from '#shared/payments/payment-facts.component';
import { paidFromRow } from '#shared/payments/payment-methods';
import { PaymentReceiptsComponent } from '#shared/payments/payment-receipts.component';
import { SomePaymentsFailedComponent } from '#shared/payments/some-payments-failed.component';
import { statusRow } from '#shared/payments/status-text';
import { GenericResultPageComponent } from '#shared/results/generic-result-page.component';
import { Wording } from '#shared/wording/wording';

import { billRow, isFailure } from '../../bill-row';
import { billerName } from '../../billers/biller-name';
import { privateActivateBillPayment } from '../../sadad.flow-names';
import { BillPaymentFacade } from '../bill-payment.facade';

const { steps } = privateActivateBillPayment;

/** Which bills are paid, with their receipts, and another try for those that failed. */
@Component({
  selector: 'app-invoice-payment-success',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GenericResultPageComponent, PaymentReceiptsComponent, SomePaymentsFailedComponent],
  template: `
    @if (hasFailures()) {
      <app-some-payments-failed
        [texts]="failureTexts"
        [outcomes]="outcomes()"
        (tryAgainAllItems)="tryAgain($event)"
        (tryAgainSingleItem)="tryAgain([$event])"
        (viewReceipt)="sheet.open()"
        (done)="done()"
      />
    } @else {
      <app-generic-result-page
        title="private.billPayment.billPaymentSuccess.title"
        desc="private.billPayment.billPaymentSuccess.subtitle"
        [rows]="rows()"
        actionText="components.receipt.view"
        actionTest="view-receipt"
        (action)="sheet.open()"
        (done)="done()"
      />
    }
    <app-bill-payment-receipt #sheet [receipts]="receipts()" [file]="pdf" />
  `,
})
export class BillPaymentSuccessComponent {
  private readonly activeFlow = inject(ActiveFlow);
  private readonly facade = inject(BillPaymentFacade);
  private readonly wording = inject(Wording);
  /**
   * Taken from the facade once, while the page is being built; its ID is what the load below asks
   * for.
   */
  private readonly confirmed = this.facade.multiBillPaymentRequestData;
  /** Should it fail to load, the answer to the confirmation stays on the page. */
  private readonly stored = pageLoad(() => this.facade.getMultiPaymentTransactionDetailsById(this.confirmed?.id));
  /**
   * Begins with the confirmed answer and switches to the stored payment once that has a value, and
   * whatever is computed from it follows.
   */
  private readonly payment = computed(() => this.stored.value() ?? this.confirmed);
  /**
   * Each line goes through the facade's withChoice. The flow clears the choice when this page
   * sends an event, so the lines are meant to be read before that.
   */
  private readonly bills = computed(() => this.payment()?.bills?.map((line) => this.facade.withChoice(line)) ?? []);
  private readonly paidFrom = computed(() => paidFromRow('private.billPayment.receipt.from', this.payment()));

  protected readonly failureTexts = {
    title: 'private.billPayment.somePaymentsFailed.title',
    subtitle: 'private.billPayment.somePaymentsFailed.subtitle',
    completed: 'private.billPayment.somePaymentsFailed.completed',
    failed: 'private.billPayment.somePaymentsFailed.failed',
    failedDescription: 'private.billPayment.somePaymentsFailed.failedDescription',
    tryAgain: 'private.billPayment.somePaymentsFailed.buttons.tryAgain',
  };
  /**
   * One failed bill among many is enough to replace the success page with the list of outcomes.
   */
  protected readonly hasFailures = computed(() => this.bills().some(isFailure));
  /**
   * Lists only bills with a settled outcome. Of three bills, one failed, one with 'SUCCESS' and
   * one that is neither, two appear here, while all three get a receipt.
   */
  protected readonly outcomes = computed(() =>
    this.bills()
      .filter((bill) => isFailure(bill) || bill.executionStatus === 'SUCCESS')
      .map((bill) => ({
        ...billRow(bill, this.wording),
        line: bill,
        hasFailed: isFailure(bill),
        error: bill.errorDescription,
      })),
  );
  protected readonly rows = computed(() => [
    { label: 'private.billPayment.common.total', value: this.payment()?.amount },
    this.paidFrom(),
  ]);
  protected readonly receipts = computed(() => this.bills().map((bill) => this.receiptOf(bill)));
  /**
   * One file goes with the whole set of receipts, not one file for each bill.
   */
  protected readonly pdf = sharedFile(() => this.facade.getMultiPaymentDataPDF(), 'sadad-bill-payments.pdf');

  /**
   * Serves both the button for all failed bills and the one for a single bill, which the template
   * wraps in an array. The bills are selected before the event is sent, because the step it opens
   * reads them from the facade.
   */
  protected tryAgain(bills: BillDetail[]): void {
    this.facade.selectBills(bills);
    this.activeFlow.sendEvent({ name: steps.billPayment });
  }

  /**
   * The flow answers this step name by going forward to the dashboard, whereas Back from this page
   * ends the flow.
   */
  protected done(): void {
    this.activeFlow.sendEvent({ name: steps.billPaymentDashboard });
  }

  /**
   * Combines two sources: the reference number, amount and status belong to the bill, while the
   * time and the paying account belong to the payment and are the same on each receipt. The status
   * has a default so that statusRow gets a text even for a line that has none.
   */
  private receiptOf({
    amount,
    billerDescription,
    dueDate,
    executionStatus = '',
    referenceId,
    subscription,
  }: BillDetail): PaymentFacts {
    const billRows = [
      { label: 'private.billPayment.billPaymentDashboard.item.subscriber_number', value: subscription },
      { label: 'private.billPayment.receipt.dueDate', value: this.wording.date(dueDate) },
    ];
    // Only a missing amount is written as '-' in this row; the amount beside the title is passed
    // on as it is.
    const paymentRows = [
      { label: 'private.billPayment.receipt.referenceNumber', value: referenceId },
      { label: 'private.billPayment.receipt.date', value: this.wording.dateTime(this.payment()?.timestamp) },
      { label: 'private.billPayment.receipt.amount', value: amount ?? '-' },
      statusRow('private.billPayment.receipt.status', executionStatus),
      this.paidFrom(),
    ];
    return {
      title: billerName(billerDescription),
      amount,
      sections: [
        { title: 'private.billPayment.receipt.billerDetails', rows: billRows },
        { title: 'private.billPayment.receipt.paymentDetails', rows: paymentRows },
      ],
    };
  }
}
