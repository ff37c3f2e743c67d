import type { AccountTransaction } from '#api/records/account-transactions';
import type { KeyDescriptionResponse } from '#api/records/key-description';
import type { Account, Beneficiary } from '#api/records/shared';
import type { StandingOrders } from '#api/records/standing-orders';
import type { Response } from '#core/http/response';
import { Loader } from '#core/records/loader';
import { FacadeStore } from '#core/records/response-store';

/** What the app knows of one customer's accounts. The next customer gets a new one. */
export class AccountsState {
  readonly accountsAll = new FacadeStore<Account[]>();
  readonly accounts = new FacadeStore<Account[]>();
  readonly accountsFound = new FacadeStore<Account[]>();
  readonly selectedAccount = new FacadeStore<Account>();
  /** Whether the selected account stays when the list arrives that was asked for last. */
  keepsSelected = false;
  readonly beneficiaries = new FacadeStore<Beneficiary[]>();
  readonly savedTransactions = new FacadeStore<AccountTransaction[]>();
  readonly activeScheduledTransactions = new FacadeStore<StandingOrders[]>();
  /** Standing orders of the merged bank that the customer has not taken over yet. */
  readonly inactiveScheduledTransactions = new FacadeStore<StandingOrders[]>();
  readonly tundraAccountsResponse = new FacadeStore<Account[]>();
  readonly transactionPDFResponse = new FacadeStore<Blob>();
  readonly standingOrderPDFResponse = new FacadeStore<Blob>();
  readonly updateVisibilityResponse = new FacadeStore<Response>();
  readonly transactionsDetailsResponse = new FacadeStore<AccountTransaction>();
  readonly transactionTypes = new FacadeStore<KeyDescriptionResponse[]>();

  selectedTransaction?: AccountTransaction;
  selectedScheduledTransaction?: StandingOrders;

  /** The page of transactions that is asked for next. */
  page = 0;
  readonly size = 25;
  /** Whether the last page is there. */
  isLimitReached = false;

  readonly loader = new Loader();
  /** For loads that must not cover the page, such as a receipt. */
  readonly quietLoader = new Loader();
}
