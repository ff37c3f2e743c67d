import { InjectionToken } from '@angular/core';

export enum QuiNotificationType {
  Info = 'info',
  Success = 'success',
  Warning = 'warning',
  Disclaimer = 'disclaimer',
  Danger = 'danger',
}

/** How much a notice matters, and so how long it stays. */
export enum QuiNotificationLevel {
  /** Until it is closed. */
  Important = 'important',
  Long = 'long',
  Normal = 'normal',
  Trivial = 'trivial',
}

export interface QuiNotificationOptions {
  title?: string;
  description?: string;
  additionalInfo?: string;
  /** True if not given. */
  isClosable?: boolean;
  /** Keeps the notice whatever its level. */
  isAlwaysOpen?: boolean;
  /** Trivial if not given. */
  level?: QuiNotificationLevel;
  /** Title and description hold markup, of which only what is harmless is shown. */
  isHTML?: boolean;
  /** An icon's name, instead of the usual one. */
  logo?: string;
}

export interface QuiNotificationConfig {
  position: { horizontal: 'Right' | 'Left' | 'Center'; vertical: 'Top' | 'Bottom' };
  overlaySettings: { minWidth?: string };
  /** Where the shown part of the stack starts: -3 shows the three newest. */
  limit: number;
  /** The distance between notices: "list" keeps them apart, "pile" lays them closer. */
  behavior: 'list' | 'pile';
  /** Milliseconds. */
  animations: { fadeIn: number; fadeOut: number };
  /** A flick closes a notice. */
  swipeToClose: boolean;
  /** Pulling it away closes a notice. */
  panToClose: boolean;
}

/** Replaces fields of the kit's own configuration. */
export const QUI_NOTIFICATION_CONFIG = new InjectionToken<Partial<QuiNotificationConfig>>('notifications', {
  factory: () => ({}),
});

/** One notice of the stack. */
export interface QuiNotificationData
  extends
    Omit<QuiNotificationOptions, 'level'>,
    Pick<QuiNotificationConfig, 'animations' | 'swipeToClose' | 'panToClose'> {
  id: number;
  type: QuiNotificationType;
  isClosable: boolean;
  isAlwaysOpen: boolean;
  logo: string;
  /** Milliseconds; without it the notice stays. */
  fadeDuration?: number;
  /** In milliseconds, by the phone's clock. */
  shownAt: number;
}

/** The handle of the whole stack: closing it closes every notice. */
export interface QuiNotificationRef {
  close(): void;
  isVisible(): boolean;
  getPosition(): DOMRect | undefined;
}
