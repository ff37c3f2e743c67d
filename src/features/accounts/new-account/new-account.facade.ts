import { inject, Injectable } from '@angular/core';
import type { Observable } from 'rxjs';

import type { CheckNewAccountOpeningResponse } from '#api/records/accounts/opening';
import { loadInto } from '#core/records/load-into';
import type { MfaCheckResult } from '#core/records/mfa.service';
import { FacadeStore } from '#core/records/response-store';

import { AccountsFacade } from '#shared/accounts/accounts.facade';
import { AccountOpening, AccountOpeningFacade, type NewAccountParams } from './account-opening.facade';

class CurrentAccountOpening extends AccountOpening {
  readonly checkNewAccountOpeningResponse = new FacadeStore<CheckNewAccountOpeningResponse>();
}

/** Opens a current account. */
@Injectable({ providedIn: 'root' })
export class NewAccountFacade extends AccountOpeningFacade<CurrentAccountOpening> {
  private readonly accountsFacade = inject(AccountsFacade);

  constructor() {
    super(() => new CurrentAccountOpening());
  }

  get newAccountRequestData() {
    return this.state.request.toSecureResponse();
  }
  get checkNewAccountOpeningResponse() {
    return this.state.checkNewAccountOpeningResponse.toSecureResponse();
  }

  /** Asks whether the customer may open an account. Any answer but a refusal means yes. */
  checkNewAccount(isCurrent: boolean): void {
    const { checkNewAccountOpeningResponse, loader } = this.state;
    loadInto(checkNewAccountOpeningResponse, this.newAccountsApi.getCheck({ query: { isCurrent } }), loader);
  }

  /** The new account is linked to the primary one. */
  createNewAccount(params: NewAccountParams): Observable<MfaCheckResult> {
    this.setPrimaryAccount(this.accountsFacade.accounts.value ?? []);
    return this.open(params, this.primaryAccount);
  }
}
