/*
 * Keeps the draft of one instalment payment and carries it from the terms through the payment to
 * the receipt. Starting resets the draft and notes the selected lease; getTerms then fills in the
 * lease's details and the paying accounts, which doPayment needs for its two sides. The payment
 * store in the draft links the last two steps, as the receipt is asked for by the id found there.
 */
import { ErrorHandler, inject, Injectable } from '@angular/core';
import { catchError, forkJoin, map, type Observable, of, switchMap } from 'rxjs';

import type { Account } from '#api/records/accounts/account';
import { Amount } from '#api/records/common/amount';
import { type AutoLeasingAccountDetails, AutoLeasingPayment } from '#api/records/leases/auto-leases';
import { FacadeStore } from '#core/records/response-store';
import type { TransactionResult } from '#core/records/transaction-call';
import { TransactionalUtil } from '#core/records/transactional-util';
import { isSameAccount } from '#shared/accounts/account-kinds';
import { AccountsFacade } from '#shared/accounts/accounts.facade';
import { PayingAccount } from '#shared/accounts/paying-account';
import { RIYAL } from '#shared/money/money';
import { CustomerFacade } from '#shared/session/customer-facade';

import { AutoLeasingsPrivateApi } from '../api/auto-leasings-private.api';
import { LeasePayApi } from '../api/lease-pay.api';
import { AutoLeaseManagementFacade } from '../lease-management.facade';
import { AutoLeaseFacade } from '../leases.facade';

const PAYMENT_TYPE = 'AutoLeasingPayment';

/** One payment of an instalment. */
export class LeasePayDraft {
  lease?: Account;
  /** The lease as the payment names it. */
  leaseDetail?: AutoLeasingAccountDetails;
  /**
   * The first account offered is the preset.
   */
  readonly payer = new PayingAccount({ preset: (offered) => offered[0] });
  readonly entries: { amountToPay?: number } = {};
  readonly payment = new FacadeStore<AutoLeasingPayment>();
}

/** Pays an instalment of the selected lease. */
@Injectable({ providedIn: 'root' })
export class LeasePayFacade extends CustomerFacade<LeasePayDraft> {
  private readonly accountsFacade = inject(AccountsFacade);
  private readonly errorHandler = inject(ErrorHandler);
  private readonly leasePayApi = inject(LeasePayApi);
  private readonly leases = inject(AutoLeaseFacade);
  private readonly leasingsApi = inject(AutoLeasingsPrivateApi);
  private readonly management = inject(AutoLeaseManagementFacade);
  private readonly transactions = inject(TransactionalUtil);

  constructor() {
    super(() => new LeasePayDraft());
  }

  get draft(): LeasePayDraft {
    return this.state;
  }

  /**
   * The reset has to come first, so that the lease is written into the draft the payment goes on
   * with.
   */
  startPayment(): void {
    this.reset();
    this.draft.lease = this.leases.selectedLeaseAccount;
  }

  /** The accounts, what is due, and the regular instalment. The last is only a proposal, so it may be missing. */
  getTerms(): Observable<{ due?: Amount; installment?: Amount }> {
    const { draft } = this;
    return this.leases.getCurrentLease().pipe(
      switchMap((lease) => {
        // If no current lease comes back, the one noted at the start stays.
        draft.lease = lease ?? draft.lease;
        // Waits for all three. The payer's result is not used below, but the accounts must be
        // loaded before the page gets its terms. A failure of the lease details is reported and
        // turned into undefined, so only the proposed instalment is lost; a failure of the other
        // two fails the whole load.
        return forkJoin([
          this.leasingsApi.getAutoLeasingsPrivateById({ params: { id: this.leases.accountIndex } }),
          this.management
            .loadLeaseAccountDetails()
            .pipe(catchError((failure: unknown) => of(void this.errorHandler.handleError(failure)))),
          draft.payer.load(this.accountsFacade.getAccounts(false)),
        ]);
      }),
      map(([detail, assets]) => {
        // The details were asked for by index, which is a position and not an identity. Both the
        // id and the account must match, or the money could go to another lease.
        if (detail.id !== draft.lease?.id || !isSameAccount(draft.lease, detail)) {
          this.leases.markOutdated(); // another try finds the lease in its new place
          throw new Error('The bank has sent the details of another lease.');
        }
        // Set only after the comparison, since doPayment uses it as the receiving account.
        draft.leaseDetail = detail;
        return { due: detail.installmentDue, installment: assets?.installmentAmount };
      }),
    );
  }

  /**
   * Needs getTerms to have run and the amount to be entered. An entry of 1500 becomes an amount of
   * 1500 in riyals with two decimals.
   */
  doPayment(): Observable<TransactionResult<AutoLeasingPayment>> {
    const { entries, leaseDetail, payer, payment } = this.draft;
    const body = new AutoLeasingPayment({
      accountFrom: payer.account(),
      accountTo: leaseDetail,
      alreadyExecuted: false,
      amount: new Amount({ currency: RIYAL, decimals: 2, value: entries.amountToPay }),
      type: PAYMENT_TYPE,
    });
    // The confirming body carries the type alone, not the payment again.
    const confirmWith = () => new AutoLeasingPayment({ type: PAYMENT_TYPE });
    // Told before the payment runs, so the leases facade knows of it ahead of any answer.
    this.leases.expectPayment();
    // The spread stands first, so the three values after it win over any of the same name.
    return this.transactions.run({ ...this.leasePayApi.payments, body, confirmWith, store: payment });
  }

  getReceipt(): Observable<Blob> {
    return this.leasePayApi.payments.receipt(this.draft.payment.value?.id);
  }
}
