/*
 * Describes the bank's routes for instant payment aliases and turns the answers into records. Each
 * method sends to a route below path and passes the answer through listOf, one or fileOf,
 * depending on whether a list, a record or a file is expected. The answers are not kept here;
 * IpsFacade holds what has to outlive a call.
 */
import { Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';

import { Account } from '#api/records/accounts/account';
import { KeyDescriptionResponse } from '#api/records/common/key-description';
import {
  IPSProxyAccountsWrapper,
  IPSProxyAccountTransaction,
  IPSProxyCustomerData,
  IPSProxyLookup,
} from '#api/records/transfers/proxies';
import { type ApiCallOptions, fileOf, listOf, one } from '#core/http/json-request';
import { RestApi } from '#core/http/rest-api';

export type GetProxyLookupAliasTypeEnum = 'MOBILE' | 'EMAIL' | 'NATID';
export type ProxyManagePathEnum = 'register' | 'modify' | 'deactivate';

/**
 * Makes the aliasType part of the options, so a lookup without one does not compile.
 */
type LookupOptions = ApiCallOptions & { query: { aliasType: GetProxyLookupAliasTypeEnum } };
/**
 * Requires the last part of the route, such as 'modify' for /manage/modify. Routes with an id in
 * them need that among the params as well.
 */
type PathOptions = ApiCallOptions & { params: { path: ProxyManagePathEnum } };

/** The aliases that lead instant payments to the customer's accounts. */
@Injectable({ providedIn: 'root' })
export class IpsPrivateApi extends RestApi {
  protected readonly path = '/private/v1/ips/proxy';

  /**
   * IpsFacade spreads this into TransactionalUtil.run together with the body and the store, so
   * registrations and deactivations share one definition.
   */
  readonly changes = this.twoPhase(IPSProxyAccountTransaction, '/manage');

  getProxyDesactivationReasons(options?: ApiCallOptions): Observable<KeyDescriptionResponse[]> {
    return this.send('GET', '/desactivation/reasons', options).pipe(map(listOf(KeyDescriptionResponse)));
  }

  /**
   * Has two readers: the hub takes a list that is not empty as registered, and IpsFacade gathers
   * the aliases by IBAN.
   */
  getProxyInquiryAccounts(options?: ApiCallOptions): Observable<IPSProxyAccountsWrapper[]> {
    return this.send('GET', '/inquiry/accounts', options).pipe(map(listOf(IPSProxyAccountsWrapper)));
  }

  getProxyInquiryCustomerData(options?: ApiCallOptions): Observable<IPSProxyCustomerData> {
    return this.send('GET', '/inquiry/customer/data', options).pipe(map(one(IPSProxyCustomerData)));
  }

  /**
   * An alias whose IBAN is not among these accounts ends up as an entry without a number.
   */
  getProxyInquirySarAccounts(options?: ApiCallOptions): Observable<Account[]> {
    return this.send('GET', '/inquiry/sar/accounts', options).pipe(map(listOf(Account)));
  }

  getProxyLookup(options: LookupOptions): Observable<IPSProxyLookup> {
    return this.send('GET', '/lookup', options).pipe(map(one(IPSProxyLookup)));
  }

  getProxyManageAlive(options?: ApiCallOptions): Observable<IPSProxyAccountTransaction[]> {
    return this.send('GET', '/manage/alive', options).pipe(map(listOf(IPSProxyAccountTransaction)));
  }

  postProxyManageByPath(options: PathOptions): Observable<IPSProxyAccountTransaction> {
    return this.send('POST', '/manage/{{path}}', options).pipe(map(one(IPSProxyAccountTransaction)));
  }

  getProxyManageByIdAndPath(options: PathOptions): Observable<IPSProxyAccountTransaction> {
    return this.send('GET', '/manage/{{id}}/{{path}}', options).pipe(map(one(IPSProxyAccountTransaction)));
  }

  /**
   * Asks for a blob, since the answer is a file and not JSON.
   */
  getProxyManagePdfByIdAndPath(options: PathOptions): Observable<Blob> {
    return this.send('GET', '/manage/{{id}}/pdf/{{path}}', options, { responseType: 'blob' }).pipe(map(fileOf));
  }

  patchProxyManageByIdAndPath(options: PathOptions): Observable<IPSProxyAccountTransaction> {
    return this.send('PATCH', '/manage/{{id}}/{{path}}', options).pipe(map(one(IPSProxyAccountTransaction)));
  }
}
