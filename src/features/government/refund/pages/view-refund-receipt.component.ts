/*
 * Shows the stored refund claim as rows in a sheet, with its PDF to go with them. The rows join
 * the bank's answer with the service and form data still held by the facade. They are built once
 * at creation, so the claim must have been answered by then; the success page calls `open()`
 * later.
 */
import { ChangeDetectionStrategy, Component, inject, viewChild } from '@angular/core';

import { accountRow } from '#shared/accounts/account-row';
import { ReceiptSheetComponent } from '#shared/files/receipt-sheet.component';
import { sharedFile } from '#shared/files/shared-file';
import { Wording } from '#shared/wording/wording';

import { withDashes } from '../../steps/receipt-rows';
import { GovernmentRefundFacade } from '../government-refund.facade';

/** The receipt of the claim, in a sheet. */
@Component({
  selector: 'app-view-refund-receipt',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [ReceiptSheetComponent],
  template: '<app-receipt-sheet [rows]="rows" [file]="pdf" />',
})
export class ViewRefundReceiptComponent {
  private readonly facade = inject(GovernmentRefundFacade);
  private readonly sheet = viewChild.required(ReceiptSheetComponent);
  /**
   * Has to stay above `rows`, which reads it during its own initialisation.
   */
  private readonly result = this.facade.refundRequestData?.result;

  protected readonly pdf = sharedFile(() => this.facade.getReceipt(), 'government-refund-receipt.pdf');
  /**
   * The injected `Wording` is obtained here because an initialiser is an injection context. A
   * missing date ends as a dash, and so does any other empty value in a row without a `valueKey`.
   */
  protected readonly rows = withDashes([
    { label: 'private.governmentRefund.viewReceipt.refundId', value: this.result?.refundId },
    { label: 'private.governmentRefund.viewReceipt.status', value: this.result?.refundStatusDescription },
    { label: 'private.governmentRefund.viewReceipt.date', value: inject(Wording).date(this.result?.date) || '-' },
    { label: 'private.governmentRefund.viewReceipt.daysToRefund', value: this.result?.daysToRefund },
    { label: 'private.governmentRefund.viewReceipt.biller', value: this.facade.selectedService?.billerName },
    { label: 'private.governmentRefund.viewReceipt.service', value: this.facade.selectedService?.name },
    { label: this.facade.formData?.description ?? '', value: this.facade.enteredId },
    accountRow('private.governmentRefund.viewReceipt.account', this.facade.refundRequestData?.account),
  ]);

  /**
   * Needs a rendered view, since `sheet` is a required view child and throws before that.
   */
  open(): void {
    this.sheet().open();
  }
}
