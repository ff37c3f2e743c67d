import { computed, inject, Injectable, type Signal, signal } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { TranslateService } from '@ngx-translate/core';
import { concatMap, EMPTY, last, map, type Observable, of, tap, throwError, timeout } from 'rxjs';

import { Account } from '#api/records/accounts/account';
import { RecentTransfer } from '#api/records/transfers/history';
import { UserPPDetails } from '#api/records/transfers/peer-to-peer';
import { PurposesResponse } from '#api/records/transfers/purposes';
import { Transfer } from '#api/records/transfers/transfer';
import { isRefusal, ToldFailure } from '#core/http/response';
import { FacadeStore } from '#core/records/response-store';
import { type TransactionRecord, type TransactionResult, type TwoPhaseResource } from '#core/records/transaction-call';
import { copyOf } from '#core/records/transaction-state';
import { TransactionalUtil } from '#core/records/transactional-util';
import { isSameAccount } from '#shared/accounts/account-kinds';
import { AccountsFacade } from '#shared/accounts/accounts.facade';
import { dealSeconds } from '#shared/money/quote-timer';
import { CustomerFacade } from '#shared/session/customer-facade';
import { LoginFacade } from '#shared/session/login.facade';

import { OwnTransfersPrivateApi } from './api/own-transfers-private.api';
import { StandingOrdersPrivateApi } from './api/standing-orders-private.api';
import { TransfersPrivateApi } from './api/transfers-private.api';
import { isOtherBeneficiary } from './beneficiary-facts';
import { getOwnTransferBody, getScheduleTransferBody, getTransferBody, standingOrderFamily } from './transfer-bodies';
import { TransferDraft } from './transfer-draft';
import { feesOf, type Quote } from './transfer-fees';
import { TransferQuotesFacade } from './transfer-quotes.facade';

/** A transfer or a standing order of any kind, as the bank has it. */
export type TransferRecord = TransactionRecord &
  Partial<Pick<Transfer, 'beneficiary' | 'feeAmount' | 'journalId' | 'timestamp' | 'totalAmount' | 'valueDate'>>;

/** The bank's name of the segment ends with a blank. */
const PLATINUM = 'platinum ';
/** How long the way back waits for the bank. */
const WITHDRAWAL_PATIENCE_MS = 3000;

/** Where the bank leaves the currency of an account out, it is that of the balance. */
const withCurrency = (account: Account): Account =>
  account.currency?.currency
    ? account
    : new Account({ ...account.json(), currency: { currency: account.balance?.currency } });

class TransfersFacadeState {
  readonly draft = new TransferDraft();
  readonly quote = signal<Quote>({});
  /** The record that was created last, and the resource that has it. */
  readonly created = new FacadeStore<TransferRecord>();
  resource?: TwoPhaseResource<TransferRecord>;
  readonly failure = signal<unknown>(undefined);
  purposesList?: PurposesResponse[];
}

/** Holds the transfer that is being prepared, and creates, confirms or withdraws it. */
@Injectable({ providedIn: 'root' })
export class TransfersFacade extends CustomerFacade<TransfersFacadeState> {
  private readonly accountsFacade = inject(AccountsFacade);
  private readonly ownTransfersApi = inject(OwnTransfersPrivateApi);
  private readonly quotes = inject(TransferQuotesFacade);
  private readonly standingOrdersApi = inject(StandingOrdersPrivateApi);
  private readonly transactions = inject(TransactionalUtil);
  private readonly transfersApi = inject(TransfersPrivateApi);
  private readonly translate = inject(TranslateService);
  private readonly user = toSignal(inject(LoginFacade).userDataResponse.current$);

  /** None while they load, and where the transfer is free. */
  readonly fees = computed(() => feesOf(this.state.quote(), !!this.user()?.segments?.includes(PLATINUM)));

  constructor() {
    super(() => new TransfersFacadeState());
  }

  get draft(): TransferDraft {
    return this.state.draft;
  }
  /** As it was created, then as it was confirmed. */
  get record(): TransferRecord | undefined {
    return this.state.created.value;
  }
  /** Why the last confirmation did not succeed; nothing when the customer gave the code up. */
  get failure(): Signal<unknown> {
    return this.state.failure;
  }
  get isInstant(): boolean {
    return !!this.state.quote().isInstant;
  }

  /** Begins a transfer from this account or, if money can't leave it, from the primary one. */
  startTransfer(account?: Account): void {
    this.reset();
    this.draft.payer.choose(account);
  }

  /** The pages below the flow go on with the account that was used, with its newest balance. */
  endTransfer(): void {
    const used = this.draft.payer.account();
    const account = this.accountsFacade.accountsFound?.find((one) => isSameAccount(one, used));
    if (account) this.accountsFacade.selectedAccount = account;
    this.reset();
  }

