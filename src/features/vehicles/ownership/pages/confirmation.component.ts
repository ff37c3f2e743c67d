/*
 * Shows the customer that the transfer request went through, with its reference number and a
 * receipt that can be shared as a PDF. Everything on screen comes from the draft's `confirmed`
 * answer, which is read once when the component is created. Done hands over to the main step of
 * the lease account flow.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';

import { ActiveFlow } from '#core/flows/active-flow';
import { privateAutoLeaseManageAccount } from '#features/leases/leases.flow-names';
import { sharedFile } from '#shared/files/shared-file';
import { ResultWithReceiptComponent } from '#shared/results/result-with-receipt.component';
import { type DetailRow } from '#shared/rows/detail-rows.component';

import { OwnershipRequestFacade } from '../ownership-request.facade';
import { transferFeeRows } from './transfer-rows';

/** The bank has the application. */
@Component({
  selector: 'app-auto-lease-ownership-transfer-confirmation-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [ResultWithReceiptComponent],
  template: `
    <app-result-with-receipt
      title="private.autoLeaseOwnershipTransfer.confirmation.successful.title"
      desc="private.autoLeaseOwnershipTransfer.confirmation.successful.description"
      shareTest="receipt-share"
      [rows]="[reference]"
      [receiptRows]="receipt"
      [file]="pdf"
      (done)="onDone()"
    />
  `,
})
export class AutoLeaseOwnershipTransferConfirmationViewComponent {
  private readonly activeFlow = inject(ActiveFlow);
  private readonly facade = inject(OwnershipRequestFacade);
  /**
   * Must stay above `reference` and `receipt`, as class fields are set in order and both read it.
   * Without a confirmed answer the rows are still built, only with undefined values.
   */
  private readonly confirmed = this.facade.draft.confirmed;

  protected readonly reference: DetailRow = {
    id: 'reference',
    label: 'private.vehicles.reference',
    value: this.confirmed?.siebelReference,
    copy: this.confirmed?.siebelReference,
  };
  /**
   * Four rows: the reference that the page itself shows, then fee, VAT and total.
   */
  protected readonly receipt = [this.reference, ...transferFeeRows(this.confirmed?.feesDto)];
  protected readonly pdf = sharedFile(() => this.facade.getPdfTransaction(), 'sharingReceipt.pdf');

  protected onDone(): void {
    this.activeFlow.sendEvent({ name: privateAutoLeaseManageAccount.steps.main });
  }
}
