import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { ActiveFlow } from '#core/flows/active-flow';
import { FlowEvents } from '#core/flows/flow-events';
import { QuiButtonModule } from '#kit/display/button/button.component';
import { DOCUMENT_FOLDER } from '#shared/files/file-sharing';
import { ReceiptSheetComponent } from '#shared/files/receipt-sheet.component';
import { sharedFile } from '#shared/files/shared-file';
import { GenericResultPageComponent } from '#shared/results/generic-result-page.component';
import type { DetailRow } from '#shared/rows/detail-rows.component';

import { ResidentialFinanceFacade } from '../../home-finance.facade';
import { loanRow, settlementRows } from './settlement-rows';

/** The loan is paid off. */
@Component({
  selector: 'app-early-settlement-success',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GenericResultPageComponent, QuiButtonModule, ReceiptSheetComponent, TranslatePipe],
  template: `
    <app-generic-result-page
      title="private.residentialFinance.earlySettlement.success.title"
      desc="private.residentialFinance.earlySettlement.success.subtitle"
      [rows]="[loan, reference]"
      (done)="done()"
    >
      <ng-template #actionTemplate>
        <qui-button
          type="full"
          typeStyle="secondary"
          data-test="view-receipt"
          [text]="'private.residentialFinance.earlySettlement.success.viewReceipt' | translate"
          (execute)="receipt.open()"
        />
      </ng-template>
    </app-generic-result-page>
    <app-receipt-sheet
      #receipt
      heading="private.residentialFinance.earlySettlement.success.hubTitle"
      shareTest="share"
      [rows]="rows"
      [file]="pdf"
    />
  `,
})
export class EarlySettlementSuccessComponent {
  private readonly activeFlow = inject(ActiveFlow);
  private readonly facade = inject(ResidentialFinanceFacade);
  private readonly settlement = this.facade.applyEarlySettlementRequestData;

  protected readonly loan = loanRow(this.facade.selectedLoanDetails?.loan);
  protected readonly reference: DetailRow = {
    label: 'private.residentialFinance.earlySettlement.details.refNo',
    value: this.settlement?.journalId,
    copy: this.settlement?.journalId,
  };
  protected readonly rows = [
    { ...this.loan, label: 'private.residentialFinance.earlySettlement.success.hubSubtitle' },
    this.reference,
    ...settlementRows(this.settlement?.currentAccount, this.settlement),
  ];
  protected readonly pdf = sharedFile(() => this.facade.getEarlySettlementPDF(), 'EarlySettlement_Receipt.pdf', {
    folder: DOCUMENT_FOLDER,
  });

  protected done(): void {
    this.activeFlow.sendEvent({ name: FlowEvents.Success });
  }
}