  /** Once for each transfer, so that it starts from the balances as they are. */
  loadAccounts(): Observable<readonly Account[]> {
    const { payer } = this.draft;
    const known = payer.accounts();
    return known
      ? of(known)
      : payer.load(this.accountsFacade.getAccounts().pipe(map((accounts) => accounts.map(withCurrency))));
  }

  recentSearch(): Observable<RecentTransfer[]> {
    return this.transfersApi.getRecentSearch();
  }

  loadPurposes(): Observable<PurposesResponse[]> {
    const state = this.state;
    if (state.purposesList?.length) return of(state.purposesList);
    return this.quotes.loadPurposes().pipe(tap((purposes) => (state.purposesList = purposes)));
  }

  /** Forgets the last price at once. Unsubscribe from an earlier load before starting the next. */
  loadFees(): Observable<Quote> {
    const { draft, quote } = this.state;
    const schedule = draft.schedule();
    quote.set({});
    return (schedule ? this.quotes.loadStandingOrderFees(draft, schedule) : this.quotes.loadTransferFees(draft)).pipe(
      tap((part) => quote.update((known) => ({ ...known, ...part }))),
      last(),
    );
  }

  postP2pP2pContactByPhone(phone?: string): Observable<UserPPDetails> {
    return this.transfersApi.postP2pP2pContactByPhone({ body: new UserPPDetails({ phone }) });
  }

  /** Creates the record that the customer then reviews. A one-off transfer between own accounts has none before it is confirmed. */
  initTransfer(): Observable<TransferRecord | undefined> {
    const state = this.state;
    const { created, draft } = state;
    const schedule = draft.schedule();
    created.clear();
    if (!schedule && draft.isOwnTransfer) {
      state.resource = this.ownTransfersApi.transfers;
      return of(undefined);
    }
    state.resource = schedule ? this.standingOrdersApi[standingOrderFamily(draft)] : this.transfersApi.transfers;
    const body = schedule
      ? getScheduleTransferBody(draft, schedule, state.quote())
      : getTransferBody(draft, state.quote());
    return this.transactions
      .create({ ...state.resource, body, priceSeconds: dealSeconds, store: created })
      .pipe(concatMap((record) => this.checkRecipient(record)));
  }

  /** Nobody reviews a transfer to one beneficiary that the bank has created for another. */
  private checkRecipient(record: TransferRecord): Observable<TransferRecord> {
    if (!isOtherBeneficiary(record.beneficiary, this.draft.selectedBeneficiary())) return of(record);
    const failure = new ToldFailure(this.translate.instant('private.transfers.otherBeneficiary'));
    return this.cancelTransfer().pipe(concatMap(() => throwError(() => failure)));
  }

  /** Asks for the second factor and sends the money. After a lost answer, calling it again settles the same record. */
  confirmTransfer(): Observable<TransactionResult<TransferRecord>> {
    const { created: store, draft, failure, resource } = this.state;
    const record = store.value;
    if (!resource) return EMPTY;
    const result$ = record
      ? this.transactions
          .confirm({ ...resource, record, store })
          .pipe(tap({ error: (error: unknown) => void (isRefusal(error) && this.cancelTransfer().subscribe()) }))
      : draft.isOwnTransfer && !draft.schedule()
        ? this.transactions.run({ ...resource, body: getOwnTransferBody(draft), store })
        : EMPTY;
    return result$.pipe(
      tap({
        next: ({ isSuccessMfa, record: confirmed }) => {
          failure.set(undefined);
          // The bank may answer with little more than the state.
          if (record && isSuccessMfa) store.set(copyOf(record, confirmed.json()));
        },
        error: (error: unknown) => failure.set(error),
      }),
    );
  }

  /**
   * Withdraws the record that waits, if there is one. It never fails, and on a slow line it goes on behind the customer's
   * back: a record that nobody confirms is never carried out.
   */
  cancelTransfer(): Observable<boolean> {
    const { created, resource } = this.state;
    const record = created.value;
    if (!resource || !record) return of(false);
    return this.transactions
      .withdraw({ ...resource, record, store: created })
      .pipe(timeout({ first: WITHDRAWAL_PATIENCE_MS, with: () => of(false) }));
  }

  /** So that a review can't confirm what an earlier one has created. */
  forgetRecord(): void {
    this.state.created.clear();
    this.state.resource = undefined;
  }

  getReceipt(): Observable<Blob> {
    return this.state.resource?.receipt(this.record?.id) ?? EMPTY;
  }
}
