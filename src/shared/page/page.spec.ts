/*
 * Tests `pageAction`, `eventSender` and `pageLoad` against requests that are answered by hand.
 * Each call of `request` adds a Subject to `requests`, so a test decides when and in which order
 * responses arrive, and the length of the list tells how often the bank was asked. Events to the
 * flow and reports to the error handler end in two mocks. All three functions call `inject`, so
 * they have to be made inside an injection context.
 */
import { ErrorHandler } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { Subject } from 'rxjs';

import { ActiveFlow } from '#core/flows/active-flow';
import { FailedTransaction } from '#core/records/transaction-failure';
import { QuiLoaderService } from '#kit/overlays/loader/loader.service';
import { provideTestTexts } from '#kit/testing/test-texts';

import { eventSender } from './event-sender';
import { pageAction, type PageActionOptions } from './page-action';
import { pageLoad } from './page-load';

const handleError = vi.fn();
const sendEvent = vi.fn();
let requests: Subject<unknown>[];
/**
 * `push` returns the new length, so the index less 1 is the Subject just added: the first call
 * returns `requests[0]`.
 */
const request = () => requests[requests.push(new Subject()) - 1];

beforeEach(() => {
  // The mocks are shared by the whole file, and calls left from an earlier test would spoil the
  // counts.
  vi.clearAllMocks();
  requests = [];
  TestBed.configureTestingModule({
    providers: [
      provideTestTexts(),
      { provide: ActiveFlow, useValue: { sendEvent } },
      { provide: ErrorHandler, useValue: { handleError } },
    ],
  });
});

describe('the action of a page', () => {
  // Making the action sends nothing yet; each test calls `run` itself.
  const makeAction = (options: PageActionOptions<unknown> = { next: 'success' }) =>
    TestBed.runInInjectionContext(() => pageAction(request, options));

  it('pays once for taps during the request and before the next page is there', () => {
    const pay = makeAction();
    const isBlocked: boolean[] = [];
    TestBed.inject(QuiLoaderService).isLoading$.subscribe((is) => isBlocked.push(is));
    pay.run();
    pay.run();
    requests[0].next({ isSuccessMfa: true });
    // This tap comes after the success. It may send the event again, but must not add a second
    // request.
    pay.run();
    expect(requests).toHaveLength(1);
    expect(sendEvent).toHaveBeenCalledWith({ name: 'success' });
    expect(isBlocked).toEqual([false, true, false]);
  });

  // None of these counts as a success, so no event is sent and the next `run` makes a second
  // request.
  it.each<[string, (response: Subject<unknown>) => void]>([
    ['a code that was given up', (response) => response.next({ isSuccessMfa: false })],
    ['a refusal', (response) => response.error({ status: 400 })],
    ['an end without a result', (response) => response.complete()],
  ])('stays on the page after %s, and can be tried again', (_case, respond) => {
    const pay = makeAction();
    pay.run();
    respond(requests[0]);
    pay.run();
    expect(sendEvent).not.toHaveBeenCalled();
    expect(requests).toHaveLength(2);
  });

  // A 400 sends the event named in `failed` and stays away from the error handler. A 401 does the
  // reverse: no event, one report.
  it.each([
    [400, [[{ name: 'cancel' }]], 0],
    [401, [], 1],
  ])('leaves a failure of status %i to the page unless the session is over', (status, events, reports) => {
    makeAction({ failed: 'cancel' }).run();
    requests[0].error({ status });
    expect(sendEvent.mock.calls).toEqual(events);
    expect(handleError).toHaveBeenCalledTimes(reports);
  });

  // Not every error status is a refusal: 408, 502 and 0 send no `refused` event and go to the
  // error handler instead.
  it.each([
    [{ status: 400 }, true],
    [new FailedTransaction(), true],
    [{ status: 408 }, false],
    [{ status: 502 }, false],
    [{ status: 0 }, false],
  ])('leaves the page for %j: %s', (failure, isRefused) => {
    makeAction({ refused: 'back' }).run();
    requests[0].error(failure);
    expect(sendEvent.mock.calls).toEqual(isRefused ? [[{ name: 'back' }]] : []);
    expect(handleError).toHaveBeenCalledTimes(isRefused ? 0 : 1);
  });
});

it('a page reports what its flow knows, and nothing else compiles', () => {
  // `as const` keeps the names as literal types. As plain strings they would let the misspelt
  // event compile.
  const cards = {
    moduleName: 'private/cards',
    flowName: 'cards',
    steps: { list: 'list' },
    events: { shut: 'shut' },
  } as const;
  // The expected errors exist only for the type checker; at run time these lines are executed like
  // the others. The actions are made but never run, so no request starts.
  TestBed.runInInjectionContext(() => {
    const send = eventSender(cards);
    send('shut');
    // @ts-expect-error -- misspelt
    send('lsit');
    pageAction(request, { flow: cards, next: 'list' });
    // @ts-expect-error -- an event of its own, without the names of its flow
    pageAction(request, { next: 'list' });
  });
  expect(sendEvent).toHaveBeenCalledWith({ name: 'shut' });
});

describe('the load of a page', () => {
  // The load isn't lazy, so `requests[0]` exists as soon as it is made.
  const makeLoad = () => TestBed.runInInjectionContext(() => pageLoad(request));

  it('shows the newest request, whichever response comes last', () => {
    const load = makeLoad();
    load.retry();
    requests[1].next('new');
    // `retry` has already unsubscribed from this request, so its late response reaches nobody.
    requests[0].next('old');
    expect(load.value()).toBe('new');
  });

  it('keeps the value during a refresh, but not after it has failed', () => {
    const load = makeLoad();
    requests[0].next('100 SAR');
    load.refresh();
    // A refresh after a success leaves the status at "done", so no skeleton appears while
    // `requests[1]` is under way.
    expect([load.value(), load.isLoading()]).toEqual(['100 SAR', false]);
    requests[1].error({ status: 500 });
    expect([load.value(), load.failed()]).toEqual([undefined, true]);
  });

  // A numeric status, 0 included, marks a failure that the page tells itself. The 401 is reported
  // because it ends the session, the TypeError because it has no status.
  it.each([
    [{ status: 500 }, 0],
    [{ status: 0 }, 0],
    [{ status: 401 }, 1],
    [new TypeError('a fault of the app'), 1],
  ])('reports %o to the error handler %i times', (failure, reports) => {
    makeLoad();
    requests[0].error(failure);
    expect(handleError).toHaveBeenCalledTimes(reports);
  });
});
