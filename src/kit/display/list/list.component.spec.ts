/*
 * Drives the list through a scrolling container whose layout is made up from row numbers, then
 * tests the window calculation by itself. Each request for a page is recorded as the number of
 * rows present at that moment. The order of `show` and `scrollTo` matters, because the list
 * remembers whether the end was reached and which data it has asked for.
 */
import { ChangeDetectionStrategy, Component, signal } from '@angular/core';
import { TestBed } from '@angular/core/testing';

import { QuiListComponent } from './list.component';
import { findListWindow } from './list-window';

@Component({
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [QuiListComponent],
  template: `
    <div class="scroller">
      <qui-list
        [data]="data()"
        infiniteScrollContainer=".scroller"
        (scrollCompleted)="requests.push($event.data.length)"
      >
        <ng-template let-item let-index="index">{{ index }}: {{ item }}</ng-template>
      </qui-list>
    </div>
  `,
})
class ScreenComponent {
  readonly data = signal<number[] | undefined>(undefined);
  readonly requests: number[] = [];
}

const ROW_HEIGHT = 50;
/**
 * Gives a new array each time, which the list takes for new data even when the length is the same.
 */
const numbers = (count: number) => Array.from({ length: count }, (_, index) => index);

describe('qui-list', () => {
  /** A page of 500 pixels; rows are 50 high. */
  async function create() {
    const fixture = TestBed.createComponent(ScreenComponent);
    // The list catches scroll events at the document, so the page must be attached to it.
    document.body.append(fixture.nativeElement);
    const { data, requests } = fixture.componentInstance;
    const scroller = (fixture.nativeElement as HTMLElement).querySelector('.scroller') as HTMLElement;
    vi.stubGlobal('innerHeight', 500);
    // Needs a `function`, because `this` is the measured element. Its place among its siblings
    // gives its top: row 3 lies at 150, less what was scrolled. A hidden scroller gives a width of
    // 0, by which the list knows that nobody sees it.
    vi.spyOn(Element.prototype, 'getBoundingClientRect').mockImplementation(function (this: Element) {
      const position = [...(this.parentElement?.children ?? [])].indexOf(this);
      const top = position * ROW_HEIGHT - scroller.scrollTop;
      return scroller.hidden ? new DOMRect() : new DOMRect(0, top, 300, ROW_HEIGHT);
    });
    Object.defineProperties(scroller, {
      clientHeight: { get: () => 500 },
      scrollHeight: { get: () => Math.max(500, (data()?.length ?? 0) * ROW_HEIGHT) },
    });
    return {
      requests,
      scroller,
      rows: () => [...scroller.querySelectorAll('.qui-list__item')].map((row) => row.textContent?.trim()),
      show: async (items: number[]) => {
        data.set(items);
        await fixture.whenStable();
      },
      scrollTo: async (top: number) => {
        scroller.scrollTop = top;
        scroller.dispatchEvent(new Event('scroll'));
        await fixture.whenStable();
      },
    };
  }

  afterEach(() => {
    vi.restoreAllMocks();
    vi.unstubAllGlobals();
  });

  // The last of 3 rows starts at 100 and the last of 8 at 350, both above 500, so more is asked
  // for. With 30 rows it starts at 1450 and the asking stops.
  it('asks for pages until the screen is full', async () => {
    const { requests, rows, show } = await create();
    expect(requests).toEqual([]);
    await show([]);
    expect(requests).toEqual([]);
    await show([7, 8, 9]);
    expect(rows()).toEqual(['0: 7', '1: 8', '2: 9']);
    await show(numbers(8));
    await show(numbers(30));
    expect(requests).toEqual([3, 8]);
  });

  it('asks for nothing while nobody sees it', async () => {
    const { requests, scroller, show } = await create();
    scroller.hidden = true;
    await show(numbers(3));
    await show(numbers(60));
    expect(requests).toEqual([]);
    scroller.hidden = false;
    await show(numbers(3));
    expect(requests).toEqual([3]);
  });

  // 30 rows are 1500 high, so the end is at 1000. The step from 990 to 1000 stays near the end
  // with the same data and asks nothing; going back to 0 makes the next arrival count again.
  it('asks once each time the customer comes to the end', async () => {
    const { requests, show, scrollTo } = await create();
    await show(numbers(30));
    await scrollTo(100);
    expect(requests).toEqual([]);
    await scrollTo(990);
    await scrollTo(1000);
    expect(requests).toEqual([30]);
    await scrollTo(0);
    await scrollTo(1000);
    expect(requests).toEqual([30, 30]);
  });

  // At 2000 the 50 known rows end at the bottom edge of the screen. As they do not reach a screen
  // further, one more group is drawn and row 50 appears.
  it('shows the rows of a late page to a customer who waits for them at the end', async () => {
    const { rows, show, scrollTo } = await create();
    await show(numbers(50));
    await scrollTo(2000);
    await vi.waitFor(() => expect(rows()).toContain('49: 49'));
    await new Promise((resolve) => setTimeout(resolve, 50)); // the list has come to rest
    await show(numbers(75));
    await vi.waitFor(() => expect(rows()).toContain('50: 50'));
  });

  it('asks for more of a short list that nobody can scroll, also after an earlier scroll to the end', async () => {
    const { requests, show, scrollTo } = await create();
    await show(numbers(30));
    await scrollTo(1000);
    await scrollTo(0);
    // Two rows are 100 high in a screen of 500, so nothing scrolls and the list must ask by
    // itself.
    await show([1, 2]);
    expect(requests).toEqual([30, 2]);
  });
});

describe('findListWindow', () => {
  const heights = numbers(200).map(() => ROW_HEIGHT);

  // Rows within 500 pixels of the screen are kept, in groups of 5. At -5000 the first is row 89,
  // rounded down to 85, and the end is 120. Past the end, the start is held at the last group,
  // 195.
  it.each([
    ['at the top', 0, { start: 0, end: 20 }],
    ['in the middle', -5000, { start: 85, end: 120 }],
    ['past the end', -90000, { start: 195, end: 200 }],
  ])('draws the rows around the screen and keeps the room of the others: %s', (_case, top, rows) => {
    const found = findListWindow(200, heights, top, 500);
    expect(found).toMatchObject(rows);
    expect(found.spaceBefore + (found.end - found.start) * ROW_HEIGHT + found.spaceAfter).toBe(200 * ROW_HEIGHT);
  });

  it('never skips a row whose height it does not know', () => {
    // After the 40 known rows one group of 5 is drawn, so that it can be measured.
    expect(findListWindow(200, heights.slice(0, 40), -90000, 500)).toMatchObject({ start: 40, end: 45 });
  });
});
