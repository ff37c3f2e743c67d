import { OverlayConfig, OverlayRef } from '@angular/cdk/overlay';
import { ComponentPortal } from '@angular/cdk/portal';
import { Binding, DOCUMENT, inject, Injectable, Injector, Type } from '@angular/core';

import { QuiBackPressService } from '../services/back-press.service';
import { closeLayer, createLayer } from './overlay-layer';

/** An open sheet or dialog. */
export interface ModalLayer {
  readonly overlay: OverlayRef;
  isOpen(): boolean;
  /** Answers false when it was closed already. */
  close(): boolean;
}

export interface ModalLayerConfig extends OverlayConfig {
  dismiss?: () => void;
}

type OpenLayer = Pick<ModalLayer, 'overlay'> & Pick<ModalLayerConfig, 'dismiss'>;

/**
 * Opens sheets and dialogs: the newest one takes the focus and gives it back, and what lies below can neither be
 * touched nor read out meanwhile.
 */
@Injectable({ providedIn: 'root' })
export class ModalLayers {
  private readonly document = inject(DOCUMENT);
  private readonly injector = inject(Injector);
  private open: readonly OpenLayer[] = [];

  constructor() {
    inject(QuiBackPressService).addHandler(() => this.dismissNewest());
  }

  /** `dismiss` is what the Escape key and the phone's back button do; without it both leave the layer open. */
  openLayer<C>(component: Type<C>, bindings: Binding[], { dismiss, ...config }: ModalLayerConfig): ModalLayer {
    const opener = this.document.activeElement;
    const overlay = createLayer(this.injector, config);
    overlay.attach(new ComponentPortal(component, null, this.injector, null, bindings));
    overlay.keydownEvents().subscribe(({ key }) => {
      if (key === 'Escape') dismiss?.();
    });
    this.setOpen([...this.open, { overlay, dismiss }]);
    const isOpen = () => this.open.some((layer) => layer.overlay === overlay);
    return {
      overlay,
      isOpen,
      close: () => {
        if (!isOpen()) return false;
        closeLayer(overlay);
        this.setOpen(this.open.filter((layer) => layer.overlay !== overlay));
        // Nobody else has taken the focus meanwhile.
        if (this.document.activeElement === this.document.body && opener instanceof HTMLElement) {
          opener.focus({ preventScroll: true });
        }
        return true;
      },
    };
  }

  private dismissNewest(): boolean {
    const dismiss = this.open.at(-1)?.dismiss;
    dismiss?.();
    return !!dismiss;
  }

  private setOpen(open: readonly OpenLayer[]): void {
    this.open = open;
    const page = [...this.document.body.children].filter(
      (element) => !element.matches('.cdk-overlay-container, .qui-notification-container'),
    );
    for (const element of page) element.toggleAttribute('inert', open.length > 0);
    const newest = open.at(-1);
    for (const layer of open) layer.overlay.hostElement.toggleAttribute('inert', layer !== newest);
  }
}
