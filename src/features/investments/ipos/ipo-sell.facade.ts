/*
 * Keeps the holding that is being sold and carries out the sale. A caller loads the holdings,
 * passes one to choose, and then the selling flow and its pages read it from here. performSell
 * builds its request from that choice and hands over the store that getReceipt reads afterwards.
 * The state lives in one object made by the factory in the constructor, so a reset replaces the
 * choice, the account and the sale together.
 */
import { inject, Injectable } from '@angular/core';
import type { Observable } from 'rxjs';

import type { Account } from '#api/records/accounts/account';
import type { Amount } from '#api/records/common/amount';
import {
  type IpoCompanyRecordResponse,
  IpoSellingCompanyTransaction,
  type MarketReminderTimeResponse,
  OpenMarketReminderRequest,
} from '#api/records/investments/ipos';
import type { Response } from '#core/http/response';
import { FacadeStore } from '#core/records/response-store';
import type { TransactionResult } from '#core/records/transaction-call';
import { TransactionalUtil } from '#core/records/transactional-util';
import { readDate, writeDate } from '#core/ui/date-text';
import { AccountsFacade } from '#shared/accounts/accounts.facade';
import { PayingAccount } from '#shared/accounts/paying-account';
import { amountOf } from '#shared/money/money';
import { CustomerFacade } from '#shared/session/customer-facade';

import { IposPrivateApi } from './api/ipos-private.api';

/**
 * Everything that belongs to one sale. A new field belongs here and not on the facade, or it would
 * outlive a reset.
 */
class IpoSellState {
  ipoDetails?: IpoCompanyRecordResponse;
  skipFirstStep = false;
  /**
   * No account is suggested in advance, as the preset gives undefined.
   */
  readonly account = new PayingAccount({ preset: () => undefined });
  /**
   * Shared by performSell and getReceipt, which is how the receipt finds the id of the sale.
   */
  readonly sale = new FacadeStore<IpoSellingCompanyTransaction>();
}

/** What all shares of a holding are worth now. Absent without a price: then they can't be sold. */
export const sellTotalValue = ({ currentValue, quantity }: Partial<IpoCompanyRecordResponse> = {}):
  Amount | undefined =>
  currentValue?.value === undefined || quantity === undefined
    ? undefined
    : amountOf(currentValue.value * quantity, currentValue.currency);

/** Sells all shares that the customer holds from an offering, while the market is open. */
@Injectable({ providedIn: 'root' })
export class IpoSellFacade extends CustomerFacade<IpoSellState> {
  private readonly accountsFacade = inject(AccountsFacade);
  private readonly iposApi = inject(IposPrivateApi);
  private readonly transactions = inject(TransactionalUtil);

  constructor() {
    super(() => new IpoSellState());
  }

  get ipoDetails(): IpoCompanyRecordResponse | undefined {
    return this.state.ipoDetails;
  }
  get skipFirstStep(): boolean {
    return this.state.skipFirstStep;
  }
  /** Shown on the review only: the bank pays into the portfolio's cash account. */
  get account(): PayingAccount {
    return this.state.account;
  }

  /**
   * Writes both values each time, so a holding chosen without the flag sets skipFirstStep back to
   * false and doesn't inherit it from an earlier choice.
   */
  choose(holding: IpoCompanyRecordResponse, skipFirstStep = false): void {
    Object.assign(this.state, { ipoDetails: holding, skipFirstStep });
  }

  loadData(): Observable<IpoCompanyRecordResponse[]> {
    return this.iposApi.getSellingCompany();
  }

  loadOpenMarket(): Observable<MarketReminderTimeResponse> {
    return this.iposApi.getOpenMarketReminderTime();
  }

  /**
   * The accounts pass through the paying account's load, so the account getter and the returned
   * list come from the same call.
   */
  loadAccounts(): Observable<Account[]> {
    return this.account.load(this.accountsFacade.getAccounts());
  }

  setOpenMarketReminder(since = new Date()): Observable<Response> {
    // The bank gets a day without a time, day first: 5 March 2024 becomes 05/03/2024. Without an
    // argument it is today.
    const body = new OpenMarketReminderRequest({ activeSince: writeDate(readDate(since), 'DD/MM/YYYY') });
    return this.iposApi.putOpenMarketReminder({ body });
  }

  /**
   * Needs a holding from choose first. The request names the company and the portfolio but no
   * number of shares, in keeping with a sale of the whole holding.
   */
  performSell(): Observable<TransactionResult<IpoSellingCompanyTransaction>> {
    const body = new IpoSellingCompanyTransaction({
      alreadyExecuted: false,
      companyIndex: String(this.ipoDetails?.index),
      portifolioNumber: this.ipoDetails?.portFolioNumber,
      type: 'IPOSELL',
    });
    return this.transactions.run({ ...this.iposApi.sales, body, store: this.state.sale });
  }

  /**
   * Makes sense only after performSell, because the id comes from the store that was handed to
   * that transaction.
   */
  getReceipt(): Observable<Blob> {
    return this.iposApi.sales.receipt(this.state.sale.value?.id);
  }
}
