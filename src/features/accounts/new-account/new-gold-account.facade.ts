import { inject, Injectable } from '@angular/core';
import { type Observable, tap } from 'rxjs';

import type { Account } from '#api/records/accounts/account';
import { loadInto } from '#core/records/load-into';
import type { MfaCheckResult } from '#core/records/mfa.service';
import { FacadeStore } from '#core/records/response-store';
import { GoldPrivateApi } from '#features/gold/api/gold-private.api';
import type { KeyDescription } from '#shared/reference/reference-lists';

import { AccountsPrivateApi } from '#shared/accounts/api/accounts-private.api';
import { AccountOpening, AccountOpeningFacade, type NewAccountParams } from './account-opening.facade';

class GoldAccountOpening extends AccountOpening {
  selectedAccount?: Account;
  readonly accountsList = new FacadeStore<Account[]>();
}

/** Opens a gold account, which is linked to an account in riyals. */
@Injectable({ providedIn: 'root' })
export class NewGoldAccountFacade extends AccountOpeningFacade<GoldAccountOpening> {
  private readonly accountsApi = inject(AccountsPrivateApi);
  private readonly goldApi = inject(GoldPrivateApi);

  constructor() {
    super(() => new GoldAccountOpening());
  }

  get newGoldAccountRequestData() {
    return this.state.request.toSecureResponse();
  }
  get accountsList() {
    return this.state.accountsList.toSecureResponse();
  }
  /** The account that is proposed to be linked. */
  get selectedAccount(): Account | undefined {
    return this.state.selectedAccount;
  }
  set selectedAccount(account: Account | undefined) {
    this.state.selectedAccount = account;
  }

  getOpeningPurpose(): Observable<KeyDescription[]> {
    return this.goldApi.getReasons();
  }

  loadAccounts(): void {
    const { state } = this;
    const accounts$ = this.accountsApi.getAccountsPrivate().pipe(
      tap((accounts) => {
        this.setPrimaryAccount(accounts);
        this.selectedAccount = this.primaryAccount;
      }),
    );
    loadInto(state.accountsList, accounts$, state.loader);
  }

  createNewGoldAccount({ account, ...params }: NewAccountParams & { account: Account }): Observable<MfaCheckResult> {
    return this.open(params, account);
  }
}
