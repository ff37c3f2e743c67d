/*
 * Lists how each number of a recharge fared and lets the customer try again with one line or
 * several. A retry does not resend the bank's lines: chosenFor finds the bill first chosen for
 * each, and a line without a match is dropped. Posting them makes a new quote and replaces the
 * selection, so if one of three numbers is retried, the review covers that one alone.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';

import { BillDetail } from '#api/records/sadad/bills';
import { ActiveFlow } from '#core/flows/active-flow';
import { pageAction } from '#shared/page/page-action';
import { PaymentReceiptsComponent } from '#shared/payments/payment-receipts.component';
import { SomePaymentsFailedComponent } from '#shared/payments/some-payments-failed.component';
import { mobileNumber } from '#shared/wording/mobile-number';
import { Wording } from '#shared/wording/wording';

import { isFailure } from '../../bill-row';
import { privateSadadRecharge } from '../../mobile-recharge.flow-names';
import { SadadRechargeFacade } from '../recharge.facade';
import { rechargeReceipts } from '../recharge-receipts';

/** Some numbers were not topped up. */
@Component({
  selector: 'app-payment-fail',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [PaymentReceiptsComponent, SomePaymentsFailedComponent],
  template: `
    <app-some-payments-failed
      [outcomes]="outcomes"
      (tryAgainAllItems)="tryAgain.run($event)"
      (tryAgainSingleItem)="tryAgain.run([$event])"
      (viewReceipt)="sheet.open()"
      (done)="done()"
    />
    <app-recharge-receipt #sheet [receipts]="receipts.slides" [file]="receipts.pdf" />
  `,
})
export class PaymentFailComponent {
  private readonly activeFlow = inject(ActiveFlow);
  private readonly facade = inject(SadadRechargeFacade);
  private readonly wording = inject(Wording);

  /**
   * Calls inject through its default parameters, so it has to run in a field initialiser or the
   * constructor.
   */
  protected readonly receipts = rechargeReceipts();
  /**
   * Covers all lines of the payment, not just the failed ones; without a payment the list is
   * empty. The bank's line travels inside its outcome, and a nickname it lacks is taken from the
   * chosen bill.
   */
  protected readonly outcomes = (this.facade.sadadRechargeRequestData?.bills ?? []).map((line) => ({
    line,
    icon: 'mobile',
    title: line.nickname ?? this.facade.chosenFor(line)?.nickname,
    details: [mobileNumber(line.subscription)],
    amount: line.amount,
    date: this.wording.date(line.dueDate),
    hasFailed: isFailure(line),
    error: line.errorDescription,
  }));
  /** With the amounts as they were chosen: those of the lines include VAT. */
  protected readonly tryAgain = pageAction(
    (lines: BillDetail[]) => this.facade.postSadadRecharge(lines.flatMap((line) => this.facade.chosenFor(line) ?? [])),
    { flow: privateSadadRecharge, next: 'reviewPayment' },
  );

  protected done(): void {
    // Only reports that the customer has finished; the flow decides where that leads.
    this.activeFlow.sendEvent({ name: privateSadadRecharge.events.done });
  }
}
