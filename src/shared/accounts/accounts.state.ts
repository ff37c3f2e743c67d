import { signal } from '@angular/core';

import type { Account } from '#api/records/accounts/account';
import type { Beneficiary } from '#api/records/transfers/beneficiary';
import type { Response } from '#core/http/response';
import { Loader } from '#core/records/loader';
import { FacadeStore } from '#core/records/response-store';

/** What the app knows of one customer's accounts. The next customer gets a new one. */
export class AccountsState {
  readonly accounts = new FacadeStore<Account[]>();
  readonly selectedAccount = new FacadeStore<Account>();
  /** Whether the selection is kept when the most recently requested list arrives. */
  keepsSelected = false;
  /** Counts requests for the accounts and confirmed transactions, which tells what came first. */
  moment = 0;
  /** When the accounts on show were asked for, and when a transaction may last have changed them. */
  readonly askedAt = signal(0);
  readonly changedAt = signal(0);
  readonly beneficiaries = new FacadeStore<Beneficiary[]>();
  readonly tundraAccountsResponse = new FacadeStore<Account[]>();
  readonly updateVisibilityResponse = new FacadeStore<Response>();

  readonly loader = new Loader();
  /** For loads that must not cover the page, such as the beneficiaries. */
  readonly quietLoader = new Loader();
}
