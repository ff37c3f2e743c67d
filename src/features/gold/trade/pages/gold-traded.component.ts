import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { OwnTransfer } from '#api/records/transfers/transfer';
import { ActiveFlow } from '#core/flows/active-flow';
import { FlowEvents } from '#core/flows/flow-events';
import { QuiButtonModule } from '#kit/display/button/button.component';
import { accountRow } from '#shared/accounts/account-row';
import { DOCUMENT_FOLDER } from '#shared/files/file-sharing';
import { ReceiptSheetComponent } from '#shared/files/receipt-sheet.component';
import { sharedFile } from '#shared/files/shared-file';
import { GenericResultPageComponent } from '#shared/results/generic-result-page.component';
import type { DetailRow } from '#shared/rows/detail-rows.component';
import { Wording } from '#shared/wording/wording';

import { injectTradeRows } from '../trade-rows';
import { TRADE_SIDE } from '../trade-sides';

/** The gold is bought or sold. */
@Component({
  selector: 'app-gold-traded',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GenericResultPageComponent, QuiButtonModule, ReceiptSheetComponent, TranslatePipe],
  template: `
    <app-generic-result-page
      [title]="side.texts.doneTitle"
      [desc]="side.texts.doneSubtitle"
      [rows]="rows"
      (done)="done()"
    >
      <ng-template #actionTemplate>
        <qui-button
          type="full"
          typeStyle="secondary"
          data-test="view-receipt"
          [text]="'private.sellGold.sellGoldReceipt.viewReceipt' | translate"
          (execute)="receipt.open()"
        />
      </ng-template>
    </app-generic-result-page>
    <app-receipt-sheet #receipt shareTest="share" [rows]="receiptRows" [file]="pdf" />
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

  protected readonly rows = this.rowsOf(this.transfer);
  protected readonly receiptRows: DetailRow[] = [
    { ...accountRow('private.sellGold.sellGoldReceipt.from', this.transfer.accountFrom), id: 'from' },
    { ...accountRow('private.sellGold.sellGoldReceipt.to', this.transfer.accountTo), id: 'to' },
    { label: 'private.sellGold.sellGoldReceipt.date', value: this.wording.dateTime(this.transfer.timestamp) },
    { label: 'private.sellGold.sellGoldReceipt.reference', value: this.transfer.journalId },
    ...this.rows,
  ];
  protected readonly pdf = sharedFile(() => this.facade.getReceipt(), this.side.receiptName, {
    folder: DOCUMENT_FOLDER,
  });

  protected done(): void {
    this.activeFlow.sendEvent({ name: FlowEvents.Success });
  }
}
