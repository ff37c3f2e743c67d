import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { CapitalTransfer } from '#api/records/transfers/capital';
import { ActiveFlow } from '#core/flows/active-flow';
import { FlowEvents } from '#core/flows/flow-events';
import { QuiButtonModule } from '#kit/display/button/button.component';
import { ReceiptSheetComponent } from '#shared/files/receipt-sheet.component';
import { sharedFile } from '#shared/files/shared-file';
import { GenericResultPageComponent } from '#shared/results/generic-result-page.component';
import type { DetailRow } from '#shared/rows/detail-rows.component';
import { accountNumber } from '#shared/wording/account-number';
import { Wording } from '#shared/wording/wording';

import { OrlacInvestmentFacade } from '../orlac-investment.facade';

/** The money has arrived. */
@Component({
  selector: 'app-add-money-confirmation',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GenericResultPageComponent, QuiButtonModule, ReceiptSheetComponent, TranslatePipe],
  template: `
    <app-generic-result-page
      title="private.orlacInvestment.addMoneyConfirmation.title"
      desc="private.orlacInvestment.addMoneyConfirmation.subtitle"
      [params]="params"
      (done)="done()"
    >
      <ng-template #actionTemplate>
        <qui-button
          type="full"
          typeStyle="secondary"
          data-test="view-receipt"
          [text]="'private.orlacInvestment.addMoneyConfirmation.viewReceipt' | translate"
          (execute)="receipt.open()"
        />
      </ng-template>
    </app-generic-result-page>
    <app-receipt-sheet #receipt shareTest="share" [rows]="rows" [file]="pdf" />
  `,
})
export class AddMoneyConfirmationComponent {
  private readonly activeFlow = inject(ActiveFlow);
  private readonly facade = inject(OrlacInvestmentFacade);
  private readonly wording = inject(Wording);
  private readonly transfer = this.facade.capitalTransfer ?? new CapitalTransfer();
  private readonly credited = this.facade.hasConversion
    ? this.transfer.crossCurrencyDeal?.convertedAmount
    : this.transfer.amount;

  protected readonly params = {
    amount: this.credited?.display ?? '',
    currency: this.wording.unit(this.credited?.currency),
  };
  protected readonly rows: DetailRow[] = [
    {
      label: 'private.orlacInvestment.viewReceiptHub.from',
      value: accountNumber(this.transfer.account?.number),
      note: this.transfer.account?.balance?.currency,
    },
    { label: 'private.orlacInvestment.viewReceiptHub.debitAmount', value: this.transfer.amount },
    { label: 'private.orlacInvestment.viewReceiptHub.fees', value: this.transfer.fee || '0' },
    { label: 'private.orlacInvestment.viewReceiptHub.totalAmount', value: this.transfer.totalAmount },
    {
      label: 'private.orlacInvestment.viewReceiptHub.to',
      value: accountNumber(this.transfer.investmentAccount?.number),
      note: this.transfer.investmentAccount?.balance?.currency,
    },
    { label: 'private.orlacInvestment.viewReceiptHub.dueDate', value: this.wording.date(this.transfer.timestamp) },
    { label: 'private.orlacInvestment.viewReceiptHub.creditAmount', value: this.credited, isTotal: true },
  ];
  protected readonly pdf = sharedFile(() => this.facade.getReceiptPdf(), 'orlac-investment.pdf');

  protected done(): void {
    this.activeFlow.sendEvent({ name: FlowEvents.Success });
  }
}
