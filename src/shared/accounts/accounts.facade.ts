import { computed, inject, Injectable } from '@angular/core';
import { filter, firstValueFrom, map, type Observable, ReplaySubject, Subscription, tap } from 'rxjs';

import { Account, AccountEnums } from '#api/records/accounts/account';
import { type AccountDetail, AccountNicknameUpdate, BalanceVisibility } from '#api/records/accounts/account-details';
import type { QueryMap } from '#core/http/request';
import type { Response } from '#core/http/response';
import { askInto, loadInto } from '#core/records/load-into';
import { TransactionDesk } from '#core/records/transaction-desk';

import { gotNoResponse, isForErrorHandler } from '../page/failures';
import { CustomerFacade } from '../session/customer-facade';
import { isGold, isSameAccount } from './account-kinds';
import { AccountsState } from './accounts.state';
import { AccountsAllPrivateApi } from './api/accounts-all-private.api';
import { AccountsPrivateApi } from './api/accounts-private.api';
import { BeneficiariesPrivateApi } from './api/beneficiaries-private.api';
import { TundraAccountsPrivateApi } from './api/tundra-accounts-private.api';

/** The customer's accounts, and the one that the customer works with. */
@Injectable({ providedIn: 'root' })
export class AccountsFacade extends CustomerFacade<AccountsState> {
  private readonly accountsApi = inject(AccountsPrivateApi);
  private readonly accountsAllApi = inject(AccountsAllPrivateApi);
  private readonly beneficiariesApi = inject(BeneficiariesPrivateApi);
  private readonly tundraAccountsApi = inject(TundraAccountsPrivateApi);

  /** Whether the accounts on show were asked for before the last transaction, which may have changed their balances. */
  readonly areOutdated = computed(() => this.state.shownConfirmations() < this.state.confirmations());

  constructor() {
    super(() => new AccountsState());
    inject(TransactionDesk).confirmed$.subscribe(() => this.state.confirmations.update((count) => count + 1));
  }

  get accountsAll() {
    return this.state.accountsAll.toSecureResponse();
  }
  get accounts() {
    return this.state.accounts.toSecureResponse();
  }
  get beneficiaries() {
    return this.state.beneficiaries.toSecureResponse();
  }
  get tundraAccounts() {
    return this.state.tundraAccountsResponse.toSecureResponse();
  }
  get updateVisibilityResponse() {
    return this.state.updateVisibilityResponse.toSecureResponse();
  }
  get loader(): Observable<boolean> {
    return this.state.loader.isLoading$;
  }

  /** The list that account pickers and the dashboard show. */
  getAccountsFound() {
    return this.state.accountsFound.toSecureResponse();
  }
  getAccountsFound$(): Observable<Account[]> {
    return this.state.accountsFound.value$;
  }
  get accountsFound(): Account[] | undefined {
    return this.state.accountsFound.value;
  }
  /** The accounts that money can leave: those of the merged bank only once they were activated. */
  get activeAccounts$(): Observable<Account[]> {
    const isActive = ({ status }: Account) => status !== AccountEnums.Status.TUNDRA_INACTIVE;
    return this.state.accounts.valueNotNull$.pipe(map((accounts) => accounts.filter(isActive)));
  }

  /** The account that the customer works with. Every service of an account acts on it. */
  get selectedAccount(): Account | undefined {
    return this.state.selectedAccount.value;
  }
  set selectedAccount(account: Account) {
    this.state.selectedAccount.set(account);
  }
  /** The same for views, through `toSignal`. */
  get selectedAccount$(): Observable<Account | undefined> {
    return this.state.selectedAccount.current$;
  }

  /** Loads all accounts and selects the primary one. */
  getAccountsAll(getHidden?: boolean): void {
    this.askForAll(getHidden).subscribe();
  }

  private askForAll(getHidden?: boolean): Observable<Account[]> {
    const state = this.state;
    const confirmations = state.confirmations();
    state.keepsSelected = false;
    const answer$ = this.accountsAllApi.getAccountsAllPrivate({ query: hiddenQuery(getHidden) });
    return askInto(state.accountsAll, answer$, state.loader).pipe(
      tap((accounts) => {
        // Subscribers of `accountsAll` may select an account themselves; the primary one wins.
        const selected = keptAccount(state, accounts) ?? accounts.find((account) => account.primary);
        if (selected) state.selectedAccount.set(selected);
        else state.selectedAccount.clear();
        showAccounts(state, accounts, confirmations);
      }),
    );
  }

  /**
   * The selected account, once the list has come: a link may open a service right after the login. There is none when
   * the list fails or has no primary account, and then the service must not start.
   */
  async whenSelected(): Promise<Account | undefined> {
    const { loader, selectedAccount } = this.state;
    this.leaveGold();
    if (!selectedAccount.value && !loader.isLoading$.value) this.getAccountsAll();
    // A newer request may take the place of the one that is awaited.
    while (!selectedAccount.value && loader.isLoading$.value) {
      await firstValueFrom(loader.isLoading$.pipe(filter((isLoading) => !isLoading)));
    }
    return this.selectedAccount;
  }

