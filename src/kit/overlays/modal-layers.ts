import { OverlayConfig, OverlayRef } from '@angular/cdk/overlay';
import { ComponentPortal } from '@angular/cdk/portal';
import { Binding, DOCUMENT, Injectable, Injector, Type, inject } from '@angular/core';

import { createLayer } from './overlay-layer';

/** An open sheet or dialog. */
export interface ModalLayer {
  readonly overlay: OverlayRef;
  isOpen(): boolean;
  /** Answers false when it was closed already. */
  close(): boolean;
}

/**
 * Opens sheets and dialogs: the newest one takes the focus and gives it back, and what lies below can neither be
 * touched nor read out meanwhile.
 */
@Injectable({ providedIn: 'root' })
export class ModalLayers {
  private readonly document = inject(DOCUMENT);
  private readonly injector = inject(Injector);
  private open: readonly OverlayRef[] = [];

  openLayer<C>(component: Type<C>, bindings: Binding[], config: OverlayConfig): ModalLayer {
    const opener = this.document.activeElement;
    const overlay = createLayer(this.injector, config);
    overlay.attach(new ComponentPortal(component, null, this.injector, null, bindings));
    this.setOpen([...this.open, overlay]);
    const isOpen = () => this.open.includes(overlay);
    return {
      overlay,
      isOpen,
      close: () => {
        if (!isOpen()) return false;
        leaveImageBehind(overlay);
        overlay.dispose();
        this.setOpen(this.open.filter((other) => other !== overlay));
        // Nobody else has taken the focus meanwhile.
        if (this.document.activeElement === this.document.body && opener instanceof HTMLElement) {
          opener.focus({ preventScroll: true });
        }
        return true;
      },
    };
  }

  private setOpen(open: readonly OverlayRef[]): void {
    this.open = open;
    const page = [...this.document.body.children].filter(
      (element) => !element.matches('.cdk-overlay-container, .qui-notification-container'),
    );
    for (const element of page) element.toggleAttribute('inert', open.length > 0);
    for (const { hostElement } of open) hostElement.toggleAttribute('inert', hostElement !== open.at(-1)?.hostElement);
  }
}

/**
 * What closes is gone at once, with its components. A picture of it plays the way out, so that nothing disappears in a
 * blink and nobody has to wait for an animation.
 */
function leaveImageBehind({ hostElement, backdropElement }: OverlayRef): void {
  const layer = hostElement.parentElement;
  if (!layer || !hostElement.getAnimations) return;
  const image = hostElement.ownerDocument.createElement('div');
  image.className = 'qui-leaving';
  image.inert = true;
  if (backdropElement) image.append(backdropElement.cloneNode());
  image.append(hostElement.cloneNode(true));
  // A second element with the same id or radio name would disturb the page.
  for (const element of image.querySelectorAll('[id], [name]')) {
    element.removeAttribute('id');
    element.removeAttribute('name');
  }
  layer.append(image);
  restoreScrolling(hostElement, image.lastElementChild!);
  const animations = image.getAnimations({ subtree: true });
  void Promise.allSettled(animations.map(({ finished }) => finished)).then(() => image.remove());
}

function restoreScrolling(from: Element, to: Element): void {
  const copies = to.querySelectorAll('*');
  for (const [index, element] of from.querySelectorAll('*').entries()) {
    if (element.scrollTop) copies[index].scrollTop = element.scrollTop;
  }
}
