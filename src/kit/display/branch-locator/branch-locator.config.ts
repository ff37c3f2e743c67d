import { InjectionToken } from '@angular/core';

import type { QuiPosition } from './distance';

/** A picture on the map: its address, or the address with the size in pixels at which it is drawn. */
export type QuiMapIcon = string | { url: string; scaledSize: { width: number; height: number } };

export interface QuiBranchLocatorConfig {
  /** The address of a map service's pictures, with `{z}`, `{x}` and `{y}`. Without it the kit draws land and cities. */
  tiles?: string;
  /** The beginning of the address of the picture behind a group of places; "1.png" follows it. */
  clusterImagePath?: string;
  markerIcon?: QuiMapIcon;
  /** The customer's own position; a blue dot without it. */
  userIcon?: QuiMapIcon;
}

/** A place on the map, with whatever else the screen knows about it. */
export interface QuiBranchMarker extends QuiPosition {
  /** What screen readers say for the place. */
  name?: string;
  /** Kilometres from the customer, written when the place is pressed; null while the position is unknown. */
  distance?: number | null;
}

export const QUI_BRANCH_LOCATOR_CONFIG = new InjectionToken<QuiBranchLocatorConfig>('branch locator', {
  factory: () => ({}),
});
