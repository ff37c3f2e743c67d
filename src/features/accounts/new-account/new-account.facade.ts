/*
 * Opens a current account on top of the common opening, which builds the request and runs the
 * transaction. What this class adds is the choice of the linked account, taken from the accounts
 * already loaded.
 */
import { inject, Injectable } from '@angular/core';
import type { Observable } from 'rxjs';

import type { MfaCheckResult } from '#core/records/mfa.service';
import { AccountsFacade } from '#shared/accounts/accounts.facade';

import { AccountOpening, AccountOpeningFacade, type NewAccountParams } from './account-opening.facade';

/** Opens a current account. */
@Injectable({ providedIn: 'root' })
export class NewAccountFacade extends AccountOpeningFacade<AccountOpening> {
  private readonly accountsFacade = inject(AccountsFacade);

  constructor() {
    super(() => new AccountOpening());
  }

  get newAccountRequestData() {
    return this.state.request.toSecureResponse();
  }

  /** The new account is linked to the primary one. */
  createNewAccount(params: NewAccountParams): Observable<MfaCheckResult> {
    // Has to come before open, which reads the primary account from the state. With no accounts
    // loaded the list is empty and the primary account is undefined.
    this.setPrimaryAccount(this.accountsFacade.accounts.value ?? []);
    return this.open(params, this.primaryAccount);
  }
}
