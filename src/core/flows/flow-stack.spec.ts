/*
 * Runs the flow manager against flows whose start, pause, resume and finish answers are scripted,
 * and checks what ends up on the stack, in sight and in the page's data. Each test begins with
 * "auth" already started as the main flow, and `add` puts further flows within reach without
 * starting them. The tests then act through the manager or through a flow itself, and the harness
 * reads stack, page, data and address back from that same manager and the router. Tests of
 * overlapping changes leave the calls unawaited on purpose and let things settle before they look.
 */
import { TestBed } from '@angular/core/testing';
import { Router } from '@angular/router';
import type { Mock } from 'vitest';

import { FLOW_NOOP, FLOW_REFUSED, FlowBase, StepChoice } from './flow-base';
import { FlowData, Transition } from './flow-events';
import { FlowManager } from './flow-manager';
import { FlowHarness, provideTestEngine, quietFlow, settleFlows } from './testing/flow-harness';

describe('the flow stack', () => {
  let app: FlowHarness;
  let manager: FlowManager;

  /** Registers a flow with the steps "first" and "second" and watches its lifecycle. */
  function add(name: string, answers: Partial<Record<'start' | 'pause' | 'resume' | 'finish', unknown>> = {}) {
    const flow = new (quietFlow(name, 'first', 'second'))();
    // An operation without a scripted answer gives FLOW_NOOP, so a test names just the answers it
    // depends on. The `cancel` spy below has no replacement, so the flow's own `cancel` still
    // runs.
    for (const operation of ['start', 'pause', 'resume', 'finish'] as const) {
      vi.spyOn(flow, operation).mockImplementation(async () => (answers[operation] ?? FLOW_NOOP) as StepChoice);
    }
    vi.spyOn(flow, 'cancel');
    // The flow's name also ends its module name, which is why it appears twice in addresses:
    // "cards" shows its first step at /private/cards/cards-first.
    manager.registerFlows([flow], `private/${name}`);
    return flow as FlowBase & Record<'start' | 'pause' | 'resume' | 'finish' | 'cancel', Mock>;
  }

  beforeEach(async () => {
    TestBed.configureTestingModule({ providers: provideTestEngine() });
    // The harness injects the manager while it is being constructed, so the testing module must be
    // configured before this.
    app = new FlowHarness();
    manager = app.manager;
    // Choosing "second" on resume tells the two cases apart: auth/first means that "auth" was left
    // alone, auth/second that it was resumed.
    add('auth', { resume: { name: 'second' } });
    await manager.startFlow('auth');
  });

  it('starts a flow above the current one and comes back to the remembered step with the data handed back', async () => {
    const dashboard = add('dashboard');
    const cards = add('cards');
    await manager.startFlow('dashboard');
    // Leaves the first step, so that coming back to "second" proves the step was remembered;
    // `resume` answers FLOW_NOOP here and chooses nothing.
    await dashboard.startStep('second');
    const startData = { card: 1 };
    await dashboard.startFlow('cards', startData);
    expect([app.stack, app.address]).toEqual([['auth', 'dashboard', 'cards'], '/private/cards/cards-first']);
    expect(app.data).toBe(startData);
    expect(dashboard.pause).toHaveBeenCalledOnce();

    const result = { blocked: true };
    await manager.finishFlow(cards, result, { transition: Transition.Back });
    expect([app.stack, app.address]).toEqual([['auth', 'dashboard'], '/private/dashboard/dashboard-second']);
    // `resume` receives the very object that was handed to `finishFlow`, whereas the page reads
    // its content together with the transition.
    expect(dashboard.resume.mock.lastCall?.[0]).toBe(result);
    expect(app.data).toEqual({ blocked: true, transition: Transition.Back });
  });

  it('puts a flow in the place of the current one without resuming the one below', async () => {
    const auth = manager.getCurrentFlow() as FlowBase;
    const old = add('old');
    add('new');
    await manager.startFlow('old');
    // With `finish`, "old" is finished and "new" takes its place: auth, old becomes auth, new.
    // "auth" stays covered throughout, so its `resume` must not run.
    await manager.startFlow('new', {}, { finish: true });
    expect(app.stack).toEqual(['auth', 'new']);
    expect(old.finish).toHaveBeenCalledOnce();
    expect(auth.resume).not.toHaveBeenCalled();
  });

  // The columns are the label, the answer of `start`, the extras, the page and its data. The empty
  // object merely marks that the caller passes extras; the test body replaces it with the Fade
  // transition.
  it.each<[string, StepChoice, FlowData | undefined, string, FlowData]>([
    [
      'its own transition',
      { name: 'second', transition: Transition.Forward },
      {},
      'b/second',
      { transition: 'Forward' },
    ],
    [
      'none without extras',
      { name: 'second', transition: Transition.Forward },
      undefined,
      'b/second',
      { transition: 'None' },
    ],
    ['the caller’s transition', { name: 'second', data: { a: 1 } }, {}, 'b/second', { a: 1, transition: 'Fade' }],
  ])('shows the step that a starting flow chose with %s', async (_case, start, extras, page, data) => {
    add('b', { start });
    // The start data must not reach the page, since the chosen step brings its own. Forward beats
    // the caller's Fade, a step without a transition takes Fade, and without extras even Forward
    // ends as None.
    await manager.startFlow('b', { ignored: true }, { extras: extras && { transition: Transition.Fade } });
    expect([app.page, app.data]).toEqual([page, data]);
  });

  it('leaves everything in place when a lifecycle answer refuses', async () => {
    add('unwilling', { start: FLOW_REFUSED });
    expect(await manager.startFlow('unwilling')).toBe(false);
    // Refusing both ways out pins "sticky" on top: it can neither be finished nor be covered by
    // another flow.
    const sticky = add('sticky', { finish: FLOW_REFUSED, pause: FLOW_REFUSED });
    const other = add('other');
    await manager.startFlow('sticky');
    expect(await manager.finishFlow(sticky)).toBe(false);
    expect(await manager.startFlow('other')).toBe(false);
    // The current flow is asked to pause before the next one is asked to start, so a refusal there
    // means that "other" never hears of the attempt.
    expect(other.start).not.toHaveBeenCalled();
    expect([app.stack, app.page]).toEqual([['auth', 'sticky'], 'sticky/first']);
  });

  describe('when flow changes overlap', () => {
    it.each([
      ['finish, then start', false],
      ['start, then finish', true],
    ])('holds what it should: %s', async (_case, startFirst) => {
      add('dashboard');
      const old = add('old');
      add('new');
      await manager.startFlow('dashboard');
      await manager.startFlow('old');
      // Neither call is awaited, so the second arrives while the first is under way. Both orders
      // must turn auth, dashboard, old into auth, dashboard, new.
      if (startFirst) void manager.startFlow('new');
      void manager.finishFlow(old);
      if (!startFirst) void manager.startFlow('new');
      await settleFlows();
      expect([app.stack, app.page, app.address]).toEqual([
        ['auth', 'dashboard', 'new'],
        'new/first',
        '/private/new/new-first',
      ]);
    });

    it('starts a flow once at a double tap, and both taps learn how it went', async () => {
      const transfer = add('transfer');
      // Both calls are made before either can settle. The second must share the outcome of the
      // first instead of failing because the flow is already active.
      expect(await Promise.all([manager.startFlow('transfer'), manager.startFlow('transfer')])).toEqual([true, true]);
      expect(app.stack).toEqual(['auth', 'transfer']);
      expect(transfer.start).toHaveBeenCalledOnce();
    });

    it('removes one flow only when finishing is asked for twice', async () => {
      add('dashboard');
      const cards = add('cards');
      await manager.startFlow('dashboard');
      await manager.startFlow('cards');
      // The second request must not fall through to "dashboard", which is on top once "cards" has
      // gone.
      await Promise.all([manager.finishFlow(cards), manager.finishFlow(cards)]);
      expect(app.stack).toEqual(['auth', 'dashboard']);
    });

    it('shows nothing of a session that ended while a flow was starting or finishing', async () => {
      add('dashboard');
      const cards = add('cards');
      const transfer = add('transfer');
      await manager.startFlow('dashboard');
      await manager.startFlow('cards');
      const changes = [manager.finishFlow(cards), manager.startFlow('transfer')];
      // The reset overtakes both pending changes, which then resolve to false instead of
      // rejecting. Settling afterwards gives late work the chance to show itself before the
      // address is checked.
      await manager.resetFlowStack();
      expect(await Promise.all(changes)).toEqual([false, false]);
      await settleFlows();
      expect(transfer.start).not.toHaveBeenCalled();
      expect([app.stack, app.address]).toEqual([['auth'], '/private/auth/auth-second']);
    });
  });

  it('cancels everything above the main flow, from below upwards, and shows the step that the main flow chooses', async () => {
    const [dashboard, cards] = [add('dashboard'), add('cards')];
    await manager.startFlow('dashboard');
    await manager.startFlow('cards');
    // `Reflect.apply` passes the arguments as a plain list, here a flow name and data without
    // extras. The error is thrown at once, not through a promise, and all three flows stay on the
    // stack.
    expect(() => Reflect.apply(manager.resetFlowStack, manager, ['cards', {}])).toThrow(
      'Wrong arguments provided: ["cards",{}]',
    );
    expect(app.stack).toHaveLength(3);

    await manager.resetFlowStack();
    expect(app.page).toBe('auth/second');
    // "dashboard" lies below "cards" and is cancelled first. Cancelling takes the place of
    // finishing, so `finish` is not asked and could not refuse the reset.
    expect(dashboard.cancel).toHaveBeenCalledBefore(cards.cancel);
    expect(cards.finish).not.toHaveBeenCalled();
  });

  it('resets to the first step of a main flow that chooses none, with the data given', async () => {
    const main = add('main');
    // "auth" is the only flow on the stack, so replacing it makes "main" the new main flow.
    await manager.startFlow('main', {}, { finish: true });
    await main.startStep('second');
    // FLOW_NOOP from `resume` leads to the first step after a reset, unlike the return from a
    // finished flow, which keeps the remembered step.
    await manager.resetFlowStack({ forceTransition: Transition.TopToBottom });
    expect([app.page, app.data]).toEqual(['main/first', { forceTransition: 'TopToBottom', transition: 'None' }]);
  });

  it('goes on with the page in sight when the next one cannot be fetched, and fetches it at the next try', async () => {
    const auth = manager.getCurrentFlow() as FlowBase;
    add('cards');
    const navigate = vi.spyOn(TestBed.inject(Router), 'navigate');
    // Fails one navigation only; later calls reach the real router again, which is how the last
    // attempt succeeds.
    navigate.mockRejectedValueOnce(new TypeError('offline'));
    await expect(manager.startFlow('cards')).rejects.toThrow('offline');
    expect([app.stack, app.page]).toEqual([['auth'], 'auth/first']);
    navigate.mockRejectedValueOnce(new TypeError('offline'));
    await expect(auth.startStep('second', { data: { a: 1 } })).rejects.toThrow('offline');
    // The data must stay that of the page in sight too: { a: 1 } belonged to the step that never
    // appeared.
    expect([app.page, app.data]).toEqual(['auth/first', { transition: 'None' }]);

    expect(await auth.startFlow('cards')).toBe(true);
    expect([app.stack, app.page]).toEqual([['auth', 'cards'], 'cards/first']);
  });

  it('starts another flow above the main one after a reset', async () => {
    add('dashboard');
    add('blocked');
    await manager.startFlow('dashboard');
    // "dashboard" is cleared away by the reset, and "blocked" then starts directly above "auth"
    // with the given data.
    await manager.resetFlowStack('blocked', { reason: 'x' }, { finish: true });
    expect([app.stack, app.data]).toEqual([['auth', 'blocked'], { reason: 'x', transition: 'None' }]);
  });

  it('refuses what cannot be, before anything changes', async () => {
    const auth = manager.getCurrentFlow() as FlowBase;
    const dashboard = add('dashboard');
    await manager.startFlow('dashboard');
    expect(() => manager.startFlow('auth')).toThrow('The flow auth is already active');
    // "constructor" is inherited by ordinary objects, so a plain property lookup would find
    // something under that name although no such flow was registered.
    expect(() => manager.startFlow('constructor')).toThrow('The flow constructor does not exist. Did you type it');
    expect(() => manager.startStep(auth, 'first')).toThrow('Flow auth is requesting step first when is not active.');
    expect(() => manager.startStep(dashboard, 'x')).toThrow('Step x does not exists in flow dashboard');
    expect(() => manager.finishFlow(auth)).toThrow('A non active flow (auth) is trying to finish!!!');
    await manager.finishFlow(dashboard);
    expect(() => manager.finishFlow(auth)).toThrow("You're finishing the main flow of the application!!!");
    // The one pause comes from starting "dashboard"; none of the refused calls added another.
    expect(auth.pause).toHaveBeenCalledOnce();
    expect(auth.finish).not.toHaveBeenCalled();

    const told = vi.spyOn(console, 'error').mockImplementation(() => undefined);
    // A flow that has left the stack gets false and a console error from its own methods, where
    // the manager's methods above throw.
    expect(await dashboard.startStep('second')).toBe(false);
    expect(await dashboard.startFlow('dashboard')).toBe(false);
    expect(told).toHaveBeenCalledTimes(2);
    expect(app.page).toBe('auth/second');
    told.mockRestore();
  });

  it('registers all flows of a module or none', () => {
    const [fresh, twin] = ['fresh', 'auth'].map((name) => new (quietFlow(name, 'first'))());
    expect(() => manager.registerFlows([fresh, twin], '')).toThrow('registered without a module: fresh,auth');
    expect(() => manager.registerFlows([fresh, twin], 'private/x')).toThrow('already registered: auth');
    // "fresh" comes before the duplicate in the list and is still unknown, so the whole list must
    // be checked before anything is registered.
    expect(() => manager.startFlow('fresh')).toThrow('does not exist');
  });
});
