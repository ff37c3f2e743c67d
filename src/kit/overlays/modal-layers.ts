import { OverlayConfig, OverlayRef } from '@angular/cdk/overlay';
import { ComponentPortal } from '@angular/cdk/portal';
import { Binding, DOCUMENT, Injectable, Injector, Type, inject } from '@angular/core';

import { closeLayer, createLayer } from './overlay-layer';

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
        closeLayer(overlay);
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
