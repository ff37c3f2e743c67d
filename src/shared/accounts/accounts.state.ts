import { signal } from '@angular/core';

import type { Account } from '#api/records/accounts/account';
import type { Beneficiary } from '#api/records/transfers/beneficiary';
import type { Response } from '#core/http/response';
import { Loader } from '#core/records/loader';
import { FacadeStore } from '#core/records/response-store';

/** An answer of the bank, and its place in the order of events. */
export interface AccountList {
  readonly accounts: Account[];
  /** When it was asked for; 0 for none. */
  readonly moment: number;
}

/** What the app knows of one customer's accounts. The next customer gets a new one. */
export class AccountsState {
  /** What is shown: made of both lists below. */
  readonly accounts = new FacadeStore<Account[]>();
  readonly selectedAccount = new FacadeStore<Account>();
  /** Whether the selection is kept when the most recently requested list arrives. */
  keepsSelected = false;
  /** Counts requests for the accounts and confirmed transactions, which tells what came first. */
  moment = 0;
  /** When the accounts on show were asked for, and when a transaction may last have changed them. */
  readonly askedAt = signal(0);
  readonly changedAt = signal(0);
  /** The last list of all accounts, and the last of the other kind, which may leave some out. */
  fullList: AccountList = { accounts: [], moment: 0 };
  list: AccountList = { accounts: [], moment: 0 };
  /** How many lists are under way, and when the first of them was asked for. */
  underWay = 0;
  firstAskedAt = 0;
  readonly beneficiaries = new FacadeStore<Beneficiary[]>();
  readonly tundraAccountsResponse = new FacadeStore<Account[]>();
  readonly updateVisibilityResponse = new FacadeStore<Response>();

  readonly loader = new Loader();
  /** For loads that must not cover the page, such as the beneficiaries. */
  readonly quietLoader = new Loader();
}
