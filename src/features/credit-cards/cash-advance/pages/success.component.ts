/*
 * Tells the customer that the advance is done and offers a receipt and a PDF of it. Both sets of
 * rows are built once, when the page is created, from the request data that the facade holds, so
 * data set later would not show. Closing the page sends `done`, on which the flow leaves.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';

import { DOCUMENT_FOLDER } from '#shared/files/file-sharing';
import { sharedFile } from '#shared/files/shared-file';
import { eventSender } from '#shared/page/event-sender';
import { ResultWithReceiptComponent } from '#shared/results/result-with-receipt.component';

import { privateCashAdvance } from '../../credit-cards.flow-names';
import { advanceRows, chargeRows } from '../advance-rows';
import { CashAdvanceFacade } from '../cash-advance.facade';

@Component({
  selector: 'app-success-cash-advance',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [ResultWithReceiptComponent],
  template: `
    <app-result-with-receipt
      title="private.cashAdvance.success.title"
      desc="private.cashAdvance.success.description"
      receiptHeading="private.cashAdvance.confirmation.title"
      receiptTest="result-action"
      shareTest="receipt-share"
      [rows]="rows"
      [receiptRows]="receiptRows"
      [file]="pdf"
      (done)="send('done')"
    />
  `,
})
export class CashAdvanceSuccessComponent {
  private readonly facade = inject(CashAdvanceFacade);

  protected readonly send = eventSender(privateCashAdvance);
  protected readonly rows = advanceRows(this.facade.cashAdvanceRequestData);
  /**
   * The receipt adds the charges, which the page itself does not list. `rows` must be filled
   * first.
   */
  protected readonly receiptRows = [...this.rows, ...chargeRows(this.facade.cashAdvanceRequestData)];
  protected readonly pdf = sharedFile(() => this.facade.getCashAdvancePDF(), 'cash-advance.pdf', {
    folder: DOCUMENT_FOLDER,
  });
}
