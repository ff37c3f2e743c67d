import { NgTemplateOutlet } from '@angular/common';
import {
  afterNextRender,
  afterRenderEffect,
  booleanAttribute,
  ChangeDetectionStrategy,
  Component,
  computed,
  contentChild,
  DestroyRef,
  ElementRef,
  inject,
  input,
  output,
  signal,
  TemplateRef,
  untracked,
  viewChildren,
  ViewEncapsulation,
} from '@angular/core';

import { watchSize } from '../size/watch-size';
import { findListWindow, FIRST_WINDOW } from './list-window';
import { findScroller, isNearEnd } from './scroller';

/**
 * One row for each item, drawn from the template inside the list (`let-item let-index="index"`).
 * Of a long list only the rows near the screen exist; `scrollCompleted` asks for the next page.
 */
@Component({
  selector: 'qui-list',
  changeDetection: ChangeDetectionStrategy.OnPush,
  encapsulation: ViewEncapsulation.None,
  imports: [NgTemplateOutlet],
  host: { class: 'qui-component qui-list' },
  template: `
    @if (data(); as items) {
      <div class="qui-list__viewport" [style.padding-block]="shown().spaceBefore + 'px ' + shown().spaceAfter + 'px'">
        @for (item of shownItems(); track item) {
          @let index = shown().start + $index;
          <div
            #row
            class="qui-list__item"
            [class.qui-list__item--last]="index === items.length - 1"
            [class.qui-list__item--shaded]="striped() && index % 2 === 1"
          >
            <ng-container
              [ngTemplateOutlet]="rowTemplate() ?? null"
              [ngTemplateOutletContext]="{ $implicit: item, index }"
            />
          </div>
        }
      </div>
    }
  `,
  styleUrl: './list.component.scss',
})
export class QuiListComponent<T> {
  private readonly host: HTMLElement = inject(ElementRef).nativeElement;

  readonly data = input<readonly T[] | null>();
  /** Shades every second row. */
  readonly striped = input(false, { transform: booleanAttribute });
  /** What scrolls the list: an element or a selector. Without it, whatever the list lies in. */
  readonly infiniteScrollContainer = input<string | Element | null>();

  /** The customer comes to the end of the rows, or they do not fill the screen yet: time for the next page. */
  readonly scrollCompleted = output<{ data: readonly T[] }>();

  protected readonly rowTemplate = contentChild(TemplateRef);
  private readonly window = signal(FIRST_WINDOW);
  private readonly isLong = computed(() => (this.data()?.length ?? 0) > FIRST_WINDOW.end);
  protected readonly shown = computed(() => (this.isLong() ? this.window() : FIRST_WINDOW));
  protected readonly shownItems = computed(() => this.data()?.slice(this.shown().start, this.shown().end) ?? []);
  private readonly rows = viewChildren<ElementRef<HTMLElement>>('row');
  private readonly scrollCount = signal(0);

  private readonly life = new AbortController();
  private heights: number[] = [];
  private checkedData?: readonly T[] | null;
  private askedData?: readonly T[] | null;
  private isHidden = false;
  private wasScrolledToEnd = false;
  private wasNearEnd = false;
  private lastScrollTop = 0;

  constructor() {
    const { signal } = this.life;
    // Scroll events do not bubble, so whatever scrolls the list is caught on the way down.
    document.addEventListener('scroll', ({ target }) => this.followScroll(target as Node), { capture: true, signal });
    window.addEventListener('resize', () => this.measureAnew(), { signal });
    inject(DestroyRef).onDestroy(() => this.life.abort());

    afterRenderEffect(() => {
      this.data(); // rows that come below the drawn ones change none of them
      this.rows();
      this.scrollCount();
      untracked(() => {
        // Where nobody sees it a list has no height: it would draw row after row and ask for page after page.
        this.isHidden = !this.host.getBoundingClientRect().width;
        if (this.isHidden) return;
        this.updateWindow();
        this.fillScreen();
      });
    });
    afterNextRender(() => {
      const stop = watchSize(this.host, () => this.isHidden && this.scrollCount.update((count) => count + 1));
      this.life.signal.addEventListener('abort', stop);
    });
  }

  private updateWindow(): void {
    if (!this.isLong()) return;
    const { start, end, spaceBefore, spaceAfter } = this.window();
    this.rows().forEach(({ nativeElement }, index) => {
      this.heights[start + index] = nativeElement.getBoundingClientRect().height;
    });
    const listTop = this.host.getBoundingClientRect().top;
    const next = findListWindow(this.data()?.length ?? 0, this.heights, listTop, window.innerHeight);
    const isSame = next.start === start && next.end === end;
    if (isSame && next.spaceBefore === spaceBefore && next.spaceAfter === spaceAfter) return;
    requestAnimationFrame(() => this.window.set(next));
  }

  /** The heights of rows that are not drawn are unknown after the phone was turned: draw them all once. */
  private measureAnew(): void {
    this.heights = [];
    this.window.update(({ end }) => ({ start: 0, end, spaceBefore: 0, spaceAfter: 0 }));
    this.scrollCount.update((count) => count + 1);
  }

  /** Asks for another page while the last row stands on the screen; after the first scroll to the end, only if nothing scrolls. */
  private fillScreen(): void {
    const data = this.data();
    if (data === this.checkedData || (data && this.shown().end < data.length)) return;
    this.checkedData = data;
    const last = this.rows().at(-1)?.nativeElement.getBoundingClientRect();
    if (!last || last.top >= window.innerHeight || last.bottom < 0) return;
    if (!this.wasScrolledToEnd || !this.canScroll()) this.askForMore();
  }

  private followScroll(target: Node): void {
    if (!target.contains(this.host)) return;
    this.scrollCount.update((count) => count + 1);
    const scroller = findScroller(this.host, this.infiniteScrollContainer());
    if (target !== scroller && target !== document) return;

    const isDown = scroller.scrollTop > this.lastScrollTop;
    // Rows that were never drawn still lie below, although the page does not know how high they are.
    const hasNewRows = this.isLong() && this.heights.length < (this.data()?.length ?? 0);
    const isAtEnd = !hasNewRows && isNearEnd(scroller);
    // Coming to the end asks once; staying there asks again only after new rows have arrived.
    if (isDown && isAtEnd && (!this.wasNearEnd || this.askedData !== this.data())) {
      this.wasScrolledToEnd = true;
      this.askForMore();
    }
    this.wasNearEnd = isAtEnd;
    this.lastScrollTop = scroller.scrollTop;
  }

  private canScroll(): boolean {
    const { scrollHeight, clientHeight } = findScroller(this.host, this.infiniteScrollContainer());
    return scrollHeight > clientHeight;
  }

  /** Outside the running refresh: a page that is already there would otherwise refresh the view from within. */
  private askForMore(): void {
    const data = this.data() ?? [];
    this.askedData = data;
    queueMicrotask(() => {
      if (!this.life.signal.aborted) this.scrollCompleted.emit({ data });
    });
  }
}

export const QuiListModule = [QuiListComponent] as const;
