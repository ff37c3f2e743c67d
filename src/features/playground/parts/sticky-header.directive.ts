import { afterNextRender, DestroyRef, Directive, ElementRef, inject, input, signal } from '@angular/core';

import { watchSize } from '#kit/display/size/watch-size';

/** Tells a header, and a row below it, when the content scrolls under them. It fills the screen below the header. */
@Directive({
  selector: '[appStickyHeader]',
  host: {
    class: 'sticky-content',
    tabindex: '0',
    '[style.height]': 'scrollContentHeight()',
    '(scroll)': 'stickyHeader()',
  },
})
export class StickyHeaderDirective {
  private readonly host: HTMLElement = inject(ElementRef).nativeElement;

  /** The id of the header. */
  readonly appStickyHeader = input.required<string>();
  /** What scrolls away before the row sticks. */
  readonly beforeSticky = input<HTMLElement>();
  readonly stickyElement = input<HTMLElement>();

  protected readonly scrollContentHeight = signal('auto');
  private headerHeight = 0;
  private beforeHeight = 0;

  constructor() {
    const destroyRef = inject(DestroyRef);
    afterNextRender(() => {
      // Once, but not before the page is seen: until then nothing has a height.
      const stop = watchSize(this.host, () => {
        this.measure();
        stop();
      });
      destroyRef.onDestroy(stop);
    });
  }

  protected stickyHeader(): void {
    const { scrollTop } = this.host;
    const header = this.findHeader();
    header?.classList.toggle('qui-header--is-sticky', scrollTop > this.headerHeight);
    const row = this.stickyElement();
    if (!row) return;
    const isPast = scrollTop > this.headerHeight + this.beforeHeight;
    header?.classList.toggle('qui-header--has-subheader', isPast);
    row.classList.toggle('qui-sticky-element--is-sticky', isPast);
  }

  private measure(): void {
    this.headerHeight = this.findHeader()?.offsetHeight ?? 0;
    this.beforeHeight = this.beforeSticky()?.offsetHeight ?? 0;
    this.scrollContentHeight.set(`${window.innerHeight - this.headerHeight}px`);
  }

  private findHeader(): HTMLElement | null {
    return document.getElementById(this.appStickyHeader());
  }
}
