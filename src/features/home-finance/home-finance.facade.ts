/*
 * Keeps the home loan that the customer is working on and makes the calls around it. Selecting a
 * loan starts from fresh state, and the calls for one loan take its id from there. To settle
 * early, getEarlySettlementDetails stores the figures and loads the paying accounts,
 * initEarlySettlements builds its request from both, and getEarlySettlementPDF uses the id of the
 * stored request. A sent payment also makes getCurrentLoan ask the bank again.
 */
import { inject, Injectable } from '@angular/core';
import { forkJoin, map, type Observable, of, tap } from 'rxjs';

import { Account } from '#api/records/accounts/account';
import type { DocumentsForAccountNumberRest } from '#api/records/accounts/statements';
import { Amount } from '#api/records/common/amount';
import {
  type AuthTemplateDocDetailsRest,
  RequestAuthorizationLetterRequest,
} from '#api/records/home-finance/authorisation-letters';
import { ComplaintRequestStatus } from '#api/records/incidents/complaints';
import { type AfterSalesDetails, ApplyEarlySettlementRequest } from '#api/records/personal-finance/early-settlement';
import {
  type LoanAccount,
  type LoanAccountDetail,
  LoanAccountEnums,
  type LoanTransactions,
} from '#api/records/personal-finance/loans';
import { FacadeStore } from '#core/records/response-store';
import type { TransactionResult } from '#core/records/transaction-call';
import { TransactionalUtil } from '#core/records/transactional-util';
import { isSameAccount } from '#shared/accounts/account-kinds';
import { AccountsFacade } from '#shared/accounts/accounts.facade';
import { PayingAccount } from '#shared/accounts/paying-account';
import { amountOf, knownPrice, sumOf } from '#shared/money/money';
import { CustomerFacade } from '#shared/session/customer-facade';

import { AftersalesPrivateApi } from './api/aftersales-private.api';
import { DownloadContractListPrivateApi } from './api/download-contract-list-private.api';
import { LoanPrivateApi } from './api/loan-private.api';

/** A home loan with the figures that follow from it. */
export interface DetailedLoan {
  readonly loan: LoanAccount;
  /**
   * What is already paid plus the balance, in the currency of the balance.
   */
  readonly totalAmount: Amount;
  readonly progressPercentage: number;
  /**
   * True only for a known balance of exactly 0; a loan without a balance doesn't count as paid.
   */
  readonly isFullyPaid: boolean;
}

/** A paper of the bank that can be shared. */
export interface LoanPaper {
  readonly id: string;
  readonly title?: string;
  /** What kind of paper it is, where its title doesn't say: a key. */
  readonly kind?: string;
  /**
   * Fetches when it is called, so listing papers loads no PDF.
   */
  readonly getPdf: () => Observable<Blob>;
}

function detailed(loan: LoanAccount): DetailedLoan {
  // With 250 paid and a balance of 750, the total is 1000 and the progress 100 * 250 / 1000 = 25.
  // A total of 0 gives 100 and avoids the division by zero.
  const total = sumOf([loan.alreadyPaidAmount, loan.balance]);
  return {
    loan,
    totalAmount: amountOf(total, loan.balance?.currency),
    progressPercentage: total ? (100 * sumOf([loan.alreadyPaidAmount])) / total : 100,
    isFullyPaid: loan.balance?.value === 0,
  };
}

/**
 * All that belongs to one selected loan. The facade gets a factory for it, so a field added here
 * starts anew with the others.
 */
class ResidentialFinanceState {
  selected?: DetailedLoan;
  /** Whatever became of it, the loan is read anew from then on. */
  hasSentPayment = false;
  /**
   * Set only after the prices have passed their check; undefined while they load and after a
   * failure.
   */
  earlySettlementDetails?: AfterSalesDetails;
  confirmedLetter?: LoanPaper;
  /**
   * Preselects the first account marked as primary, or none if no account is.
   */
  readonly payer = new PayingAccount({ preset: (offered) => offered.find(({ primary }) => primary) });
  readonly applyEarlySettlementRequestData = new FacadeStore<ApplyEarlySettlementRequest>();
  readonly authRequestedLetterRequestData = new FacadeStore<RequestAuthorizationLetterRequest>();
}

