/*
 * Checks how a journey declared by name is fetched, started and routed, with mocks in place of its
 * class, its texts and the list that holds it. The journey is reachable only through `loadMore`,
 * so a first start goes through that list, then through the class and the texts together. The
 * mocks are shared by the tests and cleared before each one.
 */
import { ErrorHandler } from '@angular/core';
import { TestBed } from '@angular/core/testing';

import { FlowManager } from './flow-manager';
import { journey, routesOf } from './journey';
import { FLOW_TEXTS_LOADER, provideJourneys } from './provide-flows';
import { FlowHarness, provideTestEngine, quietFlow } from './testing/flow-harness';

const cards = { moduleName: 'private/cards', flowName: 'cards', steps: { list: 'list', details: 'details' } } as const;
const texts = { en: () => Promise.resolve({ default: { 'cards.title': 'Cards' } }) };

describe('a flow that is known by its name', () => {
  const handleError = vi.fn();
  const load = vi.fn(() => Promise.resolve(quietFlow('cards', 'list')));
  const loadTexts = vi.fn((_texts: unknown) => Promise.resolve());
  const page = () => Promise.resolve(class {});
  const cardsJourney = journey(cards, { flow: load, texts, pages: { list: page, details: page } });
  const loadMore = vi.fn(() => Promise.resolve([cardsJourney]));
  let manager: FlowManager;

  beforeEach(() => {
    // Forgets the recorded calls but keeps the implementations, so the call counts below concern
    // one test each.
    vi.clearAllMocks();
    TestBed.configureTestingModule({
      providers: [
        provideTestEngine(),
        provideJourneys([], loadMore),
        { provide: FLOW_TEXTS_LOADER, useValue: loadTexts },
        { provide: ErrorHandler, useValue: { handleError } },
      ],
    });
    manager = TestBed.inject(FlowManager);
  });

  it('is fetched with its texts when it starts, and not before', async () => {
    expect(loadMore).not.toHaveBeenCalled();
    await manager.startFlow('cards');
    expect(new FlowHarness().address).toBe('/private/cards/cards-list');
    expect(loadTexts).toHaveBeenCalledExactlyOnceWith(texts);
  });

  it('can be fetched ahead, and stays the same flow', async () => {
    await manager.preloadFlows(['cards', 'unknown']);
    await manager.startFlow('cards');
    // The loader keeps the flow it created, so the start reuses it. The unknown name does not make
    // the preload fail.
    expect(load).toHaveBeenCalledOnce();
  });

  it.each([
    ['its class', load],
    ['the list of journeys', loadMore],
  ])('can be started again after %s could not be fetched', async (_what, fetch) => {
    // Only the first fetch fails. The failure must not be remembered, or the second start would
    // reject as well.
    fetch.mockRejectedValueOnce(new Error('offline'));
    await expect(manager.startFlow('cards')).rejects.toThrow('offline');
    expect(await manager.startFlow('cards')).toBe(true);
  });

  it('starts without texts that fail, and tells the error handler', async () => {
    loadTexts.mockRejectedValueOnce('offline');
    expect(await manager.startFlow('cards')).toBe(true);
    expect(handleError).toHaveBeenCalledWith('offline');
  });

  it('does not wait for ever for texts that never come', async () => {
    // The clock must be faked before the start, because the timer that limits the wait for texts
    // is set during it.
    vi.useFakeTimers();
    loadTexts.mockReturnValueOnce(new Promise(() => undefined));
    const start = manager.startFlow('cards');
    // The async variant also lets promises run, which the start needs to get as far as setting its
    // 5000 ms timer.
    await vi.advanceTimersByTimeAsync(5000);
    vi.useRealTimers();
    expect(await start).toBe(true);
  });

  it('has a route for each step', () => {
    // The parent path and its slash are cut off: "private/cards/cards-list" loses 8 characters and
    // becomes "cards/cards-list".
    expect(routesOf([cardsJourney], 'private').map(({ path }) => path)).toEqual([
      'cards/cards-list',
      'cards/cards-details',
    ]);
  });
});
