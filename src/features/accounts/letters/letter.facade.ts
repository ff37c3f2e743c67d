import { inject } from '@angular/core';
import { type Observable, switchMap } from 'rxjs';

import type { Account } from '#api/records/accounts/account';
import { EStatementStamp } from '#api/records/accounts/statements';
import { resetOnLogout } from '#shared/session/session-end';
import { askInto } from '#core/records/load-into';
import { Loader } from '#core/records/loader';
import { FacadeStore } from '#core/records/response-store';
import type { ShareResult } from '#shared/files/file-sharing';
import { PdfHelper } from '#shared/files/pdf-helper';

import { AccountsPrivateApi } from '#shared/accounts/api/accounts-private.api';
import { EStatementStampPrivateApi } from './api/e-statement-stamp-private.api';

class LetterState {
  selectedAccountId?: number;
  readonly eStatementStampResponse = new FacadeStore<EStatementStamp>();
  readonly receiptPDFResponse = new FacadeStore<Blob>();
  readonly loader = new Loader();
}

/** Orders a letter about an account. Each letter has a facade of its own, which says what it is. */
export abstract class LetterFacade {
  private readonly accountsApi = inject(AccountsPrivateApi);
  private readonly pdfHelper = inject(PdfHelper);
  private readonly stampApi = inject(EStatementStampPrivateApi);
  private state = new LetterState();

  abstract readonly typeLetter: string;
  abstract readonly fileName: string;
  /** The keys of its texts go by this name. */
  abstract readonly name: string;

  constructor() {
    resetOnLogout(() => this.reset());
  }

  get eStatementStampResponse() {
    return this.state.eStatementStampResponse.toSecureResponse();
  }
  get receiptPDFResponse() {
    return this.state.receiptPDFResponse.toSecureResponse();
  }
  /** The `id` of the account that the letter is about. */
  get selectedAccountId(): number | undefined {
    return this.state.selectedAccountId;
  }
  set selectedAccountId(id: number | undefined) {
    this.state.selectedAccountId = id;
  }

  reset(): void {
    this.state = new LetterState();
  }

  getAccounts$(): Observable<Account[]> {
    return this.accountsApi.getAccountsPrivate({ query: { getHidden: false } });
  }

  postInitiateTransactionIbanOrBalanceLetter(accountIndex?: number, typeLetter?: string): Observable<EStatementStamp> {
    const { eStatementStampResponse, loader } = this.state;
    const body = new EStatementStamp({ accountIndex, typeLetter });
    return askInto(eStatementStampResponse, this.stampApi.postEStatementStampPrivate({ body }), loader);
  }

  getReceiptPDF(transactionId?: string): Observable<Blob> {
    const { receiptPDFResponse, loader } = this.state;
    const params = { transactionId: transactionId as string };
    return askInto(receiptPDFResponse, this.stampApi.getDownloadPDFByTransactionId({ params }), loader);
  }

  /** Orders a new letter and hands its file to the phone's share sheet. */
  download(): Observable<ShareResult> {
    return this.postInitiateTransactionIbanOrBalanceLetter(this.selectedAccountId, this.typeLetter).pipe(
      switchMap(({ id }) => this.getReceiptPDF(id)),
      switchMap((letter) => this.pdfHelper.downloadFile(letter, this.fileName)),
    );
  }
}
