import { inject, Injectable } from '@angular/core';
import { filter, forkJoin, map, type Observable, of, tap } from 'rxjs';

import type { Account } from '#api/records/accounts/account';
import { KeyDescriptionResponse } from '#api/records/common/key-description';
import { ComplaintUpdate } from '#api/records/incidents/registration';
import { type EarlySettlementCheckRest, LeaseEarlySettlement } from '#api/records/leases/settlement';
import { acceptIfDone } from '#core/records/single-requests';
import type { TransactionResult } from '#core/records/transaction-call';
import { TransactionalUtil } from '#core/records/transactional-util';
import { isSameAccount } from '#shared/accounts/account-kinds';
import { AccountsFacade } from '#shared/accounts/accounts.facade';
import { CustomerFacade } from '#shared/session/customer-facade';

import { EarlySettlementPrivateApi } from '../api/early-settlement-private.api';
import { AutoLeaseFacade } from '../leases.facade';
import { repaymentOf } from '../manage/lease-figures';
import { SettlementDraft } from './settlement-draft';

/** Settles a lease before its time: from an own account at once, or with a quote that is paid through Sadad. */
@Injectable({ providedIn: 'root' })
export class EarlySettlementFacade extends CustomerFacade<SettlementDraft> {
  private readonly accountsFacade = inject(AccountsFacade);
  private readonly api = inject(EarlySettlementPrivateApi);
  private readonly leases = inject(AutoLeaseFacade);
  private readonly transactions = inject(TransactionalUtil);

  constructor() {
    super(() => new SettlementDraft());
  }

  get draft(): SettlementDraft {
    return this.state;
  }

  /** Hands over the lease to settle, right before the flow starts. */
  startSettlement(lease: Account | undefined): void {
    this.reset();
    this.draft.lease = lease;
  }

  /** Hands over the lease whose notice the customer has opened on the finance tab. */
  resumeFromNotice(lease: Account): void {
    this.startSettlement(lease);
    this.draft.fromTabLeaseNotification = true;
  }

  /** Whether a quote for this lease still waits for its payment or its documents. */
  checkEarlySettlementStatus(leaseId: number | undefined): Observable<boolean> {
    return this.api.getStatusByAccountIndex({ params: { accountIndex: leaseId as number } });
  }

  /** Loads the accounts, and with them decides which of the two roads the customer takes. */
  getAccounts(): Observable<Account[]> {
    const { draft } = this;
    return draft.payer
      .load(this.accountsFacade.getAccounts(false))
      .pipe(tap(() => (draft.isORLACustomer = !!draft.payer.accounts()?.length)));
  }

  checkCustomer(): Observable<EarlySettlementCheckRest> {
    const { draft } = this;
    return this.api.getCheckByAccountIndex(this.ofLease()).pipe(tap((check) => (draft.checkResponse = check)));
  }

  /** The bank's figures. */
  preloadData(): Observable<LeaseEarlySettlement> {
    const { draft } = this;
    return this.api.getPreloadByAccountIndex(this.ofLease()).pipe(tap((preload) => (draft.preLoadResponse = preload)));
  }

  /** The quote of this run or, after the notice, the earlier one with all that the next pages need. */
  getQuote(): Observable<LeaseEarlySettlement> {
    const { record, checkResponse } = this.draft;
    if (record && checkResponse) return of(record);
    return forkJoin([this.preloadData(), this.checkCustomer()]).pipe(map(([quote]) => quote));
  }

  doEarlySettlementSubmit(): Observable<TransactionResult<LeaseEarlySettlement>> {
    const { draft } = this;
    const { isORLACustomer, lease, payer, preLoadResponse, newEarlySettlementResponse } = draft;
    const body = new LeaseEarlySettlement({
      accountIndex: lease?.id,
      accountNumber: preLoadResponse?.accountNumber ?? lease?.number,
      alreadyExecuted: false,
      amount: preLoadResponse?.amount,
      feesDto: preLoadResponse?.feesDto,
      ...(isORLACustomer ? { accountFrom: payer.account(), ...this.papers() } : {}),
    });
    return this.transactions.run({ ...this.api.settlements, body, store: newEarlySettlementResponse }).pipe(
      tap(({ isSuccessMfa }) => {
        if (isSuccessMfa && isORLACustomer) draft.successType = 'earlySettlementSuccess';
      }),
    );
  }

  /** Whether the Sadad payment has arrived. */
  checkCustomerPayment(): Observable<boolean> {
    return this.api.getPaymentByAccountIndex(this.ofLease());
  }

  /** Completes a quote that is paid. Once it is complete, nothing is left to pay on the lease. */
  handInDocuments(): Observable<LeaseEarlySettlement> {
    const { draft } = this;
    const params = { id: draft.record?.id as string };
    const findComplete = () =>
      this.leases.getLeases().pipe(
        filter((leases) => leases.some((one) => isSameAccount(one, draft.lease) && repaymentOf(one)?.isFullyPaid)),
        map(() => new LeaseEarlySettlement(draft.record)),
      );
    return this.api.postDocumentsById({ params, body: new LeaseEarlySettlement(this.papers()) }).pipe(
      acceptIfDone(findComplete),
      tap((settlement) => {
        draft.newEarlySettlementResponse.set(settlement);
        draft.successType = 'earlySettlementSuccess';
      }),
    );
  }

  getPdfTransaction(): Observable<Blob> {
    return this.api.settlements.receipt(this.draft.record?.id);
  }

  private ofLease() {
    return { params: { accountIndex: this.draft.lease?.id as number } };
  }

  private papers() {
    const { deliveryAddress, files, neededDocuments } = this.draft;
    const filesBase64 = neededDocuments
      .map((name) => files()[name])
      .map((file) => new KeyDescriptionResponse({ key: file?.fileName, description: file?.fileContent }));
    return {
      complaintUpdateRequest: new ComplaintUpdate({ comments: '', complaintNumber: '', filesBase64 }),
      deliveryAddress,
    };
  }
}
