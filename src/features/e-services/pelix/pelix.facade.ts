/*
 * Reads the customer's codes and accounts, works out which accounts have no code, and registers,
 * deletes, promotes or draws codes. The registration runs through the transactional util with this
 * facade's store, while the other calls go straight to the users API. The account number ties a
 * code to its account; only the image is fetched by qrId.
 */
import { inject, Injectable } from '@angular/core';
import { filter, forkJoin, map, type Observable } from 'rxjs';

import { Account } from '#api/records/accounts/account';
import { PelixDto, PelixTransaction } from '#api/records/e-services/pelix';
import { FacadeStore } from '#core/records/response-store';
import { acceptIfDone } from '#core/records/single-requests';
import type { TransactionResult } from '#core/records/transaction-call';
import { TransactionalUtil } from '#core/records/transactional-util';
import { AccountsPrivateApi } from '#shared/accounts/api/accounts-private.api';
import { UsersPrivateApi } from '#shared/customer/api/users-private.api';
import { CustomerFacade } from '#shared/session/customer-facade';

import { primaryFirst } from '../ips/aliases';

export interface PelixOverview {
  readonly codes: readonly PelixDto[];
  readonly accounts: readonly Account[];
  /** The accounts that a registration gives a code. */
  readonly withoutCode: readonly Account[];
}

/** The QR payment codes of the customer's accounts. */
@Injectable({ providedIn: 'root' })
export class PelixFacade extends CustomerFacade<FacadeStore<PelixTransaction>> {
  private readonly accountsApi = inject(AccountsPrivateApi);
  private readonly usersApi = inject(UsersPrivateApi);
  private readonly transactions = inject(TransactionalUtil);

  constructor() {
    super(() => new FacadeStore());
  }

  loadPelixListManage(): Observable<PelixOverview> {
    // forkJoin emits once, after both requests have completed, and fails as soon as one fails, so
    // no overview is built from half the data.
    return forkJoin([
      this.usersApi.getPelixManage(),
      this.accountsApi.getAccountsPrivate({ query: { getHidden: false } }),
    ]).pipe(
      map(([codes, accounts]) => {
        // With accounts 0001 and 0002 and one code for 0001, only 0002 is left.
        const left = accounts.filter(({ number }) => !codes.some((code) => code.accountNumber === number));
        // A customer without a single code gets the list through primaryFirst; with at least one
        // code, the order of the accounts answer stays.
        return { codes, accounts, withoutCode: codes.length ? left : primaryFirst(left) };
      }),
    );
  }

  doRegisterPostPelix(accounts: readonly Account[]): Observable<TransactionResult<PelixTransaction>> {
    // flatMap leaves out an account without a number, since the empty array adds nothing: 0001,
    // undefined and 0003 become 0001 and 0003.
    const body = new PelixTransaction({
      accountNumbers: accounts.flatMap(({ number }) => number ?? []),
      alreadyExecuted: false,
    });
    return this.transactions.run({ ...this.usersApi.pelixRegistrations, body, store: this.state });
  }

  getPelixAccount(accountNumber: string): Observable<PelixDto> {
    return this.usersApi.getPelixManageByAccountNumber({ params: { accountNumber } });
  }

  /**
   * Hands acceptIfDone a lookup that can tell from a new list of codes whether the deletion took
   * effect. It is a function, so the list is not requested until it is called.
   */
  deletePelixAccount(code: PelixDto): Observable<PelixDto> {
    return this.usersApi
      .deletePelixManageByAccountNumber({ params: { accountNumber: code.accountNumber ?? '' } })
      .pipe(acceptIfDone(() => this.findDeleted(code)));
  }

  patchPelixManagePrimary({ accountNumber = '' }: PelixDto): Observable<PelixDto> {
    return this.usersApi.patchPelixManagePrimaryByAccountNumber({ params: { accountNumber } });
  }

  getPelixImage({ qrId = '' }: PelixDto): Observable<Blob> {
    return this.usersApi.getPelixManageImageByQrId({ params: { qrId } });
  }

  /**
   * Emits the given code if the list no longer has its account number. If the code is still there,
   * the filter drops the list and nothing is emitted, which is not an error.
   */
  private findDeleted(code: PelixDto): Observable<PelixDto> {
    return this.usersApi.getPelixManage().pipe(
      filter((codes) => !codes.some(({ accountNumber }) => accountNumber === code.accountNumber)),
      map(() => code),
    );
  }
}
