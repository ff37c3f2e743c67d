import { TestBed } from '@angular/core/testing';
import { type Observable, of, Subject, throwError } from 'rxjs';

import type { ApiCallOptions } from '../http/json-request';
import { Request } from '../http/request';
import { Response } from '../http/response';
import { Loader } from './loader';
import { UnsettledTransaction } from './lost-answer';
import { type MfaCheckResult, MfaService } from './mfa.service';
import { transaction } from './record';
import { FacadeStore } from './response-store';
import { TransactionalUtil } from './transactional-util';

class Payment extends transaction({ amount: 'number', pin: 'string' }) {}

/** A bank that pays, and whose answers can get lost. */
class Bank {
  readonly paid: number[] = [];
  readonly calls: string[] = [];
  createdState = 'READY';
  loses: 'nothing' | 'the answer' | 'the request' = 'nothing';
  refusal?: number;
  isReadable = true;
  private readonly payments = new Map<string, Payment>();

  post = ({ body }: ApiCallOptions): Observable<Payment> => {
    const payment = new Payment({ ...body?.json(), id: `${this.payments.size + 1}`, state: this.createdState });
    this.payments.set(payment.id as string, payment);
    return this.answer('POST', payment);
  };
  patch = ({ params, body }: ApiCallOptions): Observable<Payment> => {
    const payment = this.payments.get(params?.['id'] as string) as Payment;
    this.calls.push('PATCH');
    if (this.refusal || this.loses === 'the request') return throwError(() => failure(this.refusal ?? 0));
    payment.state = (body as Payment).state;
    this.paid.push(payment.amount as number);
    return this.loses === 'nothing' ? of(new Payment(payment)) : throwError(() => failure(0));
  };
  read = ({ params }: ApiCallOptions): Observable<Payment> => {
    if (!this.isReadable) return throwError(() => failure(0));
    return this.answer('GET', this.payments.get(params?.['id'] as string) as Payment);
  };
  setState(id: string, state: string): void {
    (this.payments.get(id) as Payment).state = state;
  }
  private answer(call: string, payment: Payment): Observable<Payment> {
    this.calls.push(call);
    return of(new Payment(payment));
  }
}
const failure = (status: number) => Object.assign(new Response(new Request()), { isError: true, status });

