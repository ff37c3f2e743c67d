import { InjectionToken, TemplateRef } from '@angular/core';
import { Observable } from 'rxjs';

export enum QuiModalCloseIconPosition {
  Left = 'left',
  Right = 'right',
  Hidden = 'hidden',
}

export enum QuiModalSize {
  size100 = '100',
  size200 = '200',
  size300 = '300',
  size400 = '400',
  size500 = '500',
  size600 = '600',
  size700 = '700',
  size800 = '800',
  size900 = '900',
  sizeFullView = 'full',
  sizeDefault = 'default',
}

export interface QuiModalConfig {
  title?: string;
  /** What the dialog shows. */
  template?: TemplateRef<unknown>;
  /** Beside the title. */
  actionsTemplateRef?: TemplateRef<unknown>;
  footerTemplateRef?: TemplateRef<unknown>;
  showHeader: boolean;
  iconClosePosition: QuiModalCloseIconPosition;
  /** "full" takes the width of the screen, never its height. */
  size: QuiModalSize;
  closeOnBackdropClicked: boolean;
  /** Header and footer stay while the content scrolls. */
  hasScrollModalContent: boolean;
  /** Milliseconds. */
  animations: { fadeIn: number; fadeOut: number };
  customModalClass?: string;
  customOverlayClass?: string;
}

/** Defaults of the app, laid over those of the kit. */
export const QUI_MODAL_CONFIG = new InjectionToken<Partial<QuiModalConfig>>('modal-config', { factory: () => ({}) });

/** The handle of an open modal. */
export interface QuiModalRef {
  /** Announces, once, that the modal closes. */
  readonly closeModal$: Observable<void>;
  readonly buttonClick$: Observable<void>;
  close(): void;
  closeModalWithAnimation(): void;
  userClick(): void;
  isVisible(): boolean;
}
