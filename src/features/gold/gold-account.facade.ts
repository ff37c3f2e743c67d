import { inject, Injectable } from '@angular/core';

import type { Account } from '#api/records/accounts/account';
import type { AccountTransaction } from '#api/records/accounts/transactions';
import { loadInto } from '#core/records/load-into';
import { Loader } from '#core/records/loader';
import { FacadeStore } from '#core/records/response-store';
import { AccountsPrivateApi } from '#shared/accounts/api/accounts-private.api';
import { resetOnLogout } from '#shared/session/session-end';

class GoldAccountFacadeState {
  selectedGoldAccount?: Account;
  readonly goldAccountTransactionsList = new FacadeStore<AccountTransaction[]>();
  readonly loader = new Loader();
}

/** The gold account that the customer works with. */
@Injectable({ providedIn: 'root' })
export class GoldAccountFacade {
  private readonly accountsApi = inject(AccountsPrivateApi);
  private state = new GoldAccountFacadeState();

  constructor() {
    resetOnLogout(() => this.reset());
  }

  get selectedGoldAccount(): Account | undefined {
    return this.state.selectedGoldAccount;
  }
  set selectedGoldAccount(account: Account | undefined) {
    this.state.selectedGoldAccount = account;
  }
  get goldAccountTransactionsList() {
    return this.state.goldAccountTransactionsList.toSecureResponse();
  }

  reset(): void {
    this.state = new GoldAccountFacadeState();
  }

  /** Loads the last ten transactions of a gold account. */
  getGoldAccountTransactionsList(id: number): void {
    const { goldAccountTransactionsList, loader } = this.state;
    loadInto(goldAccountTransactionsList, this.accountsApi.getTransactionsLastTenById({ params: { id } }), loader);
  }
}
