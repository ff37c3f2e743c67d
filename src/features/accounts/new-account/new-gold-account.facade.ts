/*
 * Opens a gold account, for which the customer picks the linked account. The page first loads the
 * accounts, which also notes the primary one in the state, and the opening then sends both.
 */
import { inject, Injectable } from '@angular/core';
import { type Observable, tap } from 'rxjs';

import type { Account } from '#api/records/accounts/account';
import type { MfaCheckResult } from '#core/records/mfa.service';
import { GoldPrivateApi } from '#features/gold/api/gold-private.api';
import { AccountsPrivateApi } from '#shared/accounts/api/accounts-private.api';
import type { KeyDescription } from '#shared/reference/reference-lists';

import { AccountOpening, AccountOpeningFacade, type NewAccountParams } from './account-opening.facade';

/** Opens a gold account, which is linked to an account in riyals. */
@Injectable({ providedIn: 'root' })
export class NewGoldAccountFacade extends AccountOpeningFacade<AccountOpening> {
  private readonly accountsApi = inject(AccountsPrivateApi);
  private readonly goldApi = inject(GoldPrivateApi);

  constructor() {
    super(() => new AccountOpening());
  }

  get newGoldAccountRequestData() {
    return this.state.request.toSecureResponse();
  }

  getOpeningPurpose(): Observable<KeyDescription[]> {
    return this.goldApi.getReasons();
  }

  loadAccounts(): Observable<Account[]> {
    // Passes the list on unchanged and keeps the primary account on the way. This has to happen
    // before the opening, which otherwise goes out without a primaryAccountId.
    return this.accountsApi.getAccountsPrivate().pipe(tap((accounts) => this.setPrimaryAccount(accounts)));
  }

  /**
   * Splits the chosen account from the other answers. It becomes the linked account, while the
   * primary one still comes from the state, so the two may differ.
   */
  createNewGoldAccount({ account, ...params }: NewAccountParams & { account: Account }): Observable<MfaCheckResult> {
    return this.open(params, account);
  }
}