/** The customer's home loans, and the one that they are working on. */
@Injectable({ providedIn: 'root' })
export class ResidentialFinanceFacade extends CustomerFacade<ResidentialFinanceState> {
  private readonly accountsFacade = inject(AccountsFacade);
  private readonly aftersalesApi = inject(AftersalesPrivateApi);
  private readonly contractsApi = inject(DownloadContractListPrivateApi);
  private readonly loanApi = inject(LoanPrivateApi);
  private readonly transactions = inject(TransactionalUtil);

  constructor() {
    super(() => new ResidentialFinanceState());
  }

  get selectedLoanDetails(): DetailedLoan | undefined {
    return this.state.selected;
  }
  get payer(): PayingAccount {
    return this.state.payer;
  }
  get earlySettlementDetails(): AfterSalesDetails | undefined {
    return this.state.earlySettlementDetails;
  }
  get applyEarlySettlementRequestData(): ApplyEarlySettlementRequest | undefined {
    return this.state.applyEarlySettlementRequestData.value ?? undefined;
  }
  /** The letter of this loan that the bank has confirmed. */
  get confirmedLetter(): LoanPaper | undefined {
    return this.state.confirmedLetter;
  }

  private get loanId(): number {
    // A loan must be selected before this is read; the cast only satisfies the compiler.
    return this.state.selected?.loan.id as number;
  }

  /** Nothing of the loan before stays. */
  selectLoan(loan: DetailedLoan): void {
    // The reset has to come first, or it would drop the loan that the next line stores.
    this.reset();
    this.state.selected = loan;
  }

  loadLoanList(): Observable<DetailedLoan[]> {
    // Hidden loans are left out by the query, but the call covers loans of every type, so the home
    // loans are picked here.
    const isHomeLoan = ({ loanType }: LoanAccount) => loanType === LoanAccountEnums.LoanType.RESIDENTIAL_FINANCE;
    return this.loanApi
      .getLoansPrivate({ query: { getHidden: false } })
      .pipe(map((loans) => loans.filter(isHomeLoan).map(detailed)));
  }

  /** The selected loan as the bank has it after a payment; nothing once the bank no longer lists it. */
  getCurrentLoan(): Observable<DetailedLoan | undefined> {
    // The state is taken once, so the callbacks below write to the object that the call began
    // with.
    const { state } = this;
    if (!state.hasSentPayment) return of(state.selected);
    // Each load builds new objects, hence the match by isSameAccount. If the loan is no longer
    // listed, the caller gets undefined while the selection keeps the last known loan, so the page
    // can tell the difference and still has something to show.
    return this.loadLoanList().pipe(
      map((loans) => loans.find(({ loan }) => isSameAccount(loan, state.selected?.loan))),
      tap((current) => (state.selected = current ?? state.selected)),
    );
  }

  getLoanAccountDetails(): Observable<LoanAccountDetail> {
    return this.loanApi.getLoansPrivateById({ params: { id: this.loanId } });
  }

  /**
   * The default is worked out on each call and so follows the current selection.
   */
  getLoanTransactionsById(id = this.loanId): Observable<LoanTransactions[]> {
    return this.loanApi.getTransactionsById({ params: { id } });
  }

  getDocumentsContractList(): Observable<LoanPaper[]> {
    const toPaper = ({ index, documentNameDisplay }: DocumentsForAccountNumberRest): LoanPaper => ({
      id: `doc-${index}`,
      title: documentNameDisplay,
      getPdf: () => this.getDocumentContractPDF(index as number),
    });
    return this.contractsApi.getDocs().pipe(map((documents) => documents.map(toPaper)));
  }

  getDocumentContractPDF(documentIndex: number): Observable<Blob> {
    return this.contractsApi.getDownloadDocumentPdfByDocumentIndex({ params: { documentIndex } });
  }

  getDocumentsByLoanAccount(rfAccountIndex: number): Observable<DocumentsForAccountNumberRest[]> {
    return this.aftersalesApi.getRequestAuthorizationLetterDocumentsRfAccountByRfAccountIndex({
      params: { rfAccountIndex },
    });
  }

  getAuthorizationLetterPDF(id: string): Observable<Blob> {
    return this.aftersalesApi.getRequestAuthorizationLetterPdfAuthLetterById({ params: { id } });
  }

