/*
 * Shows the finished trade with its receipt and offers the receipt as a PDF. The transfer is read
 * from the facade once, when the component is created, so rows and receipt are plain values and do
 * not follow later changes. Leaving the screen sends the success event, on which both the buying
 * and the selling flow end.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';

import { OwnTransfer } from '#api/records/transfers/transfer';
import { ActiveFlow } from '#core/flows/active-flow';
import { FlowEvents } from '#core/flows/flow-events';
import { accountRow } from '#shared/accounts/account-row';
import { DOCUMENT_FOLDER } from '#shared/files/file-sharing';
import { sharedFile } from '#shared/files/shared-file';
import { ResultWithReceiptComponent } from '#shared/results/result-with-receipt.component';
import type { DetailRow } from '#shared/rows/detail-rows.component';
import { Wording } from '#shared/wording/wording';

import { injectTradeRows } from '../trade-rows';
import { TRADE_SIDE } from '../trade-sides';

/** The gold is bought or sold. */
@Component({
  selector: 'app-gold-traded',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [ResultWithReceiptComponent],
  template: `
    <app-result-with-receipt
      [title]="side.texts.doneTitle"
      [desc]="side.texts.doneSubtitle"
      [rows]="rows"
      [receiptRows]="receiptRows"
      [file]="pdf"
      (done)="done()"
    />
  `,
  styles: ':host { display: contents; }',
})
export class GoldTradedComponent {
  protected readonly side = inject(TRADE_SIDE);
  private readonly activeFlow = inject(ActiveFlow);
  private readonly facade = inject(this.side.facade);
  private readonly rowsOf = injectTradeRows();
  private readonly wording = inject(Wording);
  private readonly transfer = this.facade.ownTransfer.value ?? new OwnTransfer();

  /**
   * Has to be initialised before receiptRows, which spreads these rows at its end.
   */
  protected readonly rows = this.rowsOf(this.transfer);
  /**
   * The receipt puts both accounts, the date and the reference before the trade rows. The ids come
   * after the spread, so they win over an id that accountRow may set.
   */
  protected readonly receiptRows: DetailRow[] = [
    { ...accountRow('private.sellGold.sellGoldReceipt.from', this.transfer.accountFrom), id: 'from' },
    { ...accountRow('private.sellGold.sellGoldReceipt.to', this.transfer.accountTo), id: 'to' },
    { label: 'private.sellGold.sellGoldReceipt.date', value: this.wording.dateTime(this.transfer.timestamp) },
    { label: 'private.sellGold.sellGoldReceipt.reference', value: this.transfer.journalId },
    ...this.rows,
  ];
  /**
   * The request sits in a function, so declaring the field does not itself call getReceipt().
   */
  protected readonly pdf = sharedFile(() => this.facade.getReceipt(), this.side.receiptName, {
    folder: DOCUMENT_FOLDER,
  });

  protected done(): void {
    this.activeFlow.sendEvent({ name: FlowEvents.Success });
  }
}
