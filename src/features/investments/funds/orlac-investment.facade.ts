/*
 * Holds what the pages of a deposit share and sends their requests. select() sets the fund account
 * and offers its cash accounts; after a cash account and a payer are chosen,
 * postCapitaltransfers() asks for a quote and patchCapitaltransfers() confirms it. Both work with
 * the same store, from which the getters for the transfer and its amounts read, so pages see the
 * latest state without passing records to each other.
 */
import { inject, Injectable } from '@angular/core';
import type { Observable } from 'rxjs';

import { Account } from '#api/records/accounts/account';
import type { Amount } from '#api/records/common/amount';
import type { FundBalanceProfileRest } from '#api/records/investments/funds';
import { CapitalTransfer, InvestmentAccount } from '#api/records/transfers/capital';
import type { Limit } from '#api/records/transfers/limits';
import { FacadeStore } from '#core/records/response-store';
import type { TransactionResult } from '#core/records/transaction-call';
import { TransactionalUtil } from '#core/records/transactional-util';
import { LimitsPrivateApi } from '#features/transfers/api/limits-private.api';
import { isGold } from '#shared/accounts/account-kinds';
import { AccountsFacade } from '#shared/accounts/accounts.facade';
import { isActive, PayingAccount } from '#shared/accounts/paying-account';
import { amountOf } from '#shared/money/money';
import { dealSeconds } from '#shared/money/quote-timer';
import { CustomerFacade } from '#shared/session/customer-facade';

import { CapitaltransfersPrivateApi } from './api/capitaltransfers-private.api';
import { FruviasPrivateApi } from './api/fruvias-private.api';

class OrlacInvestmentState {
  fundAccount?: Account;
  /**
   * Takes whatever it is offered, since select() already limits the list to the cash accounts of
   * the fund account.
   */
  readonly cashAccount = new PayingAccount({ offers: () => true });
  readonly payer = new PayingAccount({ offers: (account) => isActive(account) && !isGold(account) });
  draft: { amount?: number } = {};
  readonly capitalTransfer = new FacadeStore<CapitalTransfer>();
}

/** The customer's fund accounts, and adding money to one of them. */
@Injectable({ providedIn: 'root' })
export class OrlacInvestmentFacade extends CustomerFacade<OrlacInvestmentState> {
  private readonly accountsFacade = inject(AccountsFacade);
  private readonly capitalTransfersApi = inject(CapitaltransfersPrivateApi);
  private readonly fruviasApi = inject(FruviasPrivateApi);
  private readonly limitsApi = inject(LimitsPrivateApi);
  private readonly transactions = inject(TransactionalUtil);

  constructor() {
    super(() => new OrlacInvestmentState());
  }

  get fundAccount(): Account | undefined {
    return this.state.fundAccount;
  }
  /** Which of the fund account's cash accounts gets the money. */
  get cashAccount(): PayingAccount {
    return this.state.cashAccount;
  }
  get payer(): PayingAccount {
    return this.state.payer;
  }
  get draft() {
    return this.state.draft;
  }
  /** The last quote, and after its confirmation the deposit. */
  get capitalTransfer(): CapitalTransfer | undefined {
    return this.state.capitalTransfer.value;
  }
  /** What leaves the paying account: what the bank has worked out or, if it doesn't say, what was entered. */
  get debitAmount(): Amount | undefined {
    const { amount } = this.draft;
    // Only undefined means that nothing was entered; 0 still becomes an amount. The currency is
    // the payer's, so 150 with a USD account is 150 USD.
    const entered = amount === undefined ? undefined : amountOf(amount, this.payer.account()?.balance?.currency);
    return this.capitalTransfer?.amount ?? entered;
  }
  /** What arrives in the cash account. */
  get creditAmount(): Amount | undefined {
    // With two currencies and no converted amount yet this is undefined, rather than a figure in
    // the payer's currency.
    return this.hasCurrencyConversion ? this.capitalTransfer?.crossCurrencyDeal?.convertedAmount : this.debitAmount;
  }
  get hasCurrencyConversion(): boolean {
    // Two unknown currencies count as equal, but one unknown currency counts as a conversion.
    return this.payer.account()?.balance?.currency !== this.cashAccount.account()?.balance?.currency;
  }

  /** A chosen cash account stays for as long as its fund account does. */
  select(fundAccount: Account): void {
    // Has to run before the state is changed below, or the new account would be compared with
    // itself and the old cash account would stay chosen.
    if (fundAccount.id !== this.fundAccount?.id) this.cashAccount.choose(undefined);
    this.cashAccount.offer((fundAccount.cashAccounts ?? []).map((cash) => new Account({ ...cash })));
    this.state.fundAccount = fundAccount;
    // The entered amount goes even when the same fund account is selected again.
    this.state.draft = {};
  }

  loadInvestmentAccountsList(): Observable<Account[]> {
    return this.fruviasApi.getInvestmentsAccounts();
  }

  getFundsBalanceProfile(): Observable<FundBalanceProfileRest[]> {
    // The cast hides a missing id, so select() must have run before this is called.
    return this.fruviasApi.getFundsBalanceProfileById({ params: { id: this.fundAccount?.id as number } });
  }

  loadAccountsList(): Observable<Account[]> {
    return this.payer.load(this.accountsFacade.getAccounts());
  }

  getLimit(): Observable<Limit> {
    return this.limitsApi.getOwn();
  }

  /** When this quote was asked for. */
  quotedAt(quote: CapitalTransfer): number | undefined {
    return this.transactions.timeOf(quote);
  }

  /** Without an amount it only brings the exchange rate. */
  postCapitaltransfers(amount?: number): Observable<CapitalTransfer> {
    const account = this.payer.account();
    // Built from the accounts chosen at the time of the call. A missing amount is sent as null,
    // whereas 0 goes out as a real amount of 0.
    const body = new CapitalTransfer({
      account,
      alreadyExecuted: false,
      amount: amount === undefined ? null : amountOf(amount, account?.balance?.currency),
      investmentAccount: new InvestmentAccount({ ...this.cashAccount.account() }),
    });
    // Confirming later uses the same store, so a new quote and a confirmed deposit are both found
    // through capitalTransfer.
    return this.transactions.create({
      ...this.capitalTransfersApi.transfers,
      body,
      priceSeconds: dealSeconds,
      store: this.state.capitalTransfer,
    });
  }

  patchCapitaltransfers(record: CapitalTransfer): Observable<TransactionResult<CapitalTransfer>> {
    return this.transactions.confirm({
      ...this.capitalTransfersApi.transfers,
      record,
      store: this.state.capitalTransfer,
    });
  }

  getReceiptPdf(): Observable<Blob> {
    // Takes the id from the stored transfer, so a receipt can only be asked for after a transfer
    // has been posted.
    return this.capitalTransfersApi.transfers.receipt(this.capitalTransfer?.id);
  }
}
