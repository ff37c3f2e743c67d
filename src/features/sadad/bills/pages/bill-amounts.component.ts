/*
 * Lists the bills chosen for payment and lets the customer change how much of each is paid. The
 * facade holds the bills, their amounts and the total: the sheet hands a new amount to it, and the
 * page shows what it gives back. The next button has the facade initiate the payment and then
 * leads to the summary.
 */
import { ChangeDetectionStrategy, Component, inject, viewChild } from '@angular/core';

import { BillDetail } from '#api/records/sadad/bills';
import { PageComponent } from '#shared/page/page.component';
import { pageAction } from '#shared/page/page-action';
import { atMost } from '#shared/payments/amount-limits';
import { AmountSheetComponent } from '#shared/payments/amount-sheet.component';
import { type Payable } from '#shared/payments/payable';
import { PayableRowComponent } from '#shared/payments/payable-row.component';
import { TotalComponent } from '#shared/payments/total.component';
import { Wording } from '#shared/wording/wording';

import { billRow } from '../../bill-row';
import { privateActivateBillPayment } from '../../sadad.flow-names';
import { BillPaymentFacade } from '../bill-payment.facade';

/** The ticked bills, and how much is paid of each. */
@Component({
  selector: 'app-bill-payment',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [AmountSheetComponent, PageComponent, PayableRowComponent, TotalComponent],
  template: `
    <app-page
      heading="private.billPayment.billPayment.title"
      lead="private.billPayment.billPayment.subtitle"
      nextText="private.billPayment.billPayment.buttons.next"
      (next)="initiate.run()"
    >
      <app-total label="private.billPayment.common.total" [amount]="total()" />
      <div>
        @for (bill of bills(); track $index) {
          <app-payable-row
            canOpen
            actionText="private.billPayment.billPayment.edit"
            [testId]="'pay-' + bill.id"
            [item]="rowOf(bill)"
            (open)="edit(bill)"
          />
        }
      </div>
    </app-page>
    <app-bill-edit-amount
      heading="private.billPayment.editAmount.title"
      lead="private.billPayment.editAmount.subtitle"
      label="private.billPayment.editAmount.amountToPay"
      currency="private.billPayment.common.currency"
      [placeholder]="'private.billPayment.editAmount.placeholder'"
    />
  `,
})
export class BillPaymentComponent {
  private readonly facade = inject(BillPaymentFacade);
  private readonly wording = inject(Wording);
  /**
   * Can be read only once the view exists. That holds for edit, which runs on a click in that
   * view.
   */
  private readonly amountSheet = viewChild.required(AmountSheetComponent);

  protected readonly bills = this.facade.selectedMultipleBills;
  protected readonly total = this.facade.amountToPay;
  /**
   * Initiating has to come before the summary opens, because that page reads the initiated payment
   * from the facade once, while it is being built.
   */
  protected readonly initiate = pageAction(() => this.facade.initiateMultiPayment(), {
    flow: privateActivateBillPayment,
    next: 'billPaymentSummary',
  });

  protected rowOf(bill: BillDetail): Payable {
    return billRow(bill, this.wording);
  }

  /**
   * Opens the sheet with two different amounts. With 200 due and 50 chosen so far, the item shows
   * 200, the input starts at 50, and the limit is the 200 that is due.
   */
  protected edit(bill: BillDetail): void {
    this.amountSheet().open({
      item: { ...this.rowOf(bill), amount: bill.amountBill },
      amount: bill.amount?.value,
      limits: [atMost(bill.amountBill, 'private.billPayment.editAmount.exceededAmountToPay')],
      // The arrow function holds on to the bill that was clicked, so the new amount is stored for
      // that one.
      apply: (amount) => this.facade.setAmount(bill, amount),
    });
  }
}
