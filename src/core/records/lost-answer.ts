import { inject, Injectable } from '@angular/core';
import { catchError, defer, firstValueFrom, of, timeout } from 'rxjs';

import { FlowManager } from '../flows/flow-manager';
import { State } from './state';
import type { Creation, TransactionCall, TransactionRecord } from './transaction-call';
import { TransactionDesk, type UnsettledEntry, type UnsettledList } from './transaction-desk';
import { isNotFound, isOver } from './transaction-failure';
import { copyOf, hasFailed, isOpen, PATCH_PATIENCE_MS } from './transaction-state';

export const READ_PATIENCE_MS = 10_000;
/** So long the bank may still be at work on what it has refused. */
export const REFUSED_MS = 120_000;
/** The balance fields of an account or a card inside a transaction. The first attempt may have changed them. */
const BALANCES = new Set(['availableCredit', 'balance', 'balanceShares', 'balanceUsd']);

/** A created record and what it was created from. It lives as long as its journey, and never reaches the storage. */
interface Try {
  readonly record: TransactionRecord;
  readonly content: string;
  readonly store?: object;
}

/**
 * Tracks which confirmations got no response, so that none of them is carried out twice. Features use
 * `TransactionalUtil`.
 */
@Injectable({ providedIn: 'root' })
export class LostAnswers {
  private readonly desk = inject(TransactionDesk);
  private readonly flowManager = inject(FlowManager, { optional: true });
  private readonly tries = new WeakMap<object, Try[]>();
  private readonly listWithoutHost = listInMemory();

  /** What the customer who is logged in now has sent to this address without a response. */
  to(resource: string): UnsettledRequests {
    return new UnsettledRequests(resource, this.desk.host?.unsettledList() ?? this.listWithoutHost);
  }

  /** For one call: it keeps to the customer and the journey in which it began. */
  of<R extends TransactionRecord>(call: TransactionCall<R>): UnsettledOfResource<R> {
    const journey = this.flowManager?.flowStack.at(-1) ?? this;
    const tries = this.tries.get(journey) ?? [];
    this.tries.set(journey, tries);
    return new UnsettledOfResource(call, this.desk.host?.unsettledList() ?? this.listWithoutHost, tries);
  }
}

/** What may have gone through at one address. */
export class UnsettledRequests {
  constructor(
    private readonly resource: string,
    private readonly list: UnsettledList,
  ) {}

  /** Oldest first. */
  async entries(): Promise<UnsettledEntry[]> {
    return (await this.list.load()).filter(({ resource }) => resource === this.resource);
  }
  async has(id?: string): Promise<boolean> {
    return (await this.entries()).some((entry) => entry.id === id);
  }
  add(id: string, before?: number): Promise<void> {
    const { resource } = this;
    const isOther = (one: UnsettledEntry) => one.resource !== resource || one.id !== id;
    return this.list.change((entries) => [...entries.filter(isOther), { resource, id, time: Date.now(), before }]);
  }
  /** The customer has read of a refusal, so no later login tells of it, unless it turns out to be unsettled again. */
  setRefused(id: string | undefined, refused: boolean): Promise<void> {
    const isMeant = (one: UnsettledEntry) => one.resource === this.resource && one.id === id;
    const change = { refused, told: refused };
    return this.list.change((entries) => entries.map((one) => (isMeant(one) ? { ...one, ...change } : one)));
  }
  forget(id?: string): Promise<void> {
    return this.list.change((entries) => entries.filter((one) => one.resource !== this.resource || one.id !== id));
  }
}

/** The unsettled transactions of one resource. */
export class UnsettledOfResource<R extends TransactionRecord> extends UnsettledRequests {
  constructor(
    private readonly call: TransactionCall<R>,
    list: UnsettledList,
    private readonly tries: Try[],
  ) {
    super(call.resource, list);
  }

  noteTry(creation: Creation<R>, record: R): void {
    this.tries.unshift({ record, content: contentOf(creation), store: creation.store });
  }

  /** Without those that the bank has refused. */
  override async entries(): Promise<UnsettledEntry[]> {
    return (await super.entries()).filter(({ refused }) => !refused);
  }

  /**
   * Cancels what the bank has refused. Where it can't, the same payment goes on with the record, which is `next`, and no
   * other needs to know of it. But if it was carried out or paid all the same, or the bank can't say, it is unsettled.
   */
  async dropRefused(next?: R): Promise<void> {
    for (const { id, refused, time } of await super.entries()) {
      if (!refused) continue;
      const found = await this.look(id, isOver);
      const left = found && (await this.cancelOpen(copyOf(found, { id }), found));
      if (left === null || hasFailed(left)) await this.forget(id);
      else if (!left || !isOpen(left.state) || this.call.isPaid?.(left)) await this.setRefused(id, false);
      else if (next?.id === id) next.state = left.state;
      else if (Date.now() - time > REFUSED_MS) await this.forget(id);
    }
  }

  /** The unsettled or refused record that this journey has created from the same content. */
  async firstTry(creation: Creation<R>): Promise<R | undefined> {
    const ids = (await super.entries()).map(({ id }): string | undefined => id);
    const content = contentOf(creation);
    const isSame = (one: Try) => one.content === content && one.store === creation.store;
    return this.tries.find((one) => ids.includes(one.record.id) && isSame(one))?.record as R | undefined;
  }

  /** Looks a transaction up at the bank; gives nothing when there is no look-up or no response. */
  async read(id?: string): Promise<R | undefined> {
    return (await this.look(id)) ?? undefined;
  }

  /** The same, but null when the bank has no look-up for it: none is known, or it says that there is nothing. */
  look(id?: string, isMissing = isNotFound): Promise<R | null | undefined> {
    const { params, read } = this.call;
    const answer$ = defer(() => (read && id ? read({ params: { ...params, id } }) : of(null))).pipe(
      timeout(READ_PATIENCE_MS),
      catchError((failure: unknown) => of(isMissing(failure) ? null : undefined)),
    );
    return firstValueFrom(answer$, { defaultValue: undefined });
  }

  /** Asks the bank to cancel a created record; gives nothing after a failure. */
  cancel(record: R, patience = PATCH_PATIENCE_MS): Promise<R | undefined> {
    const { params, patch } = this.call;
    const body = copyOf(record, { state: State.CANCELLED });
    const answer$ = defer(() => patch({ params: { ...params, id: record.id as string }, body }));
    return firstValueFrom(answer$.pipe(timeout(patience))).catch(() => undefined);
  }

  /**
   * Cancels a record that a look-up has `found` waiting: after that, no confirmation can carry it out any more. If the
   * bank refuses, the record is looked up once more.
   */
  async cancelOpen(record: R, found: R | undefined): Promise<R | undefined> {
    if (!isOpen(found?.state)) return found;
    const answer = await this.cancel(record, READ_PATIENCE_MS);
    if (answer?.state) return answer;
    const left = await this.look(record.id, isOver);
    return left === null ? copyOf(record, { state: State.CANCELLED }) : left;
  }
}

function contentOf<R>({ body, params, query, resource }: Creation<R>): string {
  // Each quote has its own, and some payments send theirs along.
  const json = { ...body.json(), correlationId: null, id: null, timestamp: null };
  return JSON.stringify([resource, params, query, json], function (this: unknown, name, value) {
    return this !== json && BALANCES.has(name) ? undefined : value;
  });
}

function listInMemory(): UnsettledList {
  let entries: readonly UnsettledEntry[] = [];
  return { load: async () => entries, change: async (change) => void (entries = change(entries)) };
}
