/*
 * Runs requests that must be carried out once against a small fake bank, which follows a script
 * for its answers and counts the orders it has carried out. A table row gives the outcomes of
 * successive tries of the same order, then the bank's calls in sequence and the number of orders
 * that came of them. Separate tests cover a refusal that has grown old, a page that is left early,
 * and requests that the bank takes only once. Time is faked, so long waits pass without delay.
 */
import { TestBed } from '@angular/core/testing';
import { EMPTY, NEVER, type Observable, of, throwError } from 'rxjs';

import { acceptIfDone, SingleRequests } from './single-requests';
import { isUnsettled } from './transaction-failure';

const fails = (status: number) => throwError(() => ({ status }));

/** A bank that carries out whatever arrives, as often as it arrives. */
class Bank {
  /**
   * Raised when a request arrives, even if its answer is lost, so 2 would mean that a repeat was
   * carried out as well.
   */
  orders = 0;
  readonly calls: string[] = [];
  /** For each request: whether it arrives, and what the app gets in place of the answer. */
  sent: { arrives?: boolean; answer: Observable<string> }[] = [];
  /**
   * Scripted answers to lookups. Once they are used up, a lookup goes by `orders`.
   */
  looks: Observable<string>[] = [];

  order(): Observable<string> {
    this.calls.push('POST');
    const trouble = this.sent.shift();
    // Without a script entry the request arrives and succeeds. An entry that leaves out `arrives`
    // never reaches the count.
    if (!trouble || trouble.arrives) this.orders++;
    return trouble?.answer ?? of('ordered');
  }
  look(): Observable<string> {
    this.calls.push('GET');
    return this.looks.shift() ?? (this.orders ? of('found') : EMPTY);
  }
}

describe('a request without a second phase', () => {
  let bank: Bank;
  let requests: SingleRequests;

  beforeEach(() => {
    vi.useFakeTimers();
    bank = new Bank();
    requests = TestBed.inject(SingleRequests);
  });
  afterEach(() => vi.useRealTimers());

  async function outcomeOf(answer$: Observable<string>): Promise<string> {
    // Remains if the stream neither emits nor fails, as when the session ends and the answer
    // completes empty.
    let outcome = 'stays';
    answer$.subscribe({
      next: (answer) => (outcome = answer),
      error: (failure) => (outcome = isUnsettled(failure) ? 'unsettled' : `refused ${failure.status}`),
    });
    // Has to outlast the wait for an answer and the lookup after it, or a request answered by
    // `NEVER` would still be open here.
    await vi.advanceTimersByTimeAsync(45_000);
    return outcome;
  }
  // The same kind and subject make a later call count as another try of the same request.
  const order = (subject = 'card 1') =>
    outcomeOf(requests.send({ kind: 'card', subject, send: () => bank.order(), find: () => bank.look() }));

  const cut = { answer: fails(0) };
  const answerCut = { arrives: true, answer: fails(0) };

  // prettier-ignore
  it.each<[string, Bank['sent'], Bank['looks'], string[], string, number]>([
    ['nothing goes wrong', [], [], ['ordered'], 'POST', 1],
    ['the bank refuses', [{ answer: fails(400) }], [], ['refused 400', 'ordered'], 'POST GET GET POST', 1],
    ['the bank refuses the repeat, and is still at work on the first one', [{ arrives: true, answer: fails(409) }], [EMPTY], ['refused 409', 'found'], 'POST GET GET', 1],
    ['the browser repeats it, and the bank refuses the repeat', [{ arrives: true, answer: fails(409) }], [], ['found'], 'POST GET', 1],
    ['the bank refuses, and can not be asked', [{ arrives: true, answer: fails(409) }], [fails(0)], ['unsettled', 'found'], 'POST GET GET', 1],
    ['the bank no longer knows the session', [{ answer: fails(401) }], [], ['refused 401'], 'POST', 0],
    ['the session is over at the next try', [{ answer: fails(400) }], [EMPTY, fails(401)], ['refused 400', 'refused 401', 'ordered'], 'POST GET GET GET POST', 1],
    ['the answer is cut', [answerCut], [], ['found'], 'POST GET', 1],
    ['the answer never comes', [{ arrives: true, answer: NEVER }], [], ['found'], 'POST GET', 1],
    ['the line breaks before the bank hears of it', [cut], [], ['unsettled', 'ordered'], 'POST GET GET POST', 1],
    ['the bank can not be asked either', [answerCut], [fails(0), fails(0)], ['unsettled', 'unsettled', 'found'], 'POST GET GET GET', 1],
    ['it arrives late, and a second one is refused', [answerCut, { answer: fails(409) }], [EMPTY, EMPTY], ['unsettled', 'found'], 'POST GET GET POST GET', 1],
    ['the second one is refused for good', [cut, { answer: fails(400) }], [], ['unsettled', 'refused 400'], 'POST GET GET POST GET', 0],
    ['the session ends', [{ arrives: true, answer: EMPTY }], [], ['stays', 'found'], 'POST GET', 1],
  ])('is carried out once when %s', async (_case, sent, looks, outcomes, calls, orders) => {
    Object.assign(bank, { sent, looks });
    // The tries share what is remembered of the request. In "it arrives late, and a second one is
    // refused", the first try posts, finds nothing and is unsettled. The second looks again in
    // vain, posts, gets 409, and its last lookup finds the first order: POST GET GET POST GET,
    // with one order.
    for (const outcome of outcomes) expect(await order()).toBe(outcome);
    expect([bank.calls.join(' '), bank.orders]).toEqual([calls, orders]);
  });

  it('is not looked for long after a refusal, when another order has brought the same', async () => {
    bank.sent = [{ answer: fails(400) }];
    expect(await order()).toBe('refused 400');
    // As if the same result had come about in another way: a lookup would now find it.
    bank.orders = 1;
    // With the 45 seconds inside `order`, the refusal is now 165 seconds old and no longer counts.
    // So the next try posts without a lookup instead of taking the other order for its own.
    await vi.advanceTimersByTimeAsync(120_000);
    expect([await order(), bank.calls.join(' '), bank.orders]).toEqual(['ordered', 'POST GET POST', 2]);
  });

  it('is looked for even if its page has gone, and no other one is taken for it', async () => {
    bank.sent = [{ arrives: true, answer: NEVER }];
    const call = { kind: 'card', subject: 'card 1', send: () => bank.order(), find: () => bank.look() };
    // Leaving the page does not stop the request, which runs on to its lookup.
    requests.send(call).subscribe().unsubscribe();
    await vi.advanceTimersByTimeAsync(1);
    expect(await order('card 2')).toBe('ordered');
    // The GET belongs to card 1, whose answer never came. Card 2 has no earlier try, so it is
    // posted without a lookup.
    expect([bank.calls.join(' '), bank.orders]).toEqual(['POST POST GET', 2]);
  });

  it.each<[string, Observable<string>, string]>([
    ['the work is done', of('gone'), 'gone'],
    ['it is not', EMPTY, 'refused 404'],
    ['the bank can not say', fails(0), 'refused 404'],
    ['the bank does not answer', NEVER, 'refused 404'],
  ])('that the bank takes only once ends well only if %s', async (_case, find$, outcome) => {
    // When the lookup is empty, fails or hangs, the first failure must come through: 404, not the
    // lookup's own status 0.
    expect(await outcomeOf((fails(404) as Observable<string>).pipe(acceptIfDone(() => find$)))).toBe(outcome);
  });
});
