/*
 * Plays a bank in memory against the real `TransactionalUtil` and checks that money moves once,
 * whatever happens to a request or its response. A test queues troubles per HTTP method, starts
 * payments and compares what the customer reads with the bank's calls and records. The host of
 * `TransactionDesk`, the second factor and the customer's decisions are simulated through
 * variables that `beforeEach` resets. The clock is fake, so nothing that waits for a timer goes on
 * until a helper advances it; `outcomeOf` moves it by 45 seconds and `resultOf` by one
 * millisecond. Those steps count towards patience, the age of a price and the age of a refusal.
 */
import { TestBed } from '@angular/core/testing';
import { concat, EMPTY, NEVER, type Observable, of, throwError } from 'rxjs';

import { FlowManager } from '../flows/flow-manager';
import type { ApiCallOptions } from '../http/json-request';
import { Loader } from './loader';
import { MfaService } from './mfa.service';
import { record, transaction } from './record';
import { FacadeStore } from './response-store';
import type { TransactionResult } from './transaction-call';
import { type EarlierTransaction, TransactionDesk, type UnsettledEntry } from './transaction-desk';
import { isUnsettled } from './transaction-failure';
import { TransactionalUtil } from './transactional-util';

class Account extends record({ balance: 'number', id: 'number' }) {}
/**
 * `pin` carries the long texts: 172 characters where two payments are compared, a million where
 * the size of the body matters.
 */
class Payment extends transaction({ account: Account, amount: 'number', pin: 'string' }) {}

/**
 * What becomes of one request: `arrives` says whether the bank gets it, `answer` what the app gets in place of the
 * real response.
 */
interface Trouble {
  /**
   * Left out, the request is lost on its way: it is counted in `calls`, but the bank's records
   * stay as they are.
   */
  arrives?: boolean;
  answer: Observable<Payment>;
}
/**
 * The error is a bare object, which is enough because the failure helpers read `status` from
 * whatever they are given.
 */
const fails = (status: number) => throwError(() => ({ status }));
/**
 * With status 0 there was no HTTP response at all. `cut` loses the request, `answerCut` only the
 * response; the app sees the same failure in both cases and has to look the record up to tell them
 * apart.
 */
const cut: Trouble = { answer: fails(0) };
const answerCut: Trouble = { arrives: true, answer: fails(0) };
/**
 * Such an answer does not touch the bank's own record, so a payment can read as done while `paid`
 * stays empty. Without an argument the answer has no state, which settles nothing.
 */
const says = (state?: string): Trouble => ({ answer: of(new Payment({ state })) });

/** A bank that carries each record out once. */
class Bank {
  readonly records: Payment[] = [];
  readonly calls: string[] = [];
  /**
   * The bodies as they were sent, cancellations included, since confirming and cancelling are both
   * a PATCH with a new state.
   */
  readonly patched: Payment[] = [];
  /**
   * Keyed by HTTP method. Requests take their troubles from the front, also across several tries,
   * and once a list is used up the bank works normally.
   */
  troubles: Record<string, Trouble[]> = {};
  createdState = 'READY';

  readonly resource = {
    resource: '/payments',
    post: ({ body }: ApiCallOptions) =>
      this.take('POST', () => {
        // The id is the index in `records`, so the first one is '0' and `patch` and `read` can
        // find it by number. It comes after the body's fields and replaces an id that the app has
        // sent along.
        this.records.push(new Payment({ ...body?.json(), id: `${this.records.length}`, state: this.createdState }));
        return this.records[this.records.length - 1];
      }),
    patch: ({ body, params }: ApiCallOptions) =>
      this.take('PATCH', () => {
        this.patched.push(body as Payment);
        // Changes the record in place and does not add one, so a second confirmation of the same
        // id still counts once in `paid`.
        return Object.assign(this.records[Number(params?.['id'])], { state: (body as Payment).state });
      }),
    read: ({ params }: ApiCallOptions) => this.take('GET', () => this.records[Number(params?.['id'])]),
  };

