/*
 * Shares a transaction or a standing order as a PDF, one at a time. Both public methods request
 * the document through their facade and pass the matching response store to share(), which waits
 * for the bytes and gives them to the PDF helper. The isSharing signal is raised for the whole way
 * and blocks further calls.
 */
import { inject, Injectable, signal } from '@angular/core';
import { finalize, switchMap } from 'rxjs';

import type { StandingOrders } from '#api/records/transfers/standing-orders';
import { loaded } from '#core/records/load-into';
import type { SecureResponse } from '#core/records/response-store';
import { PdfHelper } from '#shared/files/pdf-helper';

import { StandingOrdersFacade } from '../../standing-orders.facade';
import { TransactionsFacade } from '../../transactions.facade';

/** Gets a receipt from the bank and hands it to the phone's share sheet. */
@Injectable()
export class ReceiptSharing {
  private readonly standingOrdersFacade = inject(StandingOrdersFacade);
  private readonly transactionsFacade = inject(TransactionsFacade);
  private readonly pdfHelper = inject(PdfHelper);

  readonly isSharing = signal(false);

  shareTransaction(id: number): void {
    // Checked before the request, so a second tap neither asks the bank again nor starts another
    // share.
    if (this.isSharing()) return;
    this.transactionsFacade.getTransactionPdf(id);
    this.share(this.transactionsFacade.transactionPDFResponse, 'transaction-receipt.pdf');
  }

  shareStandingOrder(order: StandingOrders): void {
    if (this.isSharing()) return;
    this.standingOrdersFacade.getStandingOrdersTransactionPdf(order);
    this.share(this.standingOrdersFacade.standingOrderPDFResponse, 'standing-order-receipt.pdf');
  }

  private share(receipt: SecureResponse<Blob>, fileName: string): void {
    this.isSharing.set(true);
    loaded(receipt)
      .pipe(
        switchMap((bytes) => this.pdfHelper.downloadFile(bytes, fileName)),
        finalize(() => this.isSharing.set(false)),
      )
      .subscribe();
  }
}
