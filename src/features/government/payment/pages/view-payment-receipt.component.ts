/*
 * Shows a finished payment in a sheet: a headline with biller and amount, then the bill rows and
 * the payment rows, with a PDF to go with them. Everything shown is read from the payment facade
 * once, while the component is being created. It therefore has to be created after the payment
 * response is stored; a parent then calls `open()` to bring up the sheet.
 */
import { ChangeDetectionStrategy, Component, inject, viewChild } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { accountRow } from '#shared/accounts/account-row';
import { ReceiptSheetComponent } from '#shared/files/receipt-sheet.component';
import { sharedFile } from '#shared/files/shared-file';
import { AmountComponent } from '#shared/money/amount.component';
import { statusRow } from '#shared/payments/status-text';
import { InitialsIconComponent } from '#shared/pickers/initials.component';
import { DetailRowsComponent } from '#shared/rows/detail-rows.component';
import { Wording } from '#shared/wording/wording';

import { withDashes } from '../../steps/receipt-rows';
import { GovernmentPaymentFacade } from '../government-payment.facade';

/** The receipt of the payment, in a sheet. */
@Component({
  selector: 'app-view-payment-receipt',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [AmountComponent, DetailRowsComponent, InitialsIconComponent, ReceiptSheetComponent, TranslatePipe],
  template: `
    <app-receipt-sheet [rows]="[]" [file]="pdf">
      <div class="headline">
        <app-initials-icon [fullName]="service?.billerName" />
        <div>
          <app-amount [amount]="payment?.amount" />
          <p>{{ service?.name }}</p>
        </div>
      </div>
      <section>
        <h3>{{ 'private.governmentPayment.viewReceipt.billDetails' | translate }}</h3>
        <app-detail-rows plain [rows]="billRows" />
      </section>
      <section>
        <h3>{{ 'private.governmentPayment.viewReceipt.paymentDetails' | translate }}</h3>
        <app-detail-rows plain [rows]="paymentRows" />
      </section>
    </app-receipt-sheet>
  `,
  styles: `
    .headline {
      display: flex;
      gap: var(--space-3);
      align-items: center;
    }

    app-amount {
      font-size: var(--text-xl);
      font-weight: 500;
    }

    h3 {
      font-size: var(--text-m);
    }
  `,
})
export class ViewPaymentReceiptComponent {
  private readonly facade = inject(GovernmentPaymentFacade);
  /**
   * A required view child throws when it is read before the view exists, so `open()` can be called
   * only after the first rendering.
   */
  private readonly sheet = viewChild.required(ReceiptSheetComponent);

  /**
   * Plain values and not signals: a later change in the facade does not reach this sheet.
   * `payment` and `service` must also stay above the row fields, because initialisers run from top
   * to bottom and the rows read both.
   */
  protected readonly payment = this.facade.createdGovernmentPaymentResponseData;
  protected readonly service = this.facade.selectedService;
  /**
   * The request is wrapped in a function, which leaves it to `sharedFile` when to ask for the PDF.
   */
  protected readonly pdf = sharedFile(() => this.facade.getGovernmentPaymentPDF(), 'government-payment-receipt.pdf');

  /**
   * A payment without `feeData` still gives both rows; the optional chaining yields undefined,
   * which `withDashes` turns into a dash.
   */
  protected readonly billRows = withDashes([
    { label: 'private.governmentPayment.viewReceipt.beneficiaryId', value: this.payment?.feeData?.beneficiaryId },
    { label: 'private.governmentPayment.viewReceipt.biller', value: this.service?.billerName },
  ]);
  /**
   * `inject(Wording)` works here because field initialisers run in an injection context; the same
   * call inside `open()` would throw. The state gets its dash before `statusRow` builds the row,
   * since `withDashes` leaves a row that has a `valueKey` untouched.
   */
  protected readonly paymentRows = withDashes([
    statusRow('private.governmentPayment.viewReceipt.status', this.payment?.state ?? '-'),
    { label: 'private.governmentPayment.viewReceipt.transactionReference', value: this.payment?.fee?.sadadReferenceId },
    {
      label: 'private.governmentPayment.viewReceipt.dateAndTime',
      value: inject(Wording).dateTime(this.payment?.timestamp) || '-',
    },
    { label: 'private.governmentPayment.viewReceipt.amount', value: this.payment?.amount },
    { label: 'private.governmentPayment.viewReceipt.totalAmount', value: this.payment?.amount },
    accountRow('private.governmentPayment.viewReceipt.from', this.payment?.account),
  ]);

  open(): void {
    this.sheet().open();
  }
}
