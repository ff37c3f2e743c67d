/*
 * Requests cash without a card, finds the request that waits at the ATMs and cancels it. The
 * bank's pending request is what everything turns on: the first page looks for it, a new request
 * is confirmed by finding it, and a cancellation by no longer finding it. The paying account and
 * the amount are gathered in the state beforehand, while the PIN comes in as an argument and goes
 * only into the request body.
 */
import { inject, Injectable } from '@angular/core';
import { catchError, filter, map, type Observable, of, switchMap, timeout } from 'rxjs';

import { EmergencyCash, type EmergencyCashPendingRequest } from '#api/records/debit-cards/emergency-cash';
import { loadInto } from '#core/records/load-into';
import { Loader } from '#core/records/loader';
import { READ_PATIENCE_MS } from '#core/records/lost-answer';
import { FacadeStore } from '#core/records/response-store';
import { acceptIfDone } from '#core/records/single-requests';
import { State } from '#core/records/state';
import type { TransactionResult } from '#core/records/transaction-call';
import { TransactionalUtil } from '#core/records/transactional-util';
import { isSameAccount } from '#shared/accounts/account-kinds';
import { AccountsFacade } from '#shared/accounts/accounts.facade';
import { PayingAccount } from '#shared/accounts/paying-account';
import { amountOf } from '#shared/money/money';
import { CustomerFacade } from '#shared/session/customer-facade';

import { EmergencyCashPrivateApi } from '../api/emergency-cash-private.api';

class EmergencyCashState {
  readonly loader = new Loader();
  readonly isEmergencyCashServiceRegistered = new FacadeStore<boolean>();
  readonly payer = new PayingAccount();
  /**
   * The amount stays text, as typed, and becomes a number only when the request is built.
   */
  readonly draft: { withdrawalAmount?: string } = {};
}

/** Cash from an ATM without a card. The PIN is sent and never kept. */
@Injectable({ providedIn: 'root' })
export class EmergencyCashFacade extends CustomerFacade<EmergencyCashState> {
  private readonly accountsFacade = inject(AccountsFacade);
  private readonly api = inject(EmergencyCashPrivateApi);
  private readonly transactions = inject(TransactionalUtil);

  constructor() {
    super(() => new EmergencyCashState());
  }

  get isEmergencyCashServiceRegistered() {
    return this.state.isEmergencyCashServiceRegistered.toSecureResponse();
  }
  get payer(): PayingAccount {
    return this.state.payer;
  }
  get draft(): EmergencyCashState['draft'] {
    return this.state.draft;
  }

  loadRegisteredEmergencyCash(): void {
    const { isEmergencyCashServiceRegistered, loader } = this.state;
    loadInto(isEmergencyCashServiceRegistered, this.api.getRegistered(), loader);
  }

  /** The request that waits at the ATMs. Without one, the accounts for a new one are loaded. */
  loadPendingEmergencyCash(): Observable<EmergencyCashPendingRequest | undefined> {
    const { payer } = this;
    // Keeps an account the customer has already chosen and otherwise takes the one selected in the
    // app. This happens on the call itself, before it is known whether a request waits.
    payer.choose(payer.account() ?? this.accountsFacade.selectedAccount);
    // A waiting request is passed on at once and the accounts aren't loaded. Otherwise the result
    // is undefined, but it comes only after the accounts, so the form has them by then.
    return this.getWaiting().pipe(
      switchMap((waiting) =>
        waiting ? of(waiting) : payer.load(this.accountsFacade.getAccounts(false)).pipe(map(() => undefined)),
      ),
    );
  }

  /** The bank has no look-up by id: it is the request that waits, unless that one is for other money. */
  createNewEmergencyCash(pin: string): Observable<TransactionResult<EmergencyCash>> {
    // The draft needs a numeric amount by now: "500" becomes 500, whereas a missing one would
    // become NaN.
    const amount = amountOf(Number(this.draft.withdrawalAmount));
    const body = new EmergencyCash({ alreadyExecuted: false, amount, ownAccount: this.payer.account(), pin });
    // Amount and account both have to match. If 500 was requested and the waiting request is for
    // 300, it isn't taken for this one.
    const isSent = ({ account, requestedAmount }: EmergencyCashPendingRequest) =>
      requestedAmount?.value === amount.value && isSameAccount(account, body.ownAccount);
    // Stands in for the look-up by id. A matching request reads as SUCCESS; another one, or none
    // at all, reads as READY.
    const read = () =>
      this.getWaiting().pipe(
        map((waiting) => new EmergencyCash({ state: waiting && isSent(waiting) ? State.SUCCESS : State.READY })),
      );
    // The read follows the spread so that it replaces one the resource may bring along.
    return this.transactions.run({ ...this.api.withdrawals, read, body });
  }

  /** One that no longer waits is cancelled, unless it had ended before: then the cash may have been taken. */
  cancelEmergencyCash(): Observable<unknown> {
    // Emits only when nothing waits any more; a request that is still there is filtered out and so
    // gives no confirmation.
    const findCancelled = () => this.getWaiting().pipe(filter((waiting) => !waiting));
    // Looks before cancelling, because afterwards an absent request could mean either that it was
    // cancelled or that it had already ended. A read that fails or takes too long counts as not
    // ended, so it can't hold up the cancellation. For that, catchError has to follow the timeout.
    return this.getWaiting().pipe(
      map((waiting) => !waiting),
      timeout(READ_PATIENCE_MS),
      catchError(() => of(false)),
      switchMap((hasEnded) => {
        // The cancellation is posted in both cases. If the request had already ended, its absence
        // proves nothing, so the bank's own answer stands alone; otherwise findCancelled may serve
        // as proof.
        const answer$ = this.api.postCancelRequest();
        return hasEnded ? answer$ : answer$.pipe(acceptIfDone<unknown>(findCancelled));
      }),
    );
  }

  /**
   * Only the status PENDING counts: with another one the result is undefined, even if the answer
   * still carries a request.
   */
  private getWaiting(): Observable<EmergencyCashPendingRequest | undefined> {
    return this.api
      .getPending()
      .pipe(
        map(({ status, emergencyCashPendingRequest }) =>
          status === 'PENDING' ? emergencyCashPendingRequest : undefined,
        ),
      );
  }
}
