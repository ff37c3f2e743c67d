/*
 * Takes the busy indicator through its keys, its time limit, the streams it waits on and its end.
 * Each test gets a fresh service and collects every state it emits; the subscription starts before
 * any key is added, so the list opens with false. The fake clock is installed first, so that the
 * timeout of each key runs on it.
 */
import { TestBed } from '@angular/core/testing';
import { BehaviorSubject, NEVER, of, Subject, throwError } from 'rxjs';

import { BusyIndicatorService } from './busy-indicator.service';

describe('BusyIndicatorService', () => {
  let busy: BusyIndicatorService;
  let states: boolean[];

  beforeEach(() => {
    vi.useFakeTimers();
    TestBed.configureTestingModule({ providers: [BusyIndicatorService] });
    busy = TestBed.inject(BusyIndicatorService);
    states = [];
    busy.isBusy$.subscribe((isBusy) => states.push(isBusy));
  });
  afterEach(() => vi.useRealTimers());

  it('stays busy until every key is removed as often as it was added', () => {
    busy.addBusyIndicator('loading');
    busy.addBusyIndicator('loading');
    busy.removeBusyIndicator('something else');
    busy.removeBusyIndicator('loading');
    expect(busy.isBusy()).toBe(true);
    busy.removeBusyIndicator('loading');
    // The second add sends true again, but distinctUntilChanged drops the repeat, so two adds
    // leave a single true.
    expect(states).toEqual([false, true, false]);
  });

  it('gives up on a forgotten key after two minutes, counted for each key', () => {
    busy.addBusyIndicator('forgotten');
    vi.advanceTimersByTime(60_000);
    busy.addBusyIndicator('later');
    busy.addBusyIndicator('removed');
    busy.removeBusyIndicator('removed');
    // At 120 seconds the first key expires, while "later" has waited only 60 and keeps the service
    // busy until 180.
    vi.advanceTimersByTime(60_000);
    expect(busy.isBusy()).toBe(true);
    vi.advanceTimersByTime(60_000);
    expect(states).toEqual([false, true, false]);
  });

  // These streams fire while they are being subscribed to, so the key must be added before the
  // subscription; otherwise its removal would find nothing and the key would stay.
  it.each([
    ['a value', of(1), NEVER],
    ['a failure', throwError(() => 'offline'), NEVER],
    ['an error of the store', NEVER, of('error')],
  ])('stops waiting at %s', (_case, valueNotNull$, errorNotNull$) => {
    busy.waitForKernGetResponseSecure({ valueNotNull$, errorNotNull$ });
    expect(states).toEqual([false, true, false]);
  });

  it('follows a loader once, and forgets it when it ends', () => {
    const isLoading$ = new BehaviorSubject(false);
    const left$ = new Subject<void>();
    busy.listenLoaders([isLoading$, isLoading$], left$);
    expect(states).toEqual([false]);
    isLoading$.next(true);
    isLoading$.next(false);
    isLoading$.next(true);
    // The loader still says true here; ending the subscription runs its finalizer, which removes
    // the key and gives the last false.
    left$.next();
    expect(states).toEqual([false, true, false, true, false]);
    // The loader is accepted again only because the finalizer also took it out of the set of known
    // loaders.
    busy.listenLoader(isLoading$);
    expect(busy.isBusy()).toBe(true);
  });

  it('falls silent with its screen', () => {
    const isLoading$ = new BehaviorSubject(true);
    busy.listenLoader(isLoading$);
    busy.ngOnDestroy();
    isLoading$.next(false);
    busy.addBusyIndicator('late');
    // No false follows, because destroying empties the keys before it ends the streams, and the
    // finalizer then finds no key to remove.
    expect(states).toEqual([false, true]);
    expect(vi.getTimerCount()).toBe(0);
    expect(isLoading$.observed).toBe(false);
  });
});
