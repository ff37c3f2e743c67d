/*
 * Keeps one subscription in progress and turns it into a bank transaction. `choose` must come
 * first, because the inquiry, the total and the order read the offering it stores.
 * `loadDataByIndex` then brings the number of subscribers, the draft holds the shares per person,
 * and `payer` holds the account. `performSubscribe` gathers these into one body, and `getReceipt`
 * uses the id from the store that was handed to that transaction.
 */
import { inject, Injectable, signal } from '@angular/core';
import { type Observable, tap } from 'rxjs';

import type { Account } from '#api/records/accounts/account';
import type { Amount } from '#api/records/common/amount';
import {
  type InquiryIpoCompany,
  type IpoCompanyInfoResponse,
  IpoCompanySubscriptionTransaction,
  type IpoInquiryRegisterResponse,
} from '#api/records/investments/ipos';
import { FacadeStore } from '#core/records/response-store';
import type { TransactionResult } from '#core/records/transaction-call';
import { TransactionalUtil } from '#core/records/transactional-util';
import { AccountsFacade } from '#shared/accounts/accounts.facade';
import { PayingAccount } from '#shared/accounts/paying-account';
import { amountOf } from '#shared/money/money';
import { CustomerFacade } from '#shared/session/customer-facade';

import { IposPrivateApi } from './api/ipos-private.api';

/**
 * `ipoItem` is a signal, so computed values that read the inquiry follow it. `ipoDetails`,
 * `skipFirstStep` and `draft` are plain fields: changing them alone notifies nobody.
 */
class IpoSubscribeState {
  ipoDetails?: IpoCompanyInfoResponse;
  skipFirstStep = false;
  draft: { subShares?: number } = {};
  /** Always that of `ipoDetails`. */
  readonly ipoItem = signal<InquiryIpoCompany | undefined>(undefined);
  readonly payer = new PayingAccount();
  readonly subscription = new FacadeStore<IpoCompanySubscriptionTransaction>();
}

/** Subscribes to an offering, for the customer and the dependants on the bank's record. */
@Injectable({ providedIn: 'root' })
export class IpoSubscribeFacade extends CustomerFacade<IpoSubscribeState> {
  private readonly accountsFacade = inject(AccountsFacade);
  private readonly iposApi = inject(IposPrivateApi);
  private readonly transactions = inject(TransactionalUtil);

  constructor() {
    // A factory, not an instance: two states never share a draft, a payer or a transaction store.
    super(() => new IpoSubscribeState());
  }

  get ipoDetails(): IpoCompanyInfoResponse | undefined {
    return this.state.ipoDetails;
  }
  get skipFirstStep(): boolean {
    return this.state.skipFirstStep;
  }
  get draft() {
    return this.state.draft;
  }
  get payer(): PayingAccount {
    return this.state.payer;
  }
  /** The customer's earlier subscription to this offering. */
  get earlierSubscription(): IpoInquiryRegisterResponse | undefined {
    return this.state.ipoItem()?.ipoInquiryResponse?.ipoInquiryRegisterResponse;
  }
  /**
   * The first answer present wins, in the order new, registered, not registered. Undefined until
   * an inquiry for the chosen offering has been stored.
   */
  get subscriber(): { nin?: string; noOfSubscriber?: number } | undefined {
    const answers = this.state.ipoItem()?.ipoInquiryResponse;
    return (
      answers?.ipoInquiryNewResponse ?? answers?.ipoInquiryRegisterResponse ?? answers?.ipoInquiryNoRegisterResponse
    );
  }
  /** Each subscriber asks for the same number of shares. */
  get ipoTotalShare(): Amount | undefined {
    const { value, currency } = this.ipoDetails?.amountShare ?? {};
    const subscribers = this.subscriber?.noOfSubscriber;
    // With a share amount of 25, 10 shares each and 3 subscribers this gives 750. Without shares
    // in the draft the total is 0; without a share amount or a subscriber count there is no total
    // at all.
    return value && subscribers ? amountOf(value * (this.draft.subShares ?? 0) * subscribers, currency) : undefined;
  }

  /** Another offering starts empty. */
  choose(offering: IpoCompanyInfoResponse, skipFirstStep = false): void {
    // Has to run before `ipoDetails` is overwritten below, or the two indexes would always match.
    // The same offering chosen again keeps its draft.
    if (offering.index !== this.ipoDetails?.index) this.state.draft = {};
    // Cleared even for the same offering, since the dependants page skips its inquiry as long as a
    // subscriber is known.
    this.state.ipoItem.set(undefined);
    Object.assign(this.state, { ipoDetails: offering, skipFirstStep });
  }

  loadData(): Observable<IpoCompanyInfoResponse[]> {
    return this.iposApi.getSubscriptions();
  }

  /** Asks whether and for how many people the customer may subscribe. An answer about another company is dropped. */
  loadDataByIndex(): Observable<InquiryIpoCompany> {
    // The answer is compared with and stored in the state that asked, whatever `this.state`
    // returns by then.
    const { state } = this;
    return this.iposApi.getSubscriptionsByIndex({ params: { index: String(state.ipoDetails?.index) } }).pipe(
      tap((inquiry) => {
        if (inquiry.ipoCompanyInfoResponse?.index === state.ipoDetails?.index) state.ipoItem.set(inquiry);
      }),
    );
  }

  loadAccounts(): Observable<Account[]> {
    return this.payer.load(this.accountsFacade.getAccounts());
  }

  /**
   * Expects an offering, a stored inquiry, a share number and a chosen account, as the body is
   * built from them at the moment of the call.
   */
  performSubscribe(): Observable<TransactionResult<IpoCompanySubscriptionTransaction>> {
    const body = new IpoCompanySubscriptionTransaction({
      acceptedTermsAndConditions: true,
      accountIndex: String(this.payer.account()?.id),
      alreadyExecuted: false,
      companyIndex: String(this.ipoDetails?.index),
      numberOfShares: this.draft.subShares,
      numberOfSubscriber: this.subscriber?.noOfSubscriber,
    });
    return this.transactions.run({ ...this.iposApi.subscriptions, body, store: this.state.subscription });
  }

  /**
   * The transaction id is read when this is called, so call it after the subscription has gone
   * through.
   */
  getReceipt(): Observable<Blob> {
    return this.iposApi.subscriptions.receipt(this.state.subscription.value?.id);
  }
}
