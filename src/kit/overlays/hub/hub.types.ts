import { TemplateRef } from '@angular/core';
import { Observable } from 'rxjs';

/** Where a hub comes from. */
export enum QuiHubDirection {
  bottomToTop = 'bottomToTop',
  topToBottom = 'topToBottom',
}

export interface QuiHubConfig {
  /** Stays above the content while that scrolls. */
  headerTemplate?: TemplateRef<unknown>;
  /** The least distance to the far edge of the screen: pixels, or a length such as "44px". */
  top?: number | string;
  /** The height, where it should not follow the content: per cent of the screen, or a length. */
  height?: number | string;
  direction?: QuiHubDirection | `${QuiHubDirection}`;
  /** Only the app can close the hub. */
  disableClose?: boolean;
  /** What the phone's back button and the Escape key do in a hub that only the app can close; without it nothing. */
  goBack?: () => void;
  customHubClass?: string;
  customOverlayClass?: string;
  /** False keeps the hub open when the page changes. */
  closeOnNavigation?: boolean;
}

/** The handle of an open hub. */
export interface QuiHubRef {
  /** Announces, once, that the hub is closed. */
  readonly closeHub$: Observable<void>;
  /** The requests to close with an animation. */
  readonly closeHubWithAnimation$: Observable<void>;
  close(): void;
  dispose(): void;
  closeHubWithAnimation(): void;
  isVisible(): boolean;
}
