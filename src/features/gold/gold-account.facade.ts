import { inject, Injectable, signal } from '@angular/core';
import { map, type Observable } from 'rxjs';

import type { Account } from '#api/records/accounts/account';
import type { AccountTransaction } from '#api/records/accounts/transactions';
import { type Amount, GOLD } from '#api/records/common/amount';
import type { Limit } from '#api/records/transfers/limits';
import { loadInto } from '#core/records/load-into';
import { Loader } from '#core/records/loader';
import { FacadeStore } from '#core/records/response-store';
import { LimitsPrivateApi } from '#features/transfers/api/limits-private.api';
import { RatesPrivateApi } from '#features/transfers/api/rates-private.api';
import { isGold, isSameAccount } from '#shared/accounts/account-kinds';
import { AccountsFacade } from '#shared/accounts/accounts.facade';
import { AccountsPrivateApi } from '#shared/accounts/api/accounts-private.api';
import { CustomerFacade } from '#shared/session/customer-facade';

class GoldAccountState {
  readonly goldAccount = signal<Account | undefined>(undefined);
  readonly linkedAccount = signal<Account | undefined>(undefined);
  readonly goldAccountTransactionsList = new FacadeStore<AccountTransaction[]>();
  readonly loader = new Loader();
}

/** The gold account that the customer works with, and the account that pays for its gold. */
@Injectable({ providedIn: 'root' })
export class GoldAccountFacade extends CustomerFacade<GoldAccountState> {
  private readonly accountsApi = inject(AccountsPrivateApi);
  private readonly accountsFacade = inject(AccountsFacade);
  private readonly limitsApi = inject(LimitsPrivateApi);
  private readonly ratesApi = inject(RatesPrivateApi);

  constructor() {
    super(() => new GoldAccountState());
  }

  get selectedGoldAccount(): Account | undefined {
    return this.state.goldAccount();
  }
  set selectedGoldAccount(account: Account | undefined) {
    this.state.goldAccount.set(account);
  }
  /** Absent when the customer has hidden it. */
  get linkedAccount(): Account | undefined {
    return this.state.linkedAccount();
  }
  get goldAccountTransactionsList() {
    return this.state.goldAccountTransactionsList.toSecureResponse();
  }

  /** Takes both accounts from a fresh list. Answers the gold account, if there is one. */
  openGold(): Observable<Account | undefined> {
    const { goldAccount, linkedAccount } = this.state;
    return this.accountsFacade.getAccounts().pipe(
      map((accounts) => {
        const goldAccounts = accounts.filter(isGold);
        const gold = goldAccounts.find((one) => isSameAccount(one, goldAccount())) ?? goldAccounts.at(0);
        goldAccount.set(gold);
        linkedAccount.set(accounts.find(({ id }) => id === gold?.linkedAccountId));
        return gold;
      }),
    );
  }

  /** Loads the last ten transactions of a gold account into the store. */
  getGoldAccountTransactionsList(id: number): void {
    const { goldAccountTransactionsList, loader } = this.state;
    loadInto(goldAccountTransactionsList, this.getTransactions(id), loader);
  }

  getTransactions(id: number): Observable<AccountTransaction[]> {
    return this.accountsApi.getTransactionsLastTenById({ params: { id } });
  }

  /** The price of one gram, asked for from the account that gives: the linked one, or in a sale the gold account. */
  getRates(from = this.linkedAccount, to = this.selectedGoldAccount): Observable<Amount> {
    const query = {
      accountFromIndex: from?.id as number,
      fromCurrency: from?.balance?.currency as string,
      toCurrency: to?.balance?.currency as string,
      currencyForRate: GOLD,
    };
    return this.ratesApi.getRatesPrivate({ query });
  }

  /** Gold uses up the daily limit of transfers between one's own accounts. */
  getLimit(): Observable<Limit> {
    return this.limitsApi.getOwn();
  }
}
