/*
 * Lays out a transfer as two groups of rows, one for the paying side and one for the receiving
 * side, and offers the bank's PDF of it. The rows are built once from the facade when the
 * component is created, so the transfer must be in its store by then. The PDF is only requested
 * through a function, which looks up the transfer's id when it runs.
 */
import { ChangeDetectionStrategy, Component, inject, viewChild } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import type { Account } from '#api/records/accounts/account';
import { DOCUMENT_FOLDER } from '#shared/files/file-sharing';
import { ReceiptSheetComponent } from '#shared/files/receipt-sheet.component';
import { sharedFile } from '#shared/files/shared-file';
import { amountOf, readAmount } from '#shared/money/money';
import { type DetailRow, DetailRowsComponent } from '#shared/rows/detail-rows.component';
import { accountNumber } from '#shared/wording/account-number';
import { Wording } from '#shared/wording/wording';

import { OrlacInvestmentFacade } from '../orlac-investment.facade';

/** What left the paying account, and what arrived in the cash account. */
@Component({
  selector: 'app-add-money-receipt',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [DetailRowsComponent, ReceiptSheetComponent, TranslatePipe],
  template: `
    <app-receipt-sheet shareTest="share" [rows]="[]" [file]="pdf">
      <section>
        <h3>{{ 'private.orlacInvestment.viewReceiptHub.from' | translate }}</h3>
        <app-detail-rows plain [rows]="debitRows" />
      </section>
      <section>
        <h3>{{ 'private.orlacInvestment.viewReceiptHub.to' | translate }}</h3>
        <app-detail-rows plain [rows]="creditRows" />
      </section>
    </app-receipt-sheet>
  `,
  styles: 'h3 { font-size: var(--text-m); }',
})
export class AddMoneyReceiptComponent {
  private readonly facade = inject(OrlacInvestmentFacade);
  private readonly wording = inject(Wording);
  private readonly sheet = viewChild.required(ReceiptSheetComponent);
  /**
   * Must stand before the fee and both groups of rows, since their initializers read it.
   */
  private readonly transfer = this.facade.capitalTransfer;
  /** The bank sends it as a text, and none when there is none. */
  private readonly fee = amountOf(readAmount(this.transfer?.fee) ?? 0, this.transfer?.amount?.currency);

  /**
   * The debit amount can fall back to what was entered, but the total comes from the transfer
   * alone and is not added up here. A missing fee is listed as 0.
   */
  protected readonly debitRows: DetailRow[] = [
    ...this.accountRows(this.transfer?.account),
    { label: 'private.orlacInvestment.viewReceiptHub.debitAmount', value: this.facade.debitAmount },
    { label: 'private.orlacInvestment.viewReceiptHub.fees', value: this.fee },
    { label: 'private.orlacInvestment.viewReceiptHub.totalAmount', value: this.transfer?.totalAmount, isTotal: true },
  ];
  /**
   * The credit amount is the converted one when the two accounts differ in currency, so it need
   * not match the debit amount above.
   */
  protected readonly creditRows: DetailRow[] = [
    { label: 'private.orlacInvestment.viewReceiptHub.dueDate', value: this.wording.date(this.transfer?.timestamp) },
    ...this.accountRows(this.transfer?.investmentAccount),
    { label: 'private.orlacInvestment.viewReceiptHub.creditAmount', value: this.facade.creditAmount, isTotal: true },
  ];
  protected readonly pdf = sharedFile(() => this.facade.getReceiptPdf(), 'orlac-investment.pdf', {
    folder: DOCUMENT_FOLDER,
  });

  /**
   * The confirmation page calls this through its template reference to the component.
   */
  open(): void {
    this.sheet().open();
  }

  /**
   * Asks for just the two fields it reads, so the paying account and the investment account can
   * share it. Without an account both rows are still there.
   */
  private accountRows(account: Pick<Account, 'balance' | 'number'> | undefined): DetailRow[] {
    return [
      {
        label: 'private.orlacInvestment.viewReceiptHub.currency',
        value: this.wording.unit(account?.balance?.currency),
      },
      { label: 'private.orlacInvestment.viewReceiptHub.accountNumber', value: accountNumber(account?.number) },
    ];
  }
}
