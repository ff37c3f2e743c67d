import { afterNextRender, Directive, ElementRef, inject, Injector } from '@angular/core';

import { QuiStrayTaps } from '../display/press/stray-taps';
import { tappedControl } from '../display/press/tapped-control';
import { QuiRouteAnimationService } from '../services/route-animation.service';

/**
 * Lets the pages of an outlet come in with the transition of their flow, and takes the focus to the new page's heading.
 * Only the new page moves, so nothing has to be waited for.
 */
@Directive({ selector: 'router-outlet', host: { '(activate)': 'enter()' } })
export class QuiPageTransitionDirective {
  private readonly outlet: HTMLElement = inject(ElementRef).nativeElement;
  private readonly routeAnimation = inject(QuiRouteAnimationService);
  private readonly injector = inject(Injector);
  private readonly strayTaps = inject(QuiStrayTaps);

  protected enter(): void {
    const page = this.outlet.nextElementSibling;
    if (!(page instanceof HTMLElement)) return;
    this.strayTaps.screenChanges();
    // The first page of an area comes in with the area.
    const comesAlone = !this.outlet.closest('[data-entering]');
    if (comesAlone) page.dataset['entering'] = this.routeAnimation.getTransition();
    const afterRender = (write: () => void) => afterNextRender({ write }, { injector: this.injector });
    // Both need the page laid out, which is worth doing once, when all of it is there.
    afterRender(() => {
      focusHeading(page);
      if (comesAlone) void forgetTransition(page);
    });
    // A tap may take its own control away, such as "Try again".
    page.addEventListener('click', (event) => {
      const control = tappedControl(event);
      afterRender(() => control.isConnected || focusHeading(page));
    });
  }
}

/** Afterwards the page must not move again when it is shown anew. */
async function forgetTransition(page: HTMLElement): Promise<void> {
  const animations = page.getAnimations?.() ?? [];
  await Promise.allSettled(animations.map(({ finished }) => finished));
  delete page.dataset['entering'];
}

/** A screen reader starts to read where the focus is; after a change of page that would be nowhere. */
function focusHeading(page: HTMLElement): void {
  const { activeElement, body } = page.ownerDocument;
  if (activeElement && activeElement !== body) return;
  for (const target of [page.querySelector<HTMLElement>('h1, h2, h3'), page]) {
    if (target && page.ownerDocument.activeElement === body) {
      target.tabIndex = -1;
      target.focus({ preventScroll: true });
    }
  }
}
