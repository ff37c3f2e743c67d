/*
 * Confirms the settlement and offers its receipt, on the page and as a PDF. The settlement's data
 * is read from the facade once, at creation. The loan and reference rows serve both the short
 * summary and the receipt, which adds the account and the amounts. The flow moves on only when the
 * customer is done.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';

import { ActiveFlow } from '#core/flows/active-flow';
import { FlowEvents } from '#core/flows/flow-events';
import { DOCUMENT_FOLDER } from '#shared/files/file-sharing';
import { sharedFile } from '#shared/files/shared-file';
import { ResultWithReceiptComponent } from '#shared/results/result-with-receipt.component';
import type { DetailRow } from '#shared/rows/detail-rows.component';

import { ResidentialFinanceFacade } from '../../home-finance.facade';
import { loanRow, settlementRows } from './settlement-rows';

/** The loan is paid off. */
@Component({
  selector: 'app-early-settlement-success',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [ResultWithReceiptComponent],
  template: `
    <app-result-with-receipt
      title="private.residentialFinance.earlySettlement.success.title"
      desc="private.residentialFinance.earlySettlement.success.subtitle"
      receiptHeading="private.residentialFinance.earlySettlement.success.hubTitle"
      [rows]="[loan, reference]"
      [receiptRows]="rows"
      [file]="pdf"
      (done)="done()"
    />
  `,
})
export class EarlySettlementSuccessComponent {
  private readonly activeFlow = inject(ActiveFlow);
  private readonly facade = inject(ResidentialFinanceFacade);
  /**
   * The receipt takes its account from this record and not from the facade's payer, so it names
   * the account recorded with the settlement.
   */
  private readonly settlement = this.facade.applyEarlySettlementRequestData;

  protected readonly loan = loanRow(this.facade.selectedLoanDetails?.loan);
  /**
   * The journal id appears twice: once to be shown and once as the text to copy.
   */
  protected readonly reference: DetailRow = {
    label: 'private.residentialFinance.earlySettlement.details.refNo',
    value: this.settlement?.journalId,
    copy: this.settlement?.journalId,
  };
  /**
   * The spread makes a copy, so the new label shows in the receipt while the summary keeps the
   * loan's own. The receipt has seven rows: the loan, the reference and the five of
   * settlementRows.
   */
  protected readonly rows = [
    { ...this.loan, label: 'private.residentialFinance.earlySettlement.success.hubSubtitle' },
    this.reference,
    ...settlementRows(this.settlement?.currentAccount, this.settlement),
  ];
  /**
   * The request is passed as a function, so creating the page doesn't call the facade for the PDF;
   * sharedFile decides when to.
   */
  protected readonly pdf = sharedFile(() => this.facade.getEarlySettlementPDF(), 'EarlySettlement_Receipt.pdf', {
    folder: DOCUMENT_FOLDER,
  });

  protected done(): void {
    this.activeFlow.sendEvent({ name: FlowEvents.Success });
  }
}