  /**
   * Derived from the records and not from the calls: two payments of 100 give [100, 100], one
   * payment confirmed twice gives [100].
   */
  get paid() {
    return this.records.filter(({ state }) => state === 'SUCCESS').map(({ amount }) => amount);
  }

  private take(method: string, work: () => Payment): Observable<Payment> {
    this.calls.push(method);
    const trouble = this.troubles[method]?.shift();
    // The work is done although its result is dropped: the bank has acted, and the app gets the
    // trouble's answer instead.
    if (trouble?.arrives) work();
    // The app gets a new object, not the bank's own. A test can therefore change
    // `bank.records[0].state` behind the app's back, and the app learns of it only by a look-up.
    return trouble?.answer ?? of(new Payment(work()));
  }
}

describe('a two-phase transaction', () => {
  let bank: Bank;
  let store: FacadeStore<Payment>;
  let util: TransactionalUtil;
  let flows: { flowStack: object[] };
  // `codes` counts how often a code was asked for, also when the customer cancels. `asked` holds
  // the `isDone` of each question about an earlier payment, `sendsToo` is the reply to it, and
  // `told` counts the notices of an unsettled payment.
  let customer: { codes: number; givesCode: boolean; asked: boolean[]; sendsToo: boolean; told: number };
  // The list that the host keeps of payments without a known outcome. Empty means that nothing is
  // left to ask about or to look up.
  let kept: readonly UnsettledEntry[];

  beforeEach(() => {
    vi.useFakeTimers();
    [bank, store, flows, kept] = [new Bank(), new FacadeStore(), { flowStack: [{}] }, []];
    customer = { codes: 0, givesCode: true, asked: [], sendsToo: false, told: 0 };
    // The object itself is provided, so a test that replaces `flows.flowStack` changes it for the
    // injected `FlowManager` too. That is how another journey begins.
    TestBed.configureTestingModule({ providers: [{ provide: FlowManager, useValue: flows }] });
    util = TestBed.inject(TransactionalUtil);
    // Set before any call runs, because the desk's host keeps the unsettled list and puts the
    // questions to the customer.
    TestBed.inject(TransactionDesk).host = {
      unsettledList: () => ({ load: async () => kept, change: async (change) => void (kept = change(kept)) }),
      // Notes the question first and then gives the customer's reply as the value of the comma
      // expression.
      askToSend: async ({ isDone }: EarlierTransaction) => (customer.asked.push(isDone), customer.sendsToo),
      tellUnsettled: () => customer.told++,
    };
    const mfa = TestBed.inject(MfaService);
    mfa.isMfaHubShown$.subscribe((isShown) => {
      if (!isShown) return;
      customer.codes++;
      // The reply comes 100 ms later on the fake clock, and `givesCode` is read at that moment,
      // not when the code is asked for.
      setTimeout(() => (customer.givesCode ? mfa.successMfa() : mfa.cancelMfa()), 100);
    });
  });
  afterEach(() => vi.useRealTimers());

  const payment = (changes = {}) => new Payment({ account: { balance: 900, id: 1 }, amount: 100, ...changes });
  // Reads `store` at the time of the call, so a test may put a new one in its place. `more` comes
  // last and can take away `store` or `read` by setting it to undefined.
  const start = (changes = {}, more = {}) => util.run({ ...bank.resource, body: payment(changes), store, ...more });

  /** What the customer has read 45 seconds later. */
  async function outcomeOf(call$: Observable<TransactionResult<Payment>>): Promise<string> {
    let outcome = 'still waiting';
    call$.subscribe({
      next: ({ isSuccessMfa }) => (outcome = isSuccessMfa ? 'done' : 'cancelled'),
      error: (failure) => (outcome = isUnsettled(failure) ? 'unsettled' : 'failed'),
      // A stream that completes after a value keeps the outcome of that value. 'stays' means that
      // it ended without one: a second tap, a decision not to send, or the end of the session.
      complete: () => (outcome = outcome === 'still waiting' ? 'stays' : outcome),
    });
    await vi.advanceTimersByTimeAsync(45_000);
    return outcome;
  }
  const pay = (changes = {}, more = {}) => outcomeOf(start(changes, more));
  async function payUnsettled(patch: Trouble, changes = {}): Promise<void> {
    // Losing the look-up as well is what leaves the payment unsettled, because after `answerCut` a
    // look-up would find SUCCESS. Both troubles are used up by this one try, so the next request
    // meets a working bank.
    bank.troubles = { PATCH: [patch], GET: [cut] };
    expect(await pay(changes)).toBe('unsettled');
  }

  // prettier-ignore
  it.each<[string, Bank['troubles'], string[], string, number[]]>([
    ['nothing goes wrong', {}, ['done', 'done'], 'POST PATCH POST PATCH', [100, 100]],
    ['the creation is cut', { POST: [answerCut] }, ['failed', 'done'], 'POST POST PATCH', [100]],
    ['the creation never answers', { POST: [{ arrives: true, answer: NEVER }] }, ['failed', 'done'], 'POST POST PATCH', [100]],
    ['the bank refuses', { PATCH: [{ answer: fails(400) }] }, ['failed', 'done'], 'POST PATCH GET PATCH POST PATCH', [100]],
    ['the bank refuses, and also to cancel it', { PATCH: [{ answer: fails(400) }, { answer: fails(400) }] }, ['failed', 'done'], 'POST PATCH GET PATCH GET GET PATCH POST PATCH', [100]],
    ['it is carried out before it can be cancelled', { PATCH: [{ answer: fails(409) }, { answer: of(new Payment({ state: 'SUCCESS' })) }] }, ['done'], 'POST PATCH GET PATCH', []],
    ['the browser repeats it, and the bank refuses the repeat', { PATCH: [{ arrives: true, answer: fails(400) }] }, ['done'], 'POST PATCH GET', [100]],
    ['the bank refuses, and can not be asked', { PATCH: [{ arrives: true, answer: fails(400) }], GET: [cut] }, ['unsettled', 'done'], 'POST PATCH GET GET', [100]],
    ['the bank refuses, and has no look-up', { PATCH: [{ answer: fails(400) }], GET: [{ answer: fails(404) }] }, ['failed'], 'POST PATCH GET', []],
    ['the bank no longer knows the session', { PATCH: [{ answer: fails(401) }] }, ['failed'], 'POST PATCH', []],
    ['the answer says FAILED', { PATCH: [says('FAILED')] }, ['failed', 'done'], 'POST PATCH POST PATCH', [100]],
    ['the answer says CANCELLED', { PATCH: [says('CANCELLED')] }, ['failed'], 'POST PATCH', []],
    ['the answer says PENDING', { PATCH: [says('PENDING')] }, ['done'], 'POST PATCH', []],
    ['the answer is cut', { PATCH: [answerCut] }, ['done'], 'POST PATCH GET', [100]],
    ['the answer never comes', { PATCH: [{ arrives: true, answer: NEVER }] }, ['done'], 'POST PATCH GET', [100]],
    ['nothing ever comes', { PATCH: [{ answer: NEVER }], GET: [{ answer: NEVER }] }, ['unsettled', 'done'], 'POST PATCH GET GET PATCH', [100]],
    ['a gateway gives up', { PATCH: [{ answer: fails(504) }] }, ['unsettled', 'done'], 'POST PATCH GET GET PATCH', [100]],
    ['a gateway says 408', { PATCH: [{ arrives: true, answer: fails(408) }] }, ['done'], 'POST PATCH GET', [100]],
    ['the look-up is empty', { PATCH: [answerCut], GET: [says()] }, ['unsettled', 'done'], 'POST PATCH GET GET', [100]],
    ['the bank is still at work', { PATCH: [answerCut], GET: [cut, says('PENDING')] }, ['unsettled', 'unsettled', 'done'], 'POST PATCH GET GET GET', [100]],
    ['the look-up says FAILED', { PATCH: [cut], GET: [says('FAILED')] }, ['failed', 'done'], 'POST PATCH GET POST PATCH', [100]],
    ['the second confirmation is refused as done', { PATCH: [cut, { arrives: true, answer: fails(409) }] }, ['unsettled', 'done'], 'POST PATCH GET GET PATCH GET', [100]],
    ['the second confirmation is refused', { PATCH: [cut, { answer: fails(400) }] }, ['unsettled', 'failed', 'done'], 'POST PATCH GET GET PATCH GET PATCH POST PATCH', [100]],
    ['the second is refused, and nobody knows of the first', { PATCH: [cut, { answer: fails(400) }], GET: [cut, says('READY'), cut] }, ['unsettled', 'unsettled'], 'POST PATCH GET GET PATCH GET', []],
    ['the session ends', { PATCH: [{ arrives: true, answer: EMPTY }] }, ['stays', 'done'], 'POST PATCH GET', [100]],
  ])('when %s', async (_case, troubles, read, calls, paid) => {
    bank.troubles = troubles;
    // The same payment is tried once per expected outcome. After a 504, for example, the look-up
    // finds READY, which is not final: 'unsettled'. The second try creates nothing, reads READY
    // again and confirms the same id: 'done', with the calls POST PATCH GET GET PATCH and one
    // payment of 100.
    for (const outcome of read) expect(await pay()).toBe(outcome);
    // No question is expected in any row, since trying the same payment again goes on with the
    // earlier one or replaces it when it has failed.
    expect([bank.calls.join(' '), bank.paid, customer.asked]).toEqual([calls, paid, []]);
  });

  it('pays only after a valid second factor, and once after a double tap', async () => {
    const loader = new Loader();
    bank.createdState = 'MFA';
    customer.givesCode = false;
    expect(await pay()).toBe('cancelled');
    customer.givesCode = true;
    // Both taps are subscribed before anything is awaited, so the second finds the key taken.
    // Without a store the key is the resource path, which the two calls share.
    const taps = [pay({}, { store: undefined, loader }), pay({}, { store: undefined, loader })];
    // Checked before the first await: the loader has to show from the tap on, not from the first
    // response.
    expect(loader.isLoading$.value).toBe(true);
    expect(await Promise.all(taps)).toEqual(['done', 'stays']);
    expect([bank.calls, bank.paid, loader.isLoading$.value]).toEqual([['POST', 'POST', 'PATCH'], [100], false]);
  });

  it('gives a creation with a large attachment more time', async () => {
    bank.troubles = { POST: [{ answer: NEVER }] };
    // The patience is 30,000 ms plus a millisecond for every 10 characters of the body, here about
    // 130,000 ms in all. After 45 seconds the creation must not have been given up.
    expect(await pay({ pin: 'a'.repeat(1_000_000) })).toBe('still waiting');
  });

  it('asks for the code again, and takes no cancel of that for a failure', async () => {
    bank.createdState = 'MFA';
    await payUnsettled(cut);
    // The store still holds the record as it was created, because an unsettled confirmation never
    // gets as far as `settle`.
    expect(store.value?.state).toBe('MFA');
    customer.givesCode = false;
    // The look-up finds MFA, so a code is asked for again. Cancelling it says nothing about the
    // first confirmation: the record is read once more, still waits, and stays unsettled instead
    // of reading as cancelled.
    expect(await pay()).toBe('unsettled');
    customer.givesCode = true;
    expect([await pay(), customer.codes, bank.records.length, kept]).toEqual(['done', 3, 1, []]);
  });

  it('takes a new balance for the same payment, and keeps what a bare look-up leaves out', async () => {
    await payUnsettled(answerCut);
    bank.troubles = { GET: [says('SUCCESS')] };
    expect(await pay({ account: { balance: 800, id: 1 } })).toBe('done');
    // The look-up brought only a state. `copyOf` passes over null values, so the id and the amount
    // of the created record survive in the store.
    expect([bank.paid, store.value?.id, store.value?.amount]).toEqual([[100], '0', 100]);
  });

  // The function runs between the two payments, and the object changes the body of the second. A
  // new store or journey makes it another payment even though its body is the same.
  it.each<[string, () => unknown, object?]>([
    ['another amount', () => undefined, { amount: 250 }],
    ['another account', () => undefined, { account: { balance: 900, id: 2 } }],
    ['another long text', () => undefined, { pin: 'b'.repeat(172) }],
    ['another store', () => (store = new FacadeStore())],
    ['another journey', () => (flows.flowStack = [{}])],
  ])('asks before it sends with %s', async (_case, change, changes) => {
    // Both long texts have 172 characters, so their length cannot tell them apart.
    const pin = 'a'.repeat(172);
    await payUnsettled(cut, { pin });
    change();
    // The look-up finds READY, so the question says that the first one is not done. The customer
    // declines, nothing is created, and the entry stays for the next try.
    expect(await pay({ pin, ...changes })).toBe('stays');
    // The first payment turns out to have gone through after all. The next question says so, and
    // `paid` then holds two: this one and the one that the customer knowingly adds.
    bank.records[0].state = 'SUCCESS';
    customer.sendsToo = true;
    expect(await pay({ pin, ...changes })).toBe('done');
    expect([customer.asked, bank.paid.length, kept]).toEqual([[false, true], 2, []]);
  });

  it('does not ask about a payment that has failed, or one of another resource', async () => {
    await payUnsettled(cut);
    // The unsettled list is looked at per resource, so the open entry of '/payments' raises no
    // question here.
    expect(await pay({ amount: 5 }, { resource: '/gifts' })).toBe('done');
    bank.records[0].state = 'FAILED';
    expect([await pay({ amount: 250 }), customer.asked, kept]).toEqual(['done', [], []]);
  });

  it('is on record before the answer, and tells of its loss even if the screen has gone', async () => {
    bank.troubles = { PATCH: [{ answer: NEVER }] };
    // Leaving the screen unsubscribes the caller but does not stop the steps. The loss has to be
    // told through the host, because nobody listens to the stream any more.
    start().subscribe().unsubscribe();
    await vi.advanceTimersByTimeAsync(1);
    // The entry is written before the request is sent. If the app were closed now, the next start
    // could still find the payment.
    expect(kept).toEqual([{ resource: '/payments', id: '0', time: expect.any(Number) }]);
    await vi.advanceTimersByTimeAsync(30_000);
    expect(customer.told).toBe(1);
  });

  it('confirms the same id again where the resource cannot be read', async () => {
    bank.troubles = { PATCH: [answerCut] };
    // With no look-up the second try assumes READY and confirms id '0' again. The bank had already
    // carried it out, and the repeat changes nothing.
    expect([await pay({}, { read: undefined }), await pay({}, { read: undefined })]).toEqual(['unsettled', 'done']);
    expect(bank.calls).toEqual(['POST', 'PATCH', 'PATCH']);
  });

  it('settles a refused payment that the bank can not cancel, and sends another one without a question', async () => {
    const refuse = (times: number) => (bank.troubles = { PATCH: Array(times).fill({ answer: fails(409) }) });
    // One refusal each for the confirmation, for cancelling it, and for cancelling it again at the
    // start of the next try.
    refuse(3);
    expect(await pay()).toBe('failed');
    expect(kept).toMatchObject([{ id: '0', told: true }]);
    // As the record could not be cancelled, the same payment goes on with it: one record, one
    // payment. A new record beside it could have been carried out as well.
    expect([await pay(), bank.records.length, bank.paid, kept]).toEqual(['done', 1, [100], []]);

    refuse(3);
    expect(await pay()).toBe('failed');
    expect([await pay({ amount: 250 }), customer.asked, bank.paid]).toEqual(['done', [], [100, 250]]);
  });

  it('asks after a refusal only if the payment has gone through all the same, or the bank can not say', async () => {
    bank.troubles = { PATCH: Array(3).fill({ answer: fails(409) }) };
    expect([await pay(), await pay({ amount: 5 }), customer.asked]).toEqual(['failed', 'done', []]);
    // With its look-ups cut, nobody can say what became of the refused record, so the customer is
    // asked with `isDone` false.
    bank.troubles = { GET: [cut, cut] };
    expect([await pay({ amount: 6 }), customer.asked]).toEqual(['stays', [false]]);
    bank.records[0].state = 'SUCCESS'; // the bank was at work on it
    expect([await pay({ amount: 6 }), customer.asked, bank.paid]).toEqual(['stays', [false, true], [100, 5]]);
  });

  it('forgets a refused payment that still waits after two minutes', async () => {
    bank.troubles = { PATCH: Array(3).fill({ answer: fails(409) }) };
    expect(await pay()).toBe('failed');
    // With the 45 seconds that `pay` takes, the refusal is about 165 seconds old. In the test
    // before, 45 seconds later, the refused payment was still remembered.
    await vi.advanceTimersByTimeAsync(120_000);
    expect([await pay({ amount: 5 }), kept]).toEqual(['done', []]);
  });

  it('knows a payment that sends its quote along by all but what the bank has given to that', async () => {
    bank.troubles = { PATCH: Array(3).fill({ answer: fails(409) }) };
    expect(await pay({ id: 'quote 1', correlationId: 'a' })).toBe('failed');
    // The id and the correlation id differ, yet it counts as the same payment: the record of the
    // first try is used and no second one is created.
    expect([await pay({ id: 'quote 2', correlationId: 'b' }), bank.records.length]).toEqual(['done', 1]);
  });

  it.each(['SUCCESS', 'CANCELLED'])('looks at a refused payment again, which is %s by now', async (state) => {
    // The refusal is followed by a cancellation that gets no answer, so the app cannot tell
    // whether it worked.
    bank.troubles = { PATCH: [{ answer: fails(409) }, { answer: NEVER }] };
    expect(await pay()).toBe('failed');
    bank.records[0].state = state;
    // The result is the same by two ways: a record that is SUCCESS is taken as the outcome and
    // nothing more is sent, while a cancelled one is replaced by a new payment.
    expect([await pay(), bank.paid, kept]).toEqual(['done', [100], []]);
  });

  it('is refused at once where the resource cannot be read', async () => {
    bank.troubles = { PATCH: [{ answer: fails(400) }] };
    // Without a look-up the refusal is taken at its word: no attempt to cancel, and no entry left
    // behind.
    expect([await pay({}, { read: undefined }), bank.calls, kept]).toEqual(['failed', ['POST', 'PATCH'], []]);
  });

  describe('that an earlier page created', () => {
    // Gives undefined when the stream ends without a value, which is how a test sees that the
    // customer chose not to send.
    const resultOf = async <T>(call$: Observable<T>) => {
      let result!: T;
      call$.subscribe((value) => (result = value));
      await vi.advanceTimersByTimeAsync(1);
      return result;
    };
    const create = (changes = {}) => resultOf(util.create({ ...bank.resource, body: payment(changes), store }));

    it('is neither withdrawn nor created anew while it is unsettled', async () => {
      const record = await create();
      bank.troubles = { PATCH: [answerCut], GET: [cut] };
      expect(await outcomeOf(util.confirm({ ...bank.resource, record }))).toBe('unsettled');
      // An unsettled record may already have been carried out, so `withdraw` returns before it
      // sends anything; the calls below hold no PATCH for it.
      expect(await resultOf(util.withdraw({ ...bank.resource, record }))).toBe(false);
      // `create` returns the earlier record without a POST, and confirming it finds by look-up
      // that the bank has carried it out.
      expect(await outcomeOf(util.confirm({ ...bank.resource, record: await create() }))).toBe('done');
      expect([bank.calls, bank.paid]).toEqual([['POST', 'PATCH', 'GET', 'GET'], [100]]);
    });

    it('keeps the age of its price, and makes room for a new one when that is over', async () => {
      const priceSeconds = () => 60;
      const quote = () => resultOf(util.create({ ...bank.resource, body: payment(), store, priceSeconds }));
      const first = await quote();
      const askedAt = util.timeOf(first);
      bank.troubles = { PATCH: [cut], GET: [cut] };
      expect(await outcomeOf(util.confirm({ ...bank.resource, record: first }))).toBe('unsettled');
      // About 45 seconds have passed of the 60 that the price holds, so the same record comes back
      // with its old time. A fresh time would make the price look newer than it is.
      expect(util.timeOf(await quote())).toBe(askedAt);
      await vi.advanceTimersByTimeAsync(20_000);
      // Now about 65 seconds have passed, so the price is over. The old record still waits and is
      // cancelled before the new one is created, which is why no question is needed.
      expect((await quote()).id).toBe('1');
      expect([bank.records[0].state, customer.asked, kept]).toEqual(['CANCELLED', [], []]);
    });

    it('is no reason to buy twice when its price is over but it went through', async () => {
      const quote = () => resultOf(util.create({ ...bank.resource, body: payment(), store, priceSeconds: () => 30 }));
      const record = await quote();
      bank.troubles = { PATCH: [answerCut], GET: [cut] };
      expect(await outcomeOf(util.confirm({ ...bank.resource, record }))).toBe('unsettled');
      // The price ended after 30 of the 45 seconds, but the look-up finds SUCCESS. That cannot be
      // cancelled, so the customer is asked, declines, and no second record is created.
      expect([await quote(), customer.asked, bank.records.length]).toEqual([undefined, [true], 1]);
    });

    it.each<[string, string, object, number, boolean[]]>([
      ['carries it out all the same', 'SUCCESS', {}, 1, []],
      ['carries it out, and another one is wanted', 'SUCCESS', { amount: 5 }, 1, [true]],
      ['has dropped it', 'CANCELLED', {}, 2, []],
      ['has left it open', 'READY', {}, 2, []],
    ])('gives way to a new one after a refusal, unless the bank %s', async (_case, state, changes, count, asked) => {
      const record = await create();
      bank.troubles = { PATCH: [{ answer: fails(409) }] };
      // `confirm` gets no body and therefore does not cancel after a refusal. The record is left
      // marked as refused, and the next `create` decides about it.
      expect(await outcomeOf(util.confirm({ ...bank.resource, record }))).toBe('failed');
      bank.records[0].state = state;
      await create(changes);
      // An open record must be cancelled before another takes its place, or both could be carried
      // out. Hence the last value: whatever the row, the first record no longer waits.
      expect([bank.records.length, customer.asked, bank.records[0].state === 'READY']).toEqual([count, asked, false]);
    });

    it.each<[string, object, number, string]>([
      ['the same payment goes on with it', {}, 0, '0'],
      ['another one does not', { amount: 5 }, 0, '1'],
      ['none does when its price is over', {}, 60_000, '1'],
    ])('that the bank refuses and can not cancel: %s', async (_case, changes, later, id) => {
      const quote = (other = {}) =>
        resultOf(util.create({ ...bank.resource, body: payment(other), store, priceSeconds: () => 100 }));
      const record = await quote();
      bank.troubles = { PATCH: Array(4).fill({ answer: fails(400) }) };
      expect(await outcomeOf(util.confirm({ ...bank.resource, record }))).toBe('failed');
      // The bank refuses to cancel it as well, so the very same object comes back instead of a
      // second record.
      expect(await quote()).toBe(record);
      expect(kept).toMatchObject([{ id: '0', refused: true, told: true }]);
      // The confirmation has used 45 of the 100 seconds for which the price holds. Another 60 make
      // 105, so even the same payment gets a new record.
      await vi.advanceTimersByTimeAsync(later);
      expect([(await quote(changes)).id, customer.asked]).toEqual([id, []]);
    });

    it('is asked about after a refusal if a fee was taken for it', async () => {
      const paid = { ...bank.resource, isPaid: () => true };
      const record = await resultOf(util.create({ ...paid, body: payment(), store }));
      bank.troubles = { PATCH: Array(9).fill({ answer: fails(400) }) };
      expect(await outcomeOf(util.confirm({ ...paid, record }))).toBe('failed');
      // The refusals are like those in the test above, where another payment went ahead without a
      // question. With a fee taken, the customer has to decide first.
      expect(await resultOf(util.create({ ...paid, body: payment({ amount: 5 }), store }))).toBeUndefined();
      expect(customer.asked).toEqual([false]);
    });

    it.each([400, 404])('is over once it was cancelled, also for a bank that then says %i', async (status) => {
      const record = await create();
      bank.troubles = { PATCH: [{ answer: fails(409) }] };
      expect(await outcomeOf(util.confirm({ ...bank.resource, record }))).toBe('failed');
      // The bank confirms the cancellation, so `withdraw` also forgets the entry that the refusal
      // had left.
      expect(await resultOf(util.withdraw({ ...bank.resource, record }))).toBe(true);
      bank.troubles = { GET: Array(9).fill({ answer: fails(status) }) };
      expect([(await create()).id, customer.asked, bank.calls.pop()]).toEqual(['1', [], 'POST']);

      // Here the app never hears that it was cancelled.
      bank.troubles = { PATCH: [{ answer: fails(409) }, answerCut], GET: [says('READY'), { answer: fails(status) }] };
      // The confirmation is refused and the look-up says READY. The cancellation arrives but its
      // answer is cut, and the next look-up gets 400 or 404. That counts as over, so the refusal
      // is told and nothing stays unsettled.
      expect(await pay({ amount: 5 })).toBe('failed');
      expect([await pay({ amount: 5 }), customer.asked, bank.paid]).toEqual(['done', [], [5]]);
    });

    it('is asked about in another journey if the bank has refused it, and carried it out all the same', async () => {
      const record = await create();
      bank.troubles = { PATCH: [{ answer: fails(409) }] };
      expect(await outcomeOf(util.confirm({ ...bank.resource, record }))).toBe('failed');
      bank.records[0].state = 'SUCCESS';
      flows.flowStack = [{}];
      // In the new journey the same body is not taken for another try of the first payment, so the
      // customer is asked, and told that the first one is done.
      expect([await create(), customer.asked]).toEqual([undefined, [true]]);
    });

    it('is withdrawn without a word, whether or not that works', async () => {
      const record = await create();
      bank.troubles = { PATCH: [cut] };
      expect(await resultOf(util.withdraw({ ...bank.resource, record, store }))).toBe(false);
      expect(await resultOf(util.withdraw({ ...bank.resource, record, store }))).toBe(true);
      // The cancelled answer goes to the store because the ids match; the record that was passed
      // in keeps its own state.
      expect([record.state, store.value?.state]).toEqual(['READY', 'CANCELLED']);
    });

    it('is confirmed along with others, after one code and with a body of its own', async () => {
      bank.createdState = 'MFA';
      const records = [await create(), await create({ amount: 250 })];
      const confirmWith = () => new Payment({ otpCode: '77' });
      // 'given' means that the code has been entered elsewhere: the check is made as for a READY
      // record, and no code is asked for although both records are in MFA.
      const calls = records.map((record) =>
        util.confirm({ ...bank.resource, record, confirmWith, secondFactor: 'given' }),
      );
      // `concat` subscribes to the second confirmation when the first has completed. Nothing is
      // sent before that, so the first is settled by then and raises no question.
      expect([await outcomeOf(concat(...calls)), customer.codes, bank.paid]).toEqual(['done', 0, [100, 250]]);
      // The body comes from `confirmWith` with the state added, and the fields of the record
      // itself, such as the amount, are not sent.
      expect(bank.patched[0].json()).toEqual(new Payment({ otpCode: '77', state: 'SUCCESS' }).json());
    });
  });
});
