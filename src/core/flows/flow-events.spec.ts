/*
 * Follows an event from a page through the manager to the handler of the current step, using a
 * small flow with two steps. Its list handler and the hooks of the third test write into the same
 * `handled` array, which therefore shows the order of the calls. The last table covers incomplete
 * declarations.
 */
import { TestBed } from '@angular/core/testing';

import { ActiveFlow } from './active-flow';
import { Flow, FlowBase, FlowDeclaration } from './flow-base';
import { FlowEvent, FlowEvents, Transition } from './flow-events';
import { startTestFlow } from './testing/flow-harness';

const cards = { moduleName: 'private/cards', flowName: 'cards', steps: { list: 'list', details: 'details' } } as const;

@Flow({ driver: 'router', name: 'cards', steps: [{ name: 'list' }, { name: 'details', path: 'one-card' }] })
class CardsFlow extends FlowBase {
  readonly handled: string[] = [];
  answer: unknown;

  listProcess({ name, data }: FlowEvent): unknown {
    this.handled.push(name);
    if (name === 'details') void this.startStep(name, { data, extras: { transition: Transition.Forward } });
    if (name === 'transfers') void this.startFlow(name, data);
    return this.answer;
  }
}

describe('events', () => {
  const start = () => startTestFlow(cards, CardsFlow, { neighbours: ['transfers'] });

  it('let the handler of the current step decide what comes next', async () => {
    const flow = await start();
    await flow.send({ name: 'unheard of' });
    expect(flow.page).toBe('cards/list');
    const data = { card: 7 };
    await flow.send({ name: 'details', data });
    expect([flow.page, flow.address]).toEqual(['cards/details', '/private/cards/one-card']);
    const page = TestBed.inject(ActiveFlow);
    expect(page.getData()).toBe(data);
    // The manager writes the transition onto the very object that was sent, so it can be read
    // beside the card.
    expect([page.getData('card'), page.getData('transition'), page.getData('x')]).toEqual([7, 'Forward', undefined]);
    // There is no `detailsProcess`, so the handler's place in the row yields false, and that is
    // the result.
    expect(await flow.manager.getCurrentFlow()?.processEvent({ name: FlowEvents.Back })).toBe(false);
    expect(flow.page).toBe('cards/details');
  });

  it('start other flows', async () => {
    const flow = await start();
    TestBed.inject(ActiveFlow).sendEvent({ name: 'transfers', data: { from: 'SA1' } });
    // `processHooks` yields once before it runs anything, so right after sending nothing has
    // moved.
    expect(flow.page).toBe('cards/list');
    // At this moment cards is still on top; transfers joins the stack only after the pause, the
    // load and its own start.
    await flow.send({ name: 'seen by the old flow' });
    expect([flow.stack, flow.data['from']]).toEqual([['main', 'cards', 'transfers'], 'SA1']);
  });

  it.each([
    ['nothing is answered', {}, ['pre 1', 'pre 2', 'back', 'post']],
    ['a hook before the handler takes the event', { 'pre 1': true }, ['pre 1']],
    ['the handler answers something', { handler: true }, ['pre 1', 'pre 2', 'back']],
  ])('pass the hooks and the handler in order when %s', async (_case, answers: Record<string, boolean>, passed) => {
    const flow = await start();
    const current = flow.manager.getCurrentFlow() as CardsFlow;
    current.answer = answers['handler'];
    const hook = (name: string) => async () => (current.handled.push(name), answers[name]);
    // Attached first yet expected last: the type decides the place, and the order of attaching
    // counts only within one type.
    flow.manager.addHook('back', 'post', hook('post'));
    flow.manager.addHook('back', 'pre', hook('pre 1'));
    flow.manager.addHook('back', 'pre', hook('pre 2'));
    flow.manager.addHook('next', 'pre', hook('another event'));
    flow.manager.removeHook(flow.manager.addHook('back', 'pre', hook('removed')));
    await flow.send({ name: 'back' });
    expect(current.handled).toEqual(passed);
    expect(() => flow.manager.removeHook(99)).toThrow('There is no hook attached with ID 99');
  });
});

// Each row satisfies the checks that come earlier, so the error names the next property.
it.each([
  ['driver', {}],
  ['name', { driver: 'router' }],
  ['steps', { driver: 'router', name: 'x', steps: [] }],
])('a flow declared without %s fails at once', (missing, declaration) =>
  expect(() => Flow(declaration as unknown as FlowDeclaration)).toThrow(`Flow decorator property "${missing}" must`),
);
