import { afterNextRender, DestroyRef, Directive, ElementRef, inject, signal } from '@angular/core';

/**
 * Tells whether a child of a scrolling element has come near the part that is in sight, so that the costly inside of a
 * long list is drawn only where somebody looks. What was near once stays drawn.
 */
@Directive({ selector: '[quiNearView]', exportAs: 'quiNearView' })
export class QuiNearViewDirective {
  private readonly host: HTMLElement = inject(ElementRef).nativeElement;
  private readonly destroyRef = inject(DestroyRef);
  // Test browsers see nothing.
  readonly isNear = signal(typeof IntersectionObserver === 'undefined');

  constructor() {
    if (!this.isNear()) afterNextRender(() => this.watch());
  }

  private watch(): void {
    const observer = new IntersectionObserver(
      (changes) => {
        if (!changes.some(({ isIntersecting }) => isIntersecting)) return;
        this.isNear.set(true);
        observer.disconnect();
      },
      { root: this.host.parentElement, rootMargin: '100% 0px' },
    );
    observer.observe(this.host);
    this.destroyRef.onDestroy(() => observer.disconnect());
  }
}
