import { inject, Injectable } from '@angular/core';
import type { Observable } from 'rxjs';

import { Account } from '#api/records/accounts/account';
import { PPTransaction, UserPPDto } from '#api/records/transfers/peer-to-peer';
import { FacadeStore } from '#core/records/response-store';
import type { TransactionResult } from '#core/records/transaction-call';
import { TransactionalUtil } from '#core/records/transactional-util';
import { TransfersPrivateApi } from '#features/transfers/api/transfers-private.api';
import { AccountsPrivateApi } from '#shared/accounts/api/accounts-private.api';
import { PayingAccount } from '#shared/accounts/paying-account';
import { CustomerFacade } from '#shared/session/customer-facade';

class EServiceP2PFacadeState {
  readonly selectedAccount = new PayingAccount();
  readonly subscription = new FacadeStore<PPTransaction>();
  readonly unsubscription = new FacadeStore<PPTransaction>();
}

/** The customer's subscription to payments by mobile number. */
@Injectable({ providedIn: 'root' })
export class EServiceP2PFacade extends CustomerFacade<EServiceP2PFacadeState> {
  private readonly accountsApi = inject(AccountsPrivateApi);
  private readonly transferApi = inject(TransfersPrivateApi);
  private readonly transactions = inject(TransactionalUtil);

  constructor() {
    super(() => new EServiceP2PFacadeState());
  }

  /** The account that is to receive the payments. */
  get selectedAccount(): PayingAccount {
    return this.state.selectedAccount;
  }

  /** `active` tells whether the customer is subscribed. */
  loadP2pStatus(): Observable<UserPPDto> {
    return this.transferApi.getP2pCheckP2PStatus();
  }

  loadAccounts(): Observable<Account[]> {
    return this.selectedAccount.load(this.accountsApi.getAccountsPrivate({ query: { getHidden: false } }));
  }

  createNewP2pRegistration(profile: UserPPDto): Observable<TransactionResult<PPTransaction>> {
    const account = this.selectedAccount.account();
    const details = new UserPPDto({ ...profile.json(), account, accountIndex: account?.id, iban: account?.iban });
    const body = new PPTransaction({ details, operation: 'SUBSCRIBE' });
    return this.transactions.run({ ...this.transferApi.p2pRegistrations, body, store: this.state.subscription });
  }

  deactivateP2P(details: UserPPDto): Observable<TransactionResult<PPTransaction>> {
    const body = new PPTransaction({ details, operation: 'UNSUBSCRIBE' });
    return this.transactions.run({ ...this.transferApi.p2pRegistrations, body, store: this.state.unsubscription });
  }
}
