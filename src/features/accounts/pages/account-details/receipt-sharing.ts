import { inject, Injectable, signal } from '@angular/core';
import { finalize, switchMap } from 'rxjs';

import { loaded } from '#core/records/load-into';
import type { SecureResponse } from '#core/records/response-store';
import { PdfHelper } from '#shared/files/pdf-helper';

import { AccountsFacade } from '#shared/accounts/accounts.facade';

/** Gets a receipt from the bank and hands it to the phone's share sheet. */
@Injectable()
export class ReceiptSharing {
  private readonly accountsFacade = inject(AccountsFacade);
  private readonly pdfHelper = inject(PdfHelper);

  readonly isSharing = signal(false);

  shareTransaction(id: number): void {
    if (this.isSharing()) return;
    this.accountsFacade.getTransactionPdf(id);
    this.share(this.accountsFacade.transactionPDFResponse, 'transaction-receipt.pdf');
  }

  shareStandingOrder(id: number): void {
    if (this.isSharing()) return;
    this.accountsFacade.getStandingOrdersTransactionPdf(id);
    this.share(this.accountsFacade.standingOrderPDFResponse, 'standing-order-receipt.pdf');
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
