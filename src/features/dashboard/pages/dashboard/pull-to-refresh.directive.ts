import { DestroyRef, Directive, DOCUMENT, ElementRef, inject, input, output, signal } from '@angular/core';

const MAX_PULL = 150;
/** A pull this far refreshes when the finger lets go. */
const PULL_TO_REFRESH = 140;
const RESET_DELAY_MS = 1500;
/** No touch begins so far down: until the next one, nothing counts as a pull. */
const IDLE_START = 9_999_999;

/** Turns a long pull on a scrolled part of the page that rests at its top into a refresh. */
@Directive({ selector: '[appPullToRefresh]', exportAs: 'appPullToRefresh' })
export class PullToRefreshDirective {
  private readonly element: HTMLElement = inject(ElementRef).nativeElement;

  /** While true every touch is ignored, because something else needs the movement. */
  readonly ptrDisabled = input<boolean>();
  readonly ptrRefresh = output();

  /** The pull in pixels, weaker than the finger's way. */
  readonly pull = signal(0);
  /** The pull is long enough, or its refresh has just begun. */
  readonly activated = signal(false);
  private startY = 0;
  /** The content was away from its top during this pull: that was scrolling. */
  private isFirstTime = true;
  private holding?: ReturnType<typeof setTimeout>;

  constructor() {
    const window = inject(DOCUMENT).defaultView as Window;
    const listeners = new AbortController();
    const listen = (
      type: 'touchstart' | 'touchmove' | 'touchend' | 'touchcancel',
      listener: (event: TouchEvent) => void,
    ) =>
      window.addEventListener(type, (event) => !this.ptrDisabled() && listener(event), {
        passive: true,
        signal: listeners.signal,
      });
    listen('touchstart', ({ touches, target }) => {
      // A sheet above the page is pulled down to close it.
      const isOnSheet = target instanceof Element && target.closest('.cdk-overlay-container');
      if (!isOnSheet) this.begin(touches[0].pageY);
    });
    listen('touchmove', ({ touches }) => this.move(touches[0].pageY));
    listen('touchend', () => this.end());
    listen('touchcancel', () => this.end());
    inject(DestroyRef).onDestroy(() => listeners.abort());
  }

  private begin(y: number): void {
    if (this.activated()) return;
    this.reset();
    this.startY = y;
  }

  private move(y: number): void {
    if (this.element.scrollTop > 0) this.isFirstTime = true;
    const distance = y - this.startY;
    if (this.element.scrollTop !== 0 || distance < 0) return;
    // The page must not scroll along. Not within the event: that would end the touch on some phones.
    this.holding ??= setTimeout(() => (this.element.style.overflowY = 'hidden'));
    if (this.isFirstTime) return;
    const half = distance / 2;
    this.pull.set(half >= MAX_PULL ? MAX_PULL : half + 0.5 * (MAX_PULL - half));
    this.activated.set(this.pull() >= PULL_TO_REFRESH);
  }

  private end(): void {
    if (!this.activated()) return this.reset();
    this.ptrRefresh.emit();
    setTimeout(() => this.reset(), RESET_DELAY_MS);
  }

  private reset(): void {
    clearTimeout(this.holding);
    this.holding = undefined;
    this.element.style.overflowY = '';
    this.activated.set(false);
    this.isFirstTime = false;
    this.startY = IDLE_START;
    this.pull.set(0);
  }
}
