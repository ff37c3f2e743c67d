import { inject, Injectable } from '@angular/core';
import { TranslateService } from '@ngx-translate/core';
import { defer, EmptyError, finalize, firstValueFrom, Observable, throwError, timeout } from 'rxjs';

import { ToldFailure } from '../http/response';
import { LostAnswers, type UnsettledOfResource } from './lost-answer';
import { MfaService } from './mfa.service';
import { State } from './state';
import type {
  Confirmation,
  ConfirmationOptions,
  Creation,
  TransactionCall,
  TransactionRecord,
  TransactionResult,
} from './transaction-call';
import { TransactionDesk } from './transaction-desk';
import { endsSession, FailedTransaction, UnsettledTransaction, wasRefused } from './transaction-failure';
import { TransactionRunner } from './transaction-runner';
import { copyOf, hasFailed, isOpen, isUndone, PATCH_PATIENCE_MS } from './transaction-state';

/** A creation may carry attachments: it gets this long, and the time that a slow line needs for its body. */
const POST_PATIENCE_MS = 30_000;
const SLOW_LINE_BYTES_PER_MS = 10;

/**
 * Runs what moves money or changes a contract, so that it happens once. Nothing is sent before a stream is subscribed;
 * from then on the call runs to its end, even if the screen has gone. A stream ends without a value after a second tap,
 * when the customer chooses not to send, and when the session ends.
 */
@Injectable({ providedIn: 'root' })
export class TransactionalUtil {
  private readonly desk = inject(TransactionDesk);
  private readonly lostAnswers = inject(LostAnswers);
  private readonly mfaService = inject(MfaService);
  private readonly translate = inject(TranslateService, { optional: true });
  private readonly runner = inject(TransactionRunner);
  private readonly times = new WeakMap<TransactionRecord, number>();

  /** Creates the transaction, asks for the second factor and confirms. */
  run<R extends TransactionRecord>(call: Creation<R> & ConfirmationOptions<R>): Observable<TransactionResult<R>> {
    return this.once(call, call.store ?? call.resource, async (unsettled) =>
      this.carryOut(call, unsettled, await this.post(call, unsettled)),
    );
  }

  /** Only creates it, for a review that shows what the bank has worked out. `confirm` or `withdraw` follows. */
  create<R extends TransactionRecord>(call: Creation<R>): Observable<R> {
    return this.once(call, call.store ?? call.resource, (unsettled) => this.post(call, unsettled));
  }

  /** When this record was asked for. Its price is as old, also when `create` returns the record of an earlier try. */
  timeOf(record: TransactionRecord | undefined): number | undefined {
    return record && this.times.get(record);
  }

  /** Asks for the second factor of a created record and confirms it. Called again, it settles that same record. */
  confirm<R extends TransactionRecord>(call: Confirmation<R> & { record: R }): Observable<TransactionResult<R>> {
    const { record, resource } = call;
    return this.once(call, `${resource}/${record.id}`, async (unsettled) => {
      // The second factor is for the record that the bank named last, so this one is read after any other.
      if (!(await unsettled.has(record.id)) && (await this.askAboutEarlier(unsettled))) await unsettled.read(record.id);
      return this.carryOut(call, unsettled, record);
    });
  }

  /**
   * Drops a created record, and emits whether the bank has done so. It never fails, and sends nothing for a record
   * that is absent, over, being confirmed or unsettled.
   */
  withdraw<R extends TransactionRecord>(call: TransactionCall<R> & { record?: R | null }): Observable<boolean> {
    const { record, resource, store } = call;
    return defer(async () => {
      if (!record?.id || record.state === State.SUCCESS || hasFailed(record)) return false;
      const unsettled = this.lostAnswers.of(call);
      if (this.runner.isRunning(`${resource}/${record.id}`) || (await unsettled.has(record.id))) return false;
      const answer = await unsettled.cancel(record);
      if (answer && store?.value?.id === record.id) store.set(answer);
      if (hasFailed(answer)) await unsettled.forget(record.id); // the bank may have refused it before
      return !!answer && answer.state !== State.SUCCESS;
    });
  }

