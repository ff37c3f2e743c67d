import { computed, inject, Injectable } from '@angular/core';
import {
  debounce,
  debounceTime,
  defer,
  filter,
  firstValueFrom,
  map,
  merge,
  type Observable,
  ReplaySubject,
  take,
  tap,
} from 'rxjs';

import { Account, AccountEnums } from '#api/records/accounts/account';
import { type AccountDetail, AccountNicknameUpdate, BalanceVisibility } from '#api/records/accounts/account-details';
import type { QueryMap } from '#core/http/request';
import type { Response } from '#core/http/response';
import { loadInto } from '#core/records/load-into';
import { TransactionDesk } from '#core/records/transaction-desk';

import { gotNoResponse, isForErrorHandler } from '../page/failures';
import { CustomerFacade } from '../session/customer-facade';
import { isGold, isSameAccount } from './account-kinds';
import { type AccountList, AccountsState } from './accounts.state';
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
  readonly areOutdated = computed(() => this.state.askedAt() < this.state.changedAt());

  constructor() {
    super(() => new AccountsState());
    const { confirmed$, isRunning$ } = inject(TransactionDesk);
    // Several payments in a row are one change.
    const isOver$ = isRunning$.pipe(
      debounceTime(0),
      filter((isRunning) => !isRunning),
    );
    confirmed$
      .pipe(
        tap(() => this.state.changedAt.set(++this.state.moment)),
        debounce(() => isOver$),
      )
      .subscribe(() => this.refreshBalances());
  }

  /** The list that account pickers and the dashboard show. It stays until a newer one has come. */
  get accounts() {
    return this.state.accounts.toSecureResponse();
  }
  /** The same by its other names. */
  get accountsAll() {
    return this.accounts;
  }
  getAccountsFound() {
    return this.accounts;
  }
  getAccountsFound$(): Observable<Account[]> {
    return this.accounts.value$;
  }
  get accountsFound(): Account[] | undefined {
    return this.accounts.value;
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
    state.keepsSelected = false;
    return this.askForFullList(getHidden).pipe(
      tap(() => {
        if (!state.keepsSelected) selectPrimary(state);
      }),
    );
  }

  private askForFullList(getHidden?: boolean): Observable<Account[]> {
    return this.ask('fullList', this.accountsAllApi.getAccountsAllPrivate({ query: hiddenQuery(getHidden) }));
  }

  /**
   * The selected account, at once or when a list has come: a link may open a service right after the login. There is
   * none when the list fails or has no primary account, and then the service must not start. While gold is selected it
   * is the primary one; gold stays selected, for the page that the service leads back to.
   */
  findSelected(): Observable<Account | undefined> {
    return defer(() => {
      const { loader, selectedAccount } = this.state;
      if (!selectedAccount.value && !loader.isLoading$.value) this.getAccountsAll();
      const isOver$ = loader.isLoading$.pipe(filter((isLoading) => !isLoading));
      return merge(selectedAccount.value$, isOver$).pipe(
        take(1),
        map(() => this.selectedButGold),
      );
    });
  }

  /** The same for a flow that starts only with an account. */
  whenSelected(): Promise<Account | undefined> {
    return firstValueFrom(this.findSelected());
  }

  /** Selects an account by its id, also one that the customer has hidden. */
  selectById(id: number): Observable<Account> {
    const { state } = this;
    return this.getAccountDetails(id).pipe(
      map((details) => new Account(details.json())),
      tap((account) => {
        state.selectedAccount.set(account);
        state.keepsSelected = true;
      }),
    );
  }

  /** Gold has no cheques or statements. A link that comes while its account is open means the primary one. */
  private get selectedButGold(): Account | undefined {
    const { selectedAccount } = this;
    const primary = this.accountsFound?.find((account) => account.primary);
    return selectedAccount && primary && isGold(selectedAccount) ? primary : selectedAccount;
  }

  /** Selects the primary account in place of gold. */
  leaveGold(): void {
    const { selectedAccount, selectedButGold } = this;
    if (selectedButGold && selectedButGold !== selectedAccount) this.selectedAccount = selectedButGold;
  }

  /** The customer goes on with the selected account: a list that is still on its way selects no other one. */
  keepSelected(): void {
    this.state.keepsSelected = true;
  }

  /** Requests the accounts at once. Subscribers get that response; subscribing sends no further request. */
  getAccounts(getHidden?: boolean): Observable<Account[]> {
    return this.ask('list', this.accountsApi.getAccountsPrivate({ query: hiddenQuery(getHidden) }));
  }

  private ask(kind: 'fullList' | 'list', accounts$: Observable<Account[]>): Observable<Account[]> {
    const state = this.state;
    const moment = ++state.moment;
    const answer = new ReplaySubject<Account[]>(1);
    if (!state.underWay++) state.firstAskedAt = moment;
    state.accounts.clearError();
    const request = accounts$.subscribe({
      next: (accounts) => {
        state.underWay--;
        show(state, kind, { accounts, moment });
        answer.next(accounts);
      },
      error: (error) => {
        state.underWay--;
        if (isMissingNews(state)) state.accounts.setError(error);
        const isAwaited = answer.observed;
        answer.error(error);
        if (!isAwaited) throw error; // passes the error to the app's error handler
      },
      complete: () => answer.complete(),
    });
    state.loader.waitFor(request);
    return answer.asObservable();
  }

  /** The next page shows the new balances, unless somebody has asked for them since. If this fails, it loads them itself. */
  private refreshBalances(): void {
    const { changedAt, moment } = this.state;
    if (this.accountsFound && moment === changedAt()) this.askForFullList().subscribe({ error: () => undefined });
  }

  /**
   * The first time it requests both lists, and whichever comes first is shown. Later the other list stands in when the
   * full one fails. The dashboard tells itself when none comes.
   */
  reloadAccounts(): void {
    const isFirst = !this.accountsFound;
    const report = (failure: unknown) => {
      if (gotNoResponse(failure) || isForErrorHandler(failure)) throw failure;
    };
    this.askForAll().subscribe({
      error: (failure) => {
        if (isFirst || isForErrorHandler(failure)) report(failure);
        else this.getAccounts().subscribe({ error: report });
      },
    });
    if (isFirst) this.getAccounts().subscribe({ error: () => undefined }); // the other list's request reports the error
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

/** Shows what is newest of every account. What was asked for before the last transaction replaces nothing newer. */
function show(state: AccountsState, kind: 'fullList' | 'list', answer: AccountList): void {
  const { accounts, askedAt, changedAt, selectedAccount } = state;
  const { moment } = answer;
  if (moment < state[kind].moment || (moment < askedAt() && moment < changedAt())) return;
  state[kind] = answer;
  askedAt.set(Math.max(moment, askedAt()));
  accounts.clearError();
  accounts.set(everyAccount(state));
  const selected = accounts.value?.find((account) => isSameAccount(account, selectedAccount.value));
  if (selected) selectedAccount.set(selected);
  else if (!selectedAccount.value) selectPrimary(state);
}

/** A newer short list brings news of its accounts. The others stay, unless another account has their id by now. */
function everyAccount({ fullList, list }: AccountsState): Account[] {
  if (list.moment < fullList.moment) return fullList.accounts;
  const known = fullList.accounts.flatMap((account) => {
    const news = list.accounts.find((one) => isSameAccount(one, account));
    return news ?? (list.accounts.some(({ id }) => id === account.id) ? [] : account);
  });
  return [...known, ...list.accounts.filter((account) => !known.includes(account))];
}

/** After a failure: no other list can still come, and none has since the accounts were asked for or changed. */
const isMissingNews = ({ askedAt, changedAt, firstAskedAt, underWay }: AccountsState): boolean =>
  !underWay && askedAt() < Math.max(firstAskedAt, changedAt());

function selectPrimary({ accounts, selectedAccount }: AccountsState): void {
  const primary = accounts.value?.find((account) => account.primary);
  if (primary) selectedAccount.set(primary);
  else selectedAccount.clear();
}
