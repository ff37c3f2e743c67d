/*
 * Loads the accounts and aliases for the IPS pages and sends the changes. The customer data and
 * the last edit stay in the customer's state between calls. getProxyInquiryCustomerDataRequest has
 * to be answered before a change that is not a deactivation, because doRegisterNewIPSService puts
 * the stored data into the body.
 */
import { inject, Injectable } from '@angular/core';
import { forkJoin, map, type Observable, tap } from 'rxjs';

import { Account } from '#api/records/accounts/account';
import { IPSProxyAccountTransaction, IPSProxyAlias, IPSProxyCustomerData } from '#api/records/transfers/proxies';
import { FacadeStore } from '#core/records/response-store';
import type { TransactionResult } from '#core/records/transaction-call';
import { TransactionalUtil } from '#core/records/transactional-util';
import { CustomerFacade } from '#shared/session/customer-facade';

import { entriesOf, type IpsAccountEntry, primaryFirst } from './aliases';
import { IpsPrivateApi } from './ips-private.api';

export type IpsEditAction = 'REMOVE_NUMBER' | 'DEACTIVE_ACCOUNT';

type AliasAccount = Pick<IPSProxyAccountTransaction, 'iban' | 'shortName'>;

/** The bank wants a reason for a deactivation, and the customer is asked for none. */
const DEACTIVATION_REASON = '2';

class IpsFacadeState {
  customerData?: IPSProxyCustomerData;
  editIps?: IpsEditAction;
  readonly transaction = new FacadeStore<IPSProxyAccountTransaction>();
}

/** Registers, changes and removes the aliases for instant payments. */
@Injectable({ providedIn: 'root' })
export class IpsFacade extends CustomerFacade<IpsFacadeState> {
  private readonly ipsApi = inject(IpsPrivateApi);
  private readonly transactions = inject(TransactionalUtil);

  constructor() {
    super(() => new IpsFacadeState());
  }

  /** The last change, for the page that reports it. */
  get editIps(): IpsEditAction | undefined {
    return this.state.editIps;
  }

  set editIps(action: IpsEditAction) {
    this.state.editIps = action;
  }

  loadListSarAccounts(): Observable<Account[]> {
    return this.ipsApi.getProxyInquirySarAccounts().pipe(map(primaryFirst));
  }

  /**
   * Waits for both answers, and one failure fails the load: without the accounts no entry could
   * get its number or its primary mark.
   */
  loadListIPSAccounts(): Observable<IpsAccountEntry[]> {
    return forkJoin([this.ipsApi.getProxyInquiryAccounts(), this.loadListSarAccounts()]).pipe(
      map(([wrappers, accounts]) => entriesOf(wrappers, accounts)),
    );
  }

  /** Every change but a deactivation sends this back. */
  getProxyInquiryCustomerDataRequest(): Observable<IPSProxyCustomerData> {
    // Held from the moment of the call, so a late answer goes into the state it was asked for,
    // even if this.state has changed since.
    const state = this.state;
    return this.ipsApi.getProxyInquiryCustomerData().pipe(tap((data) => (state.customerData = data)));
  }

  /**
   * Adds and removes alike; the action in each alias, REG or DES, says which.
   */
  doRegisterNewIPSService(
    { iban, shortName }: AliasAccount,
    proxyAlias: IPSProxyAlias[],
    mode?: 'deactivate',
  ): Observable<TransactionResult<IPSProxyAccountTransaction>> {
    // A deactivation carries the fixed reason in place of the customer data. Otherwise the data is
    // read now, at the call and not at the subscription, and is undefined if the inquiry has not
    // answered yet.
    const details = mode
      ? { actionOtpOut: 'OTP_OUT', reasonOtpOut: DEACTIVATION_REASON }
      : { customerData: this.state.customerData };
    const body = new IPSProxyAccountTransaction({ iban, shortName, proxyAlias, ...details });
    return this.transactions.run({ ...this.ipsApi.changes, body, store: this.state.transaction });
  }
}
