/*
 * Plays taps at chosen times against a hand-driven clock and checks which of them reach the
 * listeners of the screen. `show` replaces the timeline and the animations of the document, both
 * of which read `now`, and `tap` moves `now` before it sends its events. Times in the tests count
 * from 5000, when `show` is done. What gets through is collected in `hits`.
 */
import { ChangeDetectionStrategy, Component, signal } from '@angular/core';
import { TestBed } from '@angular/core/testing';

import { QuiButtonModule } from '../button/button.component';
import { QuiStrayTaps } from './stray-taps';

@Component({
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [QuiButtonModule],
  template: `
    <qui-button [text]="page()" (execute)="hits.push(page())" />
    @if (page() === 'Send') {
      <qui-button isBinding class="pay" text="Pay" (execute)="hits.push('Pay')" />
    }
    <button class="back" (click)="hits.push('back')">Back</button>
    <button class="row" (click)="hits.push('row')">Row of {{ page() }}</button>
    <label for="amount">Amount</label><input id="amount" (click)="hits.push('field')" />
  `,
})
class ScreenComponent {
  readonly page = signal('Next');
  readonly hits: string[] = [];
}

describe('stray taps', () => {
  let now = 0;

  /** An animation runs from the frame after its start. */
  function animate(): Animation {
    // With `now` at 5000 the clock starts at 5016, later than a row of taps that began at 5000.
    // That is how the service tells that something came after the first tap.
    const startTime = now + 16;
    const clock = { pending: false, startTime, onfinish: null };
    return Object.defineProperty(clock, 'currentTime', { get: () => now - startTime }) as unknown as Animation;
  }

  async function show() {
    now = 0;
    Object.defineProperty(document, 'timeline', {
      configurable: true,
      value: {
        get currentTime() {
          return now;
        },
      },
    });
    // Must be in place before anything appears: without `animate` the service records no arrivals.
    document.documentElement.animate = animate;
    const fixture = TestBed.createComponent(ScreenComponent);
    // The service listens on the document, which events reach only from attached elements.
    document.body.append(fixture.nativeElement);
    await fixture.whenStable();
    const find = (selector: string) => (fixture.nativeElement as HTMLElement).querySelector(selector) as HTMLElement;
    // Whatever came while the screen was built is now older than three seconds and holds back no
    // tap.
    now = 5000;
    return { ...fixture.componentInstance, find };
  }

  /** A finger, unless another pointer is given. Answers whether it may take the focus. */
  function tap(control: HTMLElement, time: number, pointer: Record<string, unknown> = {}): boolean {
    now = 5000 + time;
    // All taps hit the same point, so time alone decides whether they form a row. The size and the
    // pressure keep the finger from passing for a screen reader.
    const press = new MouseEvent('pointerdown', { bubbles: true, clientX: 195, clientY: 780 });
    control.dispatchEvent(Object.assign(press, { width: 20, pointerType: 'touch', pressure: 1, ...pointer }));
    const place = { bubbles: true, cancelable: true, detail: 1, clientX: 195, clientY: 780 };
    const takesFocus = control.dispatchEvent(new MouseEvent('mousedown', place));
    control.dispatchEvent(new MouseEvent('click', place));
    return takesFocus;
  }

  afterEach(() => {
    Reflect.deleteProperty(document, 'timeline');
    Reflect.deleteProperty(document.documentElement, 'animate');
  });

  // The new page starts its clock at 16. Its buttons take taps after 280 + 350 = 630 ms, the
  // review after 1200. Taps less than 700 ms apart form a row, on a new review less than 1000. So
  // 500 belongs to the tap at 0 and is dropped, while 1300 comes 800 later and counts. On the
  // review, 1050 starts a new row but is too early to count; 1300 continues that row, which began
  // after the review came, and works. At 3100 the page is 3084 ms old, so even a row gets through.
  it.each<[string, string, number[], string[]]>([
    ['a second tap', 'button', [200], []],
    ['a row of slower taps', 'button', [500, 1000, 1500, 2000], []],
    ['the tap of somebody who has read', 'button', [1200], ['Send']],
    ['a tap after a moment of rest', 'button', [500, 1300], ['Send']],
    ['taps at the pace of somebody who reads nothing', '.pay button', [700, 1400, 2100, 2800], []],
    ['the tap of somebody who has read the review', '.pay button', [700, 2000], ['Pay']],
    ['an early tap on a review, and the next one', '.pay button', [1050, 1300], ['Pay']],
    ['a row of taps on what has been there for long', 'button', [500, 1000, 1500, 2000, 2500, 3100], ['Send']],
    ['the same on a review', '.pay button', [700, 1400, 2100, 2800, 3500], ['Pay']],
    ['a second tap on a row', '.row', [200], []],
    ['a tap on a row that has just come', '.row', [800], ['row']],
    ['a second step back', '.back', [300], ['back']],
  ])('%s', async (_case, selector, times, expected) => {
    const { page, hits, find } = await show();
    tap(find(selector) ?? find('button'), 0);
    expect(hits).toHaveLength(1);
    // Emptied in place, because the component pushes into this same array.
    hits.length = 0;
    page.set('Send');
    TestBed.tick();
    TestBed.inject(QuiStrayTaps).screenChanges();
    for (const time of times) tap(find(selector), time);
    expect(hits).toEqual(expected);
  });

  it('a review that has stayed after a refusal takes the next tap as soon as any other page', async () => {
    const { page, hits, find } = await show();
    page.set('Send');
    TestBed.tick();
    tap(find('.pay button'), 1300);
    TestBed.inject(QuiStrayTaps).screenChanges(); // the busy cover
    // The review came before the row that began at 1300, so the pause is 700 and not 1000. The gap
    // of 800 starts a new row, and the cover is 784 ms old, past its 630.
    tap(find('.pay button'), 2100);
    expect(hits).toEqual(['Pay', 'Pay']);
  });

  it('the second of two quick taps takes no focus from the sheet that the first one has opened', async () => {
    const { find } = await show();
    expect(tap(find('button'), 0)).toBe(true);
    TestBed.inject(QuiStrayTaps).screenChanges();
    expect([tap(find('.row'), 300), tap(find('.row'), 1500)]).toEqual([false, true]);
  });

  it.each(['input', 'label'])(
    'a field takes the focus from a row of taps, but not from a double tap: %s',
    async (part) => {
      const { find, hits } = await show();
      tap(find('button'), 0);
      TestBed.inject(QuiStrayTaps).screenChanges();
      const focusAfter = (time: number) => {
        if (tap(find(part), time) && part === 'input') find(part).focus(); // as a browser does
        return document.activeElement?.id;
      };
      // At 200 the tap may still be half of a double tap, so the focus stays away. At 600 the row
      // is older than 350 ms and the field gets the focus, though its click is still swallowed.
      expect([focusAfter(200), focusAfter(600)]).toEqual(['', 'amount']);
      expect(hits).toEqual(['Next']);
    },
  );

  it('a button that has just come holds back a finger, but neither a keyboard nor a screen reader', async () => {
    const { hits, find } = await show();
    now = 5000;
    TestBed.inject(QuiStrayTaps).appears();
    tap(find('button'), 100);
    expect(hits).toEqual([]);
    // A click from script or keyboard has a `detail` of 0, which the service lets pass.
    find('button').click();
    tap(find('button'), 200, { width: 0 });
    tap(find('button'), 300, { pointerType: 'mouse', pressure: 0 });
    expect(hits).toEqual(['Next', 'Next', 'Next']);
  });

  it('a cover that goes leaves a page that comes in its whole moment', async () => {
    const { hits, find } = await show();
    const strayTaps = TestBed.inject(QuiStrayTaps);
    strayTaps.screenChanges();
    now += 50;
    strayTaps.appears();
    // The cover goes when 34 of 630 ms have passed, so 596 are left and win over its own 350. The
    // new clock starts at 66 and shows 434 at this tap, which is still too early.
    tap(find('button'), 500);
    expect(hits).toEqual([]);
  });
});
