import { DOCUMENT, inject, Injectable, type OnDestroy } from '@angular/core';

import { tappedControl } from './tapped-control';

/** Nobody sees a button, reads it and means it in less time. */
const GLANCE_MS = 350;
/** Nobody reads a review in less time. */
const READING_MS = 1200;
/** So long a page or a sheet slides in. */
const SLIDE_MS = 280;
/** Taps at one place that follow each other faster than this belong together. */
const PAUSE_MS = 700;
/** The same before a button that sends money or an order and has come meanwhile. */
const BINDING_PAUSE_MS = 1000;
/** After so long everybody has seen what came, and every tap is meant for it. */
const SEEN_MS = 3000;
const PLACE_PX = 48;

/** Quick taps at one place. All of them are meant for what the first one found there. */
interface TapRow {
  readonly start: number;
  /** What the control said that the first one hit. */
  readonly words: string;
}

interface Tap {
  readonly time: number;
  readonly x: number;
  readonly y: number;
}

interface Arrival {
  /** Starts with the first frame that shows what has come, however busy the phone is. */
  readonly clock: Animation;
  readonly glance: number;
}

/**
 * Keeps a tap that was meant for the last page from working on the next one, where "Send" may lie in the place of
 * "Next". A button takes taps once it has been in sight for a moment, a longer one if it sends money or an order.
 * Everything, buttons too, ignores quick taps that began before it came, but none after three seconds, and fields take
 * the focus from them all the same. Keyboards and screen readers never wait.
 *
 * The attribute `data-arriving` of the document tells that some taps would not count yet.
 */
@Injectable({ providedIn: 'root' })
export class QuiStrayTaps implements OnDestroy {
  private readonly document = inject(DOCUMENT);
  private readonly screen = this.document.documentElement;
  private readonly arrivals = new WeakMap<Element, Arrival>();
  private row?: TapRow;
  private last?: Tap;

  constructor() {
    this.document.addEventListener('pointerdown', this.follow, true);
    this.document.addEventListener('mousedown', this.keepFocus, true);
    this.document.addEventListener('click', this.check, true);
  }

  ngOnDestroy(): void {
    this.document.removeEventListener('pointerdown', this.follow, true);
    this.document.removeEventListener('mousedown', this.keepFocus, true);
    this.document.removeEventListener('click', this.check, true);
  }

  /** A page or a sheet comes in. */
  screenChanges(): void {
    this.begin(this.screen, SLIDE_MS + GLANCE_MS);
  }

  /** Something appears or moves where nothing slides: one element with all that it holds, or what was covered. */
  appears(element: Element = this.screen): void {
    this.begin(element, GLANCE_MS);
  }

  /** A button appears that sends money or an order. */
  appearsToBeRead(button: Element): void {
    this.begin(button, READING_MS);
  }

  private begin(element: Element, moment: number): void {
    if (!this.screen.animate) return; // a document that is never shown
    const before = this.arrivals.get(element);
    // A cover that goes while a page slides in must not cut the page's moment short.
    const left = before ? before.glance - Number(before.clock.currentTime) : 0;
    const glance = Math.max(moment, left);
    const sinceTap = this.last ? this.now() - this.last.time : PAUSE_MS;
    this.arrivals.set(element, { clock: this.startClock(Math.max(glance, PAUSE_MS - sinceTap)), glance });
  }

  private startClock(duration: number): Animation {
    const clock = this.screen.animate(null, duration);
    this.screen.toggleAttribute('data-arriving', true);
    clock.onfinish = () => this.screen.toggleAttribute('data-arriving', this.screen.getAnimations().length > 0);
    return clock;
  }

  /** The time of the last frame, by which the clocks go too. */
  private now(): number {
    return Number(this.document.timeline?.currentTime);
  }

  private readonly follow = (event: PointerEvent): void => {
    const tap = this.read(event);
    if (isScreenReader(event)) this.row = undefined;
    else if (!this.row || !this.last || !isNext(tap, this.last, this.pauseAfter(this.row, event)))
      this.row = { start: tap.time, words: wordsOf(event) };
  };

  /** The boxes of a code sheet have the focus from the start; the second tap on what opened it must not take it. */
  private readonly keepFocus = (event: MouseEvent): void => {
    if (!event.detail || !this.row || this.findField(event, this.row)) return;
    if (this.isStray(event, this.row)) event.preventDefault();
  };

  private readonly check = (event: MouseEvent): void => {
    if (!event.detail || !this.row) return;
    this.last = this.read(event); // a finger that only scrolls gets no further than its press
    if (!this.isStray(event, this.row)) return;
    event.preventDefault();
    event.stopImmediatePropagation();
    this.findField(event, this.row)?.focus(); // without its click, a label no longer does that
    this.startClock(BINDING_PAUSE_MS); // a tap that follows sooner may belong to this one
  };

  private pauseAfter(row: TapRow, { target }: Event): number {
    const button = (target as Element).closest('.qui-button');
    const arrival = button && this.arrivals.get(button);
    return arrival?.glance === READING_MS && this.hasComeSince(row, arrival) ? BINDING_PAUSE_MS : PAUSE_MS;
  }

  private hasComeSince({ start }: TapRow, { clock }: Arrival): boolean {
    const time = Number(clock.startTime ?? Infinity);
    return time > start && this.now() - time < SEEN_MS;
  }

  /** The field that is tapped, itself or its label, by somebody who taps on when a double tap would be over. */
  private findField({ target }: Event, { start }: TapRow): HTMLElement | undefined {
    const control = (target as Element).closest('label')?.control ?? (target as HTMLElement);
    return this.now() - start >= GLANCE_MS && control.matches('input:read-write, textarea') ? control : undefined;
  }

  private read({ clientX: x, clientY: y }: MouseEvent): Tap {
    return { time: this.now(), x, y };
  }

  private isStray(event: MouseEvent, row: TapRow): boolean {
    const target = event.target as Element;
    const isButton = !!target.closest('.qui-button');
    const goesOn = !isButton && !!row.words && row.words === wordsOf(event); // two taps on "Back" go back twice
    for (let element: Element | null = target; element; element = element.parentElement) {
      const arrival = this.arrivals.get(element);
      if (!arrival) continue;
      if (!goesOn && this.hasComeSince(row, arrival)) return true;
      if (isButton && Number(arrival.clock.currentTime) < arrival.glance) return true;
    }
    return false;
  }
}

const isNext = (tap: Tap, last: Tap, pause: number): boolean =>
  tap.time - last.time < pause && Math.hypot(tap.x - last.x, tap.y - last.y) < PLACE_PX;

/** Some play a whole tap, with a finger of no size or a mouse of no weight. */
const isScreenReader = ({ width, pointerType, pressure }: PointerEvent): boolean =>
  !width || (pointerType === 'mouse' && !pressure);

function wordsOf(event: Event): string {
  const control = tappedControl(event);
  return control.matches('a, button, [role="button"]') ? control.ariaLabel || control.textContent.trim() : '';
}
