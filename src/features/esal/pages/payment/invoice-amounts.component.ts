/*
 * Shows the selected invoices as rows and lets the customer change the amount of those that allow
 * partial payment. One amount sheet serves all rows: opening it hands over the invoice's details,
 * limits and a callback. The callback writes the new amount to the facade, whose selection these
 * rows are drawn from, so this component keeps no amounts of its own.
 */
import { ChangeDetectionStrategy, Component, inject, input, viewChild } from '@angular/core';
import { TranslateService } from '@ngx-translate/core';

import { SadadEsalInvoiceDetail } from '#api/records/esal/invoices';
import { atLeast, atMost } from '#shared/payments/amount-limits';
import { AmountSheetComponent } from '#shared/payments/amount-sheet.component';
import { PayableRowComponent } from '#shared/payments/payable-row.component';
import { statusText } from '#shared/payments/status-text';
import { Wording } from '#shared/wording/wording';

import { EsalFacade } from '../../esal.facade';
import { amountToPayOf, invoiceRow } from '../../invoices';

/** The invoices to pay. Of those that may be paid in part, the amount can be changed. */
@Component({
  selector: 'app-invoice-edit-amount',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [AmountSheetComponent, PayableRowComponent],
  template: `
    @for (invoice of invoices(); track $index) {
      <app-payable-row
        [testId]="'pay-' + invoice.invoiceNumber"
        [item]="invoiceRow(invoice)"
        [canOpen]="!!invoice.partialPayment"
        [actionText]="invoice.partialPayment ? 'private.esal.yourInvoice.label.edit' : undefined"
        (open)="openEditAmountHub(invoice)"
      />
    }
    <app-amount-sheet
      heading="private.esal.editAmount.title"
      lead="private.esal.editAmount.subtitle"
      label="private.esal.editAmount.amountToPay"
      currency="private.esal.common.currency"
      [cancelText]="cancelText()"
      [doneText]="doneText()"
      [placeholder]="'private.esal.editAmount.amountToPayPlaceholder'"
    />
  `,
})
export class InvoiceEditAmountComponent {
  private readonly facade = inject(EsalFacade);
  private readonly translate = inject(TranslateService);
  private readonly wording = inject(Wording);
  /**
   * A required view child can't be read before the view exists. Here it is read only in answer to
   * a tap on a row.
   */
  private readonly amountSheet = viewChild.required(AmountSheetComponent);

  readonly cancelText = input('common.buttons.cancel');
  readonly doneText = input('common.buttons.done');

  /**
   * The facade's own signal, not a copy, so the rows follow its changes.
   */
  protected readonly invoices = this.facade.selectedEsalInvoices;
  /**
   * A template can reach only members of its component, so the imported function is repeated as a
   * field.
   */
  protected readonly invoiceRow = invoiceRow;

  protected openEditAmountHub(invoice: SadadEsalInvoiceDetail): void {
    const { dueAmount, invoiceStatus, lowerRange } = invoice;
    // Without a status nothing is looked up, and the sheet gets the missing value as it is.
    const status = invoiceStatus && this.translate.instant(statusText(invoiceStatus));
    // The sheet starts from the amount now set to be paid, while its item shows the full amount
    // due. With a lower range of 50 and 200 due, the limits are built from 50 and 200. The hint
    // about the minimum is left out if the lower range has no display text.
    this.amountSheet().open({
      item: { ...invoiceRow(invoice), amount: dueAmount, status },
      amount: amountToPayOf(invoice)?.value,
      limits: [
        atLeast(lowerRange, 'private.esal.editAmount.errorMessage.lessThanMinimumAmount'),
        atMost(dueAmount, 'private.esal.editAmount.errorMessage.exceedsBillAmount'),
      ],
      hint:
        lowerRange?.display &&
        `${this.wording.money(lowerRange)} ${this.translate.instant('private.esal.editAmount.minimum')}`,
      // Binds the change to the invoice whose row was tapped.
      apply: (amount) => this.facade.setAmount(invoice, amount),
    });
  }
}
