/*
 * Turns calls about fund accounts, saving programmes and fund balances into requests below one
 * base path. Reading methods map the answer to typed records, with listOf for lists and one for a
 * single record, while the two PATCH methods hand back the plain response. Nothing is kept here;
 * each call passes its options straight to send().
 */
import { Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';

import { Account } from '#api/records/accounts/account';
import { FruviaSubscriptionResponse, InvestmentFruviaInformation } from '#api/records/investments/fruvia';
import { FundBalanceProfileRest, SubscribedFundBalance } from '#api/records/investments/funds';
import { type ApiCallOptions, listOf, one } from '#core/http/json-request';
import type { Response } from '#core/http/response';
import { RestApi } from '#core/http/rest-api';

/** Fund accounts, their funds and their saving programmes. */
@Injectable({ providedIn: 'root' })
export class FruviasPrivateApi extends RestApi {
  protected readonly path = '/private/v1/fruvias';

  /**
   * The options may be left out here because the path has no placeholder to fill.
   */
  getInvestmentsAccounts(options?: ApiCallOptions): Observable<Account[]> {
    return this.send('GET', '/investments_accounts', options).pipe(map(listOf(Account)));
  }
  patchInvestmentsAccountsUpdateVisibilityById(options: ApiCallOptions): Observable<Response> {
    return this.send('PATCH', '/investments_accounts/{{id}}/update_visibility', options);
  }
  patchInvestmentsAccountsUpdateAccountNickname(options: ApiCallOptions): Observable<Response> {
    return this.send('PATCH', '/investments_accounts/update_account_nickname', options);
  }
  /**
   * The path needs an id, so options are required; the facade gives it as params: { id }.
   */
  getFundsBalanceProfileById(options: ApiCallOptions): Observable<FundBalanceProfileRest[]> {
    return this.send('GET', '/funds_balance_profile/{{id}}', options).pipe(map(listOf(FundBalanceProfileRest)));
  }
  getProgramsById(options: ApiCallOptions): Observable<FruviaSubscriptionResponse[]> {
    return this.send('GET', '/programs/{{id}}', options).pipe(map(listOf(FruviaSubscriptionResponse)));
  }
  /**
   * Needs both id and programIndex, and brings one programme instead of the list.
   */
  getProgramsByAccountIndexAndProgramIndex(options: ApiCallOptions): Observable<InvestmentFruviaInformation> {
    return this.send('GET', '/programs/{{id}}/{{programIndex}}/', options).pipe(map(one(InvestmentFruviaInformation)));
  }
  getSubscribedFunds(options?: ApiCallOptions): Observable<SubscribedFundBalance[]> {
    return this.send('GET', '/subscribed_funds', options).pipe(map(listOf(SubscribedFundBalance)));
  }
}