describe('a two-phase transaction', () => {
  let bank: Bank;
  let store: FacadeStore<Payment>;
  let loader: Loader;
  let mfa: MfaService;

  beforeEach(() => {
    Request.headersTemplates = { default: {} };
    [bank, store, loader, mfa] = [new Bank(), new FacadeStore(), new Loader(), TestBed.inject(MfaService)];
  });

  function pay(amount = 100, operations: Partial<Bank> = {}) {
    const outcome: { check?: MfaCheckResult; failure?: unknown; ended?: boolean } = {};
    const body = new Payment({ amount, pin: `${Math.random()}`.padEnd(172, 'x') });
    const { post, patch, read } = { ...bank, ...operations };
    TestBed.inject(TransactionalUtil)
      .run({ body, post, patch, read, store, loader })
      .subscribe({
        next: (check) => (outcome.check = check),
        error: (error) => (outcome.failure = error),
        complete: () => (outcome.ended = true),
      });
    return outcome;
  }

  it('confirms at once what needs no second factor', () => {
    expect(pay()).toEqual({ check: { hasMfa: false, isSuccessMfa: true }, ended: true });
    expect([bank.calls, bank.paid, store.value?.state]).toEqual([['POST', 'PATCH'], [100], 'SUCCESS']);
  });

  it('pays only after a valid second factor', () => {
    bank.createdState = 'MFA';
    const cancelled = pay();
    expect(loader.isLoading$.value).toBe(true);
    mfa.cancelMfa();
    expect([cancelled.check, bank.paid]).toEqual([{ hasMfa: true, isSuccessMfa: false }, []]);
    expect(loader.isLoading$.value).toBe(false);

    const confirmed = pay();
    mfa.successMfa();
    mfa.successMfa();
    expect([confirmed.check, bank.paid]).toEqual([{ hasMfa: true, isSuccessMfa: true }, [100]]);
  });

  it('takes a double tap for one, whether the bank or the customer is awaited', () => {
    const created$ = new Subject<Payment>();
    const first = pay(100, { post: () => created$ });
    expect(pay()).toEqual({ ended: true });
    created$.next(new Payment({ id: '1', state: 'MFA' }));
    expect(pay()).toEqual({ ended: true });
    mfa.cancelMfa();
    expect([first.check?.isSuccessMfa, bank.calls]).toEqual([false, []]);
    expect(pay().check?.isSuccessMfa).toBe(true);
  });

  it('pays once when the bank pays and its answer is lost', () => {
    bank.loses = 'the answer';
    expect(pay().check?.isSuccessMfa).toBe(true);
    expect([bank.calls, bank.paid, store.value?.state]).toEqual([['POST', 'PATCH', 'GET'], [100], 'SUCCESS']);
  });

  it('looks first when the customer tries again without knowing', () => {
    bank.loses = 'the answer';
    bank.isReadable = false;
    expect(pay().failure).toBeInstanceOf(UnsettledTransaction);
    expect(pay().failure).toBeInstanceOf(UnsettledTransaction);
    bank.isReadable = true;
    bank.setState('1', 'PENDING');
    expect(pay().failure).toBeInstanceOf(UnsettledTransaction);
    bank.setState('1', 'SUCCESS');
    expect(pay().check?.isSuccessMfa).toBe(true);
    expect([bank.paid, store.value?.id, store.value?.state]).toEqual([[100], '1', 'SUCCESS']);

    bank.loses = 'nothing';
    pay();
    expect(bank.paid).toEqual([100, 100]);
  });

  it('does not take another payment for a second try', () => {
    bank.loses = 'the answer';
    bank.isReadable = false;
    pay(100);
    bank.loses = 'nothing';
    expect(pay(250).check?.isSuccessMfa).toBe(true);
    expect(bank.paid).toEqual([100, 250]);
  });

  it.each([
    ['the request never arrived', 'the request', undefined, ['POST', 'PATCH', 'GET']],
    ['the bank refused', 'nothing', 403, ['POST', 'PATCH']],
  ] as const)('fails when %s, and then starts afresh', (_case, loses, refusal, calls) => {
    Object.assign(bank, { loses, refusal });
    const { failure } = pay();
    const kept: unknown[] = [];
    store.currentError$.subscribe((error) => kept.push(error));
    expect(failure).toBeInstanceOf(Response);
    expect(bank.calls).toEqual(calls);
    Object.assign(bank, { loses: 'nothing', refusal: undefined });
    expect([pay().check?.isSuccessMfa, bank.paid]).toEqual([true, [100]]);
    expect(kept).toEqual([failure, undefined]);
  });
});

describe('the second factor', () => {
  it('is heard by the newest check only', () => {
    const mfa = TestBed.inject(MfaService);
    const shown: boolean[] = [];
    mfa.isMfaHubShown$.subscribe((isShown) => shown.push(isShown));
    mfa.successMfa();
    const results: unknown[] = [];
    mfa.checkMfa({ state: 'MFA' }).subscribe(() => results.push('older'));
    mfa.checkMfa({ state: 'MFA' }).subscribe((check) => results.push(check, shown.at(-1)));
    mfa.successMfa();
    expect(results).toEqual([{ hasMfa: true, isSuccessMfa: true }, false]);
    expect(shown).toEqual([false, true, false]);
  });

  it('closes the hub when the caller leaves', () => {
    const mfa = TestBed.inject(MfaService);
    mfa.checkMfa({}).subscribe().unsubscribe();
    const shown: boolean[] = [];
    mfa.isMfaHubShown$.subscribe((isShown) => shown.push(isShown));
    expect(shown).toEqual([false]);
  });

  it('counts down to 0, or keeps the value at which it was stopped', () => {
    vi.useFakeTimers();
    const mfa = TestBed.inject(MfaService);
    const seconds: (number | undefined)[] = [];
    mfa.countdown$.subscribe((left) => seconds.push(left));
    mfa.initCountdown(3);
    vi.advanceTimersByTime(1000);
    mfa.initCountdown(2);
    vi.advanceTimersByTime(9000);
    mfa.initCountdown(9);
    vi.advanceTimersByTime(0);
    mfa.stopCountdown();
    vi.advanceTimersByTime(9000);
    expect(seconds).toEqual([undefined, undefined, 3, 2, undefined, 2, 1, 0, undefined, 9]);
    vi.useRealTimers();
  });
});
