import { signal } from '@angular/core';

import type { Account } from '#api/records/accounts/account';
import type { Beneficiary } from '#api/records/transfers/beneficiary';
import type { Response } from '#core/http/response';
import { Loader } from '#core/records/loader';
import { FacadeStore } from '#core/records/response-store';

/** What the app knows of one customer's accounts. The next customer gets a new one. */
export class AccountsState {
  readonly accountsAll = new FacadeStore<Account[]>();
  readonly accounts = new FacadeStore<Account[]>();
  readonly accountsFound = new FacadeStore<Account[]>();
  readonly selectedAccount = new FacadeStore<Account>();
  /** Whether the selection is kept when the most recently requested list arrives. */
  keepsSelected = false;
  /** How many transactions were confirmed, and how many of them the accounts on show take into account. */
  readonly confirmations = signal(0);
  readonly shownConfirmations = signal(0);
  readonly beneficiaries = new FacadeStore<Beneficiary[]>();
  readonly tundraAccountsResponse = new FacadeStore<Account[]>();
  readonly updateVisibilityResponse = new FacadeStore<Response>();

  readonly loader = new Loader();
  /** For loads that must not cover the page, such as the beneficiaries. */
  readonly quietLoader = new Loader();
}
