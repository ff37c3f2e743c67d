import { inject, Injectable } from '@angular/core';
import type { Observable } from 'rxjs';

import type { CheckNewAccountOpeningResponse } from '#api/records/accounts/opening';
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

  /** Asks whether the customer may open an account. Any answer but a refusal means yes. */
  checkNewAccount(isCurrent: boolean): Observable<CheckNewAccountOpeningResponse> {
    return this.newAccountsApi.getCheck({ query: { isCurrent } });
  }

  /** The new account is linked to the primary one. */
  createNewAccount(params: NewAccountParams): Observable<MfaCheckResult> {
    this.setPrimaryAccount(this.accountsFacade.accounts.value ?? []);
    return this.open(params, this.primaryAccount);
  }
}
