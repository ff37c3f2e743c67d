import { inject } from '@angular/core';
import type { Observable } from 'rxjs';

import type { Account } from '#api/records/accounts/account';
import { type CheckNewAccountOpeningResponse, NewAccountOpeningRequest } from '#api/records/accounts/opening';
import type { MfaCheckResult } from '#core/records/mfa.service';
import { FacadeStore } from '#core/records/response-store';
import { TransactionalUtil } from '#core/records/transactional-util';
import type { KeyDescription } from '#shared/reference/reference-lists';
import { CustomerFacade } from '#shared/session/customer-facade';

import { NewAccountsPrivateApi } from './api/new-accounts-private.api';

/** What the customer chose for a new account. */
export interface NewAccountParams {
  readonly currency: KeyDescription;
  /** What the account is for. */
  readonly reason: KeyDescription;
  readonly type: string;
}

/** Both kinds of account are opened as this. */
export const ADDITIONAL_ACCOUNT = 'ADDITIONAL_ACCOUNT_OPENING';

/** One opening, from the first page to the receipt. */
export class AccountOpening {
  primaryAccount?: Account;
  readonly request = new FacadeStore<NewAccountOpeningRequest>();
}

/** Opens an account. Each kind of account has a facade of its own. */
export abstract class AccountOpeningFacade<State extends AccountOpening> extends CustomerFacade<State> {
  private readonly newAccountsApi = inject(NewAccountsPrivateApi);
  private readonly transactionalUtil = inject(TransactionalUtil);

  get primaryAccount(): Account | undefined {
    return this.state.primaryAccount;
  }

  setPrimaryAccount(accounts: readonly Account[]): void {
    this.state.primaryAccount = accounts.find(({ primary }) => primary);
  }

  /** Asks whether the customer may open an account. Any answer but a refusal means yes. */
  checkNewAccount(isCurrent: boolean): Observable<CheckNewAccountOpeningResponse> {
    return this.newAccountsApi.getCheck({ query: { isCurrent } });
  }

  getPDFReceipt(): Observable<Blob> {
    return this.newAccountsApi.openings.receipt(this.state.request.value?.id);
  }

  protected open({ currency, reason, type }: NewAccountParams, linked?: Account): Observable<MfaCheckResult> {
    const { primaryAccount, request } = this.state;
    return this.transactionalUtil.run({
      body: new NewAccountOpeningRequest({
        alreadyExecuted: false,
        copySignature: true,
        copySignatureResult: 'COPIED',
        currency: currency.key,
        currencyDescription: currency.description,
        linkedAccountCurrency: linked?.currency?.currency,
        linkedAccountId: linked?.id,
        linkedAccountNumber: linked?.number,
        linkedAccountPrimary: linked?.primary,
        primaryAccountId: primaryAccount?.number,
        reason: reason.key,
        reasonDescription: reason.description,
        showCopySignature: false,
        type,
      }),
      ...this.newAccountsApi.openings,
      store: request,
    });
  }
}
