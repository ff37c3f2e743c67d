import { InjectionToken } from '@angular/core';

export interface QuiSkeletonConfig {
  /** Milliseconds in which a placeholder comes and goes. */
  transitionTime: number;
}

export const QUI_SKELETON_CONFIG = new InjectionToken<QuiSkeletonConfig>('skeleton', {
  factory: () => ({ transitionTime: 200 }),
});
