import { inject, Injectable, inputBinding, outputBinding, TemplateRef } from '@angular/core';
import { NavigationStart, Router } from '@angular/router';
import { ReplaySubject, Subject } from 'rxjs';

import { ModalLayers } from '../modal-layers';
import { QuiHubComponent } from './hub.component';
import { QuiHubConfig, QuiHubRef } from './hub.types';

/** Opens hubs: sheets that slide over the page with a template of the caller. */
@Injectable({ providedIn: 'root' })
export class QuiHubService {
  private readonly layers = inject(ModalLayers);
  private readonly closedByNavigation = new Set<QuiHubRef>();

  /** The hub that was opened last, while it is open. */
  lastOpenedHub?: QuiHubRef;

  constructor() {
    inject(Router).events.subscribe((event) => {
      // At its end, the hubs that the new page has opened would close too.
      // The browser's back button changes no page by itself: it closes the newest sheet, as the phone's does.
      if (!(event instanceof NavigationStart) || event.navigationTrigger === 'popstate') return;
      this.closedByNavigation.forEach((hub) => hub.close());
    });
  }

  open(template: TemplateRef<unknown>, config: QuiHubConfig = {}): QuiHubRef {
    if (!(template instanceof TemplateRef)) throw new Error('Invalid parameters');
    const hub = this.openHub(template, config);
    if (config.closeOnNavigation !== false) {
      this.closedByNavigation.add(hub);
      hub.closeHub$.subscribe(() => this.closedByNavigation.delete(hub));
    }
    this.lastOpenedHub = hub;
    // Its page and the customer's data would stay with it.
    hub.closeHub$.subscribe(() => {
      if (this.lastOpenedHub === hub) this.lastOpenedHub = undefined;
    });
    return hub;
  }

  private openHub(template: TemplateRef<unknown>, config: QuiHubConfig): QuiHubRef {
    const closed = new ReplaySubject<void>(1);
    const closeRequests = new Subject<void>();
    const layer = this.layers.openLayer(
      QuiHubComponent,
      [
        inputBinding('template', () => template),
        inputBinding('config', () => config),
        outputBinding('dismissed', () => hub.closeHubWithAnimation()),
      ],
      {
        hasBackdrop: true,
        backdropClass: ['qui-hub__overlay-back-drop', ...(config.customOverlayClass?.split(' ') ?? [])],
        panelClass: 'qui-hub-panel',
        dismiss: config.disableClose ? config.goBack : () => hub.closeHubWithAnimation(),
      },
    );
    const hub: QuiHubRef = {
      closeHub$: closed.asObservable(),
      closeHubWithAnimation$: closeRequests.asObservable(),
      close: () => {
        if (!layer.close()) return;
        closed.next();
        closed.complete();
        closeRequests.complete();
      },
      dispose: () => hub.close(),
      // Every hub slides out when it closes; here somebody may want to know that it was asked to.
      closeHubWithAnimation: () => {
        closeRequests.next();
        hub.close();
      },
      isVisible: () => layer.isOpen(),
    };
    if (!config.disableClose) layer.overlay.backdropClick().subscribe(() => hub.closeHubWithAnimation());
    return hub;
  }
}
