/** Where a drag stands: distances in pixels from its first point, speeds in pixels per millisecond. */
export interface PointerGesture {
  readonly event: PointerEvent;
  readonly deltaX: number;
  readonly deltaY: number;
  readonly velocityX: number;
  readonly velocityY: number;
  /** The phone took the finger away, for a call or to scroll: nothing should be decided by this drag. */
  readonly cancelled: boolean;
}

export interface PointerGestureOptions {
  /** The way this element is dragged. Along the other way the page scrolls as usual. */
  axis: 'x' | 'y' | 'both';
  /** How many pixels make a drag out of a tap. */
  threshold?: number;
  /**
   * What the browser does with a finger on the element, as in CSS. "auto" lets content scroll until `canStart`
   * claims the drag, at the price of a slower first scroll step.
   */
  touchAction?: string;
  /** Asked once for each drag, when its way is clear; false leaves the finger to the page. */
  canStart?(gesture: PointerGesture): boolean;
  /** The finger came down; a drag may follow or not. */
  press?(event: PointerEvent): void;
  start?(gesture: PointerGesture): void;
  move?(gesture: PointerGesture): void;
  /** The drag is over, wherever the finger or the mouse button was let go. */
  end?(gesture: PointerGesture): void;
}

interface Point {
  x: number;
  y: number;
  time: number;
}

/** The time over which the speed is taken: the whole drag would hide the final flick. */
const speedWindow = 100;
/** Fingers that an element drags already, so that a slider inside a carousel moves alone. */
const taken = new Set<number>();

/** Recognises drags and swipes on an element, by finger, pen or mouse. Returns the function that stops it. */
export function recognisePointerGesture(element: HTMLElement, options: PointerGestureOptions): () => void {
  const { axis, threshold = 8, touchAction = { x: 'pan-y', y: 'pan-x', both: 'none' }[axis] } = options;
  const listeners = new AbortController();
  const { signal } = listeners;
  let pointer: number | undefined;
  let dragging = false;
  let points: Point[] = [];

  const measure = (event: PointerEvent, cancelled = false): PointerGesture => {
    const [first, last] = [points[0], points[points.length - 1]];
    const recent = points.find(({ time }) => time >= event.timeStamp - speedWindow) ?? last;
    const duration = cancelled ? Infinity : Math.max(last.time - recent.time, 1);
    return {
      event,
      cancelled,
      deltaX: last.x - first.x,
      deltaY: last.y - first.y,
      velocityX: (last.x - recent.x) / duration,
      velocityY: (last.y - recent.y) / duration,
    };
  };

  const forget = () => {
    if (dragging && pointer !== undefined) taken.delete(pointer);
    element.style.removeProperty('user-select');
    pointer = undefined;
    dragging = false;
  };

  /** Decides, once the way is clear, whether this drag is the element's own. */
  const tryToStart = (event: PointerEvent): void => {
    const gesture = measure(event);
    const [along, across] = [Math.abs(gesture.deltaX), Math.abs(gesture.deltaY)];
    if (Math.max(along, across) < threshold) return;
    const isOwnWay = axis === 'both' || (axis === 'x' ? along > across : across > along);
    if (!isOwnWay || taken.has(event.pointerId) || options.canStart?.(gesture) === false) return forget();

    dragging = true;
    taken.add(event.pointerId);
    // With the capture a release far outside still ends the drag. (Not every test browser knows it.)
    element.setPointerCapture?.(event.pointerId);
    element.style.userSelect = 'none';
    options.start?.(gesture);
  };

  const finish = (event: PointerEvent, cancelled: boolean): void => {
    if (event.pointerId !== pointer) return;
    const wasDragging = dragging;
    const gesture = measure(event, cancelled);
    forget();
    if (!wasDragging) return;
    if (!cancelled) swallowNextClick(element);
    options.end?.(gesture);
  };

  element.style.touchAction = touchAction;
  element.addEventListener(
    'pointerdown',
    (event) => {
      if (!event.isPrimary || event.button !== 0) return;
      forget();
      pointer = event.pointerId;
      points = [toPoint(event)];
      options.press?.(event);
    },
    { signal },
  );
  element.addEventListener(
    'pointermove',
    (event) => {
      if (event.pointerId !== pointer) return;
      // The button was let go outside before this was a drag.
      if (event.pointerType === 'mouse' && event.buttons === 0) return finish(event, true);
      points.push(toPoint(event));
      if (!dragging) tryToStart(event);
      else options.move?.(measure(event));
    },
    { signal },
  );
  element.addEventListener('pointerup', (event) => finish(event, false), { signal });
  element.addEventListener('pointercancel', (event) => finish(event, true), { signal });
  element.addEventListener('dragstart', (event) => event.preventDefault(), { signal });
  if (touchAction === 'auto') {
    // The browser asks with the first movement only; later it scrolls without asking.
    element.addEventListener('touchmove', (event) => dragging && event.preventDefault(), { signal, passive: false });
  }

  return () => {
    forget();
    listeners.abort();
    element.style.removeProperty('touch-action');
  };
}

const toPoint = (event: PointerEvent): Point => ({ x: event.clientX, y: event.clientY, time: event.timeStamp });

/** The click that the browser sends after a drag would press whatever lies under the finger. */
function swallowNextClick(element: HTMLElement): void {
  const swallow = (event: Event) => {
    event.stopPropagation();
    event.preventDefault();
  };
  element.addEventListener('click', swallow, { capture: true, once: true });
  setTimeout(() => element.removeEventListener('click', swallow, { capture: true }));
}