  private once<R extends TransactionRecord, T>(
    call: TransactionCall<R>,
    key: unknown,
    steps: (unsettled: UnsettledOfResource<R>) => Promise<T>,
  ): Observable<T> {
    return this.runner.once(key, () => steps(this.lostAnswers.of(call)), call);
  }

  /** The record to confirm: a new one, unless the customer is trying an earlier one again whose price still holds. */
  private async post<R extends TransactionRecord>(call: Creation<R>, unsettled: UnsettledOfResource<R>): Promise<R> {
    const earlier = await unsettled.firstTry(call);
    await unsettled.dropRefused(earlier && !this.isPriceOver(call, earlier) ? earlier : undefined);
    let record = await unsettled.firstTry(call);
    if (!record || this.isPriceOver(call, record)) {
      await this.askAboutEarlier(unsettled, record);
      const time = Date.now();
      record = await firstValueFrom(this.creation(call));
      if (hasFailed(record)) throw this.failed();
      this.times.set(record, time);
      unsettled.noteTry(call, record);
    }
    call.store?.set(record);
    return record;
  }

  private isPriceOver<R extends TransactionRecord>({ priceSeconds }: Creation<R>, record: R): boolean {
    const seconds = priceSeconds?.(record);
    return !!seconds && Date.now() >= (this.timeOf(record) ?? 0) + seconds * 1000;
  }

  /** Giving up on it is safe: a record that nobody confirms is never carried out. */
  private creation<R extends TransactionRecord>({ body, params, post, query }: Creation<R>): Observable<R> {
    const patience = POST_PATIENCE_MS + JSON.stringify(body.json()).length / SLOW_LINE_BYTES_PER_MS;
    const silence$ = throwError(() => new ToldFailure(this.translate?.instant('common.page.no_response')));
    return post({ body, ...(params && { params }), ...(query && { query }) }).pipe(
      timeout({ first: patience, with: () => silence$ }),
    );
  }

  /**
   * Ends the call unless the customer wants to send despite unsettled transactions. The result says whether there were
   * any. The `outdated` one is cancelled if it still waits, and needs no question then.
   */
  private async askAboutEarlier<R extends TransactionRecord>(
    unsettled: UnsettledOfResource<R>,
    outdated?: R,
  ): Promise<boolean> {
    const { host } = this.desk;
    const entries = await unsettled.entries();
    for (const { id, time } of entries) {
      const found = await unsettled.read(id);
      const record = outdated?.id === id ? await unsettled.cancelOpen(outdated, found) : found;
      // The session has ended meanwhile.
      if (host !== this.desk.host) throw new EmptyError();
      const isDone = record?.state === State.SUCCESS;
      const maySend = hasFailed(record) || !!(await host?.askToSend({ time, isDone }));
      if (maySend || (isDone && host === this.desk.host)) await unsettled.forget(id);
      if (!maySend) throw new EmptyError();
    }
    return entries.length > 0;
  }

  private async carryOut<R extends TransactionRecord>(
    call: Confirmation<R>,
    unsettled: UnsettledOfResource<R>,
    record: R,
  ): Promise<TransactionResult<R>> {
    if (await unsettled.has(record.id)) return this.tryAgain(call, unsettled, record);
    const check = await firstValueFrom(this.mfaService.checkMfa(call.secondFactor ? { state: State.READY } : record));
    if (!check.isSuccessMfa) return { ...check, record };

    const answer$ = this.confirmation(call, record);
    // Before it is sent: the app may be closed while the response is on its way.
    await unsettled.add(record.id as string);
    const answer = await firstValueFrom(answer$).catch(async (failure: unknown) => {
      if (failure instanceof EmptyError) throw failure;
      if (!wasRefused(failure)) return this.outcomeOf(record, await unsettled.read(record.id));
      // It may be the refusal of a repeat: then the bank has carried out the first one. Some resources have no look-up.
      const found = endsSession(failure) ? null : await unsettled.look(record.id);
      if (found !== null) return this.outcomeOfRefused(failure, call, unsettled, record, found);
      await unsettled.forget(record.id);
      throw failure;
    });
    return { ...check, record: await this.settle(call, unsettled, record, answer) };
  }

