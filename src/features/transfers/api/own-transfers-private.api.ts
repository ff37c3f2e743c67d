/*
 * Holds the two-phase resource for `OwnTransfer`, and a separate time check that has no part in
 * that resource.
 */
import { Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';

import { OwnTransfer } from '#api/records/transfers/transfer';
import { type ApiCallOptions } from '#core/http/json-request';
import { RestApi } from '#core/http/rest-api';

/** Transfers between the customer's own accounts, gold included. */
@Injectable({ providedIn: 'root' })
export class OwnTransfersPrivateApi extends RestApi {
  protected readonly path = '/private/v1/owntransfers';

  readonly transfers = this.twoPhase(OwnTransfer);

  /**
   * The JSON body is itself the answer, so it is passed on without a record class.
   */
  getTimeCheck(options?: ApiCallOptions): Observable<boolean> {
    return this.send('GET', '/time/check', options).pipe(map(({ json }) => json));
  }
}
