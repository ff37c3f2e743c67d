import { inject, Injectable, inputBinding, outputBinding } from '@angular/core';
import { NavigationEnd, Router } from '@angular/router';
import { BehaviorSubject, filter, Subject, takeUntil } from 'rxjs';

import { ModalLayers } from '../modal-layers';
import { QuiModalComponent } from './modal.component';
import { QUI_MODAL_CONFIG, QuiModalCloseIconPosition, QuiModalConfig, QuiModalRef, QuiModalSize } from './modal.types';

const defaults: QuiModalConfig = {
  showHeader: true,
  iconClosePosition: QuiModalCloseIconPosition.Left,
  size: QuiModalSize.sizeFullView,
  closeOnBackdropClicked: false,
  hasScrollModalContent: false,
  animations: { fadeIn: 250, fadeOut: 250 },
};

/** Opens dialogs: a question or a message that has to be answered before the page goes on. */
@Injectable({ providedIn: 'root' })
export class QuiModalService {
  private readonly layers = inject(ModalLayers);
  private readonly router = inject(Router);
  private readonly defaults: QuiModalConfig = { ...defaults, ...inject(QUI_MODAL_CONFIG) };
  private readonly opened = new BehaviorSubject<readonly QuiModalRef[]>([]);

  /** The open modals, oldest first. */
  readonly modalOpened$ = this.opened.asObservable();

  open(options: Partial<QuiModalConfig>): QuiModalRef {
    const config: QuiModalConfig = { ...this.defaults, ...options };
    const closed = new Subject<void>();
    const clicks = new Subject<void>();
    const layer = this.layers.openLayer(
      QuiModalComponent,
      [
        inputBinding('config', () => config),
        outputBinding('dismissed', () => modal.closeModalWithAnimation()),
        outputBinding('buttonClick', () => modal.userClick()),
      ],
      {
        panelClass: ['qui-modal-panel', ...(config.customOverlayClass?.split(' ') ?? [])],
        // A dialog that wants an answer takes the press all the same: the page below it must not change.
        dismiss: () => canBeDismissed(config) && modal.close(),
      },
    );
    const modal: QuiModalRef = {
      closeModal$: closed.asObservable(),
      buttonClick$: clicks.asObservable(),
      close: () => {
        if (!layer.close()) return;
        this.opened.next(this.opened.value.filter((other) => other !== modal));
        closed.next();
        closed.complete();
        clicks.complete();
      },
      // Every modal fades out, whichever way it closes.
      closeModalWithAnimation: () => modal.close(),
      userClick: () => clicks.next(),
      isVisible: () => layer.isOpen(),
    };
    this.opened.next([...this.opened.value, modal]);
    this.router.events
      .pipe(
        filter((event) => event instanceof NavigationEnd && isOrphaned(config)),
        takeUntil(closed),
      )
      .subscribe(() => modal.close());
    return modal;
  }
}

/** The page that its template stands in is gone, and with it whoever would hear the answer. */
const isOrphaned = ({ template }: QuiModalConfig): boolean =>
  !!template && !(template.elementRef.nativeElement as Node).isConnected;

const canBeDismissed = ({ closeOnBackdropClicked, showHeader, iconClosePosition }: QuiModalConfig): boolean =>
  closeOnBackdropClicked || (showHeader && iconClosePosition !== QuiModalCloseIconPosition.Hidden);
