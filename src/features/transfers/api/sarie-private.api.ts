/*
 * Holds the two-phase resource for cancellation requests, and a call that asks for the status of
 * one transaction's cancellation.
 */
import { Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';

import { AccountTransaction } from '#api/records/accounts/transactions';
import { SARIECancellationRequest } from '#api/records/transfers/cancellations';
import { type ApiCallOptions, one } from '#core/http/json-request';
import { RestApi } from '#core/http/rest-api';

/** Requests to call back money that is on its way to another bank in the country. */
@Injectable({ providedIn: 'root' })
export class SariePrivateApi extends RestApi {
  protected readonly path = '/private/v1/sarie';

  readonly cancellations = this.twoPhase(SARIECancellationRequest, '/cancellations');

  /**
   * Gives the whole `AccountTransaction`, not just a status. The path takes the transaction's
   * index first and the account's after it, each by name.
   */
  getCancellationsTransactionUpdateStatusByTxIndexAndAccountIndex(
    options: ApiCallOptions,
  ): Observable<AccountTransaction> {
    return this.send('GET', '/cancellations/transaction/{{txIndex}}/update_status/{{accountIndex}}', options).pipe(
      map(one(AccountTransaction)),
    );
  }
}
