/*
 * Plays sequences of pointer events on real elements and compares the callbacks they cause, in
 * order. The set of fingers already dragging is shared by the whole module, and the events here
 * use the same pointer id by default. A test that starts a drag must therefore end it with a
 * release or a cancel, or later elements could not start one.
 */
import { PointerGesture, PointerGestureOptions, recognisePointerGesture } from './pointer-gesture';

describe('recognisePointerGesture', () => {
  const setUp = (options: Partial<PointerGestureOptions> = {}, parent: HTMLElement = document.body) => {
    const element = parent.appendChild(document.createElement('div'));
    const heard: string[] = [];
    const ends: PointerGesture[] = [];
    recognisePointerGesture(element, {
      axis: 'x',
      start: () => heard.push('start'),
      move: () => heard.push('move'),
      end: (gesture) => (heard.push(gesture.cancelled ? 'cancelled' : 'end'), ends.push(gesture)),
      ...options,
    });
    return { element, heard, ends };
  };
  // Bubbling lets an event on a button or an inner element reach the outer listeners too. The
  // recogniser ignores a press that is not primary, hence the flag.
  const send = (element: HTMLElement, type: string, clientX = 0, clientY = 0, more: PointerEventInit = {}) =>
    element.dispatchEvent(
      new PointerEvent(type, { bubbles: true, isPrimary: true, pointerId: 1, buttons: 1, clientX, clientY, ...more }),
    );

  // The threshold is 8 pixels by default, so (2, 1) stays a tap. At (30, 5) the first move gives
  // "start" and only the second gives "move". At (5, 30) the finger is given up at once, and the
  // second move is ignored.
  it.each([
    ['a tap', [2, 1], []],
    ['a drag along its way', [30, 5], ['start', 'move', 'end']],
    ['a drag the other way, which scrolls the page', [5, 30], []],
  ])('tells %s', (_case, [x, y], expected) => {
    const { element, heard } = setUp();
    send(element, 'pointerdown');
    send(element, 'pointermove', x, y);
    send(element, 'pointermove', x, y);
    send(element, 'pointerup', x, y);
    expect(heard).toEqual(expected);
  });

  it('stops when the mouse button was let go outside', () => {
    const { element, heard } = setUp();
    send(element, 'pointerdown', 0, 0, { pointerType: 'mouse' });
    send(element, 'pointermove', 40, 0, { pointerType: 'mouse', buttons: 0 });
    send(element, 'pointermove', 80, 0, { pointerType: 'mouse', buttons: 0 });
    expect(heard).toEqual([]);
  });

  it('says when the phone took the finger away, and gives no speed then', () => {
    const { element, heard, ends } = setUp();
    send(element, 'pointerdown');
    send(element, 'pointermove', 40);
    send(element, 'pointercancel', 40);
    expect(heard).toEqual(['start', 'cancelled']);
    // A cancelled drag divides its distance by Infinity, which gives 0 for these 40 pixels.
    expect(ends[0].velocityX).toBe(0);
  });

  // The inner listener runs first as the event bubbles and claims the pointer id; the outer one
  // then finds it taken and forgets the press.
  it('moves only the inner one of two elements', () => {
    const outer = setUp();
    const inner = setUp({}, outer.element);
    send(inner.element, 'pointerdown');
    send(inner.element, 'pointermove', 40);
    send(inner.element, 'pointermove', 60);
    send(inner.element, 'pointerup', 60);
    expect([outer.heard, inner.heard]).toEqual([[], ['start', 'move', 'end']]);
  });

  it('does not press the button under the finger after a drag, but does after a tap', () => {
    const { element } = setUp();
    const pressed = vi.fn();
    const button = element.appendChild(document.createElement('button'));
    button.addEventListener('click', pressed);
    for (const distance of [40, 0]) {
      send(button, 'pointerdown');
      send(button, 'pointermove', distance);
      send(button, 'pointerup', distance);
      // The click must follow in the same task, because the listener that swallows it is removed
      // by a timer. The drag comes first, so a listener left behind would also spoil the tap's
      // count of 1.
      button.click();
      expect(pressed).toHaveBeenCalledTimes(distance ? 0 : 1);
    }
  });
});