  getAuthorizationLetterTypes(): Observable<AuthTemplateDocDetailsRest[]> {
    return this.aftersalesApi.getRequestAuthorizationLetterAuthLetters();
  }

  /**
   * Runs the request for one type of letter, whose id is sent as letterIndex. The subscriber gets
   * the transaction's result unchanged; the confirmed letter is stored on the side, for the
   * download step to offer.
   */
  requestAuthorizationLetter({ id: letterIndex, narrative }: AuthTemplateDocDetailsRest) {
    const { state } = this;
    const body = new RequestAuthorizationLetterRequest({
      alreadyExecuted: false,
      currentAccount: new Account(), // the letter is free of charge
      letterIndex,
      loanAccount: state.selected?.loan,
    });
    return this.transactions
      .run({ ...this.aftersalesApi.letters, body, store: state.authRequestedLetterRequestData })
      .pipe(
        tap(({ isSuccessMfa, record }) => {
          // Passing the confirmation step doesn't settle the state of the bank's record, so both
          // are checked before a letter is offered.
          if (!isSuccessMfa || record?.state !== 'SUCCESS') return;
          const getPdf = () => this.getAuthorizationLetterPDF(record.id as string);
          const kind = 'private.residentialFinance.requests.authorizationLetter.header';
          // The prefix keeps ids apart: letter type 3 becomes letter-3, while the contract
          // document with index 3 is doc-3.
          state.confirmedLetter = { id: `letter-${letterIndex}`, title: narrative, kind, getPdf };
        }),
      );
  }

  /** What it costs to settle the loan, and the accounts that could pay it. */
  getEarlySettlementDetails(): Observable<AfterSalesDetails> {
    const { state } = this;
    // Cleared first, so that a failed or repeated load leaves no old figures for a payment to use.
    state.earlySettlementDetails = undefined;
    // forkJoin emits once both calls have completed and fails if either does, so no figures are
    // stored unless the accounts have loaded too.
    return forkJoin([
      this.aftersalesApi.getApplyEarlySettlementDetailsRfAccountByRfAccountIndex({
        params: { rfAccountIndex: this.loanId },
      }),
      state.payer.load(this.accountsFacade.getAccounts(false)),
    ]).pipe(
      map(([figures]) => {
        // An unknown price throws here and turns the answer into an error before anything is
        // stored. A total with the value 900 but no display text is refused as well. The markup
        // isn't checked: a quote without it can still be paid.
        knownPrice(figures.earlySettlementAmount);
        knownPrice(figures.totalAmount?.display); // the button that pays shows it as it is written
        return (state.earlySettlementDetails = figures);
      }),
    );
  }

  /**
   * Sends the figures as they were stored, so the customer pays what the quote said. It needs
   * getEarlySettlementDetails to have succeeded and a paying account to be chosen.
   */
  initEarlySettlements(): Observable<TransactionResult<ApplyEarlySettlementRequest>> {
    const { earlySettlementDetails: figures, payer, selected, applyEarlySettlementRequestData: store } = this.state;
    const body = new ApplyEarlySettlementRequest({
      alreadyExecuted: false,
      complaint: new ComplaintRequestStatus(),
      currentAccount: payer.account(),
      earlySettlementAmount: figures?.earlySettlementAmount,
      loanAccount: selected?.loan,
      markupAmount: figures?.markupAmount,
      totalAmount: figures?.totalAmount,
    });
    // Set before the call and not in its result, so that an attempt which fails or gets no answer
    // counts too.
    this.state.hasSentPayment = true;
    return this.transactions.run({ ...this.aftersalesApi.settlements, body, store });
  }

  /** The total less the balance, written without grouping. */
  totalRemainingAmount({ totalAmount, loan }: DetailedLoan): Amount {
    // A total of 1000 and a balance of 600 give 400, displayed as 400.00; a missing value counts
    // as 0.
    const value = (totalAmount.value ?? 0) - (loan.balance?.value ?? 0);
    const { currency, decimals } = totalAmount;
    return new Amount({ currency, decimals, value, display: value.toFixed(2) });
  }

  getEarlySettlementPDF(): Observable<Blob> {
    // The id comes from the request's store, which initEarlySettlements passes to its transaction,
    // so the receipt is for after that.
    return this.aftersalesApi.settlements.receipt(this.applyEarlySettlementRequestData?.id);
  }
}