  /** Reads an unsettled record, and confirms the same id again if it still waits: the bank carries it out once. */
  private async tryAgain<R extends TransactionRecord>(
    call: Confirmation<R>,
    unsettled: UnsettledOfResource<R>,
    record: R,
  ): Promise<TransactionResult<R>> {
    const found = await unsettled.read(record.id);
    const state = call.read ? found?.state : State.READY;
    const hasMfa = state === State.MFA && call.secondFactor !== 'none';
    let answer: R | undefined;
    if (isOpen(state)) {
      const mayConfirm = !hasMfa || (await firstValueFrom(this.mfaService.checkMfa({ state }))).isSuccessMfa;
      // Neither a cancel nor a refusal says anything about the first confirmation, which may have arrived meanwhile.
      answer = mayConfirm
        ? await firstValueFrom(this.confirmation(call, record)).catch((failure: unknown) =>
            this.outcomeAfter(failure, call, unsettled, record),
          )
        : this.outcomeOf(record, await unsettled.read(record.id));
    }
    answer ??= this.outcomeOf(record, found);
    return { hasMfa, isSuccessMfa: true, record: await this.settle(call, unsettled, record, answer) };
  }

  /** What became of a record whose second confirmation has failed. */
  private async outcomeAfter<R extends TransactionRecord>(
    failure: unknown,
    call: Confirmation<R>,
    unsettled: UnsettledOfResource<R>,
    record: R,
  ): Promise<R> {
    const found = await unsettled.read(record.id);
    return wasRefused(failure)
      ? this.outcomeOfRefused(failure, call, unsettled, record, found)
      : this.outcomeOf(record, found);
  }

  /** What became of a record that the bank refuses to confirm. The refusal is told if nothing was carried out. */
  private async outcomeOfRefused<R extends TransactionRecord>(
    failure: unknown,
    call: Confirmation<R> & Partial<Creation<R>>,
    unsettled: UnsettledOfResource<R>,
    record: R,
    found: R | undefined,
  ): Promise<R> {
    // The next `run` creates a new record, so an earlier confirmation of this one may no longer be carried out.
    const left = call.body ? await unsettled.cancelOpen(record, found) : found;
    if (!isUndone(left)) return this.outcomeOf(record, left);
    // The bank may still be at work on it: the next one looks it up first.
    await (isOpen(left?.state) ? unsettled.setRefused(record.id, true) : unsettled.forget(record.id));
    throw failure;
  }

  private confirmation<R extends TransactionRecord>(call: Confirmation<R>, record: R): Observable<R> {
    const body = copyOf(call.confirmWith?.(record) ?? record, { state: State.SUCCESS });
    const params = { ...call.params, id: record.id as string };
    return defer(() => call.patch({ params, body })).pipe(
      timeout(PATCH_PATIENCE_MS),
      finalize(() => this.desk.confirmed$.next()),
    );
  }

  /** The record as a look-up found it, if that was final. Some look-ups bring little more than the state. */
  private outcomeOf<R extends TransactionRecord>(record: R, found?: R): R {
    if (found?.state === State.SUCCESS || hasFailed(found)) return copyOf(record, found?.json());
    throw new UnsettledTransaction(this.translate?.instant('common.error_message.unsettled_transaction'));
  }

  private async settle<R extends TransactionRecord>(
    { store }: TransactionCall<R>,
    unsettled: UnsettledOfResource<R>,
    { id }: R,
    answer: R,
  ): Promise<R> {
    this.desk.confirmed$.next(); // it may have arrived long after its request
    await unsettled.forget(id);
    answer.id ??= id;
    store?.set(answer);
    if (hasFailed(answer)) throw this.failed();
    return answer;
  }

  private failed(): FailedTransaction {
    return new FailedTransaction(this.translate?.instant('common.error_message.failed_transaction'));
  }
}
