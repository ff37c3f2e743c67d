import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiButtonModule } from '#kit/display/button/button.component';
import { DOCUMENT_FOLDER } from '#shared/files/file-sharing';
import { ReceiptSheetComponent } from '#shared/files/receipt-sheet.component';
import { sharedFile } from '#shared/files/shared-file';
import { eventSender } from '#shared/page/event-sender';
import { GenericResultPageComponent } from '#shared/results/generic-result-page.component';

import { advanceRows, chargeRows } from '../advance-rows';
import { CashAdvanceFacade } from '../cash-advance.facade';

@Component({
  selector: 'app-success-cash-advance',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GenericResultPageComponent, QuiButtonModule, ReceiptSheetComponent, TranslatePipe],
  template: `
    <app-generic-result-page
      title="private.cashAdvance.success.title"
      desc="private.cashAdvance.success.description"
      [rows]="rows"
      (done)="send('done')"
    >
      <ng-template #actionTemplate>
        <qui-button
          type="full"
          typeStyle="secondary"
          data-test="result-action"
          [text]="'private.cashAdvance.success.view_details' | translate"
          (execute)="receipt.open()"
        />
      </ng-template>
    </app-generic-result-page>
    <app-receipt-sheet #receipt heading="private.cashAdvance.confirmation.title" [rows]="receiptRows" [file]="pdf" />
  `,
})
export class CashAdvanceSuccessComponent {
  private readonly facade = inject(CashAdvanceFacade);

  protected readonly send = eventSender();
  protected readonly rows = advanceRows(this.facade.cashAdvanceRequestData);
  protected readonly receiptRows = [...this.rows, ...chargeRows(this.facade.cashAdvanceRequestData)];
  protected readonly pdf = sharedFile(() => this.facade.getCashAdvancePDF(), 'cash-advance.pdf', {
    folder: DOCUMENT_FOLDER,
  });
}