  /** Gold has no cheques or statements. A link that comes while its account is open means the primary one. */
  leaveGold(): void {
    const { selectedAccount } = this;
    const primary = this.accountsFound?.find((account) => account.primary);
    if (selectedAccount && primary && isGold(selectedAccount)) this.selectedAccount = primary;
  }

  /** The customer goes on with the selected account: a list that is still on its way selects no other one. */
  keepSelected(): void {
    this.state.keepsSelected = true;
  }

  /** Requests the accounts at once. Subscribers get that response; subscribing sends no further request. */
  getAccounts(getHidden?: boolean): Observable<Account[]> {
    const state = this.state;
    const { accountsFound } = state;
    const known = accountsFound.value;
    const confirmations = state.confirmations();
    const question = (accountsFound.question = new Subscription());
    const answer = new ReplaySubject<Account[]>(1);
    accountsFound.clearError();
    const running = this.accountsApi.getAccountsPrivate({ query: hiddenQuery(getHidden) }).subscribe({
      next: (accounts) => {
        // Of two requests the newer one wins, whichever response arrives last.
        if (accountsFound.question === question) showAccounts(state, accounts, confirmations);
        answer.next(accounts);
      },
      error: (error) => {
        // The full list may have brought newer accounts meanwhile: then nothing is missing.
        if (accountsFound.value === known) accountsFound.setError(error);
        const isAwaited = answer.observed;
        answer.error(error);
        if (!isAwaited) throw error; // passes the error to the app's error handler
      },
      complete: () => answer.complete(),
    });
    question.add(running);
    return answer.asObservable();
  }

  /** After money has moved: the next page shows the new balances. If this fails, that page loads them itself. */
  refreshBalances(): void {
    const { selectedAccount } = this.state;
    this.getAccounts().subscribe({
      next: (accounts) => {
        const selected = accounts.find((account) => isSameAccount(account, selectedAccount.value));
        if (selected) selectedAccount.set(selected);
      },
      error: () => undefined,
    });
  }

  /** Requests both lists at once: whichever comes first is shown. The dashboard tells itself when neither does. */
  reloadAccounts(): void {
    this.askForAll().subscribe({
      error: (failure) => {
        if (gotNoResponse(failure) || isForErrorHandler(failure)) throw failure;
      },
    });
    this.getAccounts().subscribe({ error: () => undefined }); // the other list's request reports the error
  }

  /** The details of an account, without an id those of the selected one. */
  getAccountDetails(id = this.selectedAccount?.id): Observable<AccountDetail> {
    return this.accountsApi.getAccountsPrivateById({ params: { id: id as number } });
  }

  /** An account with the balance that it has now. If it is the selected one, that takes the new balance too. */
  readAgain(account: Account): Observable<Account> {
    const { selectedAccount } = this.state;
    return this.getAccountDetails(account.id).pipe(
      map(({ balance }) => {
        const current = new Account({ ...account.json(), balance });
        if (isSameAccount(selectedAccount.value, account)) selectedAccount.set(current);
        return current;
      }),
    );
  }

  getAccountPdf(id: number): Observable<Blob> {
    return this.accountsApi.getPdfById({ params: { id } });
  }

  getTundraAccounts(): void {
    const { tundraAccountsResponse, quietLoader } = this.state;
    loadInto(tundraAccountsResponse, this.tundraAccountsApi.getTundraAccountsPrivate(), quietLoader);
  }

  /** Shows or hides the balance of the selected account. */
  updateVisibilityBalance(hidden: boolean): void {
    const { updateVisibilityResponse, quietLoader } = this.state;
    const params = { id: this.selectedAccount?.id as number };
    const body = new BalanceVisibility({ hidden });
    const answer$ = this.accountsApi.patchUpdateVisibilityBalanceById({ params, body });
    loadInto(updateVisibilityResponse, answer$, quietLoader);
  }

  /** Gives an account another name. */
  updateNickname(newNickname: string, id = this.selectedAccount?.id): Observable<Response> {
    const body = new AccountNicknameUpdate({ id, newNickname });
    return this.accountsApi.patchUpdateAccountNickname({ body });
  }

  getBeneficiaries(type: string): void {
    const { beneficiaries, quietLoader } = this.state;
    loadInto(beneficiaries, this.beneficiariesApi.getBeneficiariesPrivateByType({ params: { type } }), quietLoader);
  }

  resetBeneficiaries(): void {
    this.state.beneficiaries.question.unsubscribe();
    this.state.beneficiaries.clear();
  }
}

const hiddenQuery = (getHidden?: boolean): QueryMap => (getHidden === undefined ? {} : { getHidden });

/** The account that the customer works with, as the list has it now. */
function keptAccount({ keepsSelected, selectedAccount }: AccountsState, list: Account[]): Account | undefined {
  const kept = keepsSelected ? selectedAccount.value : undefined;
  return kept && (list.find((account) => isSameAccount(account, kept)) ?? kept);
}

/** A list that was asked for before a transaction never replaces one from after it. */
function showAccounts(state: AccountsState, list: Account[], confirmations: number): void {
  const { accounts, accountsFound, shownConfirmations } = state;
  if (confirmations < shownConfirmations()) return;
  shownConfirmations.set(confirmations);
  for (const store of [accountsFound, accounts]) {
    store.clearError();
    store.set(list);
  }
}
