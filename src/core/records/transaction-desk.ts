import { Injectable } from '@angular/core';
import { BehaviorSubject, distinctUntilChanged, map, Subject } from 'rxjs';

/** All that the device keeps of a transaction whose outcome is unknown. */
export interface UnsettledEntry {
  readonly resource: string;
  readonly id: string;
  readonly time: number;
  /** How many results like its own the bank had before it was sent. */
  readonly before?: number;
  /** The customer has had time to read that it may have gone through. */
  readonly told?: boolean;
  /** The bank has refused it, and may be at work on it all the same. It is looked up before another one is sent. */
  readonly refused?: boolean;
}

/** What is known of an earlier transaction when the customer is about to send another. */
export interface EarlierTransaction {
  readonly time: number;
  /** True: it went through. False: it may still go through. */
  readonly isDone: boolean;
}

/** The unsettled transactions of one customer. Neither operation fails. */
export interface UnsettledList {
  load(): Promise<readonly UnsettledEntry[]>;
  change(change: (entries: readonly UnsettledEntry[]) => readonly UnsettledEntry[]): Promise<void>;
}

/** What transactions need of the app. The private shell attaches it. */
export interface TransactionHost {
  /** The list of the customer who is logged in now. */
  unsettledList(): UnsettledList;
  /** Whether the customer wants to send this transaction as well. */
  askToSend(earlier: EarlierTransaction): Promise<boolean>;
  /** Says that a transaction may have gone through. It needs no connection. */
  tellUnsettled(): void;
}

/**
 * Connects transactions with the rest of the app. It is small, because links and the error handler load it at the
 * start.
 */
@Injectable({ providedIn: 'root' })
export class TransactionDesk {
  private readonly running = new BehaviorSubject(0);

  /** Absent outside the private area. */
  host?: TransactionHost;
  /** Whether a transaction is between its first request and its result. */
  readonly isRunning$ = this.running.pipe(map(Boolean), distinctUntilChanged());

  /** Emits when a confirmation has ended: balances that were read before it may be wrong now. */
  readonly confirmed$ = new Subject<void>();

  /** Counts a transaction as running until the returned function is called. */
  begin(): () => void {
    this.running.next(this.running.value + 1);
    return () => this.running.next(this.running.value - 1);
  }
}
