/*
 * Checks how a store, a loader, the two load functions and a paged list behave towards whoever
 * listens to them. The streams are read through one small recorder that turns values, failures and
 * ends into a plain list, so an expectation compares a whole history in its order. A store replays
 * its present state, so reading it again later shows what a late subscriber gets. Subjects take
 * the place of requests where a test has to decide which answer comes first.
 */
import { config, NEVER, of, Subject, Subscription, throwError } from 'rxjs';

import type { PagedResult } from '../http/pagination-util';
import { askInto, loadInto } from './load-into';
import { Loader } from './loader';
import { PagedList } from './paged-list';
import { FacadeStore } from './response-store';

/** Everything a stream gives from now on. */
function heard<T>(stream$: { subscribe(observer: object): Subscription }): (T | string)[] {
  // The list is returned at once and goes on growing, so a test can subscribe first, act, and
  // compare at the end.
  const events: (T | string)[] = [];
  stream$.subscribe({
    next: (value: T) => events.push(value),
    error: (error: string) => events.push(`failed: ${error}`),
    complete: () => events.push('ended'),
  });
  return events;
}

describe('a store', () => {
  it('skips an absent value but tells current$ that it is gone', () => {
    const store = new FacadeStore<string | null>();
    const [values, notNull, current] = [store.value$, store.valueNotNull$, store.current$].map((each$) => heard(each$));
    // Nothing is stored yet, so this must not emit: otherwise `current` would start with two
    // undefined entries.
    store.clear();
    store.set('a');
    store.set(null);
    store.clear();
    expect(values).toEqual(['a', null]);
    expect(notNull).toEqual(['a']);
    expect(current).toEqual([undefined, 'a', null, undefined]);
    // A late reader is replayed the cleared state, which `value$` filters out.
    expect(heard(store.value$)).toEqual([]);
  });

  it('keeps the error beside the value until it is cleared', () => {
    const store = new FacadeStore<string>();
    store.set('a');
    store.setError('e');
    expect([store.value, heard(store.error$)]).toEqual(['a', ['e']]);
    store.clearError();
    expect([store.value, heard(store.error$)]).toEqual(['a', []]);
  });

  it('ends or fails its value for later readers too', () => {
    const [ended, failed] = [new FacadeStore<string>(), new FacadeStore<string>()];
    ended.set('a', true);
    // The subject has completed, so no stream hears "b", yet the BehaviorSubject still stores it
    // for the synchronous getter.
    ended.set('b');
    failed.responseError('e');
    expect([heard(ended.value$), ended.value]).toEqual([['ended'], 'b']);
    expect(heard(failed.value$)).toEqual(['failed: e']);
    // `clear` reads the value first, and reading a BehaviorSubject that has failed throws its
    // error.
    expect(() => failed.clear()).toThrow();
  });
});

describe('a loader', () => {
  it('is busy until the last subscription has ended', () => {
    const loader = new Loader();
    const states = heard<boolean>(loader.isLoading$);
    const [one, other] = [NEVER.subscribe(), NEVER.subscribe()];
    loader.waitFor(one);
    loader.waitFor(other);
    one.unsubscribe();
    other.unsubscribe();
    // One entry for the start, one for each `waitFor` and one for each end. After the first end
    // the other subscription is still open, hence the third true.
    expect(states).toEqual([false, true, true, true, false]);
    loader.waitFor(Subscription.EMPTY);
    expect(loader.isLoading$.value).toBe(false);
    expect(() => loader.waitFor({} as Subscription)).toThrow("object isn't subscription type");
  });
});

describe('loading into a store', () => {
  const loader = new Loader();
  const unhandled: unknown[] = [];
  beforeEach(() => {
    unhandled.length = 0;
    config.onUnhandledError = (error) => unhandled.push(error);
  });
  afterEach(() => (config.onUnhandledError = null));

  it('drops the answer to an older question, whichever comes first', () => {
    const store = new FacadeStore<string>();
    const [older$, newer$] = [new Subject<string>(), new Subject<string>()];
    const older = heard(askInto(store, older$, loader));
    loadInto(store, newer$, loader);
    newer$.next('new');
    older$.next('old');
    // The newer question has ended the older stream without a value, and the loader stays busy
    // because `newer$` is still open.
    expect([store.value, older, loader.isLoading$.value]).toEqual(['new', ['ended'], true]);
    newer$.complete();
    expect(loader.isLoading$.value).toBe(false);
  });

  it('tells a failure once: to the app, or to the caller who waits for it', async () => {
    const store = new FacadeStore<string>();
    store.set('yesterday');
    loadInto(
      store,
      throwError(() => 'e1'),
      loader,
    );
    // The new try has dropped yesterday's value, so a failure does not leave an outdated one on
    // show.
    expect([store.value, heard(store.error$)]).toEqual([undefined, ['e1']]);
    expect(
      heard(
        askInto(
          store,
          throwError(() => 'e2'),
          loader,
        ),
      ),
    ).toEqual(['failed: e2']);
    // RxJS reports an unhandled error from a timer of its own, so the list is complete only after
    // this turn. "e2" is missing from it because its caller listens for errors.
    await new Promise((resolve) => setTimeout(resolve));
    expect(unhandled).toEqual(['e1']);

    loadInto(store, of('today'), loader);
    expect([store.value, heard(store.error$)]).toEqual(['today', []]);
  });
});

describe('a paged list', () => {
  it('appends one page at a time and can try again after a failure', () => {
    const pages = [new Subject<PagedResult<number[]>>(), new Subject<PagedResult<number[]>>()];
    // The running call is already counted, so the first one gets `pages[0]`.
    const asked = vi.fn(() => pages[asked.mock.calls.length - 1]);
    const list = new PagedList({ items: [1], pagination: { next: asked } }, (item: number) => `item ${item}`);

    const [first, second] = [heard(list.next()), heard(list.next())];
    pages[0].error('offline');
    // The second `next()` came while the first was pending, so it ended at once without asking for
    // a page.
    expect([first, second]).toEqual([['failed: offline'], ['ended']]);

    const again = heard(list.next());
    pages[1].next({ items: [2], pagination: {} });
    pages[1].complete();
    // It emits the whole list so far, not just the new page.
    expect(again).toEqual([['item 1', 'item 2'], 'ended']);
    expect([list.items, list.haveMorePages, list.havePendingRequest]).toEqual([['item 1', 'item 2'], false, false]);
    expect(heard(list.next())).toEqual(['ended']);
    // Four calls of `next()` led to two requests: one found a request pending, and the last found
    // no further page.
    expect(asked).toHaveBeenCalledTimes(2);
  });
});
