import { OverlayRef } from '@angular/cdk/overlay';
import { ComponentPortal } from '@angular/cdk/portal';
import { inject, Injectable, Injector, inputBinding, TemplateRef } from '@angular/core';

import { closeLayer, createLayer } from '../overlay-layer';
import { QuiFullSkeletonComponent } from './full-skeleton.component';

/** The placeholder that one skeleton container lays over the whole screen. */
@Injectable()
export class QuiFullSkeletonService {
  private readonly injector = inject(Injector);
  private overlay?: OverlayRef;

  ensureSelectorIsOpened(template: TemplateRef<unknown> | undefined): void {
    if (this.overlay) return;
    this.overlay = createLayer(this.injector, { width: '100%', height: '100%' });
    this.overlay.attach(
      new ComponentPortal(QuiFullSkeletonComponent, null, this.injector, null, [
        inputBinding('template', () => template),
      ]),
    );
  }

  /** Lets the placeholder fade out. */
  ensureSelectorIsClosed(): void {
    if (this.overlay) closeLayer(this.overlay);
    this.overlay = undefined;
  }

  /** Takes the placeholder away at once. */
  dispose(): void {
    this.overlay?.dispose();
    this.overlay = undefined;
  }
}
